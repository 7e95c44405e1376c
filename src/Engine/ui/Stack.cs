using System.Numerics;
using Engine.scene;
using Engine.view;

namespace Engine.ui;

/// <summary>
/// Lines up its visible children while the game runs and is as long as they are together, for contents whose size only shows
/// when they are filled. Children that follow their parent's size, as a ground does, are left alone.
/// </summary>
public sealed class Stack : Behaviour
{
    private float filled = -1;

    public float Gap { get; set; }
    public Margins Pad { get; set; }

    /// <summary>Side by side instead of one below the other.</summary>
    public bool Across { get; set; }

    protected override void OnEnabled() => Arrange();
    protected override void OnLateUpdate() => Arrange();

    /// <summary>Runs by itself before each drawing; call it to know the size at once.</summary>
    public void Arrange()
    {
        var at = Across ? Pad.Left : Pad.Top;
        var any = false;
        foreach (var child in Object.Children)
        {
            if (!child.Active || child.Rect is not { FollowsParent: false } rect) continue;
            if (child.Get<Stack>() is { } inner) inner.Arrange();
            if (any) at += Gap;
            any = true;
            Put(rect, at);
            at += Across ? rect.Width : rect.Height;
        }
        at += Across ? Pad.Right : Pad.Bottom;
        if (at == filled && at == (Across ? Object.Rect!.Width : Object.Rect!.Height)) return;
        filled = at;
        if (Across) Object.Rect!.Width = at;
        else Object.Rect!.Height = at;
    }

    // On its upper left corner, so that its place holds while the stack grows.
    private void Put(UIRect rect, float at)
    {
        rect.Anchor = new Vector2(Across ? 0 : rect.Anchor.X, Across ? rect.Anchor.Y : 1);
        var place = rect.AnchoredPosition;
        if (Across) place.X = at + rect.Width * rect.Pivot.X;
        else place.Y = -at - rect.Height * (1 - rect.Pivot.Y);
        if (place != rect.AnchoredPosition) rect.AnchoredPosition = place;
    }
}
