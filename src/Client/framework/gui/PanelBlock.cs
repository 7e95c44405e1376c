using Engine.input;

namespace Client.framework.gui;

/// <summary>Lies under the newest window and takes the taps beside it.</summary>
public sealed class PanelBlock : Behaviour, IPointerClick
{
    private const float Seconds = .14f;

    /// <summary>Some window lies over the scene.</summary>
    public static bool IsDown { get; private set; }

    /// <summary>In the order in which they came up.</summary>
    private readonly List<Panel> list = [];

    private FadeGroup fade = null!;

    // The whole window, whatever its shape.
    protected override void OnAwake()
    {
        Object.MakeRect().Fill();
        fade = Object.GetOrAdd<FadeGroup>();
        fade.Opacity = 0;
    }

    protected override void OnDisabled() => IsDown = false;

    // Both ways softly: where one window follows another after a few frames, the scene would flash up between them.
    protected override void OnLateUpdate()
    {
        var step = Clock.RealDelta / Seconds;
        fade.Opacity = Math.Clamp(fade.Opacity + (IsDown ? step : -step), 0, 1);
        fade.TakesTouches = IsDown;
        if (!IsDown && fade.Opacity <= 0) Object.Active = false;
    }

    public void Add(Panel panel)
    {
        list.Remove(panel);
        list.Add(panel);
        IsDown = Object.Active = true;
        Object.ToFront();
        panel.Object.ToFront();
        fade.TakesTouches = true;    // before the next line, which looks for what does
        SecondClick.Spare(Object);   // it closes this window now
    }

    public void Remove(Panel panel)
    {
        list.Remove(panel);
        IsDown = list.Count > 0;
    }

    public void PointerClick(PointerEvent e) => list.FindLast(static p => p.Object.ActiveInTree)?.ClickBlock();
}
