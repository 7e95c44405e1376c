namespace Client.contests.governor;

/// <summary>A port's contest: five places, and the stairs on which their holders fight their way up to the governor.</summary>
public sealed class GovernorCompete : FullScreenView
{
    private const int Rounds = 5;
    private static readonly Color winnerLineColor = Color.Parse("#FFFFFF"), loserLineColor = Color.Parse("#FFFFFF80");

    /// <summary>Null: it hasn't been opened yet.</summary>
    public static GovernorCompete? instance => Existing<GovernorCompete>();

    public static void Show(int cityid) => new CompeteModel().CompeteUI(cityid, ResultStart);

    public static void ResultStart(CompeteModel pm)
    {
        instance?.Close();   // it draws when it comes up
        Open<GovernorCompete>("carib/compete", view => view.pm = pm);
        Panel.CloseLv(LayerDistance.Lv1);
    }

    private CompeteModel pm;
    private GovernorCompeteItem[] itemList;
    private CompeteReplayBtn[] replayBtnList;
    private TimerTxt timeTxt;
    private XButton historyBtn;

    protected override void InitStart()
    {
        itemList = [.. Find("seats").Children.Select((seat, i) => new GovernorCompeteItem(i + 1, seat, ClickJoin, ClickWatch))];
        replayBtnList = [.. Find("replayBtnG").Children.Select(button => new CompeteReplayBtn(button, ClickReplay))];
        timeTxt = new TimerTxt(Find("timeTxt"));
        historyBtn = new XButton(Find("historyBtn"), null, ClickHistory);
        _ = new XButton(Find("bg/closeBtn"), null, Close);
        _ = new XButton(Find("watchBtn"), null, WatchP);
        _ = new XButton(Find("ruleBtn"), null, ClickRule);
    }

    protected override void OnActive()
    {
        Write("startTxt", Txt.Format(C.c("每天{0}开战"), Txt.Format("{0:HH:mm:ss}", YuanyangData.GetYuanyangCompeteTime(pm.data.cityid))));
        pm.refreshCompetitor = RefreshCompetitor;
        pm.showLast = ShowLast;
        base.OnActive();
        timeTxt.ShowLefttime(pm.data.lefttime);
        ShowCurr();
    }

    private void ShowCurr()
    {
        ShowGovernor(pm.data.governor, pm.data.armPercent);
        historyBtn.SetLabel(C.c("查看上轮"));
        RefreshCompetitor();
        Find("replayBtnG").Active = false;
        ShowAct(pm.data.actionlist);
    }

    private void RefreshCompetitor()
    {
        ShowJoined(pm.data.isJoined);
        foreach (var item in itemList) item.Show(pm.GetCompetitor(item.idx), pm.data.isJoined);
    }

    private void ShowLast()
    {
        if (pm.lastData is not { governor: not null } last)
        {
            Alert.ShowNotice(C.c("暂无上一轮"));
            return;
        }
        ShowJoined(last.isJoined);
        foreach (var item in itemList) item.ShowLast(pm.GetLastCompetitor(item.idx));
        ShowGovernor(last.governor, last.armPercent);
        historyBtn.SetLabel(C.c("查看本轮"));
        Find("replayBtnG").Active = true;
        foreach (var (i, button) in replayBtnList.Index()) button.Show(last.actionlist.ElementAtOrDefault(i));
        ShowAct(last.actionlist);
    }

    private void ShowGovernor(down.Competitor? governor, float armPercent)
    {
        Write("pTxt", governor is null ? C.c("无", "person") : Markup.Plain(governor.rolename));
        Write("upTxt", Txt.Format("{0:G7}%", armPercent));
        Find("arrow").Turn = armPercent < 0 ? 180 : 0;
    }

    private void ShowJoined(bool isJoined) =>
        Write("joinTxt", isJoined ? Style.SetColor(C.c("你已参战"), Governor.Green) : Style.SetColor(C.c("你还未参战"), Governor.Red));

    private void ShowAct(List<down.CompeteAct> actionlist)
    {
        for (var round = 1; round <= Rounds; round++)
        {
            var fight = actionlist.FindLast(act => act.round == round);
            ShowLine("l" + round, isThere: fight?.roleid1 != "", hasLost: fight is not null && fight.winRoleid != fight.roleid1);
            ShowLine("r" + round, isThere: fight?.roleid2 != "", hasLost: fight is not null && fight.winRoleid == fight.roleid1);
        }
    }

    private void ShowLine(string name, bool isThere, bool hasLost)
    {
        var line = Find("line/" + name);
        line.Active = isThere;
        foreach (var stroke in line.Children) stroke.Get<Image>()!.Tint = hasLost ? loserLineColor : winnerLineColor;
    }

    private void ClickJoin(int idx, down.Competitor? info) => CompeteJoin.Show(idx, info, pm);

    private void ClickWatch(int idx) => pm.CompeteWatch(idx, static fleet => Proxies.menu.ShowSiegeQueue(fleet.helperlist, fleet.masterList2));

    /// <summary>The governor's fleet.</summary>
    private void WatchP() => ClickWatch(0);

    private static void ClickRule() => AlertTxt.Show(C.c("规则"), TextData.GetTxt(TextData.GOVERNOR_RULE));

    private void ClickReplay(down.CompeteAct act) => Proxies.carib.FightWatchYY(act.fightId, Close);

    private void ClickHistory()
    {
        if (Find("replayBtnG").Active) ShowCurr();
        else pm.CompeteWatchLast();
    }
}
