using System.Collections.Concurrent;
using System.IO.Compression;
using System.Numerics;
using System.Runtime.InteropServices;
using BCnEncoder.Encoder;
using BCnEncoder.Shared;
using Engine.resources;
using Engine.scene;
using Engine.view;
using SkiaSharp;

namespace Pack.atlas;

/// <summary>How a page's pixels are packed.</summary>
public enum PageForm
{
    Exact,
    /// <summary>A quarter as large in memory or less, and nobody sees the loss.</summary>
    Blocks,
    /// <summary>Without clear parts, and too many to be packed any larger.</summary>
    Photo,
}

/// <summary>Lays pictures out on pages, has them painted on all cores, and writes the atlas that the engine reads.</summary>
public static class AtlasWriter
{
    /// <summary>Raise it when the same drawings come out as other bytes.</summary>
    public const string Format = "5";

    /// <summary>Neighbours stay apart, also on the half-size levels, so that none shines into the other.</summary>
    private const int Gap = 4;

    /// <param name="pages">Pictures that are drawn together, each group on pages of its own.</param>
    /// <param name="side">How large a page may grow. A larger picture has a page to itself.</param>
    /// <param name="halves">Also drawn much smaller than it is: it needs half-size levels.</param>
    public static void Write(BundleWriter bundle, string atlas, IEnumerable<IEnumerable<Plate>> pages, int side, bool halves, PageForm form)
    {
        var layouts = pages.SelectMany(group => Arrange([.. group.OrderByDescending(p => p.PixelHeight).ThenByDescending(p => p.PixelWidth).ThenBy(p => p.Name, StringComparer.Ordinal)], side)).ToArray();
        var sheets = new Sheet[layouts.Length];
        string[] endings = form switch { PageForm.Photo => [SheetPixels.Photo], PageForm.Blocks => [SheetPixels.Blocks, SheetPixels.SolidBlocks], _ => [".pixels"] };
        Parallel.ForEach(Partitioner.Create(layouts.Index(), EnumerablePartitionerOptions.NoBuffering), Packer.AsManyAsCores, layout =>
        {
            var page = layout.Item;
            var source = $"{atlas}/{SourceOf(page)}";
            var (name, packed) = endings.Select(ending => (source + ending, bundle.Before(source + ending))).FirstOrDefault(static it => it.Item2 is not null);
            if (packed is null)
            {
                var pixels = Paint(page);
                name = source + (form == PageForm.Blocks && IsSolid(pixels) ? SheetPixels.SolidBlocks : endings[0]);
                packed = form switch { PageForm.Photo => ToPhoto(pixels, page), PageForm.Blocks => ToBlocks(pixels, page), _ => Deflate(pixels, page) };
            }
            bundle.Add(name, packed, CompressionLevel.NoCompression);
            sheets[layout.Index] = new(name, page.Width, page.Height, _ => default, !halves ? 1 : form == PageForm.Blocks ? Levels(page) : 2);
        });
        var pictures = layouts.Zip(sheets).SelectMany(both => both.First.Places.SelectMany(place => ToPictures(place, both.Second))).ToArray();
        bundle.Add(atlas + Atlas.Ending, Atlas.Index(sheets, pictures));
    }

    /// <summary>Names a page after what is on it, so that the next build finds it again when only others have changed.</summary>
    private static string SourceOf(Layout page)
    {
        var source = new Fingerprint();
        source.Add($"{Format} {page.Width} {page.Height}");
        foreach (var (plate, x, y) in page.Places)
        {
            source.Add($"{x} {y} {plate.PixelWidth} {plate.PixelHeight} {plate.Density}");
            source.Add(plate.Source);
        }
        return source.ToString();
    }

    private sealed record Layout(int Width, int Height, List<(Plate Plate, int X, int Y)> Places);

    private static IEnumerable<Layout> Arrange(List<Plate> pictures, int side)
    {
        while (pictures.Count > 0)
        {
            // Without neighbours it needs no gap, and its edges stay sharp when it fills the window.
            if ((pictures is [var only] ? only : pictures.FirstOrDefault(p => Math.Max(p.PixelWidth, p.PixelHeight) > side - Gap)) is { } large)
            {
                pictures.Remove(large);
                yield return new(large.PixelWidth, large.PixelHeight, [(large, 0, 0)]);
                continue;
            }
            var page = Fill(pictures, side);
            pictures = [.. pictures.Except(page.Places.Select(place => place.Plate))];
            yield return page;
        }
    }

    /// <summary>The smallest page that takes all, or as many as go on a page of the full size.</summary>
    private static Layout Fill(List<Plate> pictures, int side)
    {
        for (var size = Math.Min(256, side); ; size = Math.Min(size * 2, side))
            foreach (var width in size == side ? [size] : (int[])[size, Math.Min(size * 2, side)])
            {
                var skyline = new Skyline(width, size);
                var places = new List<(Plate, int, int)>();
                foreach (var picture in pictures)
                    if (skyline.Place(Room(picture.PixelWidth), Room(picture.PixelHeight)) is { } at) places.Add((picture, at.X, at.Y));
                if (places.Count == pictures.Count || width == side && size == side)
                    return new(places.Max(p => p.Item2 + Room(p.Item1.PixelWidth)), places.Max(p => p.Item3 + Room(p.Item1.PixelHeight)), places);
            }
    }

    private static int Room(int pixels) => (pixels + Gap + Gap - 1) / Gap * Gap;

    private static byte[] Paint(Layout page)
    {
        var pixels = GC.AllocateArray<byte>(page.Width * page.Height * 4, pinned: true);
        var start = Marshal.UnsafeAddrOfPinnedArrayElement(pixels, 0);
        Parallel.ForEach(Partitioner.Create(page.Places, EnumerablePartitionerOptions.NoBuffering), place =>
        {
            try { place.Plate.Paint(new(start + (place.Y * page.Width + place.X) * 4, place.Plate.PixelWidth, place.Plate.PixelHeight, page.Width * 4)); }
            catch (Exception fault) { throw new InvalidOperationException($"{place.Plate.Name}: {fault.Message}", fault); }
        });
        return pixels;
    }

    private static byte[] Deflate(byte[] pixels, Layout page)
    {
        SheetPixels.TakeRowAbove(pixels, page.Width * 4);
        var packed = new MemoryStream(pixels.Length / 4);
        using (var stream = new ZLibStream(packed, CompressionLevel.Optimal)) stream.Write(pixels);
        return packed.ToArray();
    }

    /// <summary>Down to a single pixel: the card wants them all. Those of other pages are made when they are read.</summary>
    private static int Levels(Layout page) => 1 + BitOperations.Log2((uint)Math.Max(page.Width, page.Height));

    private static bool IsSolid(byte[] pixels)
    {
        for (var opacity = 3; opacity < pixels.Length; opacity += 4)
            if (pixels[opacity] < 255) return false;
        return true;
    }

    private static byte[] ToBlocks(byte[] pixels, Layout page)
    {
        var encoder = new BcEncoder(IsSolid(pixels) ? CompressionFormat.Bc1 : CompressionFormat.Bc3) { OutputOptions = { Quality = CompressionQuality.Balanced, GenerateMipMaps = false } };
        var packed = new MemoryStream(pixels.Length / 8);
        using (var stream = new ZLibStream(packed, CompressionLevel.Optimal))
            for (var (level, width, height) = (0, page.Width, page.Height); level < Levels(page); level++)
            {
                stream.Write(encoder.EncodeToRawBytes(pixels, width, height, PixelFormat.Rgba32)[0]);
                pixels = SheetPixels.Halve(pixels, width, height);
                (width, height) = (Math.Max(1, width / 2), Math.Max(1, height / 2));
            }
        return packed.ToArray();
    }

    private static byte[] ToPhoto(byte[] pixels, Layout page)
    {
        var info = new SKImageInfo(page.Width, page.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var image = SKImage.FromPixelCopy(info, pixels);
        using var all = image.PeekPixels()!;
        using var packed = all.Encode(new SKJpegEncoderOptions(90, SKJpegEncoderDownsample.Downsample444, SKJpegEncoderAlphaOption.Ignore))!;
        return packed.ToArray();
    }

    private static IEnumerable<Picture> ToPictures((Plate, int, int) place, Sheet sheet)
    {
        var (plate, x, y) = place;
        var picture = new Picture(plate.Name, sheet, new Area(x, y, plate.PixelWidth, plate.PixelHeight), new((float)plate.Width, (float)plate.Height), plate.Pivot, plate.Border);
        return plate.Alias is { } alias ? [picture, picture with { Name = alias }] : [picture];
    }
}
