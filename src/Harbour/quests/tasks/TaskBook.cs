using Harbour.saves;
using ProtoBuf;

namespace Harbour.quests.tasks;

/// <summary>What tasks remember of a captain beside the lists in the state.</summary>
[ProtoContract, SavedAs("tasks")]
public sealed class TaskBook
{
    /// <summary>How many ships of each type have left the yard.</summary>
    [ProtoMember(1)] public Dictionary<int, int> built = [];

    /// <summary>Voyages that were finished at least once.</summary>
    [ProtoMember(2)] public HashSet<int> voyages = [];

    /// <summary>The mark of the day whose tasks were dealt last, and what has been claimed since.</summary>
    [ProtoMember(3)] public int day;
    [ProtoMember(4)] public HashSet<int> claimedDaily = [];
    [ProtoMember(5)] public HashSet<int> claimedWanted = [];

    /// <summary>Wanted tasks that no client has been told of.</summary>
    [ProtoMember(6)] public HashSet<int> unannounced = [];

    /// <summary>When the timed gift is ripe: a mark, in milliseconds.</summary>
    [ProtoMember(7)] public long giftAt;
}
