namespace Harbour.assets;

/// <summary>Players, VIP levels, ships and crew rise alike: points count within the level, and each rise takes off what it asks.</summary>
public static class Levels
{
    /// <param name="asks">The points that lead to a level from the one below.</param>
    /// <returns>At the top no points are kept.</returns>
    public static (int Level, int Points) Climb(int level, long points, int top, Func<int, int> asks)
    {
        while (level < top && points >= asks(level + 1)) points -= asks(++level);
        return (level, level < top ? (int)points : 0);
    }

    /// <summary>The points that lead to the top. 0: it is reached.</summary>
    public static long Missing(int level, long points, int top, Func<int, int> asks)
    {
        var missing = -points;
        while (level < top) missing += asks(++level);
        return Math.Max(0, missing);
    }
}
