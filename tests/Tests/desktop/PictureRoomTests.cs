using System.Numerics;
using Engine.Desktop;
using Engine.Desktop.drawing;
using Engine.scene;
using Engine.view;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Tests.engine;
using Color = Engine.view.Color;

namespace Tests.desktop;

/// <summary>More pictures than there is room for, one after the other, on a real device.</summary>
public sealed class PictureRoomTests : EngineTest
{
    private const int Width = 600, Height = 500, Many = 120;   // 144 MB

    private readonly int[] reads = new int[Many];

    [Fact]
    public void A_picture_that_was_let_go_is_whole_in_the_frame_that_shows_it_again()
    {
        using var screen = VirtualScreen.Start(320, 180);
        screen.Enter();
        using var game = new Game();
        var graphics = new GraphicsDeviceManager(game) { GraphicsProfile = GraphicsProfile.HiDef };
        ((IGraphicsDeviceManager)graphics).CreateDevice();
        using var painter = new Painter(graphics.GraphicsDevice);
        using var target = new RenderTarget2D(graphics.GraphicsDevice, 2, 1, false, SurfaceFormat.Color, DepthFormat.Depth24Stencil8);
        graphics.GraphicsDevice.SetRenderTarget(target);
        var sheets = Enumerable.Range(0, Many).Select(Sheet).ToArray();
        const int always = 0, awaited = 1, first = 2;

        Pictures.Foresee([sheets[awaited]]);
        for (var i = first; i < Many; i++) Assert.Equal((always, i), Show(always, i));

        Assert.InRange(painter.TextureBytes, 1, 110_000_000);
        Assert.Equal((always, first), Show(always, first));
        Assert.Equal((awaited, first), Show(awaited, first));
        Assert.Equal((1, 1, 2), (reads[always], reads[awaited], reads[first]));
        graphics.GraphicsDevice.SetRenderTarget(null);

        // What is seen where the left picture and the right one belong.
        (int, int) Show(int left, int right)
        {
            Play(.1);
            painter.Paint(it =>
            {
                Quad(it, sheets[left], 0);
                Quad(it, sheets[right], 1);
            });
            var seen = new Microsoft.Xna.Framework.Color[2];
            target.GetData(seen);
            return (seen[0].R, seen[1].R);
        }
    }

    private static void Quad(IPainter painter, Sheet sheet, float x) =>
        painter.Quad(sheet, new Area(0, 0, Width, Height), new Area(x, 0, 1, 1), Matrix3x2.Identity, Color.White, Color.White, Look.Plain);

    /// <summary>As red as its number.</summary>
    private Sheet Sheet(int number) => new($"sheet {number}", Width, Height, _ =>
    {
        reads[number]++;
        var pixels = new byte[Width * Height * 4];
        for (var i = 0; i < pixels.Length; i += 4) (pixels[i], pixels[i + 3]) = ((byte)number, 255);
        return pixels;
    }) { Prepare = static () => { } };
}
