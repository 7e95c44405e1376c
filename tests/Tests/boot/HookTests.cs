using Client.boot.patch;

namespace Tests.boot;

/// <summary>What operators' scripts may replace.</summary>
public sealed class HookTests
{
    /// <summary>Classes, each with methods that nobody but a script would miss if they became part of another.</summary>
    private const string Known = """
        Act OnTimer SelectDayTab SelectActTab ActStatusUpdate HintUpdate BossDone FubenDone AwardDone TongbaoDone RankDone MallDone LimiteBossDone
        Act CollectionDone WelfareDone LostWatchDone RebateWatchDone NewbieAwardDone NewbieTongbaoDone NewbieRankDone NewbieRebateWatchDone ShowLimit
        Act ShowNewbie SetActTab SetLimitTab SetNewbieTab SetHightlight ShowIntro ShowLimitIntro ShowNewbieIntro
        ActModel ResultTimedLoginWatch ResultActBossWatch ResultFubenWatch ResultNewbieLoginAward ResultNewbieLoginWatch ResultNewbieRankWatch
        ActModel ResultNewbieRebateAward ResultNewbieRebateWatch ResultNewbieTongbaoAward ResultNewbieTongbaoWatch ResultTimedBossWatch
        ActModel ResultTimedCollectionAward ResultTimedCollectionWatch ResultTimedLoginAward ResultTimedRankWatch ResultTimedRebateAward
        ActModel ResultTimedRebateWatch ResultTimedStarfishWatch ResultTimedTongbaoAward ResultTimedTongbaoWatch ResultTimedWelfareWatch
        ActModel ResultTimedYuanyangLostWatch
        ActProxy ResultActWeekUpdate ResultActUpdate ResultTimedActUpdate ResultNewbieActUpdate ResultTimedWelfareUpdate
        ActRebateUI ClickGetAward AwardDone
        ActSalesUI ClickGuide getAwardCall
        AlertConfirmBig ClickOk ClickEnter
        ArmyModel ResultArmyWatch ResultArmyWatchMe ResultFireArmy ResultGetArmyText ResultHireArmy ResultHireNpcArmy ResultJoinArmy ResultNpcArmyWatch
        ArmyModel ResultQuitArmy ResultRefreshNpcArmy
        ArmySellMe OnEndEdit Click SliderChanged
        CampProfit ChampionDone WathDone WatchCamp UpdatePage PrevHandler NextHandler
        CaptainCarry CaptainUpdate RefreshMain1 CaptainShow ShowTitleAdd ClickOk GetComboEffect GetNumber GetCaptainComboName
        CaptainCarry2 Show0
        CaribExchange UpdateShip ExEnterDone TimeDone UpdateTotal ClickSell ClickRank
        CaribExchangeRank UpdateData UpdatePage PrevHandler NextHandler
        ChooseEquip ClickIcon TabSelected PrevHandler NextHandler SetItems ShowItems OnLive ClickClose
        Depot AutoGoFuben AddStockNum SelectTab ClickUse ClickRecycle ClickResolve PrevHandler NextHandler ClickIconHandler GetItems ShowItems
        Depot RefreshSelectItem ClearSelectItem
        ExitGame EnterDone GetItem GuideBusiness GuideFuben GuideHire GuideTask
        Fight ShowBegin BeginAniDone OnActive Disabled CloseRoot OpenRoot ShowBgm BeginDone ActDone PKEnd
        FightProxy ResultPK ResultPkYY ResultPkEnd ResultChooseEnd ResultShowExpEnd ResultDareEnd ResultSos
        FightYY ShowBegin OnActive Disabled BeginDone ActDone PKEnd
        FightYYUI ClickEnd
        FleetInfo ClickEquip GetEffectTxt OkUp
        FleetModel ResultReplaceShip
        FleetYardShipItem ClickBtn
        LoginPM ResultPlayGame ResultNewbieActUI ResultTimedActUI
        MenuProxy ShowActMenu
        NoticeHelper0 GetFsa
        RoleProxy ResultSceneWatch ResultCaptainBrief ResultShipBrief ResultUserBrief ResultUserBriefYY ResultRob Result
        Setup MusiceChanged SoundChanged HorizonChanged CityToggleChanged HelpToggleChanged ClickReport ClickSignout ClickGuestLogoff1 ClickGuestLogoff
        Setup ClickLogoff
        ShipProxy ResultEquip ResultUnEquip ResultEquipAll ResultEquipAllCaptain ResultUnEquipAll
        Siege UIDone ShowPirate UpdateRank
        Tiant DataDone ShowMembers ClickExit ClickRefresh ClickChallenge ClickRule
        """;

    [Fact]
    public void Scripts_find_the_methods_that_they_replace()
    {
        var names = from line in Known.Split('\n') let words = line.Split(' ') from method in words.Skip(1) select $"{words[0]}.{method}";
        Assert.DoesNotContain(names, static name => Hook.SlotOf(name) is null);
    }
}
