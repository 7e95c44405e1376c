namespace Harbour.world;

/// <summary>
/// How a market feels about a good: from -1 to 1, in long waves with small ones on them. It follows from the hour alone,
/// so nothing has to be kept, everybody sees the same prices, and a test can ask for any hour.
/// </summary>
public static class Mood
{
    private static readonly TimeSpan Tide = TimeSpan.FromHours(7), Ripple = TimeSpan.FromMinutes(20);

    public static double Of(int goods, int port, DateTimeOffset time)
    {
        var what = goods * 1000 + port;
        return .7 * Wave(what, time.UtcTicks / (double)Tide.Ticks) + .3 * Wave(-what, time.UtcTicks / (double)Ripple.Ticks);
    }

    private static double Wave(int what, double at)
    {
        var (step, part) = ((long)Math.Floor(at), at - Math.Floor(at));
        part = part * part * (3 - 2 * part);
        return Height(what, step) * (1 - part) + Height(what, step + 1) * part;
    }

    private static double Height(int what, long step) => Chance(what, step) * 2 - 1;

    /// <summary>From 0 to 1, always the same for the same thing and step.</summary>
    public static double Chance(int what, long step)
    {
        var bits = (ulong)step * 0x9E3779B97F4A7C15 ^ (ulong)what * 0xC2B2AE3D27D4EB4F;
        bits = (bits ^ bits >> 30) * 0xBF58476D1CE4E5B9;
        bits = (bits ^ bits >> 27) * 0x94D049BB133111EB;
        return ((bits ^ bits >> 31) >> 11) * (1.0 / (1UL << 53));
    }
}
