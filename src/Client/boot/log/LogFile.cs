using System.Text;

namespace Client.boot.log;

/// <summary>The log on disk: sections of lines, the older half of which goes when there is too much.</summary>
internal static class LogFile
{
    private const string Added = "追加期", Renewed = "更新期";

    public static void Add(string path, string lines, int limit, string title)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var options = new FileStreamOptions { Mode = FileMode.OpenOrCreate, Access = FileAccess.ReadWrite, Share = FileShare.ReadWrite };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using var file = new FileStream(path, options);
        var text = Added + Environment.NewLine + lines;
        if (file.Length > limit) text = Cut(file, title) + Renewed + Environment.NewLine + lines + Environment.NewLine;
        file.Seek(0, SeekOrigin.End);
        file.Write(Encoding.UTF8.GetBytes(text));
    }

    /// <summary>Empties the file and returns what is to stay.</summary>
    private static string Cut(FileStream file, string title)
    {
        using var reader = new StreamReader(file, Encoding.UTF8, leaveOpen: true);
        var old = reader.ReadToEnd();
        var pieces = old.Split(title);
        if (pieces.Length < 2) pieces = old.Split('\n');
        file.SetLength(0);
        return string.Join(Environment.NewLine, pieces[(pieces.Length / 2)..]) + Environment.NewLine;
    }
}
