namespace Protocol.rules;

/// <summary>Experience cards teach everybody at once, and nobody above their highest level: more than that takes would be wasted.</summary>
public static class ExpCards
{
    /// <param name="cards">What one card of each stack brings, and how many are chosen.</param>
    /// <param name="missing">What leads the one with the longest way to their highest level.</param>
    /// <returns>How many of each stack do: the dearest are spared first.</returns>
    public static int[] Needed(IReadOnlyList<(long Each, int Count)> cards, long missing)
    {
        int[] needed = [.. cards.Select(static card => card.Count)];
        var surplus = cards.Sum(static card => card.Each * card.Count) - missing;
        foreach (var (i, card) in cards.Index().OrderByDescending(static it => it.Item.Each))
        {
            var spared = card.Each <= 0 ? card.Count : (int)Math.Clamp(surplus / card.Each, 0, card.Count);
            needed[i] -= spared;
            surplus -= spared * card.Each;
        }
        return needed;
    }
}
