using System.Numerics;
using Engine.Desktop;
using Engine.Desktop.drawing;
using Engine.scene;
using Engine.view;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Tests.engine;
using Color = Engine.view.Color;
using Ink = Microsoft.Xna.Framework.Color;

namespace Tests.desktop;

/// <summary>Packed pictures lie in blocks that only the graphics card reads: this draws them on a real device.</summary>
public sealed class BlockTests : EngineTest
{
    [Fact]
    public void Pictures_with_and_without_clear_parts_show_their_colours_and_lose_them()
    {
        using var screen = VirtualScreen.Start(320, 180);
        screen.Enter();
        using var game = new Game();
        var graphics = new GraphicsDeviceManager(game) { GraphicsProfile = GraphicsProfile.HiDef };
        ((IGraphicsDeviceManager)graphics).CreateDevice();
        using var painter = new Painter(graphics.GraphicsDevice);
        using var target = new RenderTarget2D(graphics.GraphicsDevice, 64, 64, false, SurfaceFormat.Color, DepthFormat.Depth24Stencil8);
        graphics.GraphicsDevice.SetRenderTarget(target);

        var (button, sea) = (Pictures.Get("kit/button-main"), Pictures.Get("scene/fight_calm"));
        Assert.Equal((16, 8), (button.Sheet.BlockBytes, sea.Sheet.BlockBytes));
        Assert.True(Seen(button, Look.Plain) is { R: > 120, B: < 90 });       // vermilion
        Assert.True(Seen(sea, Look.Plain) is var blue && blue.B > blue.R + 30);
        Assert.All([Seen(button, Look.Grey), Seen(sea, Look.Grey)], static grey =>
        {
            Assert.InRange(grey.G, 40, 200);
            Assert.InRange(Math.Abs(grey.R - grey.G) + Math.Abs(grey.B - grey.G), 0, 6);
        });
        // A card that can't read blocks gets the same picture without them.
        Assert.All([button, sea], picture =>
        {
            var plain = new Sheet("plain", picture.Sheet.Width, picture.Sheet.Height, level => Pixels.Unpack(picture.Sheet.Level(level).Span, picture.Sheet.BlockBytes, picture.Sheet.Width, picture.Sheet.Height));
            var (packed, unpacked) = (Seen(picture, Look.Plain), Seen(picture with { Sheet = plain }, Look.Plain));
            Assert.InRange(Math.Abs(packed.R - unpacked.R) + Math.Abs(packed.G - unpacked.G) + Math.Abs(packed.B - unpacked.B), 0, 6);
        });
        // As long as a ground fills the window it also lies there unpacked, and nobody sees when that begins.
        var ground = sea with { Sheet = new Sheet("ground", sea.Sheet.Width, sea.Sheet.Height, sea.Sheet.Level) { BlockBytes = 8, IsSolid = true } };
        Drawn(ground);
        painter.Finish();
        var (before, ofPacked) = (Drawn(ground), painter.TextureBytes);
        painter.Finish();
        Assert.All(Drawn(ground).Zip(before), static pixel => Assert.InRange(Math.Abs(pixel.First.G - pixel.Second.G), 0, 1));
        Assert.InRange(painter.TextureBytes - ofPacked, 8_000_000, 9_000_000);
        graphics.GraphicsDevice.SetRenderTarget(null);

        // The mean of all that the picture shows.
        Ink Seen(Picture picture, Look look)
        {
            Drawn(picture, look);
            painter.Finish();
            var seen = Drawn(picture, look);
            return new Ink((int)seen.Average(static it => it.R), (int)seen.Average(static it => it.G), (int)seen.Average(static it => it.B));
        }

        Ink[] Drawn(Picture picture, Look look = Look.Plain)
        {
            painter.Begin(Color.Black);
            painter.Quad(picture.Sheet, picture.Source, new Area(0, 0, 64, 64), Matrix3x2.Identity, Color.White, Color.White, look);
            painter.End();
            var drawn = new Ink[64 * 64];
            target.GetData(drawn);
            return drawn;
        }
    }
}
