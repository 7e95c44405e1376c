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
        // Each block of 4 × 4 pixels begins with the two opacities that it mixes.
        var blocks = sheet.Level(0).Span;
        var (across, down) = ((int)(window.Source.X + window.Source.Width / 2) / 4, (int)(window.Source.Y + window.Source.Height / 2) / 4);
        var middle = (down * ((sheet.Width + 3) / 4) + across) * sheet.BlockBytes;
        Assert.Equal(255, Math.Max(blocks[middle], blocks[middle + 1]));
    }
}
