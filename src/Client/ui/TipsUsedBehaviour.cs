using Engine.input;

namespace Client.ui;

/// <summary>Shows a tooltip while a finger rests on an element. Closing is said in every frame without a finger, so it must be cheap.</summary>
public sealed class TipsUsedBehaviour : Behaviour, IPointerDown, IPointerEnter, IPointerExit
{
    public Action? ShowTips, CloseTips;

    public void PointerDown(PointerEvent e) => ShowLater();

    /// <summary>A finger that came down elsewhere slides onto it.</summary>
    public void PointerEnter(PointerEvent e)
    {
        if (e.MayClick) ShowLater();
    }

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
