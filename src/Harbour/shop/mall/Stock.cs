using Harbour.data;
using Harbour.folk;
using Harbour.quests.activities;
using Harbour.saves;
using Harbour.time;
using ProtoBuf;
using protobufdata;
using Protocol.data;
using Protocol.shop;

namespace Harbour.shop.mall;

/// <summary>What lies on a captain's shelves. It follows from the time and the captain's seed, so only what was bought is saved.</summary>
public sealed class Stock(HarbourTables own, GameData tables, Calendar calendar, CaptainDirectory directory, StarfishShop starfish)
{
    /// <summary>The id of goods is the tab's times this, plus the item's.</summary>
    private const int Ids = 100_000;

    /// <summary>Added to the id of discounted goods. A shop that still shows yesterday's discount is refused, and not charged in full.</summary>
    private const int ReducedIds = 1000 * Ids;

    private const int GoldForAGlory = 5;

    /// <summary>On cheaper things a discount would be rounded away, and few could afford the dearer ones even so.</summary>
    private const int CheapestReduced = 5, DearestReduced = 500;

    /// <summary>Cheap things that stack are drawn in lots.</summary>
    private const int BestInLots = 3, LargestLot = 5;

    private List<Shelf> Shelves => field ??= own.Read<Shelf>("shelf");

    public Shelf Shelf(int id) => Shelves.Single(shelf => shelf.id == id);

    public List<Shelf> Open(Captain captain, bool inCaribbean) =>
        Shelves.FindAll(shelf => shelf.carib == inCaribbean && (shelf.id != ShopTabId.Starfish || starfish.IsOn(captain)));

    /// <summary>Until the shelf is filled anew.</summary>
    public int SecondsLeft(Shelf shelf)
    {
        var end = (Period(shelf) + 1) * shelf.hours;
        return (int)Math.Ceiling((calendar.At(DateOnly.FromDayNumber(end / 24), new TimeOnly(end % 24, 0)) - calendar.Now).TotalSeconds);
    }

    /// <summary>The shelf has been filled since the captain last looked.</summary>
    public bool IsNews(Captain captain, int tab) => (captain.Peek<Baskets>()?.byTab.GetValueOrDefault(tab)?.period ?? 0) < Mark(Shelf(tab));

    /// <summary>Emptied when the shelf is filled anew; a clock that is set back empties nothing.</summary>
    public Basket BasketOf(Captain captain, Shelf shelf)
    {
        var baskets = captain.Keeps<Baskets>().byTab;
        if (baskets.GetValueOrDefault(shelf.id) is { } basket && basket.period >= Mark(shelf)) return basket;
        return baskets[shelf.id] = new() { period = Mark(shelf) };
    }

    public List<down.ShopGoods> Goods(Captain captain, Shelf shelf)
    {
        var basket = BasketOf(captain, shelf);
        var chance = directory.Of(captain).Chance("shelf " + shelf.id, ((long)basket.period << 32) + basket.refreshes);
        var goods = shelf.id == ShopTabId.Starfish ? starfish.Goods : shelf.draws > 0 ? Draw(shelf, chance) : LayOut(shelf, chance);
        foreach (var it in goods) it.num = basket.bought.GetValueOrDefault(it.id);
        return goods;
    }

    /// <summary>Day numbers begin with a Monday, so a period of 168 hours is a week as everybody counts it.</summary>
    private int Period(Shelf shelf) => (calendar.Today.DayNumber * 24 + calendar.Now.Hour) / shelf.hours;

    /// <summary>The number of a shelf's period, as baskets keep it.</summary>
    private int Mark(Shelf shelf) => ((shelf.hours > 24 ? calendar.WeekMark : calendar.DayMark) * 24 + calendar.Now.Hour) / shelf.hours;

    /// <summary>In the order of the shelf's types, with the day's discounts first.</summary>
    private List<down.ShopGoods> LayOut(Shelf shelf, Random chance)
    {
        var items = tables.item.Where(shelf.Carries).OrderBy(item => shelf.types.IndexOf(item.type));
        List<down.ShopGoods> goods = [.. items.Select(item => Priced(shelf, item, shelf.currency, 1))];
        var reduced = Pick(goods.Where(static it => it.price is >= CheapestReduced and <= DearestReduced), shelf.discounts, chance);
        foreach (var it in reduced)
        {
            it.id += ReducedIds;
            it.proportion = shelf.proportion;
            it.lefttime = SecondsLeft(shelf);
        }
        return InOrder(reduced.Union(goods));
    }

    private List<down.ShopGoods> Draw(Shelf shelf, Random chance)
    {
        var drawn = Pick(tables.item.Where(shelf.Carries), shelf.draws - shelf.always.Count, chance);
        return InOrder(drawn.Concat(shelf.always.Select(id => tables.Thing(id)!)).Select((item, place) =>
        {
            var count = item is { overlap: true, quality: <= BestInLots } ? chance.Next(LargestLot) + 1 : 1;
            return Priced(shelf, item, place < shelf.for_silver ? CurrencyType.TYPE_MONEY : shelf.currency, count);
        }));
    }

    private down.ShopGoods Priced(Shelf shelf, Param.Item item, int currency, int count)
    {
        var gold = (item.price_tongbao > 0 ? item.price_tongbao : Pricing.Gold(item.quality)) * count;
        return new()
        {
            id = shelf.id * Ids + item.id, tab = shelf.id, itemsn = item.id, count = count, max = shelf.max, proportion = 1, currency = currency,
            price = currency switch
            {
                CurrencyType.TYPE_MONEY => gold * tables.Setting("tongbao_money"),
                CurrencyType.TYPE_GLORY => Math.Max(1, gold / GoldForAGlory),
                _ => gold,
            },
        };
    }

    private static T[] Pick<T>(IEnumerable<T> among, int count, Random chance)
    {
        T[] all = [.. among];
        chance.Shuffle(all);
        return all[..Math.Min(count, all.Length)];
    }

    /// <summary>A client shows the highest order first.</summary>
    private static List<down.ShopGoods> InOrder(IEnumerable<down.ShopGoods> goods)
    {
        List<down.ShopGoods> all = [.. goods];
        for (var i = 0; i < all.Count; i++) all[i].order = all.Count - i;
        return all;
    }

    [ProtoContract, SavedAs("shop baskets")]
    private sealed class Baskets
    {
        [ProtoMember(1)] public Dictionary<int, Basket> byTab = [];
    }
}

/// <summary>What a captain has taken from one shelf since it was filled.</summary>
[ProtoContract]
public sealed class Basket
{
    [ProtoMember(1)] public int period;    // a mark
    [ProtoMember(2)] public int refreshes;
    [ProtoMember(3)] public Dictionary<int, int> bought = [];
}
