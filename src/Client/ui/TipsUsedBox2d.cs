using Engine.input;

namespace Client.ui;

/// <summary>Shows a tooltip while a finger rests on a thing in the world, which lies in a TapBox.</summary>
public sealed class TipsUsedBox2d : TipsUsedBehaviour, IPointerDown
{
    public new Action? PointerDown;

    protected override void OnAwake() => Object.GetOrAdd<TapBox>();

    void IPointerDown.PointerDown(PointerEvent e)
    {
        base.PointerDown(e);
        PointerDown?.Invoke();
    }

    // On the open sea there is nothing that a finger could have come down on.
    protected override bool SlidesOnto(PointerEvent e) => Keys.AnyInput;
}
