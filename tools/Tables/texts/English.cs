using protobufdata;
using Protocol.data;
using Protocol.texts;

namespace Tables.texts;

/// <summary>The English edition, made from the lines in assets/texts/en. What has none stays Chinese, and a test names it.</summary>
public static class English
{
    private const string Folder = "texts/en", OfHarbour = "harbour.tsv", Names = "names.txt";

    private static readonly string Assets = Path.GetFullPath(Path.Combine(Packing.Source, "..")), Sources = Path.GetFullPath(Path.Combine(Assets, "../src"));

    /// <summary>The harbour stands on its own, and so does its file.</summary>
    private static string HarbourFile => Path.Combine(Assets, Folder, OfHarbour);

    /// <summary>With the ports, which developers call by the names in the code.</summary>
    public static byte[] ForHarbour() => [.. File.ReadAllBytes(HarbourFile), .. File.ReadAllBytes(Path.Combine(Assets, Folder, "tables/city.tsv"))];

    /// <summary>Everything but the harbour's texts.</summary>
    public static Wordbook Read() => Wordbook.Read(Directory.EnumerateFiles(Path.Combine(Assets, Folder), "*.tsv", SearchOption.AllDirectories).Where(static file => file != HarbourFile).Order());

    public static Param Tables(Param tables, Wordbook words) => Edition.Of(tables, (text, table) => Say(words, text, table) ?? text);

    /// <summary>All that has no English line yet, each text behind the file where it belongs; and lines whose text is gone.</summary>
    public static IReadOnlyList<string> Faults()
    {
        var words = Read();
        var harbours = Wordbook.Read([HarbourFile]);
        var names = File.ReadLines(Path.Combine(Assets, Folder, Names)).Where(static line => line.Length > 0 && line[0] != '#').ToHashSet();
        var missing = new SortedSet<string>();
        var used = new HashSet<string>();

        void Need(Wordbook book, string file, string text, string? own)
        {
            used.Add(text);
            if (own is null && Wordbook.IsChinese(text) && !names.Contains(text.AsWritten())) missing.Add($"{Folder}/{file} lacks “{text.AsWritten()}”");
        }

        foreach (var (text, file) in ClientTexts.Places(Path.Combine(Sources, "Client")).Concat(ClientTexts.Places(Path.Combine(Assets, "effects"))))
            Need(words, (file.Contains('/') ? file[..file.IndexOf('/')] : "effects") + ".tsv", text, words.Find(text));
        Edition.Of(new Written(Packing.Source).Tables, (text, table) =>
        {
            Need(words, $"tables/{table}.tsv", text, Say(words, text, table));
            return text;
        });
        foreach (var text in HarbourTexts()) Need(harbours, OfHarbour, text, harbours.Find(text));
        used.UnionWith(PictureTexts());

        var lines = used.SelectMany(static text => text.Split('\n')).ToHashSet();
        var gone = words.Keys.Concat(harbours.Keys).Select(static key => key.Text).Where(text => !used.Contains(text) && !lines.Contains(text) && !Phrase.IsUsed(text));
        return [.. words.Mistakes, .. harbours.Mistakes, .. missing, .. gone.Distinct().Select(static text => $"nobody says “{text.AsWritten()}” any more")];
    }

    private static string? Say(Wordbook words, string text, string table) => words.Find(text, table) ?? Phrase.Translate(text, part => words.Find(part, table));

    private static IEnumerable<string> HarbourTexts() =>
        ClientTexts.Places(Path.Combine(Sources, "Harbour")).Select(static place => place.Text)
            .Concat(Directory.EnumerateFiles(Path.Combine(Packing.Source, "harbour"), "*.tsv").SelectMany(File.ReadLines)
                .Where(static line => line.Length > 0 && line[0] != '#').SelectMany(static line => line.Split('\t')).Select(TableText.Plain).Where(Wordbook.IsChinese));

    /// <summary>All that recipes say, in pictures and elsewhere. Whoever draws a word without an English line hears of it from the packer.</summary>
    private static IEnumerable<string> PictureTexts() =>
        ClientTexts.Places(Path.Combine(Assets, "../tools/Studio")).Select(static place => place.Text)
            .Concat(new[] { "sheets/sheets.txt", "map/names.txt" }.SelectMany(static file => File.ReadLines(Path.Combine(Assets, "art", file))).SelectMany(static line => line.Split('\t').Concat(line.Split(' '))));

    private static string AsWritten(this string text) => text.Replace("\n", "\\n").Replace("\t", "\\t");
}
