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
