namespace Protocol;

/// <summary>Single numbers that the game's windows and its rules must agree on.</summary>
public static class Rules
{
    public const int LongestRoleName = 10;      // letters
    public const int ShortestPassword = 5;
    public const int FreeTreasures = 3;         // places for treasures that need no VIP level
    public const int VipWelcomeSilver = 5000;
    public const int WarDaysBack = 7;           // how long the trade war's results can be read
    public const int OwnLane = 300;             // where the player's own fleet sails in a passage
    public const int DebugSpeed = 500;          // of the player's fleet, for who tests the sea
    public const int SecondsToPlunder = 15;     // in which the winner of a battle chooses
    public const int Unranked = -1;
    public const int Podium = 3;                // the places of a ranking that get more than a row
    public const int BossIsAway = -1;           // in place of where it is in the passage
    public const int TakesPart = 1;             // in the hunt for the Caribbean's boss: everybody there does
}
