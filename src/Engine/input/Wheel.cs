using System.Numerics;
using Engine.view;

namespace Engine.input;

/// <summary>
/// Whoever zooms the world listens to two fingers. A wheel has none, so its turn is played as a pinch of two fingers around
/// the pointer: they come down, move apart or together, and leave.
/// </summary>
internal static class Wheel
{
    private const int FirstFinger = 1001, SecondFinger = 1002;
    private const float Apart = 160, Step = 40;   // design units

    private static float distance;   // 0: no pinch under way
    private static float toGo;
    private static Vector2 around;

    public static void Turn(float steps, Vector2 at)
    {
        toGo += steps * Step;
        if (distance > 0) return;
        around = at;
        distance = Apart;
        Touches.Down(FirstFinger, at - Half);
        Touches.Down(SecondFinger, at + Half);
    }

    /// <summary>Once a frame, before the touches are read.</summary>
    public static void NextFrame()
    {
        if (distance <= 0) return;
        if (MathF.Abs(toGo) < 1)
        {
            Touches.Up(FirstFinger, around - Half);
            Touches.Up(SecondFinger, around + Half);
            distance = 0;
            return;
        }
        var step = toGo / 3;
        distance += step;
        toGo -= step;
        Touches.Move(FirstFinger, around - Half);
        Touches.Move(SecondFinger, around + Half);
    }

    public static bool IsFinger(int touch) => touch is FirstFinger or SecondFinger;

    public static void Reset() => distance = toGo = 0;

    private static Vector2 Half => new(distance / 2 * Screen.Scale, 0);
}
