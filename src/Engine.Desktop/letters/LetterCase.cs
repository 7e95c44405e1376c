using System.Runtime.CompilerServices;
using FontStashSharp;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Engine.Desktop.letters;

/// <summary>A letter as it lies in a texture, ready to be printed. Texture null: a blank.</summary>
/// <param name="Left">From the pen to the picture's left edge, in pixels.</param>
/// <param name="Top">From the base line up to the picture's upper edge.</param>
internal readonly record struct Type(Texture2D? Texture, Rectangle Source, int Left, int Top);

/// <summary>The letters cut so far, each at the very size at which the window shows it.</summary>
internal sealed class LetterCase(GraphicsDevice device) : IDisposable
{
    private const int PageSize = 1024, MostPages = 12, Gap = 1;

    private readonly record struct Key(int Letter, int Size, int Outline, bool Bold);

    private readonly Dictionary<Key, Type> types = [];
    private readonly List<FontAtlas> pages = [];
    private byte[] shape = [], pixels = [];

    /// <summary>Sizes are told apart by quarters of a pixel.</summary>
    public static float Round(float size) => MathF.Max(1, MathF.Round(size * 4) / 4);

    public Type Get(int letter, float size, int outline, bool bold)
    {
        var key = new Key(letter, (int)(size * 4), outline, bold);
        if (!types.TryGetValue(key, out var type)) types[key] = type = Cut(letter, size, outline, Face.Of(bold));
        return type;
    }

    /// <summary>Between frames: starts anew when a long session with many window sizes has filled too many pages.</summary>
    public void Tidy()
    {
        if (pages.Count > MostPages) Dispose();
    }

    public void Dispose()
    {
        foreach (var page in pages) page.Texture?.Dispose();
        pages.Clear();
        types.Clear();
    }

    private Type Cut(int letter, float size, int outline, Face face)
    {
        if (face.Find(letter) is not { } found) return default;
        var lineSize = size * found.LinePerSquare;
        var (left, top, right, bottom) = found.Font.Box(found.Number, lineSize);
        var (width, height) = (right - left + 2 * outline, bottom - top + 2 * outline);
        if (right <= left || bottom <= top || width + Gap >= PageSize || height + Gap >= PageSize) return default;

        if (shape.Length < width * height) (shape, pixels) = (new byte[width * height], new byte[width * height * 4]);
        Array.Clear(shape, 0, width * height);
        found.Font.Paint(found.Number, lineSize, shape.AsSpan(outline * width + outline), right - left, bottom - top, width);
        if (outline > 0) Spread(width, height, outline);
        else
            for (var i = 0; i < width * height; i++) pixels.AsSpan(i * 4, 4).Fill(shape[i]);

        var (page, x, y) = Room(width + Gap, height + Gap);
        var source = new Rectangle(x, y, width, height);
        page.SetData(0, source, pixels, 0, width * height * 4);
        return new Type(page, source, left - outline, -top + outline);
    }

    /// <summary>The outline is the letter's shape, grown by a round brush with a soft edge.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]   // most letters are cut in the first second, before the runtime would care
    private void Spread(int width, int height, int by)
    {
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
            {
                var most = 0f;
                for (var dy = -by; dy <= by; dy++)
                    for (var dx = -by; dx <= by; dx++)
                    {
                        var (fromX, fromY) = (x + dx, y + dy);
                        if (fromX < 0 || fromY < 0 || fromX >= width || fromY >= height) continue;
                        var cover = shape[fromY * width + fromX];
                        if (cover <= most) continue;
                        most = MathF.Max(most, cover * Math.Clamp(by + .5f - MathF.Sqrt(dx * dx + dy * dy), 0, 1));
                    }
                pixels.AsSpan((y * width + x) * 4, 4).Fill((byte)most);
            }
    }

    private (Texture2D Page, int X, int Y) Room(int width, int height)
    {
        int x = 0, y = 0;
        if (pages.Count == 0 || !pages[^1].AddRect(width, height, ref x, ref y))
        {
            var page = new Texture2D(device, PageSize, PageSize);
            page.SetData(new byte[PageSize * PageSize * 4]);   // the card hands out memory as it was left
            pages.Add(new FontAtlas(PageSize, PageSize, 256, page));
            pages[^1].AddRect(width, height, ref x, ref y);
        }
        return (pages[^1].Texture, x, y);
    }
}
