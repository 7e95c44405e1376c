using protobufdata;

namespace Protocol.rules;

/// <summary>What the yards ask. The window shows and the harbour takes the same sums, down to their rounding.</summary>
public static class BuildPrice
{
    /// <summary>Each ship is built of so many older ones.</summary>
    public const int shipMaterialCount = 2;

    /// <summary>Silver for one ship of the tree.</summary>
    public static long Of(Param.Compose recipe, Param.Vip? vip) => recipe.price - (long)MathF.Ceiling(Saved(recipe, vip));

    /// <summary>The legendary yard rounds its discount the other way.</summary>
    public static long LegendaryDiscount(Param.Compose recipe, Param.Vip? vip) => (long)MathF.Floor(Saved(recipe, vip));

    /// <summary>The gold that makes up for missing silver.</summary>
    /// <param name="rate">Silver for one ingot.</param>
    public static int GoldFor(long silver, int rate)
    {
        if (rate == 0) return 0;
        var (whole, rest) = Math.DivRem(silver, rate);
        return int.CreateSaturating(whole + (rest > 0 ? 1 : 0));
    }

    private static float Saved(Param.Compose recipe, Param.Vip? vip) => (vip?.compose ?? 0) / 100f * recipe.price;
}
