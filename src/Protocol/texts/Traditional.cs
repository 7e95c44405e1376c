using System.Text;

namespace Protocol.texts;

/// <summary>
/// Writes simplified Chinese in traditional characters. Most characters have one counterpart; where they have several, the
/// word decides, and the longest known word wins. The words are in assets/texts/cht; what people wrote into own.txt comes first.
/// </summary>
public static class Traditional
{
    private static readonly Dictionary<char, char> Characters =
        Entries("characters.txt").ToDictionary(pair => pair[0], pair => pair[1]);

    private static readonly Dictionary<string, string> Phrases = ReadPhrases();
    private static readonly Dictionary<string, string>.AlternateLookup<ReadOnlySpan<char>> PhraseAt = Phrases.GetAlternateLookup<ReadOnlySpan<char>>();

    /// <summary>How long the longest phrase is that begins with a character.</summary>
    private static readonly Dictionary<char, int> Reach = Phrases.Keys.GroupBy(phrase => phrase[0]).ToDictionary(phrases => phrases.Key, phrases => phrases.Max(phrase => phrase.Length));

    public static string Of(string text)
    {
        var written = new StringBuilder(text.Length);
        for (var i = 0; i < text.Length;)
        {
            var length = Math.Min(Reach.GetValueOrDefault(text[i]), text.Length - i);
            string? phrase = null;
            while (length > 0 && !PhraseAt.TryGetValue(text.AsSpan(i, length), out phrase)) length--;
            if (phrase != null) written.Append(phrase);
            else written.Append(Characters.GetValueOrDefault(text[i], text[i]));
            i += Math.Max(1, length);
        }
        return written.ToString();
    }

    private static Dictionary<string, string> ReadPhrases()
    {
        var phrases = new Dictionary<string, string>();
        foreach (var file in (string[])["phrases.txt", "own.txt"])
            foreach (var entry in Entries(file))
            {
                var (simple, traditional) = entry.Split('=') is [var a, var b] ? (a, b) : throw new FormatException($"{file}: {entry}");
                phrases[simple] = traditional;
            }
        return phrases;
    }

    private static IEnumerable<string> Entries(string file)
    {
        using var reader = new StreamReader(typeof(Traditional).Assembly.GetManifestResourceStream(file)!);
        while (reader.ReadLine() is { } line)
            if (!line.StartsWith('#'))
                foreach (var entry in line.Split(' ', StringSplitOptions.RemoveEmptyEntries)) yield return entry;
    }
}
