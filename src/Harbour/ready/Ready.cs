namespace Harbour.ready;

/// <summary>The captains that tests, tours, the gallery and the bench begin with, so that none of them has to play its way there.</summary>
public enum Ready
{
    /// <summary>As every player begins.</summary>
    Newcomer,

    /// <summary>Level 20, five ships.</summary>
    Trader,

    /// <summary>Level 60, the Caribbean open, something of everything in the depot.</summary>
    Veteran,
}

/// <summary>How a new captain begins. Players begin with the defaults.</summary>
/// <param name="At">The name of a port. "": the home of the camp.</param>
public sealed record Beginning(Ready Ready = Ready.Newcomer, string At = "", bool IsStaff = false, bool HasBought = true);

/// <summary>
/// A new captain has become a trader or a veteran: level, fleet, depot and story stand. Each room adds what that captain would
/// have of its feature by now.
/// </summary>
public sealed record MadeReady(Captain Captain, Ready Ready) : CaptainsDeed(Captain);
