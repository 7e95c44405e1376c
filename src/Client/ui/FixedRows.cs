namespace Client.ui;

public static class FixedRows
{
    /// <summary>The n-th row shows the n-th thing. Rows without one are hidden; things without a row aren't shown.</summary>
    public static void Show<TRow, T>(this IReadOnlyList<TRow> rows, IReadOnlyList<T> things, Action<TRow, T> fill) where TRow : UIItem
    {
        foreach (var (i, row) in rows.Index())
        {
            row.SetActive(i < things.Count);
            if (i < things.Count) fill(row, things[i]);
        }
    }
}
