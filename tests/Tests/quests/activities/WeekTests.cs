using Client.boot;
using Client.data;
using Engine.input;
using Harbour;
using Harbour.assets;
using Harbour.quests.activities.week;
using Harbour.ready;
using Harbour.world;
using Harbour.world.market;
using Protocol;
using Protocol.codes;
using Tests.mail;
using Tests.voyage;

namespace Tests.quests.activities;

/// <summary>The week's three, and the bosses of the passage. The clock begins on the Monday of an odd week.</summary>
public sealed class WeekTests : VoyageTest
{
    private const int MondaysBoss = 11, MondaysTrade = 31, Ticket = 5001, LastBlow = 7, Bounty = 8, DamageReport = 18, SinkingsReport = 19;

    /// <summary>By its card, since another fleet may be sailing before it.</summary>
    private static Voyage Attacks(Voyage game)
    {
        Proxies.menu.ShowRoleInfo(BossAhead.SceneId);
        return game.Taps("攻击").FightsItOut();
    }

    private static Voyage Crosses(Voyage game) => game.Until("the fleet is across", () => game.OnRoute is null, within: 120).Plays(2);

    [Fact]
    public void The_goods_in_demand_earn_half_as_much_again_as_foretold()
    {
        var game = Voyage.As(Ready.Trader, at: "但泽");
        var info = Proxies.act.GetInfo(MondaysTrade)!;
        var (goods, home, abroad) = (info.goodsid1, CityData.GetCityByGoods(info.goodsid1), game.Home.Port("伦敦").id);
        Assert.Equal([CampType.CAMP_N, CampType.CAMP_W], [GoodsData.GetGoodsById(goods)!.campid, GoodsData.GetGoodsById(info.goodsid2)!.campid]);
        int[] wanted = [.. Proxies.act.actlist.Where(static act => act.goodsid1 > 0).SelectMany(static act => (int[])[act.goodsid1, act.goodsid2])];
        Assert.Empty(wanted.Select(CityData.GetCityByGoods).Except(Proxies.player.vo.openCities));
        game.Taps("actBtn").Taps("btn0").Sees("正在进行").Taps("斋戒前的鱼市").Sees(GoodsData.GetGoodsById(goods)!.name).Sees("1.5");

        game.IsMovedTo(CityData.GetCityById(home)!.name);
        var silver = game.Harbours(static captain => captain.Seen.money);
        var count = game.Gets<down.ExBuy>(new up.ExBuy { goodsid = goods }).updateShip[0].cargo!.num;
        var paid = silver - game.Harbours(static captain => captain.Seen.money);
        game.IsMovedTo("伦敦");
        var usual = game.Harbours(captain => game.Get<Stalls>().Fetches(captain.Realm, abroad, new Load(goods, count, home))) - paid;

        var foretold = game.Gets<down.EgEnter>(new up.EgEnter()).datalist.Single(port => port.cityid == abroad).profit;
        var sale = game.Gets<down.ExSell>(new up.ExSell());
        Assert.Equal(usual * 3 / 2, foretold);
        Assert.Equal(silver + foretold + sale.vipProfit + sale.kungfuProfit, sale.money);
    }

    [Fact]
    public void The_days_voyage_is_entered_from_its_tab_and_no_other_is()
    {
        var game = Voyage.As(Ready.Veteran).LogsInAgain(after: TimeSpan.FromDays(7));
        Assert.Equal(114, game.Asks(new up.GoFuben { fubenid = 32 }).Status);
        game.Taps("actBtn").Taps("btn0").Taps("周二").Taps("沉没的歌剧院").Sees("活动即将开始");
        Assert.False(game.CanTap("进入副本"));

        game.Taps("周一").Taps("海雾集市").Sees("首次进入免费").Taps("进入副本").IsOnRoute();
        Assert.Equal(31, Proxies.player.vo.zone!.fubenid);
    }

    [Fact]
    public void After_the_first_and_the_free_entry_the_voyage_takes_a_ticket_or_its_price()
    {
        var game = Voyage.As(Ready.Trader, prepare: static captain => captain.Grant(Award.Item(Ticket)));
        var (gold, price) = (game.Gold, ItemData.Shown(Ticket).price_tongbao);
        foreach (var promise in (string[])["首次进入免费", "可免费进入", "(1/1)", "(1/0)"])
        {
            Assert.Equal(gold, game.Gold);
            game.OpensAct(ActType.Voyage).Sees(promise).Taps("进入副本");
            if (promise == "(1/0)") game.Taps("仍然进入");
            game.IsOnRoute().Taps("退出").Taps("确定").IsAfloat().Plays(1);
        }
        Assert.Equal((gold - price, 0), (game.Gold, Proxies.item.GetItemCount(Ticket)));
    }

    [Fact]
    public void A_row_with_shorter_hours_begins_and_ends_while_the_window_is_open()
    {
        var game = Voyage.As(Ready.Trader, settings: ShortMonday);
        game.Taps("actBtn").Taps("btn0").Sees("黑帆莫甘1世");
        Assert.False(game.Shows("正在进行"));
        game.Waits(TimeSpan.FromMinutes(6)).Sees("正在进行").Waits(TimeSpan.FromMinutes(5)).Sees("本次热销商品");
        Assert.Equal([ActStatus.Open, ActStatus.Ended], game.Told.Select(static it => it.param).OfType<down.ActUpdate>().Select(static it => it.status));
    }

    [Fact]
    public void A_hunt_that_ends_on_the_way_says_so() =>
        Voyage.As(Ready.Trader, settings: ShortMonday).Waits(TimeSpan.FromMinutes(9.5)).EntersPassage(westward: false).Sees("黑帆莫甘进行中").Plays(30).Sees("黑帆莫甘已结束");

    [Fact]
    public void The_boss_is_hunted_until_the_next_comes_and_the_morning_brings_the_bounty()
    {
        var game = Voyage.As(Ready.Trader, camp: CampType.CAMP_W).EntersPassage(westward: false).Sees("黑帆莫甘1世").Sees("100.00%");
        Assert.InRange(game.OnRoute!.x - Voyage.BossOnRoute!.Position.X, 6, 7.01);
        Attacks(game).SeesNoMore("100.00%");
        // The playback has written into the account what it has shown.
        var seen = game.LastTold<down.Pk>().fighter2!.shiplist.Sum(static ship => ship.lifemax - ship.life);
        Assert.Equal(seen, game.Told.Select(static it => it.param).OfType<down.Fsa>().First(static notice => notice.doc == 32).capacity);
        Assert.Equal(64, game.Asks(new up.Rob { id = BossAhead.SceneId }).Status);

        Crosses(game).Taps("actBtn").Taps("btn0").Sees(Proxies.player.vo.name);
        var watch = game.LastTold<down.ActBossWatch>();
        Assert.Equal((2, watch.lifemax - watch.life), (watch.ranklist.Count, watch.damageSum));

        game.Presses(Key.Back).Presses(Key.Back);
        for (var crossings = 1; game.LastTold<down.ActBossUpdate>().life > 0; crossings++)
        {
            Assert.True(crossings < 6);
            if (game.OnRoute is not null) Crosses(game);
            Attacks(game.EntersPassage(westward: false));
        }
        game.Sees("秒后刷新");
        Assert.Null(Voyage.BossOnRoute);
        Assert.Equal(Status.NoTarget, game.Asks(new up.Rob { id = BossAhead.SceneId }).Status);
        Crosses(game).Plays(60).EntersPassage(westward: false).Sees("黑帆莫甘2世").Sees("赏金总额:100");

        var own = game.Gets<down.ActBossWatch>(new up.ActBossWatch { id = MondaysBoss }).ranklist.Single(row => row.rolename == Proxies.player.vo.name);
        game.LogsInAgain(after: TimeSpan.FromDays(1));
        Assert.Equal(100 * own.damage / 3000, Assert.Single(game.LettersOf(Bounty)).Award.Gold);
        Assert.Single(game.LogsInAgain(after: TimeSpan.FromDays(1)).LettersOf(Bounty));
    }

    [Fact]
    public void The_wanted_boss_sails_west_pays_the_last_blow_and_is_back_on_the_next_day()
    {
        var game = Voyage.As(Ready.Trader).EntersPassage().Sees("卡西米尔1世");
        var (bounties, other) = (game.Get<Bounties>(), new BareCaptain(game, game.Home.NewCaptain(Ready.Trader)));

        // Another captain's blow shows at once, and the folk who follow him leave the last one.
        game.Home.With(other.RoleId, captain => bounties.Strike(captain, bounties.Wanted!, damage: 29, hull: 10));
        Attacks(game.Sees("0.03%")).Sees("后刷新").Sees("已寄到你的邮箱");
        Assert.Equal(Verdict.Won, game.LastTold<down.PkEnd>().win);
        Assert.Equal(100, Assert.Single(game.LettersOf(LastBlow)).Award.Gold);

        Crosses(game).EntersPassage().Sees("黑帆莫甘1世");
        Crosses(game).SleepsFor(days: 1).EntersPassage().Sees("卡西米尔2世");

        game.LogsInAgain(after: TimeSpan.FromDays(7));
        var (damage, sinkings) = (Assert.Single(game.LettersOf(DamageReport)).Param!.ranklist, Assert.Single(game.LettersOf(SinkingsReport)).Param!.ranklist);
        Assert.Equal(100, damage.Single(row => row.rolename == Proxies.player.vo.name).capacity);
        Assert.Equal(damage.OrderByDescending(static row => row.id), damage);
        Assert.Equal(Proxies.player.vo.name, Assert.Single(sinkings).rolename);
    }

    /// <summary>In tables of its own, since the usual ones serve all tests.</summary>
    private static HarbourSettings ShortMonday(HarbourSettings usual)
    {
        var own = usual.WithTables(Path.Combine(AppContext.BaseDirectory, "assets"));
        var boss = own.Tables.activity.Find(MondaysBoss)!;
        (boss.starttime, boss.endtime) = ([9, 5, 0], [9, 10, 0]);
        return own;
    }
}
