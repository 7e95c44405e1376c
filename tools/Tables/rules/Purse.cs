namespace Tables.rules;

/// <summary>What money is worth along the ladder of levels. Prices and awards are told in voyages, so they keep pace.</summary>
public static class Purse
{
    /// <summary>Silver that a good voyage earns: 10,000 at level 10, 150,000 at 30, 530,000 at 50. tools/Simulation prints what it really is.</summary>
    public static double Voyage(int level) => 500 + 30 * Math.Pow(level, 2.5);

    /// <summary>The silver of so many voyages, in a number that is easy to read.</summary>
    public static int Silver(int level, double voyages) => Round(Voyage(level) * voyages);

    /// <summary>Gold for a thing of a quality.</summary>
    public static int Gold(int quality) => Protocol.shop.Pricing.Gold(quality);

    /// <summary>Two leading digits, the rest zeros.</summary>
    public static int Round(double amount)
    {
        var step = Math.Pow(10, Math.Max(0, Math.Floor(Math.Log10(Math.Max(1, amount))) - 1));
        return (int)(Math.Round(amount / step) * step);
    }
}
