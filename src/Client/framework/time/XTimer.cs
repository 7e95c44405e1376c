namespace Client.framework.time;

/// <summary>
/// Calls again and again, every so many milliseconds of real time or frames, at most once a frame: what a long frame missed is
/// dropped.
/// </summary>
public sealed class XTimer
{
    private readonly MonoFrameObject mono;
    private readonly int delay;
    private readonly bool useFrame;
    private readonly Action<Event> onFrame;
    private long startTime, lastFrameTime, currTime;

    public XTimer(MonoFrameObject mono, int delay, Action? OnTimer, bool useFrame = false)
    {
        this.mono = mono;
        this.delay = Math.Max(1, delay);
        this.OnTimer = OnTimer;
        this.useFrame = useFrame;
        onFrame = Tick;
    }

    /// <summary>Null: nobody is called.</summary>
    public Action? OnTimer { get; set; }

    public bool isRunning { get; private set; }

    /// <summary>Milliseconds since the timer was started; 0 while it stands.</summary>
    public int runningTime => isRunning && !useFrame ? (int)(GetTimer() - startTime) : 0;

    /// <summary>Milliseconds of real time on a clock that never goes back.</summary>
    public static long GetTimer() => Clock.Milliseconds;

    /// <summary>A running timer starts again from zero.</summary>
    public void Start()
    {
        startTime = lastFrameTime = Reading;
        currTime = 0;
        isRunning = true;
        mono.AddEventListener(MonoEvent.UPDATE, onFrame);
    }

    public void Stop()
    {
        isRunning = false;
        mono.RemoveEventListener(MonoEvent.UPDATE, onFrame);
    }

    private long Reading => useFrame ? FrameSteps.Now : GetTimer();

    private void Tick(Event _)
    {
        // Stopped by an earlier listener of this very frame.
        if (!isRunning) return;
        var now = Reading;
        currTime += now - lastFrameTime;
        lastFrameTime = now;
        if (currTime <= delay) return;
        currTime = (currTime - 1) % delay + 1;
        OnTimer?.Invoke();
    }
}
