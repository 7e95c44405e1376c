using System.Numerics;

namespace Client.world.port;

/// <summary>
/// A gull above the town. It follows a point on the circle that another object turns through, always a little late, so that it
/// flies in wide bows and looks where it goes.
/// </summary>
public sealed class Gliding : Behaviour
{
    private const float Late = 1.1f;   // seconds
    private const float Nimble = 300;   // degrees a second
    private const int Beats = 4;

    private SceneObject circle = null!;
    private Image image = null!;
    private readonly Picture?[] wings = new Picture?[Beats];
    private Vector2 at, way;
    private float heading;

    /// <summary>The name of what turns, beside it.</summary>
    public string Circle { get; set; } = "";

    /// <summary>How wide and how high the circle looks from the quay.</summary>
    public Vector2 Reach { get; set; } = new(200, 70);
    public float Phase { get; set; }

    protected override void OnStart()
    {
        circle = Object.Parent!.Find(Circle)!;
        image = Object.Get<Image>()!;
        for (var i = 0; i < Beats; i++) wings[i] = Proxies.res.GetAb("citys")?.FindPicture("bird_" + i);
        at = Goal;
    }

    private Vector2 Goal
    {
        get
        {
            var (y, x) = MathF.SinCos((circle.Turn / 360 + Phase) * MathF.Tau);
            return new Vector2(circle.Position.X + x * Reach.X, circle.Position.Y + y * Reach.Y);
        }
    }

    protected override void OnUpdate()
    {
        var share = 1 - MathF.Exp(-Clock.Delta / Late);
        var step = (Goal - at) * share;
        way = Vector2.Lerp(way, step, share * 2);
        at += step;
        // Where it turns back it nearly stands, and would flip round on the spot.
        var turn = way.LengthSquared() > 1e-6f ? MathF.IEEERemainder(MathF.Atan2(way.Y, way.X) * 180 / MathF.PI - heading, 360) : 0;
        heading += Math.Clamp(turn, -Nimble * Clock.Delta, Nimble * Clock.Delta);
        Object.Position = new Vector3(at, 0);
        Object.Turn = heading;
        // Some beats, then it sails with wide wings.
        var since = (Clock.Time + Phase * 5) % 4.5;
        image.Picture = wings[since < 2 ? (int)(since * 8) % Beats : 0];
    }
}
