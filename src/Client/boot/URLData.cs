using Engine.device;

namespace Client.boot;

/// <summary>Every address that the client asks, and every file that it keeps.</summary>
public static class URLData
{
    /// <summary>Files in the player's data folder.</summary>
    public const string
        local = "data00",
        role = "data01",
        roleNew = "data02",
        server = "data03",
        pay = "data04",
        log = "data05",
        lastplat = "data06";

    public const string
        GetReg = "{0}/get_account?serverid={1}",
        Reg = "{0}/login?plat={1}&username={2}&serverid={3}&is_guest={4}&channel={5}&imei={6}&{7}={8}&ads_info={9}&device={10}",
        Create = "{0}/create?plat={1}&username={2}&serverid={3}&rolename={4}&campid={5}&sex={6}";

    public static string ClientUrl => Settings.Current.WebHost + "/vorn/update?id={0}&channel={1}";
    public static string CheckAccount => Settings.Current.ServerScheme + "://{0}:{1}/server_http/checkAccount?username={2}";
    public static string AllServerList => Settings.Current.ServerListHost + "/index.php/VornsSelf/lists/plat/extranet";
    public static string PointUrl => Settings.Current.StatisticsHost + "/index.php/LinesCounts/AcceptLines";
    public static string PointUrl2 => Settings.Current.StatisticsHost + "/index.php/LoginData/obtain";

    /// <summary>"ios", "android" or "win".</summary>
    public static string DevicePlat { get; private set; } = "";

    public static string Client { get; private set; } = "";
    public static string Login { get; private set; } = "";
    public static string RegAccount { get; private set; } = "";
    public static string Report { get; private set; } = "";

    /// <summary>The root of all bundles, with a slash at its end.</summary>
    public static string ResHost { get; private set; } = "";

    /// <summary>Where the version and the list of servers are.</summary>
    public static string ServerListHost { get; private set; } = "";

    /// <summary>Once, when the platform record is chosen.</summary>
    public static void Init()
    {
        var plat = Proxies.conf.plat;
        var channel = Proxies.plugin.GetChannel();
        DevicePlat = Device.Current.Platform switch
        {
            PlatformKind.IPhonePlayer => "ios",
            PlatformKind.Android => "android",
            _ => "win",
        };
        Client = string.Format(ClientUrl, plat.appid, channel);
        Report = Settings.Current.StatisticsHost + "/index.php/Back/insert";
        ResHost = GetResHost(plat.resHost);
        ServerListHost =
            plat.serverList.Length > 0 ? plat.serverList :
            Device.Current.Platform == PlatformKind.WindowsPlayer ? AllServerList :
            plat.host.Contains("{0}") ? plat.host.Replace("{0}", channel) :
            plat.host + "list";
        Login = Settings.Current.WebHost + "/api/mobile/testerlogin";
        RegAccount = Settings.Current.WebHost + "/api/mobile/register";
    }

    /// <summary>Each kind of device has bundles of its own.</summary>
    public static string GetResHost(string @base)
    {
        var shortName = Device.Current.Platform switch
        {
            PlatformKind.IPhonePlayer => "ios",
            PlatformKind.WindowsPlayer => "win",
            _ => "and",
        };
        // An editor runs on the bundles of a phone.
        if (shortName == "and") DevicePlat = "android";
        return $"{@base}{DevicePlat}/guanfang_{shortName}/1.0.0/";
    }
}
