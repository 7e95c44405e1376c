using Protocol.texts;

namespace Dravenholt.Studio.Hand;

/// <summary>
/// What pictures speak. Their recipes are written in simplified Chinese; drawn within <see cref="Speak"/>, they say the same in
/// this language, and nobody but <see cref="Letters"/> needs to know.
/// </summary>
public sealed class Language
{
    public static readonly Language Traditional = new("cht", Protocol.texts.Traditional.Of), English = new("en", SayInEnglish) { Spacing = .1 };

    private static readonly Lazy<Wordbook> Book = new(Tables.texts.English.Read);

    [ThreadStatic] private static Language? own;   // null: nobody has asked for one
    [ThreadStatic] private static bool hasWords;

    private readonly Func<string, string> say;

    private Language(string code, Func<string, string> say) => (Code, this.say) = (code, say);

    /// <summary>Of the picture that is being drawn.</summary>
    public static Language Current => own ?? Traditional;

    public string Code { get; }

    /// <summary>Of the space that a recipe wants between characters. Latin letters would fall apart in so much of it.</summary>
    public double Spacing { get; private init; } = 1;

    public string Say(string text)
    {
        hasWords |= Wordbook.IsChinese(text);
        return say(text);
    }

    /// <returns>What was drawn, and whether there are words in it: then each language needs a picture of its own.</returns>
    public (T Drawn, bool HasWords) Speak<T>(Func<T> draw)
    {
        var before = (own, hasWords);
        own = this;
        hasWords = false;
        try { return (draw(), hasWords); }
        finally { (own, hasWords) = before; }
    }

    private static string SayInEnglish(string text) =>
        !Wordbook.IsChinese(text) ? text : Book.Value.Find(text, "art") ?? throw new FormatException($"assets/texts/en/art.tsv lacks “{text}”, which stands in a picture.");
}
