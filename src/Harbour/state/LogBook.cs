using Harbour.saves;
using ProtoBuf;

namespace Harbour.state;

/// <summary>When a captain was played.</summary>
[ProtoContract, SavedAs("log book")]
public sealed class LogBook
{
    /// <summary>Unix seconds; 0: never.</summary>
    [ProtoMember(1)] public long lastPlayed;
}
