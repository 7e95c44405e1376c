using System.Numerics;

namespace Client.framework.touch;

/// <summary>Places on the window as parts of its size, so that a gesture means the same on every screen.</summary>
public static class ScreenCoords
{
    public static Vector2 GetGenScreenPos(Vector2 pixels) => pixels / Size;
    public static Vector2 GetScreenPosFromGen(Vector2 relative) => relative * Size;
    public static float GetGenScreenDis(Vector2 p1, Vector2 p2) => Vector2.Distance(GetGenScreenPos(p1), GetGenScreenPos(p2));

    private static Vector2 Size => new(Screen.Width, Screen.Height);
}
