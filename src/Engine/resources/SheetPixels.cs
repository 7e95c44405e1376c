using System.IO.Compression;
using System.Numerics;
using Engine.view;
using StbImageSharp;

namespace Engine.resources;

/// <summary>
/// Reads a sheet's pixels when the window asks for them. They lie deflated: in blocks as the card wants them, or exactly, each row
/// as its difference to the one above, so that painted surfaces become half as large. The tiles of the sea are JPEG.
/// </summary>
public sealed class SheetPixels
{
    /// <summary>How the entry of a sheet without clear parts may end.</summary>
    public const string Photo = ".jpg";

    /// <summary>How those of sheets in blocks end: with clear parts, and without.</summary>
    public const string Blocks = ".blocks", SolidBlocks = ".solid";

    private readonly Bundle bundle;
    private readonly Lock reading = new();

    /// <summary>Null: not read, or handed over already. The window keeps a texture; the same pixels twice would be a waste.</summary>
    private byte[][]? levels;

    private bool wasAsked;

    internal SheetPixels(Bundle bundle, string entry, int width, int height, int levels)
    {
        this.bundle = bundle;
        var form = Path.GetExtension(entry);
        Sheet = new Sheet(entry, width, height, HandOver, levels)
        {
            Prepare = Prepare, BlockBytes = form switch { Blocks => 16, SolidBlocks => 8, _ => 0 }, IsSolid = form is SolidBlocks or Photo,
        };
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
        if (Sheet.BlockBytes > 0) return InflateBlocks(packed);
        var all = new byte[Sheet.Levels][];
        all[0] = Sheet.Name.EndsWith(Photo, StringComparison.Ordinal) ? ImageResult.FromMemory(packed, ColorComponents.RedGreenBlueAlpha).Data : Inflate(packed);
        for (var i = 1; i < all.Length; i++) all[i] = Halve(all[i - 1], Math.Max(1, Sheet.Width >> i - 1), Math.Max(1, Sheet.Height >> i - 1));
        return all;
    }

    private byte[][] InflateBlocks(byte[] packed)
    {
        using var stream = new ZLibStream(new MemoryStream(packed), CompressionMode.Decompress);
        var all = new byte[Sheet.Levels][];
        for (var i = 0; i < all.Length; i++)
        {
            var (across, down) = ((Math.Max(1, Sheet.Width >> i) + 3) / 4, (Math.Max(1, Sheet.Height >> i) + 3) / 4);
            stream.ReadExactly(all[i] = GC.AllocateUninitializedArray<byte>(across * down * Sheet.BlockBytes));
        }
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

    /// <summary>Each pixel is the mean of four; premultiplied colours mix without fringes.</summary>
    public static byte[] Halve(byte[] pixels, int width, int height)
    {
        var (w, h) = (Math.Max(1, width / 2), Math.Max(1, height / 2));
        var half = GC.AllocateUninitializedArray<byte>(w * h * 4);
        var (right, below) = (width > 1 ? 4 : 0, height > 1 ? width * 4 : 0);
        for (var y = 0; y < h; y++)
            for (var x = 0; x < w; x++)
            {
                var from = (y * 2 * width + x * 2) * 4;
                var to = (y * w + x) * 4;
                for (var c = 0; c < 4; c++, from++)
                    half[to + c] = (byte)((pixels[from] + pixels[from + right] + pixels[from + below] + pixels[from + right + below] + 2) / 4);
            }
        return half;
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
