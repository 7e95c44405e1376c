namespace Tables.rules;

/// <summary>What money is worth along the ladder of levels. Prices and awards are told as a share of it, so they keep pace.</summary>
public static class Purse
{
    /// <summary>Silver that a shipyard takes for a new ship at a level: 24,000 at 10, 1.1 million at 30, 6.6 million at 50.</summary>
    public static double Ship(int level) => Math.Max(1500, 7.5 * Math.Pow(level, 3.5));

    /// <summary>A share of a ship's price, in a number that is easy to read.</summary>
    public static int Silver(int level, double share) => Round(Ship(level) * share);

    /// <summary>Gold for a thing of a quality.</summary>
    public static int Gold(int quality) => quality switch { <= 1 => 1, 2 => 2, 3 => 5, 4 => 15, 5 => 50, 6 => 150, _ => 500 };

    /// <summary>Two leading digits, the rest zeros.</summary>
    public static int Round(double amount)
    {
        var step = Math.Pow(10, Math.Max(0, Math.Floor(Math.Log10(Math.Max(1, amount))) - 1));
        return (int)(Math.Round(amount / step) * step);
    }
}
