/*
 * Lays 600 icons and 600 lines of text over one canvas and has Easel time its frames beside a bare
 * program's. Fill must run before Compare, which steps and draws whatever scene stands by then.
 */
using System.Numerics;
using Engine.Desktop;
using Engine.device;
using Engine.frames;
using Engine.scene;
using Engine.ui;
using Engine.view;

namespace Bench;

/// <summary>A canvas as busy as the game's fullest: icons and lines of text.</summary>
public sealed class BusyCanvas : IMeasure
{
    private const int Columns = 20, Rows = 30, IconSize = 32, LetterSize = 24;
    private const string Line = "琥珀毛皮";

    public IEnumerable<Figure> Measure()
    {
        Device.Current = new DesktopDevice();
        Loop.Reset();
        Fill();
        using var easel = new Easel();
        // Null frees only the frame's time of a limit; Compare still wants no garbage.
        foreach (var figure in easel.Compare("a busy canvas", limit: null)) yield return figure;
        Loop.Reset();
    }

    private static void Fill()
    {
        new SceneObject("camera").Add(new Camera { IsInterface = true });
        var canvas = new SceneObject("canvas");
        canvas.Add<Canvas>();
        for (var i = 0; i < Columns * Rows; i++)
        {
            // The grid is centred on the origin: i = 0 lands at (-912, 522), and i = 599, column
            // 19 of row 29, at (912, -522). Steps of 96 by 36 thus cover 1920 × 1080.
            var at = new Vector2(i % Columns * 96 - 960 + 48, 540 - i / Columns * 36 - 18);
            Place("icon", canvas, at, IconSize).Add(new Image { Picture = Pictures.White });
            Place("text", canvas, at, 96).Add(new Text { Value = Line, Size = LetterSize });
        }
    }

    private static SceneObject Place(string name, SceneObject canvas, Vector2 at, float width)
    {
        var it = new SceneObject(name, canvas);
        it.MakeRect().Size = new Vector2(width, IconSize);
        it.Rect!.AnchoredPosition = at;
        return it;
    }
}
