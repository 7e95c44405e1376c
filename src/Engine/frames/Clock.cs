namespace Engine.frames;

/// <summary>
/// Every time that the game sees comes from here. Game time stands still or runs faster with its scale; real time does not.
/// </summary>
public static class Clock
{
    private static long? last;   // null: there was no frame yet, and the first one takes no time

    /// <summary>The source behind it all. A test hands in one that it can move.</summary>
    public static TimeProvider Source { get; private set; } = new ComputersTime();

    private static long started = Source.GetTimestamp();

    /// <summary>Seconds of game time since the start.</summary>
    public static double Time { get; private set; }

    /// <summary>Seconds of real time since the start, as of this frame.</summary>
    public static double RealTime { get; private set; }

    /// <summary>Seconds of game time that this frame took.</summary>
    public static float Delta { get; private set; }

    public static float RealDelta { get; private set; }

    /// <summary>0 stops game time, 2 doubles its speed.</summary>
    public static float Scale { get; set; } = 1;

    /// <summary>Frames since the start.</summary>
    public static long Frame { get; private set; }

    public static DateTimeOffset Now => Source.GetLocalNow();
    public static DateTimeOffset UtcNow => Source.GetUtcNow();

    /// <summary>Milliseconds since the start, to the moment, on a clock that never goes back.</summary>
    public static long Milliseconds => (long)Source.GetElapsedTime(started).TotalMilliseconds;

    internal static void Reset(TimeProvider source)
    {
        Source = source;
        last = started = source.GetTimestamp();
        Time = RealTime = 0;
        Delta = RealDelta = 0;
        Scale = 1;
        Frame = 0;
    }

    internal static void NextFrame()
    {
        var now = Source.GetTimestamp();
        RealDelta = (float)Source.GetElapsedTime(last ?? now, now).TotalSeconds;
        last = now;
        Delta = RealDelta * Scale;
        RealTime += RealDelta;
        Time += Delta;
        Frame++;
    }
}
