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

    /// <summary>
    /// While an answer is on its way, the clock stops here: impatient hands click on, since there is nothing new to be seen yet.
    /// The rest is for a look at what has come.
    /// </summary>
    private const float Unseen = .25f;

    private static SceneObject? met;   // null: nothing
    private static bool hasMadeWay;    // what it stood for then
    private static Vector2 place;
    private static float rest;         // since the last press

    /// <summary>The last press came soon after another one, in the same place.</summary>
    public static bool IsSecond { get; private set; }

    /// <summary>What the second click is on has made way while it was down.</summary>
    internal static bool HasMissed => IsSecond && hasMadeWay;

    /// <summary>
    /// What this element, or one below it, stood for has made way for something else: the next question, the row that moves up. Whoever has
    /// clicked there hasn't seen that yet, so the rest of their quick clicks is for nobody. Where a click met nothing, what lies there now has
    /// come up since.
    /// </summary>
    public static void Spare(SceneObject changed) =>
        hasMadeWay |= met is null ? Pointer.AllAt(place).Any(it => Pointer.IsBelow(it, changed)) : Pointer.IsBelow(met, changed);

    /// <summary>Whether a press on this element would be for nobody.</summary>
    public static bool IsAstray(SceneObject? under, Vector2 at) =>
        (met is not null || hasMadeWay) && (Pointer.Taker(under) == met ? hasMadeWay && rest < Soon : Follows(at));

    internal static void NextFrame()
    {
        if (!TouchBlocks.All || rest < Unseen) rest += Math.Min(Clock.RealDelta, LongestFrame);
    }

    /// <returns>False: the press is for nobody.</returns>
    internal static bool Takes(SceneObject? under, Vector2 at)
    {
        var isAstray = IsAstray(under, at);
        if (!isAstray) (met, hasMadeWay) = (Pointer.Taker(under), false);
        IsSecond = Follows(at);
        (place, rest) = (at, 0);
        return !isAstray;
    }

    private static bool Follows(Vector2 at) => rest < Soon && Vector2.Distance(place, at) <= Pointer.Tremble * Screen.Scale;

    internal static void Reset() => (met, rest) = (null, float.PositiveInfinity);
}
