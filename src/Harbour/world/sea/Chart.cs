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
    /// <summary>The map keeps fleets two cells off the coast, and one more is what a line may graze.</summary>
    private const int Reach = 3;

    /// <summary>The nearest first.</summary>
    private static readonly Cell[] Around =
    [
        .. from dx in Enumerable.Range(-Reach, 2 * Reach + 1)
           from dy in Enumerable.Range(-Reach, 2 * Reach + 1)
           let way = new Cell(dx, dy)
           where way.To(default) <= Reach
           orderby way.To(default)
           select way,
    ];

    private readonly Grid grid = finder.grid;
    private readonly int water = finder.grid.WaterAt(places[0].pos[0], places[0].pos[1]);

    /// <summary>Its ports, and the ways out of it.</summary>
    public IReadOnlyList<Param.City> Places => places;

    public bool IsWater(Cell cell) => grid.WaterAt(cell.X, cell.Y) == water;

    /// <summary>The cell itself, or the nearest water: a fleet that passes close under a coast may be counted to the land. Null: inland.</summary>
    public Cell? Afloat(Cell cell)
    {
        foreach (var way in Around)
        {
            var near = new Cell(cell.X + way.X, cell.Y + way.Y);
            if (IsWater(near)) return near;
        }
        return null;
    }

    /// <summary>Whether a line turns on this sea's water and nowhere leads over land.</summary>
    public bool Carries(IReadOnlyList<Cell> line) =>
        line.Skip(1).All(IsWater) && line.Zip(line.Skip(1), Between).SelectMany(static leg => leg).All(cell => Afloat(cell) is not null);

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
