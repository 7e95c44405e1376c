using System.Collections;
using Engine.frames;

namespace Engine.scene;

/// <summary>
/// What makes a scene object do something. The engine calls the hooks: awake and enabled once the object is active,
/// started before its first frame, updated each frame, then disabled and destroyed.
/// </summary>
public abstract class Behaviour
{
    private bool isAwake, isOn, isStarted, isEnabled = true;

    public SceneObject Object { get; internal set; } = null!;   // set before any hook runs

    /// <summary>Its place in the frame's list; -1: it isn't there.</summary>
    internal int Seat { get; set; } = -1;

    /// <summary>The behaviour's own switch, beside the object's.</summary>
    public bool IsEnabled
    {
        get => isEnabled;
        set
        {
            if (isEnabled == value) return;
            isEnabled = value;
            if (!value) Sleep();
            else if (Object.ActiveInTree) Wake();
        }
    }

    /// <summary>Enabled, on an active object, and told so.</summary>
    public bool IsOn => isOn;

    /// <summary>Removed, or destroyed with its object. Nothing wakes it again.</summary>
    internal bool HasEnded { get; private set; }

    protected virtual void OnAwake() { }
    protected virtual void OnEnabled() { }
    protected virtual void OnStart() { }
    protected virtual void OnUpdate() { }
    protected virtual void OnLateUpdate() { }
    protected virtual void OnDisabled() { }
    protected virtual void OnDestroyed() { }
    protected virtual void OnResized() { }
    protected internal virtual void OnPaused(bool paused) { }
    protected internal virtual void OnFocused(bool focused) { }
    protected internal virtual void OnQuit() { }

    /// <summary>On the copy, after its fields were copied: make anew what must not be shared with the original.</summary>
    protected internal virtual void OnCloned() { }

    /// <summary>Runs a resumable routine that pauses with this behaviour and ends with it.</summary>
    public Routine Run(IEnumerator steps) => Routines.Start(this, steps);

    /// <summary>Calls once, after so many seconds of game time, unless the object is destroyed before.</summary>
    public void After(float seconds, Action call) => Routines.Start(this, Later(seconds, call));

    private static IEnumerator Later(float seconds, Action call)
    {
        yield return Wait.Seconds(seconds);
        call();
    }

    internal void Wake()
    {
        if (HasEnded) return;
        if (!isAwake)
        {
            isAwake = true;
            Loop.Guard(this, static b => b.OnAwake());
        }
        if (isOn || !isEnabled || !Object.ActiveInTree) return;
        isOn = true;
        Loop.Guard(this, static b => b.OnEnabled());
        if (isOn) Loop.Enlist(this);
    }

    internal void Sleep()
    {
        if (!isOn) return;
        isOn = false;
        Loop.Dismiss(this);
        Loop.Guard(this, static b => b.OnDisabled());
    }

    internal void End()
    {
        HasEnded = true;
        Sleep();
        if (isAwake) Loop.Guard(this, static b => b.OnDestroyed());
        isAwake = false;
    }

    internal void Begin()
    {
        if (isStarted || !isOn) return;
        isStarted = true;
        OnStart();
    }

    internal void Frame() => OnUpdate();
    internal void LateFrame() => OnLateUpdate();

    internal void ToldResized()
    {
        if (isAwake) OnResized();
    }

    internal Behaviour Copy()
    {
        var copy = (Behaviour)MemberwiseClone();
        copy.isAwake = copy.isOn = copy.isStarted = copy.HasEnded = false;
        copy.Seat = -1;
        return copy;
    }
}
