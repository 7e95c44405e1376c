using System.Buffers.Binary;
using System.IO.Compression;

namespace Engine.Desktop.drawing;

/// <summary>Writes pictures of the window. They are looked at once or twice, so speed counts more than size.</summary>
public static class Png
{
    private static readonly uint[] Table = [.. Enumerable.Range(0, 256).Select(static i =>
    {
        var sum = (uint)i;
        for (var bit = 0; bit < 8; bit++) sum = (sum & 1) != 0 ? 0xEDB88320 ^ sum >> 1 : sum >> 1;
        return sum;
    })];

    /// <param name="pixels">Red, green, blue and a byte that is passed over, from the top left: a window has no holes.</param>
    public static void Write(string file, int width, int height, ReadOnlySpan<byte> pixels)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        using var stream = File.Create(file);
        stream.Write([137, (byte)'P', (byte)'N', (byte)'G', 13, 10, 26, 10]);

        var header = new byte[13];
        BinaryPrimitives.WriteInt32BigEndian(header, width);
        BinaryPrimitives.WriteInt32BigEndian(header.AsSpan(4), height);
        (header[8], header[9]) = (8, 2);   // eight bits each of red, green and blue
        Chunk(stream, "IHDR"u8, header);
        Chunk(stream, "IDAT"u8, Deflate(width, height, pixels));
        Chunk(stream, "IEND"u8, []);
    }

    private static byte[] Deflate(int width, int height, ReadOnlySpan<byte> pixels)
    {
        var packed = new MemoryStream();
        using (var zlib = new ZLibStream(packed, CompressionLevel.Fastest, leaveOpen: true))
        {
            var row = new byte[width * 3 + 1];
            row[0] = 1;   // each byte is told by its difference to the pixel on its left
            for (var y = 0; y < height; y++)
            {
                var line = pixels.Slice(y * width * 4, width * 4);
                for (var x = 0; x < width; x++)
                    for (var part = 0; part < 3; part++)
                        row[x * 3 + part + 1] = (byte)(line[x * 4 + part] - (x > 0 ? line[x * 4 - 4 + part] : 0));
                zlib.Write(row);
            }
        }
        return packed.ToArray();
    }

    private static void Chunk(Stream stream, ReadOnlySpan<byte> name, ReadOnlySpan<byte> data)
    {
        Span<byte> number = stackalloc byte[4];
        BinaryPrimitives.WriteInt32BigEndian(number, data.Length);
        stream.Write(number);
        stream.Write(name);
        stream.Write(data);
        BinaryPrimitives.WriteUInt32BigEndian(number, ~Sum(Sum(uint.MaxValue, name), data));
        stream.Write(number);
    }

    private static uint Sum(uint sum, ReadOnlySpan<byte> data)
    {
        foreach (var part in data) sum = Table[(byte)(sum ^ part)] ^ sum >> 8;
        return sum;
    }
}
