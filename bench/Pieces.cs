using System.Numerics;
using Engine.scene;
using Engine.view;
using Microsoft.Xna.Framework.Graphics;
using Color = Engine.view.Color;
using Ink = Microsoft.Xna.Framework.Color;
using Rectangle = Microsoft.Xna.Framework.Rectangle;

namespace Bench;

/// <summary>Notes what a scene draws, and draws as much with plain pictures of the same sizes.</summary>
internal sealed class Pieces(GraphicsDevice device) : IPainter, IDisposable
{
    private static readonly Rectangle Letter = new(0, 0, 64, 64);

    private readonly List<(Texture2D Texture, Rectangle Source, Rectangle Target)> all = [];
    private readonly Dictionary<(int Width, int Height), Texture2D> sheets = [];
    private readonly Texture2D letters = White(device, Letter.Width, Letter.Height, mipmap: false);

    public void Draw(SpriteBatch batch)
    {
        device.Clear(Ink.Black);
        batch.Begin(SpriteSortMode.Texture);   // the fewest calls that anybody could do with
        foreach (var (texture, source, target) in all) batch.Draw(texture, target, source, Ink.White);
        batch.End();
    }

    public void Quad(Sheet sheet, in Area source, in Area target, in Matrix3x2 place, Color top, Color bottom, Look look)
    {
        if (top.A > 0 || bottom.A > 0) all.Add((Like(sheet), Pixels(source), InWindow(target.Around(place))));
    }

    public void Text(string line, Vector2 start, in Lettering style, in Matrix3x2 place, Color top, Color bottom)
    {
        if (top.A <= 0 && bottom.A <= 0) return;
        for (var print = style.Outline > 0 ? 2 : 1; print > 0; print--)
            for (var i = 0; i < line.Length; i++)
                all.Add((letters, Letter, InWindow(new Area(start.X + i * style.Size, start.Y, style.Size, style.Size).Around(place))));
    }

    public void PushClip(in Area pixels) { }
    public void PopClip() { }
    public void BeginMask() { }
    public void EndMask() { }
    public void PopMask() { }

    public void Dispose()
    {
        foreach (var texture in sheets.Values) texture.Dispose();
        letters.Dispose();
    }

    private Texture2D Like(Sheet sheet)
    {
        var size = (sheet.Width, sheet.Height);
        return sheets.TryGetValue(size, out var texture) ? texture : sheets[size] = White(device, sheet.Width, sheet.Height, mipmap: true);
    }

    private static Texture2D White(GraphicsDevice device, int width, int height, bool mipmap)
    {
        var texture = new Texture2D(device, width, height, mipmap, SurfaceFormat.Color);
        for (var (level, w, h) = (0, width, height); level < texture.LevelCount; (level, w, h) = (level + 1, Math.Max(1, w / 2), Math.Max(1, h / 2)))
            texture.SetData(level, null, Enumerable.Repeat(Ink.White, w * h).ToArray(), 0, w * h);
        return texture;
    }

    private Rectangle InWindow(in Area pixels) => Pixels(pixels with { Y = device.Viewport.Height - pixels.Top });
    private static Rectangle Pixels(in Area area) => new((int)area.X, (int)area.Y, (int)area.Width, (int)area.Height);
}
