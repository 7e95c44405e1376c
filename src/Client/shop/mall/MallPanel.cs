using Client.shop.vip;

namespace Client.shop.mall;

/// <summary>What both malls have: the shop on the first top tab, and the VIP privileges on the last.</summary>
public abstract class MallPanel : Panel
{
    protected const int ShopTab = 0;

    protected readonly Listening listening = new();
    protected int initTab;

    /// <summary>The shop's tab to begin with. 0: the one that was open last.</summary>
    protected int sTabId;

    protected TabGroup tab = null!;
    protected MallUI mallUI = null!;
    private VipBar vipBar = null!;
    protected VipUI vipUI = null!;

    protected int VipTab => tab.labelList.Count - 1;

    protected void InitFace(MallUI shop, params string[] labels)
    {
        SetTitle(C.c("商城"));
        tab = new TabGroup(Find("tab"), SelectTab, Find("tabTxt"));
        tab.SetData(labels);
        mallUI = shop;
        vipBar = new VipBar(Find("barTxt"), Object.Find("powerBtn"), ShowPower);
        vipUI = new VipUI(Find("vip"), vipBar);
        SetVisible(true);
    }

    protected override void OnLive()
    {
        vipUI.Refresh();
        tab.Select(Math.Clamp(initTab, ShopTab, VipTab), must: true);
        listening.To(Proxies.player, VipChanged, PlayerEvent.VIPTB_CHANGE);
        listening.To(Proxies.player, CurrencyChanged, PlayerEvent.PEARL_CHANGE, PlayerEvent.STARFISH_CHANGE, PlayerEvent.TONGBAO_CHANGE, PlayerEvent.GLORY_CHANGE);
    }

    protected override void OnDead()
    {
        listening.Stop();
        mallUI.Close();
    }

    protected override void OnNewDay() => mallUI.Renew();

    protected virtual void SelectTab(int index)
    {
        vipBar.SetActive(index != ShopTab);
        if (index == ShopTab) mallUI.Show(sTabId);
        else mallUI.Close();
        if (index == VipTab) vipUI.Show();
        else vipUI.Close();
    }

    private void VipChanged(Event _) => vipUI.Refresh();
    private void CurrencyChanged(Event _) => mallUI.ShowCurrency();

    /// <summary>The privileges of the player's own level.</summary>
    protected void ShowPower()
    {
        vipUI.currLv = null;
        tab.Select(VipTab, must: true);
    }
}
