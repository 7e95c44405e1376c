namespace Harbour.world.passage;

/// <summary>
/// A client's scene of the passage stands, and the fleet starts: what is told now follows the scene's data. It is told again when
/// the same crossing goes on after a log-in.
/// </summary>
public sealed record PassageShown(Captain Captain) : CaptainsDeed(Captain);

/// <summary>The fleet sails on after a fight.</summary>
public sealed record SailedOn(Captain Captain) : CaptainsDeed(Captain);
