using System.Text;
using Engine.device;

namespace Engine.Desktop.letters;

/// <summary>
/// One weight of letters: a chain of fonts, each of which helps out where the ones before have no such letter.
/// Sizes are those of a Chinese character's square; the loader counts the height of a line instead.
/// </summary>
internal sealed class Face
{
    private static readonly Lazy<Face> RegularFace = new(static () => new Face(bold: false));
    private static readonly Lazy<Face> BoldFace = new(static () => new Face(bold: true));

    /// <summary>The first letter that is no Latin one.</summary>
    private const int BeyondLatin = 0x250;

    private readonly List<(Font Font, float LinePerSquare)> fonts = [];
    private readonly IEnumerator<string> more;
    private readonly (Font Font, float LinePerSquare)? latin;   // null: the chain has them
    private readonly float[] widths = new float[char.MaxValue + 1];   // 0: not measured yet

    private Face(bool bold)
    {
        more = FontFiles.Find(bold).GetEnumerator();
        if (!LoadNext())
        {
            (Ascent, LineHeight) = (.9f, 1.2f);   // nothing can be written, as the game says before it opens
            return;
        }
        var (font, linePerSquare) = fonts[0];
        (Ascent, LineHeight) = (font.Ascent(linePerSquare), font.LineHeight(linePerSquare));
        latin = FontFiles.FindLatin(bold) is { } file ? Load(file) : null;
    }

    public static Face Of(bool bold) => (bold ? BoldFace : RegularFace).Value;

    /// <summary>Keeps no more of the font files in memory than the next letters will need.</summary>
    public static void Rest()
    {
        foreach (var face in (Lazy<Face>[])[RegularFace, BoldFace])
            if (face.IsValueCreated)
                lock (face.Value.fonts)
                    foreach (var (font, _) in face.Value.fonts) font.Rest();
    }

    /// <summary>For a size of 1, as are all measures here.</summary>
    public float Ascent { get; }
    public float LineHeight { get; }

    public float Width(int letter)
    {
        if (letter > char.MaxValue) return Measure(letter);
        var width = widths[letter];
        return width != 0 ? width : widths[letter] = Measure(letter);
    }

    /// <summary>The font that has the letter and its number there. Null: none has it.</summary>
    public (Font Font, int Number, float LinePerSquare)? Find(int letter)
    {
        if (letter < BeyondLatin && latin is var (own, line) && own.Find(letter) is { } place) return (own, place, line);
        lock (fonts)
            for (var i = 0; i < fonts.Count || LoadNext(); i++)
                if (fonts[i].Font.Find(letter) is { } number) return (fonts[i].Font, number, fonts[i].LinePerSquare);
        return null;
    }

    /// <summary>As <see cref="Find"/>, but a box stands for a sign that no font has: otherwise a captain could have a name that nobody sees.</summary>
    public (Font Font, int Number, float LinePerSquare)? FindOrBox(int letter) =>
        Find(letter) ?? (new Rune(letter) is var sign && (Rune.IsLetterOrDigit(sign) || Rune.IsSymbol(sign)) ? Find('□') : null);

    private float Measure(int letter)
    {
        if (letter < ' ') return float.Epsilon;
        if (FindOrBox(letter) is not { } found) return letter < 0x2E80 ? .5f : 1;
        return Math.Max(found.Font.Width(found.Number, found.LinePerSquare), float.Epsilon);
    }

    private bool LoadNext()
    {
        while (more.MoveNext())
        {
            if (Load(more.Current) is not { } font) continue;
            fonts.Add(font);
            return true;
        }
        return false;
    }

    private static (Font Font, float LinePerSquare)? Load(string file)
    {
        try
        {
            var font = new Font(file);
            return (font, LineOfSquare(font));
        }
        catch (Exception e) when (e is not OutOfMemoryException)
        {
            EngineLog.Warning($"The font {file} can't be read: {e.Message}");
            return null;
        }
    }

    private static float LineOfSquare(Font font) => font.Find('中') is { } number ? 1 / font.Width(number, 1) : 1.2f;
}
