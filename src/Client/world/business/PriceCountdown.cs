namespace Client.world.business;

/// <summary>Counts to the next change of prices. It never runs out sooner than a second after its start, whatever the server said.</summary>
public sealed class PriceCountdown
{
    private const int Second = 1000;

    private readonly XTimer timer;
    private readonly Action<string> show;
    private readonly Action ranOut;
    private int lefttime;

    /// <param name="show">Gets the time that is left, as mm:ss.</param>
    public PriceCountdown(MonoFrameObject frames, Action<string> show, Action ranOut)
    {
        this.show = show;
        this.ranOut = ranOut;
        timer = new XTimer(frames, Second, OnTimer);
    }

    public void Start(int seconds)
    {
        lefttime = Math.Max(0, seconds);
        timer.Start();
        show(TimeFormatter.mmss(lefttime));
    }

    public void Stop() => timer.Stop();

    private void OnTimer()
    {
        var remaining = Math.Max(0, lefttime - timer.runningTime / Second);
        show(TimeFormatter.mmss(remaining));
        if (remaining > 0) return;
        timer.Stop();
        ranOut();
    }
}
