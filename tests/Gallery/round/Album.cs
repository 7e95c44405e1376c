using Engine.Desktop;
using Engine.device;

namespace Gallery.round;

/// <summary>A round that leaves a picture of every stop and tab.</summary>
internal sealed class Album(Studio studio, string folder) : Round
{
    private int tabs;

    public static int Shoot(Wish wish)
    {
        using var screen = VirtualScreen.StartIfNeeded();
        Device.Current = new DesktopDevice();
        using var studio = new Studio();
        using var album = new Album(studio, Directory.CreateDirectory(wish.Shot!).FullName);
        Screen.Resize(wish.Width, wish.Height);
        album.LogIn();
        var missed = album.Go(wish.Case ?? "");
        missed.ForEach(Console.Error.WriteLine);
        return missed.Count == 0 ? 0 : 1;
    }

    protected override double Stay => 1.5;

    protected override void Look(Stop stop, string tab)
    {
        tabs = tab.Length == 0 ? 0 : tabs + 1;
        var name = $"{Array.IndexOf(Stops.All, stop):000}-{stop.Name}-{tabs:00}-{tab}";
        studio.SavePicture(Path.Combine(folder, string.Concat(name.Select(static letter => char.IsLetterOrDigit(letter) ? letter : '-')).TrimEnd('-') + ".png"));
    }
}
