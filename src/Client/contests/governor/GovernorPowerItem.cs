namespace Client.contests.governor;

/// <summary>One of a governor's privileges.</summary>
public sealed class GovernorPowerItem : ContestItem
{
    private readonly Icon icon;
    private readonly XButton btn;

    /// <summary>Null: there is never anything to claim.</summary>
    public Action? clickCall;

    public GovernorPowerItem(SceneObject node) : base(node)
    {
        icon = new Icon(Find("icon")!, 92, 92);
        btn = OnTap("btn", () => clickCall?.Invoke());
    }

    internal static string NameOf(int goods) => GoodsData.GetGoodsById(goods) is { } row ? DisStyle.GetQualityName(row.name, row.quality) : "";

    public void ShowGoods(down.GovernorUI data)
    {
        icon.ShowData(GoodsData.GetGoodsById(data.nativeGoods));
        Show(data.nativeStat, C.c("解锁特产货物"), NameOf(data.nativeGoods), CityData.GetCityById(data.nativeCity)?.name, C.c("每日12点刷新"));
    }

    public void ShowTax(down.GovernorUI data)
    {
        icon.ShowRes("item_czfuli1.psd");
        Show(data.exStat, C.c("城市贸易税收"), Txt.Format(C.c("城主获得此城市贸易利润的 {0}"), Percent(VariableData.CaribGovernorTax())));
    }

    public void ShowProfit()
    {
        icon.ShowRes("item_czfuli2.psd");
        Show(0, C.c("更高贸易利润"), Txt.Format(C.c("城主在此城市额外获利 {0}"), Percent(VariableData.CaribGovernorProfit())));
    }

    public void ShowHunt()
    {
        icon.ShowRes("item_xunbaotequan.psd");
        Show(0, C.c("额外寻宝特权"), C.c("城主在此城市寻宝可获得武装度的正面战力加成"));
    }

    private void Show(int state, params string?[] texts)
    {
        for (var i = 0; Find("t" + i) is not null; i++) Write("t" + i, texts.ElementAtOrDefault(i));
        btn.SetActive(state == AwardStage.Due);
    }

    private static string Percent(int share) => Style.SetColor(Txt.Format("{0}%", share), Governor.Green);
}
