namespace Client.world.port;

/// <summary>Turns a lighthouse's light: "beam" points away from it and grows shorter as it turns towards us, "flash" is its light in our eyes.</summary>
public sealed class Beacon : Behaviour
{
    private const float Round = 9;   // seconds

    private SceneObject beam = null!;
    private FadeGroup glare = null!, flash = null!;

    protected override void OnStart()
    {
        beam = Object.Find("beam")!;
        glare = beam.GetOrAdd<FadeGroup>();
        flash = Object.Find("flash")!.GetOrAdd<FadeGroup>();
        OnUpdate();
    }

    protected override void OnUpdate()
    {
        var (towardsUs, aside) = MathF.SinCos(((float)(Clock.Time % Round) / Round - .2f) * MathF.Tau);
        // Lies on its side, a little below the horizontal.
        beam.Turn = aside > 0 ? 86 : -86;
        beam.Scale = new System.Numerics.Vector3(1, MathF.Abs(aside), 1);
        glare.Opacity = .75f * MathF.Abs(aside) * (towardsUs < 0 ? .6f : 1);
        flash.Opacity = .2f + .7f * MathF.Pow(MathF.Max(0, towardsUs), 12);
    }
}
