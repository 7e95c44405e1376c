using Client.battle.teams;
using Client.boot;
using Client.net;
using Client.state.events;
using Engine.scene;
using Engine.ui;
using Engine.view;
using Gallery.battle;
using Gallery.framework;
using Harbour.ready;
using messages.down;
using Protocol;
using Protocol.codes;
using Tests.voyage;

namespace Tests.battle.teams;

/// <summary>The client on the quay, with a server that tells it whatever the test likes and answers nothing.</summary>
public sealed class TeamPlaybackTests : VoyageTest
{
    private const double FirstRound = 1.7, Round = 3.5;

    private readonly Voyage game;
    private readonly Answers server;
    private readonly List<string> events = [];

    public TeamPlaybackTests()
    {
        game = Voyage.As(Ready.Veteran);
        Model.conn.ClearAll();
        server = Answers.Connect();
        foreach (var type in new[] { FightEvent.FIGHT_CLOSE, FightEvent.PK_LOSE }) Proxies.fight.AddEventListener(type, _ => events.Add(type));
    }

    private int Reports => server.Asked.Count(static packet => packet.cmd == CMD.PkAniEnd);

    private static int Afloat(string lane) =>
        Scenes.Find("fightyy/ships/" + lane)!.GetBelow<Sprite>().Count(static it => it.Object is { Name: "face", Parent.Active: true } && it.Tint.A > 0);

    private Voyage Tell(object record, double seconds = Voyage.Moment)
    {
        server.Push(record);
        return game.Plays(seconds);
    }

    [Fact]
    public void Rounds_play_in_their_order_and_ships_sink_as_the_account_says()
    {
        var account = new SampleTeams(2).Duel(3, 1, 2, [1], [2, 3]).Duel(3, 2, 1, [], []).Duel(7, 1, 2, [], [1, 4, 5]).Account;
        account.battlelist.Reverse();
        (account.battlelist[0].fighter1, account.battlelist[0].fighter2) = (account.battlelist[0].fighter2, account.battlelist[0].fighter1);

        Tell(account, FirstRound + 1.4);
        Assert.Equal("第3回合", game.Reads("round/t0") + game.Reads("round/txt") + game.Reads("round/t1"));
        Assert.Equal(20 * FightYYShipItem.fireCount, Scenes.Find("fightyy")!.Children.Count(static it => it is { Name: "炮弹远洋", Active: true }));
        game.Plays(1.5).Sees("4000").Sees("8000").Plays(1.4);
        Assert.Equal(("7", 4, 5, 5, 3, 0), (game.Reads("round/txt"), Afloat("l0"), Afloat("l1"), Afloat("r0"), Afloat("r1"), Afloat("r2")));
        Assert.Equal(.6f, game.Element("right1/hp").Get<Bar>()!.Value, 2);

        game.Plays(Round - .3);
        Assert.Equal((0, 0), (Afloat("r1"), Reports));
        game.Plays(1);
        Assert.Equal(1, Reports);
    }

    [Fact]
    public void The_end_waits_for_the_playback_or_the_button_in_each_battle()
    {
        for (var battle = 1; battle <= 2; battle++)
        {
            Tell(SampleTeams.Everything(), FirstRound);
            Tell(new PkEnd { win = Verdict.Lost }, 1);
            Assert.False(game.Shows("损失"));
            game.Taps("endBtn").Sees("损失");
            Tell(new ShowExpEnd()).Sees("交易所").Plays(5 * Round);
            Assert.Equal(battle, Reports);
        }
        Assert.Equal([FightEvent.FIGHT_CLOSE, FightEvent.PK_LOSE, FightEvent.FIGHT_CLOSE, FightEvent.PK_LOSE], events);
    }

    [Fact]
    public void A_replay_over_a_ship_battle_takes_over_from_it()
    {
        var saved = 0;
        Tell(SampleBattle.Everything(), 3);
        Proxies.fight.Save(() => saved++);
        var replay = SampleTeams.Everything();
        replay.isWatcher = true;
        Tell(replay, 3);
        Assert.Equal((true, 0, 0), (Proxies.fight.IsInFight, saved, events.Count));
        game.FightsItOut().Sees("交易所");
        Assert.Equal((1, 1), (saved, events.Count));
    }

    [Fact]
    public void An_account_full_of_nonsense_reaches_its_end()
    {
        var account = new SampleTeams(3).Duel(1, 1, 1, [1], [2], skill: 99_999).Duel(1, 2, 9, [], [1]).Account;
        account.fighter1!.masterList2 = [1, 77, 2, 0, 3, 3, 3];
        (account.fighter1.helperlist[0].shiplist[0].id, account.fighter1.helperlist[1].lifemax, account.fighter2!.helperlist[1].fooId) = (999, 0, 9999);
        account.battlelist.Add(new Battle { round = 2 });
        Tell(account).Until("the end is reported", () => Reports == 1);
        Tell(new PkYY()).Until("an empty one ends too", () => Reports == 2, FirstRound + 1.5);
    }
}
