namespace Client.ui;

/// <summary>A scrolling list, grown from the hidden child "row" of its content. Rows are made when they are first needed, and kept.</summary>
/// <param name="pitch">From one row to the next.</param>
public sealed class RowList<TRow>(SceneObject content, float pitch, Func<SceneObject, TRow> make) where TRow : UIItem
{
    private readonly SceneObject template = content.Find("row")!;
    private readonly List<TRow> rows = [];
    private int count;

    /// <summary>The rows that show something, from the top.</summary>
    public IReadOnlyList<TRow> Shown => rows.GetRange(0, count);

    public void Show<T>(IReadOnlyList<T> list, Action<TRow, T> fill)
    {
        count = list.Count;
        while (rows.Count < count)
        {
            var row = template.Clone();
            row.Name = "row" + rows.Count;
            row.Position = template.Position with { Y = template.Position.Y - pitch * rows.Count };
            rows.Add(make(row));
        }
        for (var i = 0; i < rows.Count; i++)
        {
            rows[i].SetActive(i < count);
            if (i < count) fill(rows[i], list[i]);
        }
        content.Rect!.Height = pitch * count;
    }

    public void ToStart() => content.GetAbove<ScrollView>()?.ToStart();
}
