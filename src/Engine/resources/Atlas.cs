using System.Collections.Frozen;
using System.Numerics;
using Engine.scene;
using Engine.view;

namespace Engine.resources;

/// <summary>
/// Pictures that share a few sheets. The index is small and read at once; a sheet's pixels are read when a picture on it is
/// first drawn.
/// </summary>
public sealed class Atlas
{
    /// <summary>The index of atlas "ui" is the entry "ui.atlas".</summary>
    public const string Ending = ".atlas";

    public IReadOnlyList<Sheet> Sheets { get; }
    private readonly FrozenDictionary<string, Picture> pictures;

    internal Atlas(Bundle bundle, string name)
    {
        using var index = new BinaryReader(new MemoryStream(bundle.Bytes(name + Ending)!));
        Sheets = [.. Enumerable.Range(0, index.ReadUInt16()).Select(_ => ReadSheet(bundle, index))];
        pictures = Enumerable.Range(0, index.ReadInt32()).Select(_ => Read(index)).ToFrozenDictionary(picture => picture.Name, StringComparer.OrdinalIgnoreCase);
    }

    public IEnumerable<Picture> Pictures => pictures.Values;

    /// <summary>Null: the atlas has no such picture.</summary>
    public Picture? Find(string name) => pictures.GetValueOrDefault(name);

    /// <summary>The other side of the constructor, for the packer.</summary>
    public static byte[] Index(IReadOnlyList<Sheet> sheets, IReadOnlyCollection<Picture> pictures)
    {
        var bytes = new MemoryStream();
        using var index = new BinaryWriter(bytes);
        index.Write((ushort)sheets.Count);
        foreach (var sheet in sheets)
        {
            index.Write(sheet.Name);
            index.Write((ushort)sheet.Width);
            index.Write((ushort)sheet.Height);
            index.Write((byte)sheet.Levels);
        }
        var numbers = sheets.Index().ToDictionary(sheet => sheet.Item, sheet => sheet.Index);
        index.Write(pictures.Count);
        foreach (var picture in pictures) Write(index, picture, numbers[picture.Sheet]);
        return bytes.ToArray();
    }

    private static Sheet ReadSheet(Bundle bundle, BinaryReader index) =>
        new SheetPixels(bundle, index.ReadString(), index.ReadUInt16(), index.ReadUInt16(), index.ReadByte()).Sheet;

    private Picture Read(BinaryReader index) => new(
        index.ReadString(), Sheets[index.ReadUInt16()], new Area(index.ReadUInt16(), index.ReadUInt16(), index.ReadUInt16(), index.ReadUInt16()),
        new Vector2(index.ReadSingle(), index.ReadSingle()), new Vector2(index.ReadSingle(), index.ReadSingle()),
        new Margins(index.ReadSingle(), index.ReadSingle(), index.ReadSingle(), index.ReadSingle()));

    private static void Write(BinaryWriter index, Picture picture, int sheet)
    {
        var source = picture.Source;
        var border = picture.Border;
        ReadOnlySpan<float> wholes = [sheet, source.X, source.Y, source.Width, source.Height];
        ReadOnlySpan<float> parts =
            [picture.Size.X, picture.Size.Y, picture.Pivot.X, picture.Pivot.Y, border.Left, border.Top, border.Right, border.Bottom];
        index.Write(picture.Name);
        foreach (var whole in wholes) index.Write(checked((ushort)whole));
        foreach (var part in parts) index.Write(part);
    }
}
