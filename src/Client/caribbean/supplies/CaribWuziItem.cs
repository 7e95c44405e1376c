namespace Client.caribbean.supplies;

/// <summary>One way to more supplies. A card that the player doesn't have is paid for.</summary>
public sealed class CaribWuziItem : UIItem
{
    private const int IconSize = 100;

    private readonly Param.Item? card;   // null: the day's ration
    private readonly CaribWuziModel pm;
    private readonly Text introTxt, numTxt;
    private readonly MoneyLabel m;
    private readonly XButton getBtn;

    public CaribWuziItem(SceneObject node, Param.Item? card, CaribWuziModel pm) : base(node)
    {
        (this.card, this.pm) = (card, pm);
        introTxt = GetChild<Text>("introTxt")!;
        numTxt = GetChild<Text>("numTxt")!;
        m = new MoneyLabel(Find("money")!);
        getBtn = new XButton(Find("btn")!, null, Click);
        getBtn.SetMain(card is null);
        var itemIcon = new Icon(Find("icon")!, IconSize, IconSize);
        if (card is null) itemIcon.ShowRes("item_wuzika2.jpg");
        else itemIcon.ShowData(new down.UpdateItem { itemsn = card.id });
    }

    private int myCount => card is null ? 0 : Proxies.item.GetItemBySn(card.id)?.count ?? 0;

    public void Refresh()
    {
        m.SetActive(card is not null && myCount == 0);
        numTxt.Value = myCount > 0 ? Txt.Format(C.c("当前数量:{0}"), myCount) : "";
        if (card is null) ShowRation();
        else
        {
            introTxt.Value = card.name + "\r\n" + Txt.Format(C.c("可恢复{0}物资"), Style.Green(card.value));
            m.ShowTongbao(card.price_tongbao);
        }
    }

    private void ShowRation()
    {
        var vip = VipData.GetDataByVipLevel(Proxies.player.vo.vipLevel);
        var isThere = Proxies.carib.data?.dayWuziStatus == AwardStage.Due;
        introTxt.Value = C.c("每日免费恢复") + "\r\n" + Txt.Format(C.c("你是VIP{0},每日可恢复{1}物资"), vip?.level ?? 0, Style.Green(vip?.wuzi ?? 0));
        getBtn.SetLabel(C.c("领取"));
        getBtn.SetActive(isThere);
        if (!isThere) numTxt.Value = C.c("已领取");
    }

    private void Click()
    {
        if (card is null) pm.GetDayWuzi();
        else if (myCount > 0) pm.UseWuziCard(card.id);
        else
            MoneyAlert.Show(Txt.Format(C.c("需要花费{0}金币,确定吗?"), card.price_tongbao),
                () => pm.UseWuziCard(card.id), null, null, card.price_tongbao, CurrencyType.TYPE_TONGBAO);
    }
}
