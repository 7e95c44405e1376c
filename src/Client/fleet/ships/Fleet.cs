namespace Client.fleet.ships;

/// <summary>All of the player's ships, a tab each, and the queue of those that sail.</summary>
public sealed class Fleet : Panel
{
    private const int StatusTab = 0, EquipTab = 1;

    public static void Show() => InitPanel<Fleet>("fleet", LayerDistance.Lv1);

    private readonly FleetModel pm = new();
    private readonly Listening listening = new();
    private FleetQueue queue;
    private FleetInfo info;
    private FleetEquip equip;
    private TabGroup tabLv2;
    private PageUI page;
    private FleetShipTabItem[] shipTabList;
    private FleetShipTabItem tabfleet, selectedTab;
    private List<down.ShipDetail> yardShiplist = [], shiplist = [];

    private int SHIP_TAB_NUM => shipTabList.Length;

    protected override void InitFace()
    {
        SetTitle(C.c("舰队"));
        pm.replaceDone = ReplaceDone;
        queue = new FleetQueue(Find("queue"), pm);
        info = new FleetInfo(Find("info"), SelectedEquipTab);
        equip = new FleetEquip(Find("equip"));
        page = new PageUI(Find("page"), ClickPrevShip, ClickNextShip);
        shipTabList = [.. Find("tabs").Children.Select(tab => new FleetShipTabItem(tab, SelectShip))];
        selectedTab = tabfleet = new FleetShipTabItem(Find("shipsTab"), SelectShip);
        tabLv2 = new TabGroup(Find("tabLv2"), SelectedTabLv2, Find("tabTxtG"));
        tabLv2.SetData([C.c("船只状态"), C.c("变更装备")]);
        tabLv2.Select(StatusTab);
    }

    protected override void OnLive()
    {
        listening.To(Proxies.ship, ShipChange, ShipEvent.SHIP_PROP_UPDATE, ShipEvent.SHIP_CHANGE);
        listening.To(Proxies.ship, ShipAdded, ShipEvent.SHIP_ADDED);
        selectedTab = shipTabList[0];
        ReplaceDone();
        SetVisible(true);
    }

    protected override void OnDead() => listening.Stop();

    public void ReplaceDone()
    {
        RefreshShip();
        ShowShip(1);
    }

    // The server renews the totals of known ships by the same push that brings new ones: page and ship stay for that.
    private void ShipAdded(Event e)
    {
        if (Proxies.ship.shiplist.Select(static it => it.shipid).Except(shiplist.Select(static it => it.shipid)).Any()) ReplaceDone();
        else ShipChange(e);
    }

    private void ShipChange(Event _) => Core.CallLater(RefreshInfo);

    private void RefreshInfo()
    {
        if (!isLiving) return;
        yardShiplist = Renewed(yardShiplist);
        shiplist = Renewed(shiplist);
        ShowShip(page.pagenum);

        static List<down.ShipDetail> Renewed(List<down.ShipDetail> ships) => [.. ships.Select(it => Proxies.ship.GetShip(it.shipid)).OfType<down.ShipDetail>()];
    }

    public void RefreshShip()
    {
        yardShiplist = [.. Proxies.ship.GetYardList().Order(Comparer<down.ShipDetail>.Create(ComparisionShip))];
        shiplist = [.. Proxies.ship.GetMasterList(), .. yardShiplist];
    }

    /// <summary>Those with a captain first; then by grade, by power and by the captain's id.</summary>
    public static int ComparisionShip(down.ShipDetail x, down.ShipDetail y)
    {
        return Rank(y).CompareTo(Rank(x));

        static (bool, int, int, int) Rank(down.ShipDetail ship) => (ship.captain != 0, ship.data?.grade ?? 0, ship.power, ship.captain);
    }

    public void ShowShip(int pageNum)
    {
        var ships = page.Turn(shiplist, pageNum, SHIP_TAB_NUM);
        foreach (var (i, tab) in shipTabList.Index()) tab.ShowData(ships.ElementAtOrDefault(i));
        SelectShip(selectedTab.ship is null ? tabfleet : selectedTab, mast: true);
    }

    /// <param name="mast">Even if it is the selected one.</param>
    public void SelectShip(FleetShipTabItem tab, bool mast)
    {
        if (tab == selectedTab && !mast) return;
        selectedTab = tab;
        foreach (var other in shipTabList.Append(tabfleet)) other.Select(other == tab);
        tabLv2.SetActive(tab.ship is not null);
        Find("rule").Active = tab.ship is not null;
        queue.SetActive(tab.ship is null);
        SelectedTabLv2(tabLv2.selectIdx);
        if (tab.ship is null) queue.Show(yardShiplist);
    }

    public void SelectedTabLv2(int index)
    {
        var ship = selectedTab.ship;
        info.SetActive(ship is not null && index == StatusTab);
        equip.SetActive(ship is not null && index == EquipTab);
        if (ship is null) return;
        if (index == StatusTab) info.Show(ship);
        else equip.Show(ship);
    }

    public void SelectedEquipTab() => tabLv2.Select(EquipTab, must: true);

    public void ClickPrevShip() => ShowShip(page.pagenum - 1);

    public void ClickNextShip() => ShowShip(page.pagenum + 1);
}
