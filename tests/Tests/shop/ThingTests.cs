using System.Collections;
using Harbour.caribbean.finds;
using Harbour.data;
using Harbour.quests.activities;
using Harbour.shop.mall;
using Harbour.shop.pay;
using Harbour.shop.rewards;
using protobufdata;
using Protocol.codes;
using Protocol.data;
using Protocol.rules;
using Protocol.shop;
using Tables;
using Tests.harbour;

namespace Tests.shop;

/// <summary>Whatever can lie in a depot comes from somewhere, is good for something, and earns no silver on its way from a shop to a buyer.</summary>
public sealed class ThingTests
{
    /// <summary>Who has one can sell it.</summary>
    private static readonly int[] NoLongerGiven = [7901];

    /// <summary>Medals that are only for show: neither a badge nor a captain asks for them.</summary>
    private static readonly int[] Keepsakes = [6401, 6407, 6416];

    /// <summary>What windows take, beside what recipes name and what is used in the depot.</summary>
    private static readonly int[] TakenByWindows =
    [
        ItemType.typeSMaterial, ItemType.typeReup, ItemType.typeLuanTicket, ItemType.typeDual, ItemType.typeWuzhuangCard, ItemType.typeTiaozhanCard, ItemType.typeYongbiCard,
        ItemType.typeDoubleDiaoCard, ItemType.typeSlowDiaoCard, ItemType.typefeicard, ItemType.typesweepcard, ItemType.refreshShopCard,
    ];

    /// <summary>Tables that give each captain their things once.</summary>
    private static readonly string[] GivenOnce = ["main_task", "achievement", "title_task", "vip", "level_award", "invitecode_award", "friend_award", "item_var"];

    /// <summary>Columns that ask for things. All others of their kind give them.</summary>
    private static readonly string[] Asking = ["material", "book"];

    /// <summary>Things that become another one, or one of several.</summary>
    private sealed record Way(IReadOnlyList<Param.ItemCount> Takes, IReadOnlyList<int> Gives, long Silver = 0);

    private static readonly Param Tables = new Written(Packing.Source).Tables;
    private static readonly HarbourTables Own = new(TestPlayer.Harbour);
    private static readonly List<Shelf> Shelves = Own.Read<Shelf>("shelf");

    /// <summary>Badges are worn and not kept, and golden cards begin where merging three orange ones leads.</summary>
    private static readonly Dictionary<int, Param.Item> Things = Tables.item.Concat(Tables.card)
        .Where(static thing => thing.type != ItemType.typeWenzhangCard && thing is not { type: ItemType.typeGoodsCard, quality: QualityType.QUALITY6, level: < GoodsCards.LevelAfterTriple })
        .ToDictionary(static thing => thing.id);

    private static readonly List<Way> Ways =
    [
        .. Tables.fuse.Select(static recipe => new Way(recipe.material, [recipe.product], recipe.price)),
        .. Tables.formula_jewel.Select(static recipe => new Way(recipe.material, [recipe.product])),
        .. Tables.formula_material.Select(static recipe => new Way(recipe.material, [recipe.product])),
        .. Own.Read<ActivityTables.Exchange>("activity_exchange").Select(static row => new Way(row.item, [row.product])),
        .. Tables.item.Where(static item => item.item.Count > 0).Select(static chest => new Way(chest.value == 0 ? [Of(chest.id)] : [Of(chest.id), Of(chest.value)], Ids(chest.item))),
        .. Things.Values.Where(static thing => thing.type == ItemType.typeGoodsCard).Select(Merged),
    ];

    [Fact]
    public void Every_thing_has_a_source()
    {
        var had = Reached(again: false);
        Assert.Equal(Named(NoLongerGiven), Named(Things.Keys.Where(id => !had.Contains(id))));
    }

    [Fact]
    public void Every_thing_has_a_use_or_a_price()
    {
        var asked = Asked.Concat(Ways.Where(static way => way.Gives.Count > 0).SelectMany(static way => Ids(way.Takes))).ToHashSet();
        Assert.Equal(Named(Keepsakes), Named(
            from thing in Things.Values
            where !thing.is_usable && !thing.is_recycle && !ItemType.IsEquip(thing.type) && !TakenByWindows.Contains(thing.type) && !asked.Contains(thing.id)
            select thing.id));
    }

    /// <summary>A captain who asks for a medal that the story gives once could never be won over.</summary>
    [Fact]
    public void What_is_asked_for_comes_again_and_again() => Assert.Equal("", Named(Asked.Except(Reached(again: true))));

    [Fact]
    public void Nothing_sells_for_more_than_it_takes_to_buy_or_make_it()
    {
        var costs = Things.Values.ToDictionary(static thing => thing.id, PriceInShops);
        for (var last = double.MaxValue; costs.Values.Sum() < last;)
        {
            last = costs.Values.Sum();
            foreach (var way in Ways.Where(static way => way.Gives.Count == 1))
                costs[way.Gives[0]] = Math.Min(costs[way.Gives[0]], way.Silver + way.Takes.Sum(thing => costs[thing.itemsn] * thing.count));
        }
        Assert.Equal("", Named(Things.Values.Where(thing => thing.price > costs[thing.id]).Select(static thing => thing.id)));
    }

    /// <summary>The window advises to merge, and a golden card is good for nothing but its price.</summary>
    [Fact]
    public void Merging_golden_cards_loses_next_to_nothing() => Assert.All(
        Ways.Where(static way => way.Silver > 0 && way.Gives is [var card, ..] && Things[card] is { type: ItemType.typeGoodsCard, quality: QualityType.QUALITY6 }),
        static way => Assert.InRange(Things[way.Gives[0]].price, .95 * Cost(way), Cost(way)));

    [Fact]
    public void Strengthening_never_pays_for_itself()
    {
        var discount = Tables.vip.MaxBy(static vip => vip.strengthen);
        Assert.All(Tables.supgrade, step =>
        {
            var terms = Tables.strengthen.Find(terms => terms.slevel == step.slevel - 1)!;
            Assert.InRange(step.price, 1, terms.cost - Strengthening.Saving(terms, discount) - 1);
        });
    }

    private static double Cost(Way way) => way.Silver + way.Takes.Sum(static thing => Things[thing.itemsn].price * thing.count);

    private static string Named(IEnumerable<int> things) => string.Join(", ", things.Order().Select(static id => $"{id} {Things[id].name}"));

    /// <summary>In silver, on the day of its discount. What no shop sells costs its finder what a buyer would have paid.</summary>
    private static double PriceInShops(Param.Item thing) =>
        Shelves.Where(shelf => shelf.currency == CurrencyType.TYPE_TONGBAO && Sells(shelf, thing))
            .Select(shelf => (double)(thing.price_tongbao > 0 ? thing.price_tongbao : Pricing.Gold(thing.quality)) * TestTables.Real.Setting("tongbao_money") * (shelf.discounts > 0 ? shelf.proportion : 1))
            .DefaultIfEmpty(thing.price).Min();

    private static IEnumerable<int> Asked => Lists().Where(static list => Asking.Contains(list.Column)).SelectMany(static list => list.Things)
        .Concat(Tables.item.Where(static item => item.type == ItemType.typeBox && item.value != 0).Select(static chest => chest.value)).Distinct();

    private static HashSet<int> Reached(bool again)
    {
        var reached = Given(again).ToHashSet();
        for (var before = 0; before < reached.Count;)
        {
            before = reached.Count;
            foreach (var way in Ways.Where(way => way.Takes.All(thing => reached.Contains(thing.itemsn)))) reached.UnionWith(way.Gives);
        }
        return reached;
    }

    /// <param name="again">Only what captains are given more than once.</param>
    private static IEnumerable<int> Given(bool again) =>
    [
        .. Lists().Where(list => !Asking.Contains(list.Column) && list.Table != "item" && !(again && GivenOnce.Contains(list.Table))).SelectMany(static list => list.Things),
        .. Tables.fuben.SelectMany(static voyage => voyage.lost).Select(static drop => drop.id),
        .. Tables.act4_attack_award.Select(static award => award.itemsn),
        .. new[] { "prize", "last_prize" }.Select(static name => (int)Own.Numbers("siege")[name]),
        .. Own.Read<Finds.Row>("finds").SelectMany(Found),
        .. Own.Read<ActivityTables.Ware>("starfish").Select(static ware => ware.itemsn),
        .. Own.Read<ActivityTables.Prize>("activity_award").Where(prize => !(again && prize.newbie)).SelectMany(static prize => Ids(prize.item)),
        .. Own.Read<Product>("product").Where(pack => !(again && pack.kind == Product.Newbie)).SelectMany(static pack => Ids(pack.item)),
        .. again ? [] : Own.Read<GiftCode>("giftcode").SelectMany(static pack => Ids(pack.item)),
        .. from thing in Things.Values
           where thing.type == ItemType.typeMaterial    // pirates carry it
               || Shelves.Exists(shelf => Sells(shelf, thing))
               || Tables.cardbag.Exists(bag => Things[bag.itemsn] is var best && thing.type == best.type && thing.quality <= best.quality && thing.level <= best.level)
           select thing.id,
    ];

    /// <summary>Shops have no cards.</summary>
    private static bool Sells(Shelf shelf, Param.Item thing) => shelf.Carries(thing) && Tables.item.Contains(thing);

    private static IEnumerable<int> Found(Finds.Row row) =>
        row.stone > 0 ? Ids(Tables.formula_jewel.Find(stone => stone.id == row.stone)!.material)
        : row.card > 0 ? Things.Values.Where(thing => thing.type == ItemType.typeChuanzhangCard && thing.quality == row.card).Select(static card => card.id)
        : [row.item];

    /// <summary>Three alike: a higher level, and from the highest on a better quality.</summary>
    private static Way Merged(Param.Item card) => new([Of(card.id, GoodsCards.PerSynthesis)],
        [
            .. from better in Things.Values
               where better.type == card.type && (card.level == GoodsCards.TopLevel
                   ? better.quality == card.quality + 1 && better.level == GoodsCards.LevelAfterTriple
                   : better.value == card.value && better.level == GoodsCards.Merged([card, card, card]))
               select better.id,
        ],
        GoodsCards.Price([card, card, card], TestTables.Real.card_cost));

    private static Param.ItemCount Of(int item, int count = 1) => new() { itemsn = item, count = count };

    private static List<int> Ids(IEnumerable<Param.ItemCount> things) => [.. things.Select(static thing => thing.itemsn)];

    private static IEnumerable<(string Table, string Column, List<int> Things)> Lists() =>
        from table in TableText.Fields(typeof(Param))
        where table.Name != "badwords_grelt"
        from row in ((IEnumerable)table.GetValue(Tables)!).Cast<object>()
        from column in TableText.Fields(row.GetType())
        where column.PropertyType == typeof(List<Param.ItemCount>)
        select (table.Name, column.Name, Ids((List<Param.ItemCount>)column.GetValue(row)!));
}
