using System.Collections;
using Engine.device;
using Engine.scene;

namespace Engine.frames;

/// <summary>
/// What a routine may wait for: null (the next frame), one of these, a condition (Func&lt;bool&gt;), or another routine's steps.
/// </summary>
public sealed class Wait
{
    public static readonly Wait EndOfFrame = new(-1);
    internal readonly double Length;
    private Wait(double length) => Length = length;

    /// <summary>Seconds of game time.</summary>
    public static Wait Seconds(float seconds) => new(Math.Max(0, seconds));
}

public sealed class Routine
{
    internal readonly Behaviour? Owner;   // null: belongs to nobody and ends by itself
    internal readonly Stack<IEnumerator> Steps = new();
    internal object? WaitsFor;
    internal double Until;

    internal Routine(Behaviour? owner, IEnumerator steps)
    {
        Owner = owner;
        Steps.Push(steps);
    }

    public bool IsDone { get; internal set; }
    public void Stop() => IsDone = true;

    internal bool IsAlive => !IsDone && Owner is not { HasEnded: true };
    internal bool Sleeps => Owner is { IsOn: false };
}

internal static class Routines
{
    private static readonly List<Routine> Running = [];

    public static Routine Start(Behaviour? owner, IEnumerator steps)
    {
        var routine = new Routine(owner, steps);
        Running.Add(routine);
        Advance(routine);
        return routine;
    }

    public static void NextFrame()
    {
        AdvanceAll(atEnd: false);
        Running.RemoveAll(static r => !r.IsAlive);
    }

    public static void EndOfFrame() => AdvanceAll(atEnd: true);

    private static void AdvanceAll(bool atEnd)
    {
        var count = Running.Count;
        for (var i = 0; i < count && i < Running.Count; i++)
            if (Running[i] is { IsAlive: true, Sleeps: false } routine && ReferenceEquals(routine.WaitsFor, Wait.EndOfFrame) == atEnd) Advance(routine);
    }

    public static void Reset() => Running.Clear();

    private static bool StillWaits(Routine routine) => routine.WaitsFor switch
    {
        Wait => Clock.Time < routine.Until,
        Func<bool> condition => !condition(),
        _ => false,
    };

    private static void Advance(Routine routine)
    {
        try
        {
            if (StillWaits(routine)) return;
            while (routine.Steps.TryPeek(out var steps))
            {
                if (!steps.MoveNext())
                {
                    routine.Steps.Pop();
                    continue;
                }
                if (steps.Current is IEnumerator inner)
                {
                    routine.Steps.Push(inner);
                    continue;
                }
                routine.WaitsFor = steps.Current;
                if (steps.Current is Wait wait) routine.Until = Clock.Time + wait.Length;
                return;
            }
            routine.IsDone = true;
        }
        catch (Exception failure)
        {
            routine.IsDone = true;
            EngineLog.Failure(failure);
        }
    }
}
