using Engine.input;

namespace Client.ui;

/// <summary>Shows a tooltip while the pointer lingers on a thing in the world, which lies in a TapBox.</summary>
public sealed class TipsUsedBox2d : TipsUsedBehaviour, IPointerDown
{
    public Action? PointerDown;

    protected override void OnAwake() => Object.GetOrAdd<TapBox>();

    void IPointerDown.PointerDown(PointerEvent e) => PointerDown?.Invoke();
}
