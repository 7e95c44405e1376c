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
    private const int ShortWord = 4;   // letters

    public readonly List<TextRun> Runs = [];
    public readonly List<TextLine> Lines = [];
    public Vector2 Size { get; private set; }

    /// <summary>A word was too wide for a line, and is parted between two of its letters.</summary>
    public bool TearsWords { get; private set; }

    private readonly IRuler ruler = Device.Current.Ruler;
    private readonly float lineSpacing;
    private readonly float wrapAt;   // infinite: never
    private readonly Lettering plain;
    private readonly bool isTyped;   // as all texts without markup

    // The line being filled.
    private int firstRun, at;
    private float x, y, ascent, below;

    /// <summary>What lies between two line ends of the text, in one look each.</summary>
    private readonly List<Part> paragraph = [];

    private readonly record struct Part(string Text, Lettering Letters, Color? Color);

    private TextSetting(in Lettering letters, bool isTyped, float wrapAt, float lineSpacing)
    {
        plain = letters;
        this.isTyped = isTyped;
        this.wrapAt = wrapAt;
        this.lineSpacing = lineSpacing;
    }

    public static TextSetting Set(string text, bool markup, in Lettering letters, float wrapAt, float lineSpacing, float scale = 1)
    {
        var setting = new TextSetting(letters with { Size = letters.Size * scale }, !markup, wrapAt, lineSpacing);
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
                    setting.SetParagraph();
                    setting.at++;
                }
                if (parts[i].Length > 0) setting.paragraph.Add(new Part(parts[i], style, span.Color));
            }
        }
        setting.SetParagraph();
        setting.Size = new Vector2(setting.Lines.Max(static l => l.Width), setting.y);
        return setting;
    }

    private void SetParagraph()
    {
        var letters = paragraph is [var only] ? only.Text : string.Concat(paragraph.Select(static part => part.Text));
        if (letters.Length > 0 && wrapAt < float.PositiveInfinity && Width(0, letters.Length) > wrapAt + .01f) Fill(letters);
        else Put(0, letters.Length);
        paragraph.Clear();
        EndLine();
    }

    /// <summary>Breaks a paragraph into lines. A word may change its colour and is still one word.</summary>
    private void Fill(string letters)
    {
        var line = 0;
        var piece = 0;
        var filled = 0f;
        foreach (var end in Breaks(letters))
        {
            if (filled + Width(piece, WithoutBlanks(letters, piece, end)) > wrapAt + .01f && piece > line)
            {
                Put(line, piece);
                EndLine(blanks: Width(WithoutBlanks(letters, line, piece), piece));
                line = piece;
                filled = 0;
            }
            filled += Width(piece, end);
            piece = end;
        }
        Put(line, letters.Length);
    }

    /// <summary>Where lines may end, the last letter included: behind words, and within one only if it is wider than a line.</summary>
    private IEnumerable<int> Breaks(string letters)
    {
        var start = 0;
        for (var i = 1; i <= letters.Length; i++)
        {
            if (i < letters.Length && (!MayBreak(letters[i - 1], letters[i]) || IsLost(letters, i) && FitsALine(letters, start, letters.Length))) continue;
            if (FitsALine(letters, start, i)) yield return i;
            else
                foreach (var end in Tear(letters, start, i)) yield return end;
            start = i;
        }
    }

    /// <summary>A word that is wider than a line is parted behind its hyphens, and anywhere if that isn't enough.</summary>
    private IEnumerable<int> Tear(string letters, int start, int end)
    {
        for (var joint = start + 1; joint <= end; joint++)
        {
            if (joint < end && letters[joint - 1] is not ('-' or '/')) continue;
            if (FitsALine(letters, start, joint)) yield return joint;
            else
            {
                TearsWords = true;
                for (var letter = start + 1; letter <= joint; letter++)
                    if (letter == joint || !char.IsLowSurrogate(letters[letter])) yield return letter;
            }
            start = joint;
        }
    }

    private bool FitsALine(string letters, int start, int end) => Width(start, WithoutBlanks(letters, start, end)) <= wrapAt;

    private static int WithoutBlanks(string letters, int start, int end)
    {
        while (end > start && letters[end - 1] == ' ') end--;
        return end;
    }

    /// <summary>One character or short word, even with its full stop, looks lost on the last line. But while somebody types, its neighbour would jump.</summary>
    private bool IsLost(string text, int i) => !isTyped && text.AsSpan().TrimEnd(NeverFirst + "\" ").Length - i <= (text[i - 1] == ' ' ? ShortWord : 1);

    private static bool MayBreak(char before, char after)
    {
        if (after == ' ' || char.IsLowSurrogate(after) || NeverFirst.Contains(after) || NeverLast.Contains(before)) return false;
        return before == ' ' || before >= 0x2E80 || after >= 0x2E80;
    }

    /// <summary>Of the paragraph's letters from the first to before the second number.</summary>
    private float Width(int from, int to)
    {
        var width = 0f;
        foreach (var (text, letters, _) in Cut(from, to)) width += ruler.Width(text, letters);
        return width;
    }

    private void Put(int from, int to)
    {
        foreach (var (text, letters, color) in Cut(from, to)) Put(text, ruler.Width(text, letters), letters, color);
    }

    private IEnumerable<Part> Cut(int from, int to)
    {
        var start = 0;
        foreach (var part in paragraph)
        {
            var (first, end) = (Math.Max(from - start, 0), Math.Min(to - start, part.Text.Length));
            if (first < end) yield return end - first == part.Text.Length ? part : part with { Text = part.Text[first..end] };
            start += part.Text.Length;
        }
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

    /// <param name="blanks">How wide those are that nobody sees at the line's end.</param>
    private void EndLine(float blanks = 0)
    {
        if (firstRun == Runs.Count) Measure(plain);   // an empty line is as high as a letter
        for (var i = firstRun; i < Runs.Count; i++) Runs[i] = Runs[i] with { Start = new Vector2(Runs[i].Start.X, y + ascent) };
        var height = (ascent + below) * lineSpacing;
        Lines.Add(new TextLine(firstRun < Runs.Count ? Runs[firstRun].At : at, y, height, x - blanks));
        y += height;
        firstRun = Runs.Count;
        x = ascent = below = 0;
    }
}
