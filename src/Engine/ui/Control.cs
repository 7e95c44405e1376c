using Engine.input;
using Engine.scene;
using Engine.view;

namespace Engine.ui;

public enum ControlState { Normal, Highlighted, Pressed, Disabled }

/// <summary>Pictures of a control's states. Null: a shade of its usual picture does.</summary>
public sealed record ControlLook(Picture? Highlighted, Picture? Pressed, Picture? Disabled)
{
    /// <summary>The pictures that are named like the usual one, with "-hover", "-pressed" and "-disabled" behind it.</summary>
    public static ControlLook Of(string art) => new(Pictures.Find(art + "-hover"), Pictures.Find(art + "-pressed"), Pictures.Find(art + "-disabled"));

    public Picture? For(ControlState state) => state switch
    {
        ControlState.Highlighted => Highlighted,
        ControlState.Pressed => Pressed,
        ControlState.Disabled => Disabled,
        _ => null,
    };
}

/// <summary>Something to use with a finger: it answers at once by its look, and does nothing while it is off.</summary>
public abstract class Control : Behaviour, IPointerDown, IPointerUp, IPointerEnter, IPointerExit
{
    private static readonly Color PressedShade = new(.78f, .78f, .82f), DisabledShade = new(.55f, .57f, .62f);

    private readonly List<SceneObject> riders = [];
    private bool isUsable = true, isOver, isDown, isSunk;

    public ControlState State { get; private set; }

    /// <summary>What the player may do with it now.</summary>
    public bool IsUsable
    {
        get => isUsable;
        set
        {
            isUsable = value;
            if (!value) isDown = false;
            Refresh();
        }
    }

    /// <summary>Null: shades only.</summary>
    public ControlLook? Look
    {
        get;
        set
        {
            field = value;
            Refresh();   // the pointer may rest on it
        }
    }

    /// <summary>What shows the state: its own picture, if it has one and nothing else is named.</summary>
    public Image? Face { get; set; }

    /// <summary>How far what lies on it goes down when it is pressed.</summary>
    public float Sinks { get; set; }

    /// <summary>A caption beside it in the tree that goes down with it.</summary>
    public void Carry(SceneObject rider)
    {
        if (riders.Contains(rider) || rider.Parent == Object) return;
        riders.Add(rider);
        if (rider.Get<Text>() is { } text) text.IsDimmed = !isUsable;
    }

    protected virtual void StateChanged(ControlState state) { }

    public virtual void PointerDown(PointerEvent e)
    {
        isDown = isUsable;
        Refresh();
    }

    public virtual void PointerUp(PointerEvent e)
    {
        isDown = false;
        Refresh();
    }

    public virtual void PointerEnter(PointerEvent e)
    {
        isOver = true;
        Refresh();
    }

    public virtual void PointerExit(PointerEvent e)
    {
        isOver = false;
        Refresh();
    }

    protected override void OnEnabled() => Refresh();

    // The release of a finger isn't reported to what was hidden under it.
    protected override void OnDisabled()
    {
        isOver = isDown = false;
        Refresh();
    }

    private void Refresh()
    {
        var state = (isUsable, isDown, isOver) switch
        {
            (false, _, _) => ControlState.Disabled,
            (_, true, true) => ControlState.Pressed,
            (_, false, false) => ControlState.Normal,
            _ => ControlState.Highlighted,
        };
        Sink(state == ControlState.Pressed);
        if ((Face ?? Object.Get<Image>()) is { } face)
        {
            face.Instead = Look?.For(state);
            face.Shade = face.Instead is not null ? Color.White
                : state == ControlState.Pressed ? PressedShade
                : state == ControlState.Disabled ? DisabledShade : Color.White;
        }
        if (state == ControlState.Disabled || State == ControlState.Disabled) Dim(state == ControlState.Disabled);
        if (state == State) return;
        State = state;
        StateChanged(state);
    }

    private void Dim(bool dim)
    {
        foreach (var child in Object.Children)
            if (child.Get<Text>() is { } text) text.IsDimmed = dim;
        foreach (var rider in riders)
            if (rider.Get<Text>() is { } text) text.IsDimmed = dim;
    }

    private void Sink(bool down)
    {
        if (down == isSunk || Sinks == 0) return;
        isSunk = down;
        var way = new System.Numerics.Vector2(0, down ? -Sinks : Sinks);
        foreach (var child in Object.Children)
            if (child.Rect is { } rect) rect.AnchoredPosition += way;
        foreach (var rider in riders)
            if (rider.Rect is { } rect) rect.AnchoredPosition += way;
    }

    protected internal override void OnCloned()
    {
        riders.Clear();   // they belong to the original
        Sink(false);
        isOver = isDown = false;
        State = ControlState.Normal;
    }
}
