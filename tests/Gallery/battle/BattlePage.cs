/*
 * Shows battles and their ends by pushing sample messages at the client as if a server had sent
 * them. Prepare first fills Proxies with a veteran's data, from which the cases and Crew read. A
 * case then pushes a finished account, or uses After to let further records follow. Accounts and
 * proxies are changed before the push that depends on them.
 */
using Client.boot;
using Client.framework;
using Gallery.harbour;
using Gallery.ui;
using Harbour.ready;
using messages.down;
using Protocol.codes;
using static Gallery.battle.SampleBattle;

namespace Gallery.battle;

/// <summary>A veteran to whom a server tells battles.</summary>
public abstract class BattleStage : ToolkitPage
{
    public override void Prepare(TimeProvider? time)
    {
        base.Prepare(time);
        Proxies.Init(ReadyHarbour.Snapshot(Ready.Veteran));
    }

    /// <summary>
    /// Read from Proxies whenever it is asked for, so a case that changes the fleet has to do so
    /// before it uses Crew.
    /// </summary>
    protected static IEnumerable<CaptainInfo> Crew => Proxies.ship.GetMasterList().Select(static ship => Proxies.captain.GetCaptain(ship.captain)!);

    /// <summary>The fleets stand, and after the curtain the server tells this.</summary>
    protected void After(params object[] records)
    {
        Server.Push(new SampleBattle().Account);
        // The records keep their order by growing delays: the first comes at 1.8, the second at
        // 2.0, the third at 2.2.
        foreach (var (i, record) in records.Index()) Core.delay.SetTimeOut(() => Server.Push(record), 1.8f + i * .2f);
    }
}

public sealed class BattlePage : BattleStage
{
    [Case] public void Every_kind_of_act() => Server.Push(Everything());

    [Case]
    public void A_pirate_in_the_passage()
    {
        // The builder makes a common battle of one ship against one; the lines below change its
        // account into this encounter while it is still unsent.
        var account = new SampleBattle(1, 1).Shot(Far, 1, 1, 0, ShotEffect.Miss).Shot(Near, 1, 1, 2600).Shot(Far, 1, 1, 900).Shot(Near, 1, 1, 1700, skill: 101).Account;
        (account.zone, account.fighter2!.foo, account.fighter2.fooId, account.fighter2.campid) = (ZoneType.ZONE_TYPE_ROAD, 1, 21, 0);
        (account.fighter1!.shiplist[0].id, account.fighter2.shiplist[0].id) = (1, 3);
        Server.Push(account);
    }

    [Case]
    public void Help_comes_and_a_ship_is_tapped()
    {
        Server.Push(new SampleBattle(3, 2).Shot(Far, 1, 1, 2700).Shot(Near, 3, 2, 800).Shot(Far, 2, 2, 1400).Account);
        Core.delay.SetTimeOut(() =>
        {
            Server.Push(new PkJoin { sos = new() { name = Proxies.player.vo.name }, help = new() { name = "漢斯·莫爾" } });
            // Calls the handler itself, without a pointer. The ship has to stand by then, hence
            // the delay: if the path finds nothing, this throws.
            Scenes.Find("fight/ships/near2/deck/ship/face")!.Get<Client.framework.components.Btn2D>()!.mouseDown!();
        }, 1.8f);
    }
}

public sealed class FightEndPage : BattleStage
{
    [Case] public void Won() => After(End(Verdict.Won, Crew, Load(1, 23, 120), Load(2, 32, 84), Thing(3, 2201, 2), Thing(4, 4102, 1)));
    [Case] public void Lost() => After(End(Verdict.Lost, Crew, Load(1, 5, 96), Thing(2, 2101, 3)));
    [Case] public void Drawn() => After(End(Verdict.Drawn, Crew));

    [Case]
    public void Alone_in_the_Caribbean()
    {
        Proxies.player.vo.zone!.sceneid = CampType.CAMP_CARIB;
        Proxies.carib.data = new PlayYuanyang { wuzi = 74, power = 12_330 };
        // Keeps the first entry and needs at least five, or it throws. It has to come before Crew
        // is read for the end.
        Proxies.player.vo.masterList.RemoveRange(1, 4);
        // Twelve loads, from Load(1, 41, 10) to Load(12, 52, 120).
        var end = End(Verdict.Won, Crew, [.. Enumerable.Range(1, 12).Select(static i => Load(i, 40 + i, 10 * i))]);
        end.wuzi = 69;
        After(end);
    }
}

public sealed class FightRobPage : BattleStage
{
    /// <summary>
    /// The update changes a choice that is already open, so it goes second, .2 after the plunder.
    /// </summary>
    [Case]
    public void The_winner_chooses() => After(Plunder(Verdict.Won), new ChooseUpdate
    {
        fighter1 = new() { updateGoods = [Load(3, 23, 120)], updateTreasure = [Thing(19, 2201, 2)] },
        fighter2 = new() { updateGoods = [Load(11, 23, 15)], updateTreasure = [Thing(16, 2201, 0)] },
    });

    [Case] public void The_loser_looks_on() => After(Plunder(Verdict.Lost));
}

public sealed class TeamBattlePage : BattleStage
{
    [Case] public void Five_teams_against_five() => Server.Push(SampleTeams.Everything());

    [Case] public void One_against_one() => Server.Push(new SampleTeams(1).Duel(1, 1, 1, [3], [1, 2], 307).Duel(2, 1, 1, [], [3, 4, 5]).Account);
}
