using Gallery.harbour;
using Harbour;
using Harbour.battle;
using Harbour.folk;
using Harbour.mail;
using Harbour.net;
using Harbour.ready;
using Harbour.world.sea;
using Protocol;
using Protocol.codes;
using Tests.engine;
using Tests.harbour;

namespace Tests.battle;

/// <summary>Players who meet on the northern sea, as the harbour sees them. Anne is much stronger than Bart, who has cargo and treasure.</summary>
[Collection(OneAtATime.Name)]   // its captains' names are in the language that the settings have at that moment
public sealed class DuelTests : IDisposable
{
    private const int Timber = 5, Planks = 2101;

    private readonly ManualTime time = new();
    private readonly ReadyHarbour home;
    private readonly Player anne, bart;

    private sealed record Player(ReadyHarbour Home, string RoleId, int Number, TestLink Link)
    {
        private ushort packets;

        /// <returns>The status of the answer; 0 where there is none.</returns>
        public int Asks(object ask)
        {
            var cid = ++packets;
            Home.Get<GameServer>().Receive(Link, BinaryCodec.PackMsg(new Packet { cmd = ask.GetType().Name, msg = ask, roleid = RoleId, cid = cid, pid = cid }));
            return Link.Frames.Where(frame => frame.Cid == cid).Select(static frame => frame.Status).LastOrDefault();
        }

        /// <summary>Or the link breaks: the next request opens it anew.</summary>
        public void Quits() => Home.Get<GameServer>().Left(Link);

        /// <summary>The link is back at once, with the next that the client has to say.</summary>
        public void Blinks()
        {
            Quits();
            Asks(new up.TimedActUI());
        }

        public List<T> Heard<T>() => [.. Link.Frames.Where(static frame => frame.Cid == 0).Select(static frame => frame.Record).OfType<T>()];

        public int[] Cargo()
        {
            int[] cargo = [];
            Home.With(RoleId, captain => cargo = [.. captain.Fleet.Queue.Select(static ship => ship.cargo?.num ?? 0)]);
            return cargo;
        }
    }

    public DuelTests()
    {
        home = new ReadyHarbour(time);
        anne = Sails(Ready.Veteran, CampType.CAMP_N);
        bart = Sails(Ready.Trader, CampType.CAMP_W, captain =>
        {
            var bound = home.Get<Protocol.data.GameData>().item.First(static item => !item.is_robbed).id;
            captain.State.roleLevel = 30;
            captain.Fleet.Queue[0].cargo = new down.Cargo { goodsid = Timber, num = 1000 };
            TreasureHold.Take(captain, [new down.Booty { itemsn = Planks, count = 3 }, new down.Booty { itemsn = bound, count = 1 }]);
        });
    }

    public void Dispose() => home.Dispose();

    private Player Sails(Ready ready, int camp, Action<Captain>? prepare = null)
    {
        var (roleid, number) = (home.NewCaptain(ready, "但泽", camp), 0);
        home.With(roleid, captain =>
        {
            prepare?.Invoke(captain);
            number = home.Get<CaptainDirectory>().Of(captain).Number;
        });
        var player = new Player(home, roleid, number, new TestLink { IsBack = true });
        foreach (var ask in (object[])[new up.PlayGame(), new up.LeavePort(), new up.SceneDone()]) Assert.Equal(0, player.Asks(ask));
        return player;
    }

    private void Pass(double seconds)
    {
        time.Advance(TimeSpan.FromSeconds(seconds));
        home.Get<GameServer>().Beat();
    }

    private down.PkEnd FoughtAndWatched()
    {
        Assert.Equal(0, anne.Asks(new up.Rob { id = bart.Number }));
        anne.Asks(new up.PkAniEnd());
        bart.Asks(new up.PkAniEnd());
        return anne.Heard<down.PkEnd>().Single();
    }

    [Fact]
    public void Each_sees_the_battle_from_their_own_side_and_its_end_waits_for_both()
    {
        anne.Asks(new up.Rob { id = bart.Number });
        var (hers, his) = (anne.Heard<down.Pk>().Single(), bart.Heard<down.Pk>().Single());
        Assert.Equal((anne.Number, bart.Number, false, true), (hers.fighter1!.id, his.fighter1!.id, hers.isRobbed, his.isRobbed));
        Assert.True(his is { isPvp: true, isSpeedUp: false });

        anne.Asks(new up.PkAniEnd());
        anne.Asks(new up.PkAniEnd());
        Assert.Empty(anne.Heard<down.PkEnd>());
        Assert.Empty(anne.Heard<down.Showmetheship>());
        bart.Asks(new up.PkAniEnd());
        Assert.Equal((Verdict.Won, Verdict.Lost), (anne.Heard<down.PkEnd>().Single().win, bart.Heard<down.PkEnd>().Single().win));
    }

    [Fact]
    public void Only_the_winner_chooses_and_only_what_can_be_had()
    {
        var end = FoughtAndWatched();
        var (own, holds, treasure) = (end.fighter1!.updateGoods, end.fighter2!.updateGoods, end.fighter2.updateTreasure);
        var room = own.Max(static hold => hold.volume);
        int Takes(Player who, int id) => who.Asks(new up.GoodsChoose { id = id });

        Assert.Equal([72, 74, 74, 74, 142, 76], [Takes(bart, own[0].id), Takes(anne, own[0].id), Takes(anne, holds[1].id), Takes(anne, -1), Takes(anne, treasure[1].id), anne.Asks(new up.GoodsUndo { id = own[0].id })]);
        Assert.Equal([0, 74, 0], [Takes(anne, treasure[0].id), Takes(anne, treasure[0].id), Takes(anne, holds[0].id)]);
        Assert.Equal(1000 - room, bart.Heard<down.ChooseUpdate>()[^1].fighter1!.updateGoods.Single().count);

        bart.Asks(new up.ChooseEnd());
        Assert.Empty(bart.Heard<down.ChooseEnd>());
        anne.Asks(new up.ChooseEnd());
        anne.Asks(new up.ChooseEnd());
        Assert.Equal((room, 1000 - room, 73), (anne.Cargo().Sum(), bart.Cargo().Sum(), Takes(anne, holds[0].id)));
        Assert.Equal((room, Planks), bart.Heard<down.ChooseEnd>() is [{ updateGoods: [var load], updateTreasure: [var thing] }] ? (load.count, thing.itemsn) : default);

        anne.Asks(new up.Bao());
        anne.Asks(new up.Bao());
        Assert.Single(bart.Heard<down.Fsa>(), static notice => notice.doc == 12);
    }

    [Fact]
    public void A_winner_with_full_holds_takes_no_cargo()
    {
        home.With(anne.RoleId, static captain => captain.Fleet.Queue.ForEach(static ship => ship.cargo = new down.Cargo { goodsid = Timber, num = 1 }));
        Assert.Equal(75, anne.Asks(new up.GoodsChoose { id = FoughtAndWatched().fighter2!.updateGoods[0].id }));
    }

    [Fact]
    public void Every_stage_ends_by_itself()
    {
        anne.Asks(new up.Rob { id = bart.Number });
        int[] Stages() => [bart.Heard<down.PkEnd>().Count, bart.Heard<down.ChooseEnd>().Count, bart.Heard<down.ShowExpEnd>().Count];
        foreach (var (seconds, told) in (ReadOnlySpan<(int, int)>)[(179, 0), (1, 1), (19, 1), (1, 2), (29, 2), (1, 3), (60, 3)])
        {
            Pass(seconds);
            Assert.Equal(told, Stages().Sum());
        }
        // Who has won and doesn't answer has what the holds take.
        Assert.InRange(anne.Cargo().Sum(), 1, 999);
        Assert.Equal((1000, 0), (anne.Cargo().Sum() + bart.Cargo().Sum(), anne.Asks(new up.Rob { id = bart.Number })));
    }

    [Fact]
    public void Who_quits_holds_the_other_up_for_a_moment_only()
    {
        anne.Asks(new up.Rob { id = bart.Number });
        bart.Quits();
        Pass(10);
        Assert.Empty(anne.Heard<down.PkEnd>());
        anne.Asks(new up.PkAniEnd());
        Pass(3);
        Assert.True(anne.Heard<down.PkEnd>().Single().isSelectbooty);

        // He is back too late, and the letter tells him what was taken.
        bart.Asks(new up.PkAniEnd());
        Assert.Empty(bart.Heard<down.ShowExpEnd>());
        anne.Asks(new up.GoodsChoose { id = anne.Heard<down.PkEnd>().Single().fighter2!.updateGoods[0].id });
        anne.Asks(new up.ChooseEnd());
        Assert.Single(bart.Heard<down.PkEnd>());
        Assert.Single(bart.Heard<down.ChooseEnd>().Single().updateGoods);
    }

    [Fact]
    public void A_link_that_blinks_takes_nobody_out_of_what_they_watch()
    {
        anne.Asks(new up.Rob { id = bart.Number });
        bart.Asks(new up.PkAniEnd());
        anne.Blinks();
        Pass(10);
        Assert.Empty(anne.Heard<down.PkEnd>());

        anne.Asks(new up.PkAniEnd());
        anne.Blinks();
        Pass(10);
        Assert.Empty(bart.Heard<down.ChooseEnd>());

        anne.Asks(new up.ChooseEnd());
        foreach (var player in (Player[])[anne, bart]) player.Blinks();
        Pass(10);
        foreach (var player in (Player[])[anne, bart]) Assert.Empty(player.Heard<down.ShowExpEnd>());
    }

    [Fact]
    public void Nobody_waits_for_a_sleeper_longer_than_a_playback_takes()
    {
        anne.Asks(new up.Rob { id = bart.Number });
        anne.Asks(new up.PkAniEnd());
        var length = 0;
        for (; anne.Heard<down.PkEnd>().Count == 0; length++) Pass(1);
        var acts = anne.Heard<down.Pk>().Single().actionlist.Count;
        Assert.InRange(length, acts + 10, 2 * acts + 12);
    }

    [Fact]
    public void Whoever_breaks_off_again_and_again_holds_nobody_longer()
    {
        FoughtAndWatched();
        for (var i = 0; i < 10; i++)
        {
            anne.Blinks();
            Pass(2);
        }
        Assert.Single(bart.Heard<down.ChooseEnd>());
    }

    [Fact]
    public void Who_was_away_when_the_choice_ended_hears_of_it_once()
    {
        FoughtAndWatched();
        bart.Asks(new up.TimedActUI());
        bart.Quits();
        anne.Asks(new up.ChooseEnd());
        bart.Asks(new up.HeartBeat());
        bart.Asks(new up.ShowExpEnd());
        bart.Blinks();
        Assert.Equal((1, 1), (bart.Heard<down.PkEnd>().Count, bart.Heard<down.ChooseEnd>().Count));
    }

    [Fact]
    public void Who_has_only_said_that_they_still_wait_hears_again_what_may_have_gone_down_with_the_link()
    {
        FoughtAndWatched();
        anne.Asks(new up.ChooseEnd());
        bart.Asks(new up.HeartBeat());
        bart.Blinks();
        Assert.Equal(2, bart.Heard<down.ChooseEnd>().Count);
    }

    [Theory]
    [InlineData(Rules.SecondsToPlunder - 1, 0)]
    [InlineData(Rules.SecondsToPlunder, 1)]
    public void Who_lets_the_time_run_out_takes_all_there_is_room_for_and_who_ends_the_choice_takes_what_they_chose(int seconds, int loads)
    {
        FoughtAndWatched();
        Pass(seconds);
        anne.Asks(new up.ChooseEnd());
        Assert.Equal(loads, bart.Heard<down.ChooseEnd>().Single().updateGoods.Select(static load => load.goodsid).Distinct().Count());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_starts_the_program_anew_finds_all_settled_and_the_other_watches_on(bool bothDo)
    {
        anne.Asks(new up.Rob { id = bart.Number });
        Assert.Equal(0, anne.Asks(new up.PlayGame()));
        var taken = anne.Cargo().Sum();
        Assert.InRange(taken, 1, 999);
        Assert.Empty(bart.Heard<down.PkEnd>());

        // She sells it while he is still in the battle.
        home.With(anne.RoleId, static captain => captain.Fleet.Queue.ForEach(static ship => ship.cargo = null));
        Assert.Equal(Status.NotInBattle, bart.Asks(new up.Sos()));    // nothing can save his cargo any more
        bart.Asks(bothDo ? new up.PlayGame() : new up.PkAniEnd());
        if (!bothDo) Assert.Equal((Verdict.Lost, taken), (bart.Heard<down.PkEnd>().Single().win, bart.Heard<down.ChooseEnd>().Single().updateGoods.Sum(static load => load.count)));
        Assert.Equal((0, 1000 - taken), (anne.Cargo().Sum(), bart.Cargo().Sum()));
    }

    [Fact]
    public void A_loser_who_starts_the_program_anew_takes_no_booty_from_the_winner()
    {
        anne.Asks(new up.GoodsChoose { id = FoughtAndWatched().fighter2!.updateTreasure[0].id });
        bart.Asks(new up.PlayGame());
        var taken = anne.Heard<down.ChooseEnd>().Single();
        Assert.Equal((Planks, anne.Cargo().Sum()), (taken.updateTreasure.Single().itemsn, taken.updateGoods.Sum(static load => load.count)));
        Assert.Equal((1000, 0), (anne.Cargo().Sum() + bart.Cargo().Sum(), anne.Cargo().Count(static load => load == 0)));
    }

    [Fact]
    public void Nobody_waits_for_a_choice_that_the_winner_has_no_room_for()
    {
        home.With(anne.RoleId, static captain => captain.Fleet.Queue.ForEach(static ship => ship.cargo = new down.Cargo { goodsid = Timber, num = 1 }));
        home.With(bart.RoleId, static captain => captain.State.treasure.Clear());
        Assert.False(FoughtAndWatched().isSelectbooty);
    }

    [Fact]
    public void A_victor_who_quits_takes_what_the_holds_take_at_once()
    {
        FoughtAndWatched();
        anne.Quits();
        Pass(3);
        Assert.NotEmpty(bart.Heard<down.ChooseEnd>().Single().updateGoods);
        bart.Asks(new up.ShowExpEnd());
        Assert.Equal(1000, anne.Cargo().Sum() + bart.Cargo().Sum());
    }

    [Fact]
    public void A_client_that_has_missed_the_end_of_its_battle_is_let_out_whatever_it_reports()
    {
        foreach (var report in (object[])[new up.PkAniEnd(), new up.ChooseEnd(), new up.ShowExpEnd()]) bart.Asks(report);
        Assert.Equal(3, bart.Heard<down.ShowExpEnd>().Count);
    }

    [Fact]
    public void Both_find_themselves_on_the_near_side_of_a_replay()
    {
        anne.Asks(new up.Rob { id = bart.Number });
        var account = anne.Heard<down.Pk>().Single();
        foreach (var player in (Player[])[anne, bart]) player.Asks(new up.PlayGame());
        var fight = "";
        home.With(anne.RoleId, captain => fight = home.Get<Replays>().Keep(captain.Realm, account));
        foreach (var player in (Player[])[anne, bart])
        {
            Assert.Equal(0, player.Asks(new up.FightWatch { fightId = fight }));
            Assert.Equal(player.Number, player.Heard<down.Pk>()[^1].fighter1!.id);
        }
    }

    [Fact]
    public void Not_everybody_may_be_attacked()
    {
        var (friend, youngster, third) = (Sails(Ready.Veteran, CampType.CAMP_N), Sails(Ready.Trader, CampType.CAMP_W), Sails(Ready.Veteran, CampType.CAMP_W));
        int Robs(Player who, Player whom) => who.Asks(new up.Rob { id = whom.Number });
        Assert.Equal([16, 65, 70, 69], [anne.Asks(new up.Rob { id = 999_999 }), Robs(anne, anne), Robs(anne, friend), Robs(anne, youngster)]);

        Assert.Equal([0, 54, 61, 54], [Robs(anne, bart), Robs(anne, third), Robs(friend, bart), anne.Asks(new up.ArrivePort { cityid = home.Port("但泽").id })]);

        var entry = home.Get<Charts>().Of(CampType.CAMP_N).Places.First(static place => place.is_entry == CityEntry.ROAD);
        foreach (var player in (Player[])[friend, third]) home.With(player.RoleId, captain => captain.State.zone!.pos = [.. entry.pos]);
        Pass(1);
        Assert.Equal(67, Robs(friend, third));
    }

    [Fact]
    public void Others_see_the_call_for_help_and_may_watch_or_answer_it()
    {
        var (friend, foe) = (Sails(Ready.Veteran, CampType.CAMP_W), Sails(Ready.Veteran, CampType.CAMP_N));
        var (help, look) = (new up.Help { id = bart.Number }, new up.Look { id = bart.Number });
        Assert.Equal([71, 71], [bart.Asks(new up.Sos()), friend.Asks(look)]);

        anne.Asks(new up.Rob { id = bart.Number });
        Assert.Equal([82, 79, 0, 80], [friend.Asks(help), anne.Asks(new up.Sos()), bart.Asks(new up.Sos()), bart.Asks(new up.Sos())]);
        Pass(9);   // the folk leave a friend the time to see the call
        Assert.True(friend.Heard<down.SceneAoi>().SelectMany(static aoi => aoi.enter).Last(fleet => fleet.id == bart.Number) is { type: AOIType.TYPE_FIGHT, sos: SosType.SOSING });

        Assert.Equal([0, 81, 0, 82], [foe.Asks(look), foe.Asks(help), friend.Asks(help), friend.Asks(help)]);
        Assert.True(foe.Heard<down.Pk>() is [{ isWatcher: true, isRobbed: false }]);
        Pass(1);
        Assert.Equal(AOIType.TYPE_WATCH, friend.Heard<down.SceneAoi>().SelectMany(static aoi => aoi.enter).Last(fleet => fleet.id == foe.Number).type);
        Pass(200);
        Assert.Single(anne.Heard<down.PkJoin>());
        Assert.False(anne.Heard<down.PkEnd>().Single().isSelectbooty);
    }

    [Fact]
    public void The_folk_help_whom_no_friend_has_helped_before_the_end()
    {
        Sails(Ready.Veteran, CampType.CAMP_W);
        anne.Asks(new up.Rob { id = bart.Number });
        bart.Asks(new up.Sos());
        anne.Asks(new up.PkAniEnd());
        Assert.Empty(anne.Heard<down.PkJoin>());
        bart.Asks(new up.PkAniEnd());
        Assert.Single(anne.Heard<down.PkJoin>());
        Assert.False(anne.Heard<down.PkEnd>().Single().isSelectbooty);
    }
}
