using System.IO.Compression;
using protobufdata;

namespace Protocol.data;

/// <summary>A file of the game that is missing or not as it was built. The client tells its player in their language.</summary>
public sealed class DataFileException(string file, Exception? inner = null)
    : Exception($"The game file \"{file}\" is missing or damaged. Please reinstall the game.", inner)
{
    public string File { get; } = file;
}

/// <summary>A packed file of tables: one <see cref="Param"/>, deflated by zlib.</summary>
public static class DataFile
{
    public static byte[] Pack(Param tables) => Zlib.compressBytes(Records.Encode(tables), CompressionLevel.SmallestSize);

    public static Param Read(string path)
    {
        byte[] bytes;
        try { bytes = File.ReadAllBytes(path); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { throw new DataFileException(Path.GetFileName(path), e); }
        return Read(bytes, Path.GetFileName(path));
    }

    /// <param name="name">What a player is told is broken.</param>
    public static Param Read(byte[] bytes, string name)
    {
        try { return Records.Decode<Param>(Zlib.deCompressBytes(bytes)); }
        catch (InvalidDataException e) { throw new DataFileException(name, e); }
    }
}
