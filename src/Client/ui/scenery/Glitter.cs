using System.Numerics;

namespace Client.ui.scenery;

/// <summary>
/// Sunlight on water: strokes that light up and go out, small and close together at the horizon, which is the top of the area,
/// and wide towards the viewer.
/// </summary>
public sealed class Glitter : Graphic
{
    private record struct Gleam(Vector2 Place, Vector2 Size, float Beat, float Phase);

    private Gleam[] gleams = [];

    public Picture? Art { get; set; }
    public int Count { get; set; } = 160;

    /// <summary>How wide the path of light is at the horizon and at the viewer, as parts of the area.</summary>
    public float Far { get; set; } = .16f;
    public float Near { get; set; } = 1;

    public Glitter() => (HitTarget, IsSolid) = (false, false);

    protected override void OnAwake() => gleams = [.. Enumerable.Range(0, Count).Select(_ => Strew())];

    private static float Any(float from, float to) => Chance.Between(from, to);

    private Gleam Strew()
    {
        var depth = MathF.Pow(Any(0, 1), 1.7f);
        // Most of it lies in the middle.
        var aside = (Any(-1, 1) + Any(-1, 1)) / 2 * float.Lerp(Far, Near, depth);
        var size = new Vector2(8 + 92 * depth, 1.5f + 7 * depth) * Any(.5f, 1.1f);
        return new Gleam(new Vector2(.5f + aside / 2, 1 - depth), size, Any(.16f, .5f), Any(0, 1));
    }

    public override void Draw(in Brush brush)
    {
        if (Art is null) return;
        var area = Area;
        var time = (float)(Clock.Time % 3600);
        foreach (var (place, size, beat, phase) in gleams)
        {
            var wave = MathF.Sin(MathF.Tau * (time * beat + phase));
            if (wave <= 0) continue;
            // It swells as it lights up, and drifts with the water.
            var wide = size.X * (.6f + .4f * wave);
            var x = area.X + area.Width * place.X + MathF.Sin(time * .3f + phase * 9) * 6 - wide / 2;
            brush.Picture(Art, new Area(x, area.Y + area.Height * place.Y, wide, size.Y), Tint.Fade(wave * wave));
        }
    }
}
