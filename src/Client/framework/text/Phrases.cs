namespace Client.framework.text;

/// <summary>Puts translated words together. Chinese needs neither blanks nor capitals for that, English does.</summary>
public static class Phrases
{
    private static string Blank => C.IsEnglish ? " " : "";

    /// <summary>"(North) Anne"</summary>
    public static string Join(string first, string second) => first + Blank + second;

    public static string List(IEnumerable<string> things) => string.Join("," + Blank, things);

    /// <summary>"Amber ×30"</summary>
    public static string Pile(string thing, long count) => Txt.Format("{0}" + Blank + "×{1}", thing, count);

    /// <summary>"Hull: 250"</summary>
    public static string Fact(string name, object? value) => Txt.Format("{0}:" + Blank + "{1}", name, value);

    /// <summary>For a word that stands alone as a label, and is written small within sentences.</summary>
    public static string Label(string word) => word.Length > 0 ? char.ToUpperInvariant(word[0]) + word[1..] : word;
}
