using Harbour.caribbean.market;
using Harbour.saves;
using Harbour.time;
using ProtoBuf;
using Protocol.data;

namespace Harbour.world.market;

/// <summary>
/// What each port of a realm has left and has taken, and so what it asks and pays now. Market and guide both ask here: whatever adds
/// goods to a port belongs into <see cref="Rows"/>. What they are worth to one captain is <see cref="Manifests.Fetches"/>.
/// </summary>
public sealed class Stalls(GameData tables, Trade trade, TradeTables numbers, Treasures treasures, Saves saves, Calendar calendar)
{
    public bool HasMarket(int port) => tables.gcity.Find(port) != null;

    /// <summary>In the order in which they are unlocked.</summary>
    public int[] GoodsOf(int port) => tables.gcity.Find(port)?.Goods ?? [];

    /// <summary>Until prices change. Never 0, at which clients ask again.</summary>
    public int SecondsLeft => Math.Max(1, (int)Math.Ceiling((trade.NextPrices(calendar.Now) - calendar.Now).TotalSeconds));

    public List<down.BuyInfo> Rows(Captain captain, int port) => [.. GoodsOf(port).Select(goods =>
    {
        var row = new down.BuyInfo { goodsid = goods, price = trade.Price(goods, port, calendar.Now), currency = CurrencyType.TYPE_MONEY };
        if (GoodsType.NeedsGovernor(goods))
        {
            treasures.Offer(captain, port, row);
            return row;
        }
        row.num = Left(captain.Realm, port, goods);
        if (HasSurplus(captain.Realm, port, goods)) row.price = (int)Math.Round(row.price * (1 - numbers["surplus"]));
        row.isOpen = captain.Seen.openGoods.Contains(goods);
        return row;
    })];

    /// <summary>Of goods that the port takes.</summary>
    public long Fetches(string realm, int port, Load load) =>
        (long)load.Count * trade.Sale(load.Goods, load.From, port, calendar.Now, Taken(realm, port, load.Goods));

    public void HandOut(Captain captain, int port, int goods, int count)
    {
        if (GoodsType.NeedsGovernor(goods)) treasures.HandOut(captain, port, goods, count);
        else Restock(captain.Realm, port, goods, -count);
    }

    /// <summary>Also beyond the full stock: what is over stays until it is bought.</summary>
    public void Restock(string realm, int port, int goods, int count)
    {
        if (GoodsType.NeedsGovernor(goods)) treasures.Restock(realm, goods, count);
        else saves.Open<Ledger>(Key(realm, port)).left[goods] = Now(Left(realm, port, goods) + count);
    }

    /// <summary>The goods that this captain may buy, each in the first port that sells it: the one that clients name with it.</summary>
    public IEnumerable<(int Port, int Goods)> Sources(Captain captain) =>
        tables.gcity.SelectMany(market => GoodsOf(market.city), static (market, goods) => (Port: market.city, Goods: goods)).DistinctBy(static it => it.Goods)
            .Where(it => captain.Seen.openCities.Contains(it.Port) && captain.Seen.openGoods.Contains(it.Goods));

    /// <summary>Goods to recommend at an arrival: a skill has brought their port more than its full stock, and that is still there. 0: none.</summary>
    public int Surplus(Captain captain) => Sources(captain).FirstOrDefault(it => HasSurplus(captain.Realm, it.Port, it.Goods)).Goods;

    public bool HasSurplus(string realm, int port, int goods) => Left(realm, port, goods) > numbers.Goods.Find(goods)!.stock;

    /// <summary>Goods that a port was sold out of, and has had in full again for less than an hour.</summary>
    public IEnumerable<int> Refilled(string realm, int port) =>
        from sold in saves.Peek<Ledger>(Key(realm, port))?.left ?? []
        where sold.Value.pieces == 0 && IsFull(sold, Since(sold.Value)) && !IsFull(sold, Since(sold.Value) - TimeSpan.FromHours(1))
        select sold.Key;

    private bool IsFull(KeyValuePair<int, Tally> sold, TimeSpan since) => trade.Stock(sold.Key, 0, since) == numbers.Goods.Find(sold.Key)!.stock;

    public void TakeIn(string realm, int port, Load load) =>
        saves.Open<Ledger>(Key(realm, port)).taken[load.Goods] = Now(Taken(realm, port, load.Goods) + load.Count);

    private int Left(string realm, int port, int goods) => saves.Peek<Ledger>(Key(realm, port))?.left.GetValueOrDefault(goods) is { } last
        ? Math.Max(last.pieces, trade.Stock(goods, last.pieces, Since(last)))
        : numbers.Goods.Find(goods)!.stock;

    private int Taken(string realm, int port, int goods) =>
        saves.Peek<Ledger>(Key(realm, port))?.taken.GetValueOrDefault(goods) is { } last ? trade.Taken(goods, last.pieces, Since(last)) : 0;

    private Tally Now(int pieces) => new() { pieces = pieces, at = calendar.Mark };

    private TimeSpan Since(Tally tally) => TimeSpan.FromSeconds(calendar.Mark - tally.at);

    private static string Key(string realm, int port) => $"{realm}:{port}";

    /// <summary>By goods. What is missing hasn't been traded there yet.</summary>
    [ProtoContract, SavedAs("port ledger")]
    private sealed class Ledger
    {
        [ProtoMember(1)] public Dictionary<int, Tally> left = [];
        [ProtoMember(2)] public Dictionary<int, Tally> taken = [];
    }

    [ProtoContract]
    private sealed class Tally
    {
        [ProtoMember(1)] public int pieces;
        [ProtoMember(2)] public long at;    // a mark
    }
}
