using System.Globalization;
using System.Numerics;
using Protocol.sea;

namespace Tables.seas;

/// <summary>
/// The water of one sea map: 272 × 224 bytes, the cell of column x and row y at x · 224 + y, not zero for water.
/// It is built from outlines in a text file that says in its first lines how it is written.
/// </summary>
public sealed class SeaGrid
{
    public const int Width = 272, Height = 224;

    /// <summary>How many cells fleets keep off the coast: more than half a ship's length.</summary>
    private const float Margin = 2.5f;

    private static readonly (int X, int Y)[] Around = [(1, 0), (1, 1), (0, 1), (-1, 1), (-1, 0), (-1, -1), (0, -1), (1, -1)];

    public byte[] Cells { get; } = new byte[Width * Height];

    private SeaGrid(byte[] cells) => Cells = cells;

    public SeaGrid(string outlines)
    {
        Array.Fill(Cells, (byte)1);
        var seeds = new List<(float X, float Y)>();
        float rough = 0;
        foreach (var line in outlines.Split('\n'))
        {
            var part = line.Split('#')[0].Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
            if (part.Length == 0) continue;
            switch (part[0])
            {
                case "rough": rough = Number(part[1]); if (rough == 0) Smooth(); break;
                case "land": Fill(0, rough, Inside(Points(part[2..]))); break;
                case "water": Fill(1, rough, Inside(Points(part[2..]))); break;
                case "isle": Fill(0, 0, Blot(Points(part[2..3])[0], Number(part[3]))); break;
                case "channel": Fill(1, rough * .4f, Near(Points(part[3..]), Number(part[2]) / 2)); break;
                case "seed": seeds.AddRange(Points(part[2..])); break;
                default: throw new FormatException("Unknown kind of line: " + line);
            }
        }
        Frame();
        var reached = new HashSet<(int, int)>(seeds.SelectMany(seed => StepsFrom((int)seed.X, (int)seed.Y).Keys));
        for (var x = 0; x < Width; x++)
            for (var y = 0; y < Height; y++)
                if (!reached.Contains((x, y))) Cells[x * Height + y] = 0;
    }

    /// <summary>Beyond the edge lies what lies at the edge.</summary>
    public bool IsWater(int x, int y) => Cells[Math.Clamp(x, 0, Width - 1) * Height + Math.Clamp(y, 0, Height - 1)] != 0;

    /// <summary>
    /// All water in reach of a cell, and the number of steps of the cheapest way there.
    /// A step along a side costs 10, across a corner 14, and none cuts a corner of land: so fleets sail.
    /// </summary>
    public Dictionary<(int X, int Y), int> StepsFrom(int x, int y)
    {
        var found = new Dictionary<(int X, int Y), int>();
        var open = new PriorityQueue<(int X, int Y, int Steps), (int Cost, int Steps)>();
        if (IsWater(x, y)) open.Enqueue((x, y, 0), (0, 0));
        while (open.TryDequeue(out var at, out var spent))
        {
            if (!found.TryAdd((at.X, at.Y), at.Steps)) continue;
            for (var i = -1; i <= 1; i++)
                for (var j = -1; j <= 1; j++)
                    if ((i, j) != (0, 0) && IsWater(at.X + i, at.Y + j) && IsWater(at.X + i, at.Y) && IsWater(at.X, at.Y + j) && !found.ContainsKey((at.X + i, at.Y + j)))
                        open.Enqueue((at.X + i, at.Y + j, at.Steps + 1), (spent.Cost + (i * j == 0 ? 10 : 14), at.Steps + 1));
        }
        return found;
    }

    /// <summary>
    /// The water on which fleets sail. It ends so far off the painted coast that no ship seems to stand on land. Where there is less room,
    /// the middle stays open: no strait closes, no bay, and no way to one of the places.
    /// </summary>
    public SeaGrid Fairway(IReadOnlyCollection<(int X, int Y)> places)
    {
        var fairway = new SeaGrid((byte[])Cells.Clone());
        List<(int X, int Y)> coast =
        [
            .. from x in Enumerable.Range(0, Width)
               from y in Enumerable.Range(0, Height)
               where IsWater(x, y) && !places.Contains((x, y))
               let land = ToLand(x, y)
               where land < Margin
               orderby land
               select (x, y),
        ];
        while (coast.RemoveAll(cell => !IsNeeded(cell, fairway) && fairway.Closes(cell)) > 0) { }
        // One cell alone would lead around too many corners. Right above the land a hull would lie on it.
        foreach (var (x, y) in coast.Concat(places))
            foreach (var way in Around.Where(way => IsWater(x + way.X, y + way.Y + 1))) fairway.Cells[(x + way.X) * Height + y + way.Y] = Cells[(x + way.X) * Height + y + way.Y];
        return fairway;
    }

    private float ToLand(int x, int y) =>
        (from near in Grid.Around(x, y)
         where !IsWater(near.X, near.Y)
         select Vector2.Distance(new(x, y), new(near.X, near.Y))).FirstOrDefault(Margin);

    /// <summary>Whether some water has no other cell of the fairway around it. A tap there would send a fleet elsewhere.</summary>
    private bool IsNeeded((int X, int Y) cell, SeaGrid fairway) =>
        Grid.Around(cell.X, cell.Y).Any(at => IsWater(at.X, at.Y) && !Grid.Around(at.X, at.Y).Any(near => near != cell && fairway.IsWater(near.X, near.Y)));

    /// <summary>Makes land of a cell at the edge of the water, unless two waters meet only there.</summary>
    private bool Closes((int X, int Y) cell)
    {
        var water = Array.ConvertAll(Around, way => IsWater(cell.X + way.X, cell.Y + way.Y));
        var waters = 0;
        for (var side = 0; side < water.Length; side += 2)
            if (water[side] && !(water[side + 1] && water[(side + 2) % water.Length])) waters++;
        if (waters > 1 || !water.Contains(false)) return false;
        Cells[cell.X * Height + cell.Y] = 0;
        return true;
    }

    private void Fill(byte value, float rough, Func<float, float, bool> inside)
    {
        for (var x = 0; x < Width; x++)
            for (var y = 0; y < Height; y++)
                if (inside(x + rough * Noise.Clouds(x / 6f, y / 6f, 41), y + rough * Noise.Clouds(x / 6f, y / 6f, 83)))
                    Cells[x * Height + y] = value;
    }

    /// <summary>The rim of the map is a coast too, not a ruler's line.</summary>
    private void Frame()
    {
        for (var x = 0; x < Width; x++)
            for (var y = 0; y < Height; y++)
            {
                var edge = Math.Min(Math.Min(x, Width - 1 - x), Math.Min(y, Height - 1 - y));
                if (edge == 0 || edge <= 1.1f + 2.1f * Noise.Clouds(x / 7f, y / 7f, 17)) Cells[x * Height + y] = 0;
            }
    }

    /// <summary>Takes away single cells that stick out of a coast or into it.</summary>
    private void Smooth()
    {
        var before = (byte[])Cells.Clone();
        for (var x = 1; x < Width - 1; x++)
            for (var y = 1; y < Height - 1; y++)
            {
                var water = 0;
                for (var i = -1; i <= 1; i++)
                    for (var j = -1; j <= 1; j++)
                        if ((i, j) != (0, 0)) water += before[(x + i) * Height + y + j];
                if (water <= 2) Cells[x * Height + y] = 0;
                if (water is 6 or 7) Cells[x * Height + y] = 1;
            }
    }

    private static Func<float, float, bool> Inside((float X, float Y)[] outline) => (x, y) =>
    {
        var inside = false;
        for (int i = 0, j = outline.Length - 1; i < outline.Length; j = i++)
        {
            var (a, b) = (outline[i], outline[j]);
            if (a.Y > y != b.Y > y && x < (b.X - a.X) * (y - a.Y) / (b.Y - a.Y) + a.X) inside = !inside;
        }
        return inside;
    };

    /// <summary>An island with capes and coves instead of a round one.</summary>
    private static Func<float, float, bool> Blot((float X, float Y) centre, float radius) => (x, y) =>
    {
        float dx = x - centre.X, dy = y - centre.Y, turn = MathF.Atan2(dy, dx), own = centre.X * 1.7f + centre.Y;
        return MathF.Sqrt(dx * dx + dy * dy) <= radius * (1 + .28f * MathF.Sin(2 * turn + own) + .22f * MathF.Sin(3 * turn + own * 2.3f));
    };

    private static Func<float, float, bool> Near((float X, float Y)[] line, float reach) => (x, y) =>
    {
        for (var i = 0; i < line.Length; i++)
        {
            var (a, b) = (line[Math.Max(0, i - 1)], line[i]);
            float dx = b.X - a.X, dy = b.Y - a.Y, length = dx * dx + dy * dy;
            var t = length == 0 ? 0 : Math.Clamp(((x - a.X) * dx + (y - a.Y) * dy) / length, 0, 1);
            float ex = a.X + t * dx - x, ey = a.Y + t * dy - y;
            if (ex * ex + ey * ey <= reach * reach) return true;
        }
        return false;
    };

    private static (float X, float Y)[] Points(string[] texts) => [.. texts.Select(t => t.Split(',')).Select(p => (Number(p[0]), Number(p[1])))];

    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
