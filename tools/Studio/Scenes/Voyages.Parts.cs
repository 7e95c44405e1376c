using Dravenholt.Studio.Ships;

namespace Dravenholt.Studio.Scenes;

// What the voyages are put together from: the sea in its weather, and what floats, burns and towers there.
public static partial class Voyages
{
    /// <param name="far">Before the horizon.</param>
    /// <param name="near">On the water.</param>
    /// <param name="light">Over all of it.</param>
    private static string Scene(Mood mood, double sun, string far, string near, double wild, string light = "") =>
        S($"""
            {Sky.Vault(mood, Width, Horizon)}
            {(mood.Dark ? Sky.Moon(sun, 56, 20) : Sky.Sun(mood, sun, 84, 20, 330))}
            {Sky.Cloud(mood, sun - 420, Horizon, 420, 96, 5, sun)}{Sky.Cloud(mood, sun + 380, Horizon, 460, 110, 9, sun)}{far}
            {Sea.Plain(mood, Width, Horizon, Height, 7, sun, .5, 600)}{Land.Mist(mood, Middle, Horizon + 2, 1300, 34, .6)}
            {Sea.Waves(mood, Width, Horizon, Height + 10, 4, wild, 46, .46)}{near}{light}
            <rect width="{Width}" height="{Height}" fill="{Glow($"{Night}/0 {Night}/0 70% {Night}/.42", .5, .5, .72)}"/>
            """);

    private static string Ship(int id, double x, double y, double size, double turn = 0, bool hurt = false, bool ours = false, bool aground = false) =>
        At(x, y, At(-160, -236, Shipwright.Fighting(aground ? Recipe.Of(id).Moored : Recipe.Of(id), ours, hurt)), size, turn);

    /// <summary>The light of the hour over something that was drawn for the day.</summary>
    private static string Veiled(string drawing, string colour, double strength) =>
        drawing + S($"""<rect width="{Width}" height="{Height}" fill="{colour}" fill-opacity="{strength}"/>""");

    private static string Sunk(string ship, double waterline) => S($"""
        <g clip-path="{Clip(S($"""<rect x="0" y="-100" width="{Width}" height="{waterline + 100}"/>"""))}">{ship}</g>
        """);

    private static string Halo(double x, double y, double reach, string colour, double strength) =>
        S($"""<circle cx="{x}" cy="{y}" r="{reach}" fill="{Glow($"{colour}/{strength} {colour}/{Math.Round(strength * .35, 2)} 45% {colour}/0")}"/>""");

    /// <summary>Mountains that stand on the horizon.</summary>
    private static string Range(Mood mood, double far, double left, double right, double high, int seed, double sun, Slope? slope = null) =>
        Land.Relief(new(mood, far), slope ?? Slope.Cliff, left, right, Horizon + 6, high, seed, sun);

    private static string Fogbank(Mood mood, double x, double y, double width, double height) =>
        Land.Mist(mood, x, y, width, height, .85) + Land.Mist(mood, x + width * .16, y - height * .2, width * .6, height * .7, .6);

    private static string Foam(double x, double y, double half) =>
        Patch(S($"""
            M{x - half} {y}q{half * .3} {-5} {half * .55} -1q{half * .25} -6 {half * .5} 0q{half * .4} -5 {half * .95} 1
            q{-half * .4} 7 {-half * .9} 5q{-half * .6} 5 {-half * 1.1} -5Z
            """),
            "#F4FBF6", .85);

    /// <summary>A rock with its lit side to the left and foam around its foot.</summary>
    private static string Crag(Wash w, double x, double y, double wide, double high, int seed, string stone = "#94868C")
    {
        var dice = new Random(seed);
        const int corners = 14;
        var rim = Enumerable.Range(0, corners + 1).Select(i => (T: i / (double)corners, Rough: .72 + .5 * dice.NextDouble()))
            .Select(p => (X: x + (p.T - .5) * wide + (p.Rough - 1) * wide * .05, Y: y - high * Math.Pow(Math.Sin(Math.PI * p.T), .8) * p.Rough)).ToArray();
        var path = "M" + string.Join("L", rim.Select(p => S($"{p.X} {p.Y}"))) + "Z";
        var facets = Each(rim.Index().Skip(1).SkipLast(1), p =>
        {
            var next = rim[p.Index + 1];
            var foot = p.Item.X + (dice.NextDouble() - .3) * wide * .09;
            var isLit = next.Y < p.Item.Y;
            return Patch(S($"M{p.Item.X} {p.Item.Y}L{next.X} {next.Y}L{foot + wide * .05} {y - (y - next.Y) * .2 * dice.NextDouble()}L{foot} {y}Z"),
                isLit ? w.Light(stone) : w.Shade(stone), .34 + .4 * dice.NextDouble());
        });
        return S($"""
            <path d="{path}" fill="{Fade($"{w.Plain(stone)} {w.Shade(stone)}")}" {w.Line(2.4)}/>{facets}
            <path d="{path}" fill="none" {w.Line(2)}/>
            """)
            + Foam(x, y + 1, wide * .52);
    }

    /// <summary>A tapering limb that curls in at its end, with a pale inner side.</summary>
    private static string Arm(Wash w, double x, double y, double high, double thick, int side)
    {
        const int joints = 34;
        var spine = new List<(double X, double Y, double Turn, double R)>();
        var turn = -Math.PI / 2 - side * .5;
        for (var i = 0; i <= joints; i++)
        {
            var t = i / (double)joints;
            spine.Add((x, y, turn, thick * (1 - .84 * t)));
            turn += side * (.016 + .25 * Math.Pow(t, 2.6));
            (x, y) = (x + Math.Cos(turn) * high * 1.3 / joints, y + Math.Sin(turn) * high * 1.3 / joints);
        }
        string Edge(double by) => string.Join("L", spine.Select(p => S($"{p.X - Math.Sin(p.Turn) * p.R * by} {p.Y + Math.Cos(p.Turn) * p.R * by}")));
        string Back(double by) => string.Join("L", Enumerable.Reverse(spine).Select(p => S($"{p.X - Math.Sin(p.Turn) * p.R * by} {p.Y + Math.Cos(p.Turn) * p.R * by}")));
        return S($"""<path d="M{Edge(-1)}L{Back(1)}Z" fill="{w.Plain("#A0508C")}" {w.Line(2.6)}/>""")
            + Patch(S($"M{Edge(side * .2)}L{Back(side)}Z"), w.Light("#F2B8B4"))
            + Each(spine.Where((_, i) => i % 2 == 1 && i < 28), p =>
                Patch(Oval(p.X - Math.Sin(p.Turn) * p.R * .62 * side, p.Y + Math.Cos(p.Turn) * p.R * .62 * side, p.R * .24), w.Shade("#A0508C"),
                    .8))
            + Pen.Line(
                "M"
                + string.Join("L",
                    spine.Take(26).Select(p => S($"{p.X + Math.Sin(p.Turn) * p.R * .6 * side} {p.Y - Math.Cos(p.Turn) * p.R * .6 * side}"))),
                2, w.Light("#E8A0D0"), .7)
            + Foam(spine[0].X, spine[0].Y - 4, thick * 2.5);
    }

    /// <summary>What is left of a mast, with a rag of its sail.</summary>
    private static string Mast(Wash w, double x, double y, double high, double lean) => At(x, y,
        S($"""
            <path d="M-5 4L-3 {-high}L0 {-high - 9}L1 {-high - 2}L4 {-high - 7}L5 4Z" fill="{w.Round("#9A6238")}" {w.Line(2)}/>
            <path d="M-34 {-high * .66}L32 {-high * .74}" {w.Line(6)}/>
            <path d="M-33 {-high * .66 - .6}L31 {-high * .74 - .6}" stroke="{w.Light("#B47A48")}" stroke-width="2.6"/>
            <path d="M-30 {-high * .66}L24 {-high * .73}L20 {-high * .4}L12 {-high * .5}L4 {-high * .28}L-6 {-high * .46}L-18 {-high * .34}Z"
                fill="{w.Plain("#E6D8B8")}" {w.Line(1.8)}/>
            """),
        1, lean)
        + Foam(x, y + 2, 24);

    /// <summary>A burnt-out hull that still glows.</summary>
    private static string Hulk(Wash w, double x, double y, double size, int seed) => At(x, y,
        S($"""
            <path d="M-55 -18L-53 -74L-50 -66L-48 -72L-47 -18ZM-4 -18L-2 -98L1 -90L3 -96L5 -18ZM46 -18L47 -58L49 -64L52 -56L53 -18Z" fill="#1C1422"
                {w.Line(1.4)}/>
            <path d="M-30 -64L34 -76M-70 -52L-34 -58" stroke="#1C1422" stroke-width="4"/>
            <path d="M-92 -40L-70 -34L-58 -20L-30 -24L-16 -14L8 -22L30 -16L48 -24L74 -20L96 -36Q88 -8 70 4H-72Q-90 -12 -92 -40Z"
                fill="{Fade("#3A2630 #1C1422")}" {w.Line(2)}/>
            <path d="M-70 -12L-40 -8M-22 -4L4 -9M20 -4L58 -10M-50 -18L-34 -16M34 -14L46 -15" stroke="#FF8A3C" stroke-width="2.6"
                stroke-linecap="round"/>
            """)
        + Smoulder(-34 + seed * 9, -60) + Smoulder(40 - seed * 4, -52) + At(-42 + seed * 12, -74, Effects.Fire(seed), .34)
        + At(-86 + seed * 4, -62, Effects.Fire(seed + 1), .26),
        size)
        + Foam(x, y + 3, 76 * size);

    /// <summary>Smoke that leans with the wind, lit from the fire below.</summary>
    private static string Smoulder(double x, double y) => Each(Enumerable.Range(0, 9), i => S($"""
        <circle cx="{x - i * i * 1.5 + 5 * Math.Sin(i * 2.1)}" cy="{y - i * 12}" r="{6 + i * 2.6}"
            fill="{Mix("#E0704A", "#2A1A28", Math.Min(1, i * .22))}" opacity="{.62 - i * .06}"/>
        """));

    private static string Bell(Wash w) => S($"""
        <path d="M-44 64L-32 -78M44 64L32 -78M-50 -70Q0 -96 50 -70" fill="none" stroke="{w.Ink}" stroke-width="12" stroke-linecap="round"/>
        <path d="M-44 64L-32 -78M44 64L32 -78M-50 -70Q0 -96 50 -70" fill="none" stroke="{w.Plain("#B4804E")}" stroke-width="7"
            stroke-linecap="round"/>
        <path d="M-6 -80V-62M6 -80V-62" {w.Line(3)}/>
        <path d="M-10 -64Q0 -72 10 -64Q22 -56 22 -30Q23 -8 34 2Q0 12 -34 2Q-23 -8 -22 -30Q-22 -56 -10 -64Z"
            fill="{Fade("#FFF0B0 #E8B04A 38% #8A5A28", -70)}" stroke="{Ink}" stroke-width="3" stroke-linejoin="round"/>
        <path d="M-24 -14Q0 -6 24 -14M-21 -42Q0 -36 21 -42" fill="none" stroke="#7A4A20" stroke-width="2.4"/>
        <path d="M-13 -54Q-17 -40 -15 -20" fill="none" stroke="#FFFDE8" stroke-width="4.5" stroke-linecap="round"/>
        <circle cx="2" cy="11" r="6.5" fill="#7A4A20" stroke="{Ink}" stroke-width="2.4"/>
        """);

    private static string Plank(Wash w, double length) => S($"""
        <path d="M0 0L{length} -3L{length + 4} 1L{length - 2} 4L0 6Z" fill="{w.Plain("#B98A5C")}" {w.Line(1.4)}/>
        <path d="M3 2.4L{length - 4} 0" stroke="{w.Shade("#B98A5C")}" stroke-width=".9"/>
        """);

    /// <summary>A ship on the stocks, or what time has left of one.</summary>
    private static string Ribs(Wash w, double x, double y, double size)
    {
        var ribs = Each(Enumerable.Range(0, 10), i => S($"M{-84 + i * 19} 0C{-96 + i * 20} -18 {-98 + i * 21} -40 {-92 + i * 20.6} {-58 - Math.Abs(i - 5) * 3.4}"));
        const string keel = "M-112 -84Q-112 -8 -78 2H98Q120 -30 126 -92";
        string Beams(string path, double wide) => Pen.Line(path, wide + 3.4, w.Ink) + Pen.Line(path, wide, w.Plain("#C08A54"))
            + At(-.8, -.8, Pen.Line(path, wide * .34, w.Light("#E8BC84")));
        return At(x, y, Beams(ribs, 5) + Beams("M-104 -40Q0 -20 116 -44", 4) + Beams(keel, 7), size);
    }

    private static string Jetty(Wash w, double x, double y, double length) => At(x, y,
        Each(Enumerable.Range(0, (int)(length / 44) + 1), i => S($"""
            <path d="M{6 + i * 44} -8V30" {w.Line(10)}/>
            <path d="M{6 + i * 44} -8V30" stroke="{w.Plain("#8A5A36")}" stroke-width="6"/>
            """))
        + S($"""
            <path d="M0 -14H{length}V-3H0Z" fill="{w.Plain("#B98450")}" {w.Line(2.2)}/>
            <path d="M0 -14H{length}V-10H0Z" fill="{w.Light("#E0B07A")}"/>
            """));

    private static string Anchor(Wash w)
    {
        const string iron = "M0 -104V0M-30 -90H30M-46 -34Q-40 4 0 6Q40 4 46 -34M-56 -26L-46 -42L-34 -28M56 -26L46 -42L34 -28";
        return Pen.Line(Ring(0, -116, 12, 7), 5, w.Ink) + Pen.Line(iron, 15, w.Ink)
            + Pen.Line(Oval(0, -116, 9.5), 5, w.Plain("#7C7480")) + Pen.Line(iron, 9.5, w.Plain("#7C7480"))
            + At(-2, -1.5, Pen.Line(iron, 2.6, w.Light("#C8BCBC"), .8))
            + Patch("M-6 -60Q-14 -46 -9 -34Q-4 -44 -6 -60ZM6 -40Q14 -26 8 -12Q2 -24 6 -40Z", w.Plain("#5E8B56"));
    }

    private static string Chest(Wash w, double x, double y) => At(x, y, S($"""
        <path d="M-34 -22H34L30 4H-30Z" fill="{w.Round("#9A6238")}" {w.Line(2.6)}/>
        <path d="M-36 -24Q-34 -54 -4 -58H18Q38 -50 36 -40L34 -30Q0 -42 -36 -24Z" fill="{w.Plain("#B4743E")}" {w.Line(2.6)}/>
        <path d="M-30 -23Q-14 -40 6 -36Q26 -36 31 -23Z" fill="{Fade("#FFF6B8 #F2C040")}" {w.Line(1.6)}/>
        <path d="M-4 -20h9v11h-9z" fill="#F2C040" {w.Line(1.6)}/>
        """))
        + Foam(x, y + 2, 44);

    private static string Bubble(double x, double y, double r) => S($"""
        <path d="M{x - r * 1.7} {y}Q{x} {y + r * .7} {x + r * 1.7} {y}Q{x} {y - r * .5} {x - r * 1.7} {y}Z" fill="#0C0A14"/>
        <path d="M{x - r} {y}A{r} {r * .92} 0 0 1 {x + r} {y}Q{x} {y + r * .36} {x - r} {y}Z" fill="{Fade("#5A4652 #1C1624 60% #100E1A")}"
            stroke="#0C0A14" stroke-width="2"/>
        <path d="M{x - r * .62} {y - r * .3}Q{x - r * .46} {y - r * .7} {x - r * .04} {y - r * .76}" fill="none" stroke="#F4C88A" stroke-width="2.6"
            stroke-linecap="round"/>
        """);

    private static string Bolt(double x, double top, double foot, int seed)
    {
        var dice = new Random(seed);
        var path = new Strokes(S($"M{x} {top}"));
        for (var y = top; y < foot;) path.Append(S($"L{x += (dice.NextDouble() - .5) * 34} {y += 10 + dice.NextDouble() * 12}"));
        return Pen.Line(path, 7, "#CFE4FF", .4) + Pen.Line(path, 2.2, "#FFFFFF");
    }

    /// <summary>A trunk as wide as a house, with its roots in the water.</summary>
    private static string Giant(Wash w, int seed) => S($"""
        <path d="M-70 6Q-34 -16 -30 -80C-26 -190 -34 -320 -40 -520H40C32 -320 26 -180 32 -80Q38 -18 74 6Q40 0 26 10Q2 -6 -20 10Q-40 0 -70 6Z"
            fill="{w.Round("#8A6A4A")}" {w.Line(3)}/>
        <path d="M-18 -10C-12 -80 -18 -260 -20 -520M2 -14C8 -90 0 -270 4 -520M20 -16C14 -90 18 -270 24 -520M-8 -120q8 -14 14 0q-6 14 -14 0"
            fill="none" stroke="{w.Shade("#6A4A34")}" stroke-width="3" opacity=".8"/>
        <path d="M-28 -{60 + seed % 40}q-12 26 4 50q8 -22 -4 -50ZM26 -{110 + seed % 50}q14 24 0 52q-10 -24 0 -52Z" fill="{w.Light("#7FC86A")}"
            opacity=".9"/>
        """)
        + Foam(0, 6, 74);

    private static string Forge() => S($"""
        <path d="M-14 -4L-8 -34H44L50 -4Z" fill="#4A3038" stroke="{Ink}" stroke-width="3"/>
        <path d="M-2 -30H38L34 -16H2Z" fill="#FFE890"/>{At(-6, -106, Effects.Fire(1), .5)}
        <path d="M76 0L80 -14H92V-24H70Q66 -34 56 -36H120Q116 -26 106 -24V-14H116L120 0Z" fill="#38304A" stroke="{Ink}" stroke-width="3"
            stroke-linejoin="round"/>
        <path d="M62 -34H114" stroke="#FFC890" stroke-width="2.4"/>
        """);

    private static string Chimney(Wash w, double x, double foot, double high) => S($"""
        <path d="M{x - 20} {foot + 20}L{x - 13} {foot - high}H{x + 13}L{x + 20} {foot + 20}Z" fill="{w.Round("#8A6A74")}" {w.Line(2.2)}/>
        <path d="M{x - 17} {foot - high - 8}H{x + 17}V{foot - high + 3}H{x - 17}Z" fill="{w.Plain("#A88890")}" {w.Line(2)}/>
        <path d="M{x - 16} {foot - high * .3}H{x + 16}M{x - 15} {foot - high * .6}H{x + 15}" stroke="{w.Shade("#5A4450")}" stroke-width="2"/>
        <path d="M{x - 7} {foot - 2}a7 8 0 0 1 14 0v12h-14z" fill="#CFF0FF"/>
        """);

    private static string Crystal() => S($"""
        <path d="M-17 0L-21 -92L-2 -124L20 -94L16 0Z" fill="{Fade("#FFE8FF #C87AE8 45% #6A2C9A")}" stroke="#2A1650" stroke-width="3"
            stroke-linejoin="round"/>
        <path d="M-2 -124L4 -90L2 0H16L20 -94Z" fill="#4A1E7E" opacity=".45"/>
        <path d="M-13 -84L-10 -10" stroke="#FFFFFF" stroke-width="4" stroke-linecap="round" opacity=".75"/>
        """);

    private static string Temple(Wash w, double x, double y) => At(x, y, S($"""
        <path d="M-120 0H120L132 14H-132ZM-106 -12H106V0H-106Z" fill="{w.Plain("#F0DCB4")}" {w.Line(2.4)}/>
        {Each([-84, -42, 0, 42, 84], c => S($"""
            <path d="M{c - 11} -12L{c - 9} -108H{c + 9}L{c + 11} -12Z" fill="{w.Round("#FFF2D0")}" {w.Line(2)}/>
            <path d="M{c - 3} -16V-104M{c + 3} -16V-104" stroke="{w.Shade("#E0C090")}" stroke-width="1.6"/>
            <path d="M{c - 14} -116H{c + 14}V-107H{c - 14}Z" fill="{w.Light("#FFF2D0")}" {w.Line(1.8)}/>
            """))}
        <path d="M-110 -130H110V-116H-110ZM-118 -130L0 -176L118 -130Z" fill="{w.Plain("#FFE8BC")}" {w.Line(2.4)}/>
        <circle cx="0" cy="-146" r="11" fill="#F4B83A" {w.Line(1.8)}/>
        """))
        + Foam(x, y + 16, 138);

    private static string Dragon(string colour) => Pen.Line("M-78 14Q-48 24 -18 6Q6 -8 24 -6Q40 -4 50 -18", 7, colour)
        + Patch("""
            M46 -26Q56 -32 68 -23L60 -18L66 -13Q54 -9 46 -15ZM-92 8L-74 8L-80 24ZM8 -2C-4 -30 -26 -52 -60 -58Q-46 -46 -46 -32Q-34 -38 -28 -24
            Q-18 -30 -14 -12Q-6 -14 0 4ZM14 -4C20 -34 40 -58 74 -66Q60 -52 62 -38Q48 -42 44 -26Q34 -30 30 -13Q22 -15 20 0Z
            """,
            colour);

    private static string Egg() => S($"""
        <path d="M0 -52C20 -52 28 -20 24 -4Q14 12 -14 8Q-28 0 -24 -20C-20 -40 -12 -52 0 -52Z" fill="{Fade("#FFE8B0 #F0884A 45% #9A2C30", -50)}"
            stroke="#2A0E1E" stroke-width="3"/>
        <path d="M-16 -24q6 -7 12 0t12 0t12 0M-20 -10q7 -7 13 0t13 0t13 0M-8 -37q5 -6 10 0t10 0" fill="none" stroke="#7A1F2A" stroke-width="2"/>
        <path d="M-9 -42Q-16 -32 -16 -24" stroke="#FFFFFF" stroke-width="3.6" fill="none" stroke-linecap="round"/>
        """);

    private static string Lampion(Wash w) => S($"""
        <path d="M-20 4H20L15 12H-15Z" fill="{w.Plain("#8A5A36")}" {w.Line(1.8)}/>
        <path d="M-10 -26H10Q20 -12 10 4H-10Q-20 -12 -10 -26Z" fill="{Fade("#FFE08A #FF8A3C 50% #D8402C")}" {w.Line(1.8)}/>
        <path d="M-4 -26Q-9 -12 -4 4M4 -26Q9 -12 4 4M-7 -30H7V-26H-7Z" fill="none" stroke="#A82A22" stroke-width="1.6"/>
        """);
}
