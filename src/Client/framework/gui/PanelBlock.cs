using Engine.input;

namespace Client.framework.gui;

/// <summary>Lies under the newest window and takes the taps beside it.</summary>
public sealed class PanelBlock : Behaviour, IPointerClick
{
    /// <summary>In the order in which they came up.</summary>
    private readonly List<Panel> list = [];

    // The whole window, whatever its shape.
    protected override void OnAwake() => Object.MakeRect().Fill();

    public void Add(Panel panel)
    {
        list.Remove(panel);
        list.Add(panel);
        Object.Active = true;
        Object.ToFront();
        panel.Object.ToFront();
    }

    public void Remove(Panel panel)
    {
        list.Remove(panel);
        Object.Active = list.Count > 0;
    }

    public void PointerClick(PointerEvent e) => list.FindLast(static p => p.Object.ActiveInTree)?.ClickBlock();
}
