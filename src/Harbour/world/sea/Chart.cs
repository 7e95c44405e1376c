using System.Numerics;
using protobufdata;
using Protocol.data;
using Protocol.sea;

namespace Harbour.world.sea;

/// <summary>The charts of the three seas, read when they are first asked for.</summary>
public sealed class Charts(GameData tables, HarbourSettings settings)
{
    private readonly Dictionary<string, Pathfinder> maps = [];
    private readonly Dictionary<int, Chart> seas = [];

    public Chart Of(int sea)
    {
        if (seas.TryGetValue(sea, out var known)) return known;
        var map = sea == CampType.CAMP_CARIB ? "carib" : "europe";
        if (!maps.TryGetValue(map, out var finder))
        {
            var grid = new Grid(File.ReadAllBytes(Path.Combine(settings.OwnTables, map + ".path")));
            maps[map] = finder = new Pathfinder(grid);
        }
        return seas[sea] = new Chart(finder, [.. tables.city.Where(city => city.campid == sea && IsPlace(city))]);
    }

    private static bool IsPlace(Param.City city) => city.is_entry is CityEntry.CITY or CityEntry.ROAD or CityEntry.CARIB;
}

/// <summary>The water of one sea.</summary>
public sealed class Chart(Pathfinder finder, IReadOnlyList<Param.City> places)
{
    private readonly Grid grid = finder.grid;
    private readonly int water = finder.grid.WaterAt(places[0].pos[0], places[0].pos[1]);

    /// <summary>Its ports, and the ways out of it.</summary>
    public IReadOnlyList<Param.City> Places => places;

    public bool IsWater(Cell cell) => grid.WaterAt(cell.X, cell.Y) == water;

    /// <summary>The cell itself, or the nearest water: a fleet that passes close under a coast may be counted to the land. Null: inland.</summary>
    public Cell? Afloat(Cell cell)
    {
        foreach (var (x, y) in Grid.Around(cell.X, cell.Y))
            if (grid.WaterAt(x, y) == water) return new Cell(x, y);
        return null;
    }

    /// <summary>This sea's water as a fleet comes to it, the nearest first.</summary>
    public IEnumerable<Cell> WaterAround(Cell cell)
    {
        var seen = new HashSet<Cell> { cell };
        var open = new Queue<Cell>(seen);
        while (open.TryDequeue(out var at))
        {
            yield return at;
            foreach (var next in (ReadOnlySpan<Cell>)[new(at.X - 1, at.Y), new(at.X + 1, at.Y), new(at.X, at.Y - 1), new(at.X, at.Y + 1)])
                if (IsWater(next) && seen.Add(next)) open.Enqueue(next);
        }
    }

    /// <summary>Whether a line turns on this sea's water and nowhere leads over land. Clients straighten theirs, so it may graze a cape.</summary>
    public bool Carries(IReadOnlyList<Cell> line) =>
        line.Skip(1).All(IsWater) && line.Zip(line.Skip(1), Between).SelectMany(static leg => leg).All(cell => Afloat(cell)?.To(cell) <= 1);

    /// <summary>Whether a leg doesn't even graze the land.</summary>
    public bool IsClear(Cell from, Cell to) => Between(from, to).All(IsWater);

    /// <summary>The line that a client would sail, with its start.</summary>
    public List<Cell> Route(Cell from, Cell to)
    {
        finder.start = grid.GetNode(from.X, from.Y);
        finder.target = grid.GetNode(to.X, to.Y);
        var path = finder.FindPathNow();
        return [from, .. (path.Count > PathSimpleLine.Short ? PathSimpleLine.GetSimple(grid, path) : path).Select(static node => new Cell(node.x, node.y))];
    }

    private static IEnumerable<Cell> Between(Cell from, Cell to)
    {
        var steps = Math.Max(1, (int)MathF.Ceiling(from.To(to)));
        return Enumerable.Range(0, steps + 1).Select(step => Cell.Near(Vector2.Lerp(from.Point, to.Point, step / (float)steps)));
    }
}
