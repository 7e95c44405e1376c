using System.Numerics;

namespace Client.ui.scenery;

/// <summary>A fish that swims to and fro and turns at each end. Its picture looks to the left.</summary>
public sealed class Swimmer : Behaviour
{
    private Vector3 rest;

    /// <summary>How far it gets to both sides, and up and down. It is back in so many seconds.</summary>
    public Vector2 Reach { get; set; } = new(400, 24);
    public float Seconds { get; set; } = 24;
    public float Phase { get; set; }

    protected override void OnAwake() => rest = Object.Position;

    protected override void OnUpdate()
    {
        var at = MathF.Tau * ((float)(Clock.Time % 3600) / Seconds + Phase);
        Object.Position = rest + new Vector3(Reach.X * MathF.Sin(at), Reach.Y * MathF.Sin(at * 3.3f), 0);
        // Seen from the front as it turns.
        Object.Scale = new Vector3(Math.Clamp(-7 * MathF.Cos(at), -1, 1), 1, 1);
        Object.Turn = 3 * MathF.Sin(at * 31);
    }
}
