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
        Sheet = new Sheet(entry, width, height, HandOver, levels) { Prepare = Prepare, Draft = entry.EndsWith(Photo, StringComparison.Ordinal) ? null : Draft };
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
        var all = new byte[Sheet.Levels][];
        all[0] = ReadWhole();
        for (var i = 1; i < all.Length; i++) all[i] = Halve(all[i - 1], Math.Max(1, Sheet.Width >> i - 1), Math.Max(1, Sheet.Height >> i - 1));
        return all;
    }

    /// <summary>Halved so many times. Drafts are made of all sheets, one after the other, so each whole takes the place of the one before.</summary>
    private byte[] Draft(int halvings)
    {
        var (width, height) = (Sheet.Width, Sheet.Height);
        lock (Desk)
        {
            if (!Desk.TryGetTarget(out var whole) || whole.Length < width * height * 4) Desk.SetTarget(whole = GC.AllocateUninitializedArray<byte>(Math.Max(LargeSheet, width * height * 4)));
            Inflate(Packed(), whole.AsSpan(0, width * height * 4));
            for (var i = 0; i < halvings; i++, width = Math.Max(1, width / 2), height = Math.Max(1, height / 2)) Halve(whole, width, height, whole);
            return whole.AsSpan(0, width * height * 4).ToArray();
        }
    }

    private const int LargeSheet = 2048 * 2048 * 4;
    private static readonly WeakReference<byte[]?> Desk = new(null);

    private byte[] Packed() => bundle.Bytes(Sheet.Name) ?? throw new InvalidDataException($"{bundle.File} lacks {Sheet.Name}.");

    private byte[] ReadWhole()
    {
        if (Sheet.Name.EndsWith(Photo, StringComparison.Ordinal)) return ImageResult.FromMemory(Packed(), ColorComponents.RedGreenBlueAlpha).Data;
        var pixels = GC.AllocateUninitializedArray<byte>(Sheet.Width * Sheet.Height * 4);
        Inflate(Packed(), pixels);
        return pixels;
    }

    private void Inflate(byte[] packed, Span<byte> pixels)
    {
        using var stream = new ZLibStream(new MemoryStream(packed), CompressionMode.Decompress);
        stream.ReadExactly(pixels);
        AddRowAbove(pixels, Sheet.Width * 4);
    }

    /// <summary>Half as wide and high. Each pixel is the mean of four; premultiplied colours mix without fringes.</summary>
    public static byte[] Halve(byte[] pixels, int width, int height)
    {
        var small = GC.AllocateUninitializedArray<byte>(Math.Max(1, width / 2) * Math.Max(1, height / 2) * 4);
        Halve(pixels, width, height, small);
        return small;
    }

    /// <param name="small">May be the same place: what is written there has been read.</param>
    private static void Halve(Span<byte> pixels, int width, int height, Span<byte> small)
    {
        const uint everyOther = 0x00FF00FF, half = 0x00020002;   // two of a pixel's four bytes at once, with room above each for the sum
        var (w, h) = (Math.Max(1, width / 2), Math.Max(1, height / 2));
        var from = MemoryMarshal.Cast<byte, uint>(pixels);
        var to = MemoryMarshal.Cast<byte, uint>(small);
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
