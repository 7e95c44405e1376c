/*
 * Opens the wanted case on a clock moved by hand, steps the loop through the asked time without
 * waiting for it, and saves the picture.
 */
using Engine.Desktop;
using Engine.device;
using Engine.frames;

namespace Gallery;

/// <summary>Takes a picture of a case once it has come to rest.</summary>
internal static class Photographer
{
    private const int FramesASecond = 30;

    public static int Shoot(Wish wish)
    {
        using var screen = VirtualScreen.StartIfNeeded();
        Device.Current = new DesktopDevice();
        using var studio = new Studio();
        var time = new ManualTime();
        wish.Cases[0].Open(time);
        Screen.Resize(wish.Width, wish.Height);
        // 2 seconds make 60 steps; even 0.01 makes one.
        for (var i = 0; i < wish.Seconds * FramesASecond; i++)
        {
            time.Advance(TimeSpan.FromSeconds(1.0 / FramesASecond));
            Loop.Step();
        }
        studio.SavePicture(wish.Shot!);
        return 0;
    }
}
