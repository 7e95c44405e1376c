namespace Protocol.codes;

/// <summary>What a step of the treasure hunt brings.</summary>
public static class HuntEvent
{
    public const int None = 0, Pirates = 1, Merchant = 2, Chest = 3, Rival = 4, Rare = 5;
}

/// <summary>What has become of it.</summary>
public static class HuntStatus
{
    public const int Gone = 0, Waiting = 1, Taken = 2;
}
