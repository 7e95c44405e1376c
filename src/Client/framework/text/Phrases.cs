namespace Client.framework.text;

/// <summary>Puts translated words together. Chinese needs neither blanks nor capitals for that, English does.</summary>
public static class Phrases
{
    /// <summary>Such names keep their capital.</summary>
    private static readonly string[] FromPlaces = ["East ", "Iberian ", "Manila ", "Ming "];

    private static string Blank => C.IsEnglish ? " " : "";

    /// <summary>"(North) Anne"</summary>
    public static string Join(string first, string second) => first + Blank + second;

    public static string List(IEnumerable<string> things) => string.Join("," + Blank, things);

    /// <summary>"Amber ×30"</summary>
    public static string Pile(string thing, long count) => Txt.Format("{0}" + Blank + "×{1}", thing, count);

    /// <summary>"Hull: 250"</summary>
    public static string Fact(string name, object? value) => Txt.Format("{0}:" + Blank + "{1}", name, value);

    /// <summary>For the name of goods, a ship or a title in the middle of a sentence. Null: the tables don't know it.</summary>
    public static string? Within(string? name) =>
        !C.IsEnglish || name is null or "" || Array.Exists(FromPlaces, name.StartsWith) ? name : char.ToLowerInvariant(name[0]) + name[1..];

    /// <summary>For a word that stands alone as a label, and is written small within sentences.</summary>
    public static string Label(string word) => word.Length > 0 ? char.ToUpperInvariant(word[0]) + word[1..] : word;
}
