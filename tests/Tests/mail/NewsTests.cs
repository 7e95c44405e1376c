using Client.boot;
using Harbour;
using Harbour.assets;
using Harbour.data;
using Harbour.folk;
using Harbour.ready;
using Harbour.world;
using Harbour.world.market;
using Protocol;
using Protocol.codes;
using Protocol.data;
using Protocol.rules;
using Tests.voyage;

namespace Tests.mail;

/// <summary>What a realm is told, and how often.</summary>
public sealed class NewsTests : VoyageTest
{
    private const int Cannon = 201;

    private static List<down.Fsa> News(Voyage game, params int[] docs) =>
        [.. game.Told.Select(static told => told.param).OfType<down.Fsa>().Where(news => docs.Contains(news.doc))];

    private static int Waiting(Voyage game) => game.Harbours(static captain => captain.Seen.accessory);

    [Fact]
    public void Ten_finds_for_a_full_depot_are_said_once_to_lie_in_the_mail()
    {
        var game = Voyage.As(Ready.Veteran, prepare: static captain => captain.State.stockNum -= captain.Depot.FreePlaces).AtHarbour(static captain =>
        {
            for (var i = 0; i < 10; i++) captain.Grant(Award.Item(Cannon));
        });
        game.Sees("您的仓库已经爆满").AgreesWithHarbour();
        Assert.Equal((1, 10), (News(game, NoticeDoc.DepotIsFull).Count, Waiting(game)));
    }

    /// <summary>What a veteran does, the document that tells of it, and its number.</summary>
    public static TheoryData<Action<Captain>, int, int> Feats => new()
    {
        { static captain => captain.State.shiplist.ForEach(static ship => ship.level = 100 + ship.shipid % 10), NoticeDoc.ShipRose, 1 },
        { static captain => captain.State.shiplist[^1].level++, NoticeDoc.ShipRose, 0 },
        { static captain => captain.Crew.Raise(FourStars(captain), levels: 9, only: 2), NoticeDoc.CaptainGrew, 0 },
        { static captain => captain.Did(new CrewRose(captain, 3) { Member = FourStars(captain), Drawn = [Drew(1, 4), Drew(2), Drew(3)] }), NoticeDoc.CaptainGrew, 1 },
        { static captain => captain.Did(new CrewRose(captain, 1) { Member = FourStars(captain), Drawn = [Drew(1, 4)] }), NoticeDoc.CaptainGrew, 0 },
    };

    private static down.CaptainInfo FourStars(Captain captain) => captain.State.captainlist.Find(static it => it.quality >= 4)!;
    private static down.CaptainInfo.UpgradeDetail Drew(params int[] types) =>
        new() { detail = [.. types.Select(static type => new down.CaptainInfo.UpgradeData { type = type, add = 6 })] };

    [Theory]
    [MemberData(nameof(Feats), DisableDiscoveryEnumeration = true)]
    public void A_feat_is_told_once_and_daily_work_never(Action<Captain> work, int doc, int times) =>
        Assert.Equal(times, News(Voyage.As(Ready.Veteran).AtHarbour(work), doc).Count);

    [Fact]
    public void Claimed_levels_found_captains_purple_books_and_prizes_are_told()
    {
        const int RepairsBook = 3107, ChainShotBook = 3102;
        var game = Voyage.As(Ready.Veteran, prepare: static captain =>
        {
            captain.Grant(Award.Item(RepairsBook) + Award.Item(ChainShotBook) + new Award { Gold = 90_000 });
            captain.State.captainlist[0].kungfulist = [101];
            captain.State.fuliLevelTask = new() { id = 1, status = TaskStage.Running };
        });
        while (game.Asks(new up.LevelTaskSubmit()).Status == Status.OK) { }
        Assert.Equal([60], News(game, NoticeDoc.LevelAward).Select(static news => news.num));

        foreach (var book in (int[])[ChainShotBook, RepairsBook])
            game.Gets<down.Study>(new up.Study { captainid = 1, tab = SkillSlots.MainTab, stocklist = [new() { id = Proxies.item.GetItemBySn(book)!.stockId, num = 1 }] });
        Assert.Equal([701], News(game, NoticeDoc.SkillLearned).Select(static news => news.num));

        var prizes = game.Gets<down.ShopEnter>(new up.ShopEnter()).goodslist.FindAll(static it => it.tab == ShopTabId.Starfish);
        foreach (var prize in prizes.Concat(prizes)) game.Asks(new up.ShopBuy { id = prize.id, count = 1 });
        var told = News(game, NoticeDoc.MallPrize).ConvertAll(static news => news.id);
        Assert.Equal(prizes.ConvertAll(static it => it.itemsn).FindAll(item => game.Get<GameData>().Thing(item)!.quality >= 4).Order(), told.Order());

        var found = game.Gets<down.AutoRefreshPub>(new up.AutoRefreshPub { quality = 5, count = 10_000 }).pubid;
        Assert.Contains(News(game, NoticeDoc.CaptainFound).Single().id, found);
    }

    [Fact]
    public void The_folk_are_heard_of_now_and_then_and_what_is_told_is_true()
    {
        var game = Voyage.As(Ready.Newcomer).Waits(TimeSpan.FromHours(24));
        var folk = game.Harbours(captain => game.Get<CaptainDirectory>().Folk(captain.Realm));
        var feats = News(game, 8, 9, 31, 33, 42, 79);
        Assert.InRange(feats.Count, 50, 120);
        Assert.InRange(feats.Count(static news => news.type == NoticeType.Marquee), 10, 30);
        Assert.All(feats.CountBy(static news => news.rolename), static hero => Assert.InRange(hero.Value, 1, 2));
        Assert.All(feats.Where(static news => news.doc == NoticeDoc.ShipRose), news =>
            Assert.Contains(folk.Single(one => one.Name == news.rolename).State.shiplist, ship => (ship.id, ship.level) == (news.id, news.num)));
    }

    [Fact]
    public void Nobody_reaches_the_same_level_twice_in_a_week()
    {
        var game = Voyage.As(Ready.Newcomer).Waits(TimeSpan.FromDays(7));
        var levels = News(game, NoticeDoc.LevelAward, NoticeDoc.ShipRose).ConvertAll(static news => (news.rolename, news.id, news.num));
        Assert.Equal(levels.Distinct(), levels);
    }

    [Fact]
    public void Rare_goods_are_cried_out_when_a_sold_out_port_has_them_again_and_when_more_come()
    {
        const int Danzig = 10, Beeswax = 9, Amber = 1;
        var game = Voyage.As(Ready.Veteran, prepare: static captain => captain.State.openGoods = [Beeswax, Amber]);
        int Left(int port, int goods) => game.Harbours(captain => game.Get<Stalls>().Rows(captain, port).Find(row => row.goodsid == goods)!.num);
        game.AtHarbour(captain =>
        {
            foreach (var goods in (int[])[Beeswax, Amber]) game.Get<Stalls>().HandOut(captain, Danzig, goods, Left(Danzig, goods));
        });
        game.Waits(TimeSpan.FromHours(6));
        var back = Assert.Single(News(game, NoticeDoc.GoodsRestocked));
        Assert.Equal((Danzig, Amber, 3000), (back.id, Assert.Single(back.goodslist).id, Left(Danzig, Amber)));

        for (var hour = 0; hour < 24 && News(game, NoticeDoc.GoodsArrived).Count == 0; hour++) game.Waits(TimeSpan.FromHours(1));
        var load = Assert.Single(News(game, NoticeDoc.GoodsArrived));
        Assert.Equal((Amber, 4500), (load.goodslist[0].id, Left(load.id, Amber)));
        Assert.True(load.num > 0);
        game.Waits(TimeSpan.FromHours(24));
        Assert.Single(News(game, NoticeDoc.GoodsArrived));   // nobody has fetched the first load
    }

    [Fact]
    public void Who_unlocks_goods_is_told_of_with_a_port_that_sells_them()
    {
        const int Danzig = 10, Amber = 1, Stockholm = 2;
        var game = Voyage.As(Ready.Veteran);
        var markets = game.Get<GameData>().gcity;
        var first = markets.First(static port => port.Goods.Contains(Amber)).city;
        foreach (var port in (int[])[Danzig, Stockholm, 0])
            game.AtHarbour(captain =>
            {
                captain.State.zone!.cityid = port;
                captain.Did(new GoodsUnlocked(captain, Amber));
            });
        Assert.Equal([Danzig, first, first], News(game, NoticeDoc.GoodsUnlocked).Select(static news => news.id));
    }

    [Fact]
    public void The_days_demand_is_told_when_it_begins_and_ends_with_the_goods_of_that_captain()
    {
        var game = Voyage.As(Ready.Trader).Waits(TimeSpan.FromHours(6));
        Assert.Equal([31], News(game, NoticeDoc.ActivityIsOver).Select(static news => news.id));
        game.Waits(TimeSpan.FromHours(28));
        var today = Proxies.player.vo.actlist.Find(static act => act.id == 32)!;
        Assert.Equal([(today.goodsid1, "1.5"), (today.goodsid2, "1.5")], News(game, NoticeDoc.DemandSoars).Select(static news => (news.id, news.sid)));
    }
}
