namespace Client.framework.components;

/// <summary>Colours its text by height for as long as it is on, and follows colours that change. Fixed ones are a label's gradient.</summary>
public sealed class Gradient2018 : Behaviour
{
    public Color topColor { get; set; } = Color.White;
    public Color bottonColor { get; set; } = new(0, 0, 0, 1);

    protected override void OnLateUpdate() => Object.Get<Text>()?.Gradient = (topColor, bottonColor);

    protected override void OnDisabled() => Object.Get<Text>()?.Gradient = null;
}
