namespace Client.world.passage;

/// <summary>What a voyage has won so far, and the two ways to end it early. The fleet waits while the player makes up their mind.</summary>
public sealed class RoadFubenUI : UIItem
{
    private readonly RoadModel pm;
    private readonly Action stopAct, moveAct;
    private readonly UIRect contentRect;
    private readonly IconRow row;
    private readonly List<FubenFeiIcon> iconList = [];

    private Panel? question;   // null: none is open, or it has been agreed to

    public RoadFubenUI(SceneObject node, RoadModel pm, Action stopAct, Action moveAct) : base(node)
    {
        this.pm = pm;
        this.stopAct = stopAct;
        this.moveAct = moveAct;
        contentRect = Find("body/view/content")!.Rect!;
        row = new IconRow(Find("body/view/content/iconGroup")!, Find("body/view/content/txtGroup")!);
        _ = new XButton(Find("btn0")!, null, ClickSoon, Find("btn0Txt"));
        _ = new XButton(Find("btn1")!, null, ClickExit, Find("btn1Txt"));
        mono.AddEventListener(MonoEvent.UPDATE, WatchQuestion);
    }

    public void Show(List<down.Booty> rawTreasure)
    {
        row.GrowTo(rawTreasure.Count);
        iconList.AddRange(row.Icons.Skip(iconList.Count).Select(static icon => new FubenFeiIcon(icon)));
        contentRect.Width = iconList.Count * IconRow.spX;
        foreach (var (icon, booty) in iconList.Zip(rawTreasure))
        {
            icon.ShowBooty(booty);
            if (Proxies.fight.fubenBootyItem?.Find(won => won.itemsn == booty.itemsn) is { } nowBooty) icon.ShowFei(nowBooty);
        }
    }

    public void ClickSoon()
    {
        var me = Proxies.player.vo;
        var msg = C.c("跳过战斗,立即完成本次副本") + "\n" + C.c("(VIP等级越高，每日免费使用次数越多)");
        var cards = Proxies.item.GetItemCountByType(ItemType.typesweepcard);
        var free = me.cmpfbNum >= 1 ? Txt.Format(C.c("您是VIP{0}，今日还可免费使用{1}次"), Style.SetColor(me.vipLevel.ToString(), Style.extra), me.cmpfbNum)
            : cards > 0 ? Txt.Format(C.c("扫荡卡:{0}"), cards) : null;
        if (free is not null) FreeAlert.Show(msg, OkSoon, null, C.c("立即完成"), free, layer: LayerDistance.Lv1);
        else MoneyAlert.Show(msg, OkPaid, null, C.c("立即完成"), me.cmpfbTongbao, CurrencyType.TYPE_TONGBAO, layer: LayerDistance.Lv1, autoClose: false);
        Await(free is not null ? nameof(FreeAlert) : nameof(MoneyAlert));
    }

    private void OkPaid()
    {
        if (Proxies.player.Tongbao < Proxies.player.vo.cmpfbTongbao) Alert.ShowNotice(C.c("金币不够"));
        else OkSoon();
    }

    public void OkSoon() => pm.CompleteFuben(Agreed());

    public void ClickExit()
    {
        Alert.Show(C.c("确定退出当前副本吗"), OkExit, layer: LayerDistance.Lv1);
        Await(nameof(Alert));
    }

    public void OkExit() => pm.LeaveRoad(Agreed());

    private void Await(string window)
    {
        stopAct();
        question = Panel.GetPanel(window);
    }

    /// <returns>For a refusal: the fleet sails on as soon as the question is gone.</returns>
    private Action Agreed()
    {
        var asked = question;
        question = null;
        return () =>
        {
            question ??= asked;
            // One with a price waits for the answer, and would only be refused again.
            if (question is { isLiving: true }) question.Close();
        };
    }

    // A question isn't told when the back key closes it, so none is relied on to say that it was cancelled.
    private void WatchQuestion(Event _)
    {
        if (question is { isLiving: false }) Cancel();
    }

    public void Cancel()
    {
        question = null;
        moveAct();
    }
}
