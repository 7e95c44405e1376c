namespace Engine.view;

/// <summary>The window's inside. Everything is laid out for 1920 × 1080 and scaled to what the player has.</summary>
public static class Screen
{
    public const float DesignWidth = 1920, DesignHeight = 1080;

    /// <summary>Design units in a unit of the world.</summary>
    public const float UnitsPerWorldUnit = 100;

    public static int Width { get; private set; } = 1920;
    public static int Height { get; private set; } = 1080;

    /// <summary>Pixels of a design unit.</summary>
    public static float Scale { get; private set; } = 1;

    /// <summary>
    /// Some pictures of the last frame are still being read. Whoever covers a new scene waits until it can be seen whole. Never
    /// without a window.
    /// </summary>
    public static bool AwaitsPictures { get; set; }

    /// <summary>
    /// Somebody covers what isn't whole yet, so frames are shown as they are. Otherwise the window rather keeps the last whole
    /// one for a moment.
    /// </summary>
    public static bool IsCovered { get; set; }

    /// <summary>Window sizes, for whoever must know more than their own rectangle.</summary>
    public static event Action? Resized;

    public static void Resize(int width, int height)
    {
        if (width < 1 || height < 1 || (width, height) == (Width, Height)) return;
        (Width, Height) = (width, height);
        Scale = MathF.Min(width / DesignWidth, height / DesignHeight);
        Canvas.FitAll();
        Resized?.Invoke();
    }

    internal static void Reset()
    {
        Resized = null;
        AwaitsPictures = IsCovered = false;
        Resize((int)DesignWidth, (int)DesignHeight);
    }
}
