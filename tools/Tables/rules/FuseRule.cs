using protobufdata;

namespace Tables.rules;

/// <summary>
/// Two pieces of equipment make one of the next quality, with rare fittings that only the smelter wants;
/// three jewels make one of the next stone.
/// </summary>
public sealed class FuseRule : Rule
{
    private const int Equipment = 2, Treasures = 3, Jewel = 72;

    // Which fitting goes into which equipment: rams into guns and shot, flags into figureheads and armour, wheels into sails, lanterns into cabins.
    private static readonly Dictionary<int, int> Fittings = new() { [1] = 2130, [2] = 2120, [5] = 2130, [8] = 2120, [9] = 2150, [10] = 2140 };

    public override string Table => "fuse";

    public override IEnumerable<object> Rows(Param tables) =>
        from item in tables.item
        where item.quality > 1 && (item.type == Jewel || Fittings.ContainsKey(item.type))
        orderby item.type, item.quality, item.id
        select item.type == Jewel ? SetJewel(item, tables.item.Find(less => less.id == item.id - 1)!) : Forge(item);

    private static Param.Fuse Forge(Param.Item piece) => new()
    {
        id = 1000 + piece.id,
        product = piece.id,
        tab = Equipment,
        material = [Of(piece.id - 1, 2), Of(Fittings[piece.type] + piece.quality - 1, piece.quality - 1)],
        price = Purse.Silver(Level(piece), voyages: 5),
        require_level = Level(piece),
    };

    /// <summary>The fee is never less than what the jewels gain in worth.</summary>
    private static Param.Fuse SetJewel(Param.Item jewel, Param.Item less) => new()
    {
        id = jewel.id,
        product = jewel.id,
        tab = Treasures,
        material = [Of(less.id, 3)],
        price = Math.Max(Purse.Silver(Level(jewel), voyages: 1), Purse.Round(1.1 * (jewel.price - 3 * less.price))),
        require_level = Level(jewel),
    };

    private static int Level(Param.Item item) => 8 * (item.quality - 1);

    private static Param.ItemCount Of(int item, int count) => new() { itemsn = item, count = count };
}
