using Harbour.mail;
using Harbour.time;
using Harbour.world.war;
using Protocol.data;

namespace Harbour.world.market;

/// <summary>The last things that happened in a realm's markets. Only what players did is kept; the rest follows from the time.</summary>
public sealed class MarketNews(GameData tables, Trade trade, TradeTables numbers, WarDays war, Notices notices, Calendar calendar)
    : IHears<Sold>, IHears<GoodsUnlocked>
{
    private const int Sale = 1, Unlock = 2, PricesRise = 4;
    private const int Most = 10;
    private const string Board = "market";

    /// <summary>Newest first.</summary>
    public List<down.Fsa> Latest(string realm)
    {
        var now = calendar.Now;
        var folk = war.FolkSales(realm, calendar.Today).Where(sale => sale.At <= now).TakeLast(Most)
            .Select(static sale => OfSale(new() { rolename = sale.Trader.Name, campid = sale.Trader.Camp }, [sale.Load], sale.Port, sale.Profit, sale.At));
        return [.. notices.Pinned(realm, Board).Concat(folk).Concat(PriceChanges(now)).OrderByDescending(static news => news.time).Take(Most)];
    }

    public void Hear(Sold deed)
    {
        if (deed.Profit > 0) notices.Pin(deed.Captain.Realm, Board, OfSale(Notices.About(deed.Captain, Sale), deed.Loads, deed.Port, deed.Profit, calendar.Now), Most);
    }

    public void Hear(GoodsUnlocked deed)
    {
        var (captain, news) = (deed.Captain, Notices.About(deed.Captain, Unlock));
        (news.id, news.goodslist, news.time) = (captain.Seen.zone!.cityid, [new() { id = deed.Goods, num = 1 }], calendar.Stamp);
        notices.Pin(captain.Realm, Board, news, Most);
        notices.Announce(captain.Realm, news);
    }

    private static down.Fsa OfSale(down.Fsa news, IEnumerable<Load> loads, int port, long profit, DateTimeOffset at)
    {
        (news.doc, news.id, news.num, news.time) = (Sale, port, int.CreateSaturating(profit), at.ToUnixTimeSeconds());
        news.goodslist = [.. from load in loads group load.Count by load.Goods into alike select new down.IdNum { id = alike.Key, num = alike.Sum() }];
        return news;
    }

    private IEnumerable<down.Fsa> PriceChanges(DateTimeOffset now)
    {
        var period = TimeSpan.FromSeconds(numbers["price_period"]);
        return from back in Enumerable.Range(1, Most)
               let change = trade.NextPrices(now) - period * back
               let port = tables.gcity.MaxBy(port => Worth(port.city, change) / Worth(port.city, change - period))!
               select new down.Fsa { doc = PricesRise, id = port.city, time = change.ToUnixTimeSeconds() };
    }

    /// <summary>What the port pays for the first goods of each port abroad: a basket by which to compare two hours.</summary>
    private double Worth(int port, DateTimeOffset time) =>
        tables.gcity.Where(home => trade.Takes(port, home.goods1)).Sum(home => trade.Sale(home.goods1, home.city, port, time));
}
