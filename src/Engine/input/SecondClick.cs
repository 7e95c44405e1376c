using System.Numerics;
using Engine.frames;
using Engine.scene;
using Engine.view;

namespace Engine.input;

/// <summary>
/// People click everything twice, and the first click may have brought up something else by then. Until the hand rests or moves on,
/// its clicks are for what the first one met, or for nobody.
/// </summary>
public static class SecondClick
{
    private const float Soon = .35f;   // seconds

    /// <summary>A frame that took longer counts no more: while a new screen is built, nobody can see it.</summary>
    private const float LongestFrame = .1f;

    private static SceneObject? met;   // null: nothing
    private static Vector2 place;
    private static float rest;         // since the last press

    /// <summary>The last press came soon after another one, in the same place.</summary>
    public static bool IsSecond { get; private set; }

    /// <summary>A window has come up. It may be the one that was clicked, and ask the next question with the same buttons.</summary>
    public static void Cover(SceneObject window) => met = window;

    /// <summary>Whether a press on this element would be for nobody.</summary>
    public static bool IsAstray(SceneObject? under, Vector2 at) => met is not null && Follows(at) && Pointer.Taker(under) != met;

    internal static void NextFrame() => rest += Math.Min(Clock.RealDelta, LongestFrame);

    /// <returns>False: the press is for nobody.</returns>
    internal static bool Takes(SceneObject? under, Vector2 at)
    {
        var isAstray = IsAstray(under, at);
        if (!isAstray) met = Pointer.Taker(under);
        IsSecond = Follows(at);
        (place, rest) = (at, 0);
        return !isAstray;
    }

    private static bool Follows(Vector2 at) => rest < Soon && Vector2.Distance(place, at) <= Pointer.Tremble * Screen.Scale;

    internal static void Reset() => (met, rest) = (null, float.PositiveInfinity);
}
