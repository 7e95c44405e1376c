using Client.shipyard.building;

namespace Client.shipyard.legends;

/// <summary>A material of a legendary ship, or the place for one of the two ships that go into it.</summary>
public sealed class FactoryMaterial21Icon(SceneObject node) : FactoryMaterialIcon(node)
{
    private int shipGrade;
    private FactoryMaterial21Icon[] shipList = [];

    /// <summary>Null: none is chosen.</summary>
    public down.ShipDetail? shipDetail { get; private set; }

    /// <param name="slots">Both places for ships.</param>
    public void ShowShip(Param.Ship legend, FactoryMaterial21Icon[] slots)
    {
        shipGrade = legend.grade - 1;
        shipList = slots;
        icon.OnClick = ClickIcon;
        numTxt.HitTarget = true;
        numTxt.Object.GetOrAdd<Button>().Clicked = () => ClickIcon(icon);
        Reset();
    }

    public void Reset()
    {
        shipDetail = null;
        icon.ShowNone();
        nameTxt.Value = Txt.Format(C.c("{0}阶船"), shipGrade);
        numTxt.Value = C.c("点击选船");
        Find("plus")!.Active = true;
    }

    private void ClickIcon(Icon _) => FactorySelectShip.Show(SelectShip, shipGrade, [.. shipList.Select(static slot => slot.shipDetail).OfType<down.ShipDetail>()]);

    private void SelectShip(down.ShipDetail chosen)
    {
        Array.Find(shipList, slot => slot.shipDetail?.shipid == chosen.shipid)?.Reset();
        shipDetail = chosen;
        numTxt.Value = "";
        Find("plus")!.Active = false;
        if (chosen.data is { } type) Show(type, type.name, type.quality);
    }
}
