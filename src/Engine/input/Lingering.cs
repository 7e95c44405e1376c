using System.Numerics;
using Engine.frames;
using Engine.scene;
using Engine.view;

namespace Engine.input;

/// <summary>The pointer lingers on an element: somebody asks what it is.</summary>
public interface IPointerLinger
{
    void LingerBegin(PointerEvent e);
    void LingerEnd(PointerEvent e);
}

/// <summary>A finger lingers where it is held, and a mouse where it has come to rest.</summary>
public static class Lingering
{
    private const double Rest = .4;   // seconds

    private static Vector2 halt;
    private static double haltTime = double.PositiveInfinity;   // infinite: the mouse hasn't moved on since it rested or was used

    /// <summary>Null: the pointer lingers on nothing that listens.</summary>
    public static SceneObject? On { get; private set; }

    /// <param name="isHeld">A finger lies there that may still click.</param>
    /// <param name="isUsed">A finger or the wheel does something.</param>
    internal static void NextFrame(SceneObject? under, Vector2 at, bool isHeld, bool isUsed)
    {
        var before = On;
        On = isHeld ? Pointer.Listener<IPointerLinger>(under) : isUsed ? null : Rested(under, at);
        if (isUsed) (halt, haltTime) = (at, double.PositiveInfinity);
        if (On == before) return;
        var e = new PointerEvent(at, default, isHeld);
        if (before is not null) Pointer.TellOnly<IPointerLinger>(before, static (it, x) => it.LingerEnd(x), e);
        if (On is not null) Pointer.TellOnly<IPointerLinger>(On, static (it, x) => it.LingerBegin(x), e);
    }

    /// <summary>Each halt counts once, so nothing opens when things move below a mouse that lies still.</summary>
    private static SceneObject? Rested(SceneObject? under, Vector2 at)
    {
        if (Vector2.Distance(at, halt) > Pointer.Tremble * Screen.Scale) (halt, haltTime) = (at, Clock.RealTime);
        if (Clock.RealTime - haltTime < Rest) return On is not null && Pointer.IsBelow(under, On) ? On : null;
        haltTime = double.PositiveInfinity;
        return Pointer.Listener<IPointerLinger>(under);
    }

    internal static void Reset() => (On, haltTime) = (null, double.PositiveInfinity);
}
