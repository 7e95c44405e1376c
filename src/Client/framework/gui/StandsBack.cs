namespace Client.framework.gui;

/// <summary>Buttons and cards that leave the scene to itself while a window lies over it.</summary>
public sealed class StandsBack : Behaviour
{
    private const float Seconds = .14f;

    private FadeGroup fade = null!;

    protected override void OnAwake() => fade = Object.GetOrAdd<FadeGroup>();

    protected override void OnUpdate()
    {
        var step = Clock.RealDelta / Seconds;
        fade.Opacity = Math.Clamp(fade.Opacity + (PanelBlock.IsDown ? -step : step), 0, 1);
    }
}
