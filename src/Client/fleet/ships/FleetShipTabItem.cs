namespace Client.fleet.ships;

/// <summary>The tab of one ship, or that of the queue.</summary>
public sealed class FleetShipTabItem(SceneObject node, Action<FleetShipTabItem, bool> selectHandler) : TabBtn(node)
{
    private readonly ShipFace? face = node.Find("face")?.Get<Image>() is { } image ? new ShipFace(image) : null;
    private readonly SceneObject? masterT = node.Find("war");   // null, like the face, on the queue's tab

    /// <summary>Null: the queue's tab, or a hidden one.</summary>
    public down.ShipDetail? ship { get; private set; }

    public override void SelectHandler() => selectHandler(this, false);

    /// <param name="currShip">Null hides the tab.</param>
    public void ShowData(down.ShipDetail? currShip)
    {
        ship = currShip;
        SetActive(ship is not null);
        if (ship is null) return;
        face?.Show(ship.id);
        ShowText(ship.data?.name ?? "");
        Write("lvTxt", Txt.Format(C.c("{0}级"), ship.level));
        masterT?.Active = Proxies.ship.IsMaster(ship.shipid);
    }

    public void ShowText(string str) => Write("txt", str);
}
