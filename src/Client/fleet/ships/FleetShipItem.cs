namespace Client.fleet.ships;

/// <summary>One place in the queue. A tap lays its ship up.</summary>
[Patchable]
public sealed class FleetShipItem : UIItem
{
    private readonly Action<FleetShipItem> unEquipFunc;
    private readonly ShipFace face;

    /// <summary>Null: the place is free.</summary>
    public down.ShipDetail? currShip { get; private set; }

    public FleetShipItem(SceneObject node, Action<FleetShipItem> unEquipFunc) : base(node)
    {
        this.unEquipFunc = unEquipFunc;
        face = new ShipFace(GetChild<Image>("icon")!);
        UseClick();
    }

    public void ShowData(down.ShipDetail ship)
    {
        currShip = ship;
        SetActive(true);
        face.Show(ship.id);
        Write("nameTxt", Wording.NameOf(ship.data));
        Write("powerTxt", Txt.Format(C.c("战:{0}"), ship.power));
    }

    public void Close()
    {
        currShip = null;
        SetActive(false);
    }

    public override void OnClickHandler()
    {
        if (currShip is not null) unEquipFunc(this);
    }
}
