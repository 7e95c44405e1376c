using System.Numerics;
using Harbour.battle;
using Harbour.folk;
using Harbour.world.sea;
using Protocol;
using Protocol.codes;
using Tests.harbour;

namespace Tests.world.sea;

/// <summary>The harbour's side. Bremen lies at 69,77; the water to its south-east is open.</summary>
public sealed class SailingTests : IDisposable
{
    private readonly ManualTime time = new();
    private readonly TestHarbour harbour;
    private readonly string anne;

    public SailingTests()
    {
        harbour = new TestHarbour(TestPlayer.Harbour with { Clock = time, Chance = new Random(3) });
        anne = harbour.Role("anne");
    }

    public void Dispose() => harbour.Dispose();

    [Theory]
    [InlineData("")]
    [InlineData("69,77 69,-5")]
    [InlineData("69,77 2000000000,77")]
    [InlineData("69,77 62,70")]          // ends on land
    [InlineData("69,77 125,84")]         // across Jutland
    [InlineData("69,77 75,70 90,70")]    // over an isle
    [InlineData("69,77 37,56")]          // the other sea
    [InlineData("76,82 78,82")]          // begins where the fleet has never been
    [InlineData("70,86")]
    public void A_line_that_cannot_be_sailed_changes_nothing(string line)
    {
        PutToSea(anne);
        Assert.NotEqual(Status.OK, Ask(anne, Line(line)));
        Pass(600);
        Assert.Equal(new Cell(69, 77), harbour.With(anne, harbour.Get<Helm>().PlaceOf));
    }

    [Fact]
    public void A_port_is_entered_when_the_fleet_has_had_the_time_to_get_there_and_the_story_has_opened_it()
    {
        Assert.Equal(2, ((down.ArrivePort)harbour.Server.Ask(anne, new up.ArrivePort { cityid = 11 }).Record!).zone!.cityid);
        PutToSea(anne);
        Assert.Equal(Status.BadRequest, Ask(anne, Line(string.Join(' ', Enumerable.Repeat("69,77 70,78", 2000)))));
        Assert.Equal(Status.OK, Ask(anne, Line(harbour.Get<Charts>().Of(1).Route(new Cell(69, 77), new Cell(256, 45)))));

        Pass(10);
        Assert.Equal(Status.WrongPlace, Ask(anne, new up.SceneStop { x = 256, y = 45 }));
        Assert.All([11, 2, 13, 999], city => Assert.Equal(Status.WrongPlace, Ask(anne, new up.ArrivePort { cityid = city })));
        Pass(80);
        harbour.With(anne, static captain => captain.State.openCities.Remove(11));
        Assert.Equal(105, Ask(anne, new up.ArrivePort { cityid = 11 }));
        harbour.With(anne, static captain => captain.State.openCities.Add(11));
        Assert.Equal(Status.OK, Ask(anne, new up.ArrivePort { cityid = 11 }));

        harbour.With(anne, static captain => captain.State.masterList.Clear());
        Assert.Equal(32, Ask(anne, new up.LeavePort()));
    }

    [Fact]
    public void A_client_whose_line_came_late_still_gets_into_port()
    {
        PutToSea(anne);
        var line = harbour.Get<Charts>().Of(1).Route(new Cell(69, 77), new Cell(75, 45));
        harbour.With(anne, static captain => captain.State.openCities.Add(3));
        Ask(anne, Line(line));
        Pass(harbour.With(anne, harbour.Get<Helm>().CourseOf).Duration.TotalSeconds - 1.5);
        Assert.Equal((Status.OK, Status.OK), (Ask(anne, new up.SceneStop { x = 75, y = 45 }), Ask(anne, new up.ArrivePort { cityid = 3 })));
    }

    [Fact]
    public void Stops_that_each_use_the_slack_do_not_carry_a_fleet_across_the_sea()
    {
        PutToSea(anne);
        var hops = Enumerable.Range(0, 30).Select(i => Ask(anne, new up.SceneStop { x = i % 2 == 0 ? 71 : 69, y = i % 2 == 0 ? 79 : 77 })).ToList();
        Assert.InRange(hops.IndexOf(Status.WrongPlace), 2, 12);
        Pass(5);
        Assert.Equal(Status.OK, Ask(anne, new up.SceneStop { x = 70, y = 78 }));
    }

    [Fact]
    public void An_arrival_names_goods_of_which_a_port_has_a_surplus_until_that_is_bought()
    {
        const int London = 13, Coconuts = 60;
        int TipAfter(int added)
        {
            harbour.With(anne, captain => harbour.Get<Harbour.world.market.Stalls>().Restock(captain.Realm, London, Coconuts, added));
            PutToSea(anne);
            return ((down.ArrivePort)harbour.Server.Ask(anne, new up.ArrivePort { cityid = 2 }).Record!).tipsBuyGoods;
        }
        Assert.Equal((Coconuts, 0), (TipAfter(50), TipAfter(-50)));
    }

    [Fact]
    public void Every_route_that_a_client_finds_is_one_that_the_harbour_takes()
    {
        var chance = new Random(5);
        foreach (var chart in Enumerable.Range(1, 3).Select(harbour.Get<Charts>().Of))
        {
            Cell[] cells = [.. Enumerable.Range(0, 2000).Select(_ => new Cell(chance.Next(272), chance.Next(224))).Where(chart.IsWater).Take(60)];
            Assert.All(cells.Zip(cells.Skip(1), chart.Route), line => Assert.True(line.Count is > 1 and < 100 && chart.Carries(line), string.Join(' ', line)));
        }
    }

    [Fact]
    public void Friends_who_leave_a_port_in_a_fjord_lie_side_by_side()
    {
        const int Trondheim = 5;
        var places = new List<Cell>();
        foreach (var friend in (string[])[anne, harbour.Role("ben"), harbour.Role("carl"), harbour.Role("dora")])
        {
            harbour.With(friend, static captain => captain.State.zone!.cityid = Trondheim);
            PutToSea(friend);
            places.Add(harbour.With(friend, harbour.Get<Helm>().PlaceOf));
        }
        Assert.All(places.Index(), place => Assert.All(places[..place.Index], other => Assert.True(other.To(place.Item) >= 8, string.Join(' ', places))));
    }

    [Fact]
    public void Two_players_see_each_other_sail_fight_and_leave()
    {
        var ben = harbour.Role("ben");
        var (bens, link) = (PutToSea(ben), PutToSea(anne));
        var (sea, fleet) = (harbour.Get<OpenSea>(), harbour.With(ben, harbour.Get<CaptainDirectory>().Of));
        Assert.Equal(["enter 69,77 type 0"], News(link, fleet));
        Assert.Equal(new Cell(77, 77), harbour.With(anne, harbour.Get<Helm>().PlaceOf));    // beside him, though both left one port
        Assert.Empty(News(bens, fleet));

        Ask(ben, Line("69,77 72,82 78,82"));
        Assert.Equal(["line 72,82 78,82"], News(link, fleet));

        Pass(2);
        harbour.With(ben, _ => { sea.Halt(fleet); sea.Mark(fleet, AOIType.TYPE_FIGHT); });
        Pass(5);
        Assert.Equal(["leave", "enter 74,82 type 3"], News(link, fleet));
        Assert.Equal(Status.OK, Ask(ben, new up.SceneStop { x = 70, y = 79 }));    // his client was behind
        News(link, fleet);

        harbour.Server.Left(bens);
        Pass(1);
        Assert.Equal(["leave"], News(link, fleet));
    }

    [Fact]
    public void A_harbour_that_was_closed_shows_the_sea_again_to_a_client_that_still_has_its_fleets()
    {
        var folder = Directory.CreateTempSubdirectory("closed").FullName;
        TestHarbour Opens() => new(TestPlayer.Harbour with { Clock = time, DataFolder = folder });
        var (ann, ben) = ("", "");
        using (var before = Opens())
            foreach (var role in (string[])[ann = before.Role("ann"), ben = before.Role("ben")])
            {
                before.Play(role);
                foreach (var ask in (object[])[new up.LeavePort(), new up.SceneDone()]) Assert.Equal(Status.OK, before.Server.Ask(role, ask).Status);
                if (role == ben) before.With(ben, captain => before.Get<Battles>().Befall(captain, before.Get<CaptainDirectory>().Folk(captain.Realm)[0]));
            }

        using (var after = Opens())
        {
            var (link, fleet) = (new TestLink { IsBack = true }, after.With(ben, after.Get<CaptainDirectory>().Of));
            after.Send(link, ann, new up.HeartBeat(), cid: 0);
            after.Send(new TestLink { IsBack = true }, ben, new up.HeartBeat(), cid: 0);
            for (var second = 0; second < 3; second++)
            {
                time.Advance(TimeSpan.FromSeconds(1));
                after.Server.Beat();
            }
            Assert.Equal(["leave", "enter 77,77 type 3"], News(link, fleet));
            Assert.NotNull(after.With(ann, captain => after.Get<OpenSea>().Sighted(captain, fleet.Number)));
        }
        Directory.Delete(folder, recursive: true);
    }

    [Theory]
    [InlineData(1, 70, 86)]
    [InlineData(2, 20, 20)]
    public void The_folk_seldom_lie_on_each_other_or_on_a_player_at_the_passages_mouth(int sea, int x, int y)
    {
        const int Seconds = 3600, Around = 25, OnEachOther = 4;
        var player = new Cell(x, y);
        var piled = 0;
        for (var second = 0; second < Seconds; second++)
        {
            time.Advance(TimeSpan.FromSeconds(1));
            Cell[] near = [player, .. harbour.With(anne, captain => harbour.Get<OpenSea>().On(captain.Realm, sea)).Select(static fleet => fleet.At).Where(at => at.To(player) < Around)];
            if (Array.Exists(near, one => near.Count(other => other.To(one) < OnEachOther) > 1)) piled++;
        }
        Assert.InRange(piled * 100 / Seconds, 0, 5);
    }

    [Theory]
    [InlineData(CampType.CAMP_N, 2)]
    [InlineData(CampType.CAMP_N, 4)]
    [InlineData(CampType.CAMP_W, 13)]
    [InlineData(CampType.CAMP_W, 17)]
    public void A_few_of_the_folk_of_both_camps_are_usually_in_view(int camp, int port)
    {
        var carl = harbour.Role("carl", camp);
        harbour.With(carl, captain => captain.State.zone = Harbour.state.Berth.In(TestTables.Real.city.Find(port)!));
        PutToSea(carl);
        List<List<Sail>> looks = [];
        for (var i = 0; i < 300; i++)
        {
            Pass(2);
            looks.Add(harbour.With(carl, harbour.Get<OpenSea>().InView));
        }
        Assert.InRange(looks.Average(static look => look.Count), 2, 6);
        Assert.Equal(2, looks.SelectMany(static look => look).DistinctBy(static fleet => fleet.Who.Camp).Count());
        Assert.All(looks.SelectMany(static look => look), fleet => Assert.NotNull(harbour.Get<Charts>().Of(camp).Afloat(fleet.At)));
    }

    [Theory]
    [InlineData(CampType.CAMP_N, 4)]
    [InlineData(CampType.CAMP_W, 17)]
    public void None_of_the_folk_turn_back_on_open_water_or_vanish_while_their_last_ship_is_in_sight(int camp, int port)
    {
        // In cells: half a window's diagonal with the sea drawn smallest, and the longest column.
        const int Sight = 35, Column = 27, AtThePort = 3, BeforeTheStrait = 12;
        var carl = harbour.Role("carl", camp);
        harbour.With(carl, captain => captain.State.zone = Harbour.state.Berth.In(TestTables.Real.city.Find(port)!));
        var (link, own, chart) = (PutToSea(carl), Cell.Of(TestTables.Real.city.Find(port)!.pos), harbour.Get<Charts>().Of(camp));
        Dictionary<int, Cell> seen = [];
        for (var second = 0; second < 3600; second++)
        {
            Pass(1);
            foreach (var news in link.Frames.Select(static frame => frame.Record))
            {
                foreach (var line in (news as down.SceneLineUp)?.linelist ?? []) Assert.True(LeadsOn(line.line), string.Join(' ', line.line.Select(static pos => $"{pos.x},{pos.y}")));
                foreach (var last in (news as down.SceneAoi)?.leave.Select(id => seen[id]) ?? [])
                    Assert.True(last.To(own) > Sight + Column || chart.Places.Any(place => Cell.Of(place.pos).To(last) <= (place.is_entry == CityEntry.CITY ? AtThePort : BeforeTheStrait)), $"{last}");
            }
            link.Frames.Clear();
            foreach (var fleet in harbour.With(carl, harbour.Get<OpenSea>().InView)) seen[fleet.Who.Number] = fleet.At;
        }
        Assert.True(seen.Count > 5);
    }

    /// <summary>Around a cape it may turn by a right angle. A cell that is named twice would end the voyage.</summary>
    private static bool LeadsOn(List<down.Pos> line) => Enumerable.Range(1, Math.Max(0, line.Count - 2))
        .All(corner => At(line[corner]) != At(line[corner + 1]) && Vector2.Dot(At(line[corner]) - At(line[corner - 1]), At(line[corner + 1]) - At(line[corner])) >= 0);

    private static Vector2 At(down.Pos pos) => new(pos.x, pos.y);

    private TestLink PutToSea(string roleid)
    {
        var link = harbour.Play(roleid);
        Assert.Equal((Status.OK, Status.OK), (Ask(roleid, new up.LeavePort()), Ask(roleid, new up.SceneDone())));
        return link;
    }

    private ushort Ask(string roleid, object ask) => harbour.Server.Ask(roleid, ask).Status;

    private void Pass(double seconds)
    {
        time.Advance(TimeSpan.FromSeconds(seconds));
        harbour.Server.Beat();
    }

    private static up.SceneLine Line(string cells) =>
        Line(cells.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(static cell => Cell.Of([.. cell.Split(',').Select(int.Parse)])));

    private static up.SceneLine Line(IEnumerable<Cell> cells) => new() { line = [.. cells.Select(static cell => new up.Pos { x = cell.X, y = cell.Y })] };

    /// <summary>What a client was told of one fleet since the last look.</summary>
    private static List<string> News(TestLink link, Mariner fleet)
    {
        List<string> news = [.. link.Frames.SelectMany(frame => frame.Record switch
        {
            down.SceneAoi aoi => aoi.enter.Where(it => it.id == fleet.Number).Select(static it => $"enter {it.x},{it.y} type {it.type}")
                .Concat(aoi.leave.Where(id => id == fleet.Number).Select(static _ => "leave")),
            down.SceneLineUp lines => lines.linelist.Where(it => it.id == fleet.Number)
                .Select(static it => "line " + string.Join(' ', it.line.Select(static pos => $"{pos.x},{pos.y}"))),
            _ => [],
        })];
        link.Frames.Clear();
        return news;
    }
}
