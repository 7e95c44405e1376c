namespace Protocol.codes;

/// <summary>Of yesterday's award in the ranking match. Anything else: there is none.</summary>
public static class DareAwardStatus
{
    public const int Waits = 1, Claimed = 2;
}

/// <summary>The leaderboards.</summary>
public static class RankType
{
    public const int Ships = 3, Captains = 4, Battles = 5, Power = 6, Trade = 7;
}
