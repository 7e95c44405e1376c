using System.Numerics;

namespace Client.boot.guide;

/// <summary>A button that a guide may point at. In a layout: guide="id", main buttons by their number, all others from 101.</summary>
public sealed class DialogBtn : MonoWapper
{
    public int btnId;

    /// <summary>It can be tapped: no window covers it, nor is its own one covered.</summary>
    public bool IsAtHand => Object.ActiveInTree && Object.GetAbove<Panel>() == Panel.Front;

    /// <summary>Where it stands, in the units of another element.</summary>
    public Area AreaIn(SceneObject other) => Matrix3x2.Invert(other.WorldMatrix, out var back) ? Object.Rect!.Area.Around(Object.WorldMatrix * back) : default;

    // Nobody guides before the first log-in.
    protected override void OnActive() => Core.dialog?.AddBtn(this);
    protected override void Disabled() => Core.dialog?.RemoveBtn(this);
}
