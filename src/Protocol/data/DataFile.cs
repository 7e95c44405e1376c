using System.Buffers.Binary;
using System.IO.Compression;
using protobufdata;

namespace Protocol.data;

/// <summary>A file of the game that is missing or not as it was built.</summary>
public sealed class DataFileException(string file, Exception? inner = null)
    : Exception($"The game's file {file} is missing or broken.", inner)
{
    public string File { get; } = file;
}

/// <summary>A packed file of tables: one <see cref="Param"/>, deflated by zlib.</summary>
public static class DataFile
{
    public static byte[] Pack(Param tables)
    {
        using var packed = new MemoryStream();
        using (var stream = new ZLibStream(packed, CompressionLevel.SmallestSize)) Records.Encode(tables, stream);
        return packed.ToArray();
    }

    public static Param Read(string path)
    {
        byte[] bytes;
        try { bytes = File.ReadAllBytes(path); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { throw new DataFileException(Path.GetFileName(path), e); }
        return Read(bytes, Path.GetFileName(path));
    }

    /// <param name="name">What is called broken if it is.</param>
    public static Param Read(byte[] bytes, string name)
    {
        try
        {
            using var plain = new MemoryStream(bytes.Length * 4);
            using (var stream = new ZLibStream(new MemoryStream(bytes), CompressionMode.Decompress)) stream.CopyTo(plain);
            var inflated = plain.GetBuffer().AsSpan(0, (int)plain.Length);
            // A file that was cut short inflates without complaint; only its missing checksum tells.
            if (bytes.Length < 6 || BinaryPrimitives.ReadUInt32BigEndian(bytes.AsSpan(^4)) != Checksum(inflated)) throw new InvalidDataException("checksum");
            return Param.Read(new RowReader(inflated));
        }
        catch (Exception e) when (e is InvalidDataException) { throw new DataFileException(name, e); }
    }

    /// <summary>Adler-32, the last four bytes of every zlib stream.</summary>
    private static uint Checksum(ReadOnlySpan<byte> bytes)
    {
        uint a = 1, b = 0;
        while (!bytes.IsEmpty)
        {
            var part = bytes[..Math.Min(5552, bytes.Length)];    // as many as fit before the sums overflow
            foreach (var one in part) b += a += one;
            (a, b) = (a % 65521, b % 65521);
            bytes = bytes[part.Length..];
        }
        return b << 16 | a;
    }
}
