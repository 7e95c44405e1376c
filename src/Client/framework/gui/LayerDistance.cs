namespace Client.framework.gui;

/// <summary>How near a window is: the smaller, the nearer. Closing a window closes those of its layer and all nearer ones.</summary>
public enum LayerDistance
{
    /// <summary>The window of a module.</summary>
    Lv1 = 3,

    /// <summary>Opened over a module's window.</summary>
    Lv2 = 2,

    /// <summary>Opened over those.</summary>
    Lv3 = 1,

    Lv10 = 0,

    /// <summary>Questions that stand above everything.</summary>
    Lv11 = -1,
}
