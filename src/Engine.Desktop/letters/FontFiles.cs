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

    // Latin letters that suit brush strokes, as WenKai's own do. Other Chinese fonts squeeze theirs into half a square.
    private const string WithGoodLatin = "LXGW";
    private static readonly string[] Latin = ["trebuc.ttf", "Trebuchet MS.ttf", "DejaVuSans.ttf"], BoldLatin = ["trebucbd.ttf", "Trebuchet MS Bold.ttf", "DejaVuSans-Bold.ttf"];

    // Asked once: a fonts folder can hold thousands of files.
    private static readonly Lazy<Dictionary<string, string>> Installed = new(Search);

    /// <summary>Paths, the best first. Bold ones are followed by the regular ones, for letters that they lack.</summary>
    public static IEnumerable<string> Find(bool bold)
    {
        foreach (var name in bold ? Bold.Concat(Regular) : Regular)
            if (Installed.Value.TryGetValue(name, out var path)) yield return path;
    }

    /// <summary>Null: the Chinese font's own Latin letters will do, or there are no better ones.</summary>
    public static string? FindLatin(bool bold)
    {
        if (Find(bold).FirstOrDefault() is not { } chinese || Path.GetFileName(chinese).StartsWith(WithGoodLatin, StringComparison.OrdinalIgnoreCase)) return null;
        foreach (var name in bold ? BoldLatin : Latin)
            if (Installed.Value.TryGetValue(name, out var path)) return path;
        return null;
    }

    private static Dictionary<string, string> Search()
    {
        var found = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);   // Windows writes some in capitals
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
