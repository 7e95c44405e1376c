using Client.boot;
using Client.data;
using Client.ui.format;
using Harbour;
using Harbour.assets;
using Harbour.ready;
using Protocol;
using Protocol.data;
using Protocol.rules;
using Tests.voyage;

namespace Tests.shipyard;

public sealed class ForgeTests : VoyageTest
{
    private const int Gun = 203, BetterGun = 204, Ram = 2123, Oil = 2201, FineOil = 2202;
    private const string Strengthen = "terms/btn1", Fill = "terms/btn0";

    private static int StrengthOf(int stockId) => Proxies.item.GetItemByStock(stockId)!.strength?.slevel ?? 0;

    /// <summary>The trader's spare gun, at this strength, on the anvil.</summary>
    private static Voyage WithGunAt(int level, Action<Captain>? prepare = null) => Voyage.As(Ready.Trader, prepare: captain =>
    {
        captain.State.itemlist.Find(static stack => stack is { itemsn: Gun, shipid: 0 })!.strength = new() { slevel = level };
        prepare?.Invoke(captain);
    }).Taps("强化").Taps("equip/icon").PicksItem(Gun);

    [Fact]
    public void A_fitted_gun_is_strengthened_until_both_outcomes_were_seen()
    {
        var game = Voyage.As(Ready.Veteran).Taps("强化").Taps("equip/icon").Taps("chooseEquip/tab/1").PicksItem(205).Taps(Fill).Sees("(提升56%)");
        var (ship, endings) = (Proxies.ship.masterList[0], new HashSet<bool>());
        var gun = Proxies.ship.GetShip(ship)!.equipDetail!.pao[0];

        for (var tries = 0; endings.Count < 2; tries++)
        {
            Assert.True(tries < 30);
            var (level, attack, told) = (StrengthOf(gun), Proxies.ship.GetShip(ship)!.attack2[1], game.Told.Count);
            var holds = game.Taps(Strengthen).LastTold<down.Strengthen>().ending == Strengthening.Held;
            game.Sees(holds ? "强化成功" : "强化失败").Plays(2).AgreesWithHarbour();
            endings.Add(holds);

            var lost = game.Get<GameData>().strengthen.Find(level)!.snum_fail;
            Assert.InRange(StrengthOf(gun) - level, holds ? 1 : -lost[1], holds ? 1 : -lost[0]);
            Assert.Equal(holds && level >= 9, game.Told.Skip(told).Any(static it => it.param is down.Fsa { doc: 16 }));
            Assert.Equal(holds, Proxies.ship.GetShip(ship)!.attack2[1] > attack);
        }
        Assert.Equal(0, game.Has(Oil));
    }

    [Fact]
    public void The_weakest_oils_go_in_first_and_come_out_one_by_one()
    {
        var game = WithGunAt(5, static captain => captain.Grant(Award.Item(FineOil, 5))).Sees("70%").Sees("失败时降低0-1层强化");
        var silver = game.Silver;

        game.Taps(Fill).Sees("(提升30%)").Taps("iconGroup/0").Sees("95%").Taps("iconGroup/0").Sees("90%").Taps("iconGroup/0").Sees("88%").Taps(Strengthen);

        var terms = game.Get<GameData>().strengthen.Find(5)!;
        Assert.Equal((1, 5, silver - terms.cost * 98 / 100), (game.Has(Oil), game.Has(FineOil), game.Silver));
    }

    [Fact]
    public void Gold_makes_it_certain_for_those_whose_VIP_level_allows()
    {
        var game = WithGunAt(3).Taps(Fill).Taps("rateToggle");
        var (gold, oil) = (game.Gold, game.Has(Oil));

        game.Taps(Strengthen).Taps("确定").Sees("蓝钢炮+4").Sees("VIP2才能使用此功能").AgreesWithHarbour();

        Assert.Equal((gold - game.Get<GameData>().strengthen.Find(3)!.absolutely_succ, oil), (game.Gold, game.Has(Oil)));
        Assert.False(game.CanTap("terms/tongbao"));
    }

    [Fact]
    public void Certainty_is_free_where_nothing_can_fail()
    {
        var game = WithGunAt(0).Taps("rateToggle");
        var gold = game.Gold;
        game.Taps(Strengthen).Taps("确定").Sees("蓝钢炮+1").AgreesWithHarbour();
        Assert.Equal(gold, game.Gold);
    }

    [Fact]
    public void An_old_gun_sells_for_its_levels_too()
    {
        var game = Voyage.As(Ready.Trader, prepare: static captain =>
            captain.State.itemlist.Find(static stack => stack is { itemsn: Gun, shipid: 0 })!.strength = new() { slevel = 7, sadd = 30 });
        var (silver, shown) = (game.Silver, ProtobufUtils.GetPrice(Proxies.item.itemList.Find(static stack => stack is { itemsn: Gun, shipid: 0 })!));

        game.Taps("仓库").Taps("装备").PicksItem(Gun).Taps("recycleBtn").Taps("okBtn").AgreesWithHarbour();

        Assert.Equal((silver + shown, ItemData.Shown(Gun).price + game.Get<GameData>().supgrade.Take(7).Sum(static step => step.price)), (game.Silver, shown));
    }

    [Fact]
    public void A_piece_at_its_top_is_not_chosen() => Assert.True(WithGunAt(10).Sees("已经强化到顶级").CanTap("chooseEquip/tab/1"));

    [Fact]
    public void The_chooser_reads_the_fleet_before_it_returns_to_its_tab()
    {
        var game = Voyage.As(Ready.Trader).Taps("强化").Taps("equip/icon").Taps("chooseEquip/tab/5").Taps("closeBtn");
        Proxies.ship.UpdateMaster(Proxies.ship.masterList[..2]);

        game.Taps("equip/icon").PicksItem(Gun).Sees("蓝钢炮");
    }

    [Fact]
    public void Two_guns_become_a_better_one_that_keeps_the_strength()
    {
        var game = Voyage.As(Ready.Trader, prepare: static captain =>
        {
            (captain.State.roleLevel, captain.State.money) = (30, 5_000_000);
            // On four ships: the strongest, a middling one and the weakest.
            captain.State.itemlist.RemoveAll(static stack => stack is { itemsn: Gun, shipid: 0 });
            foreach (var gun in captain.State.itemlist.Where(static stack => stack.itemsn == Gun)) gun.itemsn = 202;
            foreach (var (ship, level) in captain.Fleet.Queue.Zip([7, 4, 1, 1]))
            {
                var gun = captain.Depot.Stack(ship.equipDetail!.pao[0]);
                (gun.itemsn, gun.strength) = (Gun, new() { slevel = level });
            }
        });
        game.Taps("强化").Taps("融合").Taps("fuse/tabGroup/1").Taps("qualityBg1/8").Taps("recipe/btn1").Sees("合成材料不足");
        game.IsGiven((Ram, 8)).Sees("4/2").TapsTwice("recipe/btn1").Sees("2/2").AgreesWithHarbour();

        Assert.Equal((4, 5), (game.Stack(Gun).strength!.slevel, game.Has(Ram)));
        Assert.Equal((7, 0), (game.Stack(BetterGun).strength!.slevel, game.Stack(BetterGun).shipid));
        Assert.Equal(game.Get<GameData>().supgrade.Take(7).Sum(static step => step.attack_add), game.Stack(BetterGun).strength!.sadd);
    }

    [Fact]
    public void Oils_that_were_fused_are_not_offered_any_more()
    {
        var game = Voyage.As(Ready.Trader, prepare: static captain =>
            captain.State.itemlist.Find(static stack => stack is { itemsn: Gun, shipid: 0 })!.strength = new() { slevel = 5 });
        game.Taps("强化").Taps("融合").Taps("qualityBg1/0").Taps("recipe/btn1").Taps("recipe/btn1").Taps("qualityBg1/2").Sees("25级可融合");

        game.Taps("strength/tab/0").Taps("equip/icon").PicksItem(Gun).Taps(Fill).Sees("(提升22%)").Taps(Strengthen);
        Assert.Equal((Status.OK, 0), (game.Told.Last(static told => told.cmd == CMD.Strengthen).status, game.Has(Oil)));
    }
}
