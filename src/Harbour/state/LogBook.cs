using Harbour.saves;
using ProtoBuf;

namespace Harbour.state;

/// <summary>When a captain was played.</summary>
[ProtoContract, SavedAs("log book")]
public sealed class LogBook
{
    /// <summary>Unix seconds; 0: never.</summary>
    [ProtoMember(1)] public long lastPlayed;

    /// <summary>The captain's first day, in Unix seconds. Before it, on a date that may be false, the snapshot tells an earlier one.</summary>
    [ProtoMember(2)] public long firstDay;
}
