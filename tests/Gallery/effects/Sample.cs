using Engine.resources;

namespace Gallery.effects;

/// <summary>Pictures that the game would take from its bundles.</summary>
internal static class Sample
{
    private static readonly Lazy<Bundle[]> Bundles = new(() =>
        [.. Directory.EnumerateFiles(Path.Combine(Engine.device.Device.Current.AssetFolder, "ab"), "*_*").Where(IsArchive).Select(file => new Bundle(file)), new Bundle(Path.Combine(Engine.device.Device.Current.AssetFolder, "lang", "cht.assetbundle"))]);

    public static Picture Picture(string name) => Bundles.Value.Select(bundle => bundle.FindPicture(name)).FirstOrDefault(static picture => picture is not null) ?? Pictures.Get(name);

    private static bool IsArchive(string file)
    {
        using var stream = File.OpenRead(file);
        return stream.ReadByte() == 'P' && stream.ReadByte() == 'K';
    }
}
