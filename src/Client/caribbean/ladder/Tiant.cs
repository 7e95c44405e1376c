using Client.battle.teams;
using Engine.input;

namespace Client.caribbean.ladder;

/// <summary>The ladder: the player's teams and those of the opponent whom the server has chosen. Each time it comes up it asks anew, so also after a match.</summary>
[Patchable]
public sealed class Tiant : FullScreenView
{
    public static void Show() => RegionOnly.Open(static () =>
    {
        Open<Tiant>("carib/tianti");
        Panel.CloseLv(LayerDistance.Lv1);
    });

    private const int AwardSize = 128;

    private TiantiModel pm = null!;
    private MoneyLabel money = null!;
    private Icon awardIcon = null!;
    private TiantiRoleItem leftRole = null!, rightRole = null!;
    private TiantiRankFace leftRank = null!, rightRank = null!;
    private TiantiMemberItem[] leftItems = [], rightItems = [];

    protected override void InitStart()
    {
        pm = new TiantiModel(DataDone);
        _ = new XButton(Find("bg/closeBtn"), null, ClickExit);
        _ = new XButton(Find("refreshBtn"), null, ClickRefresh);
        _ = new XButton(Find("fightBtn"), null, ClickChallenge);
        _ = new XButton(Find("ruleBtn"), null, ClickRule);
        new MoneyLabel(Find("refreshM")).ShowTongbao(VariableData.TiantiChangeCost());
        money = new MoneyLabel(Find("money"));
        awardIcon = new Icon(Find("awardIcon"), AwardSize, AwardSize);
        leftRole = new(Find("left"));
        rightRole = new(Find("right"));
        leftRank = new(Find("left/rank"), Find("left/rankTxt"));
        rightRank = new(Find("right/rank"), Find("right/rankTxt"));
        leftItems = Members("lefthead");
        rightItems = Members("righthead");
        money.SetActive(false);
        rightRole.SetActive(false);
    }

    private TiantiMemberItem[] Members(string group) => [.. Find(group).Children.Select(static slot => new TiantiMemberItem(slot))];

    protected override void OnActive()
    {
        base.OnActive();
        pm.TiantiUI();
        var player = Proxies.player.vo;
        var region = Proxies.carib.data;
        leftRole.Show(player.name, player.server, player.titleId, Proxies.ship.GetHighestShip()?.id ?? 0, Proxies.carib.GetMaxPower());
        ShowMembers(leftItems, region?.masterList2 ?? [], region?.helperlist ?? []);
    }

    /// <summary>The day's free matches have come.</summary>
    protected override void OnNewDay() => pm.TiantiUI();

    private void DataDone(down.TiantiUI data)
    {
        leftRank.ShowRank(data.dan, data.rank);
        rightRank.ShowRank(data.objDan, data.objRank);
        money.SetActive(MustPay(data));
        money.ShowTongbao(data.tiantiTongbao);
        Write("fightCostTxt", MustPay(data) ? ""
            : data.freeTiantinum > 0 ? Txt.Format(C.c("免费次数:{0}"), data.freeTiantinum) : Txt.Format(C.c("挑战卡:{0}"), data.tiantiCardnum));

        SecondClick.Spare(Find("refreshBtn"));   // it would pay to send away an opponent whom nobody has seen yet
        var opponent = data.objPlayer ?? new();
        rightRole.Show(opponent.name, opponent.server, opponent.titleId, data.objShipresid, opponent.power);
        ShowMembers(rightItems, data.objMasterList2, data.objHelperlist);
        awardIcon.ShowNone();
        if (data.winItem is [var prize, ..]) awardIcon.ShowData(new down.UpdateItem { itemsn = prize.id });
        Write("matchTxt", data.lastPlayer is not { } last ? ""
            : Txt.Format(C.c("上场对手：{0}({1})"), DisStyle.GetRoleName(last.name, last.server), C.c(data.lastWin == Verdict.Won ? "胜利" : "失败")));
    }

    private static void ShowMembers(TiantiMemberItem[] items, List<int> masterList, List<down.YuanyangTeam> teams)
    {
        foreach (var (slot, item) in items.Index()) item.Show(TeamLook.In(masterList, teams, slot));
    }

    private static bool MustPay(down.TiantiUI data) => data is { freeTiantinum: 0, tiantiCardnum: 0 };

    private void ClickExit() => Close();
    private void ClickRefresh() => pm.TiantiChange();
    private static void ClickRule() => TiantiAwardNew.Show();

    private void ClickChallenge()
    {
        if (pm.data is not { } data) return;
        if (!MustPay(data)) pm.TiantiDare();
        else
            MoneyAlert.Show(Txt.Format(C.c("今日挑战次数和挑战卡已用尽，本次挑战需要消耗{0}金币，确定继续挑战吗"), data.tiantiTongbao),
                pm.TiantiDare, null, null, data.tiantiTongbao, CurrencyType.TYPE_TONGBAO);
    }
}
