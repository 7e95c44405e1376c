using SkiaSharp;

namespace Dravenholt.Studio.Kit;

/// <summary>All parts of the interface on their natural size. Those that stretch have their margins in slices.txt.</summary>
public static class Pieces
{
    private static readonly Lazy<Dictionary<string, Drawing>> Known = new(() => Families.Kit().ToDictionary(p => p.Name));

    public static readonly Dictionary<string, Edges?> Slices = Table.Rows("kit/slices.txt", ' ').ToDictionary(cells => cells[0], cells => Edges.Read(cells[1..5]));

    private static readonly Once<(string Name, double Width, double Height), SKImage> Stretched = new(wanted => Stretch(Named(wanted.Name), wanted.Width, wanted.Height));

    public static Drawing Named(string name) => Known.Value[name];

    /// <summary>Puts a piece on a board as the game does: as pixels, stretched between its margins.</summary>
    public static string Put(string name, double x, double y, double width = 0, double height = 0, string more = "")
    {
        var piece = Named(name);
        var (w, h) = (width > 0 ? width : piece.Width, height > 0 ? height : piece.Height);
        return Picture.Embed(Stretched[(name, w, h)], x, y, w, h, more);
    }

    private static SKImage Stretch(Drawing piece, double width, double height)
    {
        const float density = 2;
        var target = new SKRect(0, 0, (float)width * density, (float)height * density);
        using var surface = SKSurface.Create(new SKImageInfo((int)Math.Ceiling(target.Width), (int)Math.Ceiling(target.Height)));
        if (Slices.GetValueOrDefault(piece.Name) is var (left, top, right, bottom))
        {
            using var natural = Picture.Pixels(piece.Svg, density);
            var centre = new SKRectI((int)(left * density), (int)(top * density), (int)((piece.Width - right) * density), (int)((piece.Height - bottom) * density));
            surface.Canvas.DrawImageNinePatch(natural, centre, target, SKFilterMode.Linear, null);
        }
        else
        {
            using var whole = Picture.Pixels(piece.Svg, target.Width / piece.Width);
            surface.Canvas.DrawImage(whole, target, new SKSamplingOptions(SKFilterMode.Linear));
        }
        return surface.Snapshot();
    }
}
