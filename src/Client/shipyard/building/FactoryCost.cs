using Client.fleet;

namespace Client.shipyard.building;

/// <summary>What is missing for a build, and what that costs in gold.</summary>
public sealed class FactoryCost : Panel
{
    public static FactoryCost Show() => InitPanel<FactoryCost>("factoryshipcost", LayerDistance.Lv2);

    /// <summary>Sends the order. Null: nobody has said how.</summary>
    public Action? composeFunc;

    private FactoryCostItem[] rows;
    private MoneyLabel total;

    protected override void InitFace()
    {
        rows = [.. Find("rowG").Children.Select(static row => new FactoryCostItem(row))];
        total = new MoneyLabel(Find("total"));
        _ = new XButton(Find("btn"), null, () => composeFunc?.Invoke());
        SetVisible(true);
    }

    public void Show(List<FactoryCostVo> costList)
    {
        foreach (var (i, row) in rows.Index()) row.Show(costList.ElementAtOrDefault(i));
        total.ShowTongbao(costList.Sum(static cost => (long)cost.tongbao));
    }
}

public sealed class FactoryCostItem(SceneObject node) : UIItem(node)
{
    private readonly Icon icon = new(node.Find("icon")!, 84, 84);
    private readonly MoneyLabel gold = new(node.Find("money")!);

    /// <param name="cost">Null hides the row.</param>
    public void Show(FactoryCostVo? cost)
    {
        SetActive(cost is not null);
        if (cost is null) return;

        icon.ShowNone();
        if (cost.data is null) icon.ShowRes(cost.resid);
        else icon.ShowData(cost.data);
        icon.ShowIntro(cost.countStr);
        Write("txt", Wording.Judged(cost.intro, cost.isOk));
        gold.ShowTongbao(cost.tongbao);
    }
}
