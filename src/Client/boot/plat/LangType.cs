namespace Client.boot.plat;

/// <summary>Codes of the languages.</summary>
public static class LangType
{
    /// <summary>Stands for every language.</summary>
    public const string all = "all";

    /// <summary>The language that all texts in the code are written in.</summary>
    public const string chs = "chs";
    public const string cht = "cht";
    public const string en = "en";

    private static readonly Dictionary<string, string> sysLangTypeDict = new(StringComparer.OrdinalIgnoreCase) { ["zh-Hant"] = cht, ["zh"] = chs, ["en"] = en };

    public static List<string> GetAll() => [chs, cht, en];

    /// <summary>Players may ask for it. Simplified Chinese is the language of the code, and no edition of the game.</summary>
    public static bool IsSpoken(string code) => code is cht or en;

    /// <summary>From a culture name such as "zh-TW". Null: the game doesn't speak it.</summary>
    public static string? OfSystem(string culture)
    {
        var parts = culture.Split('-', '_');
        var isTraditional = parts.Skip(1).Any(static p => p.ToUpperInvariant() is "TW" or "HK" or "MO" or "HANT" or "CHT");
        return sysLangTypeDict.GetValueOrDefault(parts[0] + (isTraditional ? "-Hant" : "")) ?? sysLangTypeDict.GetValueOrDefault(parts[0]);
    }
}
