namespace Dravenholt.Studio.Kit;

/// <summary>What is cut into empty lacquer, so faintly that words stand on it.</summary>
public static class Engravings
{
    private const string Silver = "#8FAFD0";
    private const double Middle = 256;

    [Family("engraving")]
    public static IEnumerable<Drawing> All() => [new Drawing("rose", 512, 512, () => At(Middle, Middle, Rose))];

    /// <summary>A wind rose of the old charts, with its middle left free for a sign.</summary>
    private static string Rose => S($"""
        {Line(Oval(0, 0, 244), 1.6, Silver, .42)}{Line(Oval(0, 0, 238), .9, Silver, .42)}{Line(Oval(0, 0, 222), .9, Silver, .42)}{Line(Oval(0, 0, 118), .9, Silver, .3)}
        {Each(Enumerable.Range(0, 120), i => At(0, 0, Line(S($"M0 -222 V{(i % 5 == 0 ? -238 : -230)}"), i % 5 == 0 ? 1.8 : 1, Silver, .42), 1, i * 3))}
        {Each(Enumerable.Range(0, 32), i => At(0, 0, Line("M0 -96 V-222", .8, Silver, .22), 1, i * 11.25))}
        {Each(Enumerable.Range(0, 8), i => At(0, 0, Ray(146, 108, 7.5, .26), 1, 22.5 + i * 45))}
        {Each(Enumerable.Range(0, 4), i => At(0, 0, Ray(180, 98, 14, .36), 1, 45 + i * 90))}
        {Each(Enumerable.Range(0, 4), i => At(0, 0, Ray(216, 92, 17, .5), 1, i * 90))}
        """);

    /// <summary>A point of the rose: one side lies in the light, the other is hatched.</summary>
    private static string Ray(double tip, double waist, double half, double strength)
    {
        var (x, y) = (waist * Math.Sin(half * Math.PI / 180), waist * Math.Cos(half * Math.PI / 180));
        var hatching = Each(Enumerable.Range(1, (int)((tip - y) / 4)), i => S($"M0 {-y - i * 4} H{x * (tip - y - i * 4) / (tip - y)}"));
        return Patch(S($"M0 0 L{-x} {-y} L0 {-tip} L{x} {-y}Z"), Palette.Night, .55)
            + Line(S($"M{-x} {-y} L0 {-tip} L{x} {-y} M0 {-tip} V{-y}"), 1.5, Silver, strength + .08)
            + Line(hatching, 1.2, Silver, strength);
    }
}
