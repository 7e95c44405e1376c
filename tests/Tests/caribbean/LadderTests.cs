using System.Numerics;
using Client.boot;
using Client.caribbean.ladder;
using Client.framework;
using Engine.ui;
using Harbour.mail;
using Harbour.ready;
using messages.down;
using Protocol.codes;
using Tests.voyage;

namespace Tests.caribbean;

public sealed class LadderTests : VoyageTest
{
    private const int Card = 7801, LadderLetter = 25;

    /// <summary>Far stronger than the opponent who was drawn.</summary>
    private static Voyage GrowsMighty(Voyage game) => game.AtHarbour(static captain => captain.State.shiplist.ForEach(static ship => ship.id = 29));

    [Fact]
    public void A_victory_leads_into_the_next_dan_and_Sunday_brings_its_award()
    {
        var game = Voyage.InHavana().HiresCaptains(1).Taps("tiantiBtn").Sees("免费次数").SeesNoMore("佣兵");
        var (first, gold) = (game.LastTold<TiantiUI>(), game.Gold);
        var (name, free) = (first.objPlayer!.name, first.freeTiantinum);
        game.Taps("刷新").SeesNoMore(name);
        Assert.Equal(gold - 10, game.Gold);
        Assert.Equal(Proxies.carib.data!.helperlist[1].power, game.LastTold<TiantiChange>().objHelperlist[1].power, 100.0);

        GrowsMighty(game).Taps("挑战").EntersBattle().Plays(2).SeesNoMore("奖励规则").FightsItOut();
        game.Sees("+100").Sees("2040").Plays(1.2);
        Assert.Equal(600 * 40 / 999f, game.Element("tiantiDareEnd/bar").Rect!.Width, 1f);
        game.Taps("确定", within: 10).Sees($"免费次数:{free - 1}").Sees("上场对手")
            .SeesNoMore("佣兵").Taps("tianti/bg/closeBtn").Sees("佣兵").AgreesWithHarbour();
        Assert.Contains(game.Told, static it => it.param is Fsa { doc: 62, id: 3 });
        Assert.Equal(2202, Assert.Single(game.LastTold<TiantiDareEnd>().updateItem).itemsn);

        game.LogsInAgain(after: TimeSpan.FromDays(15));
        var letter = game.Harbours(static captain => captain.Keeps<Mailbox>().letters.Single(static letter => letter.Doc == 25));
        Assert.Equal((3, 4103), (letter.Param!.id, letter.Award.Items[0].itemsn));
        Assert.Equal(2000, game.SailsTo("哈瓦那").Gets<TiantiWatch>(new up.TiantiWatch()).point);
    }

    /// <summary>At 22:00 on Saturday it is already 6:00 on Sunday where the player goes. The week ends at 4:00.</summary>
    [Fact]
    public void Who_flies_past_the_settlement_gets_the_weeks_award()
    {
        var game = GrowsMighty(Voyage.InHavana()).Taps("tiantiBtn").Taps("挑战").SkipsTheBattle().Plays(5).StaysUntil(5, 22);
        game.Time.Zone = TimeZoneInfo.CreateCustomTimeZone("there", TimeSpan.FromHours(8), "", "");
        Assert.Single(game.LogsInAgain(after: TimeSpan.FromHours(2)).LettersOf(LadderLetter));
    }

    [Fact]
    public void A_match_that_the_player_quit_counts_for_its_own_week()
    {
        var game = GrowsMighty(Voyage.InHavana()).Taps("tiantiBtn").Taps("挑战").EntersBattle().LogsInAgain(after: TimeSpan.FromDays(7));
        Assert.Single(game.LettersOf(LadderLetter));
    }

    [Fact]
    public void Free_matches_go_first_then_cards_then_gold_and_defeats_cost_points()
    {
        var game = Voyage.As(Ready.Veteran, at: "哈瓦那", prepare: static captain => captain.Depot.Take(Card, captain.Depot.Count(Card) - 1));
        game.Taps("tiantiBtn").Sees("免费次数");
        var (free, gold) = (game.LastTold<TiantiUI>().freeTiantinum, game.Gold);
        game.AtHarbour(static captain => captain.State.shiplist.ForEach(static ship => ship.id = 1));
        game.Taps("挑战").SkipsTheBattle().Sees("-20").Sees("1920").Taps("确定").Sees("失败");
        for (var match = 1; match < free; match++) game.Taps("挑战").SkipsTheBattle().Plays(5).Taps("确定");

        game.Sees("挑战卡:1").Taps("挑战").SkipsTheBattle().Plays(5).Taps("确定");
        Assert.Equal((gold, 0), (game.Gold, Proxies.item.GetItemCount(Card)));
        game.Taps("挑战").Sees("需要消耗20金币").Taps("确定").SkipsTheBattle().AgreesWithHarbour();
        Assert.Equal(gold - 20, game.Gold);
    }

    [Fact]
    public void The_award_window_scrolls_through_diamond_and_counts_the_dans()
    {
        var game = Voyage.InHavana().Taps("tiantiBtn").Taps("奖励规则").Sees("我的积分");
        var watch = game.LastTold<TiantiWatch>();
        Assert.Equal((20, 201), (watch.ranklist.Count, watch.people.Sum(static dan => dan.num)));

        var scroll = Core.uiCanvas.gameObject.GetBelow<ScrollView>().Single(static it => it.Object.Name == "topGroup");
        scroll.Offset = new Vector2(0, 1000);
        game.Sees(watch.ranklist[8].rolename).Sees(watch.ranklist[14].rolename).SeesNoMore(watch.ranklist[7].rolename);
        scroll.ToEnd();
        game.Sees(watch.ranklist[19].rolename).Taps("白金").Sees("3000~3999")
            .Sees($"共有{watch.people.Single(static dan => dan.id == 4).num}人").Taps("青铜").Sees("青铜段位没有奖励");
    }

    [Fact]
    public void A_result_of_an_unknown_dan_is_shown_plainly()
    {
        var game = Voyage.InHavana();
        TiantiDareEndExp.Show(new TiantiDareEnd { win = Verdict.Lost, point = -7, addPoint = -20, dan = 9 });
        game.Sees("-20").Plays(2).Taps("确定").SeesNoMore("-20");
    }
}
