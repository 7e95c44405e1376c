using System.IO.Compression;
using System.Numerics;
using System.Runtime.InteropServices;
using Engine.view;
using StbImageSharp;

namespace Engine.resources;

/// <summary>
/// Reads a sheet's pixels when the window asks for them. They lie deflated, each row as its difference to the one above, so
/// that painted surfaces become half as large; or, where nobody sees the loss, as JPEG.
/// </summary>
public sealed class SheetPixels
{
    /// <summary>How the entry of a sheet without clear parts may end.</summary>
    public const string Photo = ".jpg";

    private readonly Bundle bundle;
    private readonly Lock reading = new();

    /// <summary>Null: not read, or handed over already. The window keeps a texture; the same pixels twice would be a waste.</summary>
    private byte[][]? levels;

    private bool wasAsked;

    internal SheetPixels(Bundle bundle, string entry, int width, int height, int levels)
    {
        this.bundle = bundle;
        Sheet = new Sheet(entry, width, height, HandOver, levels) { Prepare = Prepare };
    }

    public Sheet Sheet { get; }

    private void Prepare()
    {
        lock (reading)
            if (!wasAsked) levels ??= Read();
    }

    private ReadOnlyMemory<byte> HandOver(int level)
    {
        lock (reading)
        {
            wasAsked = true;
            var pixels = (levels ??= Read())[level];
            if (level == Sheet.Levels - 1) levels = null;
            return pixels;
        }
    }

    private byte[][] Read()
    {
        var packed = bundle.Bytes(Sheet.Name) ?? throw new InvalidDataException($"{bundle.File} lacks {Sheet.Name}.");
        var all = new byte[Sheet.Levels][];
        all[0] = Sheet.Name.EndsWith(Photo, StringComparison.Ordinal) ? ImageResult.FromMemory(packed, ColorComponents.RedGreenBlueAlpha).Data : Inflate(packed);
        for (var i = 1; i < all.Length; i++) all[i] = Halve(all[i - 1], Math.Max(1, Sheet.Width >> i - 1), Math.Max(1, Sheet.Height >> i - 1));
        return all;
    }

    private byte[] Inflate(byte[] packed)
    {
        var pixels = GC.AllocateUninitializedArray<byte>(Sheet.Width * Sheet.Height * 4);
        using var stream = new ZLibStream(new MemoryStream(packed), CompressionMode.Decompress);
        stream.ReadExactly(pixels);
        AddRowAbove(pixels, Sheet.Width * 4);
        return pixels;
    }

    /// <summary>Half as wide and high. Each pixel is the mean of four; premultiplied colours mix without fringes.</summary>
    public static byte[] Halve(byte[] pixels, int width, int height)
    {
        const uint everyOther = 0x00FF00FF, half = 0x00020002;   // two of a pixel's four bytes at once, with room above each for the sum
        var (w, h) = (Math.Max(1, width / 2), Math.Max(1, height / 2));
        var small = GC.AllocateUninitializedArray<byte>(w * h * 4);
        var from = MemoryMarshal.Cast<byte, uint>(pixels.AsSpan());
        var to = MemoryMarshal.Cast<byte, uint>(small.AsSpan());
        var right = width > 1 ? 1 : 0;
        for (var y = 0; y < h; y++)
        {
            var above = from.Slice(y * 2 * width, width);
            var below = height > 1 ? from.Slice((y * 2 + 1) * width, width) : above;
            var row = to.Slice(y * w, w);
            for (var x = 0; x < row.Length; x++)
            {
                var (a, b, c, d) = (above[x * 2], above[x * 2 + right], below[x * 2], below[x * 2 + right]);
                var low = (a & everyOther) + (b & everyOther) + (c & everyOther) + (d & everyOther) + half;
                var high = (a >> 8 & everyOther) + (b >> 8 & everyOther) + (c >> 8 & everyOther) + (d >> 8 & everyOther) + half;
                row[x] = low >> 2 & everyOther | (high >> 2 & everyOther) << 8;
            }
        }
        return small;
    }

    /// <summary>What the packer does before it deflates.</summary>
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
