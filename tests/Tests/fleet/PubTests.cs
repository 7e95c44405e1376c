using Client.boot;
using Client.data;
using Harbour.battle;
using Harbour.fleet;
using Harbour.ready;
using Protocol.codes;
using Tests.voyage;
using static Tests.voyage.Voyage;

namespace Tests.fleet;

public sealed class PubTests : VoyageTest
{
    private static bool IsCheered => Client.framework.Core.aniCanvas.gameObject.Find("星级提升") is not null;

    [Fact]
    public void A_veteran_refreshes_until_four_stars_come_and_pays_only_for_the_refreshes_made()
    {
        var game = As(Ready.Veteran).AtHarbour(static captain => captain.State.pubnum = 1).LogsInAgain().Taps("招募").Taps("btnAuto").Taps("group/1").Taps("group/1");
        var (gold, free) = (game.Gold, Proxies.player.vo.pubnum);
        for (var i = 0; i < 4; i++) game.Taps("page/nextBtn");
        game.Sees("1000").Taps("hireAutoRefresh/btn");
        Assert.True(IsCheered);
        var run = game.LastTold<down.AutoRefreshPub>();
        Assert.Equal((gold - 10 * Math.Max(0, run.count - free), Math.Max(0, free - run.count)), (game.Gold, Proxies.player.vo.pubnum));

        var rare = run.pubid.Select(CaptainData.GetCommando).Single(static it => it!.quality >= 4)!;
        game.Taps("刷新一次").Sees("有高品质船长").Taps("cancelBtn").LogsInAgain(TimeSpan.FromDays(1));
        game.Taps("招募").Sees($"今日免费次数:{Proxies.player.vo.pubnumMax}");
        Assert.True(IsCheered);
        game.Plays(5).Taps("heroBig/hireBtn").AgreesWithHarbour();
        Assert.False(IsCheered);
        Assert.Contains(rare.id, Proxies.captain.GetIntList());
        Assert.Equal(30, game.Gets<down.AutoRefreshPub>(new up.AutoRefreshPub { count = 30 }).count);   // with no stars ticked
        Assert.Equal((10, rare.id), game.Gets<down.PubWatch>(new up.PubWatch()).text is var told ? (told.Count, told[0].id) : default);
    }

    [Fact]
    public void A_new_vip_level_brings_its_refreshes_arrivals_and_voyages_on_the_same_day()
    {
        var game = As(Ready.Trader, prepare: static captain => captain.State.vtb = 235).AtHarbour(static captain =>
        {
            for (var i = 0; i < 3; i++) captain.Did(new Fought(captain, BattleKind.Pirate, HasWon: true));
        });
        var (refreshes, arrivals, voyages) = (Proxies.player.vo.pubnum, Proxies.player.vo.freeArrivenum, Proxies.player.vo.fbnum);
        game.Taps("task/day").AgreesInEverything();
        Assert.Equal((2, refreshes + 2, arrivals + 1), (Proxies.player.vo.vipLevel, Proxies.player.vo.pubnum, Proxies.player.vo.freeArrivenum));
        Assert.Equal(voyages + VipData.GetDataByVipLevel(2)!.fb_addnum, Proxies.player.vo.fbnum);
    }

    [Fact]
    public void Whoever_has_hired_nobody_finds_somebody_affordable_after_every_refresh()
    {
        var game = As(Ready.Newcomer);
        Assert.All(Enumerable.Range(0, 5), _ => Assert.Equal(QualityType.QUALITY1, CaptainData.GetCommando(game.Gets<down.RefreshPub>(new up.RefreshPub()).pubid[0])!.quality));
    }

    [Fact]
    public void The_gossip_goes_on_while_the_player_hires_nobody_and_knows_whom_the_chat_has_named()
    {
        var game = As(Ready.Trader);
        List<(string, int)> Gossip() => game.Gets<down.PubWatch>(new up.PubWatch()).text.ConvertAll(static line => (line.rolename, line.id));
        var before = Gossip();
        game.Waits(TimeSpan.FromHours(6));
        var after = Gossip();
        var news = after.Except(before).Count();
        Assert.InRange(news, 3, 9);
        Assert.Equal(before[..^news], after[news..]);

        var found = game.Told.Select(static it => it.param).OfType<down.Fsa>().Where(static notice => notice.doc == NoticeDoc.CaptainFound).ToList();
        Assert.NotEmpty(found);
        Assert.All(found, notice => Assert.Contains((notice.rolename, notice.id), after));
    }

    [Fact]
    public void A_captain_is_won_with_gifts_and_the_catalogue_knows_who_was_hired_since()
    {
        var game = As(Ready.Veteran).Taps("招募").Taps("船长一览").Taps("兑换").Taps("okBtn").Sees("道具数量不足").Taps("四星船长");
        while (!game.CanTap("exchangeBtn")) game.Taps("sheet/page/nextBtn");
        game.Taps("exchangeBtn").Taps("okBtn").Sees("已获得").AgreesWithHarbour();
        Assert.Equal(0, Proxies.item.GetItemCount(2411));

        game.Taps("组合一览");
        var before = game.Says("combo/items/view/content/row2/number");
        var member = CaptainData.comboList[2].captain.Except(Proxies.captain.GetIntList()).First();
        game.AtHarbour(captain => captain.State.pubid = [member]).Taps("招募船长").Taps("bgGroupLite/0/hireBtn").Taps("组合一览");
        Assert.NotEqual(before, game.Says("combo/items/view/content/row2/number"));
        game.Taps("btn1").Sees("耐久+114 防御+7.6");
        Assert.StartsWith("耐久+7200 ", game.Says("combo/items/view/content/row31/effect"));   // and not 7200.001
    }

    [Fact]
    public void Offers_keep_the_odds_and_hold_three_different_captains_with_one_rare_at_most()
    {
        var game = As(Ready.Trader);
        var offers = game.Get<Offers>();
        var lacking = game.Harbours(captain => offers.Lacking(captain.State));
        var drawn = Enumerable.Range(0, 40_000).Select(_ => offers.Draw(lacking)).ToList();
        Assert.All(drawn, static offer => Assert.True(offer.Distinct().Count() == 3 && offer.Count(static it => it.quality > 3) <= 1));

        var all = drawn.SelectMany(static offer => offer).ToList();
        Assert.Empty(all.Select(static it => it.id).Intersect(Proxies.captain.GetIntList()));
        foreach (var (stars, percent) in ((int, double)[])[(1, 50), (2, 32), (3, 16), (4, 1.7), (5, .3)])
            Assert.InRange(100.0 * all.Count(it => it.quality == stars) / all.Count, percent * .8, percent * 1.2);
        Assert.InRange(all.Count(static it => it.capacity == CapacityType.LEGEND) / (double)all.Count(static it => it.quality == 5), .04, .17);
        Assert.Equal(5, offers.Draw(lacking, promised: 5)[0].quality);
    }
}
