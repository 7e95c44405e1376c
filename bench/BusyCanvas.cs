using System.Diagnostics;
using System.Numerics;
using Engine.Desktop;
using Engine.Desktop.drawing;
using Engine.device;
using Engine.frames;
using Engine.scene;
using Engine.ui;
using Engine.view;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Color = Microsoft.Xna.Framework.Color;
using Vector2 = System.Numerics.Vector2;

namespace Bench;

/// <summary>
/// A canvas as busy as the game's fullest: icons, frames and lines of text. The bare program draws as many sprites of the same
/// sizes in the same places with MonoGame's own batch.
/// </summary>
public sealed class BusyCanvas : IMeasure
{
    private const int Columns = 20, Rows = 30, IconSize = 32, LetterSize = 24, Frames = 200;
    private const string Line = "琥珀毛皮";

    public IEnumerable<Figure> Measure()
    {
        Device.Current = new DesktopDevice();
        Loop.Reset();
        Fill();
        using var game = new Game();
        var graphics = new GraphicsDeviceManager(game) { GraphicsProfile = GraphicsProfile.HiDef };
        ((IGraphicsDeviceManager)graphics).CreateDevice();
        var device = graphics.GraphicsDevice;
        using var target = new RenderTarget2D(device, Screen.Width, Screen.Height, false, SurfaceFormat.Color, DepthFormat.Depth24Stencil8);
        using var painter = new Painter(device);
        using var batch = new SpriteBatch(device);
        using var sprite = new Texture2D(device, 64, 64);
        sprite.SetData(Enumerable.Repeat(Color.White, 64 * 64).ToArray());
        device.SetRenderTarget(target);

        void Ours()
        {
            Loop.Step();
            painter.Begin(Painting.Background);
            Painting.Draw(painter);
            painter.End();
        }

        void Bare()
        {
            device.Clear(Color.Black);
            batch.Begin();
            for (var i = 0; i < Columns * Rows; i++)
            {
                var (x, y) = (i % Columns * 96, i / Columns * 36);
                batch.Draw(sprite, new Microsoft.Xna.Framework.Rectangle(x, y, IconSize, IconSize), Color.White);
                for (var letter = 0; letter < Line.Length; letter++)
                    batch.Draw(sprite, new Microsoft.Xna.Framework.Rectangle(x + letter * 16, y, LetterSize, LetterSize), Color.Gray);
            }
            batch.End();
        }

        var (ours, bare) = (double.MaxValue, double.MaxValue);
        for (var frame = 0; frame < Frames; frame++)
        {
            ours = Math.Min(ours, Time(Ours, device));
            bare = Math.Min(bare, Time(Bare, device));
        }
        yield return new Figure("frame of a busy canvas", ours, "ms", ours / bare);

        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var frame = 0; frame < Frames; frame++) Ours();
        yield return new Figure("garbage of a steady frame", (GC.GetAllocatedBytesForCurrentThread() - before) / (double)Frames, "bytes");
        device.SetRenderTarget(null);
        Loop.Reset();
    }

    private static double Time(Action frame, GraphicsDevice device)
    {
        var start = Stopwatch.GetTimestamp();
        frame();
        Finish(device);
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    /// <summary>The card works later than it is told; reading a pixel back waits for it.</summary>
    private static void Finish(GraphicsDevice device)
    {
        var target = (RenderTarget2D)device.GetRenderTargets()[0].RenderTarget;
        target.GetData(0, new Microsoft.Xna.Framework.Rectangle(0, 0, 1, 1), new Color[1], 0, 1);
    }

    private static void Fill()
    {
        new SceneObject("camera").Add(new Camera { IsInterface = true });
        var canvas = new SceneObject("canvas");
        canvas.Add<Canvas>();
        for (var i = 0; i < Columns * Rows; i++)
        {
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
