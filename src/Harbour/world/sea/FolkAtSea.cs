using System.Numerics;
using Harbour.caribbean;
using Harbour.data;
using Harbour.folk;
using Harbour.time;
using protobufdata;

namespace Harbour.world.sea;

/// <summary>
/// The folk who sail from port to port. Nothing of it is saved: a sea that nobody has looked at for a while is found with its fleets
/// somewhere on their ways.
/// </summary>
public sealed class FolkAtSea(CaptainDirectory directory, Charts charts, Calendar calendar, Settlers settlers, HarbourTables own)
{
    /// <summary>How many sail the north, the west and the Caribbean.</summary>
    private static readonly int[] Crowds = [20, 30, 20];

    /// <summary>The part of all voyages that lead to the sea's first port or out of the sea. Players spend most of their time there.</summary>
    private const double Homeward = .25;

    /// <summary>How many cells a captain's own line may lie beside the shortest, so that not all sail in one furrow.</summary>
    private const int Leeway = 3;

    /// <summary>How many of those who were last seen long ago are found under sail. Their stays in port keep it so, and the straits passable.</summary>
    private const double UnderSail = .55;

    /// <summary>Nobody puts out while another fleet is within so many cells of the port, so that they don't sail off on top of each other.</summary>
    private const int Offing = 20;

    /// <summary>How many may be bound for the passage or in it at one time. Its approaches are narrow.</summary>
    private const int MostForThePassage = 2;

    private static readonly TimeSpan Pause = TimeSpan.FromSeconds(2), LongestStay = TimeSpan.FromSeconds(40), Repairs = TimeSpan.FromMinutes(3);

    private sealed class Sailor(Mariner who, Param.City bound, Random chance)
    {
        public Mariner Who => who;
        public Random Chance => chance;
        public Param.City Bound = bound;
        public Cell Mooring = Cell.Of(bound.pos);   // where the voyage there ends
        public Course? Course;           // null: in port
        public DateTimeOffset Until;     // the end of the voyage or of the stay

        public void StayInPort(DateTimeOffset until)
        {
            Course = null;
            Until = until;
        }
    }

    /// <summary>Of harbour/mooring.</summary>
    private sealed class Mooring
    {
        public int way { get; set; }
        public int x { get; set; }
        public int y { get; set; }
    }

    private readonly ILookup<int, Cell> moorings = own.Read<Mooring>("mooring").ToLookup(static row => row.way, static row => new Cell(row.x, row.y));
    private readonly Dictionary<(string Realm, int Sea), Sailor[]> seas = [];
    private readonly Dictionary<(Cell From, Cell To), List<Cell>> routes = [];

    /// <summary>Those who aren't in port now.</summary>
    /// <param name="isBusy">Who lies still for a reason, and doesn't sail on.</param>
    public IEnumerable<(Mariner Who, Course Course)> On(string realm, int sea, Func<Mariner, bool> isBusy)
    {
        var now = calendar.Now;
        if (!seas.TryGetValue((realm, sea), out var sailors)) seas[(realm, sea)] = sailors = Muster(realm, sea);
        foreach (var sailor in sailors)
        {
            if (isBusy(sailor.Who)) sailor.Until = sailor.Until > now ? sailor.Until : now;
            else if (sailor.Until <= now) GoOn(sailor, sailors, charts.Of(sea), now);
            if (sailor.Course is { } course) yield return (sailor.Who, course);
        }
    }

    /// <summary>The folk who belong to a sea, in port or not.</summary>
    public IReadOnlyList<Mariner> Of(string realm, int sea) => [.. Roster(realm).Skip(Crowds[..(sea - 1)].Sum()).Take(Crowds[sea - 1])];

    /// <summary>The folk of a realm who sail none of its seas.</summary>
    public IEnumerable<Mariner> Elsewhere(string realm) => Roster(realm).Skip(Crowds.Sum());

    /// <summary>Stops where it is, for a moment or as long as it is busy.</summary>
    public void Halt(Mariner folk)
    {
        if (Find(folk) is not { Course: { } course } sailor) return;
        sailor.Course = course.Until(calendar.Now);
        sailor.Until = calendar.Now + Pause;
    }

    /// <summary>Leaves the sea, and comes back from a port after a while.</summary>
    public void Withdraw(Mariner folk)
    {
        Find(folk)?.StayInPort(calendar.Now + Repairs);
    }

    private Sailor? Find(Mariner folk) => seas.Values.SelectMany(static sailors => sailors).FirstOrDefault(sailor => sailor.Who == folk);

    /// <summary>All the folk in an order that stays, the camps by turns.</summary>
    private IEnumerable<Mariner> Roster(string realm)
    {
        var folk = directory.Folk(realm).ToArray();
        directory.Chance(realm, "who sails").Shuffle(folk);
        folk = [.. folk.GroupBy(static one => one.Camp).SelectMany(static camp => camp.Index()).OrderBy(static turn => turn.Index).Select(static turn => turn.Item)];
        // Not all of them would be let through the Caribbean's gate.
        var europe = Crowds[..^1].Sum();
        return folk[..europe].Concat(folk[europe..].Intersect(settlers.Folk(realm)).Take(Crowds[^1])).Union(folk);
    }

    private Sailor[] Muster(string realm, int sea) =>
    [
        .. from who in Of(realm, sea)
           let chance = who.Chance("sailing", calendar.Stamp)
           select new Sailor(who, Pick(charts.Of(sea).Places.Where(static place => !IsPassage(place)), chance), chance),
    ];

    private void GoOn(Sailor sailor, Sailor[] all, Chart chart, DateTimeOffset now)
    {
        var wasUnwatched = now - sailor.Until > LongestStay;
        var port = sailor.Mooring;
        var staysInPort = wasUnwatched ? sailor.Chance.NextDouble() > UnderSail : sailor.Course?.End == port;
        if (staysInPort) sailor.StayInPort(now + LongestStay * sailor.Chance.NextDouble());
        else if (!wasUnwatched && sailor.Course is { } halted) SetSail(sailor, chart.Route(halted.End, port), now);
        else if (wasUnwatched) LeavePort(sailor, all, chart, now, sailed: sailor.Chance.NextDouble());
        else if (all.Any(other => other.Course?.At(now).To(port) < Offing)) sailor.Until = now + Pause;
        else LeavePort(sailor, all, chart, now, sailed: 0);
    }

    /// <param name="sailed">The part of the way that lies behind already.</param>
    private void LeavePort(Sailor sailor, Sailor[] all, Chart chart, DateTimeOffset now, double sailed)
    {
        var (port, from) = (sailor.Bound, sailor.Mooring);
        var isPassageFull = all.Count(static other => IsPassage(other.Bound)) >= MostForThePassage;
        sailor.Bound = Pick(chart.Places.Where(place => place != port && !(isPassageFull && IsPassage(place))), sailor.Chance);
        sailor.Mooring = MooringAt(sailor.Bound, all);
        if (!routes.TryGetValue((from, sailor.Mooring), out var route)) routes[(from, sailor.Mooring)] = route = chart.Route(from, sailor.Mooring);
        var line = Beside(route, chart, sailor.Chance);
        SetSail(sailor, line, now - new Course(line, now, Fleets.SpeedOf(sailor.Who)).Duration * sailed);
    }

    /// <summary>A port takes any number of fleets in. Before a way out each looks for a place of its own.</summary>
    private Cell MooringAt(Param.City place, Sailor[] all)
    {
        Cell[] cells = [.. moorings[place.id].DefaultIfEmpty(Cell.Of(place.pos))];
        return cells.MinBy(cell => all.Count(other => other.Mooring == cell));
    }

    private static void SetSail(Sailor sailor, List<Cell> line, DateTimeOffset began)
    {
        sailor.Course = new Course(line, began, Fleets.SpeedOf(sailor.Who));
        sailor.Until = sailor.Course.Ends + Pause;
    }

    private static bool IsPassage(Param.City place) => place.is_entry == CityEntry.ROAD;

    private static Param.City Pick(IEnumerable<Param.City> places, Random chance)
    {
        Param.City[] others = [.. places];
        Param.City[] busiest = [.. others.Where(static place => place.is_main || IsPassage(place))];
        var choice = busiest.Length > 0 && chance.NextDouble() < Homeward ? busiest : others;
        return chance.OneOf(choice);
    }

    private static List<Cell> Beside(List<Cell> route, Chart chart, Random chance)
    {
        List<Cell> line = [.. route];
        var (dx, dy) = (chance.Next(-Leeway, Leeway + 1), chance.Next(-Leeway, Leeway + 1));
        for (var i = 1; i < line.Count - 1; i++)
        {
            line[i] = new Cell(route[i].X + dx, route[i].Y + dy);
            var isClear = chart.IsClear(line[i - 1], line[i]) && chart.IsClear(line[i], line[i + 1]);
            if (!isClear || Enumerable.Range(i - 1, 3).Any(corner => TurnsBack(line, corner))) line[i] = route[i];
        }
        return line;
    }

    /// <summary>By a right angle or more. Also where a cell is named twice in a row, which would end the voyage for clients.</summary>
    private static bool TurnsBack(List<Cell> line, int corner) =>
        corner > 0 && corner < line.Count - 1 && Vector2.Dot(line[corner].Point - line[corner - 1].Point, line[corner + 1].Point - line[corner].Point) <= 0;
}
