using Client.shop.mall;

namespace Client.shop.charge;

/// <summary>The gift for a first purchase: the way to the gold packs before it, the claim after it.</summary>
public sealed class FirstRecharge : Panel
{
    public static void Show(LayerDistance layer) => InitPanel<FirstRecharge>("firstrecharge", layer);

    private FirstRechargeModel pm = null!;
    private IconShelf icons = null!;
    private XButton btnGet = null!, btnGet1 = null!;

    protected override void InitFace()
    {
        SetTitle(C.c("首充福利"));
        pm = new FirstRechargeModel(UIDone);
        icons = new IconShelf(Find("iconGroup"));
        GetChild<Image>("piece").Picture = Proxies.res.GetRes("shop_first");
        btnGet = new XButton(Find("btn0"), C.c("领取"), pm.GetFirstRecharge);
        btnGet1 = new XButton(Find("btn1"), C.c("购买金币"), static () => Proxies.menu.ShowMall(Mall.PackTab, 0));
    }

    protected override void OnLive() => pm.FirstRechargeUI();

    private void UIDone(down.FirstRechargeUI answer)
    {
        if (!isLiving) return;
        icons.Show(ProtobufUtils.GetItems(answer.itemlist));
        btnGet.SetActive(answer.firstRecharge == OfferStage.Claimable);
        btnGet1.SetActive(answer.firstRecharge == OfferStage.NotYet);
        Find("doneTxt").Active = answer.firstRecharge == OfferStage.Claimed;
        SetVisible(true);
    }
}

public sealed class FirstRechargeModel(Action<down.FirstRechargeUI> done) : Model
{
    public void FirstRechargeUI() => conn.Ask(new up.FirstRechargeUI(), done);
    public void GetFirstRecharge() => conn.Claim<down.GetFirstRecharge>(new up.GetFirstRecharge(), ResultGetFirstRecharge);

    private static void ResultGetFirstRecharge(down.GetFirstRecharge answer)
    {
        Proxies.player.UpdateFirstRecharge(answer.firstRecharge);
        Panel.CloseLv(LayerDistance.Lv1);
    }
}
