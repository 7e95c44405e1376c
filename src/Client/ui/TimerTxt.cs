namespace Client.ui;

/// <summary>Counts down to a moment. Hidden for a while, it shows the right time when it comes back.</summary>
public sealed class TimerTxt(SceneObject node, Action? callback = null)
{
    private readonly Text? txt = node.Get<Text>();
    private XTimer? timer;
    private long totalTime;
    private string? baseStr;   // null: the time alone

    public void ShowLefttime(int seconds, string? format = null)
    {
        totalTime = XTimer.GetTimer() + seconds * 1000L;
        baseStr = format;
        (timer ??= new XTimer(node.GetOrAdd<MonoEventObject>(), 1000, Refresh)).Start();
        Refresh();
    }

    private void Refresh()
    {
        var left = (int)Math.Round((totalTime - XTimer.GetTimer()) / 1000.0, MidpointRounding.ToEven);
        if (left <= 0)
        {
            left = 0;
            timer?.Stop();
            callback?.Invoke();
            // The callback may have begun the next countdown, which has written its own time.
            if (timer is { isRunning: true }) return;
        }
        if (txt is not null) txt.Value = baseStr is null ? TimeFormatter.hhmmss(left) : Txt.Format(baseStr, TimeFormatter.hhmmss(left));
    }
}
