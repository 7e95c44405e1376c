using protobufdata;
using Protocol.data;

namespace Protocol.rules;

/// <summary>What it costs to raise a ship at once: the time that it would need idling, paid in gold.</summary>
/// <param name="hangInterval">The time in which an idle ship earns experience once.</param>
/// <param name="costTime">The time that one ingot buys.</param>
public sealed class ShipUpPrice(Table<Param.Level> levels, Table<Param.Vip> vips, int hangInterval, int costTime)
{
    /// <returns>0 for a ship that has the level already.</returns>
    public int Of(int playerLv, int currExp, int currLv, int lv, int vipLv)
    {
        var needed = levels.Where(row => row.level > currLv && row.level <= lv).Sum(row => (long)row.exp) - currExp;
        if (needed <= 0) return 0;
        var idle = IdleExp.Of(levels.Find(playerLv), vips.Find(vipLv));
        // A gap in the tables makes it dear, never free.
        return (int)MathF.Round((float)needed / Math.Max(1, idle) * hangInterval / Math.Max(1, costTime), MidpointRounding.ToEven);
    }
}
