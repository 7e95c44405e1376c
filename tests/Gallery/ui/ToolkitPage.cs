using System.Numerics;
using Client.boot;
using Client.boot.res;
using Client.data;
using Client.framework;
using Engine.input;
using Engine.layouts;
using Gallery.framework;

namespace Gallery.ui;

/// <summary>Ground for widgets of the client: the game's tables are loaded, and parts of a layout lie on the window canvas.</summary>
public abstract class ToolkitPage : ClientPage
{
    public override void Prepare(TimeProvider? time)
    {
        base.Prepare(time);
        Proxies.res.abItems = [.. File.ReadAllLines(Path.Combine(AbItem.PATH_STREAMING, "reslist.bytes")).Select(static line => new AbItem(line, isStreaming: true))];
        new DataProxy().ProcessData();
    }

    protected static SceneObject Build(string layout) => Layouts.BuildText(layout, Core.uiCanvas.gameObject);

    /// <summary>A finger that comes down in the middle of an element and stays there, once the window has its size.</summary>
    protected static void Rest(SceneObject element) => Core.CallLater(() =>
        Touches.Down(Touches.Mouse, Vector2.Transform(Vector2.Transform(element.Rect!.Area.Center, element.WorldMatrix), Core.uiCamera.ToPixels)));
}
