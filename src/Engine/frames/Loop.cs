using System.Collections.Concurrent;
using System.Reflection;
using Engine.device;
using Engine.input;
using Engine.motion;
using Engine.scene;
using Engine.view;
using Pointer = Engine.input.Pointer;

namespace Engine.frames;

/// <summary>One frame after the other. Whoever runs the engine, a window or a test, calls Step.</summary>
public static class Loop
{
    private static readonly List<Behaviour?> Enlisted = [];
    private static readonly List<SceneObject> Leaving = [];
    private static readonly ConcurrentDictionary<Type, bool> HasFrames = new();
    private static readonly string[] FrameHooks = ["OnStart", "OnUpdate", "OnLateUpdate"];
    private static bool hasGaps;

    /// <summary>Sets everything back to before the first frame.</summary>
    public static void Reset(TimeProvider? time = null, Random? chance = null)
    {
        Scenes.Reset();
        Enlisted.Clear();
        Leaving.Clear();
        Routines.Reset();
        Tween.Reset();
        MainThread.Reset();
        Touches.Reset();
        Keys.Reset();
        Pointer.Reset();
        ui.TextField.Reset();
        Screen.Reset();
        Clock.Reset(time ?? new ComputersTime());
        Chance.Source = chance ?? new Random();
    }

    public static void Step()
    {
        Clock.NextFrame();
        MainThread.RunQueued();
        Wheel.NextFrame();
        Touches.NextFrame();
        Keys.NextFrame();
        Pointer.NextFrame();

        // What joins during the frame gets its first update next time.
        var count = Enlisted.Count;
        for (var i = 0; i < count && i < Enlisted.Count; i++)
            if (Enlisted[i] is { } behaviour) Guard(behaviour, static b => { b.Begin(); if (b.IsOn) b.Frame(); });
        Routines.NextFrame();
        Tween.NextFrame();
        for (var i = 0; i < count && i < Enlisted.Count; i++)
            if (Enlisted[i] is { } behaviour) Guard(behaviour, static b => b.LateFrame());

        Routines.EndOfFrame();
        // A window that was opened in this frame is drawn in it too, so it must have filled itself before.
        for (var i = count; i < Enlisted.Count; i++)
            if (Enlisted[i] is { } newcomer) Guard(newcomer, static b => b.Begin());
        // Otherwise prices, lists and icons in lines would stand elsewhere for that frame.
        for (var i = count; i < Enlisted.Count; i++)
            if (Enlisted[i] is { } newcomer) Guard(newcomer, static b => { b.Begin(); b.LateFrame(); });
        for (var i = 0; i < Leaving.Count; i++) Leaving[i].DestroyNow();
        Leaving.Clear();
        if (hasGaps) CloseRanks();
    }

    public static void Pause(bool paused) => Tell(paused, static (b, p) => b.OnPaused(p));
    public static void Focus(bool focused) => Tell(focused, static (b, f) => b.OnFocused(f));
    public static void Quit() => Tell(true, static (b, _) => b.OnQuit());

    private static void Tell(bool value, Action<Behaviour, bool> hook)
    {
        foreach (var behaviour in Scenes.Roots.SelectMany(static root => root.GetBelow<Behaviour>()).Where(static b => b.IsOn).ToArray())
            Guard(behaviour, b => hook(b, value));
    }

    /// <summary>Only behaviours with something to do in a frame stand in the list: most pictures and texts have nothing.</summary>
    internal static void Enlist(Behaviour behaviour)
    {
        if (!HasFrames.GetOrAdd(behaviour.GetType(), OverridesFrame)) return;
        behaviour.Seat = Enlisted.Count;
        Enlisted.Add(behaviour);
    }

    internal static void Dismiss(Behaviour behaviour)
    {
        if (behaviour.Seat < 0) return;
        Enlisted[behaviour.Seat] = null;
        behaviour.Seat = -1;
        hasGaps = true;
    }

    private static void CloseRanks()
    {
        var free = 0;
        for (var i = 0; i < Enlisted.Count; i++)
        {
            if (Enlisted[i] is not { } behaviour) continue;
            behaviour.Seat = free;
            Enlisted[free++] = behaviour;
        }
        Enlisted.RemoveRange(free, Enlisted.Count - free);
        hasGaps = false;
    }

    private static bool OverridesFrame(Type type) => FrameHooks.Any(hook =>
        type.GetMethod(hook, BindingFlags.Instance | BindingFlags.NonPublic)!.DeclaringType != typeof(Behaviour));

    internal static void AtEndOfFrame(SceneObject leaving)
    {
        if (!Leaving.Contains(leaving)) Leaving.Add(leaving);
    }

    /// <summary>A failing behaviour is logged; the others go on, and so does the next frame.</summary>
    internal static void Guard(Behaviour behaviour, Action<Behaviour> hook)
    {
        try { hook(behaviour); }
        catch (Exception failure) { EngineLog.Failure(failure); }
    }
}
