using Client.battle.shots;
using Client.boot;
using Client.net;
using Client.state.events;
using Engine.frames;
using Engine.input;
using Engine.scene;
using Engine.view;
using Gallery.battle;
using Gallery.framework;
using Harbour.battle.rules;
using Harbour.ready;
using messages.down;
using Protocol;
using Protocol.codes;
using Protocol.data;
using Tests.voyage;
using static Gallery.battle.SampleBattle;

namespace Tests.battle;

/// <summary>The client on the quay, with a server that tells it whatever the test likes and answers nothing.</summary>
public sealed class PlaybackTests : VoyageTest
{
    private Voyage game;
    private Answers server;
    private int closings;

    public PlaybackTests() => Begin(Ready.Veteran);

    private void Begin(Ready ready)
    {
        game = Voyage.As(ready);
        Model.conn.ClearAll();
        server = Answers.Connect();
        Proxies.fight.AddEventListener(FightEvent.FIGHT_CLOSE, _ => closings++);
    }

    private static Pk Short => new SampleBattle(1, 1).Shot(Near, 1, 1, 1500).Shot(Near, 1, 1, 2500).Account;

    private int Sent(string cmd) => server.Asked.Count(packet => packet.cmd == cmd);

    private Voyage Tell(object record)
    {
        server.Push(record);
        return game.Plays(Voyage.Moment);
    }

    private Voyage PlaysToTheEnd(Pk account) => Tell(account).Until("the end is reported", () => Sent(CMD.PkAniEnd) > 0, 60);

    private void IsOver(int times = 1)
    {
        Assert.Equal((false, null, 1f, times), (Proxies.fight.IsInFight, Proxies.fight.pkData, Clock.Scale, closings));
        Assert.False(game.Shows("回合"));
    }

    [Fact]
    public void Every_kind_of_act_is_shown_and_the_scene_comes_back_as_it_was()
    {
        var closedView = new SceneObject("a view that waits") { Active = false };
        var (music, saved) = (Engine.device.SoundPlayer.Current.Music, "");
        Proxies.fight.Save(() => saved += "first");
        Proxies.fight.Save(() => saved += "second");

        Tell(Everything()).Sees("剩余").Until("the first gun fires", static () => Scenes.Find("fight")!.GetBelow<PoolObj>().Any(), 1.3);
        Assert.Equal((false, SoundType.m8), (Scenes.Find("City")!.Active, Engine.device.SoundPlayer.Current.Music));
        foreach (var text in (string[])["冲撞", "-1284", "暴击", "闪避", "铁壁", "-720", "+860", "狙击", "-3120"]) game.Sees(text, 20);
        game.Until("the end is reported", () => Sent(CMD.PkAniEnd) == 1);
        Assert.True(Scenes.Find("fight")!.GetBelow<PoolObj>().Count(static it => it.key == FightEftName.BALL) <= 8, "shots are used again");

        Tell(End(Verdict.Won, [])).Sees("发送战报").Until("the result closes", () => Sent(CMD.ShowExpEnd) == 1, 2.5);
        Tell(new ShowExpEnd());
        IsOver();
        Assert.Equal((true, false, music, "second"), (Scenes.Find("City")!.Active, closedView.Active, Engine.device.SoundPlayer.Current.Music, saved));
    }

    [Fact]
    public void A_ship_goes_down_with_its_last_life_and_not_before()
    {
        static int Afloat() => Scenes.Find("fight")!.GetBelow<Sprite>().Count(static it => it.Object is { Name: "face", ActiveInTree: true } && it.Tint.A > 0);
        Tell(Short).Sees("-1500", 20).Plays(1.5);
        Assert.Equal(2, Afloat());
        game.Sees("-2500", 20).Plays(1.5);
        Assert.Equal(1, Afloat());
    }

    [Theory]
    [InlineData(true, false, ZoneType.ZONE_TYPE_SEA)]
    [InlineData(false, true, ZoneType.ZONE_TYPE_SEA)]
    [InlineData(false, false, ZoneType.ZONE_TYPE_FORCE_FIGHT)]
    public void A_watched_quick_or_forced_battle_ends_without_a_word(bool watched, bool quick, int zone)
    {
        var account = Short;
        (account.isWatcher, account.isQuick, account.zone) = (watched, quick, zone);
        Tell(account).FightsItOut();
        IsOver();
        Assert.Equal(0, Sent(CMD.PkAniEnd));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_harbour_knows_how_long_a_playback_takes(bool ofTeams)
    {
        var (ships, teams) = (Everything(), SampleTeams.Everything());
        var length = ofTeams ? PlaybackLength.Of([], teams.battlelist, game.Get<GameData>()) : PlaybackLength.Of(ships.actionlist, [], game.Get<GameData>());
        var begun = game.Time.GetUtcNow();
        Tell(ofTeams ? teams : ships).Until("the end is reported", () => Sent(CMD.PkAniEnd) > 0, 60);
        Assert.InRange((game.Time.GetUtcNow() - begun - length).TotalSeconds, -3, 1);
    }

    [Theory]
    [InlineData("no acts")]
    [InlineData("no fighters")]
    [InlineData("unknown ship")]
    [InlineData("unknown type")]
    [InlineData("unknown skill")]
    [InlineData("no life")]
    [InlineData("no muzzle")]
    [InlineData("too many ships")]
    public void A_faulty_account_reaches_its_end(string fault)
    {
        var account = Short;
        var (act, ship) = (account.actionlist[0], account.fighter1!.shiplist[0]);
        switch (fault)
        {
            case "no acts": account.actionlist.Clear(); break;
            case "no fighters": (account.fighter1, account.fighter2) = (null, null); break;
            case "unknown ship": (act.objShipid, account.actionlist[1].scatter) = (99, [new() { shipid = 98 }]); break;
            case "unknown type": ship.id = 999; break;
            case "unknown skill": (act.kungfu, act.objKungfu) = ([99_999], [99_998]); break;
            case "no life": account.fighter2!.shiplist[0].lifemax = 0; break;
            case "too many ships": account.fighter1.shiplist = [.. Enumerable.Repeat(ship, 7)]; break;
        }
        Tell(account);
        if (fault == "no muzzle") FightPool.Ab.GetFaceData(ship.id)!.fight.firePos_Scale = [];
        game.Until("the end is reported", () => Sent(CMD.PkAniEnd) == 1);
    }

    [Theory]
    [InlineData(.1)]   // behind the curtain
    [InlineData(.7)]   // in the opening pause
    [InlineData(1.4)]  // in mid-volley
    public void A_second_account_takes_the_place_of_the_first(double after)
    {
        Tell(Everything()).Plays(after);
        PlaysToTheEnd(Short).Plays(4);
        Assert.Equal((1, 0, true), (Sent(CMD.PkAniEnd), closings, Proxies.fight.IsInFight));
        Tell(new ShowExpEnd());
        IsOver();
        Assert.True(Scenes.Find("City")!.Active);
    }

    [Fact]
    public void A_settlement_behind_the_curtain_opens_no_battle()
    {
        Tell(Short);
        Tell(new ShowExpEnd()).Plays(3);
        IsOver();
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1.5)]
    public void A_change_of_the_scene_ends_the_playback_and_the_battle_is_settled_all_the_same(double after)
    {
        Tell(Everything()).Plays(after);
        Scenes.Load(SceneName.City);
        game.Plays(2);
        Assert.Equal((false, 1f, 1), (Proxies.fight.IsInFight, Clock.Scale, Sent(CMD.PkAniEnd)));
        Tell(End(Verdict.Won, [])).Until("the result closes", () => Sent(CMD.ShowExpEnd) == 1);
        Tell(new ShowExpEnd());
        IsOver();
    }

    [Fact]
    public void A_view_that_is_given_up_in_mid_volley_reports_its_end_and_the_next_battle_makes_a_new_one()
    {
        Tell(Everything()).Plays(1.5);
        Client.battle.playback.Fight.Dispose();
        game.Plays(1);
        Assert.Equal((null, true, 1f, 1), (Scenes.Find("fight"), Scenes.Find("City")!.Active, Clock.Scale, Sent(CMD.PkAniEnd)));
        Tell(new ShowExpEnd());
        Tell(Short).Sees("-1500", 5);
    }

    [Fact]
    public void A_shot_in_free_flight_rises_and_lands_on_its_target_once()
    {
        var (shot, landings) = (new SceneObject("shot"), 0);
        var ball = shot.Add(new BallB { target = new(6, -1, 0), doneCall = () => landings++ });
        game.Plays(.5);
        Assert.InRange(shot.Position.Y, 1.2, 1.6);
        game.Plays(1);
        Assert.Equal((ball.target, 1), (shot.Position, landings));
    }

    [Fact]
    public void The_next_player_inherits_nothing()
    {
        var ran = false;
        Tell(Everything()).Plays(2);
        Tell(End(Verdict.Won, []));
        Proxies.fight.Save(() => ran = true);
        game.LogsOut().Plays(6);
        Proxies.fight.TouchSave();
        IsOver(times: 0);
        Assert.Equal((null, false, 0), (Proxies.fight.pkEndData, ran, Sent(CMD.ShowExpEnd)));
    }

    [Fact]
    public void The_back_key_reports_the_end_of_a_panel_until_the_server_answers()
    {
        PlaysToTheEnd(Short).Plays(5.2);
        Assert.Equal(2, Sent(CMD.PkAniEnd));
        Tell(Plunder(Verdict.Won)).Presses(Key.Back).Plays(5.2);
        Assert.Equal((2, 2), (Sent(CMD.PkAniEnd), Sent(CMD.ChooseEnd)));
        Tell(new ChooseEnd { win = Verdict.Won }).Presses(Key.Back).Plays(5.2);
        Assert.Equal((2, 2), (Sent(CMD.ChooseEnd), Sent(CMD.ShowExpEnd)));
        Tell(new ShowExpEnd()).Plays(6);
        Assert.Equal(2, Sent(CMD.ShowExpEnd));
        IsOver();
    }

    [Fact]
    public void A_loser_can_end_nothing()
    {
        PlaysToTheEnd(Short);
        Tell(Plunder(Verdict.Lost)).Taps("结束").Plays(16).Presses(Key.Back).Plays(6);
        Assert.Equal(0, Sent(CMD.ChooseEnd));
        Tell(new ChooseEnd { win = Verdict.Lost }).Sees("损失");
    }

    [Fact]
    public void The_result_adds_the_levels_that_a_captain_passed_through()
    {
        var crew = Proxies.ship.GetMasterList().Select(static ship => Proxies.captain.GetCaptain(ship.captain)!).ToList();
        var end = End(Verdict.Drawn, crew[..4]);
        (end.updateCaptain[0].level, end.updateCaptain[1].level) = (crew[0].level + 1, crew[1].level + 3);
        int Exp(int above) => Client.data.LvData.GetLevelByLv(crew[1].level + above)!.captain_exp;

        PlaysToTheEnd(Short);
        Tell(end).Sees("平局").Taps("发送战报").Sees("已发送");
        Assert.Equal(["經驗+130", $"經驗+{130 + Exp(1) + Exp(2)}", "經驗+130", "等級達到上限", "經驗+0"], Enumerable.Range(0, 5).Select(i => game.Reads($"itemTxts/{i}/exp")));
        Assert.Equal((1, false), (Sent(CMD.Bao), game.CanTap("fightend/btn")));
    }

    [Fact]
    public void The_fast_speed_is_kept_for_the_next_battle_that_allows_it()
    {
        Tell(Everything()).Taps("quick/btn0");
        Assert.Equal((4f, true), (Clock.Scale, Proxies.save.useFastFight));

        var duel = Everything();
        duel.isPvp = true;
        Tell(duel).Plays(2).Taps("quick/btn1");
        Assert.Equal((2f, true), (Clock.Scale, Proxies.save.useFastFight));

        Tell(Everything()).Plays(2);
        Assert.Equal(4, Clock.Scale);
        game.Taps("quick/btn1").Taps("btn/close").Plays(.5).Taps("btn/open");
        Assert.Equal((2f, false), (Clock.Scale, Proxies.save.useFastFight));
    }

    [Fact]
    public void A_newcomer_is_refused_the_fast_speed_that_the_first_VIP_level_brings()
    {
        Begin(Ready.Newcomer);
        Tell(Everything()).Taps("quick/btn0").Sees("VIP1");
        Proxies.player.vo.vipLevel = 1;
        game.Taps("quick/btn0");
        Assert.Equal(4, Clock.Scale);
    }

    [Fact]
    public void A_tapped_ship_tells_its_life_as_it_changes()
    {
        Tell(new SampleBattle(1, 1).Shot(Far, 1, 1, 0, ShotEffect.Miss).Shot(Near, 1, 1, 1500).Account).Plays(1.9).TapsAt(new(1310, 500));
        game.Sees("4000/4000").Sees("技能4:").Sees("2500/4000");
        Tell(new ShowExpEnd()).SeesNoMore("2500/4000", 0);
    }
}
