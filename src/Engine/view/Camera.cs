using System.Numerics;
using Engine.scene;

namespace Engine.view;

/// <summary>Looks at the world from its object's place. The scene's camera draws the world, the interface's one the canvases.</summary>
public sealed class Camera : Behaviour
{
    /// <summary>At this size a unit of the world is 100 design units.</summary>
    public const float DesignSize = Screen.DesignHeight / 2 / Screen.UnitsPerWorldUnit;

    /// <summary>Null: no scene has one now.</summary>
    public static Camera? World { get; private set; }

    /// <summary>Null: before the interface is there.</summary>
    public static Camera? Interface { get; private set; }

    /// <summary>Set before the object is active: this camera shows the canvases.</summary>
    public bool IsInterface { get; set; }

    /// <summary>Half the height, in world units, of what a 16:9 window shows.</summary>
    public float OrthographicSize { get; set; } = DesignSize;

    public Color ClearColor { get; set; } = Color.Black;

    /// <summary>Pixels of a world unit.</summary>
    public float Zoom => Screen.Scale * Screen.UnitsPerWorldUnit * DesignSize / OrthographicSize;

    public Matrix3x2 ToPixels
    {
        get
        {
            var at = Object.WorldMatrix.Translation;
            var zoom = Zoom;
            return new Matrix3x2(zoom, 0, 0, zoom, Screen.Width / 2f - at.X * zoom, Screen.Height / 2f - at.Y * zoom);
        }
    }

    public Vector2 WorldToScreen(Vector2 world) => Vector2.Transform(world, ToPixels);

    public Vector2 ScreenToWorld(Vector2 pixels)
    {
        Matrix3x2.Invert(ToPixels, out var back);
        return Vector2.Transform(pixels, back);
    }

    /// <summary>What it sees of the world now.</summary>
    public Area View
    {
        get
        {
            var at = Object.WorldMatrix.Translation;
            var (wide, high) = (Screen.Width / Zoom, Screen.Height / Zoom);
            return new Area(at.X - wide / 2, at.Y - high / 2, wide, high);
        }
    }

    protected override void OnEnabled()
    {
        if (IsInterface) Interface = this;
        else World = this;
    }

    protected override void OnDisabled()
    {
        if (Interface == this) Interface = null;
        if (World == this) World = null;
    }
}
