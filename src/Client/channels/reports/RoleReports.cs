using System.Globalization;
using System.Text.Json;

namespace Client.channels.reports;

/// <summary>Each channel wants to hear of a role in words of its own.</summary>
public static class RoleReports
{
    /// <summary>Stands in the log for what would let a reader play as somebody else.</summary>
    public const string Masked = "***";

    private const string Nameless = "无";

    public static void Qihoo(
        Adapter adapter, string key, string roleId, string? roleName, int roleLevel, string? zoneId, string? serverName,
        int tongbao, int vipLevel, int sex, int power)
    {
        adapter.Say("SetData:" + key);
        adapter.Call("SetData", key, JsonSerializer.Serialize(new Dictionary<string, string>
        {
            ["zoneid"] = Zone(zoneId),
            ["zonename"] = Or(serverName, Nameless),
            ["roleid"] = roleId,
            ["rolename"] = Or(roleName, Nameless),
            ["gender"] = Decimal(sex),
            ["rolelevel"] = Decimal(Math.Max(1, roleLevel)),
            ["power"] = Decimal(power),
            ["vip"] = Decimal(vipLevel),
            ["balancenum"] = Decimal(tongbao),
        }));
    }

    public static void Google(Adapter adapter, string key, int roleLevel)
    {
        var level = Decimal(Math.Max(1, roleLevel));
        adapter.Say($"SetData {key}:{level}");
        adapter.Call("SetData", key, level);
    }

    public static void Facebook(Adapter adapter, string key, string value)
    {
        adapter.Call("SetData", key, value);
        adapter.Say($"SetData {key}:{value}");
    }

    /// <summary>YiJie and Guaimao want the same.</summary>
    public static void Event(
        Adapter adapter, string key, string roleId, string? roleName, int roleLevel, string? zoneId, string? serverName,
        int tongbao, int vipLevel, string? partyName, int roleCTime, int roleLevelMTime) =>
        adapter.Call("SetData", key, JsonSerializer.Serialize(new Dictionary<string, string>
        {
            ["roleId"] = roleId,
            ["roleName"] = Or(roleName, "无角色名"),
            ["roleLevel"] = Decimal(Math.Max(1, roleLevel)),
            ["zoneId"] = Zone(zoneId),
            ["zoneName"] = Or(serverName, "无区服名"),
            ["balance"] = Decimal(tongbao),
            ["vip"] = Decimal(vipLevel),
            ["partyName"] = Or(partyName, "无帮派"),
            ["roleCTime"] = Decimal(roleCTime),
            ["roleLevelMTime"] = Decimal(roleLevelMTime > 0 ? roleLevelMTime : -1),
        }));

    public static void Yidu(
        Adapter adapter, int dataType, string roleId, string roleName, int roleLevel, string zoneId, string zoneName,
        int tongbao, int vipLevel, long roleCtime, long roleLevelMTime) =>
        adapter.Call("SetData", Decimal(dataType), JsonSerializer.Serialize(new Dictionary<string, string>
        {
            ["zoneId"] = zoneId,
            ["zoneName"] = zoneName,
            ["roleId"] = roleId,
            ["roleName"] = roleName,
            ["roleLevel"] = Decimal(roleLevel),
            ["balance"] = Decimal(tongbao),
            ["roleCtime"] = Decimal(roleCtime),
            ["roleLevelMTime"] = Decimal(roleLevelMTime),
            ["vip"] = Decimal(vipLevel),
        }));

    public static void Aligames(Adapter adapter, string roleId, string roleName, int roleLevel, long roleCtime, string? zoneId, string serverName) =>
        adapter.Call("SetRoleData", roleId, roleName, Decimal(roleLevel), Decimal(roleCtime), zoneId, serverName);

    public static void Haiwan(Adapter adapter, string? roleId, string? serverId) =>
        adapter.Say($"SetData:{(string.IsNullOrEmpty(roleId) ? "无角色ID" : Masked)} {Or(serverId, "无区服ID")}");

    public static string Decimal(long number) => number.ToString(CultureInfo.InvariantCulture);

    private static string Or(string? text, string otherwise) => string.IsNullOrEmpty(text) ? otherwise : text;
    private static string Zone(string? zoneId) => zoneId is null or "" or "0" ? "1" : zoneId;
}
