namespace Protocol.codes;

// The small families of codes that the wire, the static tables and both sides' rules share.
// What players read for them lies with the client, in Client/state/CodeNames.cs.

public static class CampType
{
    public const int CAMP_N = 1;        // northern Europe
    public const int CAMP_W = 2;        // western Europe
    public const int CAMP_CARIB = 3;
}

public static class GoodsType
{
    /// <summary>Treasures that no market unlocks, only the governors of the Caribbean.</summary>
    public static bool NeedsGovernor(int goods) => goods is >= 61 and <= 64;
}

/// <summary>Where a player is.</summary>
public static class ZoneType
{
    public const int ZONE_TYPE_CITY = 1;
    public const int ZONE_TYPE_SEA = 2;
    public const int ZONE_TYPE_ROAD = 3;            // in a passage
    public const int ZONE_TYPE_FUBTN = 4;           // on a dungeon voyage
    public const int ZONE_TYPE_FORCE_FIGHT = 5;
    public const int ZONE_TYPE_YY = 11;             // on the Caribbean's open water
}

/// <summary>What a place on the map is: the column is_entry of the table city.</summary>
public static class CityEntry
{
    public const int CITY = 1;
    public const int ROAD = 3;          // the entrance of a passage
    public const int FUBEN = 4;         // the entrance of a dungeon
    public const int CARIB = 11;        // the crossing to the Caribbean
    public const int BIG_SEA_Z = 12;
    public const int BIG_SEA_I = 14;
}

public static class CurrencyType
{
    public const int TYPE_MONEY = 1;        // silver
    public const int TYPE_FEIQIAN = 2;      // gold that was a gift
    public const int TYPE_TONGBAO = 3;      // gold
    public const int TYPE_SHELL = 4;
    public const int TYPE_PEARL = 5;
    public const int TYPE_STARFISH = 6;
    public const int TYPE_VIPEXP = 7;
    public const int TYPE_HONOR = 8;        // trade experience
    public const int TYPE_FBITEM = 9;       // a ticket to a dungeon
    public const int TYPE_GLORY = 10;
}

/// <summary>White, green, blue, purple, orange, gold and red.</summary>
public static class QualityType
{
    public const int QUALITY1 = 1, QUALITY2 = 2, QUALITY3 = 3, QUALITY4 = 4, QUALITY5 = 5, QUALITY6 = 6, QUALITY7 = 7;
}

/// <summary>The grade of a captain. There is no 2.</summary>
public static class CapacityType
{
    public const int NORMAL = 0, MASTER = 1, LEGEND = 3, LEGEND_TRUE = 4, EPIC = 5;

    /// <summary>The grade after the next step up.</summary>
    public static int GetNext(int type) => type switch { NORMAL => LEGEND, LEGEND => LEGEND_TRUE, _ => EPIC };
}

public static class SexType
{
    public const int MALE = 1, FEMALE = 2;
}

/// <summary>The field foo of fleets and teams.</summary>
public static class FooType
{
    public const int TYPE_NPC = 1;      // the computer's
}

/// <summary>What a fleet in view is busy with: its field type. 0 is sailing.</summary>
public static class AOIType
{
    public const int TYPE_FIGHT = 3, TYPE_WATCH = 11, TYPE_DIAOBAO = 13;
}

/// <summary>Whether a fleet in battle may call for help, calls, or has come to help: its field sos.</summary>
public static class SosType
{
    public const int CANNOT = 0, CAN = 1, SOSING = 2, HELPING = 3;
}

/// <summary>The field isWendrake of players and fleets.</summary>
public static class WendrakeType
{
    public const int WENDRAKE = 1;      // the first on the server to build every kind of ship
    public const int BOSS = 64;
    public const int BOSS_WITH_SHIPS = 65;
    public const int WORLD_BOSS = 67;

    public static bool IsWendrake(int flags) => flags == WENDRAKE;
    public static bool IsBoss(int flags) => flags != (BOSS | WENDRAKE) && (flags & BOSS) != 0;
}

/// <summary>How many times faster than life a battle is played back.</summary>
public static class TimeScale
{
    public const int normal = 1, soon = 2, fast = 4;
}
