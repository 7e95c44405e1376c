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

    /// <summary>The same for blocks. The last eight bytes of each are two colours, and for every pixel two bits that say how to mix them.</summary>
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

    /// <summary>Five bits of red, six of green, five of blue.</summary>
    private static ushort Grey(ushort color)
    {
        var light = ((color >> 11) * 2 * 77 + (color >> 5 & 0x3F) * 150 + (color & 0x1F) * 2 * 29) >> 9;   // of 31
        return (ushort)(light << 11 | (light * 2 + light / 16) << 5 | light);
    }
}
