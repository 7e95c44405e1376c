using System.Globalization;
using System.Runtime.InteropServices;
using System.Text;

namespace Client.boot.log;

/// <summary>What the operator learns when something went wrong: the machine, the player and the log.</summary>
internal static class ErrorReport
{
    private const string None = "无", Break = "\n\r";

    public static IReadOnlyList<KeyValuePair<string, string>> Fields(string title, string log)
    {
        var conf = Proxies.conf;
        var isIn = Proxies.isLogin;
        var player = Proxies.player.vo;
        (string, string)[] fields =
        [
            ("server_id", isIn ? conf.serverid : "0"),
            ("content", title),
            ("server_name", isIn ? player.server : None),
            ("role_name", isIn ? player.name : None),
            ("role_id", isIn ? conf.roleid : None),
            ("username", isIn ? conf.username : None),
            ("description", Description(title, isIn) + log),
            ("create_time", Proxies.date.GetServerNow().ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture)),
            ("viplevel", isIn ? player.vipLevel.ToString(CultureInfo.InvariantCulture) : "0"),
            ("platform", Config.plat),
            ("channel", Proxies.plugin.GetChannel()),
            ("adsinfo", Proxies.plugin.AdsInfo()),
            ("plat", conf.plat.name),
        ];
        return [.. fields.Select(static field => KeyValuePair.Create(field.Item1, field.Item2))];
    }

    private static string Description(string title, bool isIn)
    {
        var text = new StringBuilder();
        text.AppendLine("手机平台:" + URLData.DevicePlat);
        text.AppendLine("deviceModel:" + RuntimeInformation.OSArchitecture);
        text.AppendLine("deviceName:");   // people give their machines their own names
        text.AppendLine("deviceType:Desktop");
        text.AppendLine("operatingSystem:" + RuntimeInformation.OSDescription);
        text.AppendLine(CultureInfo.InvariantCulture, $"systemMemorySize:{GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20}");
        text.AppendLine("appid:" + Proxies.conf.plat.appid);
        text.AppendLine(Break);
        if (isIn)
        {
            var player = Proxies.player.vo;
            var conf = Proxies.conf;
            text.AppendLine(string.Join(Break, "平台:" + player.plat, "服务器:" + player.server, "服务器id:" + conf.serverid, "角色:" + player.name,
                "roleid:" + conf.roleid, $"版本:{Config.version} Version Code:{Config.versionCode}"));
        }
        text.AppendLine();
        text.AppendLine(title);
        text.AppendLine();
        return text.ToString();
    }
}
