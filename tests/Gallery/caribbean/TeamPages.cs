using Client.boot;
using Client.caribbean.army;
using Client.caribbean.ladder;
using Client.framework;
using Gallery.harbour;
using Harbour.ready;

namespace Gallery.caribbean;

/// <summary>A veteran in the Caribbean who has hired two companies and one of the folk.</summary>
public abstract class TeamPage : HarbourPage
{
    protected void WithTeams(Action then) => LogIn(Ready.Veteran, at: "哈瓦那", then: () =>
    {
        var (guild, hired) = (new ArmyModel(), 0);
        guild.npcWatchDone = (army, _) => army.Skip(1).ToList().ForEach(company => guild.HireNpcArmy(company.id, null));
        guild.armyWatchDone = (army, _, _, _) => guild.HireArmy(army[1].roleid);
        guild.hireDone = _ =>
        {
            if (++hired == 3) then();
        };
        guild.NpcArmyWatch();
        guild.ArmyWatch(1);
    });

    /// <summary>Once the window stands.</summary>
    protected static void Press(params string[] buttons) => Core.delay.SetTimeOut(() =>
    {
        foreach (var path in buttons) Core.uiCanvas.gameObject.GetBelow<Engine.ui.Button>().First(button => button.Object.Path.EndsWith(path)).Clicked!();
    }, .3f);
}

public sealed class ArmyPage : TeamPage
{
    [Case] public void Companies() => WithTeams(Army.Show);

    [Case]
    public void Captains() => WithTeams(static () =>
    {
        Army.Show();
        Press("army/tab/1", "shop/0/tab/1");
    });

    [Case] public void The_own_offer() => WithTeams(static () => ArmySellMe.Show(static _ => { }));

    [Case] public void The_queue() => WithTeams(CaribQueue.Show);
}

public sealed class SiegePage : TeamPage
{
    [Case] public void The_first_pirate() => WithTeams(static () => Proxies.menu.ShowSiege(45));

    [Case]
    public void The_teams_of_the_eighth() => WithTeams(static () =>
        new Client.caribbean.siege.SiegeModel().SiegeWatch(4508, static fleet => Proxies.menu.ShowSiegeQueue(fleet.helperlist, fleet.masterList2)));
}

public sealed class SuppliesPage : TeamPage
{
    [Case]
    public void Running_low() => LogIn(Ready.Veteran, at: "哈瓦那", then: static () =>
    {
        Proxies.carib.UpdateWuzi(64);
        Proxies.menu.ShowWuzi();
    });
}

public sealed class LadderPage : TeamPage
{
    [Case] public void A_match() => WithTeams(Tiant.Show);

    [Case] public void The_diamond_ranks() => WithTeams(TiantiAwardNew.Show);

    [Case]
    public void The_award_of_a_dan() => WithTeams(static () =>
    {
        TiantiAwardNew.Show();
        Press("mainTab/2");
    });

    [Case] public void The_sheet() => WithTeams(TiantiAward.Show);

    [Case] public void Into_the_next_dan() => WithTeams(static () => TiantiDareEndExp.Show(new() { point = 2040, addPoint = 100, dan = 3, rank = 109, oldRank = 113 }));

    [Case] public void A_defeat_in_platinum() => WithTeams(static () => TiantiDareEndExp.Show(new() { point = 3720, addPoint = -20, dan = 4, rank = 33, oldRank = 32 }));
}
