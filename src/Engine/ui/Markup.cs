using System.Globalization;
using System.Text;
using Engine.view;

namespace Engine.ui;

/// <summary>Letters of one style. Null colour or size: the text's own.</summary>
internal readonly record struct Span(string Text, Color? Color, float? Size, bool Bold);

/// <summary>
/// Colour, size and bold inside a text: &lt;color=#FF0000&gt;, &lt;size=30&gt;, &lt;b&gt;, nested, with or without quotes. A tag that
/// has no partner is drawn as it is written.
/// </summary>
public static class Markup
{
    /// <summary>Stands behind a "&lt;" that is only a sign. It is never drawn.</summary>
    private const char Guard = '\u200B';

    private enum Kind { Text, Color, Size, Bold }

    private sealed record Token(Kind Kind, bool Opens, int Start, int End, Color Color = default, float Size = 0)
    {
        public bool HasPartner;
    }

    /// <summary>A text that others typed, so that it can't colour itself or imitate the game.</summary>
    public static string Plain(string typed) => typed.Contains('<') ? typed.Replace("<", "<" + Guard) : typed;

    /// <summary>
    /// A text that somebody else has marked up: its colours stay, opaque and closed within it, so that it can be joined with others.
    /// Sizes and bold are dropped, and tags without a partner become letters.
    /// </summary>
    public static string ColorsOnly(string text) => string.Concat(Read(text).Select(static span => span.Color is not { } color ? Plain(span.Text)
        : $"<color=#{Byte(color.R):X2}{Byte(color.G):X2}{Byte(color.B):X2}>{Plain(span.Text)}</color>"));

    private static int Byte(float part) => (int)MathF.Round(part * 255);

    /// <summary>The letters alone.</summary>
    public static string Strip(string text) => text.Contains('<') ? string.Concat(Read(text).Select(static s => s.Text)) : text;

    internal static List<Span> Read(string text)
    {
        if (!text.Contains('<')) return [new Span(text, null, null, false)];

        var tokens = Tokens(text);
        var spans = new List<Span>();
        var colors = new Stack<Color>();
        var sizes = new Stack<float>();
        var bold = 0;
        var letters = new StringBuilder();
        var from = 0;
        foreach (var token in tokens)
        {
            if (!token.HasPartner) continue;
            letters.Append(text, from, token.Start - from);
            from = token.End;
            Close();
            switch (token.Kind)
            {
                case Kind.Color when token.Opens: colors.Push(token.Color); break;
                case Kind.Color: colors.Pop(); break;
                case Kind.Size when token.Opens: sizes.Push(token.Size); break;
                case Kind.Size: sizes.Pop(); break;
                default: bold += token.Opens ? 1 : -1; break;
            }
        }
        letters.Append(text, from, text.Length - from);
        Close();
        return spans;

        void Close()
        {
            letters.Replace(Guard.ToString(), "");
            if (letters.Length == 0) return;
            spans.Add(new Span(letters.ToString(), colors.Count > 0 ? colors.Peek() : null, sizes.Count > 0 ? sizes.Peek() : null, bold > 0));
            letters.Clear();
        }
    }

    private static List<Token> Tokens(string text)
    {
        var tokens = new List<Token>();
        for (var at = text.IndexOf('<'); at >= 0; at = text.IndexOf('<', at + 1))
        {
            var end = text.IndexOf('>', at);
            if (end < 0) break;
            if (Tag(text.AsSpan(at + 1, end - at - 1), at, end + 1) is not { } token) continue;
            if (!token.Opens && tokens.FindLast(t => t.Kind == token.Kind && t is { Opens: true, HasPartner: false }) is { } partner)
                token.HasPartner = partner.HasPartner = true;
            tokens.Add(token);
        }
        return tokens;
    }

    private static Token? Tag(ReadOnlySpan<char> tag, int start, int end)
    {
        switch (tag)
        {
            case "b": return new Token(Kind.Bold, true, start, end);
            case "/b": return new Token(Kind.Bold, false, start, end);
            case "/color": return new Token(Kind.Color, false, start, end);
            case "/size": return new Token(Kind.Size, false, start, end);
        }
        if (tag.StartsWith("color=") && TryColor(tag[6..].Trim("\"' "), out var color)) return new Token(Kind.Color, true, start, end, color);
        if (tag.StartsWith("size=") && float.TryParse(tag[5..].Trim("\"' "), CultureInfo.InvariantCulture, out var size) && size is > 0 and < 1000)
            return new Token(Kind.Size, true, start, end, default, size);
        return null;
    }

    /// <summary>Yellow is the one colour that texts call by its name.</summary>
    private static bool TryColor(ReadOnlySpan<char> text, out Color color) => Color.TryParse(text is "yellow" ? "#FFFF00" : text, out color);
}
