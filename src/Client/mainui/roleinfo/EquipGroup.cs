namespace Client.mainui.roleinfo;

/// <summary>One of a ship's six kinds of equipment: how many places it has for it, and what lies in them.</summary>
/// <param name="Pieces">Null where the ship's record names a piece and doesn't bring it.</param>
public sealed record EquipGroup(int Slots, IReadOnlyList<down.UpdateItem?> Pieces)
{
    /// <summary>Figureheads, cannons, armour, shot, cabins and sails.</summary>
    public static EquipGroup[] Of(down.ShipDetail ship)
    {
        var (slots, fitted) = (ship.data?.equip_num.FirstOrDefault() ?? new(), ship.equipDetail ?? new());
        return
        [
            Group(slots.xiang, fitted.xiang), Group(slots.pao, fitted.pao), Group(slots.jia, fitted.jia),
            Group(slots.dan, fitted.dan), Group(slots.cang, fitted.cang), Group(slots.fan, fitted.fan),
        ];

        EquipGroup Group(int count, List<int> stockIds) => new(count, [.. stockIds.Select(id => ship.itemlist.Find(item => item.stockId == id))]);
    }

    /// <summary>Of equals the first. Null: nothing is fitted.</summary>
    public down.UpdateItem? Best => Pieces.OfType<down.UpdateItem>().MaxBy(DisStyle.GetEquipNum);
}
