using System.Buffers.Binary;

namespace Engine.Desktop.letters;

/// <summary>Finds the system's Chinese fonts, the ones with brush strokes first.</summary>
internal static class FontFiles
{
    private static readonly string[] Regular =
    [
        "LXGWWenKai-Regular.ttf", "LXGWWenKaiTC-Regular.ttf",
        "kaiu.ttf", "simkai.ttf", "Kaiti.ttc", "ukai.ttc",
        "msjh.ttc", "msyh.ttc", "simsun.ttc", "STHeiti Light.ttc", "Songti.ttc",
        "wqy-microhei.ttc", "wqy-zenhei.ttc", "uming.ttc", "DroidSansFallbackFull.ttf", "NotoSansCJK-Regular.ttc",
        "DejaVuSans.ttf", "arial.ttf", "Arial.ttf",
    ];

    private static readonly string[] Bold = ["LXGWWenKai-Bold.ttf", "LXGWWenKai-Medium.ttf", "LXGWWenKaiTC-Bold.ttf"];

    // Asked once: a fonts folder can hold thousands of files.
    private static readonly Lazy<Dictionary<string, string>> Installed = new(Search);

    /// <summary>Paths, the best first. Bold ones are followed by the regular ones, for letters that they lack.</summary>
    public static IEnumerable<string> Find(bool bold)
    {
        foreach (var name in bold ? Bold.Concat(Regular) : Regular)
            if (Installed.Value.TryGetValue(name, out var path)) yield return path;
    }

    /// <summary>The bytes of one font. A collection holds several that share their tables; the first is cut out of it.</summary>
    public static byte[] Read(string path)
    {
        var file = File.ReadAllBytes(path);
        return file.AsSpan().StartsWith("ttcf"u8) ? FirstOf(file) : file;
    }

    internal static byte[] FirstOf(ReadOnlySpan<byte> collection)
    {
        const int headerSize = 12, rowSize = 16;
        var header = (int)BinaryPrimitives.ReadUInt32BigEndian(collection[12..]);
        int tables = BinaryPrimitives.ReadUInt16BigEndian(collection[(header + 4)..]);
        var directory = collection.Slice(header, headerSize + tables * rowSize).ToArray();
        var font = new MemoryStream();
        font.Write(directory);
        for (var row = headerSize; row < directory.Length; row += rowSize)
        {
            var from = (int)BinaryPrimitives.ReadUInt32BigEndian(directory.AsSpan(row + 8));
            var length = (int)BinaryPrimitives.ReadUInt32BigEndian(directory.AsSpan(row + 12));
            BinaryPrimitives.WriteUInt32BigEndian(directory.AsSpan(row + 8), (uint)font.Position);
            font.Write(collection.Slice(from, length));
            while (font.Position % 4 != 0) font.WriteByte(0);
        }
        font.Position = 0;
        font.Write(directory);
        return font.ToArray();
    }

    private static Dictionary<string, string> Search()
    {
        var found = new Dictionary<string, string>();
        var options = new EnumerationOptions { RecurseSubdirectories = true, IgnoreInaccessible = true };
        foreach (var folder in Folders().Where(Directory.Exists))
            foreach (var path in Directory.EnumerateFiles(folder, "*.tt?", options)) found.TryAdd(Path.GetFileName(path), path);
        return found;
    }

    private static IEnumerable<string> Folders()
    {
        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        if (OperatingSystem.IsWindows())
            return [Environment.GetFolderPath(Environment.SpecialFolder.Fonts), Path.Combine(home, "AppData/Local/Microsoft/Windows/Fonts")];
        if (OperatingSystem.IsMacOS())
            return [Path.Combine(home, "Library/Fonts"), "/Library/Fonts", "/System/Library/Fonts", "/System/Library/AssetsV2"];
        return [Path.Combine(home, ".local/share/fonts"), "/usr/local/share/fonts", "/usr/share/fonts"];
    }
}
