namespace Client.ui.tips;

/// <summary>The one tooltip that the whole game shares. It is open while the pointer lingers on something.</summary>
public static class Tips
{
    private static BaseTips? tips;   // null: before the start

    public static void Init() => tips = new BaseTips(Layouts.Build("other/tips/tips"));

    /// <param name="record">Goods, an item, a skill or a text.</param>
    public static void ShowTips(object? record, UIRect? rect) => tips?.ShowData(record, rect);

    public static void CloseItemTips() => tips?.Close();
}
