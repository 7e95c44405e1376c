namespace Protocol.sea;

/// <summary>A cell of a sea map: the column from the left, the row from the top.</summary>
public readonly record struct NodeO(int x, int y, bool isWalkable = true)
{
    public override string ToString() => $"{x},{y}";
}

/// <summary>Which cells of a map are water. Nothing changes it, so any number of searches may share it.</summary>
public sealed class Grid
{
    /// <summary>The size of both maps, in cells.</summary>
    public const int Columns = 272, Rows = 224;

    /// <summary>Maps keep fleets off the painted coast, but no painted water lies more than so many cells from where they sail.</summary>
    private const int Offing = 4;

    private static readonly (int X, int Y)[] around =
    [
        .. from dx in Enumerable.Range(-Offing, 2 * Offing + 1)
           from dy in Enumerable.Range(-Offing, 2 * Offing + 1)
           let away = dx * dx + dy * dy
           where away <= Offing * Offing
           orderby away
           select (dx, dy),
    ];

    /// <summary>For each cell the number of the connected water that it belongs to; 0 is land.</summary>
    private readonly int[] waters;

    /// <summary>For each corner between cells, how much land lies to the left of and above it.</summary>
    private readonly int[] landBefore;

    /// <param name="cells">One byte each, column after column; 0 is land.</param>
    public Grid(ReadOnlySpan<byte> cells, int width = Columns, int height = Rows)
    {
        if (cells.Length < width * height) throw new InvalidDataException($"A map of {width} × {height} cells has only {cells.Length} bytes.");
        (maxX, maxY) = (width, height);
        waters = new int[width * height];
        landBefore = new int[(width + 1) * (height + 1)];
        var count = 0;
        for (var x = 0; x < width; x++)
            for (var y = 0; y < height; y++)
            {
                var isLand = cells[x * height + y] == 0;
                if (!isLand && waters[x * height + y] == 0) Flood(cells, x, y, ++count);
                Corner(x + 1, y + 1) = Corner(x, y + 1) + Corner(x + 1, y) - Corner(x, y) + (isLand ? 1 : 0);
            }
    }

    public int maxX { get; }
    public int maxY { get; }

    /// <summary>A cell off the grid stands for the nearest one on its border.</summary>
    public NodeO GetNode(int x, int y)
    {
        (x, y) = (Math.Clamp(x, 0, maxX - 1), Math.Clamp(y, 0, maxY - 1));
        return new NodeO(x, y, WaterAt(x, y) != 0);
    }

    /// <summary>A cell and those around it, the nearest first. Around any water that a player sees, there is some where fleets sail.</summary>
    public static IEnumerable<(int X, int Y)> Around(int x, int y) => around.Select(way => (x + way.X, y + way.Y));

    public bool Contains(int x, int y) => x >= 0 && x < maxX && y >= 0 && y < maxY;

    /// <summary>The number of the water at a cell: a fleet can sail between all cells that share one. 0 on land and off the grid.</summary>
    public int WaterAt(int x, int y) => Contains(x, y) ? waters[x * maxY + y] : 0;

    /// <summary>Whether the whole rectangle between two cells is water.</summary>
    public bool isUnblocked(NodeO a, NodeO b)
    {
        var (left, top, right, bottom) = (Math.Min(a.x, b.x), Math.Min(a.y, b.y), Math.Max(a.x, b.x) + 1, Math.Max(a.y, b.y) + 1);
        return Corner(right, bottom) - Corner(left, bottom) - Corner(right, top) + Corner(left, top) == 0;
    }

    private ref int Corner(int x, int y) => ref landBefore[x * (maxY + 1) + y];

    // No route cuts a corner of land, so only cells that share a side are connected.
    private void Flood(ReadOnlySpan<byte> cells, int fromX, int fromY, int number)
    {
        var open = new Stack<(int X, int Y)>([(fromX, fromY)]);
        while (open.TryPop(out var at))
        {
            var (x, y) = at;
            if (!Contains(x, y) || cells[x * maxY + y] == 0 || waters[x * maxY + y] != 0) continue;
            waters[x * maxY + y] = number;
            foreach (var next in (ReadOnlySpan<(int, int)>)[(x - 1, y), (x + 1, y), (x, y - 1), (x, y + 1)]) open.Push(next);
        }
    }
}
