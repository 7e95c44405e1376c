using Client.boot;
using Harbour;
using Harbour.assets;
using Harbour.ready;
using Harbour.world;
using Harbour.world.market;
using Protocol;
using Protocol.codes;
using Tests.harbour;
using Tests.voyage;
using static Tests.voyage.Voyage;

namespace Tests.fleet;

/// <summary>What the harbour refuses, and what skills do at the market.</summary>
public sealed class FleetRulesTests : VoyageTest
{
    /// <summary>Each makes a trader ready for its refusal, and gives the request.</summary>
    private static readonly Dictionary<string, (int Status, Func<Captain, object> Ask)> Refusals = new()
    {
        ["an empty queue"] = (32, static _ => new up.ReplaceShip()),
        ["a ship twice in the queue"] = (1, static _ => new up.ReplaceShip { masterList = [1, 1] }),
        ["a foreign ship in the queue"] = (38, static _ => new up.ReplaceShip { masterList = [1, 77] }),
        ["a loaded ship laid up"] = (124, static it => Loaded(it, new up.ReplaceShip { masterList = [2] })),
        ["a piece of another ship"] = (28, static it => new up.Equip { shipid = 1, stockId = it.State.itemlist.First(static s => s.shipid == 2).stockId }),
        ["a piece above the ship's level"] = (57, static it => new up.Equip { shipid = 5, stockId = it.Depot.Add(207).stockId }),
        ["a second figurehead on a boat"] = (186, static it => new up.Equip { shipid = Boat(it), stockId = it.Depot.Add(101).stockId }),
        ["a captain of another ship"] = (1, static it => new up.Equip { shipid = 5, captainid = 1 }),
        ["the cabin of a full hold"] = (125, static it => Loaded(it, new up.Unequip { shipid = 1, stockId = it.Fleet.Ship(1).equipDetail!.cang[0] })),
        ["everything off a full hold"] = (125, static it => Loaded(it, new up.UnequipAll { shipid = 1 })),
        ["a captain whose combo holds the cargo"] = (126, static it => Loaded(it, new up.Unequip { shipid = 1, captainid = Stevedore(it) })),
        ["the same one dismissed"] = (126, static it => Loaded(it, new up.Fire { captainid = Stevedore(it) })),
        ["a piece into a full depot"] = (191, static it => new up.UnequipAll { shipid = (it.State.stockNum = 1) }),
        ["gold for a ship at its cap"] = (39, static _ => new up.Upgrade { shipid = 4 }),
        ["a stack named twice"] = (1, static it => new up.UseShipExp { stocklist = [Named(it, 6501), Named(it, 6501)] }),
        ["more cards than there are"] = (28, static it => new up.UseShipExp { stocklist = [Named(it, 6501, 11)] }),
        ["ship cards for captains"] = (28, static it => new up.UseCaptainExp { stocklist = [Named(it, 6501)] }),
        ["a captain not on offer"] = (43, static _ => new up.Hire { pubid = 135 }),
        ["a captain without a berth"] = (44, static it => new up.Hire { pubid = it.State.pubid[it.State.captainMax = 1] }),
        ["an exchange without gifts"] = (28, static _ => new up.CaptainCombo { id = 135 }),
        ["an exchange for one's own"] = (122, static it => new up.CaptainCombo { id = it.Crew.Hire(135).id }),
        ["refreshes when all five stars serve"] = (108, static it => Everybody(it, stars: 5, new up.AutoRefreshPub { quality = 5, count = 30 })),
        ["a paid refresh when everybody serves"] = (108, static it => Everybody(it, stars: 1, new up.RefreshPub())),
        ["the player dismissed"] = (45, static _ => new up.Fire { captainid = 1 }),
        ["an excitation of three stars"] = (1, static _ => new up.CaptainExcite { captainid = 1, type = 1 }),
        ["re-training at level 1"] = (46, static it => new up.CaptainDemote { captainid = it.Crew.Hire(135).captainid }),
        ["a sixth star"] = (49, static it => new up.UpStar { captainid = it.Crew.Hire(135).captainid }),
        ["a trade skill as a main one"] = (50, static it => Study(it, 1, 3131)),
        ["a skill that is known"] = (50, static it => Study(it, Knowing(it, 1002), 3110)),
        ["a book above the level"] = (51, static it => Study(it, it.Crew.Hire(135).captainid, 3120)),
        ["a fourth skill of three stars"] = (52, static it => Study(it, Knowing(it, 201, 301, 401), 3110)),
        ["everybody's first skill given up"] = (53, static _ => new up.Annul { captainid = 1, kungfuid = 101 }),
        ["a thing without a price"] = (20, static _ => new up.BuyDirect { itemlist = [new() { id = 9999, num = 1 }] }),
        ["a huge purchase"] = (18, static _ => new up.BuyDirect { itemlist = [new() { id = 2401, num = int.MaxValue }] }),
    };

    [Fact]
    public void What_is_refused_changes_nothing()
    {
        var game = As(Ready.Trader);
        var faults = new List<string>();
        foreach (var (name, (status, make)) in Refusals)
        {
            var ask = new object();
            game.LogsOut().LogsIn(game.Home.NewCaptain(Ready.Trader)).AtHarbour(captain => ask = make(captain));
            var before = game.Harbours(Everything);
            var answer = game.Asks(ask);
            var after = game.Harbours(Everything);
            if (answer.Status != status || before != after) faults.Add($"{name}: {answer.Status}{(before == after ? "" : ", and the state has changed")}");
        }
        Assert.Empty(faults);

        static string Everything(Captain captain) => Convert.ToBase64String(Records.Encode(captain.Seen));
    }

    [Fact]
    public void In_the_passage_the_queue_stays_as_it_is()
    {
        var game = As(Ready.Trader).EntersPassage();
        Assert.Equal(Status.Busy, game.Asks(new up.ReplaceShip { masterList = [1] }).Status);
    }

    [Fact]
    public void In_a_battle_ships_and_captains_stay_as_they_are()
    {
        var game = As(Ready.Trader);
        game.AtHarbour(captain =>
        {
            var rival = game.Get<Harbour.folk.CaptainDirectory>().Folk(captain.Realm).First();
            game.Get<Harbour.battle.Battles>().Begin(captain, Harbour.battle.Encounter.With(rival));
        });
        object[] asks =
        [
            new up.ReplaceShip { masterList = [1] }, new up.UnequipAll { shipid = 1 }, new up.Upgrade { shipid = 5 }, new up.RefreshPub(),
            new up.CaptainDemote { captainid = 1 }, new up.Annul { captainid = 1 }, new up.Compose { id = 1, count = 1 },
        ];
        Assert.All(asks, ask => Assert.Equal(Status.Busy, game.Asks(ask).Status));
    }

    [Fact]
    public void At_sea_a_new_speed_waits_for_the_next_scene()
    {
        var game = As(Ready.Trader).PutsToSea();
        int Speed() => game.Harbours(captain => game.Get<Harbour.world.sea.Helm>().CourseOf(captain).Speed);
        var (sailed, ships) = (Speed(), Proxies.ship.GetSpeed());
        game.Taps("舰队").Taps("全部卸下").Taps("closeBtn");
        Assert.True(Proxies.ship.GetSpeed() < ships && Speed() == sailed);
        game.SailsTo("但泽").PutsToSea();
        Assert.True(Speed() < sailed);
    }

    /// <summary>A vice captain knows each skill so many times that it is as good as certain.</summary>
    [Fact]
    public void Trade_skills_spare_the_stock_supply_another_port_and_add_to_a_sale()
    {
        var game = As(Ready.Trader, prepare: static captain =>
        {
            var vice = captain.Crew.Member(captain.Fleet.Ship(1).staff[0]);
            vice.kungfulist2 = [.. ((int[])[3107, 3207, 3307, 3407, 3507]).SelectMany(static skill => Enumerable.Repeat(skill, 60))];
            vice.capacity = CapacityType.LEGEND;
        });
        game.Taps("btn1");
        var (offer, silver) = (game.LastTold<down.ExEnter>().buyList[0], game.Silver);
        game.Buys().Sees("船长技能节省").Taps("closeBtn");
        var bought = game.LastTold<down.ExBuy>();
        var cost = offer.price * bought.updateShip[0].cargo!.num;
        Assert.Equal((offer.num, cost / 10, cost - cost / 10), (bought.updateBuy[0].num, bought.saving, silver - game.Silver));
        var supplied = game.Told.Select(static it => it.param).OfType<down.Fsa>().First(static it => it.doc == 96).goodslist[0].id;
        var port = Client.data.CityData.GetCityByGoods(supplied);
        var surplus = game.Harbours(captain => game.Get<Stalls>().Rows(captain, port).Single(row => row.goodsid == supplied));
        Assert.True(surplus.num > game.Get<TradeTables>().Goods.Find(supplied)!.stock);
        Assert.Equal(.9 * game.Get<Trade>().Price(supplied, port, game.Time.GetUtcNow()), surplus.price, 1.0);

        var permits = Proxies.player.vo.snum;
        game.ArrivesAt("伦敦").Taps("btn1").Taps("sellBtn").AgreesWithHarbour();
        var found = game.Told.Select(static it => it.param).OfType<down.Fsa>().Where(static it => it.doc == 96).Select(static it => it.goodslist[0].id);
        Assert.Contains(game.LastTold<down.ArriveNow>().tipsBuyGoods, found);
        Assert.Equal(permits, Proxies.player.vo.snum);    // the one that was taken, and no other
        Assert.True(game.LastTold<down.ExSell>() is { kungfuProfit: > 0, updateItem.Count: > 0 });
        var find = game.Told.Select(static it => it.param).OfType<down.Fsa>().First(static it => it.doc == NoticeDoc.SkillFound);
        var finder = Proxies.captain.captainlist.Find(static member => member.capacity == CapacityType.LEGEND)!;
        Assert.Contains(Client.data.CaptainData.GetCapacity(finder.id, CapacityType.LEGEND)!.up_name, Proxies.notice.GetFsa(find));   // the name that was earned
    }

    [Fact]
    public void Every_skill_book_drops_on_some_voyage()
    {
        var tables = TestTables.Real;
        var drops = tables.fuben.SelectMany(static voyage => voyage.lost.Where(row => row.num <= voyage.pass_boss.Count)).Select(static row => row.id);
        Assert.Empty(tables.item.Where(static item => item.kungfuid != 0).Select(static book => book.id).Except(drops));
    }

    private static object Loaded(Captain captain, object ask)
    {
        captain.Fleet.Refresh();
        captain.Fleet.Ship(1).cargo = new() { goodsid = 1, num = captain.Fleet.Ship(1).volume };
        return ask;
    }

    private static int Boat(Captain captain)
    {
        var boat = captain.Fleet.Launch(1);
        boat.equipDetail!.xiang.Add(captain.Depot.Add(101).stockId);
        captain.State.itemlist[^1].shipid = boat.shipid;
        return boat.shipid;
    }

    /// <summary>The flagship gets a combo that enlarges the hold.</summary>
    private static int Stevedore(Captain captain)
    {
        var ship = captain.Fleet.Ship(1);
        foreach (var member in captain.State.captainlist.Where(static it => it.shipid == 1)) member.shipid = 0;
        var crew = TestTables.Real.captain_combo.First(static combo => combo.volume_add > 0).captain.ConvertAll(captain.Crew.Hire);
        crew.ForEach(static member => member.shipid = 1);
        (ship.captain, ship.staff) = (crew[0].captainid, [crew[1].captainid]);
        return ship.captain;
    }

    /// <summary>All of these stars or more serve, and no refresh is free.</summary>
    private static object Everybody(Captain captain, int stars, object ask)
    {
        (captain.State.captainMax, captain.State.pubnum) = (999, 0);
        foreach (var row in TestTables.Real.commando.Where(row => row.quality >= stars)) captain.Crew.Hire(row.id);
        return ask;
    }

    private static int Knowing(Captain captain, params int[] skills)
    {
        captain.Crew.Member(1).kungfulist.AddRange(skills);
        return 1;
    }

    private static up.Study Study(Captain captain, int member, int book)
    {
        captain.Grant(Award.Item(book));
        return new() { captainid = member, stocklist = [Named(captain, book)] };
    }

    private static up.IdNum Named(Captain captain, int item, int count = 1) => new() { id = captain.State.itemlist.First(it => it.itemsn == item).stockId, num = count };
}
