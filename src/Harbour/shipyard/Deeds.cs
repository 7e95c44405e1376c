namespace Harbour.shipyard;

/// <summary>Ships of one type have left the yard.</summary>
public sealed record Built(Captain Captain, int Ship, int Count) : CaptainsDeed(Captain);

/// <summary>Successfully or not.</summary>
public sealed record Strengthened(Captain Captain) : CaptainsDeed(Captain);
