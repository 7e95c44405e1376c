namespace Client.state.effects;

/// <summary>Shows its hidden children one after the other.</summary>
public sealed class ComboItemChangeAni : MonoFrameObject
{
    /// <summary>Frames before the first, and between two.</summary>
    public int dFrame { get; set; } = 3;

    protected override void OnStart()
    {
        var delay = new Delay(this);
        for (var i = 0; i < Object.Children.Count; i++)
        {
            var entry = Object.Children[i];
            delay.SetTimeOut(() => entry.Active = true, dFrame * (i + 1), useFrame: true);
        }
    }
}
