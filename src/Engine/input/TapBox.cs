using System.Numerics;
using Engine.scene;
using Engine.view;

namespace Engine.input;

/// <summary>
/// Makes a thing in the world touchable: its object hears of the pointer like an element of the interface. The interface covers
/// it, and of several boxes under a finger only the nearest is touched.
/// </summary>
public sealed class TapBox : Behaviour
{
    private static readonly List<TapBox> All = [];

    /// <summary>Around the object, in its own units. Null: as large as its sprite.</summary>
    public Vector2? Size { get; set; }

    protected override void OnEnabled() => All.Add(this);
    protected override void OnDisabled() => All.Remove(this);

    /// <summary>Null: only water.</summary>
    internal static SceneObject? At(Vector2 pixels)
    {
        if (All.Count == 0 || Camera.World is not { } camera) return null;
        var world = camera.ScreenToWorld(pixels);
        TapBox? nearest = null;
        foreach (var box in All)
            if (box.Area.Contains(box.Object.ToLocal(world)) && (nearest is null || box.Nearness.CompareTo(nearest.Nearness) >= 0)) nearest = box;
        return nearest?.Object;
    }

    private Area Area => Size is { } size ? new Area(-size.X / 2, -size.Y / 2, size.X, size.Y) : Object.Get<Sprite>()?.Bounds ?? default;

    /// <summary>As the sprites are drawn.</summary>
    private (int Layer, int Order) Nearness => Object.Get<Sprite>() is { } sprite ? (sprite.Layer, sprite.Order) : default;
}
