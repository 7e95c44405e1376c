using System.Numerics;

namespace Client.boot.guide;

/// <summary>A button that a guide may point at. In a layout: guide="id", main buttons by their number, all others from 101.</summary>
public sealed class DialogBtn : MonoWapper
{
    /// <summary>The number of every window's close button.</summary>
    public const int Close = 104;

    /// <summary>The story's card, which leads to whatever is due.</summary>
    public const int Card = 105;

    /// <summary>The tab with which a window opens, where a guide points at something behind it.</summary>
    public const int FirstTab = 106;

    public int btnId;

    /// <summary>A window is active before it is visible, and its buttons with it. A tab that is chosen takes no taps.</summary>
    public bool IsSeen
    {
        get
        {
            if (Object.Get<Graphic>() is { HitTarget: false }) return false;
            for (var here = Object; here is not null; here = here.Parent)
                if (here.Position.Z <= Canvas.Hidden) return false;
            return Object.ActiveInTree;
        }
    }

    /// <summary>Null: it lies in no window.</summary>
    public Panel? Window => Object.GetAbove<Panel>();

    /// <summary>Where it stands, in the units of another element.</summary>
    public Area AreaIn(SceneObject other) => Matrix3x2.Invert(other.WorldMatrix, out var back) ? Object.Rect!.Area.Around(Object.WorldMatrix * back) : default;

    // Nobody guides before the first log-in.
    protected override void OnActive() => Core.dialog?.AddBtn(this);
    protected override void Disabled() => Core.dialog?.RemoveBtn(this);
}
