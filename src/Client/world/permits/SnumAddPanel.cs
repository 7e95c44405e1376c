namespace Client.world.permits;

/// <summary>The trade permits: how many the player holds, when the next ones come, and one more for gold.</summary>
public sealed class SnumAddPanel : Panel
{
    public static void Show() => InitPanel<SnumAddPanel>("snumAddPanel", LayerDistance.Lv1);

    private readonly SnumAddModel pm = new();
    private MoneyLabel money;
    private XTimer timer;

    protected override void InitFace()
    {
        SetTitle(C.c("贸易许可证"));
        new Icon(Find("icon"), 150, 150).ShowRes(ResidData.SNUM);
        _ = new XButton(Find("btn"), null, pm.ExAddSnum, Find("btnTxt"));
        money = new MoneyLabel(Find("money"));
        timer = new XTimer(Object.GetOrAdd<MonoEventObject>(), 1000, OnTimer);
        SetVisible(true);
    }

    protected override void OnLive()
    {
        Proxies.player.AddEventListener(PlayerEvent.SNUM_CHANGE, SnumChange);
        ShowIntro();
        timer.Start();
        OnTimer();
    }

    protected override void OnDead()
    {
        Proxies.player.RemoveEventListener(PlayerEvent.SNUM_CHANGE, SnumChange);
        timer.Stop();
    }

    private void SnumChange(Event _) => Core.CallLater(ShowIntro);

    private void ShowIntro()
    {
        var player = Proxies.player.vo;
        Write("snumTxt", $"{player.snum}/{VariableData.SnumMax() + (VipData.GetDataByVipLevel(player.vipLevel)?.free_addsnum ?? 0)}");
        money.ShowTongbao(player.snumTongbao);
    }

    /// <summary>The last second of an hour reads 0.</summary>
    private void OnTimer()
    {
        var now = Proxies.date.GetServerNow();
        var lefttime = (59 - now.Minute) * 60 + (59 - now.Second);
        Write("t0", Txt.Format(C.c("每小时恢复 {0} 个贸易许可证，剩余{1}"), VariableData.SnumPoints(), TimeFormatter.hhmmss(lefttime)));
    }
}
