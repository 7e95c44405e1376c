using Harbour.saves;
using ProtoBuf;

namespace Harbour.battle.ranking;

/// <summary>A realm's ranking match.</summary>
[ProtoContract, SavedAs("ranking match")]
internal sealed class RankTable
{
    /// <summary>Mariners' numbers, from rank 1 on.</summary>
    [ProtoMember(1, IsPacked = true)] public List<int> order = [];

    /// <summary>The last fight for rank 1.</summary>
    [ProtoMember(2, IsRequired = true)] public down.Fsa peak = new();
}

/// <summary>A player's part in it. Whether the award waits stands in the snapshot.</summary>
[ProtoContract, SavedAs("ranking match standing")]
internal sealed class RankingStanding
{
    /// <summary>When the next challenge is free: a mark.</summary>
    [ProtoMember(1)] public long restsUntil;

    /// <summary>The newest first.</summary>
    [ProtoMember(2)] public List<down.Fsa> records = [];

    /// <summary>At the last midnight. 0: not ranked then.</summary>
    [ProtoMember(3)] public int lastRank;
    [ProtoMember(4)] public int lastLevel;
}
