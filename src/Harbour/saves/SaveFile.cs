using System.Numerics;
using System.Runtime.InteropServices;
using Microsoft.Data.Sqlite;

namespace Harbour.saves;

/// <summary>
/// The one SQLite file in the player's data folder. It is checked beside the start; only who needs a save waits for that.
/// </summary>
internal sealed class SaveFile : IDisposable
{
    // Each time that the journal has so many pages, a command waits until the disk has them. SQLite's own 1000 are full after a hundred commands.
    private const string Tables =
        "PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL; PRAGMA wal_autocheckpoint = 4000;" +
        "CREATE TABLE IF NOT EXISTS saves (kind TEXT, id TEXT, body BLOB NOT NULL, sum INTEGER, PRIMARY KEY (kind, id)) WITHOUT ROWID;";

    private readonly string path = ":memory:";
    private readonly SoundCopy? copy;    // null: in memory only
    private Task<Loss?> checking = Task.FromResult<Loss?>(null);
    private SqliteConnection? connection;    // null: nobody has needed it yet
    private bool isClosed;

    public SaveFile(string? folder, Action<string> log)
    {
        if (folder == null) return;
        Directory.CreateDirectory(folder);
        path = Path.Combine(folder, "harbour.db");
        Claim(path);

        copy = new SoundCopy(path, log);
        checking = Task.Run(Check);
    }

    /// <summary>Null: the file was sound at this start.</summary>
    public Loss? Loss => checking.GetAwaiter().GetResult();

    public SqliteConnection Connection
    {
        get
        {
            ObjectDisposedException.ThrowIf(isClosed, this);
            if (checking.IsFaulted) checking = Task.Run(Check);    // whatever kept the file closed may have passed
            checking.GetAwaiter().GetResult();
            return connection ??= Prepared(Connect(path));
        }
    }

    /// <summary>Stands beside each save: SQLite finds damage to its own structure, but not to what lies in it.</summary>
    public static long Sum(ReadOnlySpan<byte> body)
    {
        var sum = uint.MaxValue;
        foreach (var word in MemoryMarshal.Cast<byte, ulong>(body)) sum = BitOperations.Crc32C(sum, word);
        foreach (var rest in body[(body.Length - body.Length % sizeof(ulong))..]) sum = BitOperations.Crc32C(sum, rest);
        return sum;
    }

    public void Dispose()
    {
        if (isClosed) return;
        isClosed = true;
        Task.WhenAny(checking).Wait();
        if (connection == null) return;
        connection.Dispose();
        copy?.Renew();
    }

    private Loss? Check()
    {
        var loss = copy!.GoBackIfDamaged();
        copy.Renew();    // the last game may have been killed before it could
        return loss;
    }

    /// <summary>Whoever reads a user name in the saves can play as that player, so only their owner may.</summary>
    internal static void Claim(string path)
    {
        if (OperatingSystem.IsWindows() || File.Exists(path)) return;    // on Windows the player's folder is closed to others
        const UnixFileMode owner = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        new FileStream(path, new FileStreamOptions { Mode = FileMode.OpenOrCreate, Access = FileAccess.Write, Share = FileShare.ReadWrite, UnixCreateMode = owner }).Dispose();
    }

    /// <summary>Not open yet. Without the pool a closed harbour lets go of its file.</summary>
    internal static SqliteConnection Connect(string path) => new(new SqliteConnectionStringBuilder
    {
        DataSource = path,
        Pooling = false,
        DefaultTimeout = 1,    // seconds: another game holds the file for milliseconds, and a player waits
    }.ToString());

    /// <summary>Files of the first version have no sums.</summary>
    internal static bool HasSums(SqliteConnection file) => Ask(file, "SELECT 1 FROM pragma_table_info('saves') WHERE name = 'sum'") != null;

    internal static object? Ask(SqliteConnection file, string text)
    {
        using var command = file.CreateCommand();
        command.CommandText = text;
        return command.ExecuteScalar();
    }

    private static SqliteConnection Prepared(SqliteConnection file)
    {
        try
        {
            file.Open();
            Ask(file, Tables);
            Ask(file, "DELETE FROM saves WHERE false");    // fails where it is open for reading only, as on Windows while another program reads it
            if (HasSums(file)) return file;

            using var alone = file.BeginTransaction(deferred: false);
            if (!HasSums(file)) Ask(file, "ALTER TABLE saves ADD COLUMN sum INTEGER");
            alone.Commit();
            return file;
        }
        catch
        {
            file.Dispose();
            throw;
        }
    }
}
