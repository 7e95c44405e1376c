using Client.world.market;

namespace Client.world.business;

/// <summary>One goods of the buy guide.</summary>
/// <param name="part">This goods' child of a group.</param>
public sealed class EpIconItem(Func<string, SceneObject> part) : UIItem(part("icon"))
{
    private readonly Icon icon = new(part("icon"), 134, 134);
    private readonly MoneyLabel moneys = new(part("moneyIcon"));
    private readonly Text nameTxt = part("names").Get<Text>()!, bestTxt = part("bestTxt").Get<Text>()!;
    private readonly SceneObject upIcon = part("upGroup");

    /// <param name="isAct">It is in demand today.</param>
    public void Show(down.BuyInfo info, bool isAct)
    {
        SetActive(true);
        var goods = GoodsData.GetGoodsById(info.goodsid);
        icon.ShowGoods(goods, info.isOpen);
        nameTxt.Value = GoodsLook.Name(goods);
        upIcon.Active = isAct;

        var best = info.datalist.FirstOrDefault();
        moneys.SetActive(best is not null);
        moneys.ShowMoney(best?.profit ?? 0);
        bestTxt.Value = CityData.GetCityById(best?.cityid ?? 0) is { } port ? Txt.Format(C.c("销往{0}"), port.name) : "";
    }

    public override void SetActive(bool show)
    {
        icon.SetActive(show);
        moneys.SetActive(show);
        nameTxt.Object.Active = bestTxt.Object.Active = upIcon.Active = show;
    }
}
