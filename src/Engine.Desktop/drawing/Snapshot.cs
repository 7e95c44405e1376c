using Engine.view;
using Microsoft.Xna.Framework.Graphics;

namespace Engine.Desktop.drawing;

/// <summary>The scene as a picture of the screen's size, complete: it waits for what is still being read.</summary>
internal static class Snapshot
{
    public static RenderTarget2D Take(GraphicsDevice device, Painter painter)
    {
        var target = new RenderTarget2D(device, Screen.Width, Screen.Height, false, SurfaceFormat.Color, DepthFormat.Depth24Stencil8);
        device.SetRenderTarget(target);
        // Letters that are drawn at an unusual size are cut for it once it has stayed the same for a few frames.
        for (var frame = 0; frame < SettledSizes.FramesAtRest || painter.IsBusy; frame++)
        {
            painter.Finish();
            painter.Begin(Painting.Background);
            Painting.Draw(painter);
            painter.End();
        }
        device.SetRenderTarget(null);
        return target;
    }
}
