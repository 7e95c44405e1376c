using System.Collections;

namespace Protocol.data;

/// <summary>
/// A table of the game's fixed data, which nobody can change or sort. A row is found by its key at once;
/// of several rows with one key it is the first, as a search from the top would find it.
/// </summary>
public sealed class Table<TRow> : IReadOnlyList<TRow> where TRow : class
{
    private readonly TRow[] rows;
    private readonly Func<TRow, int>? key;
    // Built when first asked: most tables are only walked through, and the start should not wait for them.
    private Dictionary<int, TRow>? byKey;

    /// <summary>What a look-up holds before the game's data is there.</summary>
    public static readonly Table<TRow> Empty = new([], _ => 0);

    public Table(IEnumerable<TRow> rows, Func<TRow, int>? key = null) => (this.rows, this.key) = ([.. rows], key);

    public int Count => rows.Length;

    public TRow this[int index] => rows[index];

    /// <returns>Null: no row has this key.</returns>
    public TRow? Find(int id) => (byKey ?? Index()).GetValueOrDefault(id);

    public IEnumerator<TRow> GetEnumerator() => ((IEnumerable<TRow>)rows).GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => rows.GetEnumerator();

    private Dictionary<int, TRow> Index()
    {
        var index = new Dictionary<int, TRow>(rows.Length);
        if (key == null) throw new InvalidOperationException($"A table of {typeof(TRow).Name} has no key.");
        foreach (var row in rows) index.TryAdd(key(row), row);
        return byKey = index;   // two threads may both build it; both are right
    }
}
