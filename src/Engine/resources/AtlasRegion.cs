namespace Engine.resources;

/// <summary>One picture on a page of an atlas.</summary>
/// <param name="X">Where its pixels lie on the page, from the upper left corner.</param>
/// <param name="Width">Its natural size in units of the design. It may have more or fewer pixels than that.</param>
/// <param name="PivotX">0 is the left edge, 1 the right one.</param>
/// <param name="PivotY">0 is the lower edge, 1 the upper one.</param>
public sealed record AtlasRegion(string Name, AtlasPage Page, int X, int Y, int PixelWidth, int PixelHeight, float Width, float Height, float PivotX, float PivotY, Margins Slice)
{
    internal static AtlasRegion Read(BinaryReader index, IReadOnlyList<AtlasPage> pages) => new(
        index.ReadString(), pages[index.ReadUInt16()], index.ReadUInt16(), index.ReadUInt16(), index.ReadUInt16(), index.ReadUInt16(),
        index.ReadSingle(), index.ReadSingle(), index.ReadSingle(), index.ReadSingle(),
        new(index.ReadSingle(), index.ReadSingle(), index.ReadSingle(), index.ReadSingle()));

    internal void Write(BinaryWriter index, int page)
    {
        index.Write(Name);
        foreach (var whole in (ReadOnlySpan<int>)[page, X, Y, PixelWidth, PixelHeight]) index.Write(checked((ushort)whole));
        foreach (var part in (ReadOnlySpan<float>)[Width, Height, PivotX, PivotY, Slice.Left, Slice.Top, Slice.Right, Slice.Bottom]) index.Write(part);
    }
}

/// <summary>What keeps its size when a picture is stretched, in units of the design. All 0: the whole picture stretches.</summary>
public readonly record struct Margins(float Left, float Top, float Right, float Bottom)
{
    public bool Any => this != default;
}
