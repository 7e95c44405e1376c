using Protocol.sea;

namespace Client.world.sea.routes;

/// <summary>Finds the sea map's routes and tells them, simplified, as a <see cref="PathEvent"/>.</summary>
public sealed class MapPathFinder : EventDispatcher
{
    private PathfindMaster? finder;   // null: it has no map yet
    private long findTime;

    public MapPathFinder() => new SceneObject("finder").Add<MonoFrameObject>().AddEventListener(MonoEvent.UPDATE, _ => finder?.Update());

    private PathfindMaster Master => finder ?? throw new InvalidOperationException("The path finder has been given no map.");

    public void SetPath(byte[] bytes, int W, int H, PaintedWater? painted = null)
    {
        finder = new PathfindMaster(new Grid(bytes, W, H), painted);
        finder.AddEventListener(PathEvent.RESULT_PATH, ResultPath);
    }

    public NodeO GetNode(int x, int y) => Master.GetNode(x, y);

    /// <summary>Rows come with their sign flipped, as the world gives them. The event is told before this returns.</summary>
    /// <returns>Every cell of the way.</returns>
    public List<NodeO> FindPath(int sx, int sy, int tx, int ty)
    {
        var (start, target) = (GetNode(sx, -sy), GetNode(tx, -ty));
        Log.C($"findPath{start}---{target})");
        findTime = XTimer.GetTimer();
        var path = Master.Pathfind(start, target, must: true, useThread: false)!;
        ResultPath(new PathEvent(path));
        return path;
    }

    public void ResultPath(Event e)
    {
        var found = (PathEvent)e;
        var now = XTimer.GetTimer();
        Log.C($"寻路耗时:{now - findTime}");
        if (found.rPath is not { } raw)
        {
            Log.C("木有路哟");
            return;
        }
        found.path = raw;
        if (raw.Count > PathSimpleLine.Short)
        {
            found.path = Master.GetSimple(raw);
            Log.C($"最终路径长度:{found.path.Count} 简化耗时{XTimer.GetTimer() - now}");
        }
        DispatchEvent(found);
    }
}
