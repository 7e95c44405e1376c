namespace Client.contests.boss;

/// <summary>What a draw may bring, or what an attack may drop.</summary>
public sealed class LuckyDrawPool : Panel
{
    /// <param name="bl">True: the prizes of the draw.</param>
    public static void Show(bool bl) => InitPanel<LuckyDrawPool>("carib/luckyDrawPool", LayerDistance.Lv2).bl = bl;

    private bool bl;
    private Carousel page;
    private List<Icon> iconList;
    private List<down.UpdateItem> items = [];

    protected override void InitFace()
    {
        page = new Carousel(Find("Page"), ShowItems);
        iconList = ContestItem.Icons(Find("iconGroup"), 125);
    }

    protected override void OnLive()
    {
        SetTitle(bl ? C.c("击杀BOSS后在以下道具中抽奖") : C.c("攻击BOSS可能掉落以下道具"));
        items = ProtobufUtils.GetItems(bl
            ? YuanyangData.act4DrawPool.SelectMany(static row => row.item.Take(1))
            : from row in YuanyangData.act4AttackAward where row.itemsn != 0 orderby row.order select new Param.ItemCount { itemsn = row.itemsn, count = row.num });
        page.Open(0, (items.Count + iconList.Count - 1) / iconList.Count);
        SetVisible(true);
    }

    private void ShowItems(int index)
    {
        foreach (var (i, icon) in iconList.Index())
            if (items.ElementAtOrDefault(index * iconList.Count + i) is { } item) icon.ShowData(item);
            else icon.ShowNone();
    }
}
