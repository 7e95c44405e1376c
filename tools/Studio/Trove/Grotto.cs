using Dravenholt.Studio.Scenes;

namespace Dravenholt.Studio.Trove;

/// <summary>Inside the skull rock: vault behind vault up to an opening on the evening sea, torches, and what pirates have left.</summary>
public static class Grotto
{
    private const double Middle = 960, Horizon = 520;

    private static readonly Wash Torchlit = new(Mood.Evening);

    public static string Draw() => Outside()
        + Floor() + Vault(430, 410, 656, "#B8687A", "#6A4478", 3)
        + Vault(600, 560, 720, "#6E4470", "#3A3060", 8) + Vines(26, 420, 1500, 150, "#2C5A58", 4)
        + Vault(790, 740, 830, "#43335E", "#20224A", 5) + Crystals(250, 800, 1) + Crystals(1700, 790, -1.1)
        + Each([400, 1520], Torch) + Stores()
        + Vault(1010, 1090, 1120, "#1B1C3C", Night, 12) + Vines(30, 0, 1920, 20, "#173A3C", 9)
        + $"""<rect width="1920" height="1080" fill="{Glow($"{Night}/0 {Night}/0 58% {Night}/.6", .5, .48, .72)}"/>""";

    private static string Outside()
    {
        var mood = Mood.Evening;
        return At(0, 150, Sky.Vault(mood, 1920, Horizon - 150)) + Sky.Sun(mood, 1130, Horizon - 50, 36, 600) + Sky.Cloud(mood, 720, Horizon - 6, 460, 150, 5, 1130)
            + Land.Relief(new(mood, .45), Slope.Jungle, 1180, 1500, Horizon, 90, 5, 1130)
            + Scenes.Sea.Plain(mood, 1920, Horizon, 720, 4, 1130, 1, 900) + At(690, 566, Vessel.Draw(new Wash(mood, .25), 3), .3);
    }

    /// <summary>A wall of rock with an arch broken through it, lit along that edge, with dripstones hanging into it.</summary>
    private static string Vault(double half, double height, double foot, string lit, string dark, int seed)
    {
        const int corners = 26;
        var dice = new Random(seed);
        var rim = Enumerable.Range(0, corners + 1).Select(i =>
        {
            var angle = Math.PI * i / corners;
            var rough = 1 + (dice.NextDouble() - .5) * .1;
            return (X: Middle - Math.Cos(angle) * half * rough, Y: foot - Math.Pow(Math.Abs(Math.Sin(angle)), .7) * height * rough);
        }).ToArray();
        (double X, double Y) Outwards((double X, double Y) at, double by) => (Middle + (at.X - Middle) * by, foot + (at.Y - foot) * by);

        var edge = Each(rim, at => S($"L{at.X} {at.Y}"));
        var facets = Each(Enumerable.Range(0, corners), i =>
            Patch(
                Strokes.Polygon([rim[i], rim[i + 1], Outwards(rim[i + 1], 1.04 + dice.NextDouble() * .1),
                    Outwards(rim[i], 1.08 + dice.NextDouble() * .2)]),
                lit, .25 + dice.NextDouble() * .6));
        var drips = Each(rim[6..^6], at =>
        {
            var wide = half * (.014 + dice.NextDouble() * .022);
            var length = height * (.03 + Math.Pow(dice.NextDouble(), 2) * .12);
            return Patch(S($"M{at.X - wide} {at.Y - 40}L{at.X} {at.Y + length}L{at.X + wide} {at.Y - 40}Z"), Fade($"{Mix(dark, lit, .5)} {lit}"));
        });
        return drips + Patch(S($"M0 {foot + 70}Q{(Middle - half) * .7} {foot + 60} {rim[0].X} {foot}{edge}Q{1920 - (Middle - half) * .7} {foot + 60} 1920 {foot + 70}V0H0Z"), dark)
            + facets + Line("M" + edge[1..], 3, Mix(lit, "#FFC890", .4), .6);
    }

    private static string Floor()
    {
        var dice = new Random(6);
        const string shore = "M0 640H560Q760 628 900 650T1360 640H1920";
        var steps = Each(Enumerable.Range(0, 9), i =>
            Patch(Oval(Middle + Math.Sin(i * .8) * (30 + i * 14) + (i % 2 * 2 - 1) * (8 + i * 2), 680 + i * i * 4 + i * 12, 7 + i * 1.6, 3 + i),
                "#5A3A54", .4));
        var pebbles = Each(Enumerable.Range(0, 70), _ =>
        {
            var near = dice.NextDouble();
            return Patch(Oval(dice.Next(1920), 670 + near * 400, 3 + near * 11, 1.5 + near * 4), "#3A3060", .35);
        });
        return Patch(shore + "V1080H0Z", Glow("#FFD09A #D88E70 30% #7A4E68 62% #33305A", .5, 0, .8)) + Line(shore, 5, "#FFF0D2", .7) + pebbles + steps;
    }

    private static string Vines(int count, double left, double right, double top, string green, int seed)
    {
        var dice = new Random(seed);
        return Each(Enumerable.Range(0, count), _ =>
        {
            var x = double.Lerp(left, right, dice.NextDouble());
            // Short in the middle, where the game shows what was found.
            var leaves = 2 + (int)(Math.Abs(x - Middle) / 70 * dice.NextDouble());
            return Line(S($"M{x} 0V{top + leaves * 22}"), 2.5, green)
                + Each(Enumerable.Range(0, leaves), i => At(x, top + i * 22 + 14, Patch("M0 0Q18 -2 24 18Q4 18 0 0Z", green), 1, i % 2 * 80));
        });
    }

    private static string Crystals(double x, double y, double size) =>
        S($"""<circle cx="{x}" cy="{y - 60}" r="190" fill="{Glow("#5FE0D8/.4 #5FE0D8/0")}"/>""")
        + Each([(-38, .6), (30, .75), (-8, 1.0), (58, .45)], ((int Lean, double High) one) =>
            At(x + one.Lean * size * .6, y,
                Part("M-18 0L-22 -110L0 -146L22 -110L18 0Z", Fade("#CFFFF4 #3CB8C4 50% #1B5C88"), 3) + Patch("M0 -146L22 -110L18 0H2Z", Night, .25),
                one.High * Math.Abs(size), one.Lean * size * .7));

    /// <summary>The game sets the flame on it, with its foot at 500.</summary>
    private static string Torch(int x) =>
        S($"""<circle cx="{x}" cy="470" r="330" fill="{Glow("#FFB060/.45 #F0795A/.14 50% #F0795A/0")}"/>""") + Ground(50, x, 812)
        + Rod(S($"M{x} 810V530"), 13, new Tone(WoodLight, Wood, WoodDark), 3) + At(x, 500, Part("M-34 0H34L16 44H-16Z", Fade($"{Gold} {Bronze}", -60), 4) + Line("M-28 14H28", 3));

    private static string Stores() =>
        Heap(440, 826, 120, 2) + Heap(1500, 830, 130, 7)
        + At(110, 880, Props.Barrel(Torchlit) + Props.Crate(Torchlit, 84, 10), 1.1) + At(1770, 880, Props.Jar(Torchlit) + Props.Barrel(Torchlit, 70, 6), 1.1);

    private static string Heap(double x, double y, double half, int seed)
    {
        var dice = new Random(seed);
        var coins = Each(Enumerable.Range(0, 110), i =>
        {
            var down = Math.Sqrt((i + 2) / 110.0);
            return Part(Oval(x + (dice.NextDouble() * 2 - 1) * half * down, y - (1 - down) * half * .45, 11, 6), i % 3 == 0 ? Gleam : "#F2C040", 1.5);
        });
        return Ground(half * 1.2, x, y + 8) + Patch(S($"M{x - half} {y + 4}Q{x} {y - half * .85} {x + half} {y + 4}Z"), Bronze) + coins;
    }

    public static string Flame() =>
        Patch("M45 148C2 140 4 96 24 66C26 84 34 84 34 70C32 44 44 24 54 4C56 40 86 62 84 104C82 132 68 146 45 148Z", Fade("#F0582A #FFA040"))
        + Patch("M45 148C22 142 24 112 38 96C42 84 48 74 50 62C58 88 70 100 68 122C66 138 58 146 45 148Z", Fade("#FFD060 #FFF6D0"));
}
