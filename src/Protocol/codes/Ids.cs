namespace Protocol.codes;

// The rows of tables that rules speak of by name.

public static class PortId
{
    public const int EuropeToCaribbean = 41;    // the crossing, and the one back
    public const int CaribbeanToEurope = 42;
    public const int Havana = 43;
    public const int PortRoyal = 44;
    public const int Bridgetown = 53;           // where the crossing ends
}

public static class ShipId
{
    public const int Boat = 1;                  // what every captain begins with
    public const int Dutchman = 21;
    public const int Dragon = 29;
}

public static class ItemId
{
    public const int ChallengeToken = 1646;     // pays for a challenge in the tournament
}
