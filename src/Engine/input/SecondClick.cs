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

    private static object? met;        // null: nothing
    private static Vector2 place;
    private static double time = double.NegativeInfinity;

    /// <summary>The last press came soon after another one, in the same place.</summary>
    public static bool IsSecond { get; private set; }

    /// <summary>For whoever shows another thing on the element that was clicked.</summary>
    public static void Skip() => met = Gone;

    /// <summary>Whether a press there is a second click that meets something else than the first one did.</summary>
    public static bool IsAstray(SceneObject? under, Vector2 at) =>
        met is not null && Follows(at) && Pointer.Taker(under) is { } taker && taker != met;

    internal static void Note(SceneObject? under, Vector2 at)
    {
        var taker = Pointer.Taker(under);
        // Whoever goes on clicking while touches are off, or before anything has come, still means what they met first.
        IsSecond = Follows(at);
        if (taker is not null || !IsSecond) met = taker;
        (place, time) = (at, Clock.RealTime);
    }

    private static bool Follows(Vector2 at) => Clock.RealTime - time < Soon && Vector2.Distance(place, at) <= Pointer.Tremble * Screen.Scale;

    internal static void Reset() => (met, time) = (null, double.NegativeInfinity);
}
