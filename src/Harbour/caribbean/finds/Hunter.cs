using Harbour.saves;
using ProtoBuf;

namespace Harbour.caribbean.finds;

/// <summary>What is remembered of a captain's treasure hunts.</summary>
[ProtoContract, SavedAs("treasure hunt")]
public sealed class Hunter
{
    /// <summary>Of the day's own steps. Beaten rivals give some back, so it may be below 0.</summary>
    [ProtoMember(1)] public int stepsUsed;

    [ProtoMember(2)] public Dictionary<int, Trail> trails = [];

    public Trail In(int port) => trails.TryGetValue(port, out var trail) ? trail : trails[port] = new Trail();
}

/// <summary>The hunt in one port.</summary>
[ProtoContract]
public sealed class Trail
{
    [ProtoMember(1)] public int stepsToday;
    [ProtoMember(2)] public int chests;

    /// <summary>What the last step has brought, in the fields in which the client gets it.</summary>
    [ProtoMember(3, IsRequired = true)] public down.XunbaoUI met = new();
}
