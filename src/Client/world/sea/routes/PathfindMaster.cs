using System.Numerics;
using Protocol.sea;

namespace Client.world.sea.routes;

/// <summary>Runs searches on a grid, at once or on a thread of their own.</summary>
/// <param name="painted">Null: players see no more water than the grid's.</param>
public sealed class PathfindMaster(Grid grid, PaintedWater? painted = null) : EventDispatcher
{
    private readonly Pathfinder finder = new(grid);

    public NodeO GetNode(int x, int y) => grid.GetNode(x, y);

    /// <param name="must">A target on land is replaced by the water before it.</param>
    /// <param name="useThread">The answer is null then, and comes as an event of <see cref="Update"/>. No other search may begin until then.</param>
    public List<NodeO>? Pathfind(NodeO start, NodeO target, bool must, bool useThread)
    {
        finder.start = start;
        finder.target = must && !target.isWalkable ? getTargetPoint(start, target) : target;
        if (!useThread) return finder.FindPathNow();
        new Thread(finder.FindPath) { IsBackground = true, Name = "path search" }.Start();
        return null;
    }

    /// <summary>Once a frame.</summary>
    public void Update()
    {
        if (!finder.jobDone) return;
        finder.jobDone = false;   // first, since a listener may begin the next search
        DispatchEvent(new PathEvent(finder.foundPath));
    }

    public List<NodeO> GetSimple(List<NodeO> path) => PathSimpleLine.GetSimple(grid, path);

    /// <summary>
    /// The first water that the fleet can reach on the straight line back to the start; the start itself if there is none. Fleets keep off
    /// the coast, but people tap on any water that they see: there, it is the nearest.
    /// </summary>
    public NodeO getTargetPoint(NodeO start, NodeO end)
    {
        var back = new Vector2(start.x - end.x, start.y - end.y);
        var steps = MathF.Round(back.Length());
        var line = Enumerable.Range(0, (int)steps).Select(i => ((int)MathF.Round(end.x + back.X / steps * i), (int)MathF.Round(end.y + back.Y / steps * i)));
        var own = grid.WaterAt(start.x, start.y);
        var near = painted?.Has(end.x, end.y) == true ? Grid.Around(end.x, end.y) : [];
        foreach (var (x, y) in near.Concat(line))
            if (GetNode(x, y) is { isWalkable: true } node && (own == 0 || grid.WaterAt(node.x, node.y) == own)) return node;
        return start;
    }
}
