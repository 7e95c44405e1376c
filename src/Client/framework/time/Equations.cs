namespace Client.framework.time;

public static class Equations
{
    /// <summary>Where a move from b by c over the duration d stands at the time t.</summary>
    public static float easeInOutSine(float t, float b, float c, float d) =>
        (float)(-c / 2.0 * (Math.Cos(Math.PI * t / d) - 1) + b);
}
