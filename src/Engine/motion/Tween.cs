using Engine.device;
using Engine.frames;
using Engine.scene;

namespace Engine.motion;

/// <summary>
/// A value on its way: from 0 to 1 over some seconds, handed to whoever sets it. Ready-made ones for scene objects are in
/// Motions.cs. A motion ends with its object, without completing.
/// </summary>
public sealed class Tween
{
    private static readonly List<Tween> Running = [];

    private readonly SceneObject? owner;   // null: belongs to nobody
    private readonly float seconds;
    private readonly Action<float> set;
    private Func<float, float> easing = Easing.Out;
    private Action? done;
    private float elapsed, delay;
    private int rounds = 1;
    private bool swings, backwards, onRealTime;

    private Tween(SceneObject? owner, float seconds, Action<float> set)
    {
        this.owner = owner;
        this.seconds = seconds;
        this.set = set;
    }

    public bool IsRunning { get; private set; } = true;

    public static Tween Start(SceneObject? owner, float seconds, Action<float> set)
    {
        var tween = new Tween(owner, seconds, set);
        Running.Add(tween);
        return tween;
    }

    public Tween Ease(Func<float, float> curve) { easing = curve; return this; }
    public Tween Then(Action call) { done += call; return this; }
    public Tween After(float wait) { delay = wait; return this; }
    public Tween OnRealTime() { onRealTime = true; return this; }

    /// <summary>Repeats so many times, or for ever with -1; a swinging one goes back and forth.</summary>
    public Tween Repeat(int times = -1, bool swing = false) { rounds = times; swings = swing; return this; }

    /// <summary>Ends it where it is, or at its goal with its completion called.</summary>
    public void Stop(bool complete = false)
    {
        if (!IsRunning) return;
        IsRunning = false;
        if (!complete) return;
        set(easing(backwards ? 0 : 1));
        done?.Invoke();
    }

    /// <summary>Stops every motion of the object, but not those that a completion begins.</summary>
    public static void StopAll(SceneObject owner, bool complete = false)
    {
        var count = Running.Count;
        for (var i = 0; i < count && i < Running.Count; i++)
            if (Running[i].owner == owner) Running[i].Stop(complete);
    }

    private void Advance()
    {
        var passed = onRealTime ? Clock.RealDelta : Clock.Delta;
        if (delay > 0)
        {
            delay -= passed;
            if (delay > 0) return;
            passed = -delay;
        }
        elapsed += passed;
        var t = seconds <= 0 ? 1 : Math.Min(1, elapsed / seconds);
        set(easing(backwards ? 1 - t : t));
        if (t < 1 || !IsRunning) return;

        if (rounds > 0) rounds--;
        if (rounds == 0)
        {
            IsRunning = false;
            done?.Invoke();
            return;
        }
        elapsed = seconds <= 0 ? 0 : elapsed % seconds;
        if (swings) backwards = !backwards;
    }

    internal static void NextFrame()
    {
        var count = Running.Count;
        for (var i = 0; i < count && i < Running.Count; i++)
        {
            var tween = Running[i];
            if (tween.owner is { IsDestroyed: true }) tween.IsRunning = false;
            if (!tween.IsRunning) continue;
            try { tween.Advance(); }
            catch (Exception failure)
            {
                tween.IsRunning = false;
                EngineLog.Failure(failure);
            }
        }
        if (count > 0) Running.RemoveAll(static t => !t.IsRunning);
    }

    internal static void Reset() => Running.Clear();
}
