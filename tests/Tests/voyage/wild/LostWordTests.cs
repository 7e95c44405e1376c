using Client.boot;
using Harbour.assets;
using Harbour.battle;
using Harbour.net;
using Harbour.ready;
using Harbour.world.sea;
using Protocol;
using Protocol.codes;
using Protocol.data;
using Tests.mail;

namespace Tests.voyage.wild;

/// <summary>Where one lost message once left client and harbour in two places until the next log-in.</summary>
public sealed class LostWordTests : VoyageTest
{
    private const int Wood = 2101;
    private static readonly TimeSpan UntilGivenUp = TimeSpan.FromMinutes(4);

    [Fact]
    public void A_port_is_left_and_entered_at_the_second_try()
    {
        var game = Voyage.As(Ready.Veteran, at: "不来梅");
        game.Faults.Next(CMD.LeavePort, Faults.Kind.NoAnswer);
        game.Faults.Next(CMD.ArrivePort, Faults.Kind.NoAnswer);
        game.Taps("出港").Waits(UntilGivenUp).PutsToSea();

        game.SetsCourse("伦敦").Until("it has asked to enter", () => game.Asked[^1].cmd == CMD.ArrivePort, within: 60).Waits(UntilGivenUp);
        game.SailsTo("伦敦").Taps("交易所").Sees("买入");
    }

    [Theory]
    [InlineData(Faults.Kind.NoAnswer)]
    [InlineData(Faults.Kind.ClosedSocket)]
    public void The_sea_is_asked_for_until_the_fleet_is_on_it(Faults.Kind fault)
    {
        var game = Voyage.As(Ready.Trader);
        game.Faults.Next(CMD.SceneDone, fault);
        game.PutsToSea().Taps("地图", within: 1);
    }

    [Theory]
    [InlineData(CMD.SceneLine)]
    [InlineData(CMD.SceneLine, CMD.SceneStop)]
    public void A_fleet_whose_way_was_refused_is_let_into_the_port_a_little_later(params string[] refused)
    {
        var game = Voyage.As(Ready.Veteran, at: "不来梅").PutsToSea();
        foreach (var command in refused) game.Faults.Next(command, Faults.Kind.Refused, Status.Busy);
        game.SetsCourse("但泽").Moors("但泽");
    }

    [Theory]
    [InlineData("里斯本", "哈瓦那")]
    [InlineData("哈瓦那", "里斯本")]
    public void The_ocean_is_crossed_whichever_answer_is_lost_with_both_links(string from, string to)
    {
        foreach (var lost in (string[])[CMD.ArrivePort, CMD.PlayYuanyang, CMD.SceneDone])
        {
            var game = new Start(Ready.Veteran, from).Begin(seed: 0).PutsToSea();
            var traffic = game.Home.Traffic;
            if (lost == CMD.PlayYuanyang && Proxies.player.InCarib()) continue;    // nobody asks it on the way home

            traffic.Arriving = packet => traffic.IsHeld |= packet.cmd == lost;
            game.SetsCourse(to).Until("it is under way", () => traffic.IsHeld, within: 120);
            traffic.Links.ToList().ForEach(static link => link.Close());
            (traffic.Arriving, traffic.IsHeld) = (null, false);

            game.Waits(UntilGivenUp).FindsAPort().AgreesWithHarbour();
            Assert.Equal(to == "哈瓦那", Proxies.player.InCarib());
        }
    }

    [Fact]
    public void What_is_told_over_the_regions_link_arrives_though_its_first_word_is_lost()
    {
        var game = new Start(Ready.Veteran, "里斯本").Begin(seed: 0).PutsToSea();
        var traffic = game.Home.Traffic;
        traffic.Arriving = packet => traffic.IsHeld |= packet.cmd == CMD.PlayYuanyang;
        game.SetsCourse("哈瓦那").Until("it is entering", () => traffic.IsHeld, within: 120).IsGiven((Wood, 7));
        traffic.Links[^1].Close();
        (traffic.Arriving, traffic.IsHeld) = (null, false);
        game.Moors("哈瓦那").AgreesWithHarbour();
    }

    [Fact]
    public void A_link_that_broke_on_a_report_and_is_back_is_nothing_to_speak_of()
    {
        var game = Voyage.As(Ready.Veteran, at: "不来梅").PutsToSea();
        game.Faults.Next(CMD.SceneLine, Faults.Kind.ClosedSocket);
        game.SetsCourse("但泽");
        for (var seconds = 0; seconds < 10; seconds++) Assert.False(game.Plays(1).Shows("无法连接服务器"));
    }

    [Fact]
    public void A_voyage_whose_end_was_lost_ends_when_the_link_is_back()
    {
        var game = Voyage.As(Ready.Veteran).BeginsVoyage().Taps("fubenUI/btn1");
        game.Home.Traffic.IsHeld = true;
        game.Taps("okBtn").Home.Traffic.Links[0].Close();
        game.Home.Traffic.IsHeld = false;
        game.IsAfloat();
    }

    [Fact]
    public void What_was_bought_without_a_link_is_given_up_for_good()
    {
        var game = Voyage.As(Ready.Trader).Taps("交易所");
        var silver = game.Silver;
        game.WithoutALink(() => game.Taps("买入").Waits(TimeSpan.FromMinutes(3)).Sees("无法连接服务器")).Plays(65).AgreesWithHarbour();
        Assert.Equal(silver, game.Silver);
        Assert.True(game.Taps("买入").AgreesWithHarbour().Silver < silver);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_buys_over_a_link_that_breaks_off_knows_at_once_whether_it_was_bought(bool isBought)
    {
        var game = Voyage.As(Ready.Trader).Taps("交易所");
        var (silver, traffic) = (game.Silver, game.Home.Traffic);
        traffic.IsHeld = isBought;
        if (!isBought) game.Faults.Next(CMD.ExBuy, Faults.Kind.ClosedSocket);
        game.Taps("买入").WithoutALink(() => traffic.IsHeld = false).Plays(6).AgreesWithHarbour();
        Assert.Equal(isBought, game.Silver < silver);
        game.Taps("买入", within: 1).AgreesWithHarbour();
    }

    [Fact]
    public void Who_taps_again_before_anybody_knows_whether_it_was_bought_pays_once()
    {
        var game = Voyage.As(Ready.Trader).Taps("交易所");
        game.Home.Traffic.IsHeld = true;
        game.Taps("买入").WithoutALink(() =>
        {
            game.Home.Traffic.IsHeld = false;
            game.Waits(TimeSpan.FromMinutes(3)).Sees("无法连接服务器").SeesNoMore("无法连接服务器").Taps("买入").Sees("无法连接服务器");
        }).Plays(3).AgreesWithHarbour();
        Assert.Single(game.Asked, static it => it.cmd == CMD.ExBuy);
        game.Taps("买入").AgreesWithHarbour();
    }

    [Theory]
    [InlineData("但泽", ItemType.typeHireCard)]    // only answers tell of captains
    [InlineData("哈瓦那", ItemType.typeBox)]
    public void What_is_told_over_one_breaking_link_after_the_other_arrives_once(string port, int type)
    {
        var game = Voyage.As(Ready.Veteran, at: port, settings: static it => it with { CaribbeanApart = true });
        var (traffic, card) = (game.Home.Traffic, game.Get<GameData>().item.First(item => item.type == type && (type != ItemType.typeBox || item.value == 0)).id);
        game.IsGiven((Wood, 5), (card, 2));
        void Swallows(Action told)
        {
            traffic.IsHeld = true;
            told();
            traffic.Links[^1].Close();    // in the Caribbean the region's own
            traffic.IsHeld = false;
            game.Plays(1.5);
        }
        void Uses()
        {
            Proxies.item.UseDepot(game.Stack(card), null);
            game.Plays(1);
        }

        Swallows(Uses);
        Swallows(() => game.AtHarbour(static captain => captain.Depot.Take(Wood, 5)));
        Swallows(() => game.AtHarbour(static captain =>
        {
            captain.Grant(Award.Item(Wood, 7) + new Award { Permits = 1, BoughtGold = 50 });
            captain.Tell(new down.ExAddSnum());
        }));
        Swallows(() => game.Plays(1));
        game.AgreesWithHarbour();
        Uses();
        Swallows(static () => { });
        game.AgreesWithHarbour();
    }

    [Fact]
    public void A_fleet_that_has_sailed_without_a_link_is_where_the_player_sees_it()
    {
        var game = Voyage.As(Ready.Veteran, at: "不来梅").PutsToSea();
        game.WithoutALink(() =>
        {
            Proxies.map.GoTargetPoint(78, 74, CampType.CAMP_N);
            game.ComesToRest().Waits(UntilGivenUp);
        }).Hurries(90);
        Assert.Equal(((78, 74), new Cell(78, 74)), (game.Cell, game.Harbours(game.Get<Helm>().PlaceOf)));
    }

    [Fact]
    public void A_step_of_the_story_that_ended_without_a_link_is_told_afterwards_and_has_one_scene()
    {
        var game = Voyage.As(Ready.Newcomer);
        bool HasScene(Action meanwhile)
        {
            Proxies.dialog.currDialogSet = null;
            game.WithoutALink(meanwhile);
            Proxies.save.SendSave();
            game.Plays(1);
            return Proxies.dialog.currDialogSet is not null;
        }
        Assert.True(HasScene(() => game.AtHarbour(static captain => captain.State.mainTask!.status = TaskStage.Done)));
        Assert.Equal(TaskStage.Done, Proxies.task.mainTask!.status);
        Assert.False(HasScene(static () => { }));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]    // but waits for an answer, and can't touch anything
    public void Whose_captain_somebody_else_plays_is_told_so_and_may_log_in_again(bool fights)
    {
        var game = Voyage.As(Ready.Veteran, at: "但泽");
        if (fights) game.Taps("campFightBtn").Taps("排名赛").Taps("dareTopBtn").EntersBattle();
        else
        {
            game.Faults.Next(CMD.ExBuy, Faults.Kind.NoAnswer);
            game.Taps("交易所").Taps("买入");
        }
        _ = new BareCaptain(game, game.RoleId);
        game.Plays(5).Sees("你的角色已在别处登录").Taps("okBtn").Plays(2);
        Assert.Equal(SceneName.Signin, Proxies.scene.currScene);
    }

    [Fact]
    public void Whoever_logs_in_over_a_link_that_breaks_off_takes_the_captain_over_all_the_same()
    {
        var game = Voyage.As(Ready.Trader).LogsOut();
        _ = new BareCaptain(game, game.RoleId);
        game.Faults.Next(CMD.PlayGame, Faults.Kind.ClosedSocket);
        game.LogsIn().AgreesWithHarbour();
    }

    [Fact]
    public void A_busy_server_is_asked_again_what_a_battle_has_put_into_the_hold()
    {
        var game = Voyage.As(Ready.Trader).PutsToSea().AtHarbour(static captain => TreasureHold.Take(captain, [new() { itemsn = 2101, count = 3 }]));
        game.Faults.Next(CMD.TreasureWatch, Faults.Kind.Refused, Status.Busy);
        Proxies.player.TreasureWatch();
        game.Plays(7).AgreesInEverything();
    }
}
