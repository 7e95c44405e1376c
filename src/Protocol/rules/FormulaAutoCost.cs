using messages.down;
using protobufdata;
using Protocol.codes;
using Protocol.data;

namespace Protocol.rules;

/// <summary>
/// Plays through the syntheses that turn all green and blue goods cards into purple ones. The window names the price that comes
/// out, and the harbour takes the very cards, so the two agree. What three alike of the top level make is counted here as the first
/// goods of its kind, or the price would hang on chance.
/// </summary>
/// <param name="catalogue">The items, in the order of their table.</param>
public class FormulaAutoCost(IEnumerable<UpdateItem> warehouse, IEnumerable<Param.Item> catalogue, Table<Param.CardCost> costs)
{
    /// <summary>A single card. Those that came out of the replay lie in no stack.</summary>
    /// <param name="IsOpen">Its goods are a stand-in: any others of its quality would do.</param>
    public sealed record Card(Param.Item Row, int StockId = 0, bool IsOpen = false)
    {
        public bool IsMade => StockId == 0;
    }

    private readonly List<Param.Item> goodsCards = [.. catalogue.Where(static item => item.type == ItemType.typeGoodsCard)];

    /// <summary>After <see cref="GetCost"/>: how many cards each stack has given, by its id.</summary>
    public Dictionary<int, int> Used { get; } = [];

    /// <summary>After <see cref="GetCost"/>: the new cards that are left at the end, one entry for each.</summary>
    public List<Card> Made { get; private set; } = [];

    /// <summary>Whether new cards survive a synthesis whose product the catalogue lacks.</summary>
    protected virtual bool KeepsWhatFails => false;

    protected virtual bool ComesOfTriples(Param.Item card) => true;

    public int GetCost()
    {
        (Func<List<Card>, int, List<Card>, long> Play, int Quality)[] stages =
        [
            (Combo135, QualityType.QUALITY2), (Combo24, QualityType.QUALITY2),
            (Combo135, QualityType.QUALITY3), (Combo24, QualityType.QUALITY3),
            (Combo135, QualityType.QUALITY4),
        ];
        Used.Clear();
        Made = [];
        long cost = 0;
        foreach (var (play, quality) in stages)
        {
            var input = Made;
            Made = [];
            cost += play(input, quality, Made);
        }
        return int.CreateSaturating(cost);
    }

    /// <summary>Cards of one goods merge until they have the top level.</summary>
    private long Combo135(List<Card> input, int quality, List<Card> output)
    {
        bool Merges(Param.Item card) => card.quality == quality && card.level < GoodsCards.TopLevel;

        long cost = 0;
        foreach (var group in Groups(input, output, Merges, static card => card.value))
        {
            while (group.Count >= GoodsCards.PerSynthesis)
            {
                group.Sort(Sort);
                Card[] three = [FindHighLevel(group), FindLowLevel(group), FindLowLevel(group)];
                var product = ComboSameValue(three);
                cost += Spend(three, product, output);
                if (product is null) continue;
                (Merges(product) ? group : output).Add(new Card(product, IsOpen: three.Any(static card => card.IsOpen)));
            }
            HandOn(group, output);
        }
        return cost;
    }

    /// <summary>Three alike of the top level become one of the next quality.</summary>
    private long Combo24(List<Card> input, int quality, List<Card> output)
    {
        long cost = 0;
        foreach (var group in Groups(input, output, card => card.quality == quality && card.level == GoodsCards.TopLevel, static card => card.id))
            foreach (var three in group.Chunk(GoodsCards.PerSynthesis))
                if (three.Length < GoodsCards.PerSynthesis) HandOn(three, output);
                else cost += ComboSameId(three, output);
        return cost;
    }

    private long ComboSameId(Card[] three, List<Card> output)
    {
        var product = GetRandCardGoods(three[0].Row.quality + 1, GoodsCards.LevelAfterTriple);
        if (product is not null) output.Add(new Card(product, IsOpen: true));
        return Spend(three, product, output);
    }

    /// <summary>The cards that a stage works on, the warehouse's first. What it doesn't want of its input goes straight on.</summary>
    private List<List<Card>> Groups(List<Card> input, List<Card> output, Predicate<Param.Item> isWanted, Func<Param.Item, int> alike)
    {
        output.AddRange(input.Where(card => !isWanted(card.Row)));
        var stored = from stack in warehouse
                     join row in goodsCards.FindAll(isWanted) on stack.itemsn equals row.id
                     from card in Enumerable.Repeat(new Card(row, stack.stockId), stack.count)
                     select card;
        return [.. stored.Concat(input.FindAll(card => isWanted(card.Row))).GroupBy(card => alike(card.Row), static (_, cards) => cards.ToList())];
    }

    private long Spend(Card[] three, Param.Item? product, List<Card> output)
    {
        if (product is null)
        {
            if (KeepsWhatFails) HandOn(three, output);
            return 0;
        }
        foreach (var card in three.Where(static card => !card.IsMade)) Used[card.StockId] = Used.GetValueOrDefault(card.StockId) + 1;
        return GoodsCards.Price(three.Select(static card => card.Row), costs);
    }

    private static void HandOn(IEnumerable<Card> cards, List<Card> output) => output.AddRange(cards.Where(static card => card.IsMade));

    private static int Sort(Card x, Card y) => (x.StockId, y.Row.level).CompareTo((y.StockId, x.Row.level));

    private static Card FindHighLevel(List<Card> group) => TakeFrom(group, group.Count - 1, step: -1);
    private static Card FindLowLevel(List<Card> group) => TakeFrom(group, 0, step: 1);

    /// <summary>The card at one end, or a new one of its level that lies next to it.</summary>
    private static Card TakeFrom(List<Card> group, int end, int step)
    {
        var at = end;
        for (var i = end + step; at == end && i >= 0 && i < group.Count && group[i].Row.level == group[end].Row.level; i += step)
            if (group[i].IsMade) at = i;
        var card = group[at];
        group.RemoveAt(at);
        return card;
    }

    private Param.Item? ComboSameValue(Card[] three) => GetRandCardGoods2(GoodsCards.Merged(three.Select(static card => card.Row)), three[0].Row.value);

    private Param.Item? GetRandCardGoods2(int level, int value) => goodsCards.Find(card => card.level == level && card.value == value);

    private Param.Item? GetRandCardGoods(int quality, int level) => goodsCards.Find(card => card.quality == quality && card.level == level && ComesOfTriples(card));
}

/// <summary>A second opinion for the log, in which no triple makes the card of goods that a formula unlocks.</summary>
public sealed class FormulaOnekey(IEnumerable<UpdateItem> warehouse, IEnumerable<Param.Item> catalogue, Table<Param.CardCost> costs, Table<Param.Goods> goods)
    : FormulaAutoCost(warehouse, catalogue, costs)
{
    protected override bool KeepsWhatFails => true;
    protected override bool ComesOfTriples(Param.Item card) => goods.Find(card.value) is { unlock_formula: 0 };
}
