using Engine.device;

namespace Client.boot.plat;

/// <summary>The editions of the game. Their operator's addresses come from the settings.</summary>
public static class Plat
{
    public static PlatVo qmvtr { get; private set; } = null!;
    public static PlatVo qmvtrDebug { get; private set; } = null!;
    public static PlatVo cht { get; private set; } = null!;
    public static PlatVo en { get; private set; } = null!;

    public static IReadOnlyList<PlatVo> andList => [qmvtr, qmvtrDebug];
    public static IReadOnlyList<PlatVo> iosList => [];
    public static IReadOnlyList<PlatVo> iosMajia => [];
    public static IReadOnlyList<PlatVo> langList => [cht];

    static Plat() => Init();

    /// <summary>Again when the settings have changed.</summary>
    internal static void Init()
    {
        var settings = Settings.Current;
        qmvtr = PlatVo.Create(
            "Dravenholt", "com.welkor.qmvtr", "Dravenholt", LangType.cht,
            [PlatPlugins.SELF_SIGN, PlatPlugins.GOOGLE_SIGN, PlatPlugins.FACEBOOK_SIGN], [PayPlugins.GOOGLE_PLAY],
            settings.EditionHost + "/", settings.ResourceHost + "/vornclient/tel/",
            channel: ["welkor"], serverList: settings.ServerListHost + "/index.php/Vorns/lists/plat/cht");
        if (settings.Language.Length > 0) qmvtr = qmvtr with { lang = new LangVo(LangType.cht, settings.Language) };
        // Each list is only ever asked for keys of its own kind.
        if (settings.Channels is [_, ..] keys) qmvtr = qmvtr with { plugins = keys, payPlugins = keys };
        qmvtrDebug = qmvtr with { name = "Dravenholtdebug" };
        (cht, en) = (LanguageOnly(LangType.cht, settings), LanguageOnly(LangType.en, settings));
    }

    /// <summary>The build's own, unless a phone kept the name of the one that it ran last.</summary>
    public static string NameOfThisRun()
    {
        if (Device.Current.Platform is not (PlatformKind.IPhonePlayer or PlatformKind.WindowsEditor)) return Config.plat;
        var last = XFile.GetProtubfFile<ServerLastVo>(Path.Combine(Device.Current.DataFolder, URLData.lastplat))?.plat;
        return !string.IsNullOrEmpty(last) && Config.plat.Contains(last) ? last : Config.plat;
    }

    /// <summary>Null: no edition has this name.</summary>
    public static PlatVo? GetPlatByName(string name) => All.FirstOrDefault(p => p.name == name);

    /// <summary>Null: no edition has this id.</summary>
    public static PlatVo? GetPlatByAppid(string appid) => All.FirstOrDefault(p => p.appid == appid);

    private static IEnumerable<PlatVo> All => [.. andList, .. iosList, .. langList];

    private static PlatVo LanguageOnly(string lang, Settings settings) => PlatVo.Create(
        lang, "com.quorvane.brenvaults", "繁体", lang, [PlatPlugins.SELF_SIGN], [PayPlugins.ALIPAY],
        Plain(settings.EditionHost) + "/", Plain(settings.ResourceHost) + "/vornclient/tel/");

    private static string Plain(string address) => address.Replace("https://", "http://");
}
