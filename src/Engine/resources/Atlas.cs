using System.Collections.Frozen;

namespace Engine.resources;

/// <summary>
/// Pictures that share a few textures. The index is small and read at once; a page's pixels are read when a picture
/// on it is first drawn, on any thread.
/// </summary>
public sealed class Atlas
{
    /// <summary>The index of atlas "ui" is the entry "ui.atlas", its first page "ui.0.pixels".</summary>
    public const string Ending = ".atlas";

    public string Name { get; }
    public IReadOnlyList<AtlasPage> Pages { get; }
    private readonly FrozenDictionary<string, AtlasRegion> regions;

    internal Atlas(Bundle bundle, string name)
    {
        Name = name;
        using var index = new BinaryReader(new MemoryStream(bundle.Bytes(name + Ending)!));
        Pages = [.. Enumerable.Range(0, index.ReadUInt16()).Select(i =>
        {
            var entry = PixelsOf(name, i);
            return new AtlasPage(entry, index.ReadUInt16(), index.ReadUInt16(), index.ReadByte(), () => bundle.Bytes(entry) ?? throw new InvalidDataException($"{bundle.File} lacks {entry}"));
        })];
        regions = Enumerable.Range(0, index.ReadInt32()).Select(_ => AtlasRegion.Read(index, Pages)).ToFrozenDictionary(region => region.Name, StringComparer.OrdinalIgnoreCase);
    }

    public IEnumerable<AtlasRegion> Regions => regions.Values;

    /// <summary>Null: the atlas has no such picture.</summary>
    public AtlasRegion? Find(string name) => regions.GetValueOrDefault(name);

    public static string PixelsOf(string atlas, int page) => $"{atlas}.{page}.pixels";

    /// <summary>The other side of the constructor, for the packer.</summary>
    public static byte[] Index(IReadOnlyList<AtlasPage> pages, IReadOnlyCollection<AtlasRegion> regions)
    {
        var bytes = new MemoryStream();
        using var index = new BinaryWriter(bytes);
        index.Write((ushort)pages.Count);
        foreach (var page in pages)
        {
            index.Write((ushort)page.Width);
            index.Write((ushort)page.Height);
            index.Write((byte)page.Levels);
        }
        index.Write(regions.Count);
        foreach (var region in regions) region.Write(index, pages.Index().First(page => ReferenceEquals(page.Item, region.Page)).Index);
        return bytes.ToArray();
    }
}
