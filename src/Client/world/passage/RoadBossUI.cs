namespace Client.world.passage;

/// <summary>The passage's boss: its life, the bounty on it, and how long the hunt goes on.</summary>
public sealed class RoadBossUI : UIItem
{
    private const float hpW = 455;
    private const int Running = 1;

    private readonly UIRect hp;
    private readonly Text lifeTxt, titleTxt, bossTxt, moneyTxt, timeTxt;
    private readonly XTimer timer;

    private int totalRefreshTime;   // milliseconds until the boss is back; 0: it is here
    private DateTime endTime;       // on the server's clock
    private Param.Activity? act;    // null: the tables don't know the activity

    public RoadBossUI(SceneObject node) : base(node)
    {
        hp = Find("hp")!.Rect!;
        lifeTxt = GetChild<Text>("lifeTxt")!;
        titleTxt = GetChild<Text>("titleTxt")!;
        bossTxt = GetChild<Text>("bossTxt")!;
        moneyTxt = GetChild<Text>("moneyTxt")!;
        timeTxt = GetChild<Text>("timeTxt")!;
        timer = new XTimer(node.Add<MonoFrameObject>(), 1000, OnTimer);
    }

    public void Show(down.ActBossUpdate data)
    {
        SetActive(true);
        if (act?.id != data.id) Take(data);
        // Also of the one that is shown already: it may have ended meanwhile.
        titleTxt.Value = (act?.name ?? data.name) + (data.status == Running ? C.c("进行中") : C.c("已结束"));
        bossTxt.Value = Txt.Format(C.c("{0}{1}世"), FubenData.GetNpcName(data.fooId)?.name, data.num);
        var share = data.lifemax > 0 ? Math.Clamp((double)data.life / data.lifemax, 0, 1) : 0;
        lifeTxt.Value = Txt.Format("{0:0.00}%", Math.Round(share * 10000) / 100);
        hp.Width = (float)share * hpW;
        moneyTxt.Value = Txt.Format(C.c("赏金总额:{0}{1}"), data.money, CurrencyType.GetName(data.currency));
        totalRefreshTime = data.lefttime * 1000;
        timer.Start();
        OnTimer();
    }

    private void Take(down.ActBossUpdate data)
    {
        act = ActData.GetAct(data.id);
        var now = Proxies.date.GetServerNow();
        endTime = act?.endtime is [var hour, var minute, var second] ? now.Date + new TimeSpan(hour, minute, second) : now.AddSeconds(data.actLefttime);
    }

    public void OnTimer()
    {
        if (totalRefreshTime != 0) bossTxt.Value = Txt.Format(C.c("{0}秒后刷新"), (int)Math.Round(Math.Max(0, totalRefreshTime - timer.runningTime) / 1000.0));
        var left = (int)Math.Max(0, (endTime - Proxies.date.GetServerNow()).TotalSeconds);
        timeTxt.Value = Txt.Format(C.c("剩余时间{0}"), TimeFormatter.hhmmss(left));
    }
}
