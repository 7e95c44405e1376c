namespace Client.boot.plat;

/// <summary>All that differs between two editions of the game.</summary>
public sealed record PlatVo
{
    public required string name { get; init; }
    public required string appid { get; init; }
    public required string appName { get; init; }
    public required LangVo lang { get; init; }

    /// <summary>Keys of the ways to sign in, from <see cref="PlatPlugins"/>, and to pay, from <see cref="PayPlugins"/>.</summary>
    public IReadOnlyList<string> plugins { get; init; } = [];
    public IReadOnlyList<string> payPlugins { get; init; } = [];

    /// <summary>The operator's web service for this edition, with a slash at its end.</summary>
    public required string host { get; init; }
    public required string resHost { get; init; }

    public IReadOnlyList<string> channel { get; init; } = [];

    /// <summary>The parameter of the registration that carries what the channel says of the account.</summary>
    public string regkey { get; init; } = "";

    /// <summary>"": derived from the host.</summary>
    public string serverList { get; init; } = "";
    public string define { get; init; } = "";

    /// <summary>The store's page for updates. "": the usual one.</summary>
    public string appurl { get; init; } = "";

    public static PlatVo Create(string name, string appid, string appName, LangVo lang, IReadOnlyList<string> plugins, IReadOnlyList<string> payPlugins,
        string host, string resHost, IReadOnlyList<string>? channel = null, string? regkey = null, string? serverList = null, string? define = null, string? appurl = null) =>
        new()
        {
            name = name, appid = appid, appName = appName, lang = lang, plugins = plugins, payPlugins = payPlugins, host = host, resHost = resHost,
            channel = channel ?? [], regkey = regkey ?? "", serverList = serverList ?? "", define = define ?? "", appurl = appurl ?? "",
        };

    public static PlatVo Create(string name, string appid, string appName, string lang, IReadOnlyList<string> plugins, IReadOnlyList<string> payPlugins,
        string host, string resHost, IReadOnlyList<string>? channel = null, string? regkey = null, string? serverList = null, string? define = null, string? appurl = null) =>
        Create(name, appid, appName, new LangVo(lang), plugins, payPlugins, host, resHost, channel, regkey, serverList, define, appurl);

    public bool IsIosMajia() => Plat.iosMajia.Contains(this);
}
