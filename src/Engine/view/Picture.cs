using System.Numerics;
using Engine.scene;

namespace Engine.view;

/// <summary>Left, top, right, bottom: what keeps its size when a frame is stretched.</summary>
public readonly record struct Margins(float Left, float Top, float Right, float Bottom)
{
    public bool IsNone => this == default;
}

/// <summary>
/// Pixels that many pictures lie on, or a picture made at run time. The window turns a sheet into a texture when it is drawn
/// first and lets go of it when the sheet is disposed of.
/// </summary>
public sealed class Sheet(string name, int width, int height, Func<int, ReadOnlyMemory<byte>> level, int levels = 1) : IDisposable
{
    public string Name => name;
    public int Width => width;
    public int Height => height;

    /// <summary>How many sizes there are, each half as wide and high as the one before.</summary>
    public int Levels => levels;

    /// <summary>Reads the pixels before they are asked for, on any thread. Null: there is nothing to read.</summary>
    public Action? Prepare { get; init; }

    /// <summary>
    /// 0: its pixels are exact. Otherwise its levels, all down to a single pixel, are compressed as graphics cards read them, so many
    /// bytes for each block of 4 × 4 pixels: 16 (BC3, also called DXT5), or 8 where nothing is clear (BC1, DXT1).
    /// </summary>
    public int BlockBytes { get; init; }

    /// <summary>Nothing on it is clear, so whatever lies below it is hidden.</summary>
    public bool IsSolid { get; init; }

    /// <summary>Premultiplied red, green, blue, opacity, a byte each, from the top left; or blocks. Asked once for each level, at the first drawing.</summary>
    public ReadOnlyMemory<byte> Level(int index) => level(index);

    public bool IsDisposed { get; private set; }
    public void Dispose() => IsDisposed = true;
}

/// <summary>A named piece of a sheet, with the size at which it is shown.</summary>
/// <param name="Source">In pixels of the sheet, from its top left corner.</param>
/// <param name="Size">In design units.</param>
/// <param name="Pivot">The point that stands where a sprite stands; 0,0 is the lower left corner.</param>
/// <param name="Border">In design units.</param>
public sealed record Picture(string Name, Sheet Sheet, Area Source, Vector2 Size, Vector2 Pivot, Margins Border = default);
