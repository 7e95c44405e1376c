using System.Globalization;
using System.Text.Json;

namespace Client.channels;

/// <summary>Each channel wants to hear of a role in words of its own.</summary>
public static class RoleReports
{
    private const string Nameless = "无";

    public static void Qihoo(
        Adapter adapter, string key, string roleId, string? roleName, int roleLevel, string? zoneId, string? serverName,
        int tongbao, int vipLevel, int sex, int power)
    {
        adapter.Say("SetData:" + key);
        adapter.Call("SetData", key, JsonSerializer.Serialize(new Dictionary<string, string>
        {
            ["zoneid"] = zoneId is null or "" or "0" ? "1" : zoneId,
            ["zonename"] = string.IsNullOrEmpty(serverName) ? Nameless : serverName,
            ["roleid"] = roleId,
            ["rolename"] = string.IsNullOrEmpty(roleName) ? Nameless : roleName,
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

    public static string Decimal(long number) => number.ToString(CultureInfo.InvariantCulture);
}
