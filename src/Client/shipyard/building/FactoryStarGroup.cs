namespace Client.shipyard.building;

/// <summary>A ribbon for each piece of equipment that a type can carry.</summary>
public sealed class FactoryStarGroup : UIItem
{
    private const float OfTheBoat = .5f;

    private readonly FactoryStarItem[] rows;

    public FactoryStarGroup(SceneObject node) : base(node) => rows =
    [
        new(node.At("row0"), C.c("耐久"), static it => it.xiang),
        new(node.At("row1"), C.c("攻击"), static it => it.pao),
        new(node.At("row2"), C.c("防御"), static it => it.jia),
        new(node.At("row3"), C.c("射速"), static it => it.dan),
        new(node.At("row4"), C.c("载重"), static it => it.cang),
        new(node.At("row5"), C.c("航速"), static it => it.fan),
    ];

    public void Show(Param.Ship ship)
    {
        var slots = ship.equip_num.FirstOrDefault() ?? new();
        foreach (var row in rows) row.ShowNum(ship.id == ShipId.Boat ? OfTheBoat : row.Slots(slots));
    }
}

public sealed class FactoryStarItem : UIItem
{
    private const string Whole = "彩带_2", Half = "彩带_1";

    public Func<Param.Ship.EquipNum, int> Slots { get; }

    public FactoryStarItem(SceneObject node, string label, Func<Param.Ship.EquipNum, int> slots) : base(node)
    {
        Slots = slots;
        Write("txt", label);
    }

    public void ShowNum(float value)
    {
        foreach (var (i, ribbon) in Find("ribbons")!.Children.Index())
        {
            ribbon.Active = i < value;
            ribbon.Get<Image>()!.Picture = Proxies.res.LoadSprite(ResidData.caidai, i + 1 <= value ? Whole : Half);
        }
    }
}
