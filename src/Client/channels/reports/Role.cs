namespace Client.channels.reports;

/// <summary>What reports are made of.</summary>
/// <param name="snapshot">Null: nobody is logged in.</param>
public sealed class Role(down.PlayGame? snapshot)
{
    /// <summary>Empty while nobody is logged in.</summary>
    public down.PlayGame vo { get; } = snapshot ?? new();

    public bool IsIn => snapshot is not null;
    public ConfigProxy conf => Proxies.conf;
    public long now => Clock.UtcNow.ToUnixTimeSeconds();

    public PlatRoleData GetData() => new()
    {
        rolename = IsIn ? vo.name : conf.rolename, zoneId = IsIn ? vo.zoneId : conf.serverid, server = IsIn ? vo.server : conf.servername,
        level = vo.roleLevel, tb = int.CreateSaturating(vo.tongbao), vLv = vo.vipLevel, cTime = (int)(vo.cTime != 0 ? vo.cTime : now),
        date = IsIn ? Proxies.date.GetNow() : Clock.Now.DateTime,
    };
}
