using Engine.resources;

namespace Tests.assets;

public class PackedPictures
{
    private static readonly string Assets = Path.Combine(AppContext.BaseDirectory, "assets");

    [Fact]
    public void A_window_frame_is_found_whatever_its_case_and_has_pixels_and_margins()
    {
        using var bundle = new Bundle(Path.Combine(Assets, "app", "ui.bundle"));
        var window = bundle.FindPicture("KIT/Window")!;
        Assert.Equal(new Margins(176, 112, 176, 60), window.Slice);

        var pixels = window.Page.ReadPixels();
        Assert.Equal(window.Page.Levels, pixels.Length);
        var middle = ((window.Y + window.PixelHeight / 2) * window.Page.Width + window.X + window.PixelWidth / 2) * 4;
        Assert.Equal(255, pixels[0][middle + 3]);
    }
}
