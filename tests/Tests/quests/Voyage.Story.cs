using System.Numerics;
using Client.boot.guide;
using Client.framework;
using Engine.scene;

namespace Tests.voyage;

public sealed partial class Voyage
{
    /// <summary>A line of the guide is on the screen.</summary>
    public bool IsSpokenTo => Core.dialog!.Object.Active;

    /// <summary>The button that the guide's arrow shows. Null: none.</summary>
    public static DialogBtn? Pointed => Core.dialog!.Object is { Active: true } guide ? guide.Get<DialogBlocker>()!.currBtn : null;

    /// <summary>Taps what the guide's arrow shows, or the words if there is none. Who taps sooner hasn't read them.</summary>
    public Voyage FollowsTheGuide() => Plays(Moment).TapsAt(PixelOf(Pointed?.Object ?? Core.dialog!.Find("intro")!));

    public static Vector2 PixelOf(SceneObject element) => Core.uiCamera.WorldToScreen(element.ToWorld(element.Rect!.Area.Center));
}
