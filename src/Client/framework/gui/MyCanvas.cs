using System.Numerics;

namespace Client.framework.gui;

/// <summary>One of the two canvases that last as long as the game.</summary>
public sealed class MyCanvas(SceneObject gameObject)
{
    public SceneObject gameObject { get; } = gameObject;
    public Canvas canvas { get; } = gameObject.GetOrAdd<Canvas>();

    /// <summary>The largest 16:9 area in the middle of the window, in pixels. The player may resize the window at any time.</summary>
    public Area size1080P => Get1080PSacleSize();

    public Area Get1080PSacleSize() => Get1080PSacleSize(Screen.Width, Screen.Height);

    internal static Area Get1080PSacleSize(float width, float height)
    {
        var scale = MathF.Min(width / ScreenSize.Resolution.X, height / ScreenSize.Resolution.Y);
        var size = ScreenSize.Resolution * scale;
        return new Area((width - size.X) / 2, (height - size.Y) / 2, size.X, size.Y);
    }

    /// <summary>Where on the window an area lies that hangs on a point of the interface.</summary>
    public static Area Get1080PSacleSize(Vector3 position, Area rect)
    {
        var anchor = Core.uiCamera.WorldToScreen(new Vector2(position.X, position.Y));
        return new Area(anchor.X + rect.X * Screen.Scale, anchor.Y + rect.Y * Screen.Scale, rect.Width * Screen.Scale, rect.Height * Screen.Scale);
    }

    /// <summary>The point of the canvas under a place in the world, as the interface's camera sees both.</summary>
    public Vector3 WorldToUIPoint(Vector3 worldPosition)
    {
        var pixels = Core.uiCamera.WorldToScreen(new Vector2(worldPosition.X, worldPosition.Y));
        return new Vector3(canvas.FromScreen(pixels), 0);
    }
}
