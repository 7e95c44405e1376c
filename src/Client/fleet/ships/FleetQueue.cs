using Engine.input;

namespace Client.fleet.ships;

/// <summary>The five ships that sail, and a table of those that are laid up.</summary>
public sealed class FleetQueue : UIItem
{
    private readonly FleetModel pm;
    private readonly FleetShipItem[] shipIconList;
    private readonly FleetYardShipItem[] yardItems;
    private readonly PageUI page;
    private List<down.ShipDetail> shipyardList = [];

    public FleetQueue(SceneObject node, FleetModel pm) : base(node)
    {
        this.pm = pm;
        shipIconList = [.. node.At("iconG").Children.Select(slot => new FleetShipItem(slot, UnEquipShip))];
        yardItems = [.. node.At("txtListG").Children.Select(row => new FleetYardShipItem(row, SelectYardShip))];
        page = new PageUI(node.At("page"), PrevHandler, NextHandler);
    }

    /// <param name="list">The ships that are laid up, in the order in which they are listed.</param>
    public void Show(List<down.ShipDetail> list)
    {
        var sailing = Proxies.ship.GetMasterList();
        foreach (var (i, slot) in shipIconList.Index())
            if (i < sailing.Count) slot.ShowData(sailing[i]);
            else slot.Close();
        shipyardList = list;
        ShowYardShip(page.pagenum);
        SecondClick.Spare(transform);   // others have moved up
    }

    public void ShowYardShip(int pageNum)
    {
        var ships = page.Turn(shipyardList, pageNum, yardItems.Length);
        foreach (var (i, row) in yardItems.Index()) row.Show(ships.ElementAtOrDefault(i));
        transform.At("emptyTxt").Active = ships.Count == 0;
    }

    public void PrevHandler() => ShowYardShip(page.pagenum - 1);

    public void NextHandler() => ShowYardShip(page.pagenum + 1);

    public void SelectYardShip(FleetYardShipItem item)
    {
        if (Proxies.ship.masterList.Count >= shipIconList.Length) Alert.ShowNotice(C.c("出战队列已满,请先卸下出战船只"));
        else pm.ReplaceShip([.. Proxies.ship.masterList, item.currShip!.shipid]);
    }

    public void UnEquipShip(FleetShipItem item)
    {
        Log.C("卸载船只");
        pm.ReplaceShip(Proxies.ship.masterList.FindAll(id => id != item.currShip!.shipid));
    }
}
