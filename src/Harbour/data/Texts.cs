using Protocol.texts;

namespace Harbour.data;

/// <summary>What the harbour writes to its captains, in the language of their game. Its code has the simplified Chinese texts in place.</summary>
/// <param name="words">Null: it writes traditional Chinese.</param>
public sealed class Texts(Wordbook? words = null)
{
    public static Texts Traditional { get; } = new();

    public string Of(string text) => words is null ? Protocol.texts.Traditional.Of(text) : words.Find(text) ?? text;

    /// <summary>With its places {0}, {1} … filled in.</summary>
    public string Of(string text, params object?[] values) => string.Format(Of(text), values);
}
