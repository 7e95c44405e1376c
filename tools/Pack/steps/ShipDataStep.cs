using System.Runtime.InteropServices;
using System.Text.Json;
using Dravenholt.Studio.Hand;
using Dravenholt.Studio.Ships;

namespace Pack.steps;

/// <summary>
/// Where each ship's plate, muzzles, hits and wake belong, measured on its own picture: in world units from where the picture
/// stands, upwards.
/// </summary>
/// <param name="sailsInColumns">The height is no measure then, but keeps the ships of a fleet apart.</param>
public sealed class ShipDataStep(string bundle, Func<Recipe, Drawing> draw, bool sailsInColumns = false) : IPackStep
{
    private const double Unit = 100;   // pixels of a world unit
    private const int Giant = 30;      // the sea map draws this ship twice as large

    private readonly record struct Shape(double Left, double Right, double Top, double Bottom, double Stern, double Bow)
    {
        public double Width => Right - Left;
        public double Height => Top - Bottom;
        public double Middle => (Stern + Bow) / 2;
    }

    private record struct Point(double x, double y, double z);
    private record struct Part(double x, double y, double w, double h);

    public string Bundle => bundle;

    /// <summary>Ships at sea show the heading that battles use; the great battles have pictures of their own.</summary>
    public static IEnumerable<IPackStep> All() =>
    [
        new ShipDataStep("ab/ships", ship => new("", 160, 160, () => Shipwright.OnMap(ship, 6)), sailsInColumns: true),
        new ShipDataStep("ab/yyfightships", ship => new("", 320, 260, () => Shipwright.Fighting(ship, true, false)) { Foot = (160, 236) }),
    ];

    public void Inputs(Fingerprint inputs)
    {
        inputs.AddTool("Studio/Ships");
        inputs.AddFolder(Repository.Assets("art/ships"), "*.txt");
    }

    public bool Foresee(Fingerprint contents)
    {
        contents.AddStep(GetType());
        Inputs(contents);
        return true;
    }

    public void Pack(BundleWriter bundle)
    {
        var ships = Recipe.All.AsParallel().AsOrdered().Select(ship => Describe(ship, Measure(draw(ship)))).ToArray();
        bundle.Add("shipdata", JsonSerializer.Serialize(new { data = ships }));
    }

    private object Describe(Recipe ship, Shape shape)
    {
        var shots = 2 + ship.Guns;
        return new
        {
            shipid = ship.Id, width = Round(shape.Width), height = Round(sailsInColumns ? Room(ship, shape) : shape.Height),
            uiPos = At(shape.Middle, shape.Top + .5), ui1Pos = At(shape.Middle, shape.Bottom - .2),
            fight = new
            {
                firePos_Scale = Enumerable.Range(0, shots).Select(i => Area(double.Lerp(shape.Stern, shape.Bow, (i + 1.0) / (shots + 1)), shape.Bottom + shape.Height * .2, shape.Width / 6, shape.Width / 6)).ToArray(),
                eftPos_Scale = Area(shape.Middle, shape.Bottom + shape.Height * .45, shape.Width / 2.2, shape.Width / 2.2),
                sufferPos_Size = Area(shape.Middle, shape.Bottom + shape.Height * .3, (shape.Bow - shape.Stern) * .8, shape.Height * .45),
            },
            wave = Enumerable.Range(0, 8).Select(heading => Wake(heading, shape)).ToArray(),
        };
    }

    /// <summary>Ships follow each other at a quarter of their width and height together, and that is to be a good third more than a ship's length: their sails stand free, whatever the heading.</summary>
    private static double Room(Recipe ship, Shape shape) => shape.Width * (ship.Id == Giant ? 2 : 1) * 5.5 - shape.Width;

    /// <summary>At the stern; headings go clockwise from the north, and what lies ahead or behind looks shorter.</summary>
    private static object Wake(int heading, Shape shape)
    {
        var (x, y) = Math.SinCos(heading * Math.PI / 4);
        return new { pos = At(-x * shape.Width * .24, -y * shape.Width * .12 - .16), scale = new Point(1, 1, 1), rotation = new { x = 0, y = 0, z = 0, w = 1 } };
    }

    private static Point At(double x, double y) => new(Round(x), Round(y), 0);
    private static Part Area(double x, double y, double w, double h) => new(Round(x), Round(y), Round(w), Round(h));
    private static double Round(double value) => Math.Round(value, 3) + 0; // never "-0"

    /// <summary>A quarter of the size is enough to see where a ship ends, and where its hull does.</summary>
    private static Shape Measure(Drawing drawing)
    {
        const int part = 4;
        var (width, height) = ((int)drawing.Width / part, (int)drawing.Height / part);
        var pixels = GC.AllocateArray<byte>(width * height * 4, pinned: true);
        Picture.Paint(drawing.Svg, width, Marshal.UnsafeAddrOfPinnedArrayElement(pixels, 0), width, height, width * 4);

        bool IsShip(int x, int y) => pixels[(y * width + x) * 4 + 3] > 128;
        var rows = Enumerable.Range(0, height).Where(y => Enumerable.Range(0, width).Any(x => IsShip(x, y))).ToArray();
        int[] Columns(int from, int to) => [.. Enumerable.Range(0, width).Where(x => Enumerable.Range(from, to - from + 1).Any(y => IsShip(x, y)))];
        var (whole, hull) = (Columns(rows[0], rows[^1]), Columns(rows[^1] - (rows[^1] - rows[0]) / 5, rows[^1]));

        var (footX, footY) = drawing.Foot ?? (drawing.Width / 2, drawing.Height / 2);
        double X(int column) => (column * part - footX) / Unit;
        double Y(int row) => (footY - row * part) / Unit;
        return new(X(whole[0]), X(whole[^1] + 1), Y(rows[0]), Y(rows[^1] + 1), X(hull[0]), X(hull[^1] + 1));
    }
}
