using System.Numerics;
using Engine.frames;
using Engine.scene;
using Engine.view;

namespace Engine.input;

/// <summary>
/// People click everything twice, and others quickly again and again. Until the hand rests, it hasn't seen what else has come up there: its
/// clicks are for what the first one met, or for nobody. Each of them counts; but while the game moves on in between, such as by asking the
/// server, one in a third of a second does, where not each is meant.
/// </summary>
public static class SecondClick
{
    private const double Soon = .35;   // seconds

    private static readonly object Presses = new(), Gone = new();

    private static (object? Taker, object? Offer, bool TakesEvery) met;   // no taker: nothing
    private static Vector2 place;
    private static double time = double.NegativeInfinity;
    private static bool hasMoved;   // the game, since the last click that counted

    /// <summary>The last press came soon after another one, in the same place.</summary>
    public static bool IsSecond { get; private set; }

    /// <summary>The game moves on: it stops touches for a while, or shows the next thing on the element that was clicked.</summary>
    public static void MoveOn() => hasMoved = true;

    /// <summary>What the hand clicks for is done, though the same button would go on.</summary>
    public static void Finish() => met.Offer = Gone;

    /// <summary>Whether the hand can't have seen yet what a press there would meet.</summary>
    public static bool IsTooSoon(SceneObject? under, Vector2 at) =>
        met.Taker is not null && Follows(at) && At(under) is { Taker: not null } found && (!found.Equals(met) || hasMoved && !found.TakesEvery);

    /// <returns>False: the press is for nobody.</returns>
    internal static bool Takes(SceneObject? under, Vector2 at)
    {
        var found = At(under);
        if (IsTooSoon(under, at))
        {
            if (!found.Equals(met)) time = Clock.RealTime;
            return false;
        }
        // Whoever goes on clicking while touches are off, or before anything has come, still means what they met first.
        IsSecond = Follows(at);
        if (found.Taker is not null || !IsSecond) (met, hasMoved) = (found, false);
        (place, time) = (at, Clock.RealTime);
        return true;
    }

    // Ships pass under the hand, so all that hears only of presses is one.
    private static (object? Taker, object? Offer, bool TakesEvery) At(SceneObject? under) =>
        Pointer.Taker(under) is not { } taker ? default
        : taker.Get<IPointerClick>() is { } clicked ? (taker, clicked.Offer, clicked.TakesEveryClick) : (Presses, null, true);

    private static bool Follows(Vector2 at) => Clock.RealTime - time < Soon && Vector2.Distance(place, at) <= Pointer.Tremble * Screen.Scale;

    internal static void Reset() => (met, time) = (default, double.NegativeInfinity);
}
