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
        var row = chance.Weighted(Rows.Where(row => row.rare == isRare).ToList(), static row => row.weight);
        var item = row.stone > 0 ? ScarcestPiece(finder, row.stone) : row.card > 0 ? PromotionCard(finder, row.card, chance) : row.item;
        return new Find(item, row.count, row.gold);
    }

    private int ScarcestPiece(down.PlayGame finder, int stone) =>
        tables.formula_jewel.Find(stone)!.material.Select(static piece => piece.itemsn).MinBy(piece =>
            finder.itemlist.Where(stack => stack.itemsn == piece).Sum(static stack => stack.count)
            + finder.treasure.Where(stack => stack.itemsn == piece).Sum(static stack => stack.count));

    /// <summary>Ten of one kind make a promotion: drawn from all captains of the world, they would never come together.</summary>
    private int PromotionCard(down.PlayGame finder, int quality, Random chance)
    {
        List<Param.Item> cards = [.. tables.card.Where(card => card.type == ItemType.typeChuanzhangCard && card.quality == quality)];
        var wanted = cards.FindAll(card => finder.captainlist.Exists(member => member.id == card.value && member.capacity < Leads(quality)));
        var from = wanted.Count > 0 ? wanted : cards;
        return chance.OneOf(from).id;
    }

    private static int Leads(int cardQuality) => cardQuality == QualityType.QUALITY5 ? CapacityType.LEGEND : CapacityType.LEGEND_TRUE;
}
