using messages.down;

namespace Harbour.fleet;

public sealed record Hired(Captain Captain, CaptainInfo Member) : CaptainsDeed(Captain);

public sealed record PubRefreshed(Captain Captain, int Times) : CaptainsDeed(Captain);

public sealed record Dismissed(Captain Captain, CaptainInfo Member) : CaptainsDeed(Captain);

public sealed record StarGained(Captain Captain, CaptainInfo Member) : CaptainsDeed(Captain);

/// <summary>One of the crew has given the last level back.</summary>
public sealed record Retrained(Captain Captain, CaptainInfo Member) : CaptainsDeed(Captain);

/// <summary>A skill was learnt (From is 0), raised, or given up (To is 0).</summary>
public sealed record SkillChanged(Captain Captain, CaptainInfo Member, int From, int To) : CaptainsDeed(Captain);

public sealed record QueueChanged(Captain Captain) : CaptainsDeed(Captain);

/// <summary>Pieces or captains came aboard or left.</summary>
public sealed record Refitted(Captain Captain, ShipDetail Ship) : CaptainsDeed(Captain);

/// <summary>By gold or by cards.</summary>
public sealed record ShipsTrained(Captain Captain) : CaptainsDeed(Captain);
