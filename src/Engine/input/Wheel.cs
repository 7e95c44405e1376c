using System.Numerics;
using Engine.frames;
using Engine.view;

namespace Engine.input;

/// <summary>
/// Whoever zooms the world listens to two fingers. A wheel has none, so its turn is played as a pinch: one finger rests where
/// the pointer is, the other moves away from it or comes nearer.
/// </summary>
internal static class Wheel
{
    private const int FirstFinger = 1001, SecondFinger = 1002;
    private const float Apart = 160, Nearest = 40, Step = 40;   // design units
    private const float Haste = 12;   // how fast the rest of the way grows shorter

    private static float distance;   // 0: no pinch under way
    private static float toGo;
    private static Vector2 at;

    public static void Turn(float steps, Vector2 pointer)
    {
        toGo += steps * Step;
        if (distance == 0) at = pointer;
    }

    /// <summary>Once a frame, before the touches are read.</summary>
    public static void NextFrame()
    {
        if (distance == 0)
        {
            if (MathF.Abs(toGo) < 1) return;
            distance = Apart;
            Touches.Down(FirstFinger, at);
            Touches.Down(SecondFinger, Second);
        }
        // Fingers that have come together lift, and pinch again for the rest of the way.
        else if (MathF.Abs(toGo) < 1 || toGo < 0 && distance < Nearest + 1)
        {
            Touches.Up(FirstFinger, at);
            Touches.Up(SecondFinger, Second);
            distance = 0;
        }
        else
        {
            var step = MathF.Max(toGo * (1 - MathF.Exp(-Haste * Clock.RealDelta)), Nearest - distance);
            distance += step;
            toGo -= step;
            Touches.Move(SecondFinger, Second);
        }
    }

    public static bool IsFinger(int touch) => touch is FirstFinger or SecondFinger;

    public static void Reset() => distance = toGo = 0;

    private static Vector2 Second => at + new Vector2(distance * Screen.Scale, 0);
}
