using Protocol.rules;

namespace Client.fleet;

/// <summary>One of a ship's six kinds of equipment: how many places it has for it, and what lies in them.</summary>
/// <param name="Pieces">Null where the ship's record names a piece that isn't known.</param>
public sealed record EquipGroup(int Slots, IReadOnlyList<down.UpdateItem?> Pieces)
{
    /// <summary>Of anybody's ship that brings its pieces along.</summary>
    public static EquipGroup[] Of(down.ShipDetail ship) => Of(ship, id => ship.itemlist.Find(item => item.stockId == id));

    public static EquipGroup[] OfOwn(down.ShipDetail ship) => Of(ship, Proxies.item.GetItemByStock);

    /// <summary>Of equals the first. Null: nothing is fitted.</summary>
    public down.UpdateItem? Best => Pieces.OfType<down.UpdateItem>().MaxBy(DisStyle.GetEquipNum);

    private static EquipGroup[] Of(down.ShipDetail ship, Func<int, down.UpdateItem?> piece) =>
        [.. EquipKind.All.Select(kind => new EquipGroup(kind.Places(ship.data), [.. kind.Fitted(ship).Select(piece)]))];
}
