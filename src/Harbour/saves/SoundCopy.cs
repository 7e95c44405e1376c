using Microsoft.Data.Sqlite;

namespace Harbour.saves;

/// <summary>The save file was damaged.</summary>
/// <param name="BackTo">The last change that is in the copy which has taken its place. Null: there was none, and the world begins anew.</param>
public sealed record Loss(DateTimeOffset? BackTo);

/// <summary>The last state of the save file that was found sound, made at each start and end. It lies beside the file.</summary>
internal sealed class SoundCopy(string path, Action<string> log)
{
    private const int Damaged = 11, NoDatabase = 26, NoSuchTable = 1;
    private static readonly string[] Parts = ["", "-wal", "-shm"];

    private readonly string copy = path + ".sound";

    /// <summary>Null: all is well.</summary>
    public Loss? GoBackIfDamaged()
    {
        // To SQLite an empty file is a new one.
        var damage = File.Exists(copy) && new FileInfo(path) is not { Exists: true, Length: > 0 } ? "it is empty" : DamageOf(path);
        if (damage == null) return null;

        if (File.Exists(copy) && DamageOf(copy) != null) SetAside(copy);
        var loss = new Loss(File.Exists(copy) ? File.GetLastWriteTimeUtc(copy) : null);
        log($"The harbour's saves are damaged ({damage}) and are set aside as {SetAside(path)}. "
            + (loss.BackTo is { } then ? $"It goes on with its copy of {then:u}." : "There is no copy: it begins anew."));

        if (loss.BackTo == null) SaveFile.Claim(path);
        else File.Copy(copy, path);
        return loss;
    }

    /// <summary>Whole or not at all, and only if what was copied is sound. Neither a full disk nor a scanner that holds a file is a reason not to play.</summary>
    public void Renew()
    {
        try
        {
            if (new FileInfo(path) is { Exists: true, Length: > 0 } && !IsUpToDate) Copy();
        }
        catch (Exception e) when (e is SqliteException or IOException or UnauthorizedAccessException)
        {
            log($"The harbour's saves can't be copied: {e.Message}");
        }
    }

    private void Copy()
    {
        var fresh = $"{copy}.{Guid.NewGuid():N}";
        try
        {
            var changed = File.GetLastWriteTimeUtc(path);
            SaveFile.Claim(fresh);
            using (var from = SaveFile.Connect(path))
            using (var to = SaveFile.Connect(fresh))
            {
                from.Open();
                from.BackupDatabase(to);
            }
            if (DamageOf(fresh) != null) return;
            File.SetLastWriteTimeUtc(fresh, changed);
            File.Move(fresh, copy, overwrite: true);
        }
        finally
        {
            foreach (var part in Parts.Where(part => File.Exists(fresh + part))) File.Delete(fresh + part);
        }
    }

    /// <summary>The copy bears the time of what it copies. Neither has to be earlier: the clock may have been set back.</summary>
    private bool IsUpToDate => File.GetLastWriteTimeUtc(copy) == File.GetLastWriteTimeUtc(path) && !File.Exists(path + "-wal");

    /// <summary>Null: none was found.</summary>
    private static string? DamageOf(string path)
    {
        if (new FileInfo(path) is not { Exists: true, Length: > 0 }) return null;
        try
        {
            using var file = SaveFile.Connect(path);
            file.Open();
            if (SaveFile.Ask(file, "PRAGMA integrity_check(1)") is string found and not "ok") return found.ReplaceLineEndings(" ");
            return SaveFile.HasSums(file) ? WrongSum(file) : null;
        }
        catch (SqliteException e) when (Saves.IsLocked(e))
        {
            return null;    // another game is at work on it, and has checked it at its own start
        }
        catch (SqliteException e) when (e.SqliteErrorCode is Damaged or NoDatabase or NoSuchTable)
        {
            return e.Message;
        }
    }

    private static string? WrongSum(SqliteConnection file)
    {
        using var command = file.CreateCommand();
        command.CommandText = "SELECT kind, body, sum FROM saves WHERE sum IS NOT NULL";
        using var rows = command.ExecuteReader();
        while (rows.Read())
            if (rows[1] is not byte[] body || SaveFile.Sum(body) != rows.GetInt64(2)) return $"a save of the kind \"{rows[0]}\" has changed";
        return null;
    }

    /// <summary>Under a name that nothing has had before: somebody may yet rescue what is in it.</summary>
    private static string SetAside(string file)
    {
        var aside = Enumerable.Range(1, int.MaxValue).Select(n => $"{file}.bad{(n > 1 ? n : "")}").First(static name => !Parts.Any(part => File.Exists(name + part)));
        foreach (var part in Parts.Where(part => File.Exists(file + part))) File.Move(file + part, aside + part);
        return Path.GetFileName(aside);
    }
}
