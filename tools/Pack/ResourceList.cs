namespace Pack;

/// <summary>The list of bundles that the client reads first: NAME_CHECKSUM-SIZE, one a line.</summary>
public static class ResourceList
{
    public const string Name = "reslist.bytes", ChecksumMark = "_";

    public static void Write(string folder, IEnumerable<string> bundles)
    {
        var lines = bundles.Select(bundle => Path.Combine(folder, Path.GetFileName(bundle))).Order(StringComparer.Ordinal).Select(file => $"{Path.GetFileName(file)}-{new FileInfo(file).Length}");
        var (path, list) = (Path.Combine(folder, Name), string.Join("\r\n", lines));
        // Another program of the same build may have packed just before, and be copying it.
        if (File.Exists(path) && File.ReadAllText(path) == list) return;
        // Programs have links to this file. They keep the old one until they get its bundles, too.
        File.Delete(path);
        File.WriteAllText(path, list);
    }
}
