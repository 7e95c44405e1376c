using Client.boot;
using Client.framework;
using Client.framework.gui;
using Gallery.harbour;
using Harbour.assets;
using Harbour.quests.activities.week;
using Harbour.ready;
using Protocol.codes;

namespace Gallery.quests;

/// <summary>The menu of the activities, and each of their views. What doesn't run in this week is shown as next week's.</summary>
public sealed class ActivityPage : HarbourPage
{
    [Case] public void Menu() => Open(static () => Proxies.menu.ShowActMenu(-1, -1));
    [Case] public void Boss() => OpenToday(0);
    [Case] public void Trade() => OpenToday(1);
    [Case] public void Voyage() => OpenToday(2);
    [Case] public void Log_in() => OpenTimed(ActType.Login);
    [Case] public void Tiers() => OpenNewbie(ActType.CostMulti);
    [Case] public void Ranking_match() => OpenTimed(ActType.RankByMatch);
    [Case] public void Best_captain() => OpenNewbie(ActType.RankByCaptain);
    [Case] public void Profit() => OpenNewbie(ActType.RankByProfit);
    [Case] public void Starfish() => OpenTimed(ActType.Starfish);
    [Case] public void Wanted_boss() => OpenTimed(ActType.WantedBoss);
    [Case] public void Welfare() => OpenTimed(ActType.Welfare);
    [Case] public void Collection() => OpenTimed(ActType.Collection);
    [Case] public void Lost_treasure() => OpenTimed(ActType.LostTreasure);
    [Case] public void Rebate() => OpenNewbie(ActType.TopupRebate);

    private void OpenTimed(int type) => Open(() => Proxies.menu.ShowLimitAct(Proxies.act.timedActData!.actlist.First(act => act.type == type).id));

    private void OpenNewbie(int type) => Open(() => Proxies.menu.ShowNewbieAct(Proxies.act.newbieActData!.actlist.First(act => act.type == type).id));

    private void OpenToday(int tab) => Open(() =>
    {
        Proxies.menu.ShowWeekAct();
        Core.delay.SetTimeOut(() => Panel.GetPanel("actWeek")!.Find("tabs/view/content/tab").Children[tab].Get<Engine.ui.Button>()!.Clicked!(), .3f);
    });

    /// <summary>For a trader who has bought and spent some gold, and hunted the boss.</summary>
    private void Open(Action show)
    {
        var roleid = Home.NewCaptain(Ready.Trader);
        Home.With(roleid, captain =>
        {
            captain.Grant(new Award { BoughtGold = 680 });
            captain.Pay(Price.Gold(420));
            var bounties = Home.Get<Bounties>();
            foreach (var damage in (int[])[640, 710]) bounties.Strike(captain, bounties.OfTheDay!, damage, hull: 1000);
        });
        LogIn(roleid, () => Core.CallLater(show));
    }
}
