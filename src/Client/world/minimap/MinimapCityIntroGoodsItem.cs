using Client.world.market;

namespace Client.world.minimap;

/// <summary>One goods on a port's card, with its price.</summary>
/// <param name="part">This goods' child of a group.</param>
public sealed class MinimapCityIntroGoodsItem(Func<string, SceneObject> part) : UIItem(part("iconG"))
{
    private readonly Icon icon = new(part("iconG"), 126, 126);
    private readonly MoneyLabel money = new(part("moneyG"));
    private readonly Text nameTxt = part("txtG").Get<Text>()!;

    public void Show(down.BuyInfo info)
    {
        SetActive(true);
        var goods = GoodsData.GetGoodsById(info.goodsid);
        nameTxt.Value = GoodsLook.Name(goods);
        icon.ShowGoods(goods, info.isOpen);
        money.ShowVaule(info.price, info.currency);
    }

    public override void SetActive(bool show)
    {
        icon.SetActive(show);
        money.SetActive(show);
        nameTxt.Object.Active = show;
    }
}
