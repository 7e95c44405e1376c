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

    /// <summary>Touches the middle of an element as a finger does, and waits until the game has answered.</summary>
    protected void Tap(SceneObject element)
    {
        var canvas = element.GetAbove<Canvas>()!;
        TapAt(Vector2.Transform(Vector2.Transform(element.Rect!.Area.Center, element.WorldMatrix), canvas.Camera!.ToPixels));
    }

    protected void TapAt(Vector2 pixels)
    {
        Touches.Down(Touches.Mouse, pixels);
        Touches.Up(Touches.Mouse, pixels);
        Play(.2);
    }

    protected void Press(Key key)
    {
        Keys.Down(key);
        Keys.Up(key);
        Play(.2);
    }
}
