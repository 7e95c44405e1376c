namespace Client.battle.settlement;

/// <summary>The seconds that an end panel has left, in real time.</summary>
internal sealed class Countdown
{
    private readonly XTimer timer;
    private readonly Action<int> show;
    private readonly Action done;
    private int time;

    public Countdown(Panel panel, Action<int> show, Action done)
    {
        timer = new XTimer(panel.Object.Add<MonoFrameObject>(), 1000, OnTimer);
        (this.show, this.done) = (show, done);
    }

    public void Start(int milliseconds)
    {
        time = milliseconds;
        timer.Start();
        OnTimer();
    }

    public void Stop() => timer.Stop();

    private void OnTimer()
    {
        var left = time - timer.runningTime;
        show((int)Math.Round(Math.Max(0, left) / 1000.0));
        if (left > 0) return;
        Stop();
        done();
    }
}
