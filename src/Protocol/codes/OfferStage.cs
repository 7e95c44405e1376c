namespace Protocol.codes;

/// <summary>How far the first-charge gift is, and the VIP gift of the second day.</summary>
public static class OfferStage
{
    public const int NotYet = 0, Claimable = 2, Claimed = 3;
}

/// <summary>How far any other award is: a day's, a letter's, an activity's.</summary>
public static class AwardStage
{
    public const int NotYet = 0, Due = 1, Claimed = 2;
}

/// <summary>The shop's tabs that are more than a shelf.</summary>
public static class ShopTabId
{
    public const int Random = 99, Pearl = 98, Starfish = 97, Glory = 3;

    /// <summary>The cards that draw the two changing tabs anew.</summary>
    public const int RandomCard = 1755, PearlCard = 1756;

    public static bool IsChanging(int tab) => tab is Random or Pearl;
}

/// <summary>Of a pack in the shop.</summary>
public static class PackStatus
{
    public const int OnSale = 0, Bought = 1;
}
