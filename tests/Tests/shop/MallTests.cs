using Client.boot;
using Client.framework.gui;
using Client.net;
using Client.shop.mall;
using Harbour.assets;
using Harbour.ready;
using Protocol;
using Protocol.codes;
using Protocol.shop;
using Tests.voyage;

namespace Tests.shop;

public sealed class MallTests : VoyageTest
{
    private static List<down.ShopGoods> Goods(Voyage game, int tab) =>
        [.. game.Gets<down.ShopEnter>(new up.ShopEnter()).goodslist.Where(it => it.tab == tab).OrderByDescending(static it => it.order)];

    private static int Entries(Voyage game) => game.Asked.Count(static it => it.cmd == CMD.ShopEnter);

    [Theory]
    [InlineData(.3f, 100, 30, 30), InlineData(.75f, 100, 30, 75), InlineData(.333f, 10, 30, 4), InlineData(.75f, 100, 0, 100), InlineData(float.NaN, 100, 30, 100)]
    public void A_discount_is_taken_as_a_decimal_and_only_while_it_runs(float proportion, int price, int lefttime, int each) =>
        Assert.Equal(each, Pricing.Each(new() { proportion = proportion, price = price, lefttime = lefttime }));

    [Theory]
    [InlineData("¥{0}", 3702, "¥37.02"), InlineData("{0}元", 600, "6元"), InlineData("{1", 650, "6.5{1")]
    public void A_fee_is_written_whatever_its_format(string currency, int fee, string text) => Assert.Equal(text, Pricing.Fee(currency, fee));

    [Fact]
    public void Three_of_a_discounted_thing_are_bought_and_then_one_lot_whatever_the_selector_held()
    {
        var game = Voyage.As(Ready.Veteran).Taps("商城").Taps("道具商店").Sees("8折");
        var (goods, gold) = (Goods(game, 1)[0], game.Gold);
        var had = Proxies.item.GetItemCount(goods.itemsn);
        game.Taps("content/row0").Taps("page/nextBtn").Taps("page/nextBtn").TapsTwice("info/btn").Sees("每日限购:17").AgreesWithHarbour();
        Assert.Equal((gold - 3 * (int)Math.Ceiling(goods.price * .8m), had + 3), (game.Gold, Proxies.item.GetItemCount(goods.itemsn)));

        game.Taps("page/nextBtn").Taps("随机商店").Taps("content/row0").Taps("info/btn").Sees("已购").Taps("info/btn").Sees("商品每日限量").AgreesWithHarbour();
        Assert.Equal([3, 1], game.Asked.Select(static it => it.msg).OfType<up.ShopBuy>().Select(static it => it.count));
    }

    [Fact]
    public void Who_has_no_room_for_the_goods_keeps_the_gold()
    {
        var game = Voyage.As(Ready.Veteran, prepare: static captain =>
        {
            captain.State.itemlist.RemoveAll(static stack => stack.shipid == 0);
            captain.State.stockNum -= captain.Depot.FreePlaces;
        });
        var gold = game.Gold;
        game.Taps("商城").Taps("道具商店").Taps("content/row0").Taps("info/btn").Sees("空间满").AgreesWithHarbour();
        Assert.Equal(gold, game.Gold);
    }

    [Fact]
    public void A_card_draws_the_random_shop_anew()
    {
        var game = Voyage.As(Ready.Trader).Taps("商城").Taps("刷新").Sees("需要商店刷新卡");
        var before = Goods(game, ShopTabId.Random);
        Assert.Equal((6, 3), (before.Count, before.Count(static it => it.currency == CurrencyType.TYPE_MONEY)));
        game.AtHarbour(static captain => captain.Grant(Award.Item(ShopTabId.RandomCard)))
            .Taps("content/row0").Taps("info/btn").Sees("已购").Taps("刷新").Taps("确定").SeesNoMore("已购").AgreesWithHarbour();
        Assert.NotEqual(before.Select(static it => it.itemsn), Goods(game, ShopTabId.Random).Select(static it => it.itemsn));
        Assert.Equal(0, Proxies.item.GetItemCount(ShopTabId.RandomCard));
    }

    [Fact]
    public void Who_asks_where_experience_cards_are_sold_finds_both_kinds_there()
    {
        var game = Voyage.As(Ready.Trader);
        Proxies.menu.ShowShipLvUp();
        game.Taps("如何获得经验卡").Taps("expCardHelp/btn0").Taps("content/row4").Sees("战舰经验卡").Taps("content/row5").Sees("船长经验卡");
    }

    [Fact]
    public void New_goods_light_a_dot_and_an_open_shop_enters_again_when_its_time_is_up()
    {
        var game = Voyage.As(Ready.Trader);
        Assert.True(Proxies.player.hint.randShop);
        game.Taps("商城");
        Assert.Equal((false, true), (Proxies.player.hint.randShop, Proxies.player.hint.pearlShop));
        game.Waits(TimeSpan.FromHours(3)).Plays(2);
        Assert.Equal(2, Entries(game));

        Panel.CloseLv(LayerDistance.Lv1);
        Assert.False(game.LogsInAgain().Harbours(static captain => captain.State.hintRandShop));
        game.Waits(TimeSpan.FromHours(6));
        Assert.True(Proxies.player.hint.randShop);
    }

    [Fact]
    public void Nothing_is_sold_beyond_its_limit_or_by_the_other_shop_until_the_next_day()
    {
        var game = Voyage.As(Ready.Veteran);
        var (id, far) = (Goods(game, 1)[^1].id, game.Gets<down.ShopEnterYY>(new up.ShopEnterYY()).goodslist[0].id);
        int Buying(int goods, int count) => game.Asks(new up.ShopBuy { id = goods, count = count }).Status;
        Assert.Equal([1, 1, 40, 20, 0, 40], [Buying(id, 0), Buying(id, -1), Buying(id, int.MaxValue), Buying(far, 1), Buying(id, 20), Buying(id, 1)]);
        game.LogsInAgain(after: TimeSpan.FromDays(1));
        Assert.Equal(0, Buying(id, 1));
    }

    [Theory]
    [InlineData("道具商店", null)]
    [InlineData("珍珠商店", "哈瓦那")]
    public void An_open_shop_sells_anew_after_midnight(string shelf, string? port)
    {
        var game = Voyage.As(Ready.Veteran, port).Taps("商城").Taps(shelf).Taps("content/row7").Taps("info/btn");
        var limit = game.Reads("info/limitTxt");
        game.Waits(TimeSpan.FromHours(15.5)).Taps("content/row7");
        Assert.NotEqual(limit, game.Reads("info/limitTxt"));
    }

    [Fact]
    public void Goods_that_came_while_the_game_slept_light_their_dot_and_a_discount_that_ended_is_refused()
    {
        var game = Voyage.As(Ready.Veteran).Taps("商城").Taps("道具商店").Taps("content/row0");
        var (goods, gold) = (Goods(game, 1)[0], game.Gold);
        game.Time.Advance(TimeSpan.FromHours(4));
        game.Until("the dot is lit", static () => Proxies.player.hint.randShop).SleepsFor(1);
        Assert.Equal(1, Goods(game, 1).Single(it => it.itemsn == goods.itemsn).proportion);
        Assert.Equal((Status.NoGoods, gold), (game.Asks(new up.ShopBuy { id = goods.id, count = 1 }).Status, game.Gold));
    }

    [Fact]
    public void Starfish_buy_what_their_activity_offers()
    {
        var game = Voyage.As(Ready.Veteran);
        for (var day = 0; day < 14 && Goods(game, ShopTabId.Starfish).Count == 0; day++) game.LogsInAgain(after: TimeSpan.FromDays(1));
        game.AtHarbour(static captain => captain.Grant(new Award { Starfish = 1000 })).LogsInAgain();
        var (starfish, goods) = (Proxies.player.vo.starfish, Goods(game, ShopTabId.Starfish)[0]);
        Proxies.menu.ShowMall(0, ShopTabId.Starfish);
        game.Taps("content/row0").Taps("info/btn").Sees($"限购:{goods.max - 1}").AgreesWithHarbour();
        Assert.Equal(starfish - goods.price, Proxies.player.vo.starfish);
    }

    [Fact]
    public void A_veteran_spends_glory_and_pearls_in_the_Caribbean()
    {
        var game = Voyage.As(Ready.Veteran, at: "哈瓦那");
        var (glory, pearls) = (Proxies.player.vo.glory, Proxies.player.vo.pearl);
        game.Taps("商城").Taps("荣耀商店").Taps("content/row0").Taps("info/btn");
        Assert.Equal($"{glory - 10}", game.Reads("pearlTxt"));
        game.Taps("珍珠商店").Taps("content/row0").Taps("info/btn").AgreesWithHarbour();
        Assert.True(Proxies.player.vo.glory < glory && Proxies.player.vo.pearl < pearls);
        Assert.Equal($"{Proxies.player.vo.pearl}", game.Reads("pearlTxt"));
        game.Taps("VIP特权").Sees("VIP5 特权");
    }

    [Fact]
    public void Gold_raises_the_vip_level_whose_gift_is_claimed_once_as_is_the_first_charges()
    {
        var game = Voyage.AsCustomer();
        var sails = Proxies.item.GetItemCount(1002);
        Assert.Equal([106, 106], [game.Asks(new up.GetVipGift { level = 1 }).Status, game.Asks(new up.GetFirstRecharge()).Status]);
        game.Taps("首充").Taps("购买金币").Sees("再购买60金币即可升级到VIP1").Taps("row0/btn").Sees("6演示币").Taps("ways/btnWx").Taps("确认支付")
            .Sees("已达到此VIP等级").Taps("vip/btn").Sees("已领取").Taps("page/nextBtn").Sees("再购买240金币即可升级到VIP2")
            .Taps("获得金币").Sees("限购2次").Taps("closeBtn").Taps("首充").Taps("btn0").Plays(1).AgreesWithHarbour();
        Assert.Equal((1, 1), (Proxies.item.GetItemCount(1002) - sails, Proxies.item.GetItemCount(4602)));
        Assert.False(game.CanTap("firstBtn"));
        Assert.Equal([107, 107], [game.Asks(new up.GetVipGift { level = 1 }).Status, game.Asks(new up.GetFirstRecharge()).Status]);
    }

    [Fact]
    public void A_shop_without_time_enters_once_a_second_and_one_without_tabs_or_with_unknown_goods_stands()
    {
        var game = Voyage.As(Ready.Trader);
        Model.conn.ClearAll();
        var server = Gallery.framework.Answers.Connect();

        server.With(new down.ShopEnter());
        Mall.Show(0, 0);
        game.Plays(1).Sees("VIP特权");
        server.With(new down.ShopEnter { tablist = [new() { id = 99, name = "?" }], goodslist = [new() { tab = 99, itemsn = -1, max = 1 }] });
        Mall.Show(0, 0);
        game.Plays(2.5).Sees("00:00:00").Taps("content/row0");
        Assert.InRange(server.Asked.Count(static it => it.cmd == CMD.ShopEnter), 3, 5);
    }
}
