namespace Client.caribbean.bars;

/// <summary>Tells that the world boss is coming, is there or has sunk, and counts down.</summary>
public sealed class CaribActAlert : UIItem, IDisposable
{
    private const int WorldBoss = 1;

    private readonly Text txt0, txt1;
    private readonly XTimer timer;
    private down.ActUpdateYY? data;   // null: nothing was told yet

    /// <summary>The update whose time the timer counts. Null: none yet.</summary>
    private down.ActUpdateYY? counted;

    public CaribActAlert(SceneObject parent) : base(MonoWapper.GetView("module/carib/caribActAlert", parent))
    {
        txt0 = GetChild<Text>("txt0")!;
        txt1 = GetChild<Text>("txt1")!;
        _ = new XButton(Find("bg")!, null, static () => Proxies.menu.ShowCaribBoss(0));
        timer = new XTimer(mono, 1000, OnTimer);
        SetActive(false);
    }

    public void OnActive()
    {
        Proxies.carib.AddEventListener(CaribProxy.ACT_UPDATE, actUpdate);
        actUpdate(null);
    }

    public void Disabled() => Proxies.carib.RemoveEventListener(CaribProxy.ACT_UPDATE, actUpdate);

    public void Dispose()
    {
        Disabled();
        timer.Stop();
        transform.Destroy();
    }

    private void actUpdate(Event? _)
    {
        data = Proxies.carib.actData;
        if (data?.id != WorldBoss) SetActive(false);
        if (data is not { id: WorldBoss, status: not (RaidPhase.NotBegun or RaidPhase.Over) }) return;
        SetActive(true);
        // Also one that came during a battle: its time doesn't count from the update before.
        if (data != counted) timer.Start();
        counted = data;
        OnTimer();
    }

    private void OnTimer()
    {
        if (data is null) return;
        var left = (int)Math.Clamp(data.lefttime - timer.runningTime / 1000.0, 0, int.MaxValue);
        txt1.Value = Txt.Format(C.c("剩余时间:{0}！"), TimeFormatter.hhmmss(left));
        var words = data.status switch
        {
            RaidPhase.Running => C.c("{0}活动正在进行！"),
            RaidPhase.Coming => C.c("{0}活动即将开启！"),
            RaidPhase.Drawing => C.c("{0}活动即将进行抽奖！"),
            _ => null,
        };
        if (words is null) SetActive(false);
        else txt0.Value = Txt.Format(words, YuanyangData.GetYYAct(WorldBoss)?.name);
    }
}
