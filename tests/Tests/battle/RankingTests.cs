using Client.battle.boards;
using Client.boot;
using Client.boot.exit;
using Client.framework.gui;
using Engine.input;
using Harbour.battle;
using Harbour.battle.ranking;
using Harbour.folk;
using Harbour.mail;
using Harbour.net;
using Harbour.ready;
using Harbour.state;
using Harbour.world;
using Protocol;
using Protocol.codes;
using Protocol.data;
using Tests.mail;
using Tests.voyage;

namespace Tests.battle;

/// <summary>The ranking match, the leaderboards, and the window before the way out.</summary>
public sealed class RankingTests : VoyageTest
{
    private const string Boldest = "rankG/0/btn";

    private static Voyage InTheMatch(Ready ready) => Voyage.As(ready).Taps("campFightBtn").Taps("排名赛").Sees("当前排名:201");

    /// <summary>By sinking a captain of that level.</summary>
    private static int Learnt(Voyage game, int level) => game.Get<GameData>().level.Find(level)!.kill_exp;

    /// <summary>Without a fight worth watching.</summary>
    private static void Beats(Voyage game, string roleid, int rank) => game.Home.With(roleid, captain =>
    {
        var ranks = game.Get<Ranks>();
        ranks.Join(captain);
        ranks.Settle(game.Get<CaptainDirectory>().Of(captain), ranks.Holder(captain.Realm, rank), Verdict.Won, new down.Pk());
    });

    [Fact]
    public void A_victory_takes_the_rank_a_second_challenge_takes_gold_and_the_next_day_pays()
    {
        var game = InTheMatch(Ready.Veteran).Taps(Boldest).FightsItOut().Sees("当前排名:140").Sees("获胜!排名升至140").Sees("距离下次挑战时间 00:04");
        Assert.Contains("140", Client.framework.Core.aniCanvas.gameObject.GetBelow<Engine.ui.Text>().Select(static text => text.Value));
        var gold = game.Gold;
        game.Taps(Boldest).Sees("冷却时间").Taps("MoneyAlert/btn0").FightsItOut().Sees("当前排名:98").AgreesWithHarbour();
        Assert.Equal(gold - 10, game.Gold);

        game.Taps("查看记录").Taps("rows/row1/btn").EntersBattle();
        Assert.True(Proxies.fight.isWatch);
        game.FightsItOut().Taps("watchBtn").FightsItOut().Taps("完整排名").Sees("1/21").Taps("nextBtn").Sees("2/21").Taps("closeBtn");
        game.Taps("awardInfoBtn").Sees("当前奖励");
        Assert.Equal(Status.NoAward, game.Asks(new up.DareAward()).Status);

        game.LogsInAgain(after: TimeSpan.FromDays(3)).Taps("campFightBtn");
        Assert.True(Panel.Front!.Find("point0").Active);
        game.Taps("排名赛").Sees("您昨日排名第98").Sees("挑战你").Taps("awardBtn").Sees("已领取").AgreesWithHarbour();
        Assert.Equal((3, Status.Claimed), (game.LastTold<down.DareEnter>().text.Count, game.Asks(new up.DareAward()).Status));
    }

    [Fact]
    public void The_morning_after_a_contest_of_ranks_costs_no_place_in_it()
    {
        var game = Voyage.As(Ready.Trader).OpensAct(ActType.RankByMatch);
        var best = game.LastTold<down.TimedRankWatch>().ranklist[0].rolename;
        var (directory, ranks) = (game.Get<CaptainDirectory>(), game.Get<Ranks>());
        Beats(game, game.RoleId, game.Harbours(captain => ranks.RankOf(directory.Named(captain.Realm, best)!)) - 1);
        // The best rival is next below, and sure to win.
        game.AtHarbour(static captain => captain.State.shiplist.ForEach(static ship => (ship.id, ship.level) = (1, 1))).LogsInAgain(after: TimeSpan.FromDays(7));
        Assert.Single(game.LettersOf(LetterDoc.RankLost));
        Assert.Equal(1, Assert.Single(game.LettersOf(LetterDoc.RankingResult)).Param!.num);
    }

    [Fact]
    public void Nobody_challenges_from_the_passage_or_the_Caribbean()
    {
        static int Challenges(Voyage game)
        {
            game.Gets<down.DareEnter>(new up.DareEnter());
            return game.Asks(new up.Dare { rank = 200 }).Status;
        }
        Assert.Equal(Status.WrongPlace, Challenges(Voyage.As(Ready.Trader).EntersPassage()));
        Assert.Equal(Status.WrongPlace, Challenges(Voyage.InHavana()));
    }

    [Theory]
    [InlineData(1, new[] { 1, 1 })]
    [InlineData(3, new[] { 1, 1, 2, 3 })]
    [InlineData(6, new[] { 1, 2, 3, 4, 5, 6 })]
    [InlineData(200, new[] { 1, 140, 160, 180, 199, 200 })]
    public void The_rows_reach_further_the_lower_the_rank(int own, int[] rows) => Assert.Equal(rows, Ranks.RowsOf(own));

    [Fact]
    public void A_defeat_changes_no_rank_and_what_is_not_offered_is_refused()
    {
        var game = InTheMatch(Ready.Trader);
        (object, int)[] refused =
        [
            (new up.Dare { rank = 201 }, 65), (new up.Dare { rank = 2 }, Status.NoTarget), (new up.Dare { rank = -1 }, Status.NoTarget),
            (new up.FightWatch { fightId = "../1" }, Status.NoTarget), (new up.RankList { type = 1 }, Status.BadRequest),
        ];
        foreach (var (ask, status) in refused) Assert.Equal(status, game.Asks(ask).Status);
        Assert.Equal(21, game.Gets<down.DareRankList>(new up.DareRankList { pagenum = 999 }).pagenum);

        game.Taps("dareTopBtn").EntersBattle();
        Assert.Equal(Status.Busy, game.Asks(new up.Dare { rank = 200, isForced = true }).Status);
        game.WatchesTheBattle();
        Assert.Equal(Learnt(game, Proxies.player.vo.roleLevel) / 3, Proxies.fight.pkEndData!.updateCaptain[0].addexp);
        game.FightsItOut().Sees("失败!排名不变").Sees("当前排名:201");
        Assert.Equal(Proxies.player.vo.name, game.LastTold<down.DareEnter>().peak!.player2!.name);
        game.Waits(TimeSpan.FromMinutes(10)).SeesNoMore("距离下次挑战时间");
    }

    [Fact]
    public void Who_is_overtaken_sees_it_at_once_and_gets_a_letter()
    {
        var game = InTheMatch(Ready.Trader);
        var rival = new BareCaptain(game, game.Home.NewCaptain(Ready.Veteran));
        rival.Asks(new up.DareEnter());
        rival.Asks(new up.Dare { rank = 201 });
        game.Sees("将你战败!排名降至202").Sees("当前排名:202");
        Assert.Equal(6, game.Harbours(static captain => captain.Keeps<Mailbox>().letters[^1].Doc));

        var told = game.Presses(Key.Back).Told.Count(static it => it.cmd == CMD.DareRankUpdate);
        Beats(game, rival.RoleId, 1);
        game.Sees("排名升至1!");
        Assert.Equal(told, game.Told.Count(static it => it.cmd == CMD.DareRankUpdate));
    }

    [Fact]
    public void A_question_to_pay_holds_as_long_as_the_same_rival_has_the_rank()
    {
        var game = InTheMatch(Ready.Veteran).Taps(Boldest).FightsItOut().Taps(Boldest).Sees("冷却时间");
        var other = game.Home.NewCaptain(Ready.Veteran);
        int Rank(int row) => game.LastTold<down.DareEnter>().ranklist[row].rank;

        game.WithoutALink(() => Beats(game, other, Rank(2))).Plays(65).Taps("MoneyAlert/btn0").FightsItOut().Sees("当前排名:98");
        var gold = game.Taps(Boldest).Sees("冷却时间").Gold;
        Beats(game, other, Rank(1));
        game.Plays(1).Taps("MoneyAlert/btn0").Sees("无目标");
        Assert.Equal(gold, game.Gold);
    }

    [Fact]
    public void Who_is_overtaken_while_the_link_is_down_sees_it_once_that_is_up()
    {
        var game = InTheMatch(Ready.Trader);
        var rival = game.Home.NewCaptain(Ready.Veteran);
        game.WithoutALink(() => Beats(game, rival, 201)).Sees("当前排名:202", within: 65);
        Beats(game, game.RoleId, 201);
        game.Sees("当前排名:201");
    }

    [Fact]
    public void A_fight_is_kept_as_long_as_a_record_names_it()
    {
        var game = Voyage.As(Ready.Trader);
        string Newest() => game.Gets<down.DareEnter>(new up.DareEnter()).text[0].sid;
        bool IsKept(string id) => game.Harbours(captain => game.Get<Replays>().Find<down.Pk>(captain.Realm, id) is not null);

        Beats(game, game.RoleId, 2);
        var plain = Newest();
        Beats(game, game.RoleId, 1);
        var peak = Newest();
        for (var i = 0; i < 10; i++) Beats(game, game.RoleId, 50 + i);
        Assert.Equal((false, true), (IsKept(plain), IsKept(peak)));
        Beats(game, game.RoleId, 1);
        Assert.False(IsKept(peak));
    }

    [Fact]
    public void Every_board_is_full_finds_the_player_and_leads_on()
    {
        var game = Voyage.As(Ready.Trader).Taps("排行");
        foreach (var (tab, door) in ((string, string)[])[("", "mail"), ("贸易排名", "mail"), ("战斗排名", "mail"), ("船只排名", "shipInfo"), ("船长排名", "captainInfo")])
        {
            if (tab != "") game.Taps(tab);
            Assert.Equal(10, game.Sees("1/21").LastTold<down.RankList>().ranklist.Count);
            var page = game.Taps("查看自己").LastTold<down.RankList>().ranklist;
            var own = page.FindIndex(row => row.roleid == game.RoleId);
            Assert.Equal(door != "mail", game.CanTap($"txtListG/{own}/btn"));
            Assert.DoesNotContain(page, static row => row.kungfulist.Contains(CaptainValues.Broadside));   // no card counts the plain shot as a skill

            game.Taps($"txtListG/{(own + 1) % page.Count}/btn");
            Assert.Equal(door, Panel.Front!.uiName);
            game.Presses(Key.Back).Taps("排行");
        }
    }

    [Fact]
    public void A_career_is_counted_from_nothing()
    {
        var game = Voyage.As(Ready.Newcomer);
        Rank.Show(2);
        game.Taps("查看自己").Sees("你暂未进入排名").AtHarbour(captain =>
        {
            for (var i = 0; i < 5; i++) captain.Did(new Fought(captain, BattleKind.Captain, HasWon: i == 0));
            for (var i = 0; i < 3; i++) captain.Did(new CameToHelp(captain, game.Get<CaptainDirectory>().Of(captain), HasWon: false));
            captain.Did(new Fought(captain, BattleKind.RankingMatch, HasWon: true));
            captain.Did(new Sold(captain, 2, [], 1_987_654_321));
        });
        game.Taps("贸易排名").Sees("1987654321").Taps("战斗排名").Taps("查看自己").Sees("12%");
    }

    [Theory]
    [InlineData(null, 2)]
    [InlineData(Faults.Kind.Refused, 1)]
    [InlineData(Faults.Kind.NoAnswer, 1)]
    public void The_back_key_tells_what_is_left_and_what_tomorrow_brings(Faults.Kind? fault, int icons)
    {
        var game = Voyage.As(Ready.Trader);
        if (fault is { } kind) game.Faults.Next(CMD.DareEnter, kind, Status.Busy);
        game.Presses(Key.Back).Sees(">10</color> 次副本").Element("退出游戏");
        Assert.Equal(icons, Panel.Front!.Find("iconGroup").Children.Count(static icon => icon.Active));
        game.Taps("exitGame/btn1").Sees("钟声礁").Presses(Key.Back);

        Proxies.player.vo.signlist.Clear();
        ExitGame.Show();
        Assert.False(game.Sees("明日登录").CanTap("退出游戏"));
    }
}
