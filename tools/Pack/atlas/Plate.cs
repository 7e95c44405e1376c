using System.Numerics;
using Engine.view;

namespace Pack.atlas;

/// <summary>Something to be put on a page: how large it is, and who paints it there.</summary>
/// <param name="Width">Natural size, in units of the design.</param>
/// <param name="Density">Pixels for each of those units.</param>
/// <param name="Source">What it is painted from: while this stays the same, so do its pixels.</param>
/// <param name="Paint">Fills its own pixels; many are painted at the same time.</param>
public sealed record Plate(string Name, double Width, double Height, double Density, string Source, Action<PagePart> Paint)
{
    public int PixelWidth { get; } = (int)Math.Ceiling(Width * Density);
    public int PixelHeight { get; } = (int)Math.Ceiling(Height * Density);
    public Margins Border { get; init; }

    /// <summary>Another name for the same pixels; null: there is none.</summary>
    public string? Alias { get; init; }

    /// <summary>The point that stands where a sprite stands; 0,0 is the lower left corner.</summary>
    public Vector2 Pivot { get; init; } = new(.5f);
}

/// <summary>A picture's own pixels on its page: premultiplied RGBA, clear at first.</summary>
/// <param name="Row">Bytes from one row to the next.</param>
public readonly record struct PagePart(IntPtr Pixels, int Width, int Height, int Row);
