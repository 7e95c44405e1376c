using System.IO.Compression;
using System.Numerics;

namespace Engine.resources;

/// <summary>A texture's worth of pictures. A renderer keeps one texture for each page that it draws from.</summary>
/// <param name="Levels">1, or all half-size levels down to a single pixel.</param>
/// <param name="Packed">All levels deflated, one after the other, each row as its difference to the one above.</param>
public sealed record AtlasPage(string Name, int Width, int Height, int Levels, Func<byte[]> Packed)
{
    /// <summary>Premultiplied RGBA rows from the top, one array for each level. Takes milliseconds: read it off the main thread.</summary>
    public byte[][] ReadPixels()
    {
        using var packed = new ZLibStream(new MemoryStream(Packed()), CompressionMode.Decompress);
        var levels = new byte[Levels][];
        for (var i = 0; i < Levels; i++)
        {
            var (width, height) = SizeOf(i);
            levels[i] = GC.AllocateUninitializedArray<byte>(width * height * 4);
            packed.ReadExactly(levels[i]);
            AddRowAbove(levels[i], width * 4);
        }
        return levels;
    }

    public (int Width, int Height) SizeOf(int level) => (Math.Max(1, Width >> level), Math.Max(1, Height >> level));

    /// <summary>How much memory its texture takes.</summary>
    public long Bytes => Enumerable.Range(0, Levels).Select(SizeOf).Sum(size => 4L * size.Width * size.Height);

    /// <summary>What the packer does before it deflates: painted surfaces become half as large so.</summary>
    public static void TakeRowAbove(Span<byte> pixels, int row)
    {
        for (var at = pixels.Length - row; at >= row; at -= row)
        {
            var above = pixels.Slice(at - row, row);
            var here = pixels.Slice(at, row);
            for (var i = 0; i < row; i++) here[i] -= above[i];
        }
    }

    private static void AddRowAbove(Span<byte> pixels, int row)
    {
        for (var at = row; at < pixels.Length; at += row)
        {
            var above = pixels.Slice(at - row, row);
            var here = pixels.Slice(at, row);
            var i = 0;
            for (; i <= row - Vector<byte>.Count; i += Vector<byte>.Count) (new Vector<byte>(above[i..]) + new Vector<byte>(here[i..])).CopyTo(here[i..]);
            for (; i < row; i++) here[i] += above[i];
        }
    }
}
