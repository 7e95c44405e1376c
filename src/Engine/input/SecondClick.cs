using System.Numerics;
using Engine.frames;
using Engine.scene;
using Engine.view;

namespace Engine.input;

/// <summary>
/// People click everything twice, and the first click may have brought up something else by then. The second one is for what the
/// first one met, or for nobody.
/// </summary>
public static class SecondClick
{
    private const double Soon = .35;   // seconds

    private static readonly object Gone = new();

    private static (object? Taker, object? Offer) met;   // no taker: nothing
    private static Vector2 place;
    private static double time = double.NegativeInfinity;

    /// <summary>The last press came soon after another one, in the same place.</summary>
    public static bool IsSecond { get; private set; }

    /// <summary>For whoever shows another thing on the element that was clicked.</summary>
    public static void Skip() => met = (Gone, null);

    /// <summary>What was clicked for is done, and whoever goes on clicking there doesn't mean it again. Quick hands may be elsewhere by now.</summary>
    public static void Finish(IPointerClick clicked)
    {
        if (met.Taker is SceneObject taker && taker.Get<IPointerClick>() == clicked) met.Offer = Gone;
    }

    /// <summary>Whether a press there is a second click that meets something else than the first one did.</summary>
    public static bool IsAstray(SceneObject? under, Vector2 at) =>
        met.Taker is not null && Follows(at) && At(under) is { Taker: not null } found && !found.Equals(met);

    /// <returns>False: the press is for nobody.</returns>
    internal static bool Takes(SceneObject? under, Vector2 at)
    {
        var found = At(under);
        if (IsAstray(under, at))
        {
            // Quick hands don't see at once that there is nothing more of what they click for, or another button in its place.
            if (met.Offer is not null) time = Clock.RealTime;
            return false;
        }
        // Whoever goes on clicking while touches are off, or before anything has come, still means what they met first.
        IsSecond = Follows(at);
        if (found.Taker is not null || !IsSecond) met = found;
        (place, time) = (at, Clock.RealTime);
        return true;
    }

    private static (object? Taker, object? Offer) At(SceneObject? under)
    {
        var taker = Pointer.Taker(under);
        return (taker, taker?.Get<IPointerClick>()?.Offer);
    }

    private static bool Follows(Vector2 at) => Clock.RealTime - time < Soon && Vector2.Distance(place, at) <= Pointer.Tremble * Screen.Scale;

    internal static void Reset() => (met, time) = (default, double.NegativeInfinity);
}
