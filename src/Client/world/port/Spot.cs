using System.Numerics;

namespace Client.world.port;

/// <summary>
/// Keeps a button on its place in the town's picture, which grows with the window, and inside the window when the place itself
/// is cut off.
/// </summary>
public sealed class Spot : Behaviour
{
    private const float Margin = 24;

    private Vector2 rest;

    /// <summary>The place in the picture, from its upper left corner.</summary>
    public Vector2 At { get; set; }

    /// <summary>Half the size of all that stands there.</summary>
    public Vector2 Reach { get; set; } = new(100, 32);

    protected override void OnAwake()
    {
        rest = Object.Rect!.AnchoredPosition;
        Screen.Resized += Fit;
        Fit();
    }

    protected override void OnDestroyed() => Screen.Resized -= Fit;

    private void Fit()
    {
        var window = new Vector2(Screen.Width, Screen.Height) / Screen.Scale;
        var grown = MathF.Max(window.X / Screen.DesignWidth, window.Y / Screen.DesignHeight);
        var place = new Vector2(At.X - Screen.DesignWidth / 2, Screen.DesignHeight / 2 - At.Y);
        var room = Vector2.Max(default, window / 2 - Reach - new Vector2(Margin));
        Object.Rect!.AnchoredPosition = rest + Vector2.Clamp(place * grown, -room, room);
    }
}
