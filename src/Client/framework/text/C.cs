namespace Client.framework.text;

/// <summary>
/// Every text that is shown passes through here. The code is written with its Chinese texts in place; they are the keys of the
/// other languages.
/// </summary>
public static class C
{
    private const char sep = (char)3;

    // Stands between a text and the place where it has another word.
    private const char at = (char)4;
    private static readonly char[] wrap = ['\n', '\r'];

    private static Dictionary<string, string>? langDict;   // null: texts are shown as they are written

    /// <summary>For what no line can say: English parts thousands by commas, and a title stands before the name.</summary>
    public static bool IsEnglish
    {
        get;
        private set
        {
            if (field == value) return;
            field = value;
            Layouts.ForgetPlaces();
        }
    }

    /// <summary>Once, when the language is known.</summary>
    public static void Init()
    {
        langDict = Proxies.lang.lang == LangType.chs ? null : Read(Proxies.lang.GetTxt());
        Layouts.Translate = c;
        IsEnglish = Proxies.lang.lang == LangType.en;
    }

    /// <summary>Back to texts as they are written.</summary>
    internal static void Reset() => (langDict, IsEnglish) = (null, false);

    /// <summary>The translation, or the text itself when there is none. The table has a line for each line.</summary>
    public static string c(string v)
    {
        if (langDict is null) return v;
        if (langDict.TryGetValue(v, out var own)) return own;
        return v.Contains('\n') ? string.Join('\n', v.Split('\n').Select(c)) : v;
    }

    /// <summary>
    /// One Chinese word may need several: the pub is called 招募, and so is the button that hires. The language then has a line for
    /// the place, which is the name of a layout or whatever word the code hands over. Else the usual line holds.
    /// </summary>
    public static string c(string v, string place) => langDict is not null && langDict.TryGetValue(v + at + place, out var own) ? own : c(v);

    internal static Dictionary<string, string> Read(string table)
    {
        var lines = table.Split(wrap, StringSplitOptions.RemoveEmptyEntries);
        var texts = new Dictionary<string, string>(lines.Length);
        foreach (var line in lines)
            if (line.Split(sep) is [var key, var text, ..]) texts[key] = text;
        return texts;
    }
}
