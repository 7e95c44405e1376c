using Protocol.rules;

namespace Client.fleet.ships;

/// <summary>Every place that a ship has for equipment. A tap opens the exchange for that place.</summary>
public sealed class FleetEquip : UIItem
{
    private readonly IconRow[] rows;
    private down.ShipDetail currShip = new();

    public FleetEquip(SceneObject node) : base(node) => rows =
    [
        .. EquipKind.All.Select((kind, i) =>
            new IconRow(node.At("iconGroup" + i), node.At("txtGroup" + i), (frame, txt) => new FleetEquipIcon(frame, txt, kind.Type, ChooseItem))),
    ];

    public void Show(down.ShipDetail ship)
    {
        currShip = Proxies.ship.GetShip(ship.shipid) ?? ship;
        foreach (var (row, group) in rows.Zip(EquipGroup.OfOwn(currShip)))
        {
            row.GrowTo(group.Slots);
            foreach (var (i, icon) in row.Icons.Index())
            {
                icon.SetActive(i < group.Slots);
                icon.Fill(group.Pieces.ElementAtOrDefault(i));
            }
        }
    }

    /// <param name="item">Null: the place is empty.</param>
    public void ChooseItem(down.UpdateItem? item, int itemType) => EquipChange.Show(EquipChangeDone).Show(currShip, item, itemType);

    public void EquipChangeDone(int type) => Show(currShip);
}

/// <summary>One place for a piece of equipment.</summary>
public sealed class FleetEquipIcon : Icon
{
    public FleetEquipIcon(SceneObject node, SceneObject txt, int itemType, Action<down.UpdateItem?, int> chooseItem)
        : base(node, IconRow.FaceSize, IconRow.FaceSize, txt) => OnClick = _ => chooseItem(data as down.UpdateItem, itemType);
}
