namespace Tables.rules;

/// <summary>What money is worth along the ladder of levels. Prices and awards are told in voyages, so they keep pace.</summary>
public static class Purse
{
    /// <summary>Silver that a good voyage earns: 7,500 at level 10, 64,000 at 30, 180,000 at 50. ./test career writes down what it really is.</summary>
    public static double Voyage(int level) => 500 + 70 * level * level;

    /// <summary>The silver of so many voyages, in a number that is easy to read.</summary>
    public static int Silver(int level, double voyages) => Round(Voyage(level) * voyages);

    /// <summary>
    /// An award in so many voyages. Who is young has cheap goods and small holds, and hardly ever makes a good voyage:
    /// told in full, awards would bring more than trade.
    /// </summary>
    public static int Award(int level, double voyages) => Silver(level, voyages * Math.Clamp(level / 40.0, .3, 1));

    /// <summary>Gold for a thing of a quality.</summary>
    public static int Gold(int quality) => Protocol.shop.Pricing.Gold(quality);

    /// <summary>Two leading digits, the rest zeros.</summary>
    public static int Round(double amount)
    {
        var step = Math.Pow(10, Math.Max(0, Math.Floor(Math.Log10(Math.Max(1, amount))) - 1));
        return (int)(Math.Round(amount / step) * step);
    }
}
