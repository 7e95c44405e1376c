namespace Dravenholt.Studio.Trove;

/// <summary>What jewels and coats of arms are shown on.</summary>
public static class Velvet
{
    private static string Gilt => Fade($"{Gleam} {Gold} 40% {Bronze}");

    /// <summary>Six hollows around one for the casket: at 60 degrees from each other, on an oval of 260 by 215.</summary>
    public static string Tray()
    {
        var places = Enumerable.Range(0, 6).Select(i => (X: 380 + 260 * Math.Sin(i * Math.PI / 3), Y: 320 - 215 * Math.Cos(i * Math.PI / 3))).ToArray();
        var quilt = Each(Enumerable.Range(-10, 24), i => S($"M{i * 64} 0l640 640M{i * 64 + 640} 0l-640 640"));
        var cloth = Box(10, 10, 740, 620, 22);
        return Part(Box(2, 2, 756, 636, 28), Gilt, 3) + Patch(cloth, Glow("#6A3FA0 #432571 55% #21123F", .5, .45, .7))
            + $"""<g clip-path="{Clip($"""<path d="{cloth}"/>""")}">{Line(quilt, 2, "#120A26", .28)}{At(0, 2, Line(quilt, 1, "#C9A6F0", .12))}</g>"""
            + Line(Oval(380, 320, 260, 215), 2.5, Gold, .6) + Each(places, at => Line(S($"M380 320L{at.X} {at.Y}"), 2, Gold, .35))
            + Each(places, at => Hollow(at.X, at.Y, 82)) + Hollow(380, 320, 108);
    }

    private static string Hollow(double x, double y, double r) =>
        Part(Oval(x, y, r + 5), Gilt, 2.5) + Part(Oval(x, y, r), Glow($"{Ivory} {Porcelain} 55% {Clay} 88% {Umber}", .54, .56, .56), 2);

    /// <summary>A banner on its rod.</summary>
    public static string Drape()
    {
        var folds = Fade("#1B3566 #2F5F94 14% #1E3C70 26% #2F5F94 50% #1E3C70 74% #2A5488 86% #152A54", -90);
        return Part("M40 30H400V500L220 590L40 500Z", folds, 4) + Line("M58 48H382V488L220 569L58 488Z", 4, Gold) + Line("M70 60H370V480L220 555L70 480Z", 1.5, Gold, .6)
            + Rod("M22 28H418", 14, new Tone(Gleam, Gold, Bronze), 3) + Each([18, 422], x => Part(Oval(x, 28, 15), Gilt, 3));
    }
}
