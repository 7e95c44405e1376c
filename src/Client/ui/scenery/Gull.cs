using System.Numerics;

namespace Client.ui.scenery;

/// <summary>A gull that circles: some beats of its wings, then it sails on the wind.</summary>
public sealed class Gull : Graphic
{
    private const int Beats = 6, Spread = 2;
    private static readonly Picture?[] Wings = new Picture?[Beats];

    /// <summary>The size of its circle, which it flies in so many seconds.</summary>
    public Vector2 Reach { get; set; } = new(260, 60);
    public float Seconds { get; set; } = 26;
    public float Phase { get; set; }

    public Gull() => (HitTarget, IsSolid) = (false, false);

    protected override void OnAwake()
    {
        for (var i = 0; i < Beats; i++) Wings[i] = Pictures.Get("alive/gull_" + i);
    }

    public override void Draw(in Brush brush)
    {
        var time = (float)(Clock.Time % 36000) + Phase * Seconds;
        var at = MathF.Tau * time / Seconds;
        // Nearer to us on the lower half of its circle, and so a little larger.
        var x = MathF.Cos(at) * Reach.X;
        var y = MathF.Sin(at) * Reach.Y + MathF.Sin(at * 2.3f) * 9;
        var size = 1 - .22f * MathF.Sin(at);
        var since = time * .9f % 5;
        var picture = Wings[since < 2.4f ? (int)(since * 2.5f * Beats) % Beats : Spread]!;
        var place = Matrix3x2.CreateScale(MathF.Sin(at) > 0 ? -size : size, size)
            * Matrix3x2.CreateRotation(-.22f * MathF.Cos(at)) * Matrix3x2.CreateTranslation(x, y) * brush.Place;
        var area = new Area(-picture.Size.X / 2, -picture.Size.Y / 2, picture.Size.X, picture.Size.Y);
        new Brush(brush.Painter, place, brush.Opacity).Picture(picture, area, Tint, Look);
    }
}
