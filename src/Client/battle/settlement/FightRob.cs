namespace Client.battle.settlement;

/// <summary>The holds of both sides. The winner taps what they take or give back; the loser looks on.</summary>
public sealed class FightRob : Panel
{
    public static void Show() => InitPanel<FightRob>("fightrob", LayerDistance.Lv1);

    private FightRobModel pm = null!;
    private RobGoodsGroup fighter1Goods = null!, fighter2Goods = null!;
    private RobTreasureGroup fighter1Treasure = null!, fighter2Treasure = null!;
    private Countdown timer = null!;

    private static int Win => Proxies.fight.pkEndData?.win ?? Verdict.Lost;
    private static string winStr => C.c("点击图标选取你的战利品({0})");
    private static string loseStr => C.c("等待对方选择战利品({0})");

    protected override void InitFace()
    {
        pm = new FightRobModel(UpdateChoose);
        fighter1Goods = new RobGoodsGroup(Find("goodses1"), Find("goodsesTxt1"), Find("lessGroup"), Find("faceGroup"), ClickGoods);
        fighter2Goods = new RobGoodsGroup(Find("goodses2"), Find("goodsesTxt2"), null, Find("faceGroup"), ClickGoods);
        fighter1Treasure = new RobTreasureGroup(Find("treasure1"), isMy: true, ClickGoods);
        fighter2Treasure = new RobTreasureGroup(Find("treasure2"), isMy: false, ClickGoods);
        _ = new XButton(Find("btn"), C.c("结束"), ClickClose, Find("btnTxt"));
        timer = new Countdown(this, ShowTime, ClickClose);
        SetTitle(C.c("战斗结束"));
        SetVisible(true);
    }

    protected override void OnLive()
    {
        pm.Init();
        var (mine, theirs) = (Proxies.fight.pkEndData?.fighter1 ?? new(), Proxies.fight.pkEndData?.fighter2 ?? new());
        fighter1Goods.InitGoods(mine.updateGoods, mine.masterList.Count);
        fighter2Goods.InitGoods(theirs.updateGoods, theirs.masterList.Count);
        fighter1Treasure.InitTreasure(mine.updateTreasure, mine.treasureNum);
        fighter2Treasure.InitTreasure(theirs.updateTreasure, theirs.treasureNum);
        Find("shengli").Active = Win == Verdict.Won;
        Find("way").TurnOver = Win == Verdict.Won ? 0 : 180;
        timer.Start(Rules.SecondsToPlunder * 1000);
    }

    private void ShowTime(int seconds) => Write("timeTxt", Txt.Format(Win == Verdict.Won ? winStr : loseStr, seconds));

    private void UpdateChoose(down.ChooseInfo mine, down.ChooseInfo theirs)
    {
        // What a loser is left with was not taken, and can't be given back.
        var takes = Win != Verdict.Lost;
        fighter1Goods.Update(mine.updateGoods, takes);
        fighter2Goods.Update(theirs.updateGoods, false);
        fighter1Treasure.Update(mine.updateTreasure, takes);
        fighter2Treasure.Update(theirs.updateTreasure, false);
    }

    private void ClickGoods(BootyIcon icon)
    {
        if (icon.booty is not { } booty) return;
        if (!icon.isMy) pm.GoodsChoose(booty.id);
        else if (icon.canReturn) pm.GoodsUndo(booty.id);
    }

    public override void ClickBlock() { }

    /// <summary>Only the server closes it, for both sides at once.</summary>
    public override void ClickClose()
    {
        if (Win == Verdict.Lost) Alert.ShowNotice(C.c("等待对方选择战利品"));
        else Proxies.fight.ChooseEnd();
    }

    protected override void OnDead()
    {
        timer.Stop();
        pm.Dispose();
        if (!Proxies.fight.isMovingOn && Win != Verdict.Lost) Proxies.fight.ChooseEnd();
    }
}
