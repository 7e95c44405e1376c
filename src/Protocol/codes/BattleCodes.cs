namespace Protocol.codes;

/// <summary>How a battle ended for the one who is told.</summary>
public static class Verdict
{
    public const int Won = 1, Drawn = 0, Lost = -1;
}

/// <summary>How a shot went: the effect of an act.</summary>
public static class ShotEffect
{
    public const int Hit = 0, Critical = 1, Miss = 2;
}

/// <summary>How a throw of the treasure fishers went.</summary>
public static class FishingThrow
{
    public const int Hit = 1, Missed = -1;
}

/// <summary>The places of a fleet in battle.</summary>
public static class Formation
{
    public const int Slots = 5;

    /// <summary>Small fleets keep to the middle.</summary>
    public static int SlotOf(int i, int count) => count switch { 1 => 2, 2 => 1 + 2 * i, 3 => 1 + i, _ => i };
}
