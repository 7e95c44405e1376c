namespace Harbour.data;

/// <summary>One page of a list, counted from 1. Even an empty list has one.</summary>
public readonly record struct Page(int Number, int Count, int Rows)
{
    /// <summary>For a number out of range, the nearest.</summary>
    /// <param name="rows">Clients count on ten in most rankings.</param>
    public static Page Of(int asked, int entries, int rows = 10)
    {
        var count = Math.Max(1, (entries + rows - 1) / rows);
        return new(Math.Clamp(asked, 1, count), count, rows);
    }

    public IEnumerable<T> Cut<T>(IEnumerable<T> all) => all.Skip((Number - 1) * Rows).Take(Rows);

    public IEnumerable<(int Rank, T Entry)> From<T>(IEnumerable<T> all) => Cut(all.Select(static (entry, i) => (i + 1, entry)));
}
