using Microsoft.Data.Sqlite;

namespace Harbour.saves;

/// <summary>
/// Everything that outlives a session: captains, accounts, worlds. A save is any record, found by its type and an id;
/// a class of the harbour's own says with <see cref="SavedAsAttribute"/> what it is called there.
/// All work on them runs inside Do: what was opened is written when the work ends well, and is as before when it throws.
/// Open a save anew in each piece of work; an object kept from an earlier one may be out of date.
/// </summary>
public sealed class Saves : IDisposable
{
    private sealed class Entry(object record, byte[]? written)
    {
        public readonly object Record = record;
        public byte[]? Written = written;    // null: not in the file yet

        public bool HasChanged => !Holds(Records.Encode(Record));

        public bool Holds(byte[] bytes) => Written is { } before && before.AsSpan().SequenceEqual(bytes);
    }

    private const int MostAbsent = 10_000;

    private readonly SaveFile file;
    private readonly Dictionary<(Type, string), Entry> known = [];
    private readonly HashSet<(Type Type, string Id)> opened = [];

    /// <summary>Looked for in vain. Every beat asks for saves that most realms and captains never have.</summary>
    private readonly HashSet<(Type, string)> absent = [];

    private long version;
    private bool isWorking;

    public Saves(HarbourSettings settings) => file = new SaveFile(settings.DataFolder, settings.Log);

    /// <summary>Null: the file was sound at this start.</summary>
    public Loss? Loss => file.Loss;

    /// <summary>Why changes can't be written, such as a full disk. Null: the last ones were.</summary>
    public Exception? Failure { get; private set; }

    /// <summary>Held during each piece of work.</summary>
    internal Lock Lock { get; } = new();

    /// <summary>Whether work failed only because another program holds the file.</summary>
    public static bool IsLocked(Exception failure) => failure is SqliteException { SqliteErrorCode: 5 or 6 };

    /// <summary>The save of that id, a new one if there is none yet.</summary>
    public T Open<T>(string id) where T : class, new() => Find<T>(id) ?? Begin<T>(id);

    /// <summary>The save of that id; null: there is none.</summary>
    public T? Find<T>(string id) where T : class
    {
        var record = Peek<T>(id);
        if (record != null) opened.Add((typeof(T), id));
        return record;
    }

    /// <summary>A record to be read only: it isn't encoded and compared when the work ends.</summary>
    public T? Peek<T>(string id) where T : class
    {
        var key = (typeof(T), id);
        if (!known.TryGetValue(key, out var entry))
        {
            if (absent.Contains(key)) return null;
            if (Read(key) is not { } bytes)
            {
                if (absent.Count == MostAbsent) absent.Clear();    // clients may name whatever they like
                absent.Add(key);
                return null;
            }
            known[key] = entry = new Entry(Records.Decode(typeof(T), bytes), bytes);
        }
        return (T)entry.Record;
    }

    /// <summary>Takes a save out of the file, if there is one.</summary>
    public void Drop<T>(string id)
    {
        var key = (typeof(T), id);
        known.Remove(key);
        opened.Remove(key);
        using var command = Command("DELETE FROM saves WHERE kind = $kind AND id = $id", key);
        command.ExecuteNonQuery();
    }

    /// <summary>Whether a save that is open differs from what the file holds.</summary>
    internal bool HasChanged<T>(string id) => known[(typeof(T), id)].HasChanged;

    /// <summary>Between pieces of work: the saves that were changed though only peeked at. The file lacks those changes.</summary>
    public IReadOnlyList<string> Strayed()
    {
        lock (Lock) return [.. from save in known where save.Value.HasChanged select $"{save.Key.Item1.Name} of {save.Key.Item2}"];
    }

    /// <summary>The ids of all saves of a type, in the order of their ids.</summary>
    public IReadOnlyList<string> Ids<T>()
    {
        using var command = Command("SELECT id FROM saves WHERE kind = $kind ORDER BY id", (typeof(T), ""));
        using var reader = command.ExecuteReader();
        var ids = new SortedSet<string>(opened.Where(key => key.Type == typeof(T)).Select(key => key.Id), StringComparer.Ordinal);
        while (reader.Read()) ids.Add(reader.GetString(0));
        return [.. ids];
    }

    /// <summary>
    /// One piece of work at a time, from whichever thread, and from whichever harbour: two games on one machine share the file.
    /// Work inside work is part of it.
    /// </summary>
    public T Do<T>(Func<T> work)
    {
        lock (Lock)
        {
            if (isWorking) return work();
            try
            {
                return DoAlone(work);
            }
            catch (SqliteException failure) when (!IsLocked(failure))
            {
                Failure = failure;
                throw;
            }
        }
    }

    public void Do(Action work) => Do(() => { work(); return true; });

    public void Dispose()
    {
        lock (Lock) file.Dispose();
    }

    private T DoAlone<T>(Func<T> work)
    {
        using var turn = file.Connection.BeginTransaction(deferred: false);
        ForgetIfOthersWrote();
        isWorking = true;
        try
        {
            var result = work();
            var written = Write();
            turn.Commit();
            foreach (var (entry, bytes) in written) entry.Written = bytes;
            if (written.Count > 0) Failure = null;
            return result;
        }
        catch
        {
            foreach (var key in opened) known.Remove(key);    // the next one reads them from the file again
            absent.Clear();    // what was dropped is back
            throw;
        }
        finally
        {
            opened.Clear();
            isWorking = false;
        }
    }

    private T Begin<T>(string id) where T : class, new()
    {
        var record = new T();
        known[(typeof(T), id)] = new Entry(record, null);
        absent.Remove((typeof(T), id));
        opened.Add((typeof(T), id));
        return record;
    }

    private void ForgetIfOthersWrote()
    {
        using var command = file.Connection.CreateCommand();
        command.CommandText = "PRAGMA data_version";    // stays the same for what we write ourselves
        var now = (long)command.ExecuteScalar()!;
        if (now == version) return;
        known.Clear();
        absent.Clear();
        version = now;
    }

    /// <returns>What was changed, and how it stands in the file once that is committed.</returns>
    private List<(Entry, byte[])> Write()
    {
        var written = new List<(Entry, byte[])>();
        foreach (var key in opened)
        {
            var entry = known[key];
            var bytes = Records.Encode(entry.Record);
            if (entry.Holds(bytes)) continue;

            using var command = Command("INSERT OR REPLACE INTO saves (kind, id, body, sum) VALUES ($kind, $id, $body, $sum)", key);
            command.Parameters.AddWithValue("$body", bytes);
            command.Parameters.AddWithValue("$sum", SaveFile.Sum(bytes));
            command.ExecuteNonQuery();
            written.Add((entry, bytes));
        }
        return written;
    }

    private byte[]? Read((Type, string) key)
    {
        using var command = Command("SELECT body FROM saves WHERE kind = $kind AND id = $id", key);
        return (byte[]?)command.ExecuteScalar();
    }

    private SqliteCommand Command(string text, (Type Type, string Id) key)
    {
        var command = file.Connection.CreateCommand();
        command.CommandText = text;
        command.Parameters.AddWithValue("$kind", SavedAsAttribute.Of(key.Type));
        if (text.Contains("$id")) command.Parameters.AddWithValue("$id", key.Id);
        return command;
    }
}
