namespace Client.shipyard.building;

/// <summary>A ribbon for each piece of equipment that a type can carry.</summary>
public sealed class FactoryStarGroup : UIItem
{
    private const float OfTheBoat = .5f;

    private static readonly (string Label, Func<Param.Ship.EquipNum, int> Slots)[] Kinds =
    [
        ("耐久", static it => it.xiang), ("攻击", static it => it.pao), ("防御", static it => it.jia),
        ("射速", static it => it.dan), ("载重", static it => it.cang), ("航速", static it => it.fan),
    ];

    private readonly FactoryStarItem[] rows;

    public FactoryStarGroup(SceneObject node) : base(node)
    {
        rows = [.. Kinds.Select((_, i) => new FactoryStarItem(Find($"row{i}")!))];
        foreach (var (row, kind) in rows.Zip(Kinds)) row.ShowLabel(C.c(kind.Label));
    }

    public void Show(Param.Ship ship)
    {
        foreach (var (row, kind) in rows.Zip(Kinds)) row.ShowNum(ship.id == ShipId.Boat ? OfTheBoat : kind.Slots(ship.equip_num.FirstOrDefault() ?? new()));
    }
}

public sealed class FactoryStarItem(SceneObject node) : UIItem(node)
{
    private const string Whole = "彩带_2", Half = "彩带_1";

    public void ShowLabel(string label) => Write("txt", label);

    public void ShowNum(float value)
    {
        foreach (var (i, ribbon) in Find("ribbons")!.Children.Index())
        {
            ribbon.Active = i < value;
            ribbon.Get<Image>()!.Picture = Proxies.res.LoadSprite(ResidData.caidai, i + 1 <= value ? Whole : Half);
        }
    }
}
