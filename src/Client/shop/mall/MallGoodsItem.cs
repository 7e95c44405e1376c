using Protocol.shop;

namespace Client.shop.mall;

/// <summary>One of the goods, with its price and perhaps a label: a discount, or "bought".</summary>
public sealed class MallGoodsItem : UIItem
{
    private const string Labels = "UI/标签", SoldLabel = "标签_2", SaleLabel = "标签_3";

    private readonly Icon icon;
    private readonly MoneyLabel m;
    private readonly Action<MallGoodsItem> selectFunc;

    public down.ShopGoods shopGoods { get; private set; } = new();

    public MallGoodsItem(SceneObject cell, Action<MallGoodsItem> selectFunc) : base(cell)
    {
        this.selectFunc = selectFunc;
        icon = IconShelf.IconOn(Find("icon")!);
        icon.OnClick = _ => OnClickHandler();
        m = new MoneyLabel(Find("money")!);
        UseClick();
    }

    public override void OnClickHandler() => selectFunc(this);

    public void Show(down.ShopGoods goods)
    {
        shopGoods = goods;
        var stack = new down.UpdateItem { itemsn = goods.itemsn };
        var isChanging = ShopTabId.IsChanging(goods.tab);
        icon.ShowData(stack);
        if (isChanging) icon.ShowIntro(goods.count);
        Write("nameTxt", ProtobufUtils.GetName(stack, true));

        var isBought = isChanging && goods.max == goods.num;
        m.ShowVaule(isBought ? Pricing.Share(goods.proportion, goods.price) : Pricing.Each(goods), goods.currency);
        if (!(Find("officon")!.Active = isBought || Pricing.IsDiscounted(goods))) return;
        GetChild<Image>("officon")!.Picture = Proxies.res.LoadSprite(Labels, isBought ? SoldLabel : SaleLabel);
        // Chinese names what is left to pay, English what is saved.
        var percent = Pricing.Share(goods.proportion, 100);
        Write("officon/offTxt", isBought ? C.c("已购") : Txt.Format(C.c("{0}折"), percent / 10.0, 100 - percent));
    }
}
