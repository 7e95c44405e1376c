namespace Harbour.world.passage;

/// <summary>
/// A client's scene of the passage stands, and the fleet starts: what is told now follows the scene's data. It is told again when
/// the same crossing goes on after a log-in.
/// </summary>
public sealed record PassageShown(Captain Captain, int Place, int Dir, int Speed) : CaptainsDeed(Captain);

/// <summary>The fleet sails on after a fight.</summary>
public sealed record SailedOn(Captain Captain, int Place) : CaptainsDeed(Captain);
