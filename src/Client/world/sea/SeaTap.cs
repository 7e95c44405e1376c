using System.Numerics;
using Engine.input;

namespace Client.world.sea;

/// <summary>Things at sea that can be pressed. Of all that lie under a finger only the one on top is, and the interface before them.</summary>
public static class SeaTap
{
    /// <param name="size">Around the thing, in its own units.</param>
    /// <param name="layer">For a thing that has no sprite to tell how near it is.</param>
    public static void Give(SceneObject thing, Vector2 size, int layer, Action? pressed)
    {
        if (thing.Get<Sprite>() is null) thing.Add(new Sprite { Layer = layer });
        thing.Add(new TapBox { Size = size });
        thing.Add(new Btn2D { mouseDown = pressed });
        // Its letters and plates would count as interface, over which the wheel doesn't zoom.
        foreach (var graphic in thing.GetBelow<Graphic>()) graphic.HitTarget = false;
    }
}
