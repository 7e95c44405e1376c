using System.Numerics;

namespace Client.framework.gui;

public static class ScreenSize
{
    /// <summary>What every layout is drawn for.</summary>
    public static readonly Vector2 Resolution = new(Screen.DesignWidth, Screen.DesignHeight);

    /// <summary>The most that layouts give up at a side to a screen's notch.</summary>
    public const float Notch = 150;
}
