using Client.boot;
using Client.contests.governor;
using Engine.input;
using Gallery.contests;
using Harbour.caribbean;
using Harbour.contests.governor;
using Harbour.folk;
using Harbour.ready;
using Harbour.world.market;
using Tests.voyage;

namespace Tests.contests;

public sealed class GovernorTests : VoyageTest
{
    private const int Havana = Exploits.Havana, Elected = 23, Outbid = 21;

    private static up.CompeteJoin Bid(int place, int silver, int port = Havana) => new() { cityid = port, pos = place, price = silver };

    [Fact]
    public void The_veteran_weakens_the_port_and_bids_for_it()
    {
        var game = Voyage.InHavana().Taps("城主府").Sees("哈瓦那城主");
        game.Taps("破坏城市").Taps("使用").Sees("武装度-5").Taps("governorWuzhuang/bg/closeBtn").Sees("-1%");
        game.Taps("城市日志").Sees("撬锁的细作").Taps("governorLog/bg/closeBtn");
        game.Taps("btnCompete").Sees("你还未参战");
        Assert.Equal(180, GovernorCompete.instance!.Object.Find("arrow")!.Turn);   // downwards
        game.Sees("每天20:00:00开战").Taps("查看上轮").Sees("暂无上一轮").Taps("查看上轮");
        game.Taps("compete/watchBtn").Taps("siegeQueue/bg/closeBtn");

        var silver = game.Silver;
        game.Taps("seat5/btn").Taps("page/prevBtn").Sees("110000").Taps("确定").Sees("你已参战");
        game.Taps("修改出价").Taps("page/nextBtn").Taps("确定");
        Assert.Equal(silver - 130_000, game.Silver);
        game.Taps("修改出价").Taps("退出参战").Sees("你还未参战");
        Assert.Equal(silver, game.Silver);
        game.Taps("seat4/btn").Taps("确定").Sees("你已参战").AgreesWithHarbour();
    }

    [Fact]
    public void Who_has_won_while_away_replays_it_and_has_the_privileges()
    {
        var game = Voyage.InHavana();
        game.Asks(Bid(5, 110_000));
        game.ComesBackToHavana(1, 9);
        Assert.Equal(game.RoleId, Proxies.carib.GetCity(Havana)!.governor!.roleid);
        Assert.Equal(new DateTimeOffset(2026, 5, 4, 20, 0, 0, TimeSpan.Zero).ToUnixTimeSeconds(), Assert.Single(game.LettersOf(Elected)).Date);
        game.Taps("dailyBtn").Sees("逆袭").Taps("城主战报").Sees("成为城主").Presses(Key.Back);

        game.Taps("城主府").Sees("已连续担任城主1日");
        var (silver, office) = (game.Silver, game.LastTold<down.GovernorUI>());
        game.Taps("powers/1/btn").Sees($"{office.exTax * 20L}").Taps("governorAlert/btn").SeesNoMore("领取奖励");
        Assert.Equal(silver + office.exTax, game.Silver);
        Assert.Equal([107, 106], Taxes().Select(game.StatusOf));    // his first treasures are sold at noon

        game.Taps("btnCompete").Taps("查看上轮").Taps("replay5").EntersBattle().Taps("endBtn").Sees("城主府").AgreesWithHarbour();
        var treasure = game.Harbours(captain => game.Get<Stalls>().Rows(captain, 17)[^1]);
        Assert.Equal((61, true, game.RoleId), (treasure.goodsid, treasure.isOpen, treasure.governor?.roleid));

        silver = game.StaysUntil(1, 12.01).Silver;
        game.Taps("城主府").Taps("powers/0/btn").Taps("governorAlert/btn").SeesNoMore("领取奖励").AgreesWithHarbour();
        Assert.Equal(silver + 72_000, game.Silver);
        Assert.Equal([107, 107], Taxes().Select(game.StatusOf));

        static object[] Taxes() => [new up.GetExTax { cityid = Havana }, new up.GetNativeTax { cityid = Havana }];
    }

    [Fact]
    public void Each_day_has_its_tax_and_none_piles_up()
    {
        var game = Voyage.InHavana();
        game.AtHarbour(captain => game.Get<Colonies>().Appoint(game.Get<CaptainDirectory>().Of(captain), Havana));
        game.StaysUntil(1, 1).Taps("城主府").Taps("powers/1/btn").Taps("governorAlert/btn");
        Assert.False(game.CanTap("powers/1/btn"));
        var silver = game.Taps("governor/bg/closeBtn").StaysUntil(3, 1).Silver;
        game.Taps("城主府").Taps("powers/1/btn").Taps("governorAlert/btn").AgreesWithHarbour();
        Assert.Equal(silver + game.LastTold<down.GovernorUI>().exTax, game.Silver);
    }

    [Theory]
    [InlineData(43, "热那亚", 61)]
    [InlineData(47, "法马古斯塔", 62)]
    [InlineData(44, "圣彼得堡", 63)]
    [InlineData(53, "雷瓦尔", 64)]
    public void A_treasure_is_sold_in_Europe_to_the_whole_realm_while_a_player_governs(int colony, string market, int goods)
    {
        const int Locked = 21, LastRow = 4;
        var game = Voyage.As(Ready.Veteran, at: market);
        var (colonies, directory, buy) = (game.Get<Colonies>(), game.Get<CaptainDirectory>(), new up.ExBuy { goodsid = goods });
        Assert.Equal(Locked, game.StatusOf(buy));

        game.Home.With(game.Home.NewCaptain(Ready.Veteran, "哈瓦那"), other => colonies.Found(directory.Of(other), colony));
        game.Taps("交易所").Sees("城主解锁该货物").Sees("12:00有货").Taps("closeBtn").StaysUntil(0, 12.1).Taps("交易所").Buys(LastRow).AgreesWithHarbour();
        Assert.True(game.Harbours(captain => captain.Seen.shiplist.Exists(ship => ship.cargo?.goodsid == goods)));

        game.AtHarbour(captain => colonies.Appoint(directory.Folk(captain.Realm).First(), colony));
        Assert.Equal(Locked, game.StatusOf(buy));
    }

    [Fact]
    public void The_clock_reveals_the_rounds_and_bids_are_spent_once_they_begin()
    {
        var game = Voyage.InHavana();
        game.Asks(Bid(5, 110_000));
        game.StaysUntil(0, 19.99).Taps("城主府").Taps("btnCompete").Taps("查看上轮").Sees("暂无上一轮").Taps("修改出价").Waits(TimeSpan.FromMinutes(3)).Taps("确定").Sees("正在竞争城主");

        var contest = game.Gets<down.CompeteUI>(new up.CompeteUI { cityid = Havana });
        Assert.Equal((23, 2), (contest.lefttime / 3600, contest.actionlist.Count));   // hours until the next one
        Assert.Equal([164, 164], new object[] { Bid(5, 200_000), new up.CompeteExit { cityid = Havana } }.Select(game.StatusOf));
        Assert.NotEqual(game.RoleId, Proxies.carib.GetCity(Havana)!.governor!.roleid);

        game.Waits(TimeSpan.FromMinutes(6));
        Assert.Equal(game.RoleId, Proxies.carib.GetCity(Havana)!.governor!.roleid);
        Assert.Equal((0, 0), game.Gets<down.GovernorUI>(new up.GovernorUI { cityid = Havana }) is var office ? (office.exStat, office.nativeStat) : default);
        Assert.Equal([163, 166], new object[] { Bid(5, 200_000), new up.CompeteExit { cityid = Havana } }.Select(game.StatusOf));
    }

    [Fact]
    public void After_a_month_the_seat_was_won_once_and_held_every_day()
    {
        var game = Voyage.InHavana();
        game.Asks(Bid(5, 110_000));
        game.ComesBackToHavana(30, 9);

        Assert.Single(game.LettersOf(Elected));
        Assert.Equal(30, game.Gets<down.GovernorUI>(new up.GovernorUI { cityid = Havana }).electNum);
        Assert.Equal([80, 81], game.Gets<down.GetArmValText>(new up.GetArmValText { cityid = Havana }).text.Select(static line => line.doc));
        Assert.DoesNotContain(game.Told, static told => told.param is down.Fsa { doc: >= 52 and <= 55 });
    }

    [Fact]
    public void A_contest_halves_the_defences_and_the_log_tells_what_is_left()
    {
        var game = Voyage.InHavana().Taps("城主府").Taps("破坏城市").Taps("使用").Sees("武装度-5").StaysUntil(0, 20.5);
        Assert.Equal((80, -2), game.Gets<down.GetArmValText>(new up.GetArmValText { cityid = Havana }).text[0] is var line ? (line.doc, line.num) : default);
    }

    [Fact]
    public void The_outbid_get_all_back_and_what_is_refused_costs_nothing()
    {
        var game = Voyage.InHavana();
        var rival = game.Home.NewCaptain(Ready.Veteran, "哈瓦那");
        game.Asks(Bid(5, 150_000));
        var silver = game.Harbours(static captain => captain.Seen.money);
        (object Ask, int Status)[] refused =
        [
            (Bid(0, 900_000), 1), (Bid(6, 900_000), 1), (Bid(5, -1), 1), (Bid(5, 150_000), 1), (Bid(5, int.MaxValue), 17), (Bid(4, 900_000), 165), (Bid(5, 900_000, port: 45), 159),
            (new up.CompeteExit { cityid = 44 }, 167), (new up.GetExTax { cityid = Havana }, 160), (new up.CompeteWatch { cityid = Havana, pos = 7 }, 16),
        ];
        Assert.Equal(refused.Select(static one => one.Status), refused.Select(one => (int)game.StatusOf(one.Ask)));
        Assert.Equal(silver, game.Harbours(static captain => captain.Seen.money));

        game.Home.With(rival, captain => game.Get<Bidding>().CompeteJoin(captain, Bid(5, 160_000)));
        Assert.Equal(150_000, Assert.Single(game.LettersOf(Outbid)).Award.Silver);
    }

    [Fact]
    public void An_overtaken_bid_costs_nothing_and_shows_who_was_quicker()
    {
        var game = Voyage.InHavana().Taps("城主府").Taps("btnCompete").Taps("seat5/btn").Taps("确定").Sees("你已参战");
        game.Home.With(game.Home.NewCaptain(Ready.Veteran, "哈瓦那"), rival => game.Get<Bidding>().CompeteJoin(rival, Bid(5, 300_000)));
        var silver = game.Silver;
        game.Taps("修改出价").Taps("确定").Sees("出价必须高于当前报名者").Sees("你还未参战").Taps("seat5/btn").Sees("310000").Taps("确定").Sees("你已参战").AgreesWithHarbour();
        Assert.Equal(silver - 310_000, game.Silver);
    }

    [Fact]
    public void A_governor_arms_the_port_to_its_end_and_each_contest_halves_that()
    {
        var game = Voyage.InHavana().IsGiven((7703, 6));
        game.AtHarbour(captain => game.Get<Colonies>().Appoint(game.Get<CaptainDirectory>().Of(captain), Havana));
        int Uses(int card) => game.StatusOf(new up.UseArmValCard { cityid = Havana, stockId = Proxies.item.GetItemsBySn(card)[0].stockId });

        Assert.Equal([161, 28, 0, 0, 0, 0, 0, 162], new[] { 7712, 1646, 7703, 7703, 7703, 7703, 7703, 7703 }.Select(Uses));
        Assert.Equal(20, game.Harbours(captain => game.Get<Seats>().AdvantageOf(captain, Havana)));
        Assert.Equal(50, game.ComesBackToHavana(1, 9).Gets<down.GovernorUI>(new up.GovernorUI { cityid = Havana }).armVal);
    }
}
