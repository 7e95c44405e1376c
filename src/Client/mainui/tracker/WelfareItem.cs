namespace Client.mainui.tracker;

/// <summary>Counts down to the draw among the players who are on line.</summary>
public sealed class WelfareItem : UIItem
{
    private const int Over = 2;

    private readonly Icon icon;
    private readonly XTimer timer;

    public WelfareItem(SceneObject parent) : base(MonoWapper.GetView("module/fuliTJ", parent))
    {
        icon = new Icon(Find("side/icon")!, 42, 42);
        timer = new XTimer(mono, 1000, OnTimer);
    }

    public void Show(down.TimedWelfareUpdate welfare)
    {
        if (welfare is not { status: not Over, item: [var prize, ..] })
        {
            Close();
            return;
        }
        SetActive(true);
        var stack = new down.UpdateItem { itemsn = prize.id, count = prize.num };
        icon.ShowData(stack);
        Write("txt", Txt.Format(C.c("{0}位幸运在线玩家将获得{1}"),
            Style.SetColor($"{welfare.num}", Style.extraNum), "\n" + Phrases.Pile(ProtobufUtils.GetName(stack, true), prize.num)));
        timer.Start();
        OnTimer();
    }

    public void Close()
    {
        timer.Stop();
        SetActive(false);
    }

    private void OnTimer()
    {
        var seconds = (int)Math.Round((Proxies.act.lefttime - XTimer.GetTimer()) / 1000.0);
        Write("timeTxt", Txt.Format(C.c("{0}后"), TimeFormatter.mmss(Math.Max(0, seconds))));
    }
}
