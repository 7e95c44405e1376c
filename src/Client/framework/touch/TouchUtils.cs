using System.Numerics;
using Engine.input;
using Pointer = Engine.input.Pointer;

namespace Client.framework.touch;

/// <summary>
/// Touches on the interface: on while nobody holds them. Who switches them off names themselves, and switches nobody else's back on.
/// </summary>
public static class TouchUtils
{
    private const string Anyone = "touch switch";
    private const string Timed = "timed touch block ";
    private static int timedBlocks;

    public static bool isInteractive => !TouchBlocks.Any;

    public static void SetInteractive(bool bl, string holder = Anyone)
    {
        if (bl) TouchBlocks.Release(holder);
        else TouchBlocks.Hold(holder);
    }

    public static void EnableInteractive() => SetInteractive(true);

    /// <summary>Off now, and back on after so many seconds of game time.</summary>
    public static void DisableInteractiveInTime(float time)
    {
        var holder = Timed + ++timedBlocks;
        TouchBlocks.Hold(holder);
        Core.delay.SetTimeOut(() => TouchBlocks.Release(holder), time);
    }

    /// <summary>True too while touches are off, so that nothing behind the interface takes them instead.</summary>
    public static bool IsPointerOverUIObject() => !isInteractive || Pointer.AllAt(Touches.PointerPosition).Count > 0;

    public static bool IsPointerOverUIObject(MyCanvas canvas, Vector2 screenPosition)
    {
        if (!isInteractive) return true;
        foreach (var hit in Pointer.AllAt(screenPosition))
            if (hit.GetAbove<Canvas>() == canvas.canvas) return true;
        return false;
    }
}
