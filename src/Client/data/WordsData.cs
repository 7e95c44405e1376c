namespace Client.data;

/// <summary>Words that nobody wants to read in the chat.</summary>
public static class WordsData
{
    public static IReadOnlyList<string> badwords { get; private set; } = [];

    public static void InitData(IReadOnlyList<string> badwordsGrelt) => badwords = [.. badwordsGrelt.Where(word => word != "")];

    /// <summary>The text with a star for each character of a bad word. Words are looked for one after the other, in what the last one left.</summary>
    public static string ProcessBad(string word)
    {
        foreach (var bad in badwords) word = word.Replace(bad, new string('*', bad.Length), StringComparison.Ordinal);
        return word;
    }
}
