using System.Numerics;
using Engine.device;
using Engine.scene;
using Engine.view;

namespace Engine.input;

/// <summary>What happened to an element, and where: in window pixels from the lower left corner.</summary>
public readonly record struct PointerEvent(Vector2 Position, Vector2 Moved, bool MayClick);

public interface IPointerDown { void PointerDown(PointerEvent e); }
public interface IPointerUp { void PointerUp(PointerEvent e); }
public interface IPointerClick { void PointerClick(PointerEvent e); }
public interface IPointerEnter { void PointerEnter(PointerEvent e); }
public interface IPointerExit { void PointerExit(PointerEvent e); }

/// <summary>Takes over a touch that moves more than a tap's tremble; the click is off then.</summary>
public interface IPointerDrag
{
    /// <summary>Told with the place where the finger came down.</summary>
    void DragBegin(PointerEvent e) { }
    void Drag(PointerEvent e) { }
    void DragEnd(PointerEvent e) { }
}

/// <summary>The wheel above an element, in steps.</summary>
public interface IPointerScroll { void PointerScroll(Vector2 steps); }

/// <summary>
/// Brings touches to the interface elements below them. The first finger is the pointer; an element gets an event when it, or
/// the nearest one above it in the tree, has a behaviour that listens to this kind.
/// </summary>
public static class Pointer
{
    /// <summary>A finger trembles: less than this, in design units, is still a tap.</summary>
    public const float Tremble = 14;

    private static readonly List<SceneObject> Hits = [];
    private static SceneObject? over, pressed, dragged;
    private static Vector2 from, last;
    private static bool mayClick;
    private static Vector2 wheel;

    /// <summary>The element, or the touchable thing in the world, under the pointer. Null: there is none, or touches are off.</summary>
    public static SceneObject? Over => over;

    /// <summary>Everything under a window position that takes touches, the nearest first.</summary>
    public static Members<SceneObject> AllAt(Vector2 position)
    {
        Hits.Clear();
        Canvas.CollectHits(position, Hits);
        return new(Hits);
    }

    /// <summary>A click as if the player had touched this element. Some buttons count the press, not the click.</summary>
    public static void Click(SceneObject element)
    {
        var touch = new PointerEvent(Touches.PointerPosition, default, true);
        Tell<IPointerEnter>(element, static (it, e) => it.PointerEnter(e), touch);
        Tell<IPointerDown>(element, static (it, e) => it.PointerDown(e), touch);
        Tell<IPointerUp>(element, static (it, e) => it.PointerUp(e), touch);
        Tell<IPointerExit>(element, static (it, e) => it.PointerExit(e), touch);
        TellClick(element, touch);
    }

    /// <summary>The wheel turned, in steps; up is positive.</summary>
    public static void Scroll(Vector2 steps) => wheel += steps;

    internal static void NextFrame()
    {
        var at = Touches.PointerPosition;
        var under = Under(at);
        if (under != over) CrossTo(under, at);

        var isUsed = Touches.First is not null || wheel != default;
        if (wheel != default)
        {
            if (under?.GetAbove<Canvas>() is not null) Tell<IPointerScroll>(under, static (it, e) => it.PointerScroll(e.Moved), new PointerEvent(at, wheel, false));
            else Wheel.Turn(wheel.Y, at);
            wheel = default;
        }
        SecondClick.NextFrame();
        if (Touches.First is { } finger) Follow(finger, under);
        Lingering.NextFrame(under, at, mayClick && Touches.First is { Phase: not (TouchPhase.Ended or TouchPhase.Cancelled) }, isUsed);
        last = at;
    }

    private static SceneObject? Under(Vector2 at)
    {
        foreach (var hit in AllAt(at))
            if (!TouchBlocks.Stops(hit)) return hit;
        return TouchBlocks.Any ? null : TapBox.At(at);
    }

    private static void Follow(Touch touch, SceneObject? under)
    {
        var e = new PointerEvent(touch.Position, touch.Position - last, mayClick);
        switch (touch.Phase)
        {
            case TouchPhase.Began:
                mayClick = SecondClick.Takes(under, touch.Position);
                pressed = mayClick ? under : Listener<IPointerDrag>(under);   // a drag is no click
                from = touch.Position;
                dragged = null;
                if (mayClick && under is not null) Tell<IPointerDown>(under, static (it, x) => it.PointerDown(x), e with { MayClick = true });
                break;
            case TouchPhase.Moved or TouchPhase.Stationary when pressed is not null:
                DragOn(e);
                break;
            case TouchPhase.Ended or TouchPhase.Cancelled when pressed is not null:
                DragOn(e);   // in a long frame a finger gets far before it comes up
                var target = pressed;
                pressed = null;
                if (dragged is not null) Tell<IPointerDrag>(dragged, static (it, x) => it.DragEnd(x), e);
                dragged = null;
                Tell<IPointerUp>(target, static (it, x) => it.PointerUp(x), e);
                if (mayClick && !SecondClick.HasMissed && touch.Phase == TouchPhase.Ended && Taker(target) is { } taker && Taker(under) == taker) TellClick(target, e);
                break;
        }
    }

    private static void DragOn(PointerEvent e)
    {
        if (dragged is null && Vector2.Distance(from, e.Position) > Tremble * Screen.Scale) BeginDrag(e);
        if (dragged is not null && e.Moved != default) Tell<IPointerDrag>(dragged, static (it, x) => it.Drag(x), e);
    }

    private static void BeginDrag(PointerEvent e)
    {
        dragged = Listener<IPointerDrag>(pressed!);
        if (dragged is null) return;
        mayClick = false;
        if (Listener<IPointerUp>(pressed!) is { } holder && holder != dragged)
        {
            TellOnly<IPointerUp>(holder, static (it, x) => it.PointerUp(x), e with { MayClick = false });   // it lies in something that moves now
            pressed = dragged;
        }
        Tell<IPointerDrag>(dragged, static (it, x) => it.DragBegin(x), e with { Position = from, Moved = default });
    }

    private static void CrossTo(SceneObject? under, Vector2 at)
    {
        var e = new PointerEvent(at, default, mayClick && pressed is not null);
        var (left, entered) = (over, under);
        over = under;
        for (var here = left; here is not null; here = here.Parent)
            if (!IsBelow(entered, here)) TellOnly<IPointerExit>(here, static (it, x) => it.PointerExit(x), e);
        for (var here = entered; here is not null; here = here.Parent)
            if (!IsBelow(left, here)) TellOnly<IPointerEnter>(here, static (it, x) => it.PointerEnter(x), e);
    }

    internal static bool IsBelow(SceneObject? it, SceneObject top)
    {
        for (; it is not null; it = it.Parent)
            if (it == top) return true;
        return false;
    }

    /// <summary>Whether a tap on this element would reach anybody.</summary>
    internal static bool Listens(SceneObject element) =>
        Listener<IPointerClick>(element) is not null || Listener<IPointerDown>(element) is not null || Listener<IPointerEnter>(element) is not null ||
        Listener<IPointerLinger>(element) is not null;

    /// <summary>Whom a click on this element is for. Null: nobody.</summary>
    internal static SceneObject? Taker(SceneObject? element) => Listener<IPointerClick>(element) ?? Listener<IPointerDown>(element);

    internal static SceneObject? Listener<T>(SceneObject? from) where T : class
    {
        for (var here = from; here is not null; here = here.Parent)
            if (!here.IsDestroyed && here.Get<T>() is not null) return here;
        return null;
    }

    private static void TellClick(SceneObject element, PointerEvent e) => Tell<IPointerClick>(element, static (it, x) => it.PointerClick(x), e);

    private static void Tell<T>(SceneObject element, Action<T, PointerEvent> call, PointerEvent e) where T : class
    {
        if (Listener<T>(element) is { } listener) TellOnly(listener, call, e);
    }

    internal static void TellOnly<T>(SceneObject element, Action<T, PointerEvent> call, PointerEvent e) where T : class
    {
        // An element may lose behaviours, or its life, through what it is told.
        for (var i = 0; i < element.Behaviours.Count; i++)
            if (element.Behaviours[i] is T listener and Behaviour { IsOn: true })
            {
                try { call(listener, e); }
                catch (Exception failure) { EngineLog.Failure(failure); }
            }
    }

    internal static void Reset()
    {
        over = pressed = dragged = null;
        mayClick = false;
        wheel = default;
        SecondClick.Reset();
        Lingering.Reset();
        TouchBlocks.Reset();
        Wheel.Reset();
    }
}
