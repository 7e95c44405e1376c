using messages.down;
using protobufdata;
using Protocol.codes;

namespace Protocol.rules;

/// <summary>One of the six kinds of equipment: how many pieces a type of ship takes, and where a ship lists them.</summary>
public sealed class EquipKind(int type, Func<Param.Ship.EquipNum, int> places, Func<EquipDetail, List<int>> fitted)
{
    /// <summary>Figureheads, cannons, armour, shot, cabins and sails.</summary>
    public static readonly IReadOnlyList<EquipKind> All =
    [
        new(ItemType.typeEquip1, static it => it.xiang, static it => it.xiang),
        new(ItemType.typeEquip2, static it => it.pao, static it => it.pao),
        new(ItemType.typeEquip5, static it => it.jia, static it => it.jia),
        new(ItemType.typeEquip8, static it => it.dan, static it => it.dan),
        new(ItemType.typeEquip9, static it => it.cang, static it => it.cang),
        new(ItemType.typeEquip10, static it => it.fan, static it => it.fan),
    ];

    /// <summary>Null: such items can't be fitted.</summary>
    public static EquipKind? Of(int itemType) => All.FirstOrDefault(kind => kind.Type == itemType);

    public int Type => type;

    public int Places(Param.Ship? ship) => ship?.equip_num is [var first, ..] ? places(first) : 0;

    /// <summary>The ship's own list of stock ids.</summary>
    public List<int> Fitted(ShipDetail ship) => fitted(ship.equipDetail ??= new());
}
