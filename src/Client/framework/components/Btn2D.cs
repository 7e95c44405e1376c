using Engine.input;

namespace Client.framework.components;

/// <summary>A thing in the world that is a button. It lies in a TapBox.</summary>
public sealed class Btn2D : MonoEventDispatcher, IPointerDown, IPointerUp
{
    public Action? mouseDown, mouseUp;

    protected override void OnAwake() => Object.GetOrAdd<TapBox>();

    public void PointerDown(PointerEvent e) => mouseDown?.Invoke();
    public void PointerUp(PointerEvent e) => mouseUp?.Invoke();
}
