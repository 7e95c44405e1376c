using protobufdata;
using Protocol.data;

namespace Protocol.rules;

/// <summary>How goods cards rise: by level until 100, and then by quality.</summary>
public static class GoodsCards
{
    public const int PerSynthesis = 3, TopLevel = 100;

    /// <summary>Three alike of the top level make a card of the next quality that has this level.</summary>
    public const int LevelAfterTriple = 50;

    private static readonly int[] Ladder = [1, 2, 5, 10, 20, 50, TopLevel];

    /// <summary>The levels are added, and rounded up to the next that cards have.</summary>
    public static int Merged(IEnumerable<Param.Item> cards)
    {
        var sum = cards.Sum(static card => card.level);
        return Ladder.FirstOrDefault(level => level >= sum, TopLevel);
    }

    /// <summary>The silver that putting these cards into a synthesis costs.</summary>
    public static long Price(IEnumerable<Param.Item> cards, Table<Param.CardCost> costs) =>
        cards.Sum(card => (long)(costs.Find(card.quality)?.cost ?? 0) * card.level);
}
