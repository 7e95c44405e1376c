namespace Client.channels.reports;

/// <summary>Sent if the edition signs in by that channel.</summary>
public sealed record Report(Channel To, Action<Adapter, Role> Send);

/// <summary>Which channel hears what, at each moment of a role's life.</summary>
public static class Reports
{
    private enum ToQiangwan { Entered = 1, LevelRose, Created, Paid, Left }
    private enum ToYidu { Created = 2, Entered, LevelRose, Exited }

    public static Report[] Entered =>
    [
        new(Channels.Yyb, RoleData),
        new(Channels.YiJie, RoleData),
        new(Channels.YueWen, RoleData),
        new(Channels.Guaimao, RoleData),
        new(Channels.Huawei, RoleData),
        new(Channels.Oppo, RoleData),
        new(Channels.Qihoo, RoleData),
        new(Channels.Qihoo, static (to, role) => Qihoo(to, role, "enterServer")),
        new(Channels.Vivo, RoleData),
        new(Channels.Anzhi, RoleData),
        new(Channels.Qiangwan, static (to, _) => Qiangwan(to, ToQiangwan.Entered)),
        new(Channels.Haiwan, static (to, role) => RoleReports.Haiwan(to, role.conf.roleid, role.conf.serverid)),
        new(Channels.Aligames, Aligames),
        new(Channels.Yidu, static (to, role) => Yidu(to, role, ToYidu.Entered)),
    ];

    public static Report[] LevelRose =>
    [
        new(Channels.Qiangwan, static (to, _) => Qiangwan(to, ToQiangwan.LevelRose)),
        new(Channels.Aligames, Aligames),
        new(Channels.Yidu, static (to, role) => Yidu(to, role, ToYidu.LevelRose)),
    ];

    public static Report[] Created =>
    [
        new(Channels.Yidu, static (to, role) => Yidu(to, role, ToYidu.Created)),
        new(Channels.Qiangwan, static (to, _) => Qiangwan(to, ToQiangwan.Created)),
        new(Channels.Aligames, static (to, role) =>
            RoleReports.Aligames(to, role.conf.roleid, role.conf.rolename, role.vo.roleLevel, role.now, null, role.conf.servername)),
    ];

    public static Report[] Left =>
    [
        new(Channels.Qihoo, static (to, role) => Qihoo(to, role, "exitServer")),
        new(Channels.Qiangwan, static (to, _) => Qiangwan(to, ToQiangwan.Left)),
    ];

    public static Report[] Exited => [new(Channels.Yidu, static (to, role) => Yidu(to, role, ToYidu.Exited))];

    /// <summary>Of those that take events by their names.</summary>
    /// <param name="hasYiJie">It takes them all, and leaves none to Guaimao.</param>
    public static IEnumerable<Report> Of(string key, bool hasYiJie)
    {
        if (hasYiJie) yield return new(Channels.YiJie, (to, role) => Event(to, role, key));
        else if (key is "createrole" or "tutorialcompletes")
            yield return new(Channels.Guaimao, (to, role) =>
            {
                Event(to, role, key);
                Log.C("guaimao.SetData()" + key);
            });
        if (key is "createrole" or "levelup")
            yield return new(Channels.Qihoo, (to, _) => Qihoo(to, new Role(null), key == "createrole" ? "createRole" : "levelUp"));
    }

    public static void OrderedAtQiangwan(Adapter to) => Qiangwan(to, ToQiangwan.Paid);

    private static void RoleData(Adapter to, Role role) => to.SetRoleData(role.conf.roleid, role.vo.name, role.vo.roleLevel, role.vo.zoneId, role.vo.server);

    private static void Aligames(Adapter to, Role role) =>
        RoleReports.Aligames(to, role.conf.roleid, role.vo.name, role.vo.roleLevel, role.vo.cTime, role.vo.zoneId, role.vo.server);

    private static void Event(Adapter to, Role role, string key)
    {
        var it = role.GetData();
        RoleReports.Event(to, key, role.conf.roleid, it.rolename, it.level, it.zoneId, it.server, it.tb, it.vLv, null, it.cTime, it.cTime);
    }

    private static void Qihoo(Adapter to, Role role, string key)
    {
        var it = role.GetData();
        RoleReports.Qihoo(
            to, key, role.conf.roleid, role.conf.rolename, it.level, role.vo.zoneId, it.server, it.tb, it.vLv, role.vo.sex, role.IsIn ? Proxies.ship.GetPower() : 0);
    }

    // It knows a role by the account.
    private static void Yidu(Adapter to, Role role, ToYidu type)
    {
        var it = role.GetData();
        RoleReports.Yidu(to, (int)type, role.conf.username, role.conf.rolename, it.level, it.zoneId, it.server, it.tb, it.vLv, role.now, role.now);
    }

    // A shell has nobody to hand the role to.
    private static void Qiangwan(Adapter to, ToQiangwan type) => to.Say("SetData type" + (int)type);
}
