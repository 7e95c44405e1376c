using System.Numerics;
using Engine.frames;
using Engine.scene;
using Engine.view;

namespace Engine.input;

/// <summary>
/// People click everything twice, and others quickly again and again. Until the hand rests, it hasn't seen what else has come up there: its
/// clicks are for what the first one met, or for nobody. Each of them counts; but if the game moves on in between, such as by asking the
/// server, one in a third of a second does, where not each is meant.
/// </summary>
public static class SecondClick
{
    private const double Soon = .35;   // seconds

    private static (SceneObject? Taker, object? Offer) met;   // by the first press
    private static Vector2 place;
    private static double pressed, heard;   // when the last press came, and the last one that counted
    private static bool hasMovedOn;         // the game, since that one

    /// <summary>The last press came soon after another one, in the same place.</summary>
    public static bool IsSecond { get; private set; }

    /// <summary>The game moves on: it stops touches for a while, or shows the next thing on the element that was clicked.</summary>
    public static void MoveOn() => hasMovedOn = true;

    /// <summary>What the hand clicks for is done, though the same button would go on.</summary>
    public static void Finish() => met.Offer = new object();

    /// <summary>Whether the hand can't have seen yet what a press there would meet.</summary>
    public static bool IsTooSoon(Vector2 at) => Follows(at) && (!At(at).Equals(met) || hasMovedOn && Clock.RealTime - heard < Soon && !MeansEach);

    /// <param name="under">Null: nothing, or touches are off.</param>
    /// <returns>False: the press is for nobody.</returns>
    internal static bool Takes(SceneObject? under, Vector2 at)
    {
        var isTooSoon = IsTooSoon(at);
        IsSecond = Follows(at);
        if (!IsSecond) met = At(at);
        (place, pressed) = (at, Clock.RealTime);
        if (!isTooSoon && under is not null) (heard, hasMovedOn) = (pressed, false);
        return !isTooSoon;
    }

    /// <summary>Where each click is meant, one that came while touches were off counts when they are back, however far away the server is.</summary>
    internal static bool HasMissed(SceneObject? under, Vector2 at)
    {
        if (pressed == heard || under is null || !Follows(at) || !At(at).Equals(met) || !MeansEach) return false;
        heard = pressed;
        return true;
    }

    private static bool MeansEach => met.Taker?.Get<IPointerClick>() is { TakesEveryClick: true };

    /// <summary>What lies there, though touches may be off.</summary>
    private static (SceneObject? Taker, object? Offer) At(Vector2 at)
    {
        var taker = Pointer.Taker(Pointer.AllAt(at).FirstOrDefault() ?? TapBox.At(at));
        return (taker, taker?.Get<IPointerClick>()?.Offer);
    }

    private static bool Follows(Vector2 at) => Clock.RealTime - pressed < Soon && Vector2.Distance(place, at) <= Pointer.Tremble * Screen.Scale;

    internal static void Reset() => pressed = heard = double.NegativeInfinity;
}
