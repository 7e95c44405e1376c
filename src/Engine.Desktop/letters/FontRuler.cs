using Engine.view;

namespace Engine.Desktop.letters;

/// <summary>Measures with the very fonts that the window draws with. It needs no graphics card.</summary>
public sealed class FontRuler : IRuler
{
    /// <summary>Reads the fonts beside whatever else the start has to do.</summary>
    public FontRuler() => Task.Run(static () => (Face.Of(bold: false), Face.Of(bold: true)));

    /// <exception cref="NoWindowException">No font has the letter, so nobody could read the game.</exception>
    public static void Require(char letter)
    {
        if (Face.Of(bold: false).Find(letter) is null) throw new NoWindowException(FontFiles.Missing);
    }

    public float Width(string line, in Lettering letters)
    {
        var (face, width) = (Face.Of(letters.Bold), 0f);
        foreach (var letter in line.EnumerateRunes()) width += face.Width(letter.Value) * letters.Size + letters.Spacing;
        return width;
    }

    public float LineHeight(in Lettering letters) => Face.Of(letters.Bold).LineHeight * letters.Size;
    public float Ascent(in Lettering letters) => Face.Of(letters.Bold).Ascent * letters.Size;
}
