using Client.boot;
using Harbour;
using Harbour.assets;
using Harbour.ready;
using Protocol;
using Protocol.codes;
using Protocol.rules;
using Tests.harbour;
using Tests.voyage;
using static Tests.voyage.Voyage;

namespace Tests.fleet;

/// <summary>Which pieces and captains go aboard, and where.</summary>
public sealed class FittingTests : VoyageTest
{
    [Fact]
    public void The_automatic_buttons_never_weaken_a_ship_and_find_nothing_better_the_second_time()
    {
        var (game, chance) = (As(Ready.Veteran), new Random(1));
        var ship = Flagship.shipid;

        for (var i = 0; i < 15; i++)
        {
            game.AtHarbour(captain => Shuffle(captain, ship, chance));
            foreach (var button in (object[])[new up.EquipAll { shipid = ship }, new up.EquipAllCaptain { shipid = ship }])
            {
                var (before, _) = game.Harbours(Look);
                Assert.Equal(Status.OK, game.Asks(button).Status);
                var (after, aboard) = game.Harbours(Look);
                Assert.InRange(after, before, int.MaxValue);
                game.Asks(button);
                Assert.Equal((after, aboard), game.Harbours(Look));
            }
        }

        (int Power, string Aboard) Look(Captain captain)
        {
            var it = captain.Fleet.Ship(ship);
            return (it.power, string.Join(" ", [it.captain, .. it.staff, .. EquipKind.All.SelectMany(kind => kind.Fitted(it))]));
        }
    }

    /// <summary>All pieces, aboard or not, become others of their kind, and anybody may serve on the ship, which is full of cargo.</summary>
    private static void Shuffle(Captain captain, int shipid, Random chance)
    {
        var (state, ship, tables) = (captain.State, captain.Fleet.Ship(shipid), TestTables.Real);
        ship.level = 70;
        ship.cargo = null;
        foreach (var stack in state.itemlist.Where(stack => tables.item.Find(stack.itemsn) is { } item && ItemType.IsEquip(item.type)))
        {
            stack.itemsn = stack.itemsn / 100 * 100 + chance.Next(3, 8);
            stack.strength = Strengthening.At(chance.Next(15), tables.item.Find(stack.itemsn)!, tables.supgrade);
        }
        foreach (var member in state.captainlist.Where(member => member.shipid == shipid)) member.shipid = 0;
        var crew = state.captainlist.Where(static member => member.shipid == 0).OrderBy(_ => chance.Next()).Take(1 + tables.ship.Find(ship.id)!.staff_num).ToList();
        crew.ForEach(member => member.shipid = shipid);
        (ship.captain, ship.staff) = (crew[0].captainid, [.. crew.Skip(1).Select(static member => member.captainid)]);
        captain.Fleet.Refresh();
        ship.cargo = new() { goodsid = 1, num = ship.volume };
    }

    [Fact]
    public void A_swap_leaves_the_row_as_it_was_and_needs_no_room_in_the_depot()
    {
        var game = As(Ready.Trader, prepare: static captain =>
        {
            captain.Fleet.Queue[0].equipDetail!.pao.Add(captain.Depot.Add(201).stockId);
            captain.State.itemlist[^1].shipid = captain.Fleet.Queue[0].shipid;
            captain.State.stockNum -= captain.Depot.FreePlaces;
        });
        var (row, spare) = (Flagship.equipDetail!.pao.ToList(), Proxies.item.GetItemByType(ItemType.typeEquip2, hasShip: false)[0].stockId);
        game.Taps("舰队").Taps("变更装备").Taps("iconGroup1/0").Taps("iconGroup/0").Taps("equipchange/btn").AgreesWithHarbour();
        Assert.Equal([spare, .. row[1..]], Flagship.equipDetail!.pao);

        // One piece may lie above the limit, and no second one.
        game.Taps("btnUnequip").Taps("closeBtn").Taps("iconGroup1/0").Taps("btnUnequip").Sees("当前仓库剩余空间不足").AgreesWithHarbour();
        Assert.Equal(row[1..], Flagship.equipDetail!.pao);
    }

    [Fact]
    public void What_asks_for_a_higher_level_says_so_before_it_is_refused()
    {
        var game = As(Ready.Trader, prepare: static captain => captain.Grant(Award.Item(207)));
        game.Taps("舰队").Taps("变更装备").Taps("iconGroup1/0").Taps("iconGroup/1").Sees("需要船只等级:70");
        Assert.Contains("(+", game.Says("introTxt0"));
    }
}
