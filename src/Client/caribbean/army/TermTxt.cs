namespace Client.caribbean.army;

/// <summary>The time that a hired team has left: in days, and in its last two by the second.</summary>
public sealed class TermTxt
{
    private const long Day = 24 * 3600 * 1000;

    private readonly Text txt;
    private readonly XTimer timer;
    private readonly Action ended;
    private long deadline;

    public TermTxt(SceneObject node, Action ended)
    {
        this.ended = ended;
        txt = node.Get<Text>()!;
        timer = new XTimer(node.GetOrAdd<MonoEventObject>(), 1000, OnTimer);
    }

    public static bool IsOwn(down.YuanyangTeam team) => team.roleid == Proxies.conf.roleid;

    /// <summary>The own fleet has no term.</summary>
    public void Show(down.YuanyangTeam team)
    {
        Stop();
        if (IsOwn(team)) return;
        deadline = Proxies.carib.GetDeadline(team);
        var days = (deadline - XTimer.GetTimer()) / Day;
        if (days >= 2) Write(Txt.Format(C.c("{0}天"), days));
        else
        {
            timer.Start();
            OnTimer();
        }
    }

    public void Stop()
    {
        timer.Stop();
        txt.Value = "";
    }

    private void OnTimer()
    {
        var left = deadline - XTimer.GetTimer();
        if (left > 0) Write(TimeFormatter.hhmmss((int)(left / 1000)));
        else ended();
    }

    private void Write(string time) => txt.Value = C.c("剩余时间:") + time;
}
