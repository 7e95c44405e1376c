using System.Numerics;

namespace Gallery.engine;

/// <summary>What the painter can do, without any widget.</summary>
public sealed class DrawingPage : GalleryPage
{
    private sealed class Drawn(Action<Brush> draw) : Graphic
    {
        public override void Draw(in Brush brush) => draw(brush);
    }

    private static readonly Color Gold = Color.Parse("#F0D48A"), Porcelain = Color.Parse("#F4F0E4");

    /// <summary>A disc with a colour wheel: every look and every edge shows on it.</summary>
    private static readonly Picture Wheel = MakeWheel(256);

    [Case]
    public void Letters()
    {
        var top = 470f;
        foreach (var size in new[] { 18, 22, 26, 30, 40, 64 })
        {
            top -= size * 1.5f;
            Write(-900, top, $"{size} 乘風萬里，滿載而歸。金幣 12,345 — Amber from Danzig, 0 to 9", new Lettering(size), Porcelain, Porcelain);
        }
        Write(-900, top - 110, "漸層與描邊", new Lettering(90, Bold: true, Outline: 4, Color.Parse("#3A1010")), Gold, Color.Parse("#C0462E"));
        Write(0, top - 110, "粗體 Bold", new Lettering(90, Bold: true), Porcelain, Porcelain);
        var turned = Write(-300, top - 260, "轉動的字 turned", new Lettering(40), Gold, Gold);
        turned.Turn = 8;
        Write(200, top - 260, "縮小的字 scaled", new Lettering(40), Gold, Gold).Scale = new Vector3(.6f);
    }

    [Case]
    public void Looks_and_masks()
    {
        Put(-700, 200, brush => brush.Picture(Wheel, new Area(-128, -128, 256, 256), Color.White));
        Put(-400, 200, brush => brush.Picture(Wheel, new Area(-128, -128, 256, 256), Color.White, Look.Grey));
        Put(-100, 200, brush => brush.Picture(Wheel, new Area(-128, -128, 256, 256), Color.White, Look.Blue));
        Put(200, 200, brush => brush.Picture(Wheel, new Area(-128, -128, 256, 256), Gold.Fade(.5f)));

        var window = Put(-550, -200, static _ => { });
        window.Add<Mask>();
        var clipped = Put(80, 40, brush => brush.Picture(Wheel, new Area(-128, -128, 256, 256), Color.White), window);
        clipped.Turn = 30;

        var shape = Put(-100, -200, brush => brush.Picture(Wheel, new Area(-128, -128, 256, 256), Color.White));
        shape.Add(new Mask { ByShape = true });
        Put(60, 60, brush => brush.Picture(Wheel, new Area(-128, -128, 256, 256), Color.White), shape);
        Put(300, -200, brush => brush.Picture(Wheel, new Area(-64, -64, 128, 128), Color.White));
        Write(600, 200, "አ", new Lettering(200), Gold, Gold);   // no font here has it
    }

    private SceneObject Write(float x, float y, string line, Lettering letters, Color top, Color bottom) =>
        Put(x, y, brush => brush.Text(line, Vector2.Zero, letters, top, bottom));

    private SceneObject Put(float x, float y, Action<Brush> draw, SceneObject? parent = null)
    {
        var it = new SceneObject("drawn", parent ?? Stage);
        it.MakeRect().Size = new Vector2(256, 256);
        it.Rect!.AnchoredPosition = new Vector2(x, y);
        it.Add(new Drawn(draw));
        return it;
    }

    private static Picture MakeWheel(int size)
    {
        var pixels = new byte[size * size * 4];
        for (var i = 0; i < size * size; i++)
        {
            var from = new Vector2(i % size + .5f, i / size + .5f) - new Vector2(size / 2f);
            var opacity = Math.Clamp(size / 2f - from.Length(), 0, 1);
            var turn = MathF.Atan2(from.Y, from.X);
            for (var part = 0; part < 3; part++) pixels[i * 4 + part] = (byte)(255 * opacity * (.5f + .5f * MathF.Cos(turn + part * MathF.Tau / 3)));
            pixels[i * 4 + 3] = (byte)(255 * opacity);
        }
        return new Picture("wheel", new Sheet("wheel", size, size, _ => pixels), new Area(0, 0, size, size), new Vector2(size), new Vector2(.5f));
    }
}
