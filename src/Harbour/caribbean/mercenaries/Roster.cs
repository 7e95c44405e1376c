using Harbour.saves;
using ProtoBuf;

namespace Harbour.caribbean.mercenaries;

/// <summary>Whom a player has hired, and in which order the teams fight.</summary>
[ProtoContract, SavedAs("hired teams")]
internal sealed class Roster
{
    [ProtoMember(1)] public List<Hiring> hired = [];

    /// <summary>Ids by slot, 0 for an empty one. Empty: nobody was ever hired or moved.</summary>
    [ProtoMember(2)] public List<int> order = [];

    /// <summary>How many have been hired so far. No id is given twice.</summary>
    [ProtoMember(3)] public int hirings;

    /// <summary>The power that the client was told for this visit, and works out the bounds of the own fee from.</summary>
    [ProtoMember(4)] public int power;
}

[ProtoContract]
internal sealed class Hiring
{
    /// <summary>As it stood when it was hired.</summary>
    [ProtoMember(1, IsRequired = true)] public down.YuanyangTeam team = new();

    /// <summary>A mark.</summary>
    [ProtoMember(2)] public long until;

    /// <summary>The captain whose likeness it is. 0: a company.</summary>
    [ProtoMember(3)] public int number;
}

/// <summary>A captain as a mercenary. The folk are on offer without being listed here.</summary>
[ProtoContract, SavedAs("offer as a mercenary")]
internal sealed class Offer
{
    [ProtoMember(1)] public bool isListed;
    [ProtoMember(2)] public int fee;

    /// <summary>A captain's number. 0: not hired.</summary>
    [ProtoMember(3)] public int hirer;

    /// <summary>The end of the last term, also of one that was cut short: a mark.</summary>
    [ProtoMember(4)] public long until;

    /// <summary>Counts the offers, so that one of the folk doesn't come for one that was withdrawn.</summary>
    [ProtoMember(5)] public int serial;
}

/// <summary>Captains by their numbers.</summary>
[ProtoContract, SavedAs("end of a mercenary's term")]
public sealed class TermEnds
{
    [ProtoMember(1)] public int hirer;
    [ProtoMember(2)] public int hireling;   // 0: a company
    [ProtoMember(3)] public int team;       // 0: one of the folk has hired
}

[ProtoContract, SavedAs("the folk hire a player")]
public sealed class FolkHire
{
    [ProtoMember(1)] public int hireling;
    [ProtoMember(2)] public int serial;
}
