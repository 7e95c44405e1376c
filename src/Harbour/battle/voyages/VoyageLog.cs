using Harbour.saves;
using ProtoBuf;

namespace Harbour.battle.voyages;

/// <summary>What a captain has done in the dungeon voyages.</summary>
[ProtoContract, SavedAs("voyage log")]
public sealed class VoyageLog
{
    [ProtoMember(1)] public Dictionary<int, VoyageRecord> voyages = [];

    /// <summary>The figures of the last voyage, without its booty.</summary>
    [ProtoMember(2, IsRequired = true)] public down.TreasureEnd last = new();

    /// <summary>How many of each item went into the hold in this settlement, and so may be given back.</summary>
    [ProtoMember(3)] public Dictionary<int, int> picked = [];

    /// <summary>To be read only.</summary>
    public static VoyageRecord Seen(Captain captain, int voyage) => captain.Peek<VoyageLog>()?.voyages.GetValueOrDefault(voyage) ?? new();

    public static VoyageRecord Open(Captain captain, int voyage)
    {
        var voyages = captain.Keeps<VoyageLog>().voyages;
        return voyages.TryGetValue(voyage, out var record) ? record : voyages[voyage] = new();
    }
}

[ProtoContract]
public sealed class VoyageRecord
{
    [ProtoMember(1)] public bool wasEntered;

    /// <summary>Perfect voyages in a row: now, and at best.</summary>
    [ProtoMember(2)] public int run;
    [ProtoMember(3)] public int longestRun;

    /// <summary>Free entries used today.</summary>
    [ProtoMember(4)] public int freeToday;
}
