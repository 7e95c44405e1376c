namespace Client.fleet.ships;

/// <summary>The row of a ship that is laid up.</summary>
[Patchable]
public sealed class FleetYardShipItem : UIItem
{
    private readonly Action<FleetYardShipItem> clickFunc;

    /// <summary>Null: the row is hidden.</summary>
    public down.ShipDetail? currShip { get; private set; }

    public FleetYardShipItem(SceneObject node, Action<FleetYardShipItem> clickFunc) : base(node)
    {
        this.clickFunc = clickFunc;
        node.OnTap("btn", ClickBtn);
        Find("btn")!.Find("txt")!.Get<Text>()!.Value = C.c("出战", "button");
    }

    private void ClickBtn() => clickFunc(this);

    public void Show(down.ShipDetail? ship)
    {
        currShip = ship;
        SetActive(ship is not null);
        if (ship is null) return;
        Write("txt0", Wording.NameOf(ship.data));
        Write("txt1", ship.level);
        Write("txt2", ship.power);
        Write("txt3", Wording.NameOf(Proxies.captain.GetCaptain(ship.captain)));
    }
}
