using System.Numerics;
using Engine.scene;

namespace Engine.input;

public enum TouchPhase { Began, Moved, Stationary, Ended, Cancelled }

/// <summary>A finger on the window, in pixels from the lower left corner. The mouse's left button is a finger too.</summary>
public readonly record struct Touch(int Id, Vector2 Position, TouchPhase Phase);

/// <summary>
/// What touches the window in this frame. The window reports events at any time; each finger moves on by at most one phase a
/// frame, so that a tap shorter than a frame is still seen going down and coming up.
/// </summary>
public static class Touches
{
    public const int Mouse = 0;

    private static readonly List<Touch> Now = [];
    private static readonly List<Touch> Reported = [];

    /// <summary>In the order in which they came down.</summary>
    public static Members<Touch> Current => new(Now);

    /// <summary>A finger or the mouse's button went down in this frame.</summary>
    public static bool AnyBegan
    {
        get
        {
            foreach (var touch in Now)
                if (touch.Phase == TouchPhase.Began) return true;
            return false;
        }
    }

    /// <summary>The finger that points: the first one, but never the wheel's. Null: nobody touches the window.</summary>
    internal static Touch? First
    {
        get
        {
            foreach (var touch in Now)
                if (!Wheel.IsFinger(touch.Id)) return touch;
            return null;
        }
    }

    /// <summary>Where the mouse is, or the first finger was last.</summary>
    public static Vector2 PointerPosition { get; private set; }

    public static void Down(int id, Vector2 at) => Report(new Touch(id, at, TouchPhase.Began));
    public static void Move(int id, Vector2 at) => Report(new Touch(id, at, TouchPhase.Moved));
    public static void Up(int id, Vector2 at) => Report(new Touch(id, at, TouchPhase.Ended));

    /// <summary>Windows report events on their own time, always on the main thread.</summary>
    private static void Report(Touch touch) => Reported.Add(touch);

    internal static void NextFrame()
    {
        for (var i = Now.Count - 1; i >= 0; i--)
        {
            if (Now[i].Phase is TouchPhase.Ended or TouchPhase.Cancelled) Now.RemoveAt(i);
            else Now[i] = Now[i] with { Phase = TouchPhase.Stationary };
        }
        var kept = 0;
        for (var i = 0; i < Reported.Count; i++)
            if (!Take(Reported[i], kept)) Reported[kept++] = Reported[i];
        Reported.RemoveRange(kept, Reported.Count - kept);
    }

    /// <summary>False: it must wait for the next frame, like everything that this finger reported after it.</summary>
    private static bool Take(Touch touch, int waiting)
    {
        for (var i = 0; i < waiting; i++)
            if (Reported[i].Id == touch.Id) return false;

        var index = Now.FindIndex(t => t.Id == touch.Id);
        if (index < 0)
        {
            if (touch.Phase == TouchPhase.Began) Now.Add(touch);
            else if (touch is { Id: Mouse, Phase: TouchPhase.Moved }) PointerPosition = touch.Position;   // a mouse moves without touching, too
        }
        else if (touch.Phase == TouchPhase.Began)
        {
            // It never came up as far as anybody has heard: another window took the release. What it did is off.
            if (Now[index].Phase is TouchPhase.Moved or TouchPhase.Stationary) Now[index] = Now[index] with { Phase = TouchPhase.Cancelled };
            return false;
        }
        // A finger presses where it came down, however far it gets in a long frame.
        else if (Now[index].Phase is TouchPhase.Began or TouchPhase.Ended or TouchPhase.Cancelled) return false;
        else Now[index] = touch;
        if (First?.Id == touch.Id) PointerPosition = touch.Position;
        return true;
    }

    internal static void Reset()
    {
        Now.Clear();
        Reported.Clear();
        PointerPosition = default;
    }
}
