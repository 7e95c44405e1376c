using System.Numerics;
using Client.boot.guide;
using Client.framework;
using Client.framework.gui;
using Engine.scene;

namespace Tests.voyage;

public sealed partial class Voyage
{
    /// <summary>A line of the guide is on the screen.</summary>
    public bool IsSpokenTo => Core.dialog!.Object.Active;

    /// <summary>Taps what the guide's arrow shows, or the words if there is none. Who taps sooner hasn't read them.</summary>
    public Voyage FollowsTheGuide() => Plays(Moment).TapsAt(PixelOf(Core.dialog!.Pointed?.Object ?? Core.dialog.Find("intro")!));

    /// <summary>The button of that number in the front window, or outside all of them if none is open. Null: it can't be seen.</summary>
    public static DialogBtn? Guided(int btnId) =>
        Scenes.Roots.SelectMany(static root => root.GetBelow<DialogBtn>()).FirstOrDefault(button => button.btnId == btnId && button.IsSeen && button.Window == Panel.Front);

    public static Vector2 PixelOf(SceneObject element) => Core.uiCamera.WorldToScreen(element.ToWorld(element.Rect!.Area.Center));
}
