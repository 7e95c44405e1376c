using protobufdata;

namespace Protocol.rules;

/// <summary>What a ship learns in one interval of idle training.</summary>
public static class IdleExp
{
    /// <param name="level">The player's. Null: the tables have a gap.</param>
    /// <param name="vip">The player's. Null: no bonus.</param>
    public static int Of(Param.Level? level, Param.Vip? vip)
    {
        var plain = level?.ex_add ?? 0;
        return plain + plain * (vip?.hang_exp ?? 0) / 100;
    }
}
