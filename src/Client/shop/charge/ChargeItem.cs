using Client.shop.pay;
using Protocol.shop;

namespace Client.shop.charge;

/// <summary>A gold pack or a card.</summary>
public sealed class ChargeItem(SceneObject entry) : UIItem(entry)
{
    /// <summary>Seconds. An offer that runs longer says nothing of its end.</summary>
    private const int Month = 31 * 24 * 3600;

    private string currRes = "";

    public void Show(down.PurchaseUI.ProductInfo pack)
    {
        var limit = pack.limitType != 0 ? Txt.Format(C.c("限购{0}次"), pack.limitNum - pack.usedNum) : "";
        var end = pack.lefttime is > 0 and < Month ? "\n" + Txt.Format(C.c("(剩余{0})"), TimeFormatter.DayOrHM(pack.lefttime)) : "";
        Write(Txt.Format(C.c("{0}金币"), pack.tongbao), pack.intro, limit + end, Pricing.Fee(pack.currency, pack.fee), pack.resid);
        Find("caidai")!.Active = pack.super;
        Sell(() => PayChooseCn.Show(pack.id, pack.currency, pack.fee, pack.tongbao, pack.limitNum, pack.limitNum > 1, pack.resid));
    }

    public void ShowCard(down.PurchaseCardUI.ProductInfo card)
    {
        var isPermanent = card.day == ChargeModel.Permanent;
        Write(
            card.name + "\n" + Txt.Format(C.c("立即获得{0}金币"), card.tongbao),
            isPermanent ? Txt.Format(C.c("(每天登录赠送{0}金币)"), card.feiqian) : Txt.Format(C.c("({0}天内每天登录赠送{1}金币)"), card.day, card.feiqian),
            isPermanent ? C.c("永久有效") : card.leftday > 0 ? Txt.Format(C.c("剩余{0}天"), card.leftday) : "",
            Pricing.Fee(card.currency, card.fee), card.resid);
        Find("offIcon")!.Active = card.leftday != 0;
        Sell(() => PayChooseCn.Show(card.id, card.currency, card.fee, card.tongbao, 0, !isPermanent, card.resid));
    }

    private void Write(string gold, string intro, string tips, string price, string resid)
    {
        Write("tongbaoTxt", gold);
        Write("introTxt", intro);
        Write("tipsTxt", tips);
        Write("priceTxt", price);
        if (resid == currRes) return;
        currRes = resid;
        GetChild<Image>("icon")!.Picture = Proxies.res.GetRes(resid);
    }

    private void Sell(Action charge) => _ = new XButton(Find("btn")!, null, () => GuestCheck.Then(charge));
}
