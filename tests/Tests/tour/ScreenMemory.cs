using System.Buffers.Binary;
using StbImageWriteSharp;

namespace Tests.tour;

/// <summary>The pixels of a virtual screen, which lie in a file with the header of the X window dump.</summary>
internal static class ScreenMemory
{
    public static void Save(string memory, string picture)
    {
        using var file = new FileStream(memory, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        var dump = new byte[file.Length];
        file.ReadExactly(dump);
        int Number(int index) => BinaryPrimitives.ReadInt32BigEndian(dump.AsSpan(index * 4));
        var (headerSize, width, height, rowSize, colors) = (Number(0), Number(4), Number(5), Number(12), Number(19));

        const int colorSize = 12;
        var pixels = new byte[width * height * 4];
        for (var y = 0; y < height; y++)
        {
            var row = dump.AsSpan(headerSize + colors * colorSize + y * rowSize, width * 4);
            for (var x = 0; x < width * 4; x += 4)
                (pixels[y * width * 4 + x], pixels[y * width * 4 + x + 1], pixels[y * width * 4 + x + 2]) = (row[x + 2], row[x + 1], row[x]);
        }
        // A whole evening's pictures would take a gigabyte as PNG.
        using var written = File.Create(picture);
        new ImageWriter().WriteJpg(pixels, width, height, ColorComponents.RedGreenBlueAlpha, written, 88);
    }
}
