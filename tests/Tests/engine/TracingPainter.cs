using System.Numerics;
using Engine.scene;
using Engine.view;

namespace Tests.engine;

/// <summary>Writes down what it is asked to draw.</summary>
public sealed class TracingPainter : IPainter
{
    public readonly List<string> Texts = [];
    public readonly List<float> Sizes = [];
    public readonly List<(Sheet Sheet, Area Source, Area Target)> Quads = [];

    public void Quad(Sheet sheet, in Area source, in Area target, in Matrix3x2 place, Color top, Color bottom, Look look) =>
        Quads.Add((sheet, source, target.Around(place)));

    public void Text(string line, Vector2 start, in Lettering letters, in Matrix3x2 place, Color top, Color bottom)
    {
        Texts.Add($"{line} #{(int)(top.R * 255):X2}{(int)(top.G * 255):X2}{(int)(top.B * 255):X2} {letters.Size}{(letters.Bold ? " bold" : "")}");
        Sizes.Add(letters.Size);
    }

    public void PushClip(in Area pixels) { }
    public void PopClip() { }
    public void BeginMask() { }
    public void EndMask() { }
    public void PopMask() { }
}
