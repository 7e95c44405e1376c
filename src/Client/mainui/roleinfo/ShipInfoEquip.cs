using Client.fleet;

namespace Client.mainui.roleinfo;

/// <summary>The second tab of a ship's card: every place for equipment.</summary>
public sealed class ShipInfoEquip : UIItem
{
    private const int Groups = 6;

    private readonly IconRow[] rows;

    public ShipInfoEquip(SceneObject node) : base(node) =>
        rows = [.. Enumerable.Range(0, Groups).Select(i => new IconRow(Find("iconGroup" + i)!, Find("txtGroup" + i)!))];

    public void Show(down.ShipDetail ship)
    {
        foreach (var (row, group) in rows.Zip(EquipGroup.Of(ship))) ShowEquip(row, group);
    }

    private static void ShowEquip(IconRow row, EquipGroup group)
    {
        row.GrowTo(group.Slots);
        foreach (var (i, icon) in row.Icons.Index())
        {
            icon.SetActive(i < group.Slots);
            icon.ShowNone();
            if (i < group.Slots) icon.ShowData(group.Pieces.ElementAtOrDefault(i));
        }
    }
}
