namespace Client.world.business;

/// <summary>The trade guide: what to buy where, and where the cargo sells best.</summary>
public sealed class Business : Panel
{
    private const int BuyGuide = 0, SellGuide = 1;

    public static void Show() => InitPanel<Business>("business", LayerDistance.Lv1);

    private readonly BusinessModel pm = new();
    private TabGroup tab;
    private EpUI epUI;
    private EgUI egUI;

    protected override void InitFace()
    {
        SetTitle(C.c("贸易导航"));
        tab = new TabGroup(Find("tab"), SelecteTab, Find("tabTxt"));
        tab.SetData([C.c("买入导航"), C.c("卖出导航")]);
        (epUI, egUI) = (new EpUI(Find("ep")), new EgUI(Find("eg"), pm));
        SetVisible(true);
    }

    protected override void OnLive() => tab.Select(Proxies.ship.HasCargo() ? SellGuide : BuyGuide, must: true);

    protected override void OnDead() => CloseGuides();

    protected override void OnNewDay()
    {
        epUI.AskAgain();
        egUI.AskAgain();
    }

    /// <summary>A guide shows itself when its data has come.</summary>
    private void SelecteTab(int index)
    {
        CloseGuides();
        if (index == BuyGuide) epUI.Init();
        else egUI.Init();
    }

    private void CloseGuides()
    {
        epUI.Close();
        egUI.Close();
    }
}
