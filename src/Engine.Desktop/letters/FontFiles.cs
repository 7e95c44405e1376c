namespace Engine.Desktop.letters;

/// <summary>Finds the system's Chinese fonts, the ones with brush strokes first.</summary>
internal static class FontFiles
{
    public const string Missing =
        "The font LXGW WenKai is missing. Please put LXGWWenKai-Regular.ttf and LXGWWenKai-Medium.ttf into ~/.local/share/fonts. They come from https://github.com/lxgw/LxgwWenKai/releases";

    // The set-up reads the list of Chinese ones, too: where none is there, it builds nothing. The others write English at least.
    private static readonly string[] Regular = [.. ReadLines("chinese-fonts.txt"), "DejaVuSans.ttf", "arial.ttf"];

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

    private static string[] ReadLines(string resource)
    {
        using var lines = new StreamReader(typeof(FontFiles).Assembly.GetManifestResourceStream(resource)!);
        return lines.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries);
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
