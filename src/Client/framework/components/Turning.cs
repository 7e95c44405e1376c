namespace Client.framework.components;

/// <summary>Turns for ever, so many rounds a second; below 0 clockwise.</summary>
public sealed class Turning : Behaviour
{
    public float rounds { get; set; } = -.5f;

    protected override void OnUpdate() => Object.Turn = (Object.Turn + rounds * 360 * Clock.RealDelta) % 360;
}
