using Harbour.saves;
using messages.down;
using ProtoBuf;

namespace Harbour.folk;

/// <summary>What one of the folk has aboard since a battle changed it. Before that, it follows from the realm's seed.</summary>
[ProtoContract]
public sealed class Lading
{
    /// <summary>By ship. One that isn't here is empty.</summary>
    [ProtoMember(1)] public Dictionary<int, Cargo> cargo = [];
    [ProtoMember(2)] public List<Booty> treasure = [];
}

[ProtoContract, SavedAs("ladings of the folk")]
internal sealed class Ladings
{
    [ProtoMember(1)] public Dictionary<int, Lading> byNumber = [];
}
