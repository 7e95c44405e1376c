using Engine.Desktop.drawing;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Engine.Desktop;

/// <summary>Draws the scene into pictures, without a window to look at.</summary>
public sealed class Studio : IDisposable
{
    private readonly Game game = new();
    private readonly GraphicsDeviceManager graphics;
    private readonly Painter painter;

    public Studio()
    {
        graphics = new GraphicsDeviceManager(game) { GraphicsProfile = GraphicsProfile.HiDef };
        ((IGraphicsDeviceManager)graphics).CreateDevice();
        painter = new Painter(graphics.GraphicsDevice);
        Snapshot.Lend(graphics.GraphicsDevice, painter);
    }

    /// <summary>As large as the screen is said to be.</summary>
    public void SavePicture(string file)
    {
        using var picture = Snapshot.Take(graphics.GraphicsDevice, painter);
        var pixels = new byte[picture.Width * picture.Height * 4];
        picture.GetData(pixels);
        Png.Write(file, picture.Width, picture.Height, pixels);
    }

    public void Dispose()
    {
        painter.Dispose();
        game.Dispose();
    }
}
