namespace Protocol.codes;

/// <summary>How far the day of the Caribbean's boss is.</summary>
public static class RaidPhase
{
    public const int NotBegun = 0, Running = 1, Over = 2, Coming = 3, Drawing = 4;
}
