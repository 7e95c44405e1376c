using Client.shop.charge;
using Client.shop.pay;

namespace Client.shop.welfare;

/// <summary>The offer of the permanent card.</summary>
public sealed class FuliCard : UIItem
{
    private readonly XButton btn;
    private down.PurchaseCardUI.ProductInfo? cardData;   // null: the server hasn't named one

    public FuliCard(SceneObject section) : base(section)
    {
        btn = new XButton(Find("btn")!, C.c("立即购买"), ClickGet);
        GetChild<Image>("piece")!.Picture = Proxies.res.GetRes("shop_card_ever");
    }

    public void Show(List<down.PurchaseCardUI.ProductInfo> cards)
    {
        cardData = cards.Find(static it => it.day == ChargeModel.Permanent);
        btn.SetActive(cardData is { leftday: 0 });
        if (cardData is not { } card) return;
        Find("boughtTxt")!.Active = card.leftday != 0;
        Write("t0", card.name);
        Write("t1", Txt.Format(C.c("每日登录赠送 {0}"), SetBig(Txt.Format(C.c("{0}金币"), card.feiqian))));
        Write("t2", Txt.Format(
            C.c("另获得 {0} (可从{1}升至{2})"), SetBig(Txt.Format(C.c("{0}VIP经验"), card.vipExp + card.feiqian)), SetBig(C.c("VIP1")), SetBig(C.c("VIP5"))));
    }

    private static string SetBig(string text) => Style.SetSize(Style.SetColor(text, "#FBFF00FF"), 36);

    private void ClickGet()
    {
        if (cardData is { } card) PayChooseCn.Show(card.id, card.currency, card.fee, card.tongbao, 0, canChangeNum: false, card.resid);
    }
}
