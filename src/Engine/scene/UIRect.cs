using System.Numerics;

namespace Engine.scene;

/// <summary>
/// The area of an interface element, in units of the design resolution. It hangs on one point of its parent, the anchor
/// (0,0 bottom left, 1,1 top right), and may take over the parent's width or height.
/// </summary>
public sealed class UIRect(SceneObject owner)
{
    private Vector2 size, anchor = new(.5f), pivot = new(.5f), inset;
    private bool fillWidth, fillHeight;

    public SceneObject Owner => owner;

    /// <summary>From the anchor to the pivot.</summary>
    public Vector2 AnchoredPosition { get; set; }

    public Vector2 Anchor { get => anchor; set => anchor = value; }
    public Vector2 Pivot { get => pivot; set => pivot = value; }

    public Vector2 Size
    {
        get
        {
            if (!FollowsParent || ParentRect is not { } parent) return size;
            var whole = parent.Size - inset;
            return new Vector2(fillWidth ? whole.X : size.X, fillHeight ? whole.Y : size.Y);
        }
        set
        {
            if (size == value) return;
            size = value;
            Remeasured();
        }
    }

    public float Width { get => Size.X; set => Size = new Vector2(value, size.Y); }
    public float Height { get => Size.Y; set => Size = new Vector2(size.X, value); }

    /// <summary>Takes the parent's width or height, less the inset.</summary>
    public void Fill(bool width = true, bool height = true, Vector2 inset = default)
    {
        fillWidth = width;
        fillHeight = height;
        this.inset = inset;
        Remeasured();
    }

    public bool FollowsParent => fillWidth || fillHeight;

    /// <summary>The area around the pivot: what local points are compared with.</summary>
    public Area Area
    {
        get
        {
            var whole = Size;
            return new Area(-pivot.X * whole.X, -pivot.Y * whole.Y, whole.X, whole.Y);
        }
    }

    public bool Contains(Vector2 world) => Area.Contains(owner.ToLocal(world));

    internal Vector2 FromPivot
    {
        get => AnchoredPosition + AnchorPoint;
        set => AnchoredPosition = value - AnchorPoint;
    }

    private UIRect? ParentRect => owner.Parent?.Rect;
    private Vector2 AnchorPoint => ParentRect is { } parent ? (anchor - parent.pivot) * parent.Size : default;

    internal void Remeasured() => owner.ToldResized();

    internal void CopyTo(UIRect other)
    {
        other.size = size;
        other.anchor = anchor;
        other.pivot = pivot;
        other.inset = inset;
        other.fillWidth = fillWidth;
        other.fillHeight = fillHeight;
        other.AnchoredPosition = AnchoredPosition;
    }
}

/// <summary>A rectangle by its lower left corner and size.</summary>
public readonly record struct Area(float X, float Y, float Width, float Height)
{
    public float Right => X + Width;
    public float Top => Y + Height;
    public Vector2 Center => new(X + Width / 2, Y + Height / 2);
    public bool Contains(Vector2 point) => point.X >= X && point.X < Right && point.Y >= Y && point.Y < Top;
    public bool Touches(in Area other) => X < other.Right && other.X < Right && Y < other.Top && other.Y < Top;

    /// <summary>The upright rectangle around this one after it was placed elsewhere.</summary>
    public Area Around(in Matrix3x2 place)
    {
        var a = Vector2.Transform(new(X, Y), place);
        var b = Vector2.Transform(new(Right, Y), place);
        var c = Vector2.Transform(new(Right, Top), place);
        var d = Vector2.Transform(new(X, Top), place);
        var low = Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d));
        var high = Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d));
        return new Area(low.X, low.Y, high.X - low.X, high.Y - low.Y);
    }
}
