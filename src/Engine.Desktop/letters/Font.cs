using System.IO.MemoryMappedFiles;
using Engine.Desktop.drawing;
using static StbTrueTypeSharp.StbTrueType;

namespace Engine.Desktop.letters;

/// <summary>
/// One font. Its file is mapped into memory for the whole run: of the 15 MB of a Chinese font, only the surroundings of the letters
/// in use are ever read. Sizes are heights of a line, in pixels.
/// </summary>
internal sealed unsafe class Font
{
    private readonly stbtt_fontinfo info = new();
    private readonly int ascent, lineHeight;
    private readonly byte* data;
    private readonly nuint length;

    public Font(string path)
    {
        // Never closed, and so never freed: letters are cut from it until the game ends.
        var file = MemoryMappedFile.CreateFromFile(path, FileMode.Open, null, 0, MemoryMappedFileAccess.Read).CreateViewAccessor(0, 0, MemoryMappedFileAccess.Read);
        file.SafeMemoryMappedViewHandle.AcquirePointer(ref data);
        length = (nuint)file.SafeMemoryMappedViewHandle.ByteLength;
        // A collection holds several fonts that share their tables; the first will do.
        var start = stbtt_GetFontOffsetForIndex(data, 0);
        if (start < 0 || stbtt_InitFont(info, data, start) == 0) throw new InvalidDataException("This is no font that can be read here.");

        int below, gap, above;
        stbtt_GetFontVMetrics(info, &above, &below, &gap);
        (ascent, lineHeight) = (above, above - below + gap);
    }

    /// <summary>Letters that have been cut don't need it any more.</summary>
    public void Rest() => CLibrary.Unread(data, length);

    /// <summary>Null: the font lacks the letter.</summary>
    public int? Find(int letter) => stbtt_FindGlyphIndex(info, letter) is not 0 and var number ? number : null;

    public float Ascent(float size) => ascent * Scale(size);
    public float LineHeight(float size) => lineHeight * Scale(size);

    /// <summary>How far the pen goes on.</summary>
    public float Width(int number, float size)
    {
        int width, left;
        stbtt_GetGlyphHMetrics(info, number, &width, &left);
        return width * Scale(size);
    }

    /// <summary>What the letter covers, from the pen to the right and down.</summary>
    public (int Left, int Top, int Right, int Bottom) Box(int number, float size)
    {
        int left, top, right, bottom;
        stbtt_GetGlyphBitmapBox(info, number, Scale(size), Scale(size), &left, &top, &right, &bottom);
        return (left, top, right, bottom);
    }

    /// <summary>Paints the letter's cover into a shape whose rows are so long.</summary>
    public void Paint(int number, float size, Span<byte> shape, int width, int height, int row)
    {
        fixed (byte* first = shape) stbtt_MakeGlyphBitmap(info, first, width, height, row, Scale(size), Scale(size), number);
    }

    private float Scale(float size) => stbtt_ScaleForPixelHeight(info, size);
}
