namespace Tables.checks;

/// <summary>Rows that each hold a range of numbers, one after the other without gaps.</summary>
public static class Ranges
{
    public static void Check<TRow>(List<TRow> rows, Func<TRow, List<int>> range, string column, Written written) where TRow : notnull
    {
        int? next = null;
        foreach (var row in rows)
            if (range(row) is not [var from, var to] || from > to) written.Report(row, column, "the lowest and the highest number are expected");
            else
            {
                if (next is { } expected && from != expected) written.Report(row, column, $"must begin at {expected}");
                next = to + 1;
            }
    }
}
