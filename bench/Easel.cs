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
    private const double FrameOf60 = 1000 / 60.0;

    private const int Frames = 200, FramesToRest = 60;

    private readonly Game game = new();
    private readonly GraphicsDevice device;
    private readonly RenderTarget2D target;
    private readonly Painter painter;
    private readonly SpriteBatch batch;

    public Easel()
    {
        var graphics = new GraphicsDeviceManager(game) { GraphicsProfile = GraphicsProfile.HiDef };
        ((IGraphicsDeviceManager)graphics).CreateDevice();
        device = graphics.GraphicsDevice;
        target = new RenderTarget2D(device, Screen.Width, Screen.Height, false, SurfaceFormat.Color, DepthFormat.Depth24Stencil8);
        painter = new Painter(device);
        batch = new SpriteBatch(device);
        device.SetRenderTarget(target);
    }

    public void Dispose()
    {
        device.SetRenderTarget(null);
        batch.Dispose();
        painter.Dispose();
        target.Dispose();
        game.Dispose();
    }

    public IEnumerable<Figure> Compare(string scene)
    {
        for (var frame = 0; frame < FramesToRest; frame++) Ours();
        painter.Finish();
        using var pieces = new Pieces(device);
        Painting.Draw(pieces);

        var (ours, bare) = (double.MaxValue, double.MaxValue);
        for (var frame = 0; frame < Frames; frame++)
        {
            ours = Math.Min(ours, Time(Ours));
            bare = Math.Min(bare, Time(() => pieces.Draw(batch)));
        }
        yield return new Figure($"frame of {scene}", ours, "ms", ours / bare);

        var garbage = new long[Frames];
        for (var frame = 0; frame < Frames; frame++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            Ours();
            garbage[frame] = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        yield return new Figure($"garbage of a steady frame of {scene}", garbage.Order().ElementAt(Frames / 2), "bytes");
    }

    /// <summary>How long each frame takes, at sixty a second at most, for as long as something goes on.</summary>
    public List<double> Follow(Func<bool> goesOn)
    {
        List<double> frames = [];
        while (goesOn())
        {
            frames.Add(Time(Ours));
            Thread.Sleep(TimeSpan.FromMilliseconds(Math.Max(0, FrameOf60 - frames[^1])));
        }
        return frames;
    }

    private void Ours()
    {
        Loop.Step();
        painter.Begin(Painting.Background);
        Painting.Draw(painter);
        painter.End();
    }

    /// <summary>The card works later than it is told; reading a pixel back waits for it.</summary>
    private double Time(Action frame)
    {
        var start = Stopwatch.GetTimestamp();
        frame();
        target.GetData(0, new Rectangle(0, 0, 1, 1), new Ink[1], 0, 1);
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
