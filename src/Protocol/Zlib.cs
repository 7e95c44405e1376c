using System.IO.Compression;

namespace Protocol;

/// <summary>zlib as the wire, the record files and the static tables use it.</summary>
public static class Zlib
{
    /// <summary>Far above any real frame or table file. A few bytes of wrong data can claim to hold gigabytes.</summary>
    private const int LargestResult = 256 * 1024 * 1024;

    /// <summary>A stream of no content. .NET writes none at all.</summary>
    private static readonly byte[] Nothing = [0x78, 0x9C, 3, 0, 0, 0, 0, 1];

    public static byte[] compressBytes(ReadOnlySpan<byte> bytes, CompressionLevel level = CompressionLevel.Optimal)
    {
        using var result = new MemoryStream();
        using (var zlib = new ZLibStream(result, level, leaveOpen: true)) zlib.Write(bytes);
        return bytes.IsEmpty ? [.. Nothing] : result.ToArray();
    }

    /// <summary>Throws an InvalidDataException when the bytes are no zlib data, or more than so many come out.</summary>
    public static byte[] deCompressBytes(ReadOnlyMemory<byte> bytes, int most = LargestResult)
    {
        if (bytes.IsEmpty) throw new InvalidDataException("Nothing to inflate");
        try { return deCompressStream(AsStream(bytes), most).ToArray(); }
        catch (IOException e) { throw new InvalidDataException(e.Message, e); }    // what .NET calls some kinds of wrong data
    }

    public static MemoryStream compressStream(Stream source)
    {
        var result = new MemoryStream();
        using (var zlib = new ZLibStream(result, CompressionLevel.Optimal, leaveOpen: true)) CopyStream(source, zlib);
        return result;
    }

    public static MemoryStream deCompressStream(Stream source, int most = LargestResult)
    {
        var result = new MemoryStream();
        using (var zlib = new ZLibStream(source, CompressionMode.Decompress, leaveOpen: true)) CopyStream(zlib, result, most);
        return result;
    }

    public static void CopyStream(Stream input, Stream output, int most = LargestResult)
    {
        var buffer = new byte[16 * 1024];
        for (long total = 0; input.Read(buffer) is > 0 and var count;)
        {
            if ((total += count) > most) throw new InvalidDataException("More data than any file or frame holds");
            output.Write(buffer, 0, count);
        }
        output.Flush();
    }

    internal static MemoryStream AsStream(ReadOnlyMemory<byte> bytes) =>
        System.Runtime.InteropServices.MemoryMarshal.TryGetArray(bytes, out var part)
            ? new MemoryStream(part.Array!, part.Offset, part.Count, writable: false)
            : new MemoryStream(bytes.ToArray(), writable: false);
}
