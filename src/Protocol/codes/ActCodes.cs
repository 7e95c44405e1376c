namespace Protocol.codes;

/// <summary>The kinds of activities. The week has the first three; a new server's 11 is no voyage, but an award for logging in.</summary>
public static class ActType
{
    public const int Boss = 1, Trade = 3, Voyage = 11;
    public const int FirstLogin = 11, Login = 12;
    public const int TopupDay = 13, CostDay = 14, TopupMulti = 15, CostMulti = 16;
    public const int RankByMatch = 17, RankByCaptain = 18, RankByProfit = 19;
    public const int Starfish = 20, WantedBoss = 21, Welfare = 22, Collection = 23, LostTreasure = 24, CostRebate = 25, TopupRebate = 26;
}

public static class ActStatus
{
    public const int Coming = 0, Open = 1, Ended = 2;
}
