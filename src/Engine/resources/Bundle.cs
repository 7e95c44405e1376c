using System.Collections.Concurrent;
using System.Collections.Frozen;
using System.IO.Compression;
using Engine.view;

namespace Engine.resources;

/// <summary>
/// A zip archive of resources: texts, sounds, and pictures in atlases. Names are looked up without regard to case.
/// It may be read on several threads at once.
/// </summary>
public sealed class Bundle : IDisposable
{
    /// <summary>
    /// Pictures with words in them, in the player's language. Whatever bundle is asked for a picture, this one is asked first.
    /// Null: the language isn't known yet, or has none.
    /// </summary>
    public static Bundle? Spoken { get; set; }

    public string File { get; }

    /// <summary>An archive serves one reader at a time, so each reader borrows one of its own.</summary>
    private readonly ConcurrentBag<ZipArchive> archives = [];

    /// <summary>Names as they are asked for, and as the archive spells them.</summary>
    private readonly FrozenDictionary<string, string> names;
    private readonly ConcurrentDictionary<string, Lazy<Atlas>> atlases = new(StringComparer.OrdinalIgnoreCase);

    public Bundle(string file)
    {
        File = file;
        var archive = ZipFile.OpenRead(file);
        names = archive.Entries.ToFrozenDictionary(entry => entry.FullName, entry => entry.FullName, StringComparer.OrdinalIgnoreCase);
        AtlasNames = [.. names.Values.Where(static name => name.EndsWith(Atlas.Ending, StringComparison.Ordinal)).Select(static name => name[..^Atlas.Ending.Length])];
        archives.Add(archive);
    }

    /// <summary>Not every file among the bundles is one.</summary>
    public static bool IsArchive(string file)
    {
        using var stream = System.IO.File.OpenRead(file);
        return stream.ReadByte() == 'P' && stream.ReadByte() == 'K';
    }

    /// <summary>The bytes under a name such as "开炮.wav"; null: the bundle has no such name.</summary>
    public byte[]? Bytes(string name)
    {
        if (!names.TryGetValue(name, out var spelled)) return null;
        return Borrow(archive =>
        {
            var entry = archive.GetEntry(spelled)!;
            var bytes = new byte[entry.Length];
            using var stream = entry.Open();
            stream.ReadExactly(bytes);
            return bytes;
        });
    }

    /// <summary>A file of the bundle, to be read bit by bit. Null: the bundle has no such name.</summary>
    public Stream? Open(string name) => names.TryGetValue(name, out var spelled) ? new EntryStream(ZipFile.OpenRead(File), spelled) : null;

    public string? Text(string name) => Bytes(name) is { } bytes ? new StreamReader(new MemoryStream(bytes)).ReadToEnd() : null;

    /// <summary>The names of all atlases in this bundle.</summary>
    public IReadOnlyList<string> AtlasNames { get; }

    /// <summary>Null: the bundle has no atlas of that name.</summary>
    public Atlas? FindAtlas(string name) => !names.ContainsKey(name + Atlas.Ending) ? null : atlases.GetOrAdd(name, _ => new(() => new Atlas(this, name))).Value;

    public IEnumerable<Sheet> Sheets => AtlasNames.SelectMany(name => FindAtlas(name)!.Sheets);

    /// <summary>The first picture of that name in any of its atlases; null: there is none.</summary>
    public Picture? FindPicture(string name) => Spoken?.FindOwn(name) ?? FindOwn(name);

    internal Picture? FindOwn(string name)
    {
        foreach (var atlas in AtlasNames)
            if (FindAtlas(atlas)!.Find(name) is { } picture) return picture;
        return null;
    }

    public void Dispose()
    {
        while (archives.TryTake(out var archive)) archive.Dispose();
    }

    private T Borrow<T>(Func<ZipArchive, T> read)
    {
        if (!archives.TryTake(out var archive)) archive = ZipFile.OpenRead(File);
        try { return read(archive); }
        finally { archives.Add(archive); }
    }
}
