using System.Numerics;
using Engine.scene;
using Engine.view;

namespace Tests.engine;

/// <summary>Lets the engine draw, and only notes what the pictures lie on.</summary>
internal sealed class NoPainter : IPainter
{
    public HashSet<Sheet> Sheets { get; } = [];

    public void Quad(Sheet sheet, in Area source, in Area target, in Matrix3x2 place, Color top, Color bottom, Look look) => Sheets.Add(sheet);
    public void Text(string line, Vector2 start, in Lettering letters, in Matrix3x2 place, Color top, Color bottom) { }
    public void PushClip(in Area pixels) { }
    public void PopClip() { }
    public void BeginMask() { }
    public void EndMask() { }
    public void PopMask() { }
}
