namespace Protocol.codes;

/// <summary>The leaderboards.</summary>
public static class RankType
{
    public const int Ships = 3, Captains = 4, Battles = 5, Power = 6, Trade = 7;
}
