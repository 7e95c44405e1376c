using System.Globalization;

namespace Dravenholt.Studio.Chart;

/// <summary>A place on the sea map: a water cell beside land, and how its town looks.</summary>
public readonly record struct Port(string Name, string Sea, int X, int Y, string Look);

/// <summary>Something written or drawn on an engraved chart.</summary>
public readonly record struct ChartName(string Kind, string Text, double X, double Y, double Size, double Turn);

/// <summary>
/// Builds the worlds' grids of water and land from outlines in a text file. A grid has 272 × 224 bytes,
/// the cell of column x and row y at x · 224 + y, not zero for water.
/// </summary>
public static class WorldGrid
{
    public const int Width = 272, Height = 224;

    public static byte[] Europe() => Build(Table.Text("map/europe.txt"));
    public static byte[] Caribbean() => Build(Table.Text("map/caribbean.txt"));

    public static Port[] Ports() =>
    [
        .. from line in Table.Text("map/ports.txt").Split('\n')
           let part = line.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries)
           where part.Length == 5 && !line.StartsWith('#')
           select new Port(part[0], part[1], int.Parse(part[2]), int.Parse(part[3]), part[4])
    ];

    public static ChartName[] Names(string world) =>
    [
        .. from line in Table.Text("map/names.txt").Split('\n')
           let part = line.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries)
           where part.Length == 7 && part[0] == world
           select new ChartName(part[1], part[2], Number(part[3]), Number(part[4]), Number(part[5]), Number(part[6]))
    ];

    public static byte[] Build(string description)
    {
        var grid = new byte[Width * Height];
        Array.Fill(grid, (byte)1);
        var seeds = new List<(int, int)>();
        float rough = 0;
        foreach (var line in description.Split('\n'))
        {
            var part = line.Split('#')[0].Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
            if (part.Length == 0) continue;
            switch (part[0])
            {
                case "rough": rough = Number(part[1]); if (rough == 0) Smooth(grid); break;
                case "land": Fill(grid, 0, rough, Inside(Points(part[2..]))); break;
                case "water": Fill(grid, 1, rough, Inside(Points(part[2..]))); break;
                case "isle": Fill(grid, 0, 0, Blot(Points(part[2..3])[0], Number(part[3]))); break;
                case "channel": Fill(grid, 1, rough * .4f, Near(Points(part[3..]), Number(part[2]) / 2)); break;
                case "seed": seeds.AddRange(Points(part[2..]).Select(p => ((int)p.X, (int)p.Y))); break;
                default: throw new FormatException("Unknown kind of line: " + line);
            }
        }
        for (var x = 0; x < Width; x++)
        for (var y = 0; y < Height; y++)
        {
            // the rim is a coast too, not a ruler's line
            int edge = Math.Min(Math.Min(x, Width - 1 - x), Math.Min(y, Height - 1 - y));
            if (edge <= 1.1f + 2.1f * Noise.Clouds(x / 7f, y / 7f, 17)) grid[x * Height + y] = 0;
            if (edge == 0) grid[x * Height + y] = 0;
        }
        var reached = new bool[grid.Length];
        foreach (var (x, y) in seeds) Flood(grid, x, y, reached);
        for (var i = 0; i < grid.Length; i++) if (!reached[i]) grid[i] = 0;
        return grid;
    }

    public static bool IsWater(byte[] grid, int x, int y) =>
        grid[Math.Clamp(x, 0, Width - 1) * Height + Math.Clamp(y, 0, Height - 1)] != 0;

    /// <summary>Marks all water that a ship can reach. A diagonal step needs both cells beside it, so steps along the sides find everything.</summary>
    public static int Flood(byte[] grid, int x, int y, bool[] reached)
    {
        var count = 0;
        var open = new Stack<(int X, int Y)>([(x, y)]);
        while (open.TryPop(out var at))
        {
            var i = at.X * Height + at.Y;
            if (at.X < 0 || at.Y < 0 || at.X >= Width || at.Y >= Height || grid[i] == 0 || reached[i]) continue;
            reached[i] = true;
            count++;
            open.Push((at.X - 1, at.Y));
            open.Push((at.X + 1, at.Y));
            open.Push((at.X, at.Y - 1));
            open.Push((at.X, at.Y + 1));
        }
        return count;
    }

    private static void Fill(byte[] grid, byte value, float rough, Func<float, float, bool> inside)
    {
        for (var x = 0; x < Width; x++)
        for (var y = 0; y < Height; y++)
            if (inside(x + rough * Noise.Clouds(x / 6f, y / 6f, 41), y + rough * Noise.Clouds(x / 6f, y / 6f, 83)))
                grid[x * Height + y] = value;
    }

    /// <summary>Takes away single cells that stick out of a coast or into it.</summary>
    private static void Smooth(byte[] grid)
    {
        var before = (byte[])grid.Clone();
        for (var x = 1; x < Width - 1; x++)
        for (var y = 1; y < Height - 1; y++)
        {
            var water = 0;
            for (var i = -1; i <= 1; i++)
            for (var j = -1; j <= 1; j++)
                if ((i, j) != (0, 0)) water += before[(x + i) * Height + y + j];
            if (water <= 2) grid[x * Height + y] = 0;
            if (water is 6 or 7) grid[x * Height + y] = 1;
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
