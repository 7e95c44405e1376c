using Harbour.data;
using protobufdata;
using Protocol.data;

namespace Harbour.caribbean.finds;

/// <param name="Gold">What the merchant asks for it.</param>
public readonly record struct Find(int Item, int Count, int Gold);

/// <summary>What both treasure games draw from, and what a try costs.</summary>
public sealed class Finds(GameData tables, HarbourTables own)
{
    public sealed class Row
    {
        public int weight { get; set; }
        public bool rare { get; set; }
        public int item { get; set; }
        public int stone { get; set; }
        public int card { get; set; }
        public int count { get; set; }
        public int gold { get; set; }
    }

    private readonly IReadOnlyDictionary<string, float> numbers = own.Numbers("treasure");

    public IReadOnlyList<Row> Rows { get; } = own.Read<Row>("finds");

    public int Silver => Number("silver");
    public int Gold => Number("gold");

    public int Number(string name) => (int)numbers[name];

    /// <param name="left">How many of the day's own tries the captain has.</param>
    public Price PriceOfTry(int left) => left > 0 ? Price.Silver(Silver) : Price.Gold(Gold);

    public bool IsNews(int item) => tables.Thing(item)!.quality >= Number("news_quality");

    public Find Draw(down.PlayGame finder, bool isRare, Random chance)
    {
        var row = chance.Weighted(Rows.Where(row => row.rare == isRare && (row.card == 0 || CardsFor(finder, row.card).Any())).ToList(), static row => row.weight);
        var item = row.stone > 0 ? ScarcestPiece(finder, row.stone) : row.card > 0 ? chance.OneOf(CardsFor(finder, row.card).ToList()).id : row.item;
        return new Find(item, row.count, row.gold);
    }

    private int ScarcestPiece(down.PlayGame finder, int stone) =>
        tables.formula_jewel.Find(stone)!.material.Select(static piece => piece.itemsn).MinBy(piece =>
            finder.itemlist.Where(stack => stack.itemsn == piece).Sum(static stack => stack.count)
            + finder.treasure.Where(stack => stack.itemsn == piece).Sum(static stack => stack.count));

    /// <summary>
    /// Those that captains who can use them still need. Ten of one kind make a promotion: drawn from everybody's, they would never come together.
    /// </summary>
    private IEnumerable<Param.Item> CardsFor(down.PlayGame finder, int quality) =>
        from card in tables.card
        where card.type == ItemType.typeChuanzhangCard && card.quality == quality
            && finder.captainlist.Exists(member => member.id == card.value && member.quality >= QualityType.QUALITY5 && member.capacity < Leads(quality))
        select card;

    private static int Leads(int cardQuality) => cardQuality == QualityType.QUALITY5 ? CapacityType.LEGEND : CapacityType.LEGEND_TRUE;
}
