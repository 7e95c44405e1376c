using Harbour.data;
using protobufdata;
using Protocol.data;
using Protocol.rules;

namespace Harbour.shipyard.cards;

/// <summary>Sells cards, and makes one of three.</summary>
public sealed class Syntheses(GameData tables, Deck deck, Random chance) : IRoom
{
    private static readonly int[] ThreeCards = [1, 1, 1], NineCards = [3, 3, 3];

    public down.OpenCardBag OpenCardBag(Captain captain, up.OpenCardBag ask)
    {
        var bag = tables.cardbag.Named(ask.id, Status.NoCardBag);
        var best = tables.card.Find(bag.itemsn)!;
        // Each quality and level is as likely as the others, however many cards have it.
        var piles = deck.Where(card => card.type == best.type && card.quality <= best.quality && card.level <= best.level)
            .GroupBy(static card => (card.quality, card.level), static (_, alike) => alike.ToList()).ToList();

        captain.MustHaveRoomToDraw(Math.Min(bag.num, piles.SelectMany(static alike => alike).Count(card => captain.Depot.Count(card.id) == 0)));
        captain.Pay(Price.Gold(bag.tongbao));
        captain.Receive(Counted(Enumerable.Range(0, bag.num).Select(_ => chance.OneOf(chance.OneOf(piles)))));
        return new();
    }

    public down.FreeCombo FreeCombo(Captain captain, up.FreeCombo ask)
    {
        var cards = deck.Laid(captain, ask.stocklist, ItemType.typeGoodsCard, ThreeCards);
        var product = Merged(cards);
        captain.Pay(Price.Silver(GoodsCards.Price(cards, tables.card_cost)));

        // Clients replace their lists with these.
        var isCertain = cards.TrueForAll(card => card.value == product.value);
        return new() { product = Deck.Exchange(captain, cards, product.id, isCertain), openGoods = [.. captain.State.openGoods], openFormula = [.. captain.State.openFormula] };
    }

    private Param.Item Merged(List<Param.Item> cards)
    {
        var first = cards[0];
        var level = GoodsCards.Merged(cards);
        if (!cards.TrueForAll(card => card.value == first.value)) return deck.DrawAnother(cards, level);
        if (cards.TrueForAll(static card => card.level == GoodsCards.TopLevel))
            return deck.Draw(card => card.type == first.type && card.quality == first.quality + 1 && card.level == GoodsCards.LevelAfterTriple);
        return deck.Draw(card => card.type == first.type && card.value == first.value && card.level == level && !cards.Contains(card));
    }

    public down.OneKeyCombo OneKeyCombo(Captain captain, up.OneKeyCombo _)
    {
        if (captain.Vip.level < tables.vip.FirstOrDefault(static vip => vip.onekey_card)?.level) throw new Refusal(Status.VipTooLow);
        var replay = new FormulaAutoCost(captain.State.itemlist, tables.card, tables.card_cost);
        captain.Pay(Price.Silver(replay.GetCost()));
        if (replay.Used.Count == 0) throw new Refusal(Status.CardsShort);

        foreach (var (stack, count) in replay.Used) captain.Depot.Take(captain.Depot.Stack(stack), count);
        captain.Receive(Counted(replay.Made.Select(HandedOut)));
        return new();
    }

    /// <summary>
    /// Formulas ask for four different goods, so chance chooses those of a finished card. What is left over on the way stays alike, or
    /// the next time could merge nothing of it.
    /// </summary>
    private Param.Item HandedOut(FormulaAutoCost.Card made) => made is { IsOpen: true, Row: { quality: QualityType.QUALITY4, level: GoodsCards.TopLevel } best }
        ? deck.Draw(card => card.type == best.type && card.quality == best.quality && card.level == best.level)
        : made.Row;

    public down.MaterialCombo MaterialCombo(Captain captain, up.MaterialCombo ask)
    {
        var cards = deck.Laid(captain, ask.stocklist, ItemType.typeMaterialCard, ThreeCards);
        captain.Pay(Price.Silver(tables.Setting("material_combo_cost")));

        var recipe = tables.formula_material.FirstOrDefault(row => Deck.Match(cards, row.material));
        var product = recipe is not null && chance.Next(100) < recipe.succ_rate ? recipe.product : deck.DrawAnother(cards).id;
        return new() { product = Deck.Exchange(captain, cards, product) };
    }

    public down.UpCapacityCombo UpCapacityCombo(Captain captain, up.UpCapacityCombo ask)
    {
        var cards = deck.Laid(captain, ask.stocklist, ItemType.typeChuanzhangCard, NineCards);
        var first = cards[0];
        var areAlike = cards.TrueForAll(card => card == first);
        var product = areAlike ? deck.Draw(card => card.type == first.type && card.value == first.value && card.quality > first.quality) : deck.DrawAnother(cards);

        captain.Pay(Price.Pearls(tables.Setting(areAlike ? "upcapacity_same_cost" : "upcapacity_diff_cost")));
        return new() { product = Deck.Exchange(captain, cards, product.id, isCertain: areAlike) };
    }

    private static Award Counted(IEnumerable<Param.Item> cards) =>
        Award.Things(cards.CountBy(static card => card.id).Select(static alike => new Param.ItemCount { itemsn = alike.Key, count = alike.Value }));
}
