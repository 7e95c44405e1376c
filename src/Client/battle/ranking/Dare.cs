namespace Client.battle.ranking;

/// <summary>The ranking match: who is first, whom the player may challenge, yesterday's award and the latest records.</summary>
public sealed class Dare : Panel
{
    private const int FaceSize = 100, RecordsShown = 3, ShareKind = 5;

    public static void Show() => InitPanel<Dare>("dare", LayerDistance.Lv1);

    private readonly DareModel pm = new();
    private List<DareRankItem> rankItems;
    private List<Icon> icons;
    private ShipFace shipFace;
    private XButton awardBtn, watchBtn;
    private XTimer timer;
    private down.DareEnter? data;   // null: no answer has come yet
    private long lastTime;          // when it came, in milliseconds

    protected override void InitFace()
    {
        pm.msgUpdate = UpdateMsg;
        pm.enterDone = EnterDone;
        pm.refreshAward = ShowAwardStatus;
        SetTitle(C.c("排名赛"));
        awardBtn = new XButton(Find("awardBtn"), null, pm.DareAward);
        watchBtn = new XButton(Find("watchBtn"), null, () => pm.FightWatch(data!.peak!.sid));
        _ = new XButton(Find("dareTopBtn"), null, () => pm.Dare(1, isForced: false));
        _ = new XButton(Find("historyBtn"), null, () => DareHistory.Show(data!.text, pm));
        _ = new XButton(Find("rankBtn"), null, DareRank.Show);
        _ = new XButton(Find("awardInfoBtn"), null, () => DareAward.Show(data!.rank));
        new ShareBtn(Find("sharebtn")).SetData(ShareKind, 0);
        rankItems = [.. Find("rankG").Children.Select(row => new DareRankItem(row, info => pm.Dare(info.rank, isForced: false)))];
        icons = [.. Find("iconG").Children.Select(static frame => new Icon(frame, FaceSize, FaceSize))];
        shipFace = new ShipFace(GetChild<Image>("shipPic"));
        timer = new XTimer(Core.mono, 1000, OnTimer);
    }

    protected override void OnLive()
    {
        if (Proxies.fight.dareEndData is { win: Verdict.Won } end) Proxies.ani.ShowDareUp(-1, end.rank);
        Proxies.fight.dareEndData = null;
        pm.Init();
    }

    protected override void OnDead()
    {
        timer.Stop();
        pm.Clear();
    }

    protected override void OnNewDay() => pm.DareEnter();

    private void EnterDone(down.DareEnter answer)
    {
        if (!isLiving) return;
        data = answer;
        data.text = [.. data.text.OrderByDescending(static record => record.time)];
        ShowTop(data.ranklist.FirstOrDefault(), data.peak);

        var award = data.itemlist.ConvertAll(static it => new down.UpdateItem { itemsn = it.id, count = it.num });
        DisStyle.ShowAwardIcons(new AwardIconVo { iconList = icons, items = award });
        ShowAwardStatus(data.awardStatus);
        Write("tipsTxt", Txt.Format(C.c("您昨日排名第{0},可以领取以下奖励"), data.latestRank));
        // Who wasn't ranked yesterday would read of rank 0, above an empty row.
        Find("tipsTxt").Active = data.latestRank > 0;
        Find("noAwardTxt").Active = data.latestRank <= 0;

        RefreshList(data.ranklist);
        RefreshMsg();
        lastTime = XTimer.GetTimer();
        if (!timer.isRunning) timer.Start();
        OnTimer();
        Write("myRankTxt", Txt.Format(C.c("当前排名:{0}"), data.rank));
        SetVisible(true);
    }

    private void ShowTop(down.DareEnter.RankInfo? first, down.Fsa? peak)
    {
        if (first is not null) shipFace.Show(first.shipmax);
        Find("shipPic").Active = first is not null && ShipData.GetShipById(first.shipmax) is not null;
        Write("topPowerTxt", first?.power ?? 0);
        Write("topRoleTxt", first is null ? C.c("无", "person") : Markup.Plain(first.rolename));
        watchBtn.SetActive(peak is not null);
        Write("role2Txt", peak is null ? C.c("无", "person") : DisStyle.GetRoleName(peak.player2?.name ?? ""));
    }

    private void ShowAwardStatus(int status)
    {
        Find("awardStatusTxt").Active = status == AwardStage.Claimed;
        awardBtn.SetActive(status == AwardStage.Due);
    }

    private void RefreshList(List<down.DareEnter.RankInfo> ranklist) => rankItems.Show(ranklist.Skip(1).ToList(), static (row, info) => row.ShowData(info));

    private void RefreshMsg()
    {
        Write("historyTxt", string.Concat(data!.text.Take(RecordsShown).Select(static record => Proxies.notice.GetFsa(record) + "\n")));
        Find("noHistoryTxt").Active = data.text.Count == 0;
    }

    private void UpdateMsg(down.DareMsgUpdate push)
    {
        if (data is null || push.text is null) return;
        data.text.Insert(0, push.text);
        RefreshMsg();
    }

    private void OnTimer()
    {
        var left = data!.lefttime - (int)((XTimer.GetTimer() - lastTime) / 1000);
        if (left <= 0) timer.Stop();
        Write("cdTxt", left > 0 ? Txt.Format(C.c("距离下次挑战时间 {0}"), TimeFormatter.hhmmss(left)) : "");
    }
}
