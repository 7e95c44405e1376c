using Client.fleet;
using Engine.input;

namespace Client.caribbean.promotion;

/// <summary>What a captain's next step takes, or why there is none.</summary>
public sealed class CapacityUI : UIItem
{
    private readonly Text alertTipsTxt, introTxt;
    private readonly Icon icon;
    private readonly MoneyLabel money;
    private readonly XButton fillBtn;

    private down.UpdateItem material = new();
    private int lackCount;

    public CapacityUI(SceneObject node, Text alertTipsTxt, Text introTxt, Action upCall) : base(node)
    {
        (this.alertTipsTxt, this.introTxt) = (alertTipsTxt, introTxt);
        icon = new Icon(Find("icon")!, 128, 128);
        money = new MoneyLabel(Find("money")!);
        fillBtn = new XButton(Find("fillBtn")!, null, ClickFill);
        _ = new XButton(Find("btn")!, null, upCall);
    }

    public override void SetActive(bool show)
    {
        base.SetActive(show);
        alertTipsTxt.Object.Active = show;
    }

    public void Show(down.CaptainInfo captain)
    {
        var capacity = CaptainData.GetCapacity(captain.id, CapacityType.GetNext(captain.capacity));
        var notice = captain.quality < QualityType.QUALITY5 ? Txt.Format(C.c("需要先升为{0}船长"), DisStyle.GetQualityStr(QualityType.QUALITY5, false))
            : captain.capacity >= CapacityType.LEGEND_TRUE ? Txt.Format(C.c("恭喜您拥有{0}"), ProtobufUtils.GetName(captain, html: true))
            : capacity is not { material.Count: > 0 } ? C.c("这位船长不能升阶")
            : null;
        introTxt.Value = "";
        alertTipsTxt.Value = notice ?? "";
        alertTipsTxt.Object.Active = notice is not null;
        transform.Active = notice is null;
        if (notice is null) ShowRequirement(capacity!);
    }

    private void ShowRequirement(Param.Upcapacity capacity)
    {
        material = new down.UpdateItem { itemsn = capacity.material[0].itemsn };
        var owned = Proxies.item.GetItemCount(material.itemsn);
        var needed = capacity.material[0].count + CapacityModel.Surcharge(capacity);
        lackCount = needed - owned;
        icon.ShowData(material);
        Write("itemTxt", ProtobufUtils.GetName(material, useColor: true));
        Write("numTxt", Wording.OfNeeded(owned, needed));
        money.ShowMoney(capacity.price);
        SecondClick.Spare(Find("btn")!);
        introTxt.Value = capacity.intro;
        fillBtn.SetActive(lackCount > 0 && capacity.up_capacity == CapacityType.LEGEND);
    }

    private void ClickFill()
    {
        var item = ItemData.Shown(material.itemsn);
        var count = lackCount;
        MoneyAlert.Show(Txt.Format(C.c("获得{0}×{1}"), ProtobufUtils.GetName(item), count), () => Proxies.item.BuyDirect(item.id, count), null,
            C.c("购买道具"), count * item.price_tongbao, CurrencyType.TYPE_TONGBAO);
    }
}
