namespace Protocol.texts;

/// <summary>Another language's texts, each beside the Chinese one that stands in code and tables. Translators write them in assets/texts.</summary>
public sealed class Wordbook
{
    private readonly Dictionary<(string Text, string Place), string> words = [];

    /// <summary>What can't be used, and where: the build goes on without it, and a test doesn't.</summary>
    public List<string> Mistakes { get; } = [];

    /// <summary>Everything that has a line, with its place; "": it holds everywhere.</summary>
    public IReadOnlyCollection<(string Text, string Place)> Keys => words.Keys;

    /// <param name="lines">The text, its translation and, where one word isn't enough, its place; tabs between them.</param>
    public void Add(string file, IEnumerable<string> lines)
    {
        foreach (var (number, line) in lines.Index())
        {
            if (line.Length == 0 || line[0] == '#') continue;
            var cells = line.Split('\t').Select(static cell => cell.Replace("\\n", "\n").Replace("\\t", "\t")).ToArray();
            if (cells.Length is < 2 or > 3 || cells[1].Length == 0) Mistakes.Add($"{file}({number + 1}): a text, a TAB and its translation are expected");
            else if (!words.TryAdd((cells[0], cells.ElementAtOrDefault(2) ?? ""), cells[1])) Mistakes.Add($"{file}({number + 1}): “{cells[0]}” has a line already");
        }
    }

    public static Wordbook Read(IEnumerable<string> files)
    {
        var book = new Wordbook();
        foreach (var file in files) book.Add(file, File.ReadLines(file));
        return book;
    }

    /// <summary>Null: nobody has translated it yet. A text of several lines may have a line for each.</summary>
    public string? Find(string text, string place = "")
    {
        if (words.TryGetValue((text, place), out var own) || words.TryGetValue((text, ""), out own)) return own;
        if (!text.Contains('\n')) return null;
        var lines = text.Split('\n').Select(line => IsChinese(line) ? Find(line, place) : line).ToArray();
        return lines.Contains(null) ? null : string.Join('\n', lines);
    }

    public static bool IsChinese(string text) => text.Any(static letter => letter is >= '\u3400' and <= '\u9fff');
}
