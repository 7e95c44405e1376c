using Engine.input;
using Protocol.shop;

namespace Client.shop.mall;

/// <summary>The chosen goods: how many may be had, how many shall be, and for how much.</summary>
public sealed class MallGoodsInfo : UIItem
{
    private readonly Icon icon;
    private readonly MoneyLabel m;
    private readonly PageUI page;
    private readonly Action<int, int> buyCall;
    private down.ShopGoods data = new();

    public MallGoodsInfo(SceneObject view, Action<int, int> buy) : base(view)
    {
        buyCall = buy;
        icon = IconShelf.IconOn(Find("icon")!);
        m = new MoneyLabel(Find("money")!);
        page = new PageUI(Find("page")!, fastFunc: ShowCost) { pageNumChange = ShowCost };
        _ = new XButton(Find("btn")!, C.c("购买"), ClickBuy);
    }

    /// <summary>The changing tabs sell each lot once and whole.</summary>
    private int Count => ShopTabId.IsChanging(data.tab) ? 1 : page.pagenum;

    public void Show(down.ShopGoods goods)
    {
        data = goods;
        SetActive(true);
        icon.ShowData(new down.UpdateItem { itemsn = goods.itemsn });
        var isLot = ShopTabId.IsChanging(goods.tab);
        var left = Math.Max(0, goods.max - goods.num);
        Write("limitTxt",
            isLot ? Phrases.Pile(ProtobufUtils.GetName(ItemData.Shown(goods.itemsn)), goods.count) :
            Txt.Format(goods.tab == ShopTabId.Starfish ? C.c("限购:{0}") : C.c("每日限购:{0}"), left));
        page.SetActive(!isLot);
        SecondClick.Spare(Find("btn")!);   // whoever wants several says so on the pager
        page.UpdatePage(Math.Min(1, left), left, Math.Min(1, left));
    }

    private void ShowCost() => m.ShowVaule((long)Pricing.Each(data) * Count, data.currency);

    private void ClickBuy()
    {
        if (data.num < data.max) buyCall(data.id, Count);
        else if (data.tab == ShopTabId.Starfish) Alert.ShowNotice(C.c("活动商品限量，看看其他商品吧"));
        else Errors.ShowGameError(Status.SoldOutToday);
    }
}
