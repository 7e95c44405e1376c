namespace Protocol.codes;

/// <summary>How far a port of the Caribbean has come. Pirates hold a besieged one, and can be attacked there.</summary>
public static class ColonyStatus
{
    public const int Wild = 0, Besieged = 1, Founded = 2;
}
