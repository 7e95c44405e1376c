using Client.boot;
using Engine.scene;
using Harbour.battle;
using Harbour.folk;
using Harbour.net;
using Harbour.quests.activities.week;
using Harbour.ready;
using Harbour.world.passage;
using Protocol;
using Protocol.codes;
using Tests.voyage;

namespace Tests.world;

public sealed class PassageTests : VoyageTest
{
    private static List<SceneObject> Fleets => [.. Scenes.Find("ship")!.Children.Where(static it => it.Name.StartsWith("role_"))];
    private static List<SceneObject> Pirates => [.. Scenes.Find("ship")!.Children.Except(Fleets)];

    [Fact]
    public void One_order_leads_from_Bremen_to_London_and_another_one_home()
    {
        var game = Voyage.As(Ready.Trader, at: "不来梅").SailsTo("伦敦").SailsTo("不来梅").AgreesWithHarbour();
        var crossings = game.Told.Select(static it => it.param).OfType<down.SceneDone>().Where(static it => it.zone!.type == ZoneType.ZONE_TYPE_ROAD);
        Assert.Equal([(1, 0), (-1, 15000)], crossings.Select(static it => (it.zone!.dir, it.zone.pos[0])));
        Assert.DoesNotContain(game.Told, static it => it.status != 0);
    }

    [Fact]
    public void A_clock_that_runs_backwards_delays_nobody()
    {
        var game = Voyage.As(Ready.Trader, at: "不来梅");
        double SecondsTo(string port)
        {
            var began = game.Time.GetTimestamp();
            return game.SailsTo(port).Time.GetElapsedTime(began).TotalSeconds;
        }
        var usual = SecondsTo("伦敦") + SecondsTo("不来梅");
        game.BeforeEachFrame = () => game.Time.Shift -= TimeSpan.FromMinutes(1);
        Assert.Equal(usual, SecondsTo("伦敦") + SecondsTo("不来梅"), 2.0);
        Assert.DoesNotContain(game.Told, static it => it.status != 0);
    }

    [Fact]
    public void A_fleet_that_is_at_the_entry_before_the_harbour_has_it_there_asks_again()
    {
        var game = Voyage.As(Ready.Veteran, at: "不来梅");
        game.Faults.Next(CMD.ArrivePort, Faults.Kind.Refused, Status.WrongPlace);
        Proxies.map.GoTargetCity(Client.data.CityData.GetCityById(game.Home.Port("伦敦").id)!);
        Assert.False(game.IsOnRoute().Shows("位置错误"));
    }

    [Fact]
    public void A_first_boat_crosses_in_fifty_seconds_among_eight_fleets_and_past_three_pirates()
    {
        var game = Voyage.As(Ready.Newcomer).EntersPassage().Sees("北欧").Sees("西欧");
        Assert.Equal([112.5f, 75, 37.5f], Pirates.Select(static it => it.Position.X));
        for (var i = 0; i < 4; i++)
        {
            game.Plays(12);
            Assert.Equal(9, Fleets.Count(static fleet => fleet != Voyage.BossOnRoute));
        }
        Assert.NotNull(game.OnRoute);
        game.Plays(2.5).IsAfloat();
        Assert.Equal((CampType.CAMP_W, (20, 20)), (Proxies.player.vo.zone!.sceneid, game.Cell));
    }

    [Theory]
    [InlineData(false, null)]
    [InlineData(true, 9900)]
    public void Pirates_and_the_boss_grow_with_the_level_and_not_with_the_cannons(bool isArmed, int? usual)
    {
        var game = Voyage.As(Ready.Veteran, prepare: captain =>
        {
            if (isArmed) return;
            captain.State.masterList.RemoveRange(1, 4);
            captain.State.itemlist.Clear();
        }).EntersPassage();
        var own = game.Harbours(captain => game.Get<CaptainDirectory>().Of(captain).Power);
        var against = usual ?? own;
        Assert.InRange(own, against, int.MaxValue);
        Assert.Equal([against * 50 / 100, against * 70 / 100, against * 90 / 100], game.LastTold<down.SceneDone>().events.Select(static pirate => pirate.power));
        Assert.Equal(against * 120 / 100, game.Gets<down.SceneWatch>(new up.SceneWatch { id = BossAhead.SceneId }).power);
    }

    [Fact]
    public void Who_quits_in_the_passage_is_there_again()
    {
        var game = Voyage.As(Ready.Newcomer).EntersPassage(westward: false).Plays(20);
        var (place, pirates) = (game.OnRoute!.x, Pirates.ConvertAll(static it => it.Name));
        game.LogsInAgain(after: TimeSpan.FromDays(2)).IsOnRoute();
        Assert.InRange(game.OnRoute.x, place - 8, place + 8);
        Assert.Equal(pirates, Pirates.Select(static it => it.Name));
        game.Until("the fleet is in the north", static () => Proxies.player.vo.zone is { type: ZoneType.ZONE_TYPE_SEA, sceneid: CampType.CAMP_N }, within: 40);
    }

    [Theory]
    [InlineData(Faults.Kind.NoAnswer)]
    [InlineData(Faults.Kind.Refused)]
    [InlineData(Faults.Kind.ClosedSocket)]
    public void No_lost_answer_keeps_a_captain_in_the_passage(Faults.Kind fault)
    {
        var game = Voyage.As(Ready.Veteran);
        foreach (var command in (string[])[CMD.SceneDone, CMD.MoveStart, CMD.Arrive]) game.Faults.Next(command, fault, Status.Busy);
        game.EntersPassage().Plays(3).OnRoute!.Stop();
        Assert.Equal(9, Fleets.Count(static fleet => fleet != Voyage.BossOnRoute));
        var place = game.OnRoute!.x;
        Proxies.fight.DispatchEvent(Client.state.events.FightEvent.FIGHT_CLOSE);
        game.Plays(1);
        Assert.InRange(game.OnRoute.x, place, place + 6);
        game.Until("the fleet is at sea", static () => Scenes.ActiveName == SceneName.Map, within: 50);
    }

    [Fact]
    public void Who_watches_a_battle_lies_still_and_sails_on_from_there()
    {
        var game = Voyage.As(Ready.Newcomer).EntersPassage().Plays(10);
        game.AtHarbour(static captain => captain.Did(new Watches(captain, TimeSpan.FromMinutes(1))));
        var (place, state) = (game.OnRoute!.x, game.LastTold<down.RoadEvent>().group!.type);
        Assert.Equal((AOIType.TYPE_WATCH, place), (state, game.Plays(10).OnRoute!.x));
        Proxies.fight.DispatchEvent(Client.state.events.FightEvent.FIGHT_CLOSE);
        Assert.InRange(game.Plays(1).OnRoute!.x, place + 1, place + 6);
    }

    [Fact]
    public void Who_asks_too_early_arrives_on_time_and_once()
    {
        var game = Voyage.As(Ready.Newcomer).EntersPassage();
        for (var i = 0; i < 2; i++) game.Get<GameServer>().Ask(game.RoleId, new up.Arrive());
        Assert.True(game.Plays(45).Harbours(Crossing.IsInPassage));
        game.OnRoute!.Stop();
        game.IsAfloat().Plays(6);
        Assert.Single(game.Told, static it => it.cmd == CMD.Arrive);
    }

    [Fact]
    public void A_newcomer_beats_a_pirate_and_sails_on_from_where_he_stopped()
    {
        var game = Voyage.As(Ready.Newcomer).EntersPassage();
        var pirate = Pirates[^1];
        game.TapsOnRoute(pirate).Sees("战力:69").Taps("攻击");
        var place = game.OnRoute!.x;
        game.FightsItOut().Until("the fleet sails on", () => game.OnRoute.isMove);

        Assert.True(pirate.IsDestroyed);
        Assert.Equal(place, game.OnRoute.x, 1.5f);
        game.Until("the others are back in view", static () => Fleets.Count(static fleet => fleet != Voyage.BossOnRoute) == 9, within: 1);
        game.TapsOnRoute(game.OnRoute.gameObject).Sees("玩家信息");
        Assert.Single(game.Harbours(static captain => captain.State.treasure));
        game.AgreesWithHarbour().LogsInAgain().IsOnRoute();
        Assert.Equal(2, Pirates.Count);
    }

    [Fact]
    public void A_pirate_can_be_tapped_while_the_boss_passes()
    {
        var (game, pirate) = (Voyage.As(Ready.Newcomer).EntersPassage(), Pirates[1]);
        game.Until("the boss is there", () => MathF.Abs(Voyage.BossOnRoute!.Position.X - pirate.Position.X) < .5f).TapsOnRoute(pirate).Sees("攻击");
        Assert.Equal(pirate.Name, game.LastTold<down.SceneWatch>().name);
    }

    [Fact]
    public void A_beaten_fleet_of_the_other_camp_leaves_the_passage()
    {
        var game = Voyage.As(Ready.Veteran).EntersPassage();
        var prey = game.Told.Select(static it => it.param).OfType<down.SceneAoi>().SelectMany(static it => it.enter).Where(static it => it.campid == CampType.CAMP_W).MinBy(static it => it.power)!;
        Proxies.menu.ShowRoleInfo(prey.id);
        game.Sees(prey.name).Taps("攻击");
        Assert.Equal(2, game.Told.Count(static it => it.param is down.RoadEvent { group.type: AOIType.TYPE_FIGHT }));
        game.FightsItOut().Until("the fleet sails on", () => game.OnRoute!.isMove).AgreesWithHarbour();
        Assert.DoesNotContain(Fleets, it => it.Name == "role_" + prey.id);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Two_players_in_the_passage_see_each_other_come_and_go(bool isLinked)
    {
        var game = Voyage.As(Ready.Newcomer).EntersPassage();
        var (other, server) = (game.Home.NewCaptain(Ready.Veteran, camp: CampType.CAMP_W), game.Get<GameServer>());
        game.Home.With(other, captain => game.Get<Passage>().Enter(captain, game.Home.Port("公海西口")));
        var id = ((down.SceneDone)server.Ask(other, new up.SceneDone()).Record!).id;
        game.Plays(1);
        Assert.InRange(Fleets.Single(it => it.Name == "role_" + id).Position.X, 140, 149);
        if (isLinked) server.Ask(other, new up.PlayGame());
        else game.WithoutALink(() => server.Ask(other, new up.PlayGame()));
        game.Until("the other is gone", () => !Fleets.Any(it => it.Name == "role_" + id), within: isLinked ? 1 : 5);
    }
}
