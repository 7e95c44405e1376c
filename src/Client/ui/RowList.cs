namespace Client.ui;

/// <summary>A scrolling list, grown from the hidden child "row" of its content. Rows are made when they are first needed, and kept.</summary>
/// <param name="pitch">From one row to the next.</param>
public sealed class RowList<TRow>(SceneObject content, float pitch, Func<SceneObject, TRow> make) where TRow : UIItem
{
    private readonly SceneObject template = content.Find("row")!;
    private readonly SceneObject? emptyTxt = content.GetAbove<ScrollView>()?.Object.Find("emptyTxt");   // null: an empty list says nothing
    private readonly List<TRow> rows = [];
    private int count;

    /// <summary>So many lie side by side.</summary>
    public int Columns { get; init; } = 1;

    /// <summary>From one column to the next. Null: as from one row to the next.</summary>
    public float? Across { get; init; }

    /// <summary>It grows to the right, and not down.</summary>
    public bool Sideways { get; init; }

    /// <summary>The rows that show something, from the top.</summary>
    public IReadOnlyList<TRow> Shown => rows.GetRange(0, count);

    public void Show<T>(IReadOnlyList<T> list, Action<TRow, T> fill)
    {
        count = list.Count;
        while (rows.Count < count)
        {
            var row = template.Clone();
            row.Name = "row" + rows.Count;
            var (down, across) = Sideways ? (0, rows.Count) : Math.DivRem(rows.Count, Columns);
            row.Position = template.Position + new System.Numerics.Vector3(across * (Across ?? pitch), -down * pitch, 0);
            rows.Add(make(row));
        }
        rows.Show(list, fill);
        if (emptyTxt is not null) emptyTxt.Active = count == 0;
        if (Sideways) content.Rect!.Width = pitch * count;
        else content.Rect!.Height = pitch * ((count + Columns - 1) / Columns);
    }

    public void ToStart() => content.GetAbove<ScrollView>()?.ToStart();
}
