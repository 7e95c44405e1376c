using Harbour.data;
using protobufdata;
using Protocol.data;

namespace Harbour.shipyard.cards;

/// <summary>All cards there are, and those that a captain puts on the table.</summary>
public sealed class Deck(GameData tables, Random chance)
{
    /// <summary>The cards in a window's slots, one entry for each card. One stack may fill several slots.</summary>
    /// <param name="slots">How many cards each of them takes.</param>
    public List<Param.Item> Laid(Captain captain, List<up.IdNum> named, int type, params IReadOnlyList<int> slots)
    {
        if (!named.Select(static slot => slot.num).Order().SequenceEqual(slots.Order())) throw new Refusal(Status.CardsShort);
        List<Param.Item> cards = [];
        foreach (var (id, count) in named.AggregateBy(static slot => slot.id, 0, static (sum, slot) => sum + slot.num))
        {
            var stack = captain.Depot.Stack(id);
            if (tables.card.Find(stack.itemsn) is not { } card || card.type != type || count > stack.count) throw new Refusal(Status.CardsShort);
            cards.AddRange(Enumerable.Repeat(card, count));
        }
        return cards;
    }

    /// <param name="isCertain">Chance had no say in it.</param>
    /// <returns>The product's id.</returns>
    public static int Exchange(Captain captain, IEnumerable<Param.Item> cards, int product, bool isCertain = false)
    {
        foreach (var card in cards) captain.Depot.Take(card.id);
        if (!isCertain) captain.MustHaveRoomToDraw();
        captain.Receive(Award.Item(product));
        return product;
    }

    public List<Param.Item> Where(Func<Param.Item, bool> isWanted) => [.. tables.card.Where(isWanted)];

    public Param.Item Draw(Func<Param.Item, bool> isWanted) => Where(isWanted) is { Count: > 0 } cards ? chance.OneOf(cards) : throw new Refusal(Status.NoBetterCard);

    /// <summary>
    /// Any card of the lowest quality among these, but none of them: a client plays a synthesis only when a stack has grown.
    /// If they are all that this quality has, it is the next lower one.
    /// </summary>
    /// <param name="level">Null: any.</param>
    public Param.Item DrawAnother(List<Param.Item> cards, int? level = null)
    {
        var lowest = cards.Min(static card => card.quality);
        var others = Where(card => card.type == cards[0].type && card.quality <= lowest && card.level == (level ?? card.level) && !cards.Contains(card));
        var best = others.Max(static card => (int?)card.quality);
        return Draw(card => card.quality == best && others.Contains(card));
    }

    public static bool Match(List<Param.Item> cards, List<Param.ItemCount> recipe) =>
        cards.Select(static card => card.id).Order().SequenceEqual(recipe.SelectMany(static row => Enumerable.Repeat(row.itemsn, row.count)).Order());
}
