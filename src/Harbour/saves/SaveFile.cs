using Microsoft.Data.Sqlite;

namespace Harbour.saves;

/// <summary>The one SQLite file in the player's data folder.</summary>
internal static class SaveFile
{
    private const string Tables =
        "PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL;" +
        "CREATE TABLE IF NOT EXISTS saves (kind TEXT, id TEXT, body BLOB NOT NULL, PRIMARY KEY (kind, id)) WITHOUT ROWID;";

    public static SqliteConnection Open(string? folder, Action<string> log)
    {
        if (folder == null) return Connect(":memory:");

        Directory.CreateDirectory(folder);
        var path = Path.Combine(folder, "harbour.db");
        Claim(path);
        try
        {
            return Connect(path);
        }
        catch (SqliteException e) when (e.SqliteErrorCode is 11 or 26)    // damaged, or no database at all
        {
            log($"The harbour's saves can't be read and are set aside: {e.Message}");
            foreach (var part in new[] { path, path + "-wal", path + "-shm" })
                if (File.Exists(part)) File.Move(part, part + ".bad", overwrite: true);
            Claim(path);
            return Connect(path);
        }
    }

    /// <summary>Whoever reads a user name in the saves can play as that player, so only their owner may.</summary>
    private static void Claim(string path)
    {
        if (OperatingSystem.IsWindows() || File.Exists(path)) return;    // on Windows the player's folder is closed to others
        const UnixFileMode owner = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        new FileStream(path, new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write, UnixCreateMode = owner }).Dispose();
    }

    private static SqliteConnection Connect(string path)
    {
        // Without the pool a closed harbour lets go of its file.
        var file = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false }.ToString());
        try
        {
            file.Open();
            using var command = file.CreateCommand();
            command.CommandText = Tables;
            command.ExecuteNonQuery();
            return file;
        }
        catch
        {
            file.Dispose();
            throw;
        }
    }
}
