namespace Harbour.battle;

/// <summary>One page of a ranking. Clients count on ten rows.</summary>
public readonly record struct Page(int Number, int Count)
{
    private const int Rows = 10;

    /// <summary>For a number out of range, the nearest.</summary>
    public static Page Of(int asked, int entries)
    {
        var count = Math.Max(1, (entries + Rows - 1) / Rows);
        return new(Math.Clamp(asked, 1, count), count);
    }

    public IEnumerable<(int Rank, T Entry)> From<T>(IEnumerable<T> all) => all.Select(static (entry, i) => (i + 1, entry)).Skip((Number - 1) * Rows).Take(Rows);
}
