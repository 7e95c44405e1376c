using protobufdata;

namespace Harbour.fleet;

public sealed record Hired(Captain Captain) : CaptainsDeed(Captain);

public sealed record PubRefreshed(Captain Captain) : CaptainsDeed(Captain)
{
    /// <summary>Who sits there now: templates.</summary>
    public IReadOnlyList<Param.Commando> Offer { get; init; } = [];
}

/// <summary>One of the crew has learnt a skill from a book.</summary>
public sealed record Studied(Captain Captain, down.CaptainInfo Member, int Skill) : CaptainsDeed(Captain);
