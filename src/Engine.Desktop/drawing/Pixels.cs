using System.Buffers.Binary;
using System.Runtime.InteropServices;
using Engine.resources;

namespace Engine.Desktop.drawing;

/// <summary>What is done to pixels before the card gets them.</summary>
internal static class Pixels
{
    /// <summary>Premultiplied pixels lose their colours and keep their brightness.</summary>
    public static void Grey(Span<byte> pixels)
    {
        foreach (ref var pixel in MemoryMarshal.Cast<byte, uint>(pixels))
        {
            var light = ((pixel & 0xFF) * 77 + (pixel >> 8 & 0xFF) * 150 + (pixel >> 16 & 0xFF) * 29) >> 8;
            pixel = pixel & 0xFF000000 | light * 0x010101;
        }
    }

    /// <summary>The card wants every half-size level down to a single pixel; sheets bring only the large ones.</summary>
    public static void HalveDown(List<byte[]> levels, int width, int height)
    {
        for (var level = 1; width >> level > 0 || height >> level > 0; level++)
        {
            if (level < levels.Count) continue;
            levels.Add(SheetPixels.Halve(levels[level - 1], Math.Max(1, width >> level - 1), Math.Max(1, height >> level - 1)));
        }
    }

    /// <summary>Greys a picture that is packed in blocks. The last eight bytes of each are two colours, and for every pixel two bits that say how to mix them.</summary>
    /// <param name="size">Of a block, in bytes.</param>
    public static void GreyBlocks(Span<byte> blocks, int size)
    {
        var words = MemoryMarshal.Cast<byte, ushort>(blocks);
        for (var at = size / 2 - 4; at < words.Length; at += size / 2)
        {
            var (first, second) = (Grey(words[at]), Grey(words[at + 1]));
            // In a block without opacity, the larger one stands first; otherwise some of its pixels would be holes.
            if (first < second)
            {
                (first, second) = (second, first);
                words[at + 2] ^= 0x5555;
                words[at + 3] ^= 0x5555;
            }
            if (first == second) words[at + 2] = words[at + 3] = 0;
            (words[at], words[at + 1]) = (first, second);
        }
    }

    /// <summary>Does what a card does with blocks, for one that can't.</summary>
    /// <param name="size">Of a block, in bytes. Those of 16 begin with the opacity of their pixels.</param>
    public static byte[] Unpack(ReadOnlySpan<byte> blocks, int size, int width, int height)
    {
        var pixels = GC.AllocateUninitializedArray<byte>(width * height * 4);
        Span<byte> colors = stackalloc byte[4 * 4], covers = stackalloc byte[8];
        for (var y = 0; y < height; y += 4)
            for (var x = 0; x < width; x += 4, blocks = blocks[size..])
            {
                var (colorBits, coverBits) = (MixColors(blocks[(size - 8)..], colors, hasHoles: size == 8), size == 8 ? 0 : MixCovers(blocks, covers));
                for (var i = 0; i < 16; i++, colorBits >>= 2, coverBits >>= 3)
                {
                    if (x + i % 4 >= width || y + i / 4 >= height) continue;
                    var pixel = pixels.AsSpan(((y + i / 4) * width + x + i % 4) * 4, 4);
                    colors.Slice((int)(colorBits & 3) * 4, 4).CopyTo(pixel);
                    if (size > 8) pixel[3] = covers[(int)(coverBits & 7)];
                }
            }
        return pixels;
    }

    /// <summary>Two colours are written, and two lie between them.</summary>
    /// <param name="hasHoles">If the smaller colour stands first, there is only one between them, and the last one is clear.</param>
    /// <returns>Two bits for each pixel.</returns>
    private static uint MixColors(ReadOnlySpan<byte> block, Span<byte> colors, bool hasHoles)
    {
        var (first, second) = (BinaryPrimitives.ReadUInt16LittleEndian(block), BinaryPrimitives.ReadUInt16LittleEndian(block[2..]));
        Spread(first, colors);
        Spread(second, colors[4..]);
        var isWhole = first > second || !hasHoles;
        for (var i = 0; i < 4; i++)
        {
            var (a, b) = (colors[i], colors[4 + i]);
            // Thirds as the software renderer rounds them: nobody may see a picture change when it is unpacked.
            colors[8 + i] = (byte)(isWhole ? (171 * a + 85 * b) >> 8 : (a + b) / 2);
            colors[12 + i] = (byte)(isWhole ? (86 * a + 170 * b) >> 8 : 0);
        }
        return BinaryPrimitives.ReadUInt32LittleEndian(block[4..]);
    }

    private static void Spread(int color, Span<byte> pixel)
    {
        var (red, green, blue) = (color >> 11, color >> 5 & 0x3F, color & 0x1F);
        (pixel[0], pixel[1], pixel[2], pixel[3]) = ((byte)(red << 3 | red >> 2), (byte)(green << 2 | green >> 4), (byte)(blue << 3 | blue >> 2), byte.MaxValue);
    }

    /// <summary>Two opacities are written, and six lie between them; or four, beside nothing and all.</summary>
    /// <returns>Three bits for each pixel.</returns>
    private static ulong MixCovers(ReadOnlySpan<byte> block, Span<byte> covers)
    {
        var (first, second) = (covers[0], covers[1]) = (block[0], block[1]);
        var steps = first > second ? 7 : 5;
        for (var i = 1; i < steps; i++) covers[i + 1] = (byte)(((steps - i) * first + i * second) / steps);
        if (steps == 5) (covers[6], covers[7]) = (0, byte.MaxValue);
        return BinaryPrimitives.ReadUInt64LittleEndian(block) >> 16;
    }

    /// <summary>Five bits of red, six of green, five of blue.</summary>
    private static ushort Grey(ushort color)
    {
        var light = ((color >> 11) * 2 * 77 + (color >> 5 & 0x3F) * 150 + (color & 0x1F) * 2 * 29) >> 9;   // of 31
        return (ushort)(light << 11 | (light * 2 + light / 16) << 5 | light);
    }
}
