using Client.boot;
using Client.framework.gui;
using Client.ui.format;
using Client.world.market;
using Harbour.net;
using Harbour.ready;
using Harbour.world;
using Harbour.world.market;
using Protocol;
using Tests.voyage;

namespace Tests.world.trade;

/// <summary>The market and the guide, played against the harbour.</summary>
public sealed class MarketTests : VoyageTest
{
    private const int London = 13;

    [Fact]
    public void A_new_captain_follows_the_guide_to_London_and_earns_on_both_ways()
    {
        var game = Voyage.As(Ready.Newcomer).AtHarbour(static captain => captain.State.openCities = [2, 13]);
        var atFirst = game.Silver;
        game.Taps("交易所").Sees("在上方买入货物").Buys().Sees("这些货物只能在西欧卖出");
        Assert.True(game.Silver < atFirst);
        Assert.Equal($"{game.Silver}", game.Reads("purse/txt"));

        game.Taps("卖出导航").Sees("伦敦").Taps("前往").Sees("今日免费次数:2").Taps("立即到达").SeesNoMore("立即到达").Plays(2);
        var promised = game.LastTold<down.EgEnter>().datalist.Single().sum;
        game.Taps("交易所").Sees("总利润");
        Assert.Contains(Style.extra, game.Reads("profit/txt"));   // a gain is green
        game.Taps("sellBtn").Sees("在上方买入货物");
        Assert.True(promised > 0);
        Assert.Equal(atFirst + promised, game.Silver);

        game.Buys().ArrivesAt("不来梅").Taps("交易所").Taps("sellBtn").AgreesWithHarbour();
        Assert.True(game.Silver > atFirst + promised);
        Assert.Equal((8, 0, 1), (Proxies.player.vo.snum, Proxies.player.vo.honor, Proxies.player.vo.roleLevel));
    }

    [Fact]
    public void Five_holds_sell_for_one_permit_with_the_bonus_and_raise_the_level()
    {
        var game = Voyage.As(Ready.Trader);
        game.Taps("交易所").Buys(holds: 5).Plays(1).Buys().Sees("船仓已满").ArrivesAt("伦敦").Taps("交易所");
        var (shown, silver, permits) = (game.LastTold<down.ExEnter>().shipList, game.Silver, Proxies.player.vo.snum);

        game.Taps("sellBtn").Sees("VIP额外获利").AgreesWithHarbour();
        Assert.Equal(silver + shown.Sum(static hold => hold.sale) + shown.Sum(static hold => hold.profit) / 100, game.Silver);
        Assert.Equal((permits - 1, 21, 0), (Proxies.player.vo.snum, Proxies.player.vo.roleLevel, Proxies.player.vo.honor));
    }

    [Fact]
    public void An_open_market_follows_its_prices_and_a_sale_brings_what_is_shown_though_others_flood_the_port()
    {
        var game = Voyage.As(Ready.Trader).Taps("交易所").Buys(holds: 3).ArrivesAt("伦敦").Taps("交易所").Sees("总卖价");
        var (silver, atFirst) = (game.Silver, game.Reads("totalTxt"));
        var shown = game.Waits(TimeSpan.FromMinutes(31)).Reads("totalTxt");
        Assert.NotEqual(atFirst, shown);
        game.AtHarbour(captain => game.Get<Stalls>().TakeIn(captain.Realm, London, game.Get<Manifests>().Aboard(captain)[0].Load with { Count = 100_000 }));
        game.Taps("sellBtn").Plays(1);
        Assert.Equal(shown, $"{game.Silver - silver - game.LastTold<down.ExSell>().vipProfit}");
    }

    [Fact]
    public void Ports_of_the_guide_can_be_tapped_while_its_prices_change()
    {
        var game = Voyage.As(Ready.Trader).Taps("交易所").Buys().Taps("卖出导航").Sees("伦敦").Plays(2);
        var (before, left) = (game.LastTold<down.EgEnter>().datalist, game.LastTold<down.EgEnter>().lefttime);
        game.Waits(TimeSpan.FromSeconds(left - 5)).Until("prices have changed", () => game.Told.Exists(static told => told.cmd == CMD.EgUpdate)).Plays(.05);
        var ports = game.LastTold<down.EgUpdate>().datalist;
        Assert.NotEqual(before.ConvertAll(static row => row.cityid), ports.ConvertAll(static row => row.cityid));
        Assert.All(ports.Index(), row => Assert.True(game.CanTap($"eg/btnG/{row.Index}")));
        game.Taps($"eg/btnG/{ports.Count - 1}").Sees($"前往{Client.data.CityData.GetCityById(ports[^1].cityid)!.name}");
    }

    [Fact]
    public void Who_has_cargo_hears_of_a_port_that_begins_to_pay_more_for_it()
    {
        var game = Voyage.As(Ready.Trader, prepare: static captain => captain.State.openCities = [2, 3, 13]);
        bool Flourishes(int port) => game.Get<Trade>().BeginsToFlourish(port, game.Time.GetUtcNow());
        void Awaits(int port) { while (!Flourishes(port)) game.Waits(TimeSpan.FromMinutes(10)); }
        List<int> News() => [.. game.Told.Select(static told => told.param).OfType<down.Fsa>().Where(static news => news.doc == 4).Select(static news => news.id)];

        Awaits(London);
        Assert.Empty(News());
        game.Taps("交易所").Buys().Waits(TimeSpan.FromMinutes(10));
        Awaits(London);
        Assert.Equal([London], News());
    }

    [Fact]
    public void Without_a_permit_a_sale_asks_for_gold_first()
    {
        var game = Voyage.As(Ready.Newcomer, prepare: static captain => captain.State.snum = 0);
        var gold = game.Gold;
        game.Taps("交易所").Buys().ArrivesAt("伦敦").Taps("交易所").Taps("sellBtn").Sees("是否花费金币强行卖出");
        Assert.DoesNotContain(game.Asked, static packet => packet.cmd == CMD.ExSell);
        game.Taps("确定").Sees("在上方买入货物").AgreesWithHarbour();
        Assert.Equal(gold - 5, game.Gold);
    }

    [Theory]
    [InlineData("银币解锁", true)]
    [InlineData("金币解锁", false)]
    public void Goods_are_unlocked_in_their_order(string choice, bool inSilver)
    {
        var game = Voyage.As(Ready.Veteran, prepare: static captain => captain.State.openGoods = [15]);
        var (silver, gold, cost) = (game.Silver, game.Gold, Client.data.GoodsData.GetGoodsById(14)!.unlock_cost);
        game.Taps("交易所").Taps("btnG/2").Sees("需要依次解锁货物").Taps("btnG/1").Taps(choice);
        Assert.Equal((2, 14), (game.LastTold<down.Fsa>().doc, game.LastTold<down.Fsa>().goodslist[0].id));
        Assert.Equal(inSilver ? (silver - cost, gold) : (silver, gold - (cost + 999) / 1000), (game.Silver, game.Gold));
        Assert.True(Proxies.goods.IsOpen(14));
        game.Buys(row: 1).AgreesWithHarbour();
        Assert.Equal(14, Proxies.ship.GetShip(Proxies.ship.masterList[0])!.cargo!.goodsid);
    }

    [Fact]
    public void A_low_level_and_a_governors_treasure_are_explained()
    {
        Voyage.As(Ready.Newcomer).Taps("交易所").Sees("需要贸易等级:24").Taps("btnG/3").Sees("贸易等级不足");
        Voyage.As(Ready.Veteran, at: "雷瓦尔", prepare: static captain => captain.State.roleLevel = 70).Taps("交易所").SeesNoMore("需要贸易等级").Taps("btnG/4").Sees("布里奇顿");
    }

    [Fact]
    public void A_refused_market_leaves_nothing_of_its_last_visit_in_the_way()
    {
        var game = Voyage.As(Ready.Newcomer).Taps("交易所").Sees("城市货物");
        game.Faults.Next(CMD.ExEnter, Faults.Kind.Refused, Status.WrongPlace);
        Exchange.Show();
        game.Sees("位置错误").SeesNoMore("城市货物");
        Assert.False(Panel.GetPanel("exchange")!.isLiving);
        game.SeesNoMore("位置错误").Taps("交易所").Sees("城市货物");
    }
}
