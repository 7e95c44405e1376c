namespace Client.quests.activities;

/// <summary>The way to the week's activities, the timed ones and the awards for signing in.</summary>
public sealed class ActMenu : Panel
{
    private static readonly string[] Faces = ["shippic_17", "item_hourglass", "item_gift_red"];

    public static void Show() => InitPanel<ActMenu>("actMenu", LayerDistance.Lv1);

    private bool btn0Close, btn1Close;

    protected override void InitFace()
    {
        SetTitle(C.c("活动菜单"));
        foreach (var (i, click) in new[] { ClickBtn0, ClickBtn1, ClickBtn2 }.Index())
        {
            _ = new XButton(Find($"btn{i}"), null, click);
            GetChild<Image>($"btn{i}/face").Picture = Proxies.res.GetRes(Faces[i]);
        }
        SetVisible(true);
    }

    protected override void OnLive()
    {
        var act = Proxies.act;
        btn0Close = act.actlist.Count == 0;
        btn1Close = act.timedActData?.actlist.TrueForAll(static entry => entry.status == ActStatus.Ended) ?? true;
        ShowEntry(0, btn0Close, act.HasOpenAct());
        ShowEntry(1, btn1Close, Proxies.player.HasLimitAward());
        ShowEntry(2, isClosed: false, Proxies.player.HasSignAward());
    }

    private void ShowEntry(int i, bool isClosed, bool hasDot)
    {
        foreach (var image in Find($"btn{i}").GetBelow<Image>()) Style.SetGray(image, isClosed);
        Find($"point{i}").Active = hasDot;
    }

    private void ClickBtn0()
    {
        if (btn0Close) Act.SayNoneIsOpen();
        else Proxies.menu.ShowWeekAct();
    }

    private void ClickBtn1()
    {
        if (btn1Close) Act.SayNoneIsOpen();
        else Proxies.menu.ShowLimitAct(MenuProxy.None);
    }

    private void ClickBtn2() => Proxies.menu.ShowSignAward();
}
