using System.Numerics;
using Engine.scene;
using Engine.view;

namespace Engine.ui;

/// <summary>A picture on the interface. One with a border keeps the border's size and stretches what lies inside.</summary>
public class Image : Graphic
{
    /// <summary>Null: nothing is shown.</summary>
    public Picture? Picture { get; set; }

    /// <summary>Shown in place of the picture for a while, as while a button is pressed. Null: the picture itself.</summary>
    public Picture? Instead { get; set; }

    /// <summary>Darkens tint and picture for a while.</summary>
    public Color Shade { get; set; } = Color.White;

    public bool Mirrored { get; set; }

    /// <summary>Stays in proportion, in the middle of its area.</summary>
    public bool KeepsShape { get; set; }

    /// <summary>How much of it is shown, from 0 to 1 and from the left.</summary>
    public float Filled { get; set; } = 1;

    /// <summary>Takes the size at which the picture was drawn.</summary>
    public void NaturalSize()
    {
        if (Picture is not null) Object.MakeRect().Size = Picture.Size;
    }

    public override void Draw(in Brush brush)
    {
        if ((Instead ?? Picture) is not { } picture || Filled <= 0) return;
        var area = KeepsShape ? InProportion(picture.Size) : Area;
        var place = Mirrored ? new Matrix3x2(-1, 0, 0, 1, 2 * area.Center.X, 0) * brush.Place : brush.Place;
        var mine = new Brush(brush.Painter, place, brush.Opacity);
        if (!picture.Border.IsNone) NineSlice.Draw(mine, picture, Part(area), Tint * Shade, Look);
        else if (Filled >= 1) mine.Picture(picture, area, Tint * Shade, Look);
        else
        {
            var tint = (Tint * Shade).Fade(brush.Opacity);
            brush.Painter.Quad(picture.Sheet, Part(picture.Source), Part(area), place, tint, tint, Look);
        }
    }

    private Area InProportion(Vector2 size)
    {
        var area = Area;
        var scale = MathF.Min(area.Width / size.X, area.Height / size.Y);
        return new Area(area.Center.X - size.X * scale / 2, area.Center.Y - size.Y * scale / 2, size.X * scale, size.Y * scale);
    }

    private Area Part(in Area all) => all with { Width = all.Width * Math.Clamp(Filled, 0, 1) };
}

/// <summary>Draws a frame in up to nine pieces, so that its corners keep their shape.</summary>
internal static class NineSlice
{
    public static void Draw(in Brush brush, Picture picture, in Area target, Color tint, Look look)
    {
        var border = picture.Border;
        // A frame smaller than its own corners shrinks them.
        var wide = MathF.Min(1, target.Width / MathF.Max(1, border.Left + border.Right));
        var high = MathF.Min(1, target.Height / MathF.Max(1, border.Top + border.Bottom));
        var (pixelsX, pixelsY) = (picture.Source.Width / picture.Size.X, picture.Source.Height / picture.Size.Y);

        var y = target.Top;
        var sourceY = picture.Source.Y;
        for (var row = 0; row < 3; row++)
        {
            var (height, sourceHeight) = Band(row, border.Top, border.Bottom, high, target.Height, picture.Size.Y);
            y -= height;
            var x = target.X;
            var sourceX = picture.Source.X;
            for (var column = 0; column < 3; column++)
            {
                var (width, sourceWidth) = Band(column, border.Left, border.Right, wide, target.Width, picture.Size.X);
                // Between its corners a frame is the same all along. Pressed together it would blur, so the rest is left out.
                var used = column == 1 ? MathF.Min(width, sourceWidth) : sourceWidth;
                if (width > 0 && height > 0)
                    brush.Painter.Quad(picture.Sheet, new Area(sourceX + (sourceWidth - used) / 2 * pixelsX, sourceY, used * pixelsX, sourceHeight * pixelsY),
                        new Area(x, y, width, height), brush.Place, tint.Fade(brush.Opacity), tint.Fade(brush.Opacity), look);
                x += width;
                sourceX += sourceWidth * pixelsX;
            }
            sourceY += sourceHeight * pixelsY;
        }
    }

    private static (float Shown, float Drawn) Band(int index, float first, float last, float scale, float whole, float drawn) => index switch
    {
        0 => (first * scale, first),
        1 => (whole - (first + last) * scale, drawn - first - last),
        _ => (last * scale, last),
    };
}
