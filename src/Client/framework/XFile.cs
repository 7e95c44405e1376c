using System.Text;

namespace Client.framework;

/// <summary>Small files of the player's data folder: one compressed record each, or plain text.</summary>
public static class XFile
{
    /// <summary>Path null: nothing is written.</summary>
    /// <returns>False: it should have been, and couldn't.</returns>
    public static bool SaveProtubfFile<T>(string? path, T instance) where T : class =>
        path == null || Replace(path, Zlib.compressBytes(Records.Encode(instance)));

    /// <summary>Null: there is no such file, or none that can be read.</summary>
    public static T? GetProtubfFile<T>(string path) where T : class => (T?)GetProtubfFile(typeof(T), path);

    public static object? GetProtubfFile(Type type, string path)
    {
        if (!File.Exists(path)) return null;
        try
        {
            return Read(type, File.ReadAllBytes(path));
        }
        catch (Exception e)
        {
            // Kept for whoever wants to look. Left in its place it would fail every start.
            Log.C($"{Path.GetFileName(path)} can't be read: {e.Message}");
            if (e is not (IOException or UnauthorizedAccessException)) Write(path, () => File.Move(path, path + ".bad", overwrite: true));
            return null;
        }
    }

    /// <summary>Null: the file can't be opened.</summary>
    public static string? LoadFile(string path, string? name = null)
    {
        try
        {
            return File.ReadAllText(Combine(path, name), Encoding.UTF8);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    public static void CreateFile(string path, string? name, string info) =>
        Replace(Combine(path, name), Encoding.UTF8.GetBytes(info + Environment.NewLine));

    /// <summary>Old files hold the record as it is, without compression.</summary>
    private static object Read(Type type, byte[] bytes) =>
        Records.Decode(type, bytes is [0x78, var second, ..] && (0x7800 + second) % 31 == 0 ? Zlib.deCompressBytes(bytes) : bytes);

    /// <summary>Written beside and renamed, so that a full disk or a power cut leaves the old file whole. Only the player may read it.</summary>
    public static bool Replace(string path, byte[] bytes) => Write(path, () =>
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        if (Holds(path, bytes)) return;   // as at most log-ins; the picture stands still while a slow disk writes
        var beside = path + ".new";
        // Renamed before anybody else can open it: Windows renames no file that a scanner, a backup or an indexer is reading.
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write, Share = FileShare.Delete };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using var file = new FileStream(beside, options);
        file.Write(bytes);
        file.Flush(flushToDisk: true);
        File.Move(beside, path, overwrite: true);
    });

    private static bool Holds(string path, byte[] bytes)
    {
        try { return File.ReadAllBytes(path).AsSpan().SequenceEqual(bytes); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { return false; }
    }

    /// <summary>A full or read-only disk costs the file, not the evening's game.</summary>
    private static bool Write(string path, Action write)
    {
        try
        {
            write();
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.C($"{Path.GetFileName(path)} can't be written: {e.Message}");
            return false;
        }
    }

    private static string Combine(string path, string? name) => name == null ? path : Path.Combine(path, name);
}
