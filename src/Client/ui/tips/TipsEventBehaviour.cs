using Engine.input;

namespace Client.ui.tips;

/// <summary>
/// Keeps a tooltip out of sight until its contents have found their size, places it then, and closes it in the first frame in which
/// the pointer lingers on nothing. So a quick tap shows no tooltip at all.
/// </summary>
public sealed class TipsEventBehaviour : MonoFrameObject
{
    private const float Seen = 1, Unseen = -1000;
    private const int PlacedAt = 4, SeenAt = 5;   // of thirty steps a second

    private long began;
    private bool isVisible, isPlaced;

    public Action? OnLayoutDone, CloseFunc;

    protected override void OnEnabled() => began = FrameSteps.Now;

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (Lingering.On is null) CloseFunc?.Invoke();
        var steps = FrameSteps.Now - began;
        if (!Object.Active || isVisible || steps < PlacedAt) return;
        if (!isPlaced) OnLayoutDone?.Invoke();
        isPlaced = true;
        if (steps >= SeenAt) SetVisible(true);
    }

    public void SetVisible(bool visible, bool must = false)
    {
        if (visible == isVisible && !must) return;
        isVisible = visible;
        Object.Position = Object.Position with { Z = visible ? Seen : Unseen };
    }

    protected override void OnDisabled()
    {
        isPlaced = false;
        SetVisible(false, true);
    }
}
