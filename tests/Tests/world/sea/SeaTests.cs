using System.Numerics;
using Client.boot;
using Client.caribbean;
using Client.data;
using Client.state.events;
using Client.world.sea;
using Client.world.sea.fleets;
using Client.world.sea.places;
using Client.world.sea.water;
using Engine.input;
using Engine.scene;
using Engine.view;
using Harbour.ready;
using Harbour.world.sea;
using Protocol;
using Protocol.codes;
using Tests.voyage;

namespace Tests.world.sea;

public sealed class SeaTests : VoyageTest
{
    private static Map Sea => Map._instance!;
    private static MapRoleGroup Own => Sea.player!;

    private static Voyage AtSea(int sea, int x, int y, Ready ready = Ready.Trader) => Voyage.As(ready, camp: sea,
        prepare: captain => captain.State.zone = new down.Zone { type = ZoneType.ZONE_TYPE_SEA, sceneid = sea, pos = [x, y] }).IsAfloat();

    private static Cell AtHarbour(Voyage game) => game.Harbours(game.Get<Helm>().PlaceOf);

    [Fact]
    public void A_tap_on_the_water_sails_the_column_there_and_a_tap_on_the_town_back_into_port()
    {
        var game = Voyage.As(Ready.Trader).PutsToSea().TapsCell(78, 74).Sees("目的地:北欧(78:74)").Plays(1);
        Assert.True(Own.leader.view.HasWake && Scenes.Find("Map/maodian")!.Active);

        game.ComesToRest().SeesNoMore("目的地").Plays(1);
        Assert.Equal(((78, 74), new Cell(78, 74)), (game.Cell, AtHarbour(game)));
        Assert.False(Own.leader.view.HasWake || Scenes.Find("Map/maodian")!.Active);
        Assert.True(Vector2.Distance(Camera.World!.View.Center, Own.GetPos()) < .05f);

        Proxies.task.ChagedWatcher(0, 0, 0);   // the town lies behind the cards now
        game.Taps("不来梅").Moors("不来梅").AgreesWithHarbour();
        Assert.Null(Map._instance);
    }

    [Theory]
    [InlineData("卑尔根", 86, 42, false)]       // up a narrow fjord
    [InlineData("斯德哥尔摩", 74, 28, true)]    // beyond Norway
    [InlineData("热那亚", 30, 115, true)]       // the land itself, beyond Spain
    public void An_order_for_the_water_right_under_a_coast_ends_there(string port, int x, int y, bool isOnChart)
    {
        var game = Voyage.As(Ready.Veteran, at: port).PutsToSea();
        if (isOnChart) Proxies.map.GoTargetPoint(x, y, game.Home.Port(port).campid);
        else game.TapsCell(x, y);
        game.ComesToRest();
        Assert.InRange(Vector2.Distance(new(x, y), new(game.Cell.X, game.Cell.Y)), 0, 4);
    }

    [Fact]
    public void An_order_for_land_ends_at_the_coast_before_it_and_not_beyond()
    {
        var game = Voyage.As(Ready.Veteran, at: "哥本哈根").PutsToSea();
        Proxies.map.GoTargetPoint(94, 42, CampType.CAMP_N);   // in the middle of Norway
        Assert.Equal((106, 57), game.ComesToRest().Cell);
    }

    [Fact]
    public void Water_beside_a_way_out_of_the_sea_is_only_water()
    {
        var game = Voyage.As(Ready.Veteran).PutsToSea();
        var mooring = CityData.GetCity(CampType.CAMP_N, CityEntry.ROAD)!.pos;
        Proxies.map.GoTargetPoint(mooring[0] + 12, mooring[1], CampType.CAMP_N);
        game.Plays(.5).ComesToRest().TapsCell(mooring[0] + 4, mooring[1]).Plays(.5).ComesToRest();
        Assert.Equal((mooring[0] + 4, mooring[1]), (game.Cell.X, game.Cell.Y));
    }

    [Fact]
    public void A_tap_on_what_tells_of_the_player_sends_no_fleet_to_the_water_behind_it()
    {
        var game = AtSea(CampType.CAMP_N, 84, 100);
        foreach (var plate in (string[])["campTxt", "powerTxt", "zoneTxt", "moneyTxt", "tongbaoTxt", "snumTxt"]) game.Taps(plate).Plays(.3);
        Assert.DoesNotContain(game.Asked, static packet => packet.cmd == CMD.SceneLine);
        game.TapsAt(new Vector2(960, 700)).Plays(.3);
        Assert.Contains(game.Asked, static packet => packet.cmd == CMD.SceneLine);
    }

    [Theory]
    [InlineData(CampType.CAMP_N, false)]
    [InlineData(CampType.CAMP_W, true)]
    public void The_other_camps_names_are_red(int camp, bool isRed)
    {
        AtSea(CampType.CAMP_N, 84, 72);
        var plate = new ShipNameUI(new down.EnterInfo { name = "Anne", campid = camp }, null, null);
        Assert.Equal(isRed, plate.GetChild<Engine.ui.Text>("face/plate/txt")!.Tint.G < .5f);
    }

    [Fact]
    public void One_order_leads_from_quay_to_quay_with_the_ships_a_length_apart()
    {
        var game = Voyage.As(Ready.Trader);
        Proxies.map.GoTargetCity(Client.data.CityData.GetCityById(6)!);
        game.IsAfloat().Until("the fleet is far out", () => game.Cell.X > 140, within: 60);
        MapRoleItem[] ships = [Own.leader, .. Own.muscles];
        Assert.All(ships.Zip(ships.Skip(1)), static pair => Assert.InRange(Vector2.Distance(pair.First.GetPos(), pair.Second.GetPos()), 1, 2.5f));
        game.Moors("但泽");
        Assert.All(game.Told, static told => Assert.Equal(Status.OK, told.status));
    }

    [Fact]
    public void The_own_plate_follows_the_fleets_power()
    {
        var game = Voyage.As(Ready.Trader).PutsToSea();
        Proxies.ship.GetMasterList()[0].defense2 += 1000;
        game.Plays(1.5);
        Assert.Contains(Own.leader.transform.GetBelow<Engine.ui.Text>(), static text => text.Value == $"{Own.info.power + 1000}");
    }

    [Fact]
    public void Who_quits_at_sea_finds_the_fleet_at_the_end_of_its_line()
    {
        var game = Voyage.As(Ready.Trader).PutsToSea();
        Proxies.map.GoTargetPoint(80, 60, CampType.CAMP_N);
        game.Plays(1).LogsInAgain(after: TimeSpan.FromHours(1)).IsAfloat();
        Assert.Equal((80, 60), game.Cell);
    }

    [Fact]
    public void A_fleet_that_was_saved_right_under_the_coast_sails_on_from_there()
    {
        var game = AtSea(CampType.CAMP_N, 66, 81);
        Assert.InRange(Vector2.Distance(new(66, 81), new(game.Cell.X, game.Cell.Y)), 2, 3);
        Proxies.map.GoTargetPoint(78, 82, CampType.CAMP_N);
        Assert.Equal((78, 82), game.ComesToRest().Cell);
    }

    [Fact]
    public void An_order_waits_while_the_sea_is_refused_and_a_point_on_land_is_not_kept()
    {
        var game = Voyage.As(Ready.Trader);
        game.Faults.Next(CMD.SceneDone, Harbour.net.Faults.Kind.Refused, Status.Busy);
        game.Taps("出港").Plays(2).TapsAt(new Vector2(960, 540));
        Proxies.map.GoTargetPoint(69, 97, CampType.CAMP_N);
        Assert.Null(Sea.player);

        game.IsAfloat().ComesToRest();
        Assert.NotEqual((69, 77), game.Cell);
        Assert.Null(Proxies.map.targetPoint);

        var asked = game.Asked.Count;
        Proxies.map.GoTargetPoint(69, 97, CampType.CAMP_N);
        Assert.False(game.Plays(1).Shows("目的地"));
        Assert.DoesNotContain(game.Asked.Skip(asked), static packet => packet.cmd == CMD.SceneLine);
    }

    [Fact]
    public void A_stop_ends_the_order_and_a_fleet_moved_by_force_leaves_no_ship_behind()
    {
        var game = AtSea(CampType.CAMP_W, 20, 80);
        Proxies.map.GoTargetPoint(20, 120, CampType.CAMP_W);
        game.Plays(4);
        Proxies.map.StopMove();
        game.Plays(Voyage.Moment);
        Assert.Equal((new Cell(game.Cell.X, game.Cell.Y), null), (AtHarbour(game), Proxies.map.targetPoint));

        Own.SetPos(20, 20);
        Proxies.map.GoTargetPoint(24, 20, CampType.CAMP_W);
        game.ComesToRest().Plays(3);
        Assert.All(Own.muscles, static ship => Assert.Equal(-20, ship.ly));
    }

    [Fact]
    public void A_fleet_that_stops_in_the_other_camps_waters_is_put_to_its_own_entry()
    {
        var game = AtSea(CampType.CAMP_N, 70, 84);
        Own.SetPos(30, 80);
        Proxies.map.StopMove();
        game.Plays(Voyage.Moment);
        Assert.Equal(((70, 86), new Cell(70, 86)), (game.Cell, AtHarbour(game)));
    }

    [Fact]
    public void A_captain_who_changes_course_many_times_a_second_is_never_refused()
    {
        var (game, chance) = (AtSea(CampType.CAMP_W, 20, 80), new Random(1));
        for (var i = 0; i < 150; i++)
        {
            Proxies.map.GoTargetPoint(chance.Next(5, 25), chance.Next(60, 120), CampType.CAMP_W);
            game.Plays(.15f);
        }
        Assert.All(game.Told, static told => Assert.Equal(Status.OK, told.status));
    }

    [Fact]
    public void The_next_captain_at_sea_is_not_shown_the_end_of_the_last_ones_voyage()
    {
        var game = Voyage.As(Ready.Trader).BeginsVoyage().SailsTheVoyage().Sees("副本结算");
        var next = game.Home.NewCaptain(Ready.Veteran);
        game.Home.With(next, static captain => captain.State.zone = new down.Zone { type = ZoneType.ZONE_TYPE_SEA, sceneid = 1, pos = [70, 84] });
        game.LogsOut().LogsIn(next).IsAfloat().Plays(1);
        Assert.DoesNotContain(game.Asked, static packet => packet.cmd == CMD.TreasureEnd);
    }

    [Fact]
    public void A_sea_without_its_map_says_so_and_can_be_left()
    {
        var game = Voyage.As(Ready.Trader);
        Proxies.res.abItems.RemoveAll(static bundle => bundle.name == "europe");
        game.PutsToSea().Sees("海图不完整").TapsCell(78, 82).ArrivesAt("但泽").Moors("但泽");
    }

    [Fact]
    public void The_wheel_zooms_between_its_ends_and_plates_keep_their_size()
    {
        var game = AtSea(CampType.CAMP_W, 20, 80);
        var plate = Own.leader.transform.Find("shipIntro")!;
        Touches.Move(Touches.Mouse, Camera.World!.WorldToScreen(plate.WorldMatrix.Translation));
        foreach (var (steps, size) in ((int, float)[])[(-30, 5.4f), (30, 3.4f)])
        {
            Pointer.Scroll(new Vector2(0, steps));
            game.Plays(3);
            Assert.Equal((size, size / 5.4f), (Camera.World.OrthographicSize, plate.Scale.X));
        }
    }

    [Fact]
    public void Fleets_come_and_go_and_those_that_cannot_be_shown_are_skipped()
    {
        var game = AtSea(CampType.CAMP_W, 20, 80);
        down.EnterInfo Fleet(int id, params int[] types) =>
            new() { id = id, name = $"舰队{id}", x = 24, y = 80, speed = 300, teamres = [.. types.Select(static type => new down.EnterInfo.TeamRes { id = type })] };
        down.SceneLineUp.LineInfo Line(int id) => new() { id = id, line = [new() { x = 24, y = 84 }, new() { x = 24, y = 84 }, new() { x = 30, y = 84 }] };
        game.AtHarbour(captain =>
        {
            captain.TellAsItIs(new down.SceneAoi { enter = [Fleet(7001), Fleet(7002, 999), Fleet(7003, 999, 15), Fleet(7003, 1), Fleet(7004, 1)], leave = [7004, 7009] });
            captain.TellAsItIs(new down.SceneLineUp { linelist = [Line(7009), Line(7003)] });
        }).Plays(2);
        var shown = Assert.Single(Sea.roleList, static fleet => fleet.info.id > 7000);
        Assert.Equal((7003, 24, -84, 4), (shown.info.id, shown.lx, shown.ly, shown.leader.view.direction));
        Assert.Null(Scenes.Find("fleets/role_7004_leader"));
        Assert.Equal(3, game.TakeComplaints().Count(static line => line.StartsWith("Fleet 700")));
    }

    [Fact]
    public void The_longest_voyage_holds_few_tiles_and_shows_nothing_beyond_the_map()
    {
        var game = AtSea(CampType.CAMP_W, 20, 20, Ready.Veteran);
        var (water, most) = (Scenes.Find("mapBg")!.Get<MapBgCreater>()!, 0);
        Proxies.map.UpdateHorizon(1);
        Proxies.map.GoTargetPoint(231, 179, CampType.CAMP_W);
        game.Plays(1).Until("the fleet is there", () =>
        {
            most = Math.Max(most, water.TilesAtHand);
            Assert.True(Camera.World!.View is { X: > -.001f, Top: < .001f, Right: < 87.05f });
            return !Own.leader.isMove;
        }, within: 200);
        Assert.InRange(most, 30, 60);
    }

    [Fact]
    public void A_port_of_the_Caribbean_becomes_a_town_when_it_is_founded()
    {
        var game = AtSea(CampType.CAMP_W, 10, 96).Sees("前往加勒比");
        game.AtHarbour(static captain => captain.State.zone = Proxies.player.vo.zone = new down.Zone { type = ZoneType.ZONE_TYPE_SEA, sceneid = 3, pos = [105, 79] });
        Scenes.Load(SceneName.Map);
        Assert.False(game.IsAfloat().Shows("哈瓦那"));
        (Proxies.carib.data ??= new()).updateCity.Add(new down.YuanyangCity { cityid = 43, status = ColonyStatus.Founded });
        Proxies.carib.DispatchEvent(CaribProxy.CITY_UPDATE);
        game.Sees("哈瓦那");
        Assert.Equal(Look.Plain, Scenes.Find("mapItems/city43/city")!.Get<Sprite>()!.Look);
        Assert.Equal(Look.Grey, Scenes.Find("mapItems/city44/city")!.Get<Sprite>()!.Look);
    }

    [Fact]
    public void The_hint_at_booty_sails_home_and_goes_with_the_scene()
    {
        var game = AtSea(CampType.CAMP_W, 39, 54);
        Proxies.player.vo.treasure.Add(new down.Booty());
        _ = new TreasureTips();
        foreach (var (isFighting, news) in ((bool, string)[])[(true, FightEvent.FIGHT_SHOW), (false, FightEvent.FIGHT_CLOSE)])
        {
            Proxies.fight.IsInFight = isFighting;
            Proxies.fight.DispatchEvent(news);
            Assert.Equal(!isFighting, game.Shows("进入任意西欧城市"));
        }
        game.Taps("treasureTips/bg").Sees("进入任意西欧城市").Moors("伦敦").SeesNoMore("进入任意西欧城市");
    }
}
