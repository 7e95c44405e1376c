using System.Numerics;
using Engine.scene;

namespace Engine.view;

/// <summary>An interface element that is seen. One to an object.</summary>
public abstract class Graphic : Behaviour
{
    public Color Tint { get; set; } = Color.White;
    public Look Look { get; set; }

    /// <summary>Takes touches; a picture that doesn't lets them through to what lies below.</summary>
    public bool HitTarget { get; set; } = true;

    /// <summary>Takes touches even when neither it nor anything above it listens, as a window's ground does.</summary>
    public bool IsSolid { get; set; } = true;

    public Area Area => Object.Rect?.Area ?? default;

    /// <summary>Whether a point in the object's own units belongs to it.</summary>
    public virtual bool Hit(Vector2 local) => Area.Contains(local);

    public abstract void Draw(in Brush brush);
}

/// <summary>Fades everything below it, and may let touches through.</summary>
public sealed class FadeGroup : Behaviour
{
    public float Opacity { get; set; } = 1;
    public bool TakesTouches { get; set; } = true;
}

/// <summary>Shows of what lies below it only what lies in its area or, with a shape, under its own picture.</summary>
public sealed class Mask : Behaviour
{
    /// <summary>The object's own picture is the hole, and isn't drawn itself.</summary>
    public bool ByShape { get; set; }
}

/// <summary>What a graphic draws itself with: the painter, the way from its own units to the window, and the fading above it.</summary>
public readonly ref struct Brush(IPainter painter, Matrix3x2 place, float opacity)
{
    public IPainter Painter { get; } = painter;
    public Matrix3x2 Place { get; } = place;
    public float Opacity { get; } = opacity;

    public void Picture(Picture picture, in Area target, Color tint, Look look = Look.Plain) =>
        Painter.Quad(picture.Sheet, picture.Source, target, Place, tint.Fade(Opacity), tint.Fade(Opacity), look);

    public void Text(string line, Vector2 start, in Lettering letters, Color top, Color bottom) =>
        Painter.Text(line, start, letters, Place, top.Fade(Opacity), bottom.Fade(Opacity));
}
