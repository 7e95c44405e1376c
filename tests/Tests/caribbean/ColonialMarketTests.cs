using Client.boot;
using Client.caribbean.market;
using Client.framework.text;
using Harbour.caribbean;
using Harbour.caribbean.market;
using Harbour.folk;
using Harbour.net;
using Harbour.ready;
using Harbour.world.market;
using Protocol;
using Protocol.codes;
using Tests.voyage;

namespace Tests.caribbean;

public sealed class ColonialMarketTests : VoyageTest
{
    private const int Havana = 43;

    private static Voyage InHavana() => Voyage.As(Ready.Veteran, at: "哈瓦那");

    private static void LeaveWanted(Voyage game, int pieces) => game.AtHarbour(captain =>
        game.Get<Demands>().TakeIn(captain.Realm, Havana, 0, game.Get<Demands>().Of(captain.Realm, Havana).Amount - pieces));

    [Fact]
    public void The_extra_is_paid_as_far_as_the_demand_reaches_and_a_governor_gets_more()
    {
        var game = InHavana().LoadsWhatIsWanted();
        Assert.Equal(0, game.Gets<down.ExEnterYY>(new up.ExEnterYY { cityid = Havana }).nativeNum);
        game.AtHarbour(captain => game.Get<Colonies>().Appoint(game.Get<CaptainDirectory>().Of(captain), Havana));
        LeaveWanted(game, 100);
        var (market, silver) = (game.Taps("交易所").LastTold<down.ExEnterYY>(), game.Silver);
        Assert.Equal(800, market.nativeNum);
        var sale = game.Taps("卖出").Sees("城主额外获利").AgreesWithHarbour().LastTold<down.ExSellYY>();

        var (first, all) = (market.shipList[0], market.shipList.Sum(static hold => (long)hold.sale));
        Assert.Equal((long)first.profit * 100 / first.cargo!.num * market.profitAdd / 100, sale.yyProfit);
        Assert.Equal((0, all / 5), (sale.needNum, (long)sale.governorProfit));
        Assert.Equal(all + sale.yyProfit + sale.governorProfit + sale.vipProfit + sale.kungfuProfit + sale.badgeProfit, game.Silver - silver);
        Assert.Equal(market.shipList.Sum(static hold => hold.cargo!.num), game.Gets<down.ExEnterYY>(new up.ExEnterYY { cityid = Havana }).bizVal);
        Assert.All(game.Gets<down.ExWatchYY>(new up.ExWatchYY { cityid = Havana }).ranklist, static row => Assert.Equal(80, row.num));
        Assert.Equal(Status.NoGoods, game.Asks(new up.ExSellYY { isForced = true }).Status);
    }

    [Fact]
    public void A_treasure_comes_to_the_best_traders_at_ten_and_to_everybody_at_noon()
    {
        const int Genoa = 17, GoldCup = 61;
        var game = InHavana().LoadsWhatIsWanted();
        var other = game.Home.NewCaptain(Ready.Veteran, "哈瓦那");
        (int Trader, int Other) Offered(int day, double hour)
        {
            int For(string roleid)
            {
                var row = new down.BuyInfo();
                game.Home.With(roleid, captain => row = game.Get<Stalls>().Rows(captain, Genoa)[^1]);
                return row.num;
            }
            game.StaysUntil(day, hour);
            return (For(game.RoleId), For(other));
        }
        void Buys(string roleid, int count) => game.Home.With(roleid, captain => game.Get<Stalls>().HandOut(captain, Genoa, GoldCup, count));

        game.AtHarbour(captain => game.Get<Colonies>().Appoint(game.Get<CaptainDirectory>().Of(captain), Havana));
        game.Taps("交易所").Taps("卖出").Taps("closeBtn");
        Assert.Equal([(0, 0), (800, 800)], new[] { Offered(0, 11.9), Offered(0, 12.1) });
        Buys(other, 800);
        var early = Offered(1, 9.98);
        game.Waits(TimeSpan.FromMinutes(3));   // news is for those who are there
        Assert.Equal([(0, 0), (80, 0), (880, 800)], new[] { early, Offered(1, 10.1), Offered(1, 12.1) });
        Buys(game.RoleId, 100);
        Assert.Equal([(780, 780), (780, 780), (800, 800)], new[] { Offered(1, 12.2), Offered(2, 10.1), Offered(2, 12.1) });

        var news = game.Told.Select(static told => told.param).OfType<down.Fsa>().Single(static it => it.doc == NoticeDoc.DemandShare);
        Assert.Equal((Havana, Genoa, GoldCup, 80), (news.id, news.capacity, news.goodslist[0].id, news.goodslist[0].num));
    }

    [Fact]
    public void A_new_town_ranks_nobody_from_before_its_founding()
    {
        const int Veracruz = 45;
        var game = InHavana();
        int Ranked(int daysAgo) => game.Harbours(captain => game.Get<ColonialMarket>().Ranking(captain.Realm, Veracruz, daysAgo).ranklist.Count);
        game.AtHarbour(captain => game.Get<Colonies>().Found(game.Get<CaptainDirectory>().Of(captain), Veracruz));
        Assert.Equal([0, 0], new[] { 0, 6 }.Select(Ranked));
        game.StaysUntil(1, 20);
        Assert.True(Ranked(0) > 1);
    }

    [Theory]
    [InlineData(0, 0, "均为0,是否花费25金币", 25, 146)]
    [InlineData(3, 0, "需求货物数量为0,是否花费20金币", 20, 146)]
    [InlineData(0, 9, "许可证数量为0,是否花费5金币", 5, 1)]
    public void A_forced_sale_costs_what_its_question_names(int permits, int wanted, string question, int gold, int unforced)
    {
        var game = Voyage.As(Ready.Veteran, at: "哈瓦那", prepare: captain => captain.State.snum = permits).LoadsWhatIsWanted();
        LeaveWanted(game, wanted);
        Assert.Equal(unforced, game.Asks(new up.ExSellYY()).Status);
        var before = game.Gold;
        game.Taps("交易所").Taps("卖出").Sees(question).Taps("确定").AgreesWithHarbour();
        Assert.Equal(gold, before - game.Gold);
    }

    [Fact]
    public void Who_comes_too_late_for_the_demand_is_offered_the_forced_sale_at_the_next_visit()
    {
        var game = InHavana().LoadsWhatIsWanted().Taps("交易所");
        LeaveWanted(game, 0);
        game.Taps("卖出").Plays(1).Taps("closeBtn").Taps("交易所").Taps("卖出").Sees("需求货物数量为0").Taps("确定").AgreesWithHarbour();
    }

    [Fact]
    public void A_sale_brings_the_profit_that_is_shown_though_prices_have_fallen_since()
    {
        var game = InHavana().LoadsWhatIsWanted().Taps("交易所");
        var (silver, shown) = (game.Silver, game.Reads("profit/txt"));
        game.AtHarbour(captain => game.Get<Stalls>().TakeIn(captain.Realm, Havana, game.Get<Manifests>().Aboard(captain)[0].Load with { Count = 100_000 }));
        var sale = game.Taps("卖出").Plays(1).LastTold<down.ExSellYY>();
        Assert.Contains($">{game.Silver - silver - sale.yyProfit - sale.vipProfit - sale.kungfuProfit - sale.badgeProfit}<", shown);

        var next = game.LoadsWhatIsWanted().Gets<down.ExSellYY>(new up.ExSellYY { isForced = true });
        Assert.True(next.vipProfit < sale.vipProfit, "A price that was shown is paid once.");
    }

    [Fact]
    public void An_open_market_follows_the_next_demand()
    {
        var game = InHavana();
        LeaveWanted(game, 0);
        game.Taps("交易所").Waits(TimeSpan.FromSeconds(game.LastTold<down.ExEnterYY>().lefttime + 90));
        Assert.True(game.LastTold<down.ExEnterYY>().needNum > 0);
        Assert.Contains(game.Told, static told => told.param is down.Fsa { doc: 77, id: Havana });
    }

    [Fact]
    public void A_card_doubles_the_demands_once_until_they_change()
    {
        var game = InHavana();
        var card = new up.UseDepot { stockId = game.Harbours(static captain => captain.Seen.itemlist.Find(static stack => stack.itemsn == 9101)!.stockId) };
        (int, int) Wanted(int times = 1) => game.Gets<down.ExEnterYY>(new up.ExEnterYY { cityid = Havana }) is var it ? (it.needNum * times, it.profitAdd * times) : default;
        var doubled = Wanted(times: 2);
        Assert.Equal((Status.OK, Status.NotOverYet), (game.Asks(card).Status, game.Asks(card).Status));
        Assert.Equal(doubled, Wanted());
        game.Time.Advance(TimeSpan.FromHours(4));
        Assert.Equal(Status.OK, game.Asks(card).Status);
    }

    [Fact]
    public void A_refused_market_or_ranking_shows_nothing_of_the_last_visit()
    {
        var game = InHavana().Taps("交易所").Taps("获利排名").Sees("今日贸易情况").Presses(Engine.input.Key.Back).Taps("交易所").Sees("需求货物");
        game.Faults.Next(CMD.ExWatchYY, Faults.Kind.Refused, Status.WrongPlace);
        game.Taps("获利排名").Sees("位置错误").SeesNoMore("今日贸易情况").Taps("closeBtn");
        game.Faults.Next(CMD.ExEnterYY, Faults.Kind.Refused, Status.WrongPlace);
        game.Taps("交易所").Plays(1).SeesNoMore("需求货物").Taps("交易所").Sees("需求货物");
    }

    [Fact]
    public void The_ranking_keeps_a_week()
    {
        var game = InHavana().LoadsWhatIsWanted().Taps("交易所").Taps("卖出").Taps("closeBtn");
        Assert.Contains(game.Told, static told => told.param is down.Fsa { doc: 40, id: Havana, rank: >= 1 and <= 10 });
        game.Time.Advance(TimeSpan.FromHours(8));
        game.Plays(1).Time.Advance(TimeSpan.FromHours(8));
        game.Plays(1).Taps("交易所").Taps("获利排名").Sees("今日贸易情况");
        Assert.DoesNotContain(game.LastTold<down.ExWatchYY>().ranklist, static row => row.rolename == Proxies.player.vo.name);
        game.Taps("page/nextBtn").Sees("1日前贸易情况");
        Assert.Contains(game.LastTold<down.ExWatchYY>().ranklist, static row => row.rolename == Proxies.player.vo.name);

        object[] refused = [new up.ExWatchYY { cityid = Havana, day = 7 }, new up.ExWatchYY { cityid = 2 }, new up.ExEnterYY { cityid = 44 }];
        Assert.Equal([1, 1, 15], refused.Select(ask => (int)game.Asks(ask).Status));
    }

    [Fact]
    public void Development_has_six_names_whatever_its_value()
    {
        InHavana();
        foreach (var (value, name) in ((int, string)[])[(-5, "衰败"), (1999, "衰败"), (2000, "普通"), (9999, "繁华"), (10_000, "巅峰"), (int.MaxValue, "巅峰")])
            Assert.Contains(C.c(name), CaribExchange.GetBizText(value));
    }

    [Theory]
    [InlineData("交易所", CMD.ExEnterYY)]
    [InlineData("排名", CMD.RankListYY)]
    [InlineData("殿堂", CMD.PalaceCaptain)]
    public void A_window_whose_first_answer_is_refused_closes(string button, string command)
    {
        var game = InHavana();
        game.Faults.Next(command, Harbour.net.Faults.Kind.Refused, Status.Busy);
        game.Taps(button).Sees("玩家忙");
        Assert.Empty(Client.framework.gui.Panel.GetLivePanels());
    }
}
