using System.Numerics;

namespace Client.ui.scenery;

/// <summary>Rides on the waves: up and down, and a little from side to side.</summary>
public sealed class Swell : Behaviour
{
    private Vector3 rest;
    private float turn;

    /// <summary>How far it rises, and how many degrees it leans over.</summary>
    public float Rise { get; set; } = 4;
    public float Lean { get; set; } = .8f;

    /// <summary>How far it drifts to both sides.</summary>
    public float Drift { get; set; }

    /// <summary>From one wave to the next.</summary>
    public float Seconds { get; set; } = 5;
    public float Phase { get; set; }

    protected override void OnAwake() => (rest, turn) = (Object.Position, Object.Turn);

    protected override void OnUpdate()
    {
        var at = MathF.Tau * ((float)(Clock.Time % 3600) / Seconds + Phase);
        Object.Position = rest + new Vector3(Drift * MathF.Sin(at * .37f), Rise * MathF.Sin(at), 0);
        // She leans after she has risen, and no two waves are alike.
        Object.Turn = turn + Lean * MathF.Sin(at - 1.1f) * (.7f + .3f * MathF.Sin(at * .31f));
    }
}
