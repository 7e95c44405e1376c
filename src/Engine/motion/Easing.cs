namespace Engine.motion;

/// <summary>How a motion begins and ends: from 0 to 1 over a time from 0 to 1.</summary>
public static class Easing
{
    public static float Linear(float t) => t;
    public static float In(float t) => t * t;
    public static float Out(float t) => t * (2 - t);
    public static float InOut(float t) => t < .5f ? 2 * t * t : 1 - 2 * (1 - t) * (1 - t);
    public static float OutCubic(float t) => 1 - MathF.Pow(1 - t, 3);
    public static float InOutSine(float t) => (1 - MathF.Cos(MathF.PI * t)) / 2;

    /// <summary>Shoots a little past the end and comes back.</summary>
    public static float OutBack(float t)
    {
        const float past = 1.70158f;
        return 1 + (past + 1) * MathF.Pow(t - 1, 3) + past * (t - 1) * (t - 1);
    }

    public static float OutBounce(float t) => t switch
    {
        < 1 / 2.75f => 7.5625f * t * t,
        < 2 / 2.75f => 7.5625f * (t - 1.5f / 2.75f) * (t - 1.5f / 2.75f) + .75f,
        < 2.5f / 2.75f => 7.5625f * (t - 2.25f / 2.75f) * (t - 2.25f / 2.75f) + .9375f,
        _ => 7.5625f * (t - 2.625f / 2.75f) * (t - 2.625f / 2.75f) + .984375f,
    };
}
