using System.Numerics;
using Client.framework;
using Engine.scene;

namespace Tests.voyage;

public sealed partial class Voyage
{
    /// <summary>A line of the guide is on the screen.</summary>
    public bool IsSpokenTo => Core.dialog!.Object.Active;

    /// <summary>Taps what the guide's arrow shows, or anywhere if there is none.</summary>
    public Voyage FollowsTheGuide() => Core.dialog!.Pointed is { } button ? TapsAt(PixelOf(button.Object)) : TapsAt(new Vector2(960, 40));

    public static Vector2 PixelOf(SceneObject element) => Core.uiCamera.WorldToScreen(element.ToWorld(element.Rect!.Area.Center));
}
