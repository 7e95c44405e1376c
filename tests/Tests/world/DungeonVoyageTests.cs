using Client.boot;
using Client.framework.gui;
using Client.world.passage;
using Engine.input;
using Harbour.net;
using Harbour.ready;
using Harbour.world.passage;
using Protocol;
using Protocol.codes;
using Tests.voyage;

namespace Tests.world;

public sealed class DungeonVoyageTests : VoyageTest
{
    private const int SweepCard = 9001;

    private static int Booty(Voyage game) => game.Harbours(static captain => captain.State.rawTreasure.Sum(static stack => stack.count));

    /// <summary>As far as the harbour is concerned: the settlement at sea is given up.</summary>
    private static Voyage Ends(Voyage game)
    {
        game.Until("the fleet is at sea", static () => Proxies.player.vo.zone!.type == ZoneType.ZONE_TYPE_SEA).IsAfloat();
        Panel.CloseLv(LayerDistance.Lv1);
        return game.Plays(Voyage.Moment);
    }

    [Fact]
    public void A_voyage_is_fought_through_once_and_then_completed_for_nothing_for_a_card_and_for_gold()
    {
        var game = Voyage.As(Ready.Veteran, at: "但泽", prepare: static captain => captain.Depot.Take(SweepCard, captain.Depot.Count(SweepCard) - 1)).BeginsVoyage();
        foreach (var place in (float[])[45, 30, 10])
        {
            game.Until("the fleet has met an opponent", () => !game.OnRoute!.isMove);
            Assert.Equal(place, game.OnRoute!.x, .2f);
            game.FightsItOut().Until("booty flies in", static () => Client.framework.Core.aniCanvas.gameObject.Find("我飞") is not null);
        }
        Assert.InRange(Booty(game), 3, 9);
        Ends(game).AgreesWithHarbour();
        var port = game.Home.Port("但泽").pos;
        Assert.Equal(1, Math.Max(Math.Abs(game.Cell.X - port[0]), Math.Abs(game.Cell.Y - port[1])));

        var (gold, free) = (game.Gold, Proxies.player.vo.cmpfbNum);
        Assert.True(free > 0);
        foreach (var question in (string[])[.. Enumerable.Repeat("今日还可免费使用", free), "扫荡卡:1"])
            Ends(game.BeginsVoyage().Taps("快速完成").Sees(question).Taps("立即完成"));
        Assert.Equal(gold, game.Gold);
        Ends(game.BeginsVoyage().Taps("快速完成").Taps("立即完成")).AgreesWithHarbour();
        Assert.Equal(gold - 10, game.Gold);
        Assert.All(game.Told.Select(static it => it.param).OfType<down.CompleteFuben>(), static it => Assert.Equal(3, it.bootyItem.Count));

        game.LogsInAgain(after: TimeSpan.FromDays(1));
        Assert.Equal(free, Proxies.player.vo.cmpfbNum);
    }

    [Fact]
    public void Booty_outlasts_a_killed_program_and_an_early_exit()
    {
        var game = Voyage.As(Ready.Trader).BeginsVoyage();
        game.Until("the first battle has begun", static () => Proxies.fight.IsInFight).LogsInAgain().IsOnRoute();
        var booty = Booty(game);
        Assert.True(booty > 0);
        Assert.InRange(game.OnRoute!.x, 35, 45);
        game.Taps("退出").Taps("确定");
        Assert.False(game.Harbours(Crossing.IsOnVoyage));
        Assert.Equal(booty, Booty(game));
    }

    [Fact]
    public void An_opponent_who_has_won_is_gone_too_and_drops_nothing_and_a_lost_voyage_counts_for_no_task()
    {
        var game = Voyage.As(Ready.Newcomer).BeginsVoyage(id: 31);
        game.Until("the first battle has begun", static () => Proxies.fight.IsInFight).FightsItOut().Until("the fleet sails on", () => game.OnRoute!.isMove).Plays(1);
        Assert.Equal((0, 1), (Booty(game), game.Asked.Count(static it => it.cmd == CMD.Rob)));

        const int threeVoyages = 207;
        game.AtHarbour(static captain => captain.State.mainTask = new() { id = threeVoyages, status = TaskStage.Running }).SailsTheVoyage();
        Assert.Equal(0, game.Harbours(static captain => captain.State.mainTask!.num));
    }

    [Theory]
    [InlineData("退出", null)]
    [InlineData("退出", "取消")]
    [InlineData("退出", "确定")]
    [InlineData("快速完成", null)]
    [InlineData("快速完成", "立即完成")]
    public void The_fleet_waits_for_a_question_and_sails_on_when_nothing_comes_of_it(string button, string? answer)
    {
        var game = Voyage.As(Ready.Veteran).BeginsVoyage().Taps(button).Plays(1);
        Assert.False(game.OnRoute!.isMove);

        foreach (var cmd in (string[])[CMD.LeaveRoad, CMD.CompleteFuben]) game.Faults.Next(cmd, Faults.Kind.Refused, Status.Busy);
        if (answer is null) game.Presses(Key.Back);
        else game.Taps(answer);
        Assert.True(game.OnRoute.isMove);
    }

    [Fact]
    public void An_attack_that_was_refused_is_tried_again()
    {
        var game = Voyage.As(Ready.Trader).BeginsVoyage();
        game.Faults.Next(CMD.Rob, Faults.Kind.Refused, Status.Busy);
        Assert.Equal(2, game.FightsItOut().Asked.Count(static it => it.cmd == CMD.Rob));
    }

    /// <summary>The fleet sails on until the curtain has closed.</summary>
    [Fact]
    public void Whom_the_player_attacks_at_the_last_moment_is_attacked_once()
    {
        var game = Voyage.As(Ready.Trader).BeginsVoyage();
        var opponent = game.LastTold<down.SceneDone>().events.MaxBy(static it => it.x)!;
        game.Until("the fleet is about to meet it", () => game.OnRoute!.x * RoadRoleItem.Unit - opponent.x < .2 * game.OnRoute.info.speed);
        Proxies.role.Rob(opponent.id);
        Assert.Equal(1, game.FightsItOut().Asked.Count(static it => it.cmd == CMD.Rob));
    }

    [Fact]
    public void Without_gold_the_price_stays_on_the_screen_and_nothing_is_asked()
    {
        var game = Voyage.As(Ready.Newcomer, prepare: static captain => captain.State.feiqian = captain.State.tongbao = 0).BeginsVoyage();
        Proxies.player.vo.cmpfbNum = 0;
        game.Taps("快速完成").Taps("立即完成").Sees("金币不够").Taps("取消");
        Assert.True(game.OnRoute!.isMove);
        Assert.DoesNotContain(game.Asked, static it => it.cmd == CMD.CompleteFuben);
    }

    [Fact]
    public void A_voyage_that_was_never_sailed_perfectly_cannot_be_skipped()
    {
        var game = Voyage.As(Ready.Newcomer).BeginsVoyage().Taps("快速完成").Taps("立即完成").Sees("必须按照顺序攻击").SeesNoMore("取消");
        Assert.True(game.OnRoute!.isMove);
    }

    [Fact]
    public void Opponents_can_be_neither_skipped_nor_sailed_past()
    {
        var game = Voyage.As(Ready.Trader).BeginsVoyage().Taps("退出");
        var server = game.Get<GameServer>();
        Assert.Equal(Status.WrongPlace, server.Ask(game.RoleId, new up.Rob { id = Crossing.FirstOpponent + 2 }).Status);
        server.Ask(game.RoleId, new up.Arrive());
        Assert.True(game.Waits(TimeSpan.FromMinutes(2)).Harbours(Crossing.IsOnVoyage));
    }
}
