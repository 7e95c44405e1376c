using Engine.input;

namespace Client.ui;

/// <summary>Shows a tooltip while the pointer lingers on an element.</summary>
public class TipsUsedBehaviour : Behaviour, IPointerLinger
{
    public Action? ShowTips, CloseTips;

    public void LingerBegin(PointerEvent e)
    {
        if (ShowTips is not null) Core.CallLater(ShowTips);
    }

    public void LingerEnd(PointerEvent e) => CloseTips?.Invoke();
}
