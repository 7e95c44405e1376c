using Client.boot;
using Client.mainui.roleinfo;
using Gallery.harbour;
using Gallery.ui;
using Harbour.ready;
using Protocol.codes;

namespace Gallery.mainui;

/// <summary>A trader looks at other people's fleets, ships and captains.</summary>
public abstract class CardStage : ToolkitPage
{
    public override void Prepare(TimeProvider? time)
    {
        base.Prepare(time);
        Proxies.Init(ReadyHarbour.Snapshot(Ready.Trader));
    }

    /// <summary>The card of a ready-made captain of the other camp, with cargo in all holds but the second.</summary>
    public static down.SceneWatch Fleet(Ready ready)
    {
        var state = ReadyHarbour.Snapshot(ready, CampType.CAMP_W);
        var ships = state.masterList.ConvertAll(id => state.shiplist.Find(ship => ship.shipid == id)!);
        foreach (var (i, ship) in ships.Index())
        {
            ship.captainDetail = state.captainlist.Find(it => it.captainid == ship.captain);
            ship.staffDetail = state.captainlist.FindAll(it => ship.staff.Contains(it.captainid));
            ship.itemlist = state.itemlist.FindAll(it => it.shipid == ship.shipid);
            ship.cargo = i == 1 ? null : new down.Cargo { goodsid = 1 + 11 * i, num = ship.volume };
        }
        return new down.SceneWatch
        {
            id = 7, name = "卡塔琳娜·索托", server = state.server, campid = state.campid, resid = state.resid, roleLevel = state.roleLevel, shiplist = ships,
            power = Protocol.rules.ShipPower.Of(ships), treasureNum = state.treasureNum, canRob = true,
        };
    }

    public static down.SceneWatch OwnFleet()
    {
        var fleet = Fleet(Ready.Trader);
        (fleet.name, fleet.campid, fleet.canRob) = (Proxies.player.vo.name, Proxies.player.vo.campid, false);
        return fleet;
    }
}

public sealed class RoleInfoPage : CardStage
{
    [Case]
    public void A_rich_prize()
    {
        var fleet = Fleet(Ready.Veteran);
        fleet.treasureNum = 11;
        fleet.treasure = [.. ((int[])[2101, 2401, 205, 6501, 3101, 2112]).Select(static (item, i) => new down.Booty { itemsn = item, count = 1 + i * i })];
        RoleInfo.ResultWatch(fleet);
    }

    [Case] public void The_own_fleet() => RoleInfo.ResultWatch(OwnFleet());

    [Case]
    public void A_friend_calls_for_help()
    {
        var fleet = Fleet(Ready.Newcomer);
        (fleet.campid, fleet.type, fleet.sos) = (CampType.CAMP_N, AOIType.TYPE_FIGHT, SosType.SOSING);
        RoleInfo.ResultWatch(fleet);
    }

    [Case]
    public void Hired_teams_in_the_Caribbean()
    {
        Proxies.player.vo.zone!.sceneid = CampType.CAMP_CARIB;
        var fleet = Fleet(Ready.Veteran);
        fleet.masterList2 = [1, 2, 0, 3];
        fleet.helperlist =
        [
            new() { id = 1, rolename = fleet.name, server = fleet.server, resid = fleet.resid, power = fleet.power },
            new() { id = 2, foo = FooType.TYPE_NPC, fooId = 101, quality = 4, power = 18400, lefttime = 5 * 86400 },
            new() { id = 3, foo = FooType.TYPE_NPC, fooId = 103, quality = 3, power = 9100, lefttime = 7260 },
        ];
        RoleInfo.ResultWatch(fleet);
    }
}

public sealed class MonsterInfoPage : CardStage
{
    [Case] public void A_pirate_of_the_passage() => MonsterInfo.Show(new down.SceneWatch { foo = FooType.TYPE_NPC, fooId = 25, power = 2480 });
}

public sealed class ShipInfoPage : CardStage
{
    [Case] public void A_veterans_flagship() => ShipInfo.Show0(Fleet(Ready.Veteran).shiplist[0]);
    [Case] public void A_first_boat() => ShipInfo.Show0(Fleet(Ready.Newcomer).shiplist[0]);

    [Case]
    public void Its_equipment()
    {
        A_veterans_flagship();
        Client.framework.gui.Panel.GetPanel("shipInfo")!.Find("tabLv2/1").Get<Engine.ui.Button>()!.Clicked!();
    }
}

public sealed class CaptainInfoPage : CardStage
{
    [Case]
    public void From_a_leaderboard()
    {
        var ship = Fleet(Ready.Veteran).shiplist[1];
        CaptainInfo.ResultWatch(new down.CaptainBrief { captainDetail = ship.captainDetail, shipsn = ship.id });
    }

    [Case] public void From_a_ships_card() => CaptainInfo.Show0(Fleet(Ready.Newcomer).shiplist[0].captainDetail);
}

public sealed class ThrowPage : CardStage
{
    [Case] public void Four_of_five_holds_are_full() => Throw.Show(OwnFleet());
}
