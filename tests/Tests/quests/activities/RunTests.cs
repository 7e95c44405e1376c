using Client.boot;
using Client.framework.gui;
using Engine.input;
using Harbour;
using Harbour.assets;
using Harbour.caribbean;
using Harbour.ready;
using Harbour.world;
using Protocol;
using Protocol.codes;
using Tests.voyage;

namespace Tests.quests.activities;

/// <summary>The timed and the new-server activities. The clock begins on the Monday of an odd week, which is the captain's first day.</summary>
public sealed class RunTests : VoyageTest
{
    private const ushort NotNow = 114, TooLittle = 145;
    private const int Unclaimed = 0, ProfitResult = 11, Pearls = 17, Gift = 20, Yesterday = 26, RebateLeft = 27;   // letters

    private static int Dots => Panel.Front!.Find("tabs/view/content/points").Children.Count(static dot => dot.Active);

    private static int Id(int type, bool isNewbie = false) => Voyage.ActEntry(type, isNewbie).id;

    private static void Buys(Captain captain, int gold) => captain.Grant(new Award { BoughtGold = gold });

    [Fact]
    public void A_trader_claims_a_log_in_and_a_tier_hands_in_a_collection_and_finds_herself_ranked()
    {
        var game = Voyage.As(Ready.Trader).Taps("limitBtn").Sees("后结束");
        Assert.Equal(1, Dots);
        game.Taps("每日登船礼").Taps("领取").Sees("(已领取)");
        Assert.Equal((0, 110), (Dots, Proxies.player.vo.starfish));

        game.Taps("一掷千金").Sees("300").AtHarbour(static captain => captain.Pay(Price.Gold(299)));
        Assert.Equal(0, Dots);
        game.AtHarbour(static captain => captain.Pay(Price.Gold(1)));
        Assert.Equal(1, Dots);
        game.LogsInAgain().OpensAct(ActType.CostMulti);
        Assert.Equal(1, Dots);
        game.Sees("可领取").Taps("领取").Sees("已领取");
        Assert.Equal(0, Dots);
        game.Sees("立即前往").OpensAct(ActType.CostDay).Sees("即将开始").SeesNoMore("立即前往");

        game.Taps("收藏家的清单").Taps("row0/btn").Sees("剩余:4").Taps("row1/btn").Sees("数量不足").Sees("集齐了所有活动材料");
        game.Taps("擂台争锋").Sees("当前第1名");
        Assert.Contains(game.LastTold<down.TimedRankWatch>().ranklist, static row => row.rolename == Proxies.player.vo.name);
        game.Taps("收藏家的清单").Sees("剩余:4").Presses(Key.Back).AgreesWithHarbour();
        Assert.Single(game.Asked, static it => it.cmd == CMD.TimedCollectionWatch);
    }

    [Fact]
    public void The_gifts_of_the_last_days_are_in_sight_when_they_can_be_claimed()
    {
        var game = Voyage.As(Ready.Trader).SleepsFor(days: 6);
        for (var day = 0; day < 4; day++) game.Gets<down.TimedLoginAward>(new up.TimedLoginAward { id = Id(ActType.Login) });
        game.OpensAct(ActType.Login).Taps("row4/btn").Taps("row5/btn").Taps("row6/btn").Plays(1);
        Assert.Equal(AwardStage.Claimed, Proxies.player.vo.timedLoginStatus);
    }

    [Fact]
    public void In_two_weeks_without_a_log_out_every_type_opens_and_every_claim_pays_once()
    {
        var game = Voyage.As(Ready.Veteran);
        var (opened, claims) = (new HashSet<(bool, int)>(), 0);
        for (var day = 0; day < 14; day++, game.Presses(Key.Back).SleepsFor(days: 1))
        {
            game.AtHarbour(static captain =>
            {
                Buys(captain, 500);
                captain.Pay(Price.Gold(500));
                captain.Tell(new down.ExAddSnum());   // any record that carries the gold
            });
            foreach (var isNewbie in (bool[])[false, true])
                foreach (var act in Voyage.ActEntries(isNewbie).Where(static act => act.status == ActStatus.Open))
                {
                    var isNew = opened.Add((isNewbie, act.type));
                    if (!isNew && act.type is not (<= ActType.CostMulti or ActType.TopupRebate)) continue;
                    game.TakeComplaints();
                    game.OpensAct(act.type, isNewbie);
                    Assert.Empty(game.TakeComplaints());
                    Assert.Equal(0, game.Told.Last(static it => it.cmd.EndsWith("Watch")).status);
                    for (; Claim(game) is { } request; claims++) Assert.Equal(Status.Claimed, game.Asks(request).Status);
                }
            Assert.False(Proxies.player.HasLimitAward());
        }

        // Each day in both families a log-in; each day two tiers of the daily kinds; three of each whole run; a rebate a day where it runs.
        Assert.Equal((16 + 11, 2 * 14 + 3 * 14 * 2 + 4 * 3 + 14 + 7), (opened.Count, claims));
        Assert.Equal(14 + 7, game.LettersOf(Yesterday).Count(static letter => letter.Award.Gold == 50));
        Assert.Empty(game.LettersOf(Unclaimed).Concat(game.LettersOf(RebateLeft)));
        Assert.False(game.CanTap("newBtn"));
        Proxies.menu.ShowNewbieAct(-1);
        game.Sees("目前未开放活动");
        Assert.False(Panel.GetPanel("actWeek")!.isLiving);
    }

    [Fact]
    public void What_was_earned_and_left_comes_by_letter_once_however_long_the_captain_stays_away()
    {
        var game = Voyage.As(Ready.Trader).AtHarbour(static captain =>
        {
            Buys(captain, 300);
            captain.Did(new Sold(captain, 13, [], 90_000_000));
        });
        game.Gets<down.TimedTongbaoAward>(new up.TimedTongbaoAward { id = Id(ActType.TopupDay), id2 = 1 });
        game.LogsInAgain(after: TimeSpan.FromDays(40)).LogsInAgain(after: TimeSpan.FromDays(7));

        // The timed day's second tier; both of the new server's day; the first of its whole run. Log-ins and tasks have letters of their own.
        Assert.Equal([35, 7 + 35, 35], game.LettersOf(Unclaimed).Where(static letter => letter.Award.Gold > 0 && !letter.Title.EndsWith('禮')).Select(static letter => letter.Award.Gold));
        Assert.Equal(60, Assert.Single(game.LettersOf(RebateLeft)).Award.Gold);
        Assert.Equal((1, 100), game.LettersOf(ProfitResult).Select(static letter => (letter.Param!.num, letter.Award.Gold)).First());
        Assert.Equal((100 + 5, 0), (Assert.Single(game.LettersOf(Pearls)).Award.Pearls, Proxies.player.vo.starfish));
        Assert.False(Proxies.player.vo.showNewbieAct);
    }

    [Fact]
    public void A_missed_day_loses_no_log_in_award()
    {
        var game = Voyage.As(Ready.Trader).OpensAct(ActType.FirstLogin, isNewbie: true);
        Assert.Equal(1, Dots);
        game.Taps("领取");
        Assert.Equal((0, false), (Dots, Proxies.player.HasNewbieAward()));
        game.LogsInAgain(after: TimeSpan.FromDays(3));
        Assert.True(Proxies.player.HasNewbieAward());
        game.OpensAct(ActType.FirstLogin, isNewbie: true);
        Assert.Equal([2, 1, 0, 0, 0, 0, 0], game.LastTold<down.NewbieLoginWatch>().awardlist.Select(static day => day.status));
        for (var missed = 0; missed < 3; missed++) game.Taps("领取");
        Assert.Equal([2, 2, 2, 2, 0, 0, 0], game.LastTold<down.NewbieLoginWatch>().awardlist.Select(static day => day.status));
        Assert.False(Proxies.player.HasNewbieAward());

        // Two more days are over when the captain looks in for the last time.
        game.LogsInAgain(after: TimeSpan.FromDays(2)).LogsInAgain(after: TimeSpan.FromDays(7));
        Assert.Equal(2, game.LettersOf(Unclaimed).Count);
    }

    [Fact]
    public void Claims_that_are_wrong_are_refused_and_change_nothing()
    {
        var game = Voyage.As(Ready.Trader);
        var (collection, ships, crew) = (Id(ActType.Collection), Proxies.item.GetItemBySn(6501)!.stockId, Proxies.item.GetItemBySn(6601)!.stockId);
        up.TimedCollectionAward HandIn(params (int Stack, int Count)[] stacks) =>
            new() { id = collection, id2 = 1, stocklist = [.. stacks.Select(static it => new up.IdNum { id = it.Stack, num = it.Count })] };
        (object Request, ushort Status)[] cases =
        [
            (new up.TimedLoginAward { id = Id(ActType.Login, isNewbie: true) }, Status.NotYet),
            (new up.NewbieLoginAward { id = Id(ActType.Login) }, Status.NotYet),
            (new up.TimedLoginAward { id = collection }, Status.NotYet),
            (new up.NewbieRebateAward { id = Id(ActType.CostRebate, isNewbie: true) }, Status.NotYet),
            (new up.NewbieLoginAward { id = Id(ActType.Login, isNewbie: true) }, NotNow),
            (new up.TimedRebateAward { id = Id(ActType.TopupRebate) }, NotNow),
            (new up.NewbieRebateAward { id = Id(ActType.TopupRebate, isNewbie: true) }, Status.NoAward),
            (new up.TimedTongbaoAward { id = Id(ActType.CostMulti), id2 = 1 }, Status.NoAward),
            (HandIn((ships, 2)), TooLittle),
            (HandIn((ships, 2), (ships, 2)), TooLittle),
            (HandIn((ships, 2), (crew, 1)), TooLittle),
            (HandIn((ships, 2), (99_999, 2)), TooLittle),
        ];
        Assert.Equal(cases.Select(static it => it.Status), cases.Select(it => game.Asks(it.Request).Status));
        game.AgreesWithHarbour();

        Assert.Equal([0, 0, 0, 0, 0, Status.Claimed], Enumerable.Range(0, 6).Select(_ => (int)game.Asks(HandIn((ships, 2), (crew, 2))).Status));
        Assert.Equal(NotNow, game.SleepsFor(days: 7).Asks(HandIn()).Status);
    }

    [Fact]
    public void Gifts_are_drawn_among_those_who_are_there_and_the_next_player_sees_no_draw_that_is_over()
    {
        var game = Voyage.As(Ready.Trader).SleepsFor(days: 7).Sees("远航礼盒</color>×").Waits(TimeSpan.FromHours(6));
        var winners = game.Told.Select(static it => it.param).OfType<down.Fsa>().Where(static notice => notice.doc == 45).ToList();
        var won = winners.Count(static notice => notice.rolename == Proxies.player.vo.name);
        Assert.InRange(winners.Count, 12 * 3, 13 * 3);
        Assert.InRange(won, 1, 9);

        game.LogsOut().Time.Advance(TimeSpan.FromDays(7));
        Assert.Equal(won, game.LogsIn().LettersOf(Gift).Count);
        Assert.False(game.Shows("远航礼盒</color>×"));
    }

    [Fact]
    public void Lost_treasures_turn_up_one_time_in_five_while_their_run_lasts()
    {
        static void Fishes(Captain captain)
        {
            for (var i = 0; i < 150; i++) captain.Did(new Fished(captain, IsRare: false));
        }
        var game = Voyage.As(Ready.Trader).AtHarbour(Fishes);
        Assert.Empty(game.LettersOf(0));
        var before = game.SleepsFor(days: 7).LettersOf(0).Count;
        game.AtHarbour(Fishes).OpensAct(ActType.LostTreasure).Sees("钓宝");
        var listed = game.LastTold<down.TimedYuanyangLostWatch>().awardlist[0].item.ConvertAll(static item => item.id);
        var found = game.LettersOf(0)[before..];
        Assert.InRange(found.Count, 15, 45);
        Assert.All(found, letter => Assert.Contains(Assert.Single(letter.Award.Items).itemsn, listed));
    }

    /// <summary>Presses the view's first claim button, wherever it has scrolled to.</summary>
    /// <returns>What was asked. Null: there is nothing to claim.</returns>
    private static object? Claim(Voyage game)
    {
        var buttons = Voyage.ActPart("nameTxt").Parent!.GetBelow<Engine.ui.Button>().Where(static button => button.Object.ActiveInTree);
        if (buttons.FirstOrDefault(static button => button.Object.Find("txt")?.Get<Engine.ui.Text>()!.Value == "領取") is not { } claim) return null;
        claim.Clicked!();
        game.Plays(Voyage.Moment);
        Assert.Equal(Status.OK, game.Told.Last(static it => it.cmd.EndsWith("Award")).status);
        return game.Asked.Last(static it => it.cmd.EndsWith("Award")).msg;
    }
}
