using Engine.device;
using Engine.view;

namespace Engine.resources;

/// <summary>The pictures that come with the program: all that lies in the asset folder's "app".</summary>
public static class OwnPictures
{
    private static readonly Lock Opening = new();
    private static string folder = "";
    private static Bundle[] bundles = [];

    /// <summary>
    /// By its last names: "kit/window" is found as such, "UI/lang/主界面UI/主界面UI_0" as "主界面UI/主界面UI_0". Null: there is none.
    /// </summary>
    public static Picture? Find(string name)
    {
        var all = Bundles();
        for (var rest = name; ; rest = rest[(rest.IndexOf('/') + 1)..])
        {
            if (Bundle.Spoken?.FindOwn(rest) is { } own) return own;
            foreach (var bundle in all)
                if (bundle.FindOwn(rest) is { } picture) return picture;
            if (!rest.Contains('/')) return null;
        }
    }

    /// <summary>All whose names begin with the last name of that path: "UI/支付平台" has "支付平台/支付平台_2".</summary>
    public static IEnumerable<Picture> Under(string path) =>
        from bundle in Bundles()
        from atlas in bundle.AtlasNames
        from picture in bundle.FindAtlas(atlas)!.Pictures
        where picture.Name.StartsWith(Path.GetFileName(path) + "/", StringComparison.OrdinalIgnoreCase)
        select bundle.FindPicture(picture.Name);

    /// <summary>Empty: there is no atlas of that name.</summary>
    public static IEnumerable<Sheet> Sheets(string atlas) => Bundles().SelectMany(bundle => bundle.FindAtlas(atlas)?.Sheets ?? []);

    private static Bundle Open(string file)
    {
        try { return new Bundle(file); }
        catch (InvalidDataException damaged) { throw new InvalidDataException($"The game file {file} is damaged. Please reinstall the game.", damaged); }
    }

    private static Bundle[] Bundles()
    {
        lock (Opening)
        {
            if (folder == Device.Current.AssetFolder) return bundles;
            folder = Device.Current.AssetFolder;
            var own = Path.Combine(folder, "app");
            bundles = [];
            if (Directory.Exists(own)) bundles = [.. Directory.EnumerateFiles(own, "*.bundle").Order(StringComparer.Ordinal).Select(Open)];
            else EngineLog.Warning($"There are no pictures in {own}. A build of the program draws them.");
            return bundles;
        }
    }
}
