using System.Runtime.CompilerServices;

namespace Protocol.sea;

/// <summary>
/// The cheapest way over water, one search at a time: a step along a side costs 10, across a corner 14, and none cuts a corner of land.
/// Of equally good cells the one nearer to the target is taken, then the one that was found first, so the same question always has
/// the same answer.
/// </summary>
public sealed class Pathfinder
{
    private const int Straight = 10, Diagonal = 14;

    // Cost, estimate and entry number are whole numbers, and one key holds them in the order in which they decide.
    private const int EntryBits = 20, EstimateBits = 18;

    private const int Land = -1, Unseen = 0, Closed = -2;

    // All by cell, with a rim of land around the map so that no step needs to ask where the map ends.
    private readonly int[] blank, entryOf, gCost, parentOf;
    private readonly int stride;

    private int entries;   // how many cells this search has found
    private readonly PriorityQueue<int, long> open = new();
    private volatile bool isDone;

    public Pathfinder(Grid grid)
    {
        this.grid = grid;
        stride = grid.maxY + 2;
        var cells = (grid.maxX + 2) * stride;
        blank = new int[cells];
        entryOf = new int[cells];
        gCost = new int[cells];
        parentOf = new int[cells];
        for (var cell = 0; cell < cells; cell++) blank[cell] = grid.WaterAt(cell / stride - 1, cell % stride - 1) == 0 ? Land : Unseen;
    }

    public Grid grid { get; }
    public NodeO start, target;

    /// <summary>What <see cref="FindPath"/> has found, once jobDone says so.</summary>
    public List<NodeO> foundPath { get; private set; } = [];
    public bool jobDone { get => isDone; set => isDone = value; }

    /// <summary>For a thread of its own.</summary>
    public void FindPath()
    {
        jobDone = false;
        foundPath = FindPathNow();
        jobDone = true;
    }

    /// <summary>From the first cell after the start to the target. Empty: there is no way, or no need for one.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public List<NodeO> FindPathNow()
    {
        var (here, there) = (grid.WaterAt(start.x, start.y), grid.WaterAt(target.x, target.y));
        if (there == 0 || here != 0 && here != there) return [];

        blank.CopyTo(entryOf, 0);
        entries = 0;
        open.Clear();
        var (first, last) = (CellOf(start), CellOf(target));
        gCost[first] = 0;
        open.Enqueue(first, 0);
        while (open.TryDequeue(out var cell, out _))
        {
            // A cell whose cost was lowered is still in the queue with its old one.
            if (entryOf[cell] == Closed) continue;
            if (cell == last) return RetracePath(first, last);
            entryOf[cell] = Closed;
            Spread(cell);
        }
        return [];
    }

    public static int GetDistance(int dx, int dy)
    {
        (dx, dy) = (Math.Abs(dx), Math.Abs(dy));
        return Diagonal * Math.Min(dx, dy) + Straight * Math.Abs(dx - dy);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void Spread(int cell)
    {
        var (x, y) = (cell / stride - 1, cell % stride - 1);
        for (var dx = -1; dx <= 1; dx++)
            for (var dy = -1; dy <= 1; dy++)
            {
                var next = cell + dx * stride + dy;
                if (entryOf[next] is Land or Closed) continue;
                var isDiagonal = dx != 0 && dy != 0;
                if (isDiagonal && (blank[cell + dx * stride] == Land || blank[cell + dy] == Land)) continue;

                var cost = gCost[cell] + (isDiagonal ? Diagonal : Straight);
                if (entryOf[next] == Unseen) entryOf[next] = ++entries;
                else if (cost >= gCost[next]) continue;
                gCost[next] = cost;
                parentOf[next] = cell;
                long hCost = GetDistance(x + dx - target.x, y + dy - target.y);
                var fCost = cost + hCost;
                open.Enqueue(next, (fCost << EstimateBits | hCost) << EntryBits | (uint)entryOf[next]);
            }
    }

    private List<NodeO> RetracePath(int first, int last)
    {
        var path = new List<NodeO>();
        for (var cell = last; cell != first; cell = parentOf[cell]) path.Add(new NodeO(cell / stride - 1, cell % stride - 1));
        path.Reverse();
        return path;
    }

    private int CellOf(NodeO node) => (node.x + 1) * stride + node.y + 1;
}
