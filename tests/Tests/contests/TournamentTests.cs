using Client.boot;
using Engine.input;
using Engine.ui;
using Harbour.ready;
using Protocol;
using Protocol.codes;
using Tests.mail;
using Tests.voyage;

namespace Tests.contests;

public sealed class TournamentTests : VoyageTest
{
    private const int Saturday = 5, Token = 1646, GroupLetter = 30, FinalLetter = 31, ResultLetter = 33;

    private static down.ZhengbaEnter State(Voyage game) => game.Gets<down.ZhengbaEnter>(new up.ZhengbaEnter());

    private static ushort Dares(Voyage game, string roleid)
    {
        var status = game.StatusOf(new up.ZhengbaDare { roleid = roleid });
        if (status == 0) game.FightsItOut();
        return status;
    }

    [Fact]
    public void A_place_is_won_and_the_view_returns_with_it()
    {
        var game = Voyage.InHavana().Taps("fightBtn").Sees("小组赛B组");
        var (tokens, supplies, holder) = (game.Has(Token), game.Supplies, game.LastTold<down.ZhengbaEnter>().B[^1]);
        game.ScrollsTo("GroupB", "row39").Taps("row39/fightBtn").Sees("胜利后和该玩家交换位置").Taps("确定").FightsItOut().Sees("小组赛B组");

        var ladder = game.LastTold<down.ZhengbaEnter>();
        Assert.Equal(game.RoleId, ladder.B[^1].roleid);
        Assert.DoesNotContain(ladder.A.Concat(ladder.B), row => row.roleid == holder.roleid);
        Assert.Equal((tokens - 1, supplies), (game.Has(Token), game.Supplies));
        Assert.Single(game.Told, static told => told.param is down.ZhengbaUIUpdate);
        game.Sees("排名上升").Taps("战斗记录").Sees("胜利").Taps("row0/btn").FightsItOut().Sees("小组赛B组").AgreesWithHarbour();

        game.ComesBackToHavana(Saturday, 22);
        Assert.Equal(8, Assert.Single(game.LettersOf(ResultLetter)).Param!.ranklist.Count);
    }

    [Fact]
    public void The_paper_knows_one_champion_of_the_week()
    {
        var game = Voyage.InHavana().ComesBackToHavana(Saturday, 22).ComesBackToHavana(Saturday + 7, 22);
        Assert.Single(game.Gets<down.YuanyangDailyNews>(new up.YuanyangDailyNews()).text, static news => news.doc == NoticeDoc.HeadlineChampion);
    }

    [Fact]
    public void A_challenge_costs_what_its_dialog_names()
    {
        var game = Voyage.InHavana();
        (int Tokens, long Gold) Purse() => game.Harbours(static captain => (captain.Depot.Count(Token), captain.Seen.feiqian + captain.Seen.tongbao));
        game.AtHarbour(static captain => captain.Depot.Take(Token, captain.Depot.Count(Token) - 2));
        var (gold, ladder) = (Purse().Gold, State(game));

        Assert.Equal([65, 193, 0, 195], new[] { game.RoleId, "nobody", ladder.A[38].roleid, ladder.B[37].roleid }.Select(rival => (int)Dares(game, rival)));
        Dares(game, ladder.A[39].roleid);
        Assert.Equal((1, gold), Purse());
        Assert.Equal(game.RoleId, State(game).A[38].roleid);

        Dares(game, ladder.B[38].roleid);
        Assert.Equal((1, gold - 60), Purse());
        Assert.Equal((ladder.B[38].roleid, game.RoleId), (State(game).A[38].roleid, State(game).B[38].roleid));
        Assert.Equal(2, game.Told.Count(static told => told.param is down.ZhengbaUIUpdate));
        Assert.Equal(192, Dares(game.ComesBackToHavana(Saturday, 9), ladder.B[37].roleid));
    }

    [Fact]
    public void Who_was_offered_a_friendly_bout_pays_nothing_for_a_rival_who_has_risen_since()
    {
        var game = Voyage.InHavana();
        var rival = new BareCaptain(game, game.Home.NewCaptain(Ready.Veteran, "哈瓦那"));
        void RivalTakes(int index, string from)
        {
            while (rival.Gets<down.ZhengbaEnter>(new up.ZhengbaEnter()).B[index].roleid != rival.RoleId)
                foreach (var ask in (object[])[new up.ZhengbaDare { roleid = from }, new up.PkAniEnd(), new up.ShowExpEnd()]) rival.Asks(ask);
        }

        Dares(game, State(game).B[38].roleid);
        RivalTakes(39, from: State(game).B[39].roleid);
        var (me, them) = (rival.Gets<down.ZhengbaEnter>(new up.ZhengbaEnter()).B[38].roleid, State(game).B[39].roleid);
        RivalTakes(38, from: me);
        var tokens = game.Has(Token);
        Assert.Equal(Status.BadRequest, Dares(game, them));
        Assert.Equal((tokens, them), (game.Has(Token), State(game).B[38].roleid));
        Dares(game, them);
        Assert.Equal(tokens - 1, game.Has(Token));
    }

    [Fact]
    public void On_Saturday_the_bracket_fills_and_the_champion_wears_the_crown()
    {
        var game = Voyage.InHavana().ComesBackToHavana(Saturday, 20.45).Taps("fightBtn").Sees("00:02:5").Sees("B4");
        var ladder = game.LastTold<down.ZhengbaEnter>();
        Assert.Equal(new[] { ladder.A[0], ladder.B[3], ladder.A[2], ladder.B[1], ladder.B[0], ladder.A[3], ladder.B[2], ladder.A[1] }.Select(static row => row.roleid),
            ladder.C.Select(static row => row.roleid));
        Assert.Equal([4, 6, 7], new[] { 4, 10, 10 }.Select(minutes => State(game.Waits(TimeSpan.FromMinutes(minutes))).matchlist.Count));
        Assert.All(game.Told.Select(static it => it.param).OfType<down.Fsa>().Where(static news => news.doc == NoticeDoc.FinalMatch), static match => Assert.NotEqual(0, match.quality));

        game.SeesNoMore("00:00").Taps("closeBtn").Taps("fightBtn").Sees("亚军").Sees("连冠").Taps("match6").FightsItOut().Sees("亚军");
        game.Taps("冠军榜").Sees("夺冠次数").Presses(Key.Back);
        Assert.Equal(State(game).winRoleid, Assert.Single(game.LastTold<down.ZhengbaChampion>().ranklist).roleid);
    }

    [Fact]
    public void The_finalists_notice_names_the_sea_once_and_keeps_the_pairs_apart()
    {
        Voyage.As(Ready.Newcomer);
        var notice = Proxies.notice.GetFsa(new() { doc = 90, campid = CampType.CAMP_CARIB, ranklist = [.. "安鲍陈丁恩冯高韩".Select(static name => new down.UserBrief { name = $"{name}" })] });
        Assert.Matches("= +加勒比爭霸賽八強已正式產生！對戰如下：安vs鲍；陈vs丁；恩vs冯；高vs韩。八強賽", Markup.Strip(notice));
    }

    [Fact]
    public void After_a_month_both_awards_have_come_once()
    {
        var game = Voyage.InHavana();
        game.AtHarbour(static captain =>
        {
            // Ships that were built mightier than any of the folk's.
            foreach (var ship in captain.State.shiplist) (ship.id, ship.level) = (30, 200);
        });
        Dares(game.ComesBackToHavana(0, 10), State(game).A[0].roleid);
        game.ComesBackToHavana(30, 9);

        Assert.Equal(30_000_000, game.LettersOf(GroupLetter).Sum(static letter => letter.Award.Silver));
        Assert.Equal(100_000_000, game.LettersOf(FinalLetter).Sum(static letter => letter.Award.Silver));
        Assert.Equal(2, game.Gets<down.ZhengbaChampion>(new up.ZhengbaChampion()).ranklist.Sum(static row => row.num));
        Assert.DoesNotContain(State(game).A, row => row.roleid == game.RoleId);
    }
}

internal static class Ladders
{
    public static Voyage ScrollsTo(this Voyage game, string group, string row)
    {
        var list = Client.contests.tournament.Zhengba.instance!.Find(group + "/list");
        list.Get<Engine.ui.ScrollView>()!.Reveal(list.Find("view/content/" + row)!);
        return game.Plays(Voyage.Moment);
    }
}
