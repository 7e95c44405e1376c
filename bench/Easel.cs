using System.Diagnostics;
using Engine.Desktop.drawing;
using Engine.frames;
using Engine.view;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Ink = Microsoft.Xna.Framework.Color;

namespace Bench;

/// <summary>
/// Times frames of the scene that stands. The bare program draws the same pieces of pictures, and as many letters, in the same
/// places with MonoGame's own batch.
/// </summary>
internal sealed class Easel : IDisposable
{
    private const int Frames = 200, FramesToRest = 60;

    private readonly Game game = new();
    private readonly GraphicsDevice device;
    private readonly RenderTarget2D screen, dot;
    private readonly SpriteBatch batch;

    public Easel()
    {
        var graphics = new GraphicsDeviceManager(game) { GraphicsProfile = GraphicsProfile.HiDef };
        ((IGraphicsDeviceManager)graphics).CreateDevice();
        device = graphics.GraphicsDevice;
        (screen, dot) = (Target(Screen.Width, Screen.Height), Target(1, 1));
        Painter = new Painter(device);
        batch = new SpriteBatch(device);
        FillsPixels = true;

        RenderTarget2D Target(int width, int height) => new(device, width, height, false, SurfaceFormat.Color, DepthFormat.Depth24Stencil8);
    }

    /// <summary>
    /// False: the card gets every call, picture and corner, but has only one pixel to fill. What is left of a frame is the work of
    /// game and driver, also on a machine whose processor has to stand in for the card.
    /// </summary>
    public bool FillsPixels
    {
        get;
        set
        {
            device.SetRenderTarget((field = value) ? screen : dot);
            device.Viewport = new Viewport(screen.Bounds);
        }
    }

    public Painter Painter { get; }

    public void Dispose()
    {
        device.SetRenderTarget(null);
        foreach (var part in (IDisposable[])[batch, Painter, screen, dot, game]) part.Dispose();
    }

    /// <summary>As a window does after each frame. Only then does MonoGame give up the textures that were disposed.</summary>
    public void Present()
    {
        device.SetRenderTarget(null);
        device.Present();
        FillsPixels = FillsPixels;
    }

    /// <summary>Plays and draws one.</summary>
    /// <returns>Milliseconds.</returns>
    public double Frame() => Time(Ours);

    /// <param name="limit">Of the frame; of garbage there must be none. Null: it has no limit.</param>
    public IEnumerable<Figure> Compare(string scene, Limit? limit)
    {
        for (var frame = 0; frame < FramesToRest; frame++) Ours();
        Painter.Finish();
        using var pieces = new Pieces(device);
        Painting.Draw(pieces);

        var (ours, bare) = (double.MaxValue, double.MaxValue);
        for (var frame = 0; frame < Frames; frame++)
        {
            ours = Math.Min(ours, Time(Ours));
            bare = Math.Min(bare, Time(() => pieces.Draw(batch)));
        }
        yield return new Figure($"frame of {scene}", ours, "ms", ours / bare) { Limit = limit };

        var garbage = new long[Frames];
        for (var frame = 0; frame < Frames; frame++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            Ours();
            garbage[frame] = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        yield return new Figure($"garbage of a steady frame of {scene}", garbage.Order().ElementAt(Frames / 2), "bytes") { Limit = Limit.Nothing };
    }

    /// <summary>How long each frame takes, at sixty a second at most, for as long as something goes on.</summary>
    public List<double> Follow(Func<bool> goesOn)
    {
        List<double> frames = [];
        while (goesOn())
        {
            frames.Add(Time(Ours));
            Thread.Sleep(TimeSpan.FromMilliseconds(Math.Max(0, Limit.FrameOf60.Most - frames[^1])));
        }
        return frames;
    }

    private void Ours()
    {
        Loop.Step();
        Painter.Begin(Painting.Background);
        Painting.Draw(Painter);
        Painter.End();
    }

    /// <summary>The card works later than it is told; reading a pixel back waits for it.</summary>
    private double Time(Action frame)
    {
        var start = Stopwatch.GetTimestamp();
        frame();
        (FillsPixels ? screen : dot).GetData(0, new Rectangle(0, 0, 1, 1), new Ink[1], 0, 1);
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
