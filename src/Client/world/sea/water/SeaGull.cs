using System.Numerics;

namespace Client.world.sea.water;

/// <summary>A gull seen from above, circling around where the layout puts it: some beats of its wings, then it sails.</summary>
public sealed class SeaGull : Behaviour
{
    private static readonly int[] Beat = [1, 0, 1, 2];

    private Picture[] wings = [];
    private Sprite sprite;
    private Vector3 middle;

    public Vector2 Reach { get; set; } = new(1.3f, .6f);
    public float Seconds { get; set; } = 14;
    public float Phase { get; set; }

    protected override void OnAwake()
    {
        sprite = Object.Get<Sprite>()!;
        middle = Object.Position;
        wings = [.. Enumerable.Range(1, 3).Select(static i => Pictures.Get("map/gull" + i))];
    }

    protected override void OnUpdate()
    {
        var time = (float)(Clock.Time % 36000) + Phase * Seconds;
        var (sin, cos) = MathF.SinCos(MathF.Tau * time / Seconds);
        Object.Position = middle + new Vector3(cos * Reach.X, sin * Reach.Y, 0);
        Object.Turn = float.RadiansToDegrees(MathF.Atan2(sin * Reach.X, cos * Reach.Y));
        sprite.Picture = wings[time % 4 < 1.6f ? Beat[(int)(time * 10) % Beat.Length] : Beat[0]];
    }
}
