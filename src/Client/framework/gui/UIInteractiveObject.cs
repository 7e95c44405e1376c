using Engine.input;

namespace Client.framework.gui;

/// <summary>Makes any element of the interface something to tap.</summary>
public sealed class UIInteractiveObject : Behaviour, IPointerClick, IPointerDown
{
    public Action? onClick;
    public Action? onPointerDown;

    public void PointerClick(PointerEvent e) => onClick?.Invoke();
    public void PointerDown(PointerEvent e) => onPointerDown?.Invoke();
}
