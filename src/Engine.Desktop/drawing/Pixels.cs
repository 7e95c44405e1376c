using System.Runtime.InteropServices;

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
            levels.Add(Halve(levels[level - 1], Math.Max(1, width >> level - 1), Math.Max(1, height >> level - 1)));
        }
    }

    private static byte[] Halve(byte[] from, int width, int height)
    {
        var (wide, high) = (Math.Max(1, width / 2), Math.Max(1, height / 2));
        var half = new byte[wide * high * 4];
        for (var y = 0; y < high; y++)
            for (var x = 0; x < wide; x++)
                for (var part = 0; part < 4; part++)
                {
                    var (right, below) = (Math.Min(2 * x + 1, width - 1), Math.Min(2 * y + 1, height - 1));
                    var sum = from[(2 * y * width + 2 * x) * 4 + part] + from[(2 * y * width + right) * 4 + part] +
                              from[(below * width + 2 * x) * 4 + part] + from[(below * width + right) * 4 + part];
                    half[(y * wide + x) * 4 + part] = (byte)(sum / 4);
                }
        return half;
    }
}
