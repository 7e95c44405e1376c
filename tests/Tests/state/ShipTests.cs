using Client.boot;
using Client.data;
using Client.state;
using Client.state.events;
using Protocol;
using Tests.ui;

namespace Tests.state;

public sealed class ShipTests : StateTest
{
    private static ShipProxy ships => Proxies.ship;
    private int done;

    private string Order => string.Join(' ', Player.shiplist.Select(it => it.shipid));
    private string Berths => string.Join(' ', Player.captainlist.Select(it => it.shipid));

    [Fact]
    public void Owned_types_open_what_follows_them_and_their_line()
    {
        Assert.Equal([3, 2, 5, 1], ships.openShipList);
        ships.AddShip(Ship(14, type: 3));
        Assert.Equal([3, 2, 5, 1, 4], ships.openShipList);
        Assert.Equal("14 11 12 13", Order);
    }

    [Fact]
    public void Pushed_ships_keep_their_places_and_are_told_once()
    {
        Listen(ships, ShipEvent.SHIP_ADDED);
        var renewed = Ship(11);
        ships.AddShipList([Ship(14), renewed]);
        Assert.Equal(("11 12 13 14", 1), (Order, Told.Count));
        Assert.Same(renewed, ships.GetShip(11));
    }

    [Fact]
    public void A_partial_update_sums_the_lower_attacks_in_place_and_a_whole_one_both_in_a_new_record()
    {
        down.UpdateShip Risen(int shipid, int exp) => new() { shipid = shipid, level = 2, life = 100, attack = [22, 33], defense = 5, addexp = exp };
        var partial = ships.UpdateShips([Risen(11, exp: 70), Risen(12, exp: 40)]);
        Assert.Equal((20, 4, 0, 70, "11 12 13"), (partial.addLife, partial.addAck, partial.addDef, partial.addExp, Order));
        Assert.Equal(2, ships.GetShip(12)!.level);

        var whole = ships.RefreshShip(Ship(11));
        Assert.Equal((-10, -5, "12 13 11"), (whole.addLife, whole.addAck, Order));
    }

    [Fact]
    public void The_fleet_is_those_of_its_ships_that_exist()
    {
        (ships.GetShip(11)!.speed, ships.GetShip(11)!.lifemax2, ships.GetShip(12)!.lifemax2) = (11, 4, 4);
        ships.GetShip(13)!.cargo = new() { goodsid = 1, num = 3 };
        ships.UpdateMaster([12, 99, 11]);
        Assert.Equal((10, 11, 1, false), (ships.GetSpeed(), ships.GetHighestShip()!.shipid, ships.GetPower(), ships.HasCargo()));

        ships.Init([], []);
        Assert.Equal((0, null, 0, 0), (ships.GetSpeed(), ships.GetHighestShip(), ships.GetPower(), ships.GetMaxGrade()));
    }

    [Fact]
    public void Automatic_equipment_sends_the_former_crew_ashore_and_taking_off_shows_no_award()
    {
        (ships.GetShip(11)!.captain, ships.GetShip(11)!.staff, Player.captainlist[0].shipid, Player.captainlist[1].shipid) = (21, [22], 11, 11);
        var manned = Ship(11);
        (manned.captain, manned.staff, manned.defense) = (22, [23, 0], 8);
        Server.With(new down.EquipAll { updateShip = manned });
        Server.With(new down.UnequipAll { updateShip = Ship(11), idleCaptainlist = [22, 23], updateItem = [Stack(3, Samples.Cannon, 3)] });

        ships.EquipAll(11, () => done++);
        Play(.2);
        Assert.Equal("0 11 11", Berths);
        ships.UnequipAll(11, () => done++);
        Play(.2);
        Assert.Equal(("0 0 0", 2), (Berths, done));
        Assert.Equal(["防御+3"], Chat);
    }

    [Fact]
    public void A_swap_asks_twice_at_once_and_is_done_when_the_new_piece_is_aboard()
    {
        ships.EquipChange(11, () => done++, stockid: 2, newid: 3);
        Play(.2);
        Assert.Equal([CMD.Unequip, CMD.Equip], Asked);
        Server.Answer(new down.Unequip());
        Play(.2);
        Assert.Equal(0, done);
        Server.Answer(new down.Equip());
        Play(.2);
        Assert.Equal(1, done);
    }

    [Fact]
    public void Sets_count_each_piece_once_and_take_percentages_of_the_flat_gains()
    {
        var ship = ships.GetShip(11)!;
        Proxies.item.UpdateItems([Stack(3, Samples.Cannon, 1, shipid: 11)]);
        Assert.Equal([25, 35], ships.GetShipLv3(ship).attack);

        Proxies.item.UpdateItems([Stack(4, Samples.Sail, 1, shipid: 11)]);
        Assert.Equal([25, 35], ships.GetShipLv2(ship).attack);
        Assert.Equal([27, 39], ships.GetShipLv3(ship).attack);   // halves go to the even neighbour
        Assert.Equal([20, 30], ship.attack);
        Assert.Equal((3, 0), (ships.GetLegendaryEquipNum(ship), ships.GetGoldEquipNum(ship)));
    }

    [Theory]
    [InlineData(0, 90)]
    [InlineData(21, 92)]
    public void The_main_captains_stars_count_if_there_is_one(int captain, int life)
    {
        var effect = ItemData.GetTzEffect(1)!;
        (effect.type, effect.param) = (7, [new() { name = "life", value = 50 }]);
        ships.GetShip(11)!.captain = captain;
        Assert.Equal(life, ships.GetShipLv3(ships.GetShip(11)!).life);
    }

    [Theory]
    [InlineData(12, 1, 14)]
    [InlineData(12, 0, 21)]
    [InlineData(10, 1, 0)]
    public void Raising_a_ship_costs_the_time_that_it_would_idle(int level, int vip, int gold)
    {
        LvData.InitData([new() { level = 4, ex_add = 10 }, new() { level = 10, exp = 80 }, new() { level = 11, exp = 100 }, new() { level = 12, exp = 150 }], []);
        VipData.InitData([new() { level = 1, hang_exp = 50 }]);
        VariableData.InitData([new() { name = "hang_interval", value = 600 }, new() { name = "cost_time", value = 600 }]);
        Assert.Equal(gold, ships.GetShipUpPrice(playerLv: 4, currExp: 40, currLv: 10, level, vip));
    }
}
