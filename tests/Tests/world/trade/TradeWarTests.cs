using Client.boot;
using Client.world.war;
using Harbour.mail;
using Harbour.net;
using Harbour.ready;
using Harbour.world;
using Protocol;
using Protocol.codes;
using Tests.mail;
using Tests.voyage;

namespace Tests.world.trade;

public sealed class TradeWarTests : VoyageTest
{
    private const int Fortune = 900_000_000;

    private static Voyage Earns(Voyage game, long profit) => game.AtHarbour(captain => captain.Did(new Sold(captain, 13, [], profit)));

    private static down.CampProfitWatch Ranking(Voyage game, int camp, int day = 0, int page = 1) =>
        game.Gets<down.CampProfitWatch>(new up.CampProfitWatch { campid = camp, day = day, pagenum = page });

    private static Letter LetterOf(Voyage game) => game.Harbours(static captain => captain.Keeps<Mailbox>().letters.Single(static letter => letter.Doc is 2 or 3));

    [Theory]
    [InlineData(CampType.CAMP_N)]
    [InlineData(CampType.CAMP_W)]
    public void A_player_turns_the_day_and_is_its_champion_at_midnight(int camp)
    {
        var game = Earns(Voyage.As(Ready.Trader, camp: camp), Fortune);
        Assert.Equal((Ranking(game, 1).profit, Ranking(game, 2).profit), (Proxies.player.camp1Profit, Proxies.player.camp2Profit));
        Assert.Equal((camp, Fortune), (game.LastTold<down.CampProfitToast>().campid, game.LastTold<down.CampProfitToast>().profit));

        game.Waits(TimeSpan.FromHours(15));
        Assert.Equal(camp, game.LastTold<down.CampProfitEnd>().campid);
        Assert.True(Proxies.player.camp1Profit + Proxies.player.camp2Profit < Fortune);
        var letter = LetterOf(game);
        Assert.Equal((2, 50, Fortune, 1), (letter.Doc, letter.Award.Gold, letter.Param!.num, letter.Param.num2));

        CampProfit.Show();
        game.Sees("(总共获得过1次贸易冠军)").Sees("今日贸易情况").Taps("page/nextBtn").Sees("1日前贸易情况");
        Assert.Contains(Proxies.player.vo.name, game.Reads($"camp{camp}/list/0/roleTxt"));
    }

    [Fact]
    public void Who_had_no_link_at_midnight_sees_the_new_day_s_score()
    {
        var game = Voyage.As(Ready.Trader).StaysUntil(0, 23.99);
        _ = new BareCaptain(game, game.Home.NewCaptain(Ready.Trader));   // the day begins for somebody who is there
        game.WithoutALink(() => game.StaysUntil(1, .001)).Plays(65);
        Assert.Equal((Ranking(game, 1).profit, Ranking(game, 2).profit), (Proxies.player.camp1Profit, Proxies.player.camp2Profit));
    }

    [Fact]
    public void Who_traded_and_stayed_away_finds_one_letter()
    {
        var game = Earns(Voyage.As(Ready.Trader), 1).LogsInAgain(after: TimeSpan.FromDays(3));
        var hasWon = Ranking(game, 1, day: 3).profit >= Ranking(game, 2, day: 3).profit;
        var letter = LetterOf(game);
        Assert.Equal(hasWon ? (2, 20, 11) : (3, 10, 11), (letter.Doc, (int)letter.Award.Gold, letter.Param!.num2));
        var last = Ranking(game, 1, day: 3, page: 99);
        Assert.Equal((2, 2, 11, 1), (last.pagenum, last.pagecount, last.userorder, last.ranklist.Single().money));
    }

    [Fact]
    public void The_folk_trade_through_the_day_and_past_days_stay_as_they_were()
    {
        var game = Voyage.As(Ready.Trader);
        var (morning, yesterday) = (Proxies.player.camp1Profit, Ranking(game, 1, day: 1));
        game.AtHarbour(static captain => captain.State.roleLevel = 60).Waits(TimeSpan.FromHours(3));
        Assert.True(Proxies.player.camp1Profit > morning);
        Assert.Equal(Ranking(game, 1).profit, Proxies.player.camp1Profit);
        Assert.Contains(game.Told, static told => told.cmd == CMD.CampProfitToast);

        game.LogsInAgain(after: TimeSpan.FromDays(1));
        Assert.Equal((10, yesterday.profit), (yesterday.ranklist.Count, Ranking(game, 1, day: 2).profit));
    }

    [Fact]
    public void Past_days_are_asked_once_and_a_refusal_closes_the_window()
    {
        var game = Voyage.As(Ready.Trader);
        int Asked(int day) => game.Asked.Count(packet => packet.msg is up.CampProfitWatch watch && watch.day == day);
        CampProfit.Show();
        game.Taps("page/nextBtn").Taps("page/prevBtn").Taps("page/nextBtn");
        Assert.Equal((4, 2), (Asked(0), Asked(1)));

        game.Taps("bg/closeBtn");
        CampProfit.Show();
        game.Sees("今日贸易情况").Taps("page/nextBtn").Taps("bg/closeBtn");
        Assert.Equal((6, 2), (Asked(0), Asked(1)));

        game.Faults.Next(CMD.CampProfitChampion, Faults.Kind.Refused, Status.BadRequest);
        CampProfit.Show();
        game.Sees("参数错误");
        Assert.False(Client.framework.gui.Panel.GetPanel("campProfit")!.isLiving);
    }
}
