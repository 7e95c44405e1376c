namespace Client.contests.tournament;

/// <summary>What the places on the ladders bring.</summary>
public sealed class ZhengbaAward : Panel
{
    public static void Show() => InitPanel<ZhengbaAward>("carib/zhengbaAward", LayerDistance.Lv1);

    protected override void InitFace()
    {
        ZhengbaAwardItem.ListIn(this).Show(YuanyangData.zhengbaGroup, static (row, band) => row.Show(band));
        SetVisible(true);
    }
}

/// <summary>What the knockout brings.</summary>
public sealed class ZhengbaAwardTop8 : Panel
{
    public static void Show() => InitPanel<ZhengbaAwardTop8>("carib/zhengbaAwardTop8", LayerDistance.Lv1);

    protected override void InitFace()
    {
        ZhengbaAwardItem.ListIn(this).Show(YuanyangData.zhengbaFinal, static (row, result) => row.Show0(result));
        SetVisible(true);
    }
}

public sealed class ZhengbaAwardItem(SceneObject node) : ContestItem(node)
{
    private const int space = 150;

    internal static RowList<ZhengbaAwardItem> ListIn(Panel window) => new(window.Find("award/view/content"), space, static row => new(row));

    public void Show(Param.ZhengbaGroup band) => Show(Txt.Format(C.c("第{0}名"), string.Join('-', band.rank.Distinct())),
        new() { money = band.money, feiqian = band.feiqian, pearl = band.pearl, glory = band.glory, items = ProtobufUtils.GetItems(band.item) });

    public void Show0(Param.ZhengbaFinal result) => Show(result.name,
        new() { money = result.money, feiqian = result.feiqian, pearl = result.pearl, glory = result.glory, items = ProtobufUtils.GetItems(result.item) });

    private void Show(string label, AwardIconVo award)
    {
        Write("number", label);
        award.iconList = Icons(Find("iconGroup")!, 100);
        DisStyle.ShowAwardIcons(award);
    }
}
