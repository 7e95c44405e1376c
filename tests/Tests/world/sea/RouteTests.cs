using Client.world.sea.routes;
using Protocol.sea;

namespace Tests.world.sea;

/// <summary>Maps are drawn in rows: # is land, S the start, T the target and X a target on land.</summary>
public sealed class RouteTests
{
    [Theory]
    [InlineData("S....T", "1,0 2,0 3,0 4,0 5,0", "5,0")]
    [InlineData("S#/.T", "0,1 1,1", "")]                                   // no corner of land is cut
    [InlineData("S.../###./###./###T", "1,0 2,0 3,0 3,1 3,2 3,3", "3,0 3,3")]
    [InlineData("S..##X", "1,0 2,0", "")]                                  // as far as the water goes
    [InlineData("S..#.#X", "1,0 2,0", "")]                                 // not to other water
    [InlineData("SX", "", "")]
    [InlineData("S.#.T", "", "")]
    public void A_route_keeps_to_the_water(string map, string cells, string turns)
    {
        var (master, start, target) = Read(map);
        var path = master.Pathfind(start, target, must: true, useThread: false)!;
        Assert.Equal(cells, string.Join(' ', path));
        if (turns != "") Assert.Equal(turns, string.Join(' ', master.GetSimple(path)));
    }

    [Fact]
    public void A_search_on_its_own_thread_is_told_by_a_later_frame()
    {
        var (master, start, target) = Read("S.T");
        List<NodeO>? found = null;
        master.AddEventListener(PathEvent.RESULT_PATH, e => found = ((PathEvent)e).rPath);
        Assert.Null(master.Pathfind(start, target, must: false, useThread: true));
        Assert.True(SpinWait.SpinUntil(() => { master.Update(); return found is not null; }, TimeSpan.FromMinutes(2)));
        Assert.Equal("1,0 2,0", string.Join(' ', found!));
    }

    [Fact]
    public void Of_equal_routes_the_heap_takes_the_one_that_a_plain_list_would()
    {
        var chance = new Random(7);
        for (var round = 0; round < 40; round++)
        {
            var grid = new Grid([.. Enumerable.Range(0, 24 * 18).Select(_ => (byte)Math.Min(1, chance.Next(5)))], 24, 18);
            var finder = new Pathfinder(grid);
            for (var search = 0; search < 10; search++)
            {
                (finder.start, finder.target) = (grid.GetNode(chance.Next(-2, 26), chance.Next(18)), grid.GetNode(chance.Next(24), chance.Next(-2, 20)));
                Assert.Equal(ByList(grid, finder.start, finder.target), finder.FindPathNow());
            }
        }
    }

    private static List<NodeO> ByList(Grid grid, NodeO start, NodeO target)
    {
        var (open, closed, ways) = (new List<NodeO> { start }, new HashSet<NodeO>(), new Dictionary<NodeO, (int Cost, List<NodeO> Path)> { [start] = (0, []) });
        int Far(NodeO a, NodeO b) => Pathfinder.GetDistance(a.x - b.x, a.y - b.y);
        while (open.Count > 0)
        {
            var at = open.MinBy(node => (ways[node].Cost + Far(node, target), Far(node, target)));
            if (at == target) return ways[at].Path;
            open.Remove(at);
            closed.Add(at);
            foreach (var (x, y) in from dx in Enumerable.Range(-1, 3) from dy in Enumerable.Range(-1, 3) select (at.x + dx, at.y + dy))
            {
                var next = grid.GetNode(x, y);
                var cutsCorner = x != at.x && y != at.y && !(grid.GetNode(x, at.y).isWalkable && grid.GetNode(at.x, y).isWalkable);
                if (!next.isWalkable || cutsCorner || closed.Contains(next)) continue;
                if (!open.Contains(next)) open.Add(next);
                else if (ways[next].Cost <= ways[at].Cost + Far(at, next)) continue;
                ways[next] = (ways[at].Cost + Far(at, next), [.. ways[at].Path, next]);
            }
        }
        return [];
    }

    private static (PathfindMaster, NodeO Start, NodeO Target) Read(string map)
    {
        var rows = map.Split('/');
        var cells = (from x in Enumerable.Range(0, rows[0].Length) from y in Enumerable.Range(0, rows.Length) select (x, y, Sign: rows[y][x])).ToList();
        var master = new PathfindMaster(new Grid([.. cells.Select(static cell => (byte)(cell.Sign is '#' or 'X' ? 0 : 1))], rows[0].Length, rows.Length));
        NodeO Marked(string signs) => cells.Where(cell => signs.Contains(cell.Sign)).Select(cell => master.GetNode(cell.x, cell.y)).Single();
        return (master, Marked("S"), Marked("TX"));
    }
}
