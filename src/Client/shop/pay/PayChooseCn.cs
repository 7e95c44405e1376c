using System.Globalization;
using Protocol.shop;

namespace Client.shop.pay;

/// <summary>Every purchase from a store passes here: how many, for how much, and by which way.</summary>
public sealed class PayChooseCn : Panel
{
    private const int MostAtOnce = 100;

    /// <param name="fee">Of one unit, in hundredths.</param>
    /// <param name="tongbao">The gold that one unit gives. 0: not shown.</param>
    /// <param name="limitNum">0: no limit.</param>
    /// <param name="resid">What the player has tapped. Empty: a chest stands for it.</param>
    public static void Show(string rid, string currency, int fee, int tongbao, int limitNum, bool canChangeNum, string resid = "")
    {
        var window = InitPanel<PayChooseCn>("payChooseCn", LayerDistance.Lv2);
        window.rid = rid;
        window.currency = currency;
        window.fee = fee;
        window.tongbao = tongbao;
        window.limitNum = limitNum;
        window.resid = resid;
        window.canChangeNum = canChangeNum && !Array.Exists([PayPlugins.APPLE_PLAY, PayPlugins.GOOGLE_PLAY, PayPlugins.Huawei], Proxies.plat.HasPay);
    }

    private string rid = "", currency = "", resid = "";
    private int fee, tongbao, limitNum;
    private bool canChangeNum;
    private TextField inputTxt = null!;
    private Slider slider = null!;

    protected override void InitFace()
    {
        SetTitle(C.c("商城"));
        inputTxt = GetChild<TextField>("inputTxt");
        slider = GetChild<Slider>("slider");
        slider.Changed = SliderValueChaned;

        if (PayWay.Exclusive.FirstOrDefault(static way => way.IsConfigured) is { } only) Offer(only, "btnWx", C.c("支付"));
        else
        {
            Offer(PayWay.Weixin, "btnWx", C.c("微信支付"));
            Offer(PayWay.Alipay, "btnAli", C.c("支付宝支付"));
            Offer(PayWay.Welkorkey, "btnWx", C.c("Pavrel支付"));
        }
        SetVisible(true);
    }

    private void Offer(PayWay way, string button, string label)
    {
        if (way.IsConfigured) new XButton(Find("ways/" + button), label, () => Click(way)).SetActive(true);
    }

    protected override void OnLive()
    {
        GetChild<Image>("piece").Picture = resid.Length > 0 ? Proxies.res.GetRes(resid) : Pictures.Get("btn/btn_15");
        slider.Max = limitNum > 0 ? limitNum : MostAtOnce;
        slider.Object.Active = canChangeNum;
        slider.Value = 1;
        SliderValueChaned(1);
        Find("tongbaoTxt").Active = tongbao != 0;
        Write("tongbaoTxt", Txt.Format(C.c("{0}金币"), tongbao));
    }

    private void SliderValueChaned(float v)
    {
        var count = (int)Math.Min(v, slider.Max);
        inputTxt.Value = Txt.Format("{0:0}", count);
        Write("totalTxt", Pricing.Fee(currency, (long)fee * count));
    }

    /// <returns>0: refused.</returns>
    private int GetNum()
    {
        if (!int.TryParse(inputTxt.Value, CultureInfo.InvariantCulture, out var count)) return 0;
        if (limitNum == 0 || count <= limitNum) return count;
        Alert.ShowNotice(C.c("购买数量超过限购数"));
        return 0;
    }

    private void Click(PayWay way)
    {
        var count = way.HasQuantity ? GetNum() : 1;
        Close();
        if (count >= 1) Proxies.pay.Purchase(way, rid, count);
    }
}
