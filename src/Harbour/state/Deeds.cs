namespace Harbour.state;

/// <summary>A new captain stands on the quay, with a boat and a little silver. Each room adds what its feature begins with.</summary>
public sealed record Created(Captain Captain) : CaptainsDeed(Captain);

/// <summary>
/// The state is about to go out as the snapshot: each room brings its share up to date, also for captains that are older than the room.
/// What is told now follows the snapshot. A client may ask for it several times in a row.
/// </summary>
public sealed record LoggingIn(Captain Captain) : CaptainsDeed(Captain);

/// <summary>The last link has closed. A program that is killed with its harbour never says so: nothing may depend on it.</summary>
public sealed record LoggedOut(Captain Captain) : CaptainsDeed(Captain);

/// <summary>
/// A program that had only lost its link is there again, and has kept what it knew. Each room tells what it may have missed and won't
/// hear of otherwise, in a way that does no harm if it hasn't. A log-in isn't one, since its snapshot tells all.
/// </summary>
public sealed record CameBack(Captain Captain) : CaptainsDeed(Captain);

/// <summary>At the end of each turn that changed the state, with the ships' values worked out: for goals such as a level or a power.</summary>
public sealed record StateChanged(Captain Captain) : CaptainsDeed(Captain);
