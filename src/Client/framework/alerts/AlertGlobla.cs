using Engine.input;

namespace Client.framework.alerts;

/// <summary>A question above everything. It can be answered even while touches are off.</summary>
public sealed class AlertGlobla : Alert
{
    /// <summary>Above every other canvas.</summary>
    internal const int Topmost = 999;

    public static void Show(string msg, Action? okCall = null, Action? cancelCall = null, string? titleLabel = null, string? okLabel = null) =>
        InitPanel<AlertGlobla>("AlertGlobla", LayerDistance.Lv11).Ask(msg, okCall, cancelCall, titleLabel, okLabel);

    protected override void InitFace()
    {
        base.InitFace();
        Object.Add(new Canvas { Order = Topmost });
    }

    protected override void OnLive()
    {
        base.OnLive();
        TouchBlocks.KeepOpen(Object);
    }

    protected override void OnDead() => TouchBlocks.KeepNoMore(Object);
}
