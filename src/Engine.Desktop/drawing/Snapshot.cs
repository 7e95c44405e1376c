using Engine.device;
using Engine.view;
using Microsoft.Xna.Framework.Graphics;

namespace Engine.Desktop.drawing;

/// <summary>The scene as a picture of the screen's size, complete: it waits for what is still being read.</summary>
internal static class Snapshot
{
    public static RenderTarget2D Take(GraphicsDevice device, Painter painter) => Take(device, painter, Screen.Width, Screen.Height, Painting.Draw);

    /// <summary>Lets the device draw single elements with this painter.</summary>
    public static void Lend(GraphicsDevice device, Painter painter) => Device.Current.Photograph = (element, width, height) =>
    {
        using var picture = Take(device, painter, width, height, it => Painting.Draw(it, element));
        var pixels = new byte[width * height * 4];
        picture.GetData(pixels);
        return pixels;
    };

    private static RenderTarget2D Take(GraphicsDevice device, Painter painter, int width, int height, Action<IPainter> draw)
    {
        var target = new RenderTarget2D(device, width, height, false, SurfaceFormat.Color, DepthFormat.Depth24Stencil8);
        device.SetRenderTarget(target);
        // Letters that are drawn at an unusual size are cut for it once it has stayed the same for a few frames.
        for (var frame = 0; frame < SettledSizes.FramesAtRest || painter.IsBusy; frame++)
        {
            painter.Finish();
            painter.Begin(Painting.Background);
            draw(painter);
            painter.End();
        }
        device.SetRenderTarget(null);
        return target;
    }
}
