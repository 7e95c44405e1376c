using Harbour.battle;
using Harbour.caribbean;
using Harbour.folk;
using Harbour.state;
using Harbour.time;
using Harbour.world.market;
using Protocol.data;
using Protocol.sea;

namespace Harbour.world.sea;

/// <summary>A player's way from quay to quay. The client says which lines it sails, and the harbour sails them too.</summary>
public sealed class Sailing(
    GameData tables, HarbourSettings settings, Calendar calendar, CaptainDirectory directory, Charts charts, Helm helm, OpenSea sea,
    Battles battles, Colonies colonies, Stalls stalls, Strays strays, IEnumerable<IWaterway> waterways) : IRoom
{
    /// <summary>How many cells client and harbour may disagree about where a fleet is.</summary>
    private const int Slack = 3;

    /// <summary>A client sets sail before its line is here, and on a busy machine that takes longer than three cells do.</summary>
    private static readonly TimeSpan HeadStart = TimeSpan.FromSeconds(2);

    /// <summary>The longest route has a few dozen.</summary>
    private const int MostCorners = 200;

    /// <summary>How much sailing time a fleet may have been spared. Twice the head start, since a late line and its stop each take one.</summary>
    private static readonly TimeSpan MostLead = 2 * HeadStart;

    /// <summary>In cells. Closer together, two fleets look like one with two names.</summary>
    private const int Clearance = 8;

    /// <summary>By role id: when the fleet would have sailed what it was spared.</summary>
    private readonly Dictionary<string, DateTimeOffset> leads = [];

    public down.LeavePort LeavePort(Captain captain, up.LeavePort ask)
    {
        battles.RefuseIfFighting(captain);
        // Who asks from a quay that the fleet has left has missed an answer. The zone leads the client to wherever the fleet is.
        if (captain.Seen.zone is not { type: ZoneType.ZONE_TYPE_CITY } berth) return new() { zone = captain.Seen.zone };
        var port = tables.city.Find(berth.cityid) ?? throw new Refusal(Status.WrongPlace);
        if (captain.Fleet.Queue.Count == 0) throw new Refusal(Status.NoFleet);

        var mariner = directory.Of(captain);
        captain.State.zone = new down.Zone { type = ZoneType.ZONE_TYPE_SEA, sceneid = port.campid };
        Steer(captain, [AnchorageAt(captain, Cell.Of(port.pos))], SpeedOf(mariner));
        return new() { zone = captain.State.zone, id = mariner.Number, speed = SpeedOf(mariner) };
    }

    /// <summary>A new scene knows of no line, so one that is under way ends here.</summary>
    public down.SceneDone SceneDone(Captain captain, up.SceneDone ask)
    {
        if (waterways.FirstOrDefault(way => way.Carries(captain)) is { } waterway) return waterway.SceneDone(captain);
        var chart = ChartOf(captain);
        var state = captain.State;
        var mariner = directory.Of(captain);
        var cell = chart.Afloat(helm.PlaceOf(captain)) ?? Cell.Of(tables.camp.Find(state.zone!.sceneid)!.init_scene_pos);
        sea.Watch(captain, shown: []);
        Steer(captain, [AnchorageAt(captain, cell)], SpeedOf(mariner));
        captain.Did(new SeaShown(captain));
        return new() { zone = state.zone, id = mariner.Number, speed = SpeedOf(mariner), treasure = [.. state.treasure], rawTreasure = [.. state.rawTreasure] };
    }

    public down.SceneLine SceneLine(Captain captain, up.SceneLine ask)
    {
        battles.RefuseIfFighting(captain);
        var chart = ChartOf(captain);
        if (ask.line.Count is 0 or > MostCorners) throw new Refusal(Status.BadRequest);
        List<Cell> line = [.. ask.line.Select(static pos => new Cell(pos.x, pos.y))];
        if (chart.Afloat(line[0]) is null || !chart.Carries(line)) throw new Refusal(Status.WrongPlace);
        if (!IsPutBack(captain, line)) TakeItsWord(captain, line[0], line[^1]);
        captain.Did(new SettingSail(captain));
        Steer(captain, line, helm.CourseOf(captain).Speed);
        return new();
    }

    public down.SceneStop SceneStop(Captain captain, up.SceneStop ask)
    {
        var told = new Cell(ask.x, ask.y);
        if (ChartOf(captain).Afloat(told) is not { } cell) throw new Refusal(Status.WrongPlace);
        TakeItsWord(captain, told, told);
        captain.Did(new Stopped(captain, captain.Seen.zone!.sceneid, cell.X, cell.Y));
        Steer(captain, [cell], helm.CourseOf(captain).Speed);
        return new();
    }

    public down.ArrivePort ArrivePort(Captain captain, up.ArrivePort ask)
    {
        // A fleet that a battle stops on a port's cell asks to enter.
        battles.RefuseIfFighting(captain);

        // Who asks while the fleet isn't at sea, or is across the ocean, has missed an answer and is told where it is.
        var inCaribbean = Berth.IsInCaribbean(captain.Seen.zone);
        var isAcross = tables.city.Find(ask.cityid) is { } asked && asked.campid == CampType.CAMP_CARIB != inCaribbean;
        if (Helm.IsAtSea(captain) && !isAcross) Enter(captain, ask.cityid);
        else if (isAcross && inCaribbean) Gates.Expect(captain);

        // Clients take the list as it comes: left out, it would be empty.
        return new() { zone = captain.State.zone, treasure = [.. captain.State.treasure], tipsBuyGoods = stalls.Surplus(captain) };
    }

    private void Enter(Captain captain, int placeId)
    {
        var place = ChartOf(captain).Places.FirstOrDefault(place => place.id == placeId) ?? throw new Refusal(Status.WrongPlace);
        if (helm.PlaceOf(captain).To(Cell.Of(place.pos)) > Slack) throw Astray(captain, Cell.Of(place.pos));

        var state = captain.State;
        if (waterways.FirstOrDefault(way => way.Begins(place)) is { } waterway) state.zone = waterway.Enter(captain, place);
        else if (place.is_entry != CityEntry.CITY) throw new Refusal(Status.WrongPlace);
        else
        {
            if (place.campid == CampType.CAMP_CARIB) colonies.MustBeFounded(captain.Realm, place.id);
            else if (!state.openCities.Contains(place.id)) throw new Refusal(Status.PortClosed);
            state.zone = Berth.In(place);
            captain.Did(new Arrived(captain, place.id));
        }
    }

    private Chart ChartOf(Captain captain) => Helm.IsAtSea(captain) ? charts.Of(captain.Seen.zone!.sceneid) : throw new Refusal(Status.WrongPlace);

    /// <summary>The cell itself, or the nearest water with room beside the players who lie there already: friends leave one port together.</summary>
    private Cell AnchorageAt(Captain captain, Cell cell)
    {
        List<Cell> taken =
        [
            .. from other in sea.On(captain.Realm, captain.Seen.zone!.sceneid)
               where !other.Who.IsFolk && other.Who.Player != captain && other.Course.Ends <= calendar.Now
               select other.At,
        ];
        return ChartOf(captain).WaterAround(cell).FirstOrDefault(near => !taken.Exists(at => at.To(near) < Clearance), cell);
    }

    private int SpeedOf(Mariner mariner) => settings.Debug ? Rules.DebugSpeed : Fleets.SpeedOf(mariner);

    /// <summary>
    /// Refuses unless the fleet can be where its client says: never far ahead of the harbour, but anywhere behind it. What it gains is
    /// booked, or a client could hop across the sea from one slack to the next.
    /// </summary>
    /// <param name="goal">Where the client's fleet will come to rest.</param>
    private void TakeItsWord(Captain captain, Cell cell, Cell goal)
    {
        var course = helm.CourseOf(captain);
        var now = calendar.Now;
        var lead = leads.TryGetValue(captain.RoleId, out var until) && until > now ? until - now : TimeSpan.Zero;
        var gain = course.Until(now).Off(cell);
        if (course.Until(now + HeadStart).Off(cell) > Slack || gain >= 1 && lead > MostLead) throw Astray(captain, goal);
        if (course.Speed > 0) leads[captain.RoleId] = now + lead + course.TimeFor(MathF.Floor(gain));   // less than a cell is only rounding
    }

    /// <summary>The client is elsewhere, and won't come back for this refusal.</summary>
    private Refusal Astray(Captain captain, Cell goal)
    {
        strays.Follow(captain, goal);
        return new Refusal(Status.WrongPlace);
    }

    /// <summary>A client that finds itself in the other camp's waters goes to the passage's entry of its own sea.</summary>
    private bool IsPutBack(Captain captain, List<Cell> line)
    {
        var at = helm.PlaceOf(captain);
        var own = captain.Seen.zone!.sceneid;
        return line.Count == 1 && Waters.SceneAt(at.X, at.Y) != own
            && charts.Of(own).Places.Any(place => place.is_entry == CityEntry.ROAD && Cell.Of(place.pos) == line[0]);
    }

    private void Steer(Captain captain, List<Cell> line, int speed)
    {
        strays.Forget(captain);
        helm.Steer(captain, new Course(line, calendar.Now, speed));
        sea.Show(captain.Realm, captain.Seen.zone!.sceneid);
    }
}
