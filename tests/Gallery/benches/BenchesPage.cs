using System.Numerics;
using System.Reflection;
using Client.boot;
using Engine.layouts;
using Engine.ui;
using Gallery.harbour;
using Gallery.ui;
using Harbour.ready;
using Protocol.texts;

namespace Gallery.benches;

/// <summary>The developers' scenes for trying out effects and the engine. The game never loads them.</summary>
public sealed class BenchesPage : ToolkitPage
{
    private const int InARow = 6;

    [Case]
    public void D1_1_effects()
    {
        Proxies.Init(ReadyHarbour.Snapshot(Ready.Trader));
        var canvas = NewCanvas("Canvas");
        var bench = new SceneObject("D1_1").Add(new D1_1());
        Buttons(canvas,
        [
            .. from method in typeof(D1_1).GetMethods(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly)
               where method.GetParameters().Length == 0
               select (method.Name, method.CreateDelegate<Action>(bench)),
        ]);
    }

    [Case]
    public void D1_empty()
    {
        var bench = new SceneObject("D1").Add(new D1());
        Buttons(NewCanvas("Canvas"), [.. Enumerable.Range(0, 3).Select(tab => ($"Tab {tab}", (Action)(() => bench.SelectTab(tab))))]);
    }

    [Case]
    public void D2_capture_and_fire()
    {
        var canvas = NewCanvas("Canvas");
        Layouts.BuildText("""<picture name="img" art="scene/logo" size="640 270" keeps-shape="true"/>""", canvas).Position = new Vector3(-640, -405, 0);
        for (var i = 0; i < D2.Guns; i++)
        {
            var gun = new SceneObject("开火" + i) { Position = new Vector3(-4 + 2.6f * i, .6f, 0) };
            gun.Add(new Wappar(Proxies.ani.GetAni("Prefabs/ani/开火", gun)));
        }
        new SceneObject("Cube") { Position = new Vector3(5, 0, 0) }.Add(new Sprite { Picture = Pictures.Get("btn/btn_12"), Order = 1 });
        var bench = new SceneObject("D2").Add(new D2());
        Buttons(canvas, [("开火", bench.ClickHandler), ("Cube", bench.ClickHandler2)]);
    }

    [Case]
    public void D4_image()
    {
        Layouts.BuildText("""<button name="btn0" style="main">NewImage</button>""", NewCanvas("Canvas0")).Position = new Vector3(0, -400, 0);
        NewCanvas("Canvas1");
        new SceneObject("D4").Add(new D4());
    }

    /// <summary>Below the client's own, where effects and windows appear. The client's first scene has one of that name, which gives way.</summary>
    private static SceneObject NewCanvas(string name)
    {
        Scenes.Find(name)?.Name = "loading";
        var canvas = new SceneObject(name);
        canvas.Add(new Canvas { Order = -1 });
        return canvas;
    }

    private static void Buttons(SceneObject canvas, (string Label, Action Click)[] buttons)
    {
        var rows = (buttons.Length + InARow - 1) / InARow;
        var all = Layouts.BuildText($"""
            <group size="1920 1080">
              <grid columns="{Math.Min(InARow, buttons.Length)}" gap="16" at="center" bottom="40" width="{Math.Min(InARow, buttons.Length) * 254 - 16}" height="{rows * 88 - 16}">
                {string.Concat(buttons.Select(static (it, i) => $"<button name=\"btn{i}\" style=\"plain\">{Traditional.Of(it.Label)}</button>"))}
              </grid>
            </group>
            """, canvas);
        foreach (var (i, button) in buttons.Index()) all.Find($"btn{i}")!.Get<Button>()!.Clicked = button.Click;
    }
}
