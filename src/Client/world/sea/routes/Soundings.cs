using System.Numerics;
using System.Runtime.CompilerServices;
using Engine.resources;
using Protocol.sea;

namespace Client.world.sea.routes;

/// <summary>How long the ways over a map's water are, also for who lies in port and has no sea map open.</summary>
public sealed class Soundings
{
    // A map takes some milliseconds to read, and stays as it is for as long as its bundle is open.
    private static readonly ConditionalWeakTable<Bundle, Soundings> known = [];

    private readonly PathfindMaster master;

    // The same few ports are asked for again and again, and the longest search takes five milliseconds.
    private readonly Dictionary<(NodeO, NodeO), float> lengths = [];

    private Soundings(Bundle bundle)
    {
        var cells = bundle.Bytes("path") ?? [];
        Array.Resize(ref cells, Grid.Columns * Grid.Rows);
        master = new PathfindMaster(new Grid(cells));
    }

    /// <summary>Reads a map before somebody waits for it.</summary>
    /// <param name="bundle">Null: it is missing.</param>
    public static void Prepare(Bundle? bundle)
    {
        if (bundle is not null) _ = Of(bundle);
    }

    /// <summary>In cells, along the line that a fleet would take; as the gull flies where there is none.</summary>
    /// <param name="bundle">The map's. Null: it is missing.</param>
    public static float Measure(Bundle? bundle, int sx, int sy, int tx, int ty) => bundle is null
        ? Vector2.Distance(new(sx, sy), new(tx, ty))
        : Of(bundle).Measure(new NodeO(sx, sy), new NodeO(tx, ty));

    private static Soundings Of(Bundle bundle) => known.GetValue(bundle, static bundle => new Soundings(bundle));

    private float Measure(NodeO start, NodeO target)
    {
        if (lengths.TryGetValue((start, target), out var length)) return length;
        var path = master.Pathfind(start, target, must: false, useThread: false)!;
        if (path.Count > PathSimpleLine.Short) path = master.GetSimple(path);
        if (path.Count == 0) path = [target];
        length = path.Prepend(start).Zip(path, static (from, to) => Vector2.Distance(new(from.x, from.y), new(to.x, to.y))).Sum();
        lengths[(start, target)] = length;
        return length;
    }
}
