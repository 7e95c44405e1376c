using Harbour.data;
using Harbour.quests.activities;
using Harbour.shop.mall;
using Harbour.shop.pay;
using protobufdata;
using Protocol.codes;
using Protocol.data;
using Protocol.shop;
using Tests.harbour;

namespace Tests.shop;

/// <summary>Whatever is on offer is worth its price. Who changes a price reads here which others it no longer fits.</summary>
public sealed class PriceTests
{
    private static GameData Tables => TestTables.Real;

    private static readonly HarbourTables Own = new(TestPlayer.Harbour);
    private static readonly List<Shelf> Shelves = Own.Read<Shelf>("shelf");

    /// <summary>Both in gold.</summary>
    private sealed record Offer(string Name, double Costs, double Gives);

    [Fact]
    public void Nothing_on_offer_only_loses() => Assert.Empty(
        Recipes().Concat(Chests()).Concat(CardBags()).Concat(LargePacks()).Concat(StarfishWares()).Concat(StorePacks()).Where(static offer => offer.Gives < offer.Costs)
            .Select(static offer => $"{offer.Name} costs {offer.Costs:0.#} gold and gives {offer.Gives:0.#}"));

    /// <summary>A window's button and the card that does the same.</summary>
    [Theory]
    [InlineData("cost_stock", ItemType.typeDepotCard)]
    [InlineData("demote", ItemType.typeReup)]
    [InlineData("zhengba_cost", ItemType.typeDual)]
    public void A_button_costs_as_much_as_its_card(string setting, int type) => Assert.Equal(Tables.Setting(setting), Price(Tables.item.Single(item => item.type == type)));

    /// <summary>What the shop always has need not be made for more.</summary>
    private static IEnumerable<Offer> Recipes() =>
        from recipe in Tables.fuse
        let product = Tables.item.Find(recipe.product)!
        where Shelves.Exists(shelf => shelf is { currency: CurrencyType.TYPE_TONGBAO, draws: 0 } && shelf.Carries(product))
        select new Offer($"{product.name}, made at the forge,", recipe.material.Sum(Price) + (double)recipe.price / Tables.Setting("tongbao_money"), Price(product));

    /// <summary>They give one of their things, and some need a key.</summary>
    private static IEnumerable<Offer> Chests() =>
        from chest in Tables.item
        where chest.type == ItemType.typeBox
        select new Offer(chest.name, Price(chest) + (chest.value == 0 ? 0 : Price(Tables.item.Find(chest.value)!)), chest.item.Average(Price));

    private static IEnumerable<Offer> CardBags() =>
        from bag in Tables.cardbag
        let best = Tables.card.Find(bag.itemsn)!
        where best.price_tongbao > 0
        let qualities = Tables.card.Where(card => card.type == best.type && card.quality <= best.quality && card.level <= best.level).GroupBy(static card => card.quality)
        select new Offer(bag.name, bag.tongbao, bag.num * qualities.Average(static alike => alike.Average(Price)));

    /// <summary>Oils, experience, food and arms: the larger pack gives as much for the gold as the smallest.</summary>
    private static IEnumerable<Offer> LargePacks() =>
        from pack in Tables.item
        where Shelves.Exists(shelf => shelf.Carries(pack)) && Amount(pack) != 0
        group pack by (pack.type, Amount(pack) > 0) into alike
        let smallest = alike.MinBy(static pack => Math.Abs(Amount(pack)))
        from pack in alike
        select new Offer(pack.name, Price(pack), Price(smallest) * (double)Amount(pack) / Amount(smallest));

    /// <summary>A starfish that buys nothing becomes a pearl, which is worth a gold coin.</summary>
    private static IEnumerable<Offer> StarfishWares() =>
        from ware in Own.Read<ActivityTables.Ware>("starfish")
        let thing = Tables.Thing(ware.itemsn)!
        select new Offer($"{thing.name}, for starfish,", ware.price, Price(thing));

    /// <summary>What a store's pack is said to have cost is what its things cost.</summary>
    private static IEnumerable<Offer> StorePacks()
    {
        var products = Own.Read<Product>("product");
        var gold = products.First(static it => it.kind == Product.Gold);
        return products.Where(static it => it.worth > 0).Select(pack => new Offer($"{pack.name}, as its old price says,", (double)pack.worth * gold.tongbao / gold.fee,
            pack.feiqian + pack.pearl + (double)pack.money / Tables.Setting("tongbao_money") + pack.item.Sum(Price)));
    }

    private static int Amount(Param.Item item) => item.type switch
    {
        ItemType.typeExpCard => item.ship_exp,
        ItemType.typeExpCaptainCard => item.captain_exp,
        ItemType.typeSMaterial or ItemType.typeWuziCard or ItemType.typeWuzhuangCard => item.value,
        _ => 0,
    };

    private static int Price(Param.Item item) => item.price_tongbao > 0 ? item.price_tongbao : Pricing.Gold(item.quality);
    private static int Price(Param.ItemCount things) => Price(Tables.Thing(things.itemsn)!) * things.count;
}
