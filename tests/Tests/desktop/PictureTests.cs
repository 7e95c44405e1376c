using System.Diagnostics;
using StbImageSharp;

namespace Tests.desktop;

/// <summary>What the painter really paints, seen in a picture of the gallery.</summary>
public sealed class PictureTests : IDisposable
{
    private readonly string file = Path.Combine(Directory.CreateTempSubdirectory("picture").FullName, "shot.png");

    public void Dispose() => Directory.Delete(Path.GetDirectoryName(file)!, recursive: true);

    [Fact]
    public void Looks_clips_and_masks_show_in_a_window_of_another_size()
    {
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Gallery.dll"), "drawing", "--case", "looks", "--shot", file, "--size", "960x540"]);
        start.Environment.Remove("DISPLAY");   // it finds a screen by itself
        using (var gallery = Process.Start(start)!)
        {
            Assert.True(gallery.WaitForExit(TimeSpan.FromSeconds(60)), "The gallery takes no picture.");
            Assert.Equal(0, gallery.ExitCode);
        }
        var picture = ImageResult.FromMemory(File.ReadAllBytes(file), ColorComponents.RedGreenBlue);
        Assert.Equal((960, 540), (picture.Width, picture.Height));

        (byte R, byte G, byte B) At(float x, float y)
        {
            var first = ((int)(270 - y / 2) * 960 + (int)(480 + x / 2)) * 3;
            return (picture.Data[first], picture.Data[first + 1], picture.Data[first + 2]);
        }

        var ground = At(900, 500);
        Assert.True(At(-620, 200) is { R: > 200, G: < 150 });                       // the wheel's red side
        Assert.True(At(-320, 200) is var grey && grey.R == grey.G && grey.G == grey.B && grey != ground);
        Assert.True(At(-20, 200) is var blue && blue.B > blue.G && blue.G > blue.R);
        Assert.NotEqual(ground, At(-430, -100));                                     // inside the clip
        Assert.Equal(ground, At(-410, -100));                                        // just outside
        Assert.NotEqual(ground, At(-40, -140));                                      // under both discs
        Assert.Equal(ground, At(60, -80));                                           // under the second alone
        Assert.NotEqual(ground, At(300, -200));                                      // after the mask all is as before
        Assert.Contains(Enumerable.Range(600, 200), x => At(x, 280) != ground);      // a box for a letter that no font has
    }
}
