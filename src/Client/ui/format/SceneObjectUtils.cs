using System.Numerics;
using Engine.device;

namespace Client.ui.format;

/// <summary>Small questions about places, colours and children.</summary>
public static class SceneObjectUtils
{
    public static Vector2 Clone(float x, float y) => new(x, y);
    public static Vector3 Clone(float x, float y, float z) => new(x, y, z);
    public static Vector2 Offset(Vector2 position, float x, float y) => position + new Vector2(x, y);
    public static Vector3 Offset(Vector3 position, float x, float y, float z = 0) => position + new Vector3(x, y, z);

    public static bool IsVisibleFrom(Sprite renderer, Camera camera) =>
        renderer.Bounds.Around(renderer.Object.WorldMatrix).Touches(camera.View);

    /// <summary>"#RRGGBB".</summary>
    public static Color GetColor(string text) => Color.Parse(text);

    /// <summary>Null: there is no such child, or it is something else. With a log line, for children that a layout must have.</summary>
    public static T? GetChild<T>(SceneObject node, string path, bool mustBe = false) where T : Behaviour
    {
        var child = node.Find(path);
        if (child is null && mustBe) EngineLog.Error("找不到" + path);
        return child?.Get<T>();
    }
}
