namespace Client.battle.settlement;

/// <summary>How the battle ended: what each captain has learnt, and what was won or lost. It closes by itself.</summary>
public sealed class FightEndExp : Panel
{
    public static void Show()
    {
        if (Proxies.fight.pkEndData is not null) InitPanel<FightEndExp>("fightend", LayerDistance.Lv1);
    }

    private const int TIME = 2000, CARIB_TIME = 10000;
    private const float spNum = 112;

    private static readonly string[] CaptainGroups = ["itembg", "itemIconGroup", "faceGroup", "itemTxts"];

    private FightEndExpItem[] itemList = [];
    private IconStrip<Icon> iconList = null!;
    private FightEndWuziUI wuzi = null!;
    private XButton baoBtn = null!;
    private Countdown timer = null!;
    private bool hasReported;

    protected override void InitFace()
    {
        itemList = [.. Find("itemTxts").Children.Select((row, i) => new FightEndExpItem(row, Find($"itembg/{i}"), Find($"itemIconGroup/{i}"), Find("faceGroup")))];
        iconList = new(Find("treasure"), spNum, static parts => new Icon(parts.Frame, 92, 92, parts.Caption, parts.Faces, parts.Front));
        wuzi = new FightEndWuziUI(Find("wuzi"));
        baoBtn = new XButton(Find("btn"), "", Bao, Find("btnTxt"));
        timer = new Countdown(this, ShowTime, ClickClose);
        SetVisible(true);
    }

    protected override void OnLive()
    {
        wuzi.Refresh();
        Log.C("FIGHT_END_EXP");
        baoBtn.SetActive(true);
        baoBtn.SetLabel(C.c("发送战报"));
        var plunder = Proxies.fight.chooseEndData;
        if (Proxies.fight.pkEndData is not { } end)
        {
            CloseLv(LayerDistance.Lv1);
            return;
        }
        SetTitle(C.c(end.win switch { Verdict.Won => "胜利", Verdict.Drawn => "平局", _ => "失败" }));
        Write("title", C.c(end.win is Verdict.Won or Verdict.Drawn ? "战利品" : "损失"));
        timer.Start(Proxies.player.InCarib() ? CARIB_TIME : TIME);
        ShowCaptains(plunder?.updateCaptain ?? end.updateCaptain);
        ShowBooty([.. plunder?.updateGoods ?? [], .. plunder?.updateTreasure ?? [], .. end.bootyItem]);
    }

    // The player's own records are still those from before the battle.
    private void ShowCaptains(List<down.CaptainInfo> after)
    {
        var before = Proxies.ship.GetMasterList().Where(static ship => ship.captain != 0).Select(static ship => Proxies.captain.GetCaptain(ship.captain))
            .OfType<down.CaptainInfo>().Take(itemList.Length).ToList();
        foreach (var (i, item) in itemList.Index())
        {
            item.SetActive(i < before.Count);
            if (i >= before.Count) continue;
            var now = after.Find(captain => captain.captainid == before[i].captainid);
            item.Show(before[i], now is null ? 0 : Gained(before[i], now), now is { upgradeLimited: true });
        }

        // Fewer than five stand in the middle.
        var step = itemList[1].transform.Position.X - itemList[0].transform.Position.X;
        foreach (var group in CaptainGroups) Find(group).Position = Find(group).Position with { X = (itemList.Length - before.Count) * step / 2 };
    }

    /// <summary>The server leaves out what the levels took that were passed through.</summary>
    private static int Gained(down.CaptainInfo old, down.CaptainInfo now) =>
        now.addexp + LvData.levelList.Where(row => row.level > old.level && row.level < now.level).Sum(static row => row.captain_exp);

    private void ShowBooty(List<down.Booty> booty)
    {
        foreach (var (icon, piece) in iconList.Show(booty.Count).Zip(booty)) icon.ShowBooty(piece);
    }

    private void ShowTime(int seconds) => Write("timeTxt", Txt.Format(C.c("{0}秒后自动关闭"), seconds));

    private void Bao()
    {
        Proxies.fight.Bao();
        baoBtn.transform.Active = false;
        baoBtn.SetLabel(C.c("已发送"));
    }

    public override void ClickBlock() { }

    /// <summary>It only steps aside: the server's answer closes it for good.</summary>
    public override void ClickClose()
    {
        Report();
        if (Proxies.fight.IsInFight) Object.Active = false;
        else Close();
    }

    protected override void OnDead()
    {
        timer.Stop();
        if (!Proxies.fight.isMovingOn) Report();
        hasReported = false;
    }

    private void Report()
    {
        if (!hasReported) Proxies.fight.ShowExpEnd();
        hasReported = true;
    }
}
