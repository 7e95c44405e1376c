using Harbour;
using Harbour.ready;
using Harbour.world;
using Harbour.world.market;
using Protocol.codes;
using Protocol;
using Tests.voyage;

namespace Tests.world.trade;

/// <summary>What the harbour allows in trade, whatever a client asks.</summary>
public sealed class MarketRulesTests : VoyageTest
{
    private const int Bremen = 2, London = 13, Constantinople = 21;

    /// <summary>The first two goods of Bremen, and London's first.</summary>
    private const int First = 15, Second = 14, Coconuts = 60;

    private static void Load(Captain captain, int goods, int ship = 0) => captain.Fleet.Queue[ship].cargo = new() { goodsid = goods, num = 5 };

    private static up.ExUnlock Unlock(int goods, int currency = CurrencyType.TYPE_MONEY) => new() { goodsid = goods, currency = currency };

    private static readonly Dictionary<string, (Action<Captain> Prepare, object Ask, int Status)> Refusals = new()
    {
        ["another port's market"] = (static _ => { }, new up.ExEnter { cityid = London }, Status.WrongPlace),
        ["buying at sea"] = (static it => it.State.zone!.type = ZoneType.ZONE_TYPE_SEA, new up.ExBuy { goodsid = First }, Status.WrongPlace),
        ["buying foreign goods"] = (static _ => { }, new up.ExBuy { goodsid = Coconuts }, Status.NoGoods),
        ["buying locked goods"] = (static _ => { }, new up.ExBuy { goodsid = Second }, Status.GoodsLocked),
        ["buying into a hold of other goods"] = (static it => Load(it, Coconuts), new up.ExBuy { goodsid = First }, Status.HoldFull),
        ["buying without silver"] = (static it => it.State.money = 1, new up.ExBuy { goodsid = First }, Status.SilverShort),
        ["unlocking twice"] = (static _ => { }, Unlock(First), Status.GoodsUnlocked),
        ["unlocking too early"] = (static _ => { }, Unlock(21), Status.LevelTooLow),
        ["unlocking out of order"] = (static it => (it.State.roleLevel, it.State.openGoods) = (70, []), Unlock(Second), Status.BadRequest),
        ["unlocking for shells"] = (static it => (it.State.roleLevel, it.State.shell) = (70, 1_000_000), Unlock(Second, CurrencyType.TYPE_SHELL), Status.BadRequest),
        ["unlocking without silver"] = (static it => it.State.roleLevel = 70, Unlock(Second), Status.SilverShort),
        ["unlocking what needs a formula"] = (static it => (it.State.roleLevel, it.State.zone!.cityid) = (70, 5), Unlock(2), Status.NeedsFormula),
        ["unlocking a governor's treasure"] = (static it => (it.State.roleLevel, it.State.zone!.cityid, it.State.openGoods) = (70, 8, [11, 12, 13, 21]), Unlock(64), Status.BadRequest),
        ["selling nothing"] = (static _ => { }, new up.ExSell(), Status.NoGoods),
        ["selling at home"] = (static it => Load(it, First), new up.ExSell(), Status.SellsOnlyAbroad),
        ["selling without permit or gold"] = (static it => { Load(it, Coconuts); (it.State.snum, it.State.feiqian) = (0, 4); }, new up.ExSell(), Status.GoldShort),
        ["asking about the Caribbean"] = (static _ => { }, new up.EpCity { cityid = 43 }, Status.NoGoods),
        ["arriving in a closed port"] = (static it => it.State.openCities.Remove(Constantinople), new up.ArriveNow { cityid = Constantinople }, Status.PortClosed),
        ["arriving where one is"] = (static _ => { }, new up.ArriveNow { cityid = Bremen }, Status.WrongPlace),
        ["arriving out of the passage"] = (static it => it.State.zone!.type = ZoneType.ZONE_TYPE_ROAD, new up.ArriveNow { cityid = London }, Status.WrongPlace),
        ["a permit without gold"] = (static it => it.State.feiqian = 4, new up.ExAddSnum(), Status.GoldShort),
        ["the ranking of a third camp"] = (static _ => { }, new up.CampProfitWatch { campid = 3, pagenum = 1 }, Status.BadRequest),
        ["the ranking of eight days ago"] = (static _ => { }, new up.CampProfitWatch { campid = 1, pagenum = 1, day = 8 }, Status.BadRequest),
    };

    public static TheoryData<string> Cases => [.. Refusals.Keys];

    [Theory, MemberData(nameof(Cases))]
    public void Refused_is(string what)
    {
        var (prepare, ask, status) = Refusals[what];
        var game = Voyage.As(Ready.Newcomer);
        game.Home.With(game.RoleId, prepare);
        Assert.Equal(status, game.Asks(ask).Status);
    }

    [Fact]
    public void A_hold_that_silver_did_not_fill_is_filled_up_before_the_next_is_begun()
    {
        var game = Voyage.As(Ready.Trader);
        var row = game.Gets<down.ExEnter>(new up.ExEnter { cityid = Bremen }).buyList[0];
        game.AtHarbour(captain => captain.State.money = 3 * row.price + 1);
        var few = game.Gets<down.ExBuy>(new up.ExBuy { goodsid = First });
        Assert.Equal((3, row.num - 3, 1), (few.updateShip[0].cargo!.num, few.updateBuy[0].num, few.money));

        game.AtHarbour(static captain => captain.State.money = 1_000_000);
        var rest = game.Gets<down.ExBuy>(new up.ExBuy { goodsid = First }).updateShip.Single();
        Assert.Equal((few.updateShip[0].shipid, game.Harbours(static captain => captain.Fleet.Queue[0].volume)), (rest.shipid, rest.cargo!.num));

        var abroad = game.IsMovedTo("伦敦").Gets<down.ExEnter>(new up.ExEnter { cityid = London }).shipList[0];
        Assert.Equal(rest.cargo.num * row.price, abroad.sale - abroad.profit);
    }

    [Fact]
    public void A_port_that_is_bought_empty_refuses_and_fills_again_with_the_hours()
    {
        var game = Voyage.As(Ready.Trader);
        int Stock() => game.Gets<down.ExEnter>(new up.ExEnter { cityid = Bremen }).buyList[0].num;
        var full = Stock();
        game.Home.With(game.RoleId, captain => game.Get<Stalls>().HandOut(captain, Bremen, First, full));
        Assert.Equal(Status.SoldOut, game.Asks(new up.ExBuy { goodsid = First }).Status);
        game.Time.Advance(TimeSpan.FromHours(1));
        Assert.Equal(full / 4, Stock());
    }

    [Fact]
    public void A_second_sale_pays_less_and_goods_of_the_ports_own_camp_stay_aboard()
    {
        var game = Voyage.As(Ready.Veteran);
        long Sell()
        {
            game.Home.With(game.RoleId, static captain =>
            {
                captain.Fleet.Queue[0].cargo = new() { goodsid = Coconuts, num = 600 };
                Load(captain, First, ship: 1);
            });
            var holds = game.Gets<down.ExEnter>(new up.ExEnter { cityid = Bremen }).shipList;
            Assert.Equal((holds[0].sale, 0, 0), (holds[0].profit, holds[1].sale, holds[1].profit));
            var after = game.Gets<down.ExSell>(new up.ExSell()).updateShip;
            Assert.Equal((5, null, First), (after.Count, after[0].cargo, after[1].cargo!.goodsid));
            return holds[0].sale;
        }
        Assert.True(Sell() > Sell());
    }

    [Fact]
    public void A_loss_takes_no_bonus_away()
    {
        var game = Voyage.As(Ready.Veteran);
        game.Home.With(game.RoleId, captain => game.Get<Manifests>().Stow(captain, captain.Fleet.Queue[0], new(Coconuts, 5, London), paid: 1_000_000));
        Assert.Equal(0, game.Gets<down.ExSell>(new up.ExSell()).vipProfit);
    }

    [Fact]
    public void Lost_cargo_takes_its_share_of_the_price_along()
    {
        var game = Voyage.As(Ready.Trader);
        var price = game.Gets<down.ExBuy>(new up.ExBuy { goodsid = First }).updateBuy[0].price;
        int Paid() => game.Gets<down.ExEnter>(new up.ExEnter { cityid = London }).shipList[0] is var hold ? hold.sale - hold.profit : 0;
        game.IsMovedTo("伦敦").AtHarbour(static captain => Load(captain, First));
        Assert.Equal(5 * price, Paid());
        game.AtHarbour(static captain => captain.Fleet.Queue[0].cargo = null).AtHarbour(static captain => Load(captain, First));
        Assert.Equal(0, Paid());
    }

    [Fact]
    public void The_guide_names_open_ports_abroad_the_best_first_and_both_its_sides_agree()
    {
        var game = Voyage.As(Ready.Veteran);
        var best = game.Gets<down.EpCity>(new up.EpCity { cityid = Bremen }).buyList[0].datalist.Single();
        var count = game.Gets<down.ExBuy>(new up.ExBuy { goodsid = First }).updateShip[0].cargo!.num;
        var guide = game.Gets<down.EgEnter>(new up.EgEnter());
        Assert.Equal(best.profit * count, guide.datalist[0].sum);
        Assert.Equal(guide.datalist.Select(static port => port.sum).OrderDescending(), guide.datalist.Select(static port => port.sum));
        Assert.All(guide.datalist, static port => Assert.InRange(port.cityid, London, 22));
        Assert.InRange(guide.lefttime, 1, 600);
        Assert.Equal(10, guide.text.Count);
    }

    [Fact]
    public void A_port_that_is_said_to_flourish_may_be_entered_and_pays_a_tenth_more_than_usual_for_ten_minutes()
    {
        const int Flourishes = 4;
        var game = Voyage.As(Ready.Trader);
        var (trade, open, said) = (game.Get<Trade>(), Client.boot.Proxies.player.vo.openCities, 0);
        for (var look = 0; look < 200; look++)
        {
            game.Time.Advance(TimeSpan.FromMinutes(7));
            var now = game.Time.GetUtcNow();
            foreach (var port in game.Gets<down.EgEnter>(new up.EgEnter()).text.Where(static news => news.doc == Flourishes).Select(static news => news.id))
            {
                var (goods, home) = trade.Takes(port, First) ? (First, Bremen) : (Coconuts, London);
                int SaleAfter(double minutes) => trade.Sale(goods, home, port, now.AddMinutes(minutes));
                Assert.Contains(port, open);
                Assert.InRange(SaleAfter(minutes: 10) / Enumerable.Range(0, 500).Average(hour => SaleAfter(hour * 60)), 1.1, 1.4);
                said++;
            }
        }
        Assert.InRange(said, 20, 200);
    }

    [Fact]
    public void An_arrival_takes_a_free_one_then_a_card_then_gold_and_the_next_day_brings_free_ones()
    {
        var game = Voyage.As(Ready.Newcomer);
        var gold = game.Gold;
        (int, int, long) Left() => (Client.boot.Proxies.player.vo.freeArrivenum, Client.boot.Proxies.item.GetItemCountByType(ItemType.typefeicard), gold - game.Gold);
        (int Free, int Cards, long Spent)[] trips = [(1, 3, 0), (0, 3, 0), (0, 2, 0), (0, 1, 0), (0, 0, 0), (0, 0, 10)];
        foreach (var (trip, expected) in trips.Index())
        {
            game.ArrivesAt(trip % 2 == 0 ? "伦敦" : "不来梅");
            Assert.Equal(expected, Left());
        }
        game.Waits(TimeSpan.FromHours(15)).AgreesWithHarbour();
        Assert.Equal((2, 0, 10), Left());
    }
}
