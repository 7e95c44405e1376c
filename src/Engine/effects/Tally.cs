using System.Numerics;
using Engine.frames;
using Engine.motion;
using Engine.scene;
using Engine.ui;
using Engine.view;

namespace Engine.effects;

/// <summary>Shows a picture for each letter of the text that it lies in: "***" are three stars, which land one after the other.</summary>
public sealed class Tally : Graphic
{
    private const float Between = .09f, Landing = .22f;
    private float elapsed;

    public Picture? Art { get; set; }
    public float Gap { get; set; }

    /// <summary>When the first one lands.</summary>
    public float At { get; set; }

    public Tally() => HitTarget = false;

    protected override void OnEnabled() => elapsed = 0;

    protected override void OnUpdate() => elapsed += Clock.Delta;

    public override void Draw(in Brush brush)
    {
        if (Art is null || Object.GetAbove<Text>() is not { } text) return;
        var count = text.Value.Length;
        var step = Art.Size.X + Gap;
        for (var i = 0; i < count; i++)
        {
            var t = Math.Clamp((elapsed - At - i * Between) / Landing, 0, 1);
            if (t <= 0) continue;
            var size = Art.Size * float.Lerp(2.2f, 1, Easing.Out(t));
            var center = new Vector2((i - (count - 1) / 2f) * step, 0);
            var area = new Area(center.X - size.X / 2, center.Y - size.Y / 2, size.X, size.Y);
            new Brush(brush.Painter, brush.Place, brush.Opacity * t).Picture(Art, area, Tint, Look);
        }
    }
}
