namespace Client.ui.format;

public static class XMath
{
    /// <summary>From s to below b.</summary>
    public static int GetRandom(int s, int b) => Chance.Between(s, b);

    public static float GetRandom(float s, float b) => Chance.Between(s, b);
}
