using System.Globalization;

namespace Dravenholt.Studio.Captains;

using static Brush;

/// <summary>One captain of captains.txt: who it is, and the words that say what to draw.</summary>
public sealed class Sitter
{
    private static readonly Dictionary<string, Tone> Skins = new()
    {
        ["pale"] = new("#FFEBD6", "#F8D5B8", "#BD8280"), ["fair"] = new("#FFE3C4", "#F2C29A", "#B4766A"),
        ["ruddy"] = new("#FFD3B0", "#EDAA82", "#A85F58"), ["olive"] = new("#F6D3A2", "#DDA873", "#95624F"),
        ["tan"] = new("#EDBE8A", "#CB8E58", "#7F4B3F"), ["bronze"] = new("#DFA873", "#B27343", "#693A36"),
        ["brown"] = new("#C98C5E", "#935A37", "#522C30"), ["umber"] = new("#AB7250", "#74452F", "#3F2430"),
        ["ebony"] = new("#8E5F4A", "#5B3729", "#301E2C"),
    };

    private static readonly Dictionary<string, string> Dyes = new()
    {
        ["black"] = "#2B2A33", ["dark"] = "#46302A", ["brown"] = "#6E4228", ["chestnut"] = "#8C4A26", ["auburn"] = "#A8461F",
        ["red"] = "#C9602A", ["blond"] = "#DDAE5C", ["straw"] = "#EACB86", ["grey"] = "#9A9CA4", ["silver"] = "#D2D5D8", ["white"] = "#EEEBE2",
        ["navy"] = "#263F6B", ["blue"] = "#3A72AE", ["sky"] = "#7FB0CF", ["teal"] = "#23757C", ["green"] = "#3C7A55", ["moss"] = "#6C7B42",
        ["crimson"] = "#A92B33", ["vermilion"] = "#CF4A2E", ["wine"] = "#6B2438", ["purple"] = "#66408A", ["plum"] = "#7A4468", ["rose"] = "#CF7A82",
        ["orange"] = "#D9803A", ["ochre"] = "#C58F37", ["yellow"] = "#E3B84A", ["gold"] = "#D9AE57", ["cream"] = "#EBDDBD", ["sand"] = "#C9AE80",
        ["leather"] = "#8A5A36", ["umber"] = "#5C4030", ["slate"] = "#55667C", ["coal"] = "#33363F", ["steel"] = "#A3B0BD",
    };

    private readonly Dictionary<string, string> words;

    private Sitter(string[] parts)
    {
        Name = parts[0];
        Title = parts[1];
        Woman = parts[2] == "女";
        Character = parts[3];
        Quality = int.Parse(parts[4]);
        words = parts[5..].Select(p => p.Split(':', 2)).ToDictionary(p => p[0], p => p.Length > 1 ? p[1] : "");
        Skin = Skins[Word("skin", "fair")];
        Hair = Wash(Dye("hair", "brown", 0), .28, .45);
        Age = int.Parse(Word("age", "30"));
    }

    public string Name { get; }
    public string Title { get; }
    public bool Woman { get; }
    public string Character { get; }
    public int Quality { get; }
    public int Age { get; }
    public Tone Skin { get; }
    public Tone Hair { get; }
    /// <summary>Those who look to the right are drawn mirrored, so that their light comes from the other side.</summary>
    public double Lit => Has("right") ? -1 : 1;
    /// <summary>Lines inside a face are warmer and softer than the contour.</summary>
    public string Line => Mix(Skin.Shade, Ink, .62);

    public bool Has(string word) => words.ContainsKey(word);
    /// <summary>The first part of "hat:tricorne/navy/gold"; the dyes follow.</summary>
    public string Word(string key, string otherwise = "") => words.TryGetValue(key, out var all) ? all.Split('/')[0] : otherwise;
    public string Part(string key, int nth, string otherwise) =>
        words.TryGetValue(key, out var all) && all.Split('/').ElementAtOrDefault(nth) is { Length: > 0 } part ? part : otherwise;
    public string Dye(string key, string otherwise, int nth = 1) =>
        Dyes[Part(key, nth, otherwise)];
    public double Number(string key) => Has(key) ? double.Parse(Word(key), CultureInfo.InvariantCulture) : 0;

    /// <summary>A small leaning from -1 to 1 that is this captain's alone: no two faces share all measures.</summary>
    public double Own(int feature) => Name.Aggregate(feature * 7919, (sum, letter) => (sum * 31 + letter) % 10007) / 5003.5 - 1;

    public static readonly Sitter[] All = Table.Read("captain/captains.txt", ' ', static words => new Sitter(words));
    public static Sitter Named(string name) => All.First(who => who.Name == name);
}
