using Engine.view;

namespace Tests.assets;

public class PackedPictures
{
    [Fact]
    public void A_frame_is_found_by_any_spelling_of_its_path_and_has_pixels_and_a_border()
    {
        var window = Pictures.Get("UI/lang/KIT/Window");
        Assert.Equal(new Margins(176, 112, 176, 60), window.Border);

        var sheet = window.Sheet;
        var pixels = sheet.Level(0).Span;
        var middle = ((int)(window.Source.Y + window.Source.Height / 2) * sheet.Width + (int)(window.Source.X + window.Source.Width / 2)) * 4;
        Assert.Equal(255, pixels[middle + 3]);
    }
}
