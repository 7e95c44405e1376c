using Harbour.saves;
using ProtoBuf;

namespace Harbour.boot;

/// <summary>What a captain's record says of the account behind it.</summary>
[ProtoContract, SavedAs("owner")]
public sealed class Owner
{
    /// <summary>Until the account is bound.</summary>
    [ProtoMember(1)] public bool isGuest;
}

/// <summary>A guest has given the account a name and a password.</summary>
public sealed record AccountBound(Captain Captain) : CaptainsDeed(Captain);
