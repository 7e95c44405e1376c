namespace Client.mainui.tracker;

/// <summary>A gift that counts down. It ripens on the client's clock; the server checks when it is taken.</summary>
public sealed class MainTimeAwardUI : UIItem
{
    private const int Hour = 3600;

    private readonly XTimer timer;
    private down.TimeTaskInfo? timeTask;   // null: none was shown yet

    public MainTimeAwardUI(SceneObject element) : base(element)
    {
        timer = new XTimer(mono, 1000, OnTimer);
        GetChild<Button>("face")!.Clicked = ClickHandler;
    }

    public void Show(down.TimeTaskInfo gift, Param.TimeAward row)
    {
        timeTask = gift;
        GetChild<Image>("face")!.Picture = Proxies.res.LoadSprite(ResidData.mainui, row.currency switch
        {
            CurrencyType.TYPE_FEIQIAN or CurrencyType.TYPE_TONGBAO => "主界面UI_13",
            CurrencyType.TYPE_PEARL => "主界面UI_83",
            CurrencyType.TYPE_VIPEXP => "主界面UI_95",
            _ => "主界面UI_14",
        });
        Write("numTxt", row.value);
        timer.Start();
        OnTimer();
    }

    public void Dispose()
    {
        timer.Stop();
        transform.Destroy();
    }

    public static string GetTimeStr(int second) => second switch
    {
        >= 25 * Hour => Txt.Format(C.c("剩余{0}天"), second / Hour / 24),
        >= Hour => Txt.Format(C.c("剩余{0}小时"), second / Hour),
        _ => Txt.Format(C.c("剩余{0}"), TimeFormatter.mmss(second)),
    };

    private void OnTimer()
    {
        var left = Proxies.player.giftRipens - XTimer.GetTimer();
        var isRipe = timeTask!.status != TaskStage.Running || left <= 0;
        Find("guang")!.Active = isRipe;
        Write("face/timeTxt", isRipe ? Style.SetColor(C.c("可领取"), Style.extra) : GetTimeStr((int)Math.Ceiling(left / 1000.0)));
        if (!isRipe) return;
        timeTask.status = TaskStage.Done;
        timer.Stop();
    }

    private void ClickHandler()
    {
        if (timeTask?.status == TaskStage.Done) Proxies.task.TimeTaskSubmit();
    }
}
