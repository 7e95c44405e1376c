using Dravenholt.Studio.Scenes;

namespace Dravenholt.Studio.Trove;

/// <summary>The sea cut open: islands and sun above, and below the surface what there is to fish for.</summary>
public static class Reef
{
    private const double Horizon = 320, Waterline = 420;
    private const string Depth = "#0E6A88";

    private static readonly Mood Day = Mood.Noon with { Sea = "#35B8B2", SeaNear = "#1FA2AC", SeaFar = "#9BE0D6" };
    private static readonly string[] Corals = ["#F0795A", "#E86A9A", "#F2B84C", "#A878DC", "#58C8A0"];

    public static string Draw() => Above() + Below();

    private static string Above()
    {
        var far = new Wash(Day, .2);
        return Sky.Vault(Day, 1920, Horizon) + Sky.Sun(Day, 1180, 110, 38, 800)
            + Sky.Cloud(Day, 260, Horizon - 6, 820, 230, 5, 1180) + Sky.Cloud(Day, 1020, Horizon - 4, 480, 110, 7, 1180)
            + Sky.Cloud(Day, 1740, Horizon - 8, 700, 220, 9, 1180)
            + Land.Relief(new(Day, .3), Slope.Jungle, 1300, 1940, Horizon, 170, 5, 1180)
            + Patch(S($"M1220 {Horizon + 3}Q1400 {Horizon - 14} 1600 {Horizon - 7}T1990 {Horizon + 3}Z"), far.Light("#F6E3B4"))
            + Each([(1290.0, .2), (1334, .26), (1392, .18), (1850, .24)], palm =>
                At(palm.Item1, Horizon, Trees.Palm(far, (int)palm.Item1, 420, palm.Item1 % 4 < 2 ? 90 : -90), palm.Item2))
            + Scenes.Sea.Plain(Day, 1920, Horizon, Waterline + 40, 14, 1180, .8, 700);
    }

    private static string Below()
    {
        var edge = S($"M0 {Waterline}") + Each(Enumerable.Range(0, 12), _ => "q40 -16 80 0t80 0");
        var beams = Each(Enumerable.Range(0, 9), i => S($"M{520 + i * 150} {Waterline}h{34 + i * 37 % 60}L{(i - 4) * 290 + 1080 + i * 53 % 120} 1000h-150Z"));
        return Patch(edge + "V1080H0Z", Fade("#3CC6C4 #1794AA 22% #0E6486 55% #0A3358"))
            + Patch(beams, Fade("#E8FFF4/.3 #CFF8EE/.08 55% #CFF8EE/0"))
            + Line(edge, 14, "#BFF2E8", .35) + Line(edge, 4.5, "#F6FFFB", .95)
            + Patch(Bank(760, 90, 3), "#11688A", .7) + At(1450, 800, Wreck(), 1, -11) + Patch(Bank(830, 60, 8), "#0F5578")
            + Garden(26, 0, 1920, 850, 880, .5, .72, 2)
            + Patch(Bank(915, 26, 5), Fade("#6FB0A4 #2F7486 40% #143E60"))
            + Rock(90, 960, 460, 330, 4) + Rock(1860, 970, 420, 280, 7)
            + Garden(7, 10, 240, 690, 760, .8, .3, 11) + Garden(5, 1740, 1910, 740, 790, .8, .3, 17)
            + Hoard(340, 750) + Garden(9, 0, 330, 900, 1060, 1.15, .14, 5) + Garden(10, 1560, 1920, 900, 1060, 1.15, .14, 9)
            + $"""<rect y="800" width="1920" height="280" fill="{Fade($"{Night}/0 {Night}/.5")}"/>""";
    }

    private static string Bank(double y, double rise, int seed)
    {
        var dice = new Random(seed);
        return S($"M-80 {y}") + Each(Enumerable.Range(0, 7), _ => S($"q150 {(dice.NextDouble() * 1.6 - 1.3) * rise * 2} 300 0")) + "V1080H-80Z";
    }

    private static string Rock(double x, double y, double width, double height, int seed) =>
        S($"""<path d="{Sky.Dome(x, y, width, height, new Random(seed))}" fill="{Fade("#3E86A0 #1B4F76 45% #0F2F54", -20)}" stroke="#0C2848" stroke-width="3"/>""");

    private static string Wreck()
    {
        const string timber = "#0D4C70", plank = "#1A7896";
        return Line("M-40 -90V-330M110 -90L128 -240M-130 -270L52 -292M-170 -100L-300 -170", 13, timber)
            + Patch("M-122 -264L44 -284L36 -190L8 -214L-14 -160L-52 -206L-84 -168L-104 -214Z", "#2A92A8", .6)
            + Line("M-40 -326L-290 -166M-40 -326L200 -150", 2.5, timber)
            + Patch("M-220 -120Q-40 -70 130 -100L140 -160H250L236 -40Q200 40 120 50H-110Q-190 10 -220 -120Z", timber)
            + Line("M-200 -78Q0 -30 238 -70M-176 -36Q0 6 226 -28", 3, plank) + Each([-120, -60, 0, 60, 170, 210], x => Patch(Box(x, x > 100 ? -140 : -48, 20, 18, 3), plank));
    }

    private static string Hoard(double x, double y) =>
        S($"""<circle cx="{x + 100}" cy="{y + 100}" r="190" fill="{Glow("#FFE9A0/.55 #FFE9A0/0")}"/>""") + At(x, y, Families.Thing("chest_gold_open")(), .8, -7)
        + At(x + 196, y + 140, Families.Thing("conch")(), .24, 12) + At(1400, y + 96, Families.Thing("blackpearl")(), .42, 5);

    /// <summary>Corals strewn over a stretch of the ground; the water takes so much of their colour.</summary>
    private static string Garden(int count, double left, double right, double top, double bottom, double size, double veil, int seed)
    {
        var dice = new Random(seed);
        return Each(Enumerable.Range(0, count), i =>
        {
            var colour = Mix(Corals[(i + seed) % Corals.Length], Depth, veil);
            var coral = (i % 3) switch { 0 => Antlers(colour, dice), 1 => Tubes(colour, dice), _ => Fan(colour) };
            return At(double.Lerp(left, right, dice.NextDouble()), double.Lerp(top, bottom, (double)i / count), coral, size * (.7 + dice.NextDouble() * .5));
        });
    }

    private static string Antlers(string colour, Random dice)
    {
        string Branch(double x, double y, double angle, double length, int forks)
        {
            var (toX, toY) = (x + Math.Sin(angle) * length, y - Math.Cos(angle) * length);
            var limb = S($"M{x} {y}Q{toX} {(y + toY) / 2} {toX} {toY}");
            return forks == 0
                ? limb
                : limb
                    + Each([-1, 1], side =>
                        Branch(toX, toY, angle * .6 + side * (.35 + dice.NextDouble() * .4), length * (.7 + dice.NextDouble() * .25), forks - 1));
        }
        var limbs = Branch(0, 0, 0, 48, 3);
        return Line(limbs, 15, Mix(colour, Night, .55)) + Line(limbs, 10, colour) + At(-2, -2, Line(limbs, 3, Mix(colour, Ivory, .4)));
    }

    private static string Tubes(string colour, Random dice) => Each([-26, 24, -2], x =>
    {
        var high = 56 + dice.Next(60);
        return At(x, 0,
            S($"""
                <path d="M-9 0Q-18 {-high / 2} -16 {-high}H16Q18 {-high / 2} 9 0Z" fill="{Fade($"{colour} {Mix(colour, Night, .45)}", -60)}"
                    stroke="{Mix(colour, Night, .6)}" stroke-width="2.5"/>
                """)
            + Patch(Oval(0, -high, 17, 7), Mix(colour, Ivory, .35)) + Patch(Oval(0, -high, 11, 4), Mix(colour, Night, .65)),
            1, x * .4);
    });

    private static string Fan(string colour) =>
        Patch("M0 0C-100 -40 -84 -120 -40 -122C-26 -146 26 -146 40 -122C84 -120 100 -40 0 0Z", Fade($"{colour} {Mix(colour, Night, .4)}"), .9)
        + Line(Each(Enumerable.Range(-4, 9), i => S($"M0 0Q{i * 6} -50 {i * 16} {-132 + i * i * 3}")), 2.5, Mix(colour, Ivory, .35), .8);

    public static string Angler() =>
        Rod("M470 330Q620 170 752 196", 7, new Tone(WoodLight, Wood, WoodDark), 2) + At(330, 400, Vessel.Draw(new Wash(Day), 3, true), .9);

    public static string Kelp() => Each([(40, 20, "#1F7A6A"), (78, 90, "#2F9A78"), (56, 170, "#58B884")], ((int X, int Top, string Green) blade) =>
        Patch(S($"""
            M{blade.X} 420C{blade.X - 34} 330 {blade.X + 14} 260 {blade.X - 12} {blade.Top + 80}
            Q{blade.X - 14} {blade.Top + 30} {blade.X + 4} {blade.Top}C{blade.X + 34} {blade.Top + 90} {blade.X + 30} 300 {blade.X + 12} 420Z
            """),
            Fade($"{blade.Green} {Mix(blade.Green, Night, .6)}")));

    /// <summary>Small fry that swim to the left, as all our fish do.</summary>
    public static string Shoal()
    {
        var dice = new Random(3);
        return Each(Enumerable.Range(0, 15), i =>
            At(18 + i * 15, 60 + (dice.NextDouble() - .5) * 104 * Math.Sin((i + 1) * Math.PI / 16),
                Patch("M-14 0Q-2 -9 9 -1L16 -6V6L9 1Q-2 9 -14 0Z", "#CFF6EE", .75), .7 + dice.NextDouble() * .4));
    }
}
