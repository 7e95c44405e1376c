using System.Numerics;
using Engine.scene;

namespace Engine.view;

/// <summary>A picture as it is, without its colours, or in shades of its tint.</summary>
public enum Look { Plain, Grey, Blue }

/// <summary>The letters of a text. Size is in design units; outline is a width in the same, 0 for none; so is the space added after each letter.</summary>
public readonly record struct Lettering(float Size, bool Bold = false, float Outline = 0, Color OutlineColor = default, float Spacing = 0);

/// <summary>What the engine needs from whatever draws it. Places end in window pixels, from the lower left corner.</summary>
public interface IPainter
{
    /// <summary>A piece of a sheet over an area. The tints run from the area's top to its bottom.</summary>
    void Quad(Sheet sheet, in Area source, in Area target, in Matrix3x2 place, Color top, Color bottom, Look look);

    /// <summary>One line of one style, from the left end of its base line. It is rasterised at the size that it has on the window.</summary>
    void Text(string line, Vector2 start, in Lettering letters, in Matrix3x2 place, Color top, Color bottom);

    /// <summary>Only what lies in the area, and in the clips before it, is drawn until PopClip.</summary>
    void PushClip(in Area pixels);
    void PopClip();

    /// <summary>What is drawn between BeginMask and EndMask isn't seen; its shape lets through what follows, until PopMask.</summary>
    void BeginMask();
    void EndMask();
    void PopMask();
}

/// <summary>Measures letters without drawing them, so that a test sees the widths that a player sees.</summary>
public interface IRuler
{
    /// <summary>In design units, as is everything here.</summary>
    float Width(string line, in Lettering letters);

    /// <summary>From one base line to the next.</summary>
    float LineHeight(in Lettering letters);

    /// <summary>From the top of a line to its base line.</summary>
    float Ascent(in Lettering letters);
}
