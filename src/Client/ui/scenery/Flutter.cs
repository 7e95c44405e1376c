using System.Numerics;

namespace Client.ui.scenery;

/// <summary>
/// A picture that waves run through: cloth in the wind, held at its left side; or, upright, what water mirrors. Each slice is
/// slanted to meet the next one, so that no step shows.
/// </summary>
public sealed class Flutter : Graphic
{
    public Picture? Art { get; set; }

    /// <summary>How far the waves lead, and how many of them there are at a time.</summary>
    public float Reach { get; set; } = 10;
    public float Waves { get; set; } = 1.2f;

    /// <summary>Waves that pass in a second.</summary>
    public float Speed { get; set; } = .7f;

    /// <summary>How much darker the folds are on the side away from the light.</summary>
    public float Folds { get; set; } = .3f;

    public int Slices { get; set; } = 24;

    /// <summary>The waves run down, and lead to both sides.</summary>
    public bool Upright { get; set; }
    public bool Mirrored { get; set; }

    /// <summary>Where the first wave begins, so that two of a kind don't move as one.</summary>
    public float Phase { get; set; }

    public Flutter() => (HitTarget, IsSolid) = (false, false);

    public override void Draw(in Brush brush)
    {
        if (Art is null) return;
        var area = Area;
        var place = Mirrored ? new Matrix3x2(-1, 0, 0, 1, 2 * area.Center.X, 0) * brush.Place : brush.Place;
        for (var i = 0; i < Slices; i++)
        {
            var (from, to) = ((float)i / Slices, (float)(i + 1) / Slices);
            var (start, end) = (Lead(from), Lead(to));
            var part = to - from;
            var slant = (end - start) / (part * (Upright ? -area.Height : area.Width));
            var source = Art.Source;
            var target = area;
            Matrix3x2 bend;
            if (Upright)
            {
                source = source with { Y = source.Y + source.Height * from, Height = source.Height * part };
                target = target with { Y = area.Top - area.Height * to, Height = area.Height * part };
                bend = new Matrix3x2(1, 0, slant, 1, start - slant * (area.Top - area.Height * from), 0);
            }
            else
            {
                source = source with { X = source.X + source.Width * from, Width = source.Width * part };
                target = target with { X = area.X + area.Width * from, Width = area.Width * part };
                bend = new Matrix3x2(1, slant, 0, 1, 0, start - slant * target.X);
            }
            var light = 1 - Math.Clamp(slant * Folds, -.05f, .4f);
            var tint = (Tint * new Color(light, light, light)).Fade(brush.Opacity);
            brush.Painter.Quad(Art.Sheet, source, target, bend * place, tint, tint, Look);
        }
    }

    private float Lead(float at)
    {
        var held = Upright ? 1 : MathF.Sqrt(at) * (.25f + .75f * at);
        return Reach * held * MathF.Sin(MathF.Tau * (Waves * at - Speed * (float)(Clock.Time % 3600) + Phase));
    }
}
