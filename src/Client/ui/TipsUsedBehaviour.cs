using Engine.input;

namespace Client.ui;

/// <summary>Shows a tooltip while a finger rests on an element. Closing is said in every frame without a finger, so it must be cheap.</summary>
public class TipsUsedBehaviour : Behaviour, IPointerDown, IPointerEnter, IPointerExit
{
    public Action? ShowTips, CloseTips;

    public void PointerDown(PointerEvent e) => ShowLater();

    public void PointerEnter(PointerEvent e)
    {
        if (SlidesOnto(e)) ShowLater();
    }

    /// <summary>A finger that came down elsewhere, and not a mouse that only passes.</summary>
    protected virtual bool SlidesOnto(PointerEvent e) => e.MayClick;

    public void PointerExit(PointerEvent e) => CloseTips?.Invoke();

    protected override void OnUpdate()
    {
        if (!Keys.AnyInput) CloseTips?.Invoke();
    }

    private void ShowLater()
    {
        if (ShowTips is not null) Core.CallLater(ShowTips);
    }
}
