using Engine.input;

namespace Client.framework.gui;

/// <summary>Lies under the newest window and takes the taps beside it.</summary>
public sealed class PanelBlock : Behaviour, IPointerClick
{
    /// <summary>Some window lies over the scene.</summary>
    public static bool IsDown { get; private set; }

    /// <summary>In the order in which they came up.</summary>
    private readonly List<Panel> list = [];

    private FadeGroup fade = null!;
    private long lastFrame = -1;   // in which it lay there; -1: never yet

    // The whole window, whatever its shape.
    protected override void OnAwake()
    {
        Object.MakeRect().Fill();
        fade = Object.GetOrAdd<FadeGroup>();
    }

    // It darkens the scene softly, but not anew when one window follows another.
    protected override void OnEnabled()
    {
        IsDown = true;
        if (lastFrame == Clock.Frame) return;
        Object.StopMotions();
        fade.Opacity = 0;
        Tween.Start(Object, .14f, t => fade.Opacity = t).OnRealTime();
    }

    protected override void OnDisabled()
    {
        IsDown = false;
        lastFrame = Clock.Frame;
    }

    public void Add(Panel panel)
    {
        list.Remove(panel);
        list.Add(panel);
        Object.Active = true;
        Object.ToFront();
        panel.Object.ToFront();
        SecondClick.Spare(Object);   // it closes this window now
    }

    public void Remove(Panel panel)
    {
        list.Remove(panel);
        Object.Active = list.Count > 0;
    }

    public void PointerClick(PointerEvent e) => list.FindLast(static p => p.Object.ActiveInTree)?.ClickBlock();
}
