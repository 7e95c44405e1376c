using ProtoBuf;

namespace Harbour.state;

/// <summary>When a captain was played.</summary>
[ProtoContract]
public sealed class LogBook
{
    /// <summary>Unix seconds; 0: never.</summary>
    [ProtoMember(1)] public long lastPlayed;
}
