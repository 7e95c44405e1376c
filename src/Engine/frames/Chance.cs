namespace Engine.frames;

/// <summary>The one source of random numbers. A test hands in a seeded one.</summary>
public static class Chance
{
    public static Random Source { get; internal set; } = new();

    /// <summary>From low to below high.</summary>
    public static int Between(int low, int high) => high <= low ? low : Source.Next(low, high);

    public static float Between(float low, float high) => low + (high - low) * Source.NextSingle();
}
