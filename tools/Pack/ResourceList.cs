namespace Pack;

/// <summary>The list of bundles that the client reads first: NAME_CHECKSUM-SIZE, one a line.</summary>
public static class ResourceList
{
    public const string Name = "reslist.bytes", ChecksumMark = "_";

    public static void Write(string folder, IEnumerable<string> bundles)
    {
        var lines = bundles.Select(bundle => Path.Combine(folder, Path.GetFileName(bundle))).Order(StringComparer.Ordinal).Select(file => $"{Path.GetFileName(file)}-{new FileInfo(file).Length}");
        // Programs have links to this file. They keep the old one until they get its bundles, too.
        File.Delete(Path.Combine(folder, Name));
        File.WriteAllText(Path.Combine(folder, Name), string.Join("\r\n", lines));
    }
}
