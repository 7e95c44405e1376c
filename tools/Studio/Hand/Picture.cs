using SkiaSharp;
using Svg.Skia;

namespace Dravenholt.Studio.Hand;

/// <summary>Turns a drawing into pixels with the same renderer that packs the game's pictures.</summary>
public static class Picture
{
    /// <summary>A tenth larger than the smallest, in a third of the time.</summary>
    private static readonly SKPngEncoderOptions Quick = new(SKPngEncoderFilterFlags.Sub, 4), Small = new(SKPngEncoderFilterFlags.AllFilters, 9);

    /// <summary>Colours in steps of 4: nobody sees it, and the file is a third smaller.</summary>
    private static readonly byte[] Fours = [.. Enumerable.Range(0, 256).Select(i => (byte)Math.Min(255, (i + 2) / 4 * 4))];

    public static void Save(string svg, string file, double scale = 1)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        if (file.EndsWith(".svg")) { File.WriteAllText(file, svg); return; }
        using var image = Pixels(svg, scale);
        Write(image, file, Quick);
    }

    /// <summary>For people to pass on: so many pixels wide, and as small a file as looks the same.</summary>
    public static void Show(string svg, string file, int width)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        using var image = Pixels(svg, 0, width);
        using var surface = SKSurface.Create(new SKImageInfo(image.Width, image.Height));
        using var paint = new SKPaint { ColorFilter = SKColorFilter.CreateTable(Fours) };
        surface.Canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default, paint);
        using var stepped = surface.Snapshot();
        Write(stepped, file, Small);
    }

    private static void Write(SKImage image, string file, SKPngEncoderOptions options)
    {
        using var pixels = image.PeekPixels()!;
        using var png = pixels.Encode(options)!;
        using var stream = File.Create(file);
        png.SaveTo(stream);
    }

    /// <param name="width">Wins over the scale: how many pixels wide the picture becomes.</param>
    public static SKImage Pixels(string svg, double scale = 1, double width = 0)
    {
        using var drawing = new SKSvg();
        drawing.FromSvg(svg);
        var bounds = drawing.Picture!.CullRect;
        if (width > 0) scale = width / bounds.Width;
        using var surface = SKSurface.Create(new SKImageInfo((int)Math.Ceiling(bounds.Width * scale), (int)Math.Ceiling(bounds.Height * scale)));
        surface.Canvas.Scale((float)scale);
        surface.Canvas.DrawPicture(drawing.Picture);
        return surface.Snapshot();
    }

    /// <summary>Paints into memory that someone else holds: premultiplied red, green, blue, alpha.</summary>
    /// <param name="wide">How many pixels wide the drawing becomes, whatever size a file drawn by hand has.</param>
    /// <param name="row">Bytes from one row to the next.</param>
    public static void Paint(string svg, double wide, IntPtr pixels, int width, int height, int row)
    {
        using var drawing = new SKSvg();
        drawing.FromSvg(svg);
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul), pixels, row);
        surface.Canvas.Scale((float)(wide / drawing.Picture!.CullRect.Width));
        surface.Canvas.DrawPicture(drawing.Picture);
        surface.Canvas.Flush();
    }

    /// <summary>Pixels inside a drawing.</summary>
    public static string Embed(SKImage image, double x, double y, double width, double height, string more = "")
    {
        using var pixels = image.PeekPixels()!;
        using var png = pixels.Encode(Quick)!;
        return S($"""
            <image x="{x}" y="{y}" width="{width}" height="{height}" preserveAspectRatio="none"
                xlink:href="data:image/png;base64,{Convert.ToBase64String(png.AsSpan())}" {more}/>
            """);
    }
}
