using System.IO.Compression;
using System.Numerics;
using Engine.view;

namespace Engine.resources;

/// <summary>
/// Reads a sheet's pixels when the window asks for them. All sizes lie deflated in one entry, each row as its difference to
/// the one above: painted surfaces become half as large so.
/// </summary>
public sealed class SheetPixels
{
    private readonly Bundle bundle;
    private readonly Lock reading = new();

    /// <summary>Null: not read, or handed over already. The window keeps a texture; the same pixels twice would be a waste.</summary>
    private byte[][]? levels;

    internal SheetPixels(Bundle bundle, string entry, int width, int height, int levels)
    {
        this.bundle = bundle;
        Sheet = new Sheet(entry, width, height, HandOver, levels);
    }

    public Sheet Sheet { get; }

    private ReadOnlyMemory<byte> HandOver(int level)
    {
        lock (reading)
        {
            var pixels = (levels ??= Read())[level];
            if (level == Sheet.Levels - 1) levels = null;
            return pixels;
        }
    }

    private byte[][] Read()
    {
        var packed = bundle.Bytes(Sheet.Name) ?? throw new InvalidDataException($"{bundle.File} lacks {Sheet.Name}.");
        using var stream = new ZLibStream(new MemoryStream(packed), CompressionMode.Decompress);
        var all = new byte[Sheet.Levels][];
        for (var i = 0; i < all.Length; i++)
        {
            var (width, height) = SizeOf(Sheet, i);
            all[i] = GC.AllocateUninitializedArray<byte>(width * height * 4);
            stream.ReadExactly(all[i]);
            AddRowAbove(all[i], width * 4);
        }
        return all;
    }

    public static (int Width, int Height) SizeOf(Sheet sheet, int level) => (Math.Max(1, sheet.Width >> level), Math.Max(1, sheet.Height >> level));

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
