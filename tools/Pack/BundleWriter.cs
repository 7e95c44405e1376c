using System.IO.Compression;
using System.Text;

namespace Pack;

/// <summary>Writes a zip archive that is the same, byte for byte, whenever its contents are: its checksum names it.</summary>
/// <param name="before">The same bundle as the last build made it; null: there is none.</param>
public sealed class BundleWriter(string file, string? before = null) : IDisposable
{
    private static readonly DateTimeOffset Timeless = new(2000, 1, 1, 0, 0, 0, TimeSpan.Zero);
    private readonly SortedDictionary<string, (byte[] Bytes, CompressionLevel Level)> entries = new(StringComparer.Ordinal);

    private byte[]? whole;   // null: an archive of the entries

    private readonly ZipArchive? old = before is null ? null : ZipFile.OpenRead(before);

    /// <summary>An entry that the last build has made already. Null: it had none of that name.</summary>
    public byte[]? Before(string name)
    {
        if (old is null) return null;
        lock (old)
        {
            if (old.GetEntry(name) is not { } entry) return null;
            using var stream = entry.Open();
            var bytes = new byte[entry.Length];
            stream.ReadExactly(bytes);
            return bytes;
        }
    }

    /// <param name="level">None for what is packed already.</param>
    public void Add(string name, byte[] bytes, CompressionLevel level = CompressionLevel.Optimal)
    {
        // Pages are named after what is on them: two of one name are the same page.
        lock (entries)
            if (!entries.TryAdd(name, (bytes, level)) && !entries[name].Bytes.AsSpan().SequenceEqual(bytes)) throw new ArgumentException($"Two steps put {name} into {file}.");
    }

    public void Add(string name, string text) => Add(name, Encoding.UTF8.GetBytes(text));

    /// <summary>Makes the file these bytes and no archive: the client has a reader of its own for it.</summary>
    public void Whole(byte[] bytes) => whole = bytes;

    public void Dispose()
    {
        old?.Dispose();
        if (whole != null)
        {
            File.WriteAllBytes(file, whole);
            return;
        }
        using var archive = new ZipArchive(File.Create(file), ZipArchiveMode.Create);
        foreach (var (name, (bytes, level)) in entries)
        {
            var entry = archive.CreateEntry(name, level);
            entry.LastWriteTime = Timeless;
            using var stream = entry.Open();
            stream.Write(bytes);
        }
    }
}
