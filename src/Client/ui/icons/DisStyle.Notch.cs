namespace Client.ui.icons;

/// <summary>Windows wider than 16:9 have room at their sides, and phones lose some of it to a notch.</summary>
public static partial class DisStyle
{
    private static float Aspect => (float)Screen.Width / Screen.Height;

    /// <summary>How many units the window is wider than the design. 0: it isn't.</summary>
    public static float GetNotchOffset() => MathF.Max(0, MathF.Ceiling(Screen.DesignHeight * Screen.Width / Screen.Height - Screen.DesignWidth));

    /// <summary>Moves an element at a side of the design towards the side of the window's free room.</summary>
    public static void LayoutNotch(SceneObject element, bool isLeft)
    {
        var way = MathF.Min(GetNotchOffset() / 2, ScreenSize.Notch);
        if (way > 0) element.Rect!.AnchoredPosition += new System.Numerics.Vector2(isLeft ? way : -way, 0);
    }

    /// <summary>How much wider than w:h the window is. 0: it isn't.</summary>
    public static float GetNotchScale(float w, float h) => Aspect > w / h ? Aspect / (w / h) : 0;
}
