using Engine.device;
using Engine.resources;

namespace Gallery;

/// <summary>Pictures that the game takes from its bundles, by their names alone.</summary>
public static class GameArt
{
    private static readonly Lazy<Bundle[]> Bundles = new(() =>
    [
        .. Directory.EnumerateFiles(Path.Combine(Device.Current.AssetFolder, "ab"), "*_*").Where(Bundle.IsArchive).Select(static file => new Bundle(file)),
        new Bundle(Path.Combine(Device.Current.AssetFolder, "lang", "cht.assetbundle")),
    ]);

    /// <summary>Null: nobody has drawn it.</summary>
    public static Picture? Find(string name) => Bundles.Value.Select(bundle => bundle.FindPicture(name)).FirstOrDefault(static picture => picture is not null) ?? Pictures.Find(name);
}
