using Harbour.saves;
using ProtoBuf;

namespace Harbour.world.passage;

/// <summary>What is saved of a captain's way through the passage or along a voyage. It counts while the zone is one of the two.</summary>
[ProtoContract, SavedAs("crossing")]
public sealed class Crossing
{
    /// <summary>Opponents' ids lie above those of all fleets, since a client names both in the same requests.</summary>
    public const int FirstOpponent = 1_000_001;

    [ProtoMember(1, IsRequired = true)] public Leg leg = new(0, 0, 0, 0);

    /// <summary>The end of the route that the fleet makes for.</summary>
    [ProtoMember(2)] public int goal;

    /// <summary>Those that are left, in the order in which they are met.</summary>
    [ProtoMember(3)] public List<Waylayer> opponents = [];

    /// <summary>Where the fleet comes out.</summary>
    [ProtoMember(4, IsRequired = true)] public down.Zone exit = new();

    /// <summary>The client has reached the end before the harbour's clock, and waits.</summary>
    [ProtoMember(5)] public bool awaitsArrival;

    [ProtoMember(6)] public int lostFights;
    [ProtoMember(7)] public int wonFights;

    /// <summary>To be read only. Null: the captain is on no route.</summary>
    public static Crossing? Of(Captain captain) => IsInPassage(captain) || IsOnVoyage(captain) ? captain.Peek<Crossing>() : null;

    public static bool IsInPassage(Captain captain) => captain.Seen.zone?.type == ZoneType.ZONE_TYPE_ROAD;
    public static bool IsOnVoyage(Captain captain) => captain.Seen.zone?.type == ZoneType.ZONE_TYPE_FUBTN;
}

/// <summary>An opponent who waits at a place of a route.</summary>
[ProtoContract]
public sealed class Waylayer
{
    [ProtoMember(1)] public int id;

    /// <summary>A row of the table "name".</summary>
    [ProtoMember(2)] public int name;

    [ProtoMember(3)] public int x;
    [ProtoMember(4)] public int ships;
    [ProtoMember(5)] public int power;

    /// <summary>What a victory brings.</summary>
    [ProtoMember(6)] public List<down.Booty> drops = [];
}
