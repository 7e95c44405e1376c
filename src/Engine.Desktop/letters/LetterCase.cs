using System.Runtime.Intrinsics;
using FontStashSharp;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Engine.Desktop.letters;

/// <summary>A letter as it lies in a texture, ready to be printed. Texture null: a blank.</summary>
/// <param name="Left">From the pen to the picture's left edge, in pixels.</param>
/// <param name="Top">From the base line up to the picture's upper edge.</param>
internal readonly record struct Type(Texture2D? Texture, Rectangle Source, int Left, int Top);

/// <summary>
/// The letters cut so far, each at the very size at which the window shows it. They share one page: spread over several, the
/// letters of a line would take a call of the card each.
/// </summary>
internal sealed class LetterCase(GraphicsDevice device) : IDisposable
{
    /// <summary>The start waits while the first page is made, so that is a small one.</summary>
    private static readonly Point FirstPage = new(1024), FullPage = new(4096, 2048);

    private const int Largest = 512;

    /// <summary>Clear points around each letter, since the card hands out memory as it was left.</summary>
    private const int Rim = 1;

    private readonly record struct Key(int Letter, int Size, int Outline, bool Bold);

    private readonly Dictionary<Key, Type> types = [];
    private readonly FontAtlas room = new(FirstPage.X, FirstPage.Y, 256, null);
    private Texture2D? page;   // null: no letter has been cut
    private bool isNearlyFull;
    private byte[] shape = [], grown = [];
    private ushort[] pixels = [];

    /// <summary>Sizes are told apart by quarters of a pixel.</summary>
    public static float Round(float size) => MathF.Max(1, MathF.Round(size * 4) / 4);

    public Type Get(int letter, float size, int outline, bool bold)
    {
        var key = new Key(letter, (int)(size * 4), outline, bold);
        if (!types.TryGetValue(key, out var type)) types[key] = type = Cut(letter, size, outline, Face.Of(bold));
        return type;
    }

    /// <summary>Between frames: starts anew while there is still room for all that one frame may ask for.</summary>
    /// <param name="hasLeisure">Nobody is waiting: a good moment for the full page.</param>
    public void Tidy(bool hasLeisure)
    {
        var isSmall = room.Width < FullPage.X;
        if (!isNearlyFull && !(isSmall && hasLeisure)) return;
        isNearlyFull = false;
        room.Reset(FullPage.X, FullPage.Y);
        types.Clear();
        if (!isSmall) return;
        page?.Dispose();
        page = NewPage();
    }

    /// <summary>The card has forgotten them: the next frame starts anew.</summary>
    public void Renew() => isNearlyFull = true;

    /// <summary>Sixteen steps from clear to full are enough for an edge, and half as large.</summary>
    private Texture2D NewPage() => new(device, room.Width, room.Height, false, SurfaceFormat.Bgra4444);

    public void Dispose() => page?.Dispose();

    private Type Cut(int letter, float size, int outline, Face face)
    {
        if (face.FindOrBox(letter) is not { } found) return default;
        var lineSize = size * found.LinePerSquare;
        var (left, top, right, bottom) = found.Font.Box(found.Number, lineSize);
        var margin = outline + Rim;
        var (width, height) = (right - left + 2 * margin, bottom - top + 2 * margin);
        if (right <= left || bottom <= top || width > Largest || height > Largest) return default;

        int x = 0, y = 0;
        var fits = room.AddRect(width, height, ref x, ref y);
        isNearlyFull |= !fits || y > room.Height * 7 / 8;
        if (!fits) return default;   // it is missing for this frame only

        if (shape.Length < width * height) (shape, grown, pixels) = (new byte[width * height], new byte[width * height], new ushort[width * height]);
        Array.Clear(shape, 0, width * height);
        found.Font.Paint(found.Number, lineSize, shape.AsSpan(margin * width + margin), right - left, bottom - top, width);
        var cover = outline > 0 ? Spread(width, height, outline) : shape;
        for (var i = 0; i < width * height; i++) pixels[i] = (ushort)((cover[i] + 8) / 17 * 0x1111);

        page ??= NewPage();
        page.SetData(0, new Rectangle(x, y, width, height), pixels, 0, width * height);
        return new Type(page, new Rectangle(x + Rim, y + Rim, width - 2 * Rim, height - 2 * Rim), left - outline, -top + outline);
    }

    /// <summary>The outline is the letter's shape, grown by a round brush with a soft edge.</summary>
    private byte[] Spread(int width, int height, int by)
    {
        Array.Clear(grown, 0, width * height);
        // The shape has a margin as wide as the brush, so it can be shifted as one long row.
        var letter = shape.AsSpan((by * width + by)..((height - by) * width - by));
        for (var dy = -by; dy <= by; dy++)
            for (var dx = -by; dx <= by; dx++)
                if (Math.Min(by + .5f - MathF.Sqrt(dx * dx + dy * dy), 1) is > 0 and var strength)
                    Stamp(letter, grown.AsSpan((by + dy) * width + by + dx), (ushort)(strength * 256));
        return grown;
    }

    /// <param name="strength">Of 256.</param>
    private static void Stamp(ReadOnlySpan<byte> letter, Span<byte> onto, ushort strength)
    {
        var i = 0;
        for (; i <= letter.Length - Vector128<byte>.Count; i += Vector128<byte>.Count)
        {
            var (low, high) = Vector128.Widen(Vector128.Create(letter[i..]));
            Vector128.Max(Vector128.Create<byte>(onto[i..]), Vector128.Narrow(low * strength >> 8, high * strength >> 8)).CopyTo(onto[i..]);
        }
        for (; i < letter.Length; i++) onto[i] = Math.Max(onto[i], (byte)(letter[i] * strength >> 8));
    }
}
