using System.Diagnostics;
using System.Globalization;
using System.Text.RegularExpressions;
using Engine.device;
using Engine.resources;

namespace Bench;

/// <summary>What it takes to draw, play and pack everything, and how much of the card's memory the two scenes take where players spend their days.</summary>
public sealed class ArtFigure : IMeasure
{
    /// <summary>One picture of each sheet that the scene draws from: ground, interface, heads, and what moves there.</summary>
    private static readonly string[]
        Everywhere = ["kit/window", "btn/btn_1", "captain_128tx13.psd", "item_money.psd"],
        Port = ["cityBg2", "morning_captain2m", "moored_17", "bird_0", "place/place_market", "map/port_plate_west", "shine/glow", "alive/glint"],
        Sea = ["map/city_riviera", "wake_0", "ship1_0", "ship5_0", "ship8_0", "ship12_0", "ship18_0", "ship23_0", "minimap/minimap_europe_west"];

    public IEnumerable<Figure> Measure()
    {
        var (wall, processor) = PackAll();
        yield return new("draw, play and pack all assets", wall, "s");
        yield return new("the same on one core", processor, "s");

        var bundles = Directory.EnumerateFiles(Device.Current.AssetFolder, "*", SearchOption.AllDirectories).Where(Bundle.IsArchive).Select(static file => new Bundle(file)).ToArray();
        yield return new("textures of a port", Megabytes(bundles, [.. Everywhere, .. Port]), "MB");
        // A window of 1920 × 1080 shows up to 5 × 4 tiles.
        yield return new("textures of the sea map", Megabytes(bundles, [.. Everywhere, .. Sea, .. from x in Enumerable.Range(5, 5) from y in Enumerable.Range(5, 4) select $"{x:00}x{y:00}"]), "MB");
    }

    private static (double Wall, double Processor) PackAll()
    {
        var root = new DirectoryInfo(AppContext.BaseDirectory);
        while (!Directory.Exists(Path.Combine(root.FullName, "tools", "Pack"))) root = root.Parent!;
        var tool = Directory.EnumerateFiles(Path.Combine(root.FullName, "tools", "Pack", "bin"), "Pack.dll", SearchOption.AllDirectories).MaxBy(File.GetLastWriteTimeUtc)!;
        var target = Directory.CreateTempSubdirectory("assets");
        try
        {
            using var packer = Process.Start(new ProcessStartInfo("dotnet", [tool, target.FullName]) { RedirectStandardOutput = true })!;
            var said = packer.StandardOutput.ReadToEnd();
            packer.WaitForExit();
            if (packer.ExitCode != 0) throw new InvalidOperationException(said);
            // Its last line: "Assets are up to date: 21.3 s, 140 s of processor time".
            var times = Regex.Matches(said.TrimEnd().Split('\n')[^1], @"[\d.]+(?= s)").Select(static match => double.Parse(match.Value, CultureInfo.InvariantCulture)).ToArray();
            return (times[0], times[1]);
        }
        finally { target.Delete(recursive: true); }
    }

    private static double Megabytes(Bundle[] bundles, string[] pictures) =>
        pictures.Select(name => bundles.Select(bundle => bundle.FindPicture(name)).First(static picture => picture is not null)!.Sheet).Distinct().Sum(static sheet => sheet.Width * sheet.Height * 4 * (sheet.Levels > 1 ? 4 / 3.0 : 1)) / 1e6;
}
