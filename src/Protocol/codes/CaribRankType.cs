namespace Protocol.codes;

/// <summary>The Caribbean's rankings. Today is that day's profit.</summary>
public static class CaribRankType
{
    public const int Power = 6, Wealth = 7, Today = 8;
}
