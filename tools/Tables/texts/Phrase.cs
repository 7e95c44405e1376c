using System.Collections.Concurrent;
using System.Globalization;

namespace Tables.texts;

/// <summary>
/// Texts that rules put together, such as "{0}卡". They are remembered by what came out, so that another language can put the
/// same parts together in its own way: it translates the phrase once, and not each of its results.
/// </summary>
public static class Phrase
{
    private static readonly ConcurrentDictionary<string, (string Phrase, object?[] Parts)> Made = [];

    public static string Of(FormattableString phrase) => Fill(phrase.Format, phrase.GetArguments());

    public static string Fill(string phrase, params object?[] parts)
    {
        var text = string.Format(phrase, parts);
        Made[text] = (phrase, parts);
        return text;
    }

    /// <summary>The part of a captain's name by which friends call them. Old Tom is never just Tom, and least of all Old.</summary>
    public sealed record FirstName(string Name)
    {
        private const string Old = "Old ";

        public override string ToString() => Name.StartsWith(Old, StringComparison.Ordinal) ? Old + new FirstName(Name[Old.Length..]) : Name.Split('·', ' ')[0];
    }

    /// <summary>A rule has used this phrase since the program began.</summary>
    public static bool IsUsed(string phrase) => Made.Values.Any(made => made.Phrase == phrase);

    /// <param name="say">Finds the text in the other language. Null: it has none.</param>
    /// <returns>Null: no rule made this text, or something in it has no translation.</returns>
    public static string? Translate(string text, Func<string, string?> say)
    {
        if (!Made.TryGetValue(text, out var made) || say(made.Phrase) is not { } phrase) return null;
        var parts = new object?[made.Parts.Length];
        for (var i = 0; i < parts.Length; i++)
        {
            parts[i] = made.Parts[i] switch
            {
                string part when Protocol.texts.Wordbook.IsChinese(part) => say(part) ?? Translate(part, say),
                FirstName of => say(of.Name) is { } name ? new FirstName(name).ToString() : null,
                var other => other,
            };
            if (parts[i] is null) return null;
        }
        return string.Format(CultureInfo.InvariantCulture, phrase, parts);
    }
}
