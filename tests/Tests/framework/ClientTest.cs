using System.Numerics;
using Client.framework;
using Engine.input;
using Engine.scene;
using Engine.ui;
using Engine.view;
using Gallery.framework;
using Tests.engine;

namespace Tests.framework;

/// <summary>Begins with the client's first scene and its core, before any log-in.</summary>
public abstract class ClientTest : EngineTest
{
    protected ClientTest() => ClientPage.Begin(Time);

    /// <summary>What the player sees of a text on the window canvas; null: there is no such element, or it is covered.</summary>
    protected static string? Reads(string path) =>
        Core.uiCanvas.gameObject.Find(path) is { ActiveInTree: true } it ? it.Get<Text>()?.Value : null;

    /// <summary>Touches the middle of an element as a finger does, and waits until the next tap isn't the second click of this one.</summary>
    protected void Tap(SceneObject element) => TapAt(PixelOf(element));

    protected void TapAt(Vector2 pixels)
    {
        Touch(pixels);
        Play(.4);
    }

    protected static void Touch(Vector2 pixels)
    {
        Touches.Down(Touches.Mouse, pixels);
        Touches.Up(Touches.Mouse, pixels);
    }

    protected static Vector2 PixelOf(SceneObject element) =>
        Vector2.Transform(Vector2.Transform(element.Rect!.Area.Center, element.WorldMatrix), element.GetAbove<Canvas>()!.Camera!.ToPixels);

    protected void Press(Key key)
    {
        Keys.Down(key);
        Keys.Up(key);
        Play(.2);
    }
}
