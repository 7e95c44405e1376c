namespace Harbour.shipyard;

/// <summary>Ships of one type have left the yard.</summary>
public sealed record Built(Captain Captain, int Ship, int Count) : CaptainsDeed(Captain);

/// <summary>Successfully or not. Strength is what the piece has now.</summary>
public sealed record Strengthened(Captain Captain, int Strength) : CaptainsDeed(Captain);
