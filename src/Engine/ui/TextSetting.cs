using System.Numerics;
using Engine.device;
using Engine.view;

namespace Engine.ui;

/// <summary>Letters of one style on one line, from the left end of its base line. Y counts down from the top of the text.</summary>
/// <param name="At">The number of its first letter in a text without markup.</param>
internal readonly record struct TextRun(string Text, int At, Vector2 Start, float Width, Lettering Letters, Color? Color, int Line);

/// <summary>One line, from its first letter on.</summary>
internal readonly record struct TextLine(int At, float Top, float Height, float Width);

/// <summary>
/// Sets a text into lines. Chinese breaks between any two characters, but no line begins with a comma or ends with an opening
/// bracket; Latin breaks between words.
/// </summary>
internal sealed class TextSetting
{
    private const string NeverFirst = "，。、；：？！）》」』】〉”’…—·,.;:?!)]}%";
    private const string NeverLast = "（《「『【〈“‘([{";

    public readonly List<TextRun> Runs = [];
    public readonly List<TextLine> Lines = [];
    public Vector2 Size { get; private set; }

    private readonly IRuler ruler = Device.Current.Ruler;
    private readonly float lineSpacing;
    private readonly float wrapAt;   // infinite: never
    private readonly Lettering plain;

    // The line being filled.
    private int firstRun, at;
    private float x, y, ascent, below;

    private readonly record struct Piece(string Text, float Width);

    private TextSetting(in Lettering letters, float wrapAt, float lineSpacing) =>
        (plain, this.wrapAt, this.lineSpacing) = (letters, wrapAt, lineSpacing);

    public static TextSetting Set(string text, bool markup, in Lettering letters, float wrapAt, float lineSpacing, float scale = 1)
    {
        var setting = new TextSetting(letters with { Size = letters.Size * scale }, wrapAt, lineSpacing);
        List<Span> spans = markup ? Markup.Read(text) : [new Span(text, null, null, false)];
        foreach (var span in spans)
        {
            var style = setting.plain with { Size = (span.Size ?? letters.Size) * scale, Bold = letters.Bold || span.Bold };
            var parts = span.Text.Contains('\n') || span.Text.Contains('\r')
                ? span.Text.Replace("\r\n", "\n").Replace("\n\r", "\n").Replace('\r', '\n').Split('\n')
                : [span.Text];
            for (var i = 0; i < parts.Length; i++)
            {
                if (i > 0)
                {
                    setting.EndLine();
                    setting.at++;
                }
                setting.Add(parts[i], style, span.Color);
            }
        }
        setting.EndLine();
        setting.Size = new Vector2(setting.Lines.Max(static l => l.Width), setting.y);
        return setting;
    }

    private void Add(string text, in Lettering style, Color? color)
    {
        if (text.Length == 0) return;
        var width = ruler.Width(text, style);
        if (x + width <= wrapAt + .01f)
        {
            Put(text, width, style, color);
            return;
        }
        var line = "";
        var filled = 0f;
        foreach (var piece in Pieces(text, style))
        {
            if (x + filled + ruler.Width(piece.Text.TrimEnd(' '), style) > wrapAt + .01f && (x > 0 || filled > 0))
            {
                Put(line, filled, style, color);
                EndLine();
                (line, filled) = ("", 0);
                if (piece.Text == " ")
                {
                    at++;
                    continue;
                }
            }
            line += piece.Text;
            filled += piece.Width;
        }
        Put(line, filled, style, color);
    }

    /// <summary>What stays together: a word with the blank behind it, or a character with the signs that cling to it.</summary>
    private IEnumerable<Piece> Pieces(string text, Lettering style)
    {
        var start = 0;
        for (var i = 1; i <= text.Length; i++)
        {
            if (i < text.Length && (!MayBreak(text[i - 1], text[i]) || IsLastOfSentence(text, i))) continue;
            var piece = text[start..i];
            var width = ruler.Width(piece, style);
            start = i;
            if (width <= wrapAt) yield return new Piece(piece, width);
            else
                foreach (var letter in piece) yield return new Piece(letter.ToString(), ruler.Width(letter.ToString(), style));
        }
    }

    /// <summary>One character and its full stop look lost on a line of their own.</summary>
    private static bool IsLastOfSentence(string text, int i) => i == text.Length - 2 && "。！？".Contains(text[^1]);

    private static bool MayBreak(char before, char after)
    {
        if (after == ' ' || char.IsLowSurrogate(after) || NeverFirst.Contains(after) || NeverLast.Contains(before)) return false;
        return before == ' ' || before >= 0x2E80 || after >= 0x2E80;
    }

    private void Put(string text, float width, in Lettering style, Color? color)
    {
        if (text.Length == 0) return;
        Runs.Add(new TextRun(text, at, new Vector2(x, 0), width, style, color, Lines.Count));
        x += width;
        at += text.Length;
        Measure(style);
    }

    private void Measure(in Lettering style)
    {
        var up = ruler.Ascent(style);
        ascent = MathF.Max(ascent, up);
        below = MathF.Max(below, ruler.LineHeight(style) - up);
    }

    private void EndLine()
    {
        if (firstRun == Runs.Count) Measure(plain);   // an empty line is as high as a letter
        for (var i = firstRun; i < Runs.Count; i++) Runs[i] = Runs[i] with { Start = new Vector2(Runs[i].Start.X, y + ascent) };
        var height = (ascent + below) * lineSpacing;
        Lines.Add(new TextLine(firstRun < Runs.Count ? Runs[firstRun].At : at, y, height, x));
        y += height;
        firstRun = Runs.Count;
        x = ascent = below = 0;
    }
}
