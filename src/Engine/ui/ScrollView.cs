using System.Numerics;
using Engine.frames;
using Engine.input;
using Engine.scene;
using Engine.view;

namespace Engine.ui;

/// <summary>
/// A window onto something larger: "view" is what is seen, "view/content" lies behind it and moves with the finger, the wheel or
/// the bar. The content hangs on its upper left corner, and code may size it at any time.
/// </summary>
public sealed class ScrollView : Behaviour, IPointerDown, IPointerDrag, IPointerScroll
{
    private const float Friction = 5, Grip = 21, Pull = 14, WheelStep = 90;

    private Vector2 speed;
    private long lastDrag;   // the frame in which the finger moved last
    private bool isHeld;
    private Vector2 lastView, lastContent;

    public bool Sideways { get; set; }
    public bool Upright { get; set; } = true;

    /// <summary>Whenever what is seen has moved.</summary>
    public Action? Moved { get; set; }

    public UIRect View => Object.Find("view")!.Rect!;
    public UIRect Content => Object.Find("view/content")!.Rect!;

    /// <summary>How far the content has been moved left and up.</summary>
    public Vector2 Offset
    {
        get => new(-Content.AnchoredPosition.X, Content.AnchoredPosition.Y);
        set
        {
            var place = new Vector2(-value.X, value.Y);
            if (Content.AnchoredPosition == place) return;
            Content.AnchoredPosition = place;
            Moved?.Invoke();
        }
    }

    /// <summary>The farthest offset; 0 where everything fits.</summary>
    public Vector2 Reach => Vector2.Max(Content.Size - View.Size, Vector2.Zero);

    public void ToStart() => Jump(Vector2.Zero);
    public void ToEnd() => Jump(Reach);

    /// <summary>Moves no farther than needed for all of the element to be seen.</summary>
    public void Reveal(SceneObject element)
    {
        var corner = Content.Area;
        var matrix = element.WorldMatrix;
        Matrix3x2.Invert(Object.Find("view/content")!.WorldMatrix, out var back);
        var area = element.Rect!.Area.Around(matrix * back);
        var (left, top) = (area.X - corner.X, corner.Top - area.Top);
        var offset = Offset;
        var view = View.Size;
        if (left < offset.X) offset.X = left;
        else if (left + area.Width > offset.X + view.X) offset.X = left + area.Width - view.X;
        if (top < offset.Y) offset.Y = top;
        else if (top + area.Height > offset.Y + view.Y) offset.Y = top + area.Height - view.Y;
        Jump(Vector2.Clamp(offset, Vector2.Zero, Reach));
    }

    private void Jump(Vector2 offset)
    {
        speed = default;
        Offset = offset;
        PlaceBar();
    }

    public void PointerDown(PointerEvent e) => speed = default;
    public void DragBegin(PointerEvent e) => isHeld = true;

    public void Drag(PointerEvent e)
    {
        var way = Allowed(new Vector2(-e.Moved.X, e.Moved.Y) / Screen.Scale);
        // Beyond its end the content follows with half the finger's way.
        var over = Offset - Vector2.Clamp(Offset, Vector2.Zero, Reach);
        if (over.X != 0) way.X /= 2;
        if (over.Y != 0) way.Y /= 2;
        Offset += way;
        lastDrag = Clock.Frame;
        Feel(way);
    }

    public void DragEnd(PointerEvent e) => isHeld = false;

    public void PointerScroll(Vector2 steps)
    {
        speed = default;
        var way = Upright && Reach.Y > 0 ? new Vector2(steps.X, -steps.Y) : new Vector2(steps.X - steps.Y, 0);
        Offset = Vector2.Clamp(Offset + Allowed(way * WheelStep), Vector2.Zero, Reach);
    }

    private Vector2 Allowed(Vector2 way) => new(Sideways ? way.X : 0, Upright ? way.Y : 0);

    protected override void OnDisabled()
    {
        isHeld = false;
        speed = default;
    }

    protected override void OnLateUpdate()
    {
        if (!isHeld) Settle(Clock.RealDelta);
        else if (lastDrag != Clock.Frame) Feel(default);
        PlaceBar();
    }

    /// <summary>How fast the finger is. A fast screen draws several frames between two of its moves, and one that rests throws nothing.</summary>
    private void Feel(Vector2 way)
    {
        var seconds = Clock.RealDelta;
        if (seconds > 0) speed = Vector2.Lerp(speed, way / seconds, 1 - MathF.Exp(-Grip * seconds));
    }

    private void Settle(float seconds)
    {
        var inside = Vector2.Clamp(Offset, Vector2.Zero, Reach);
        if (inside != Offset)
        {
            var back = Vector2.Lerp(Offset, inside, MathF.Min(1, Pull * seconds));
            Offset = Vector2.DistanceSquared(back, inside) < .25f ? inside : back;
            speed = default;
        }
        else if (speed != default)
        {
            Offset += speed * seconds;
            speed *= MathF.Max(0, 1 - Friction * seconds);
            if (speed.LengthSquared() < 100) speed = default;
        }
    }

    /// <summary>The bar's thumb is as long as the part that is seen, and gone when all of it is.</summary>
    private void PlaceBar()
    {
        var (view, content) = (View.Size, Content.Size);
        if (Object.Find("bar") is not { Rect: { } bar } || bar.Height <= 0) return;
        if (lastView != view || lastContent != content)
        {
            (lastView, lastContent) = (view, content);
            bar.Owner.Active = content.Y > view.Y + .5f;
        }
        if (!bar.Owner.Active || Object.Find("bar/thumb")?.Rect is not { } thumb) return;
        var height = MathF.Max(48, bar.Height * view.Y / content.Y);
        if (MathF.Abs(thumb.Height - height) > .1f) thumb.Height = height;
        thumb.AnchoredPosition = new Vector2(0, -Math.Clamp(Offset.Y / Reach.Y, 0, 1) * (bar.Height - height));
    }
}

/// <summary>The bar beside a scroll view: dragging it moves the content.</summary>
public sealed class ScrollBar : Behaviour, IPointerDown, IPointerDrag
{
    private float held, offset;   // where the finger took the bar, and how far the content had moved up by then

    public void PointerDown(PointerEvent e) { }
    public void DragBegin(PointerEvent e) => (held, offset) = (e.Position.Y, Object.GetAbove<ScrollView>()?.Offset.Y ?? 0);

    public void Drag(PointerEvent e)
    {
        if (Object.GetAbove<ScrollView>() is not { } scroll || Object.Find("thumb")?.Rect is not { } thumb) return;
        var free = Object.Rect!.Height - thumb.Height;
        if (free <= 0) return;
        var way = (held - e.Position.Y) / Screen.Scale / free * scroll.Reach.Y;
        scroll.Offset = Vector2.Clamp(scroll.Offset with { Y = offset + way }, Vector2.Zero, scroll.Reach);
    }
}

/// <summary>Catches touches without being seen.</summary>
public sealed class TouchArea : Graphic
{
    public override void Draw(in Brush brush) { }
}
