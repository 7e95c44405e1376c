using Client.shop.charge;

namespace Client.shop.mall;

/// <summary>The shop, the gold packs, the cards and the VIP privileges.</summary>
public sealed class Mall : MallPanel
{
    public const int PackTab = 1, CardTab = 2;

    public static void Show(int tab, int sTab)
    {
        var window = InitPanel<Mall>("mall", LayerDistance.Lv1);
        (window.initTab, window.sTabId) = (tab, sTab);
    }

    private ChargeUI chargeUI = null!;

    protected override void InitFace()
    {
        InitFace(new MallUI(Find("mall")), C.c("商城"), C.c("获得金币"), C.c("超值月卡"), C.c("VIP特权"));
        chargeUI = new ChargeUI(Find("charge"));
    }

    protected override void OnLive()
    {
        listening.To(Proxies.player, HintUpdate, PlayerEvent.HINT_UPDATE);
        listening.To(Proxies.pay, Pruchased, PayEvent.PRUCHASED);
        base.OnLive();
    }

    protected override void OnDead()
    {
        base.OnDead();
        chargeUI.ClearPool();
    }

    protected override void OnNewDay()
    {
        base.OnNewDay();
        chargeUI.AskAgain();
    }

    protected override void SelectTab(int index)
    {
        HintUpdate(null);
        base.SelectTab(index);
        if (index == PackTab) chargeUI.Show();
        else if (index == CardTab) chargeUI.ShowCard();
        else chargeUI.Close();
    }

    private void HintUpdate(Event? _)
    {
        var hint = Proxies.player.hint;
        bool[] lit = [hint.randShop || hint.pearlShop, hint.randShop, hint.pearlShop];
        for (var i = 0; i < lit.Length; i++) Find("pointers").Children[i].Active = lit[i] && tab.selectIdx == ShopTab;
    }

    private void Pruchased(Event _)
    {
        CloseLv(LayerDistance.Lv2);
        chargeUI.ClearPool();
        tab.Select(VipTab, must: true);
    }
}
