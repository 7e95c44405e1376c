using Harbour.mail;
using Harbour.time;
using Harbour.world.war;
using Protocol.data;

namespace Harbour.world.market;

/// <summary>The last things that happened in a realm's markets. Only what players did is kept; the rest follows from the time.</summary>
public sealed class MarketNews(GameData tables, Trade trade, WarDays war, Notices notices, Calendar calendar)
    : IHears<Sold>, IHears<GoodsUnlocked>, IHears<Beat>
{
    private const int Most = 10;
    private const string Board = "market";

    /// <summary>By realm, until when the prices hold of which captains have been told.</summary>
    private readonly Dictionary<string, DateTimeOffset> told = [];

    /// <summary>Newest first. Of the ports that flourish only those that the captain may enter.</summary>
    public List<down.Fsa> Latest(Captain captain)
    {
        var now = calendar.Now;
        var folk = new[] { calendar.Today, calendar.Today.AddDays(-1) }.SelectMany(day => war.FolkSales(captain.Realm, day).Where(sale => sale.At <= now).Reverse())
            .Take(Most).Select(static sale => OfSale(new() { rolename = sale.Trader.Name, campid = sale.Trader.Camp }, [sale.Load], sale.Port, sale.Profit, sale.At));
        // What bears a later time was pinned on a false date.
        var pinned = notices.Pinned(captain.Realm, Board).Where(news => news.time <= now.ToUnixTimeSeconds());
        return [.. pinned.Concat(folk).Concat(Flourishing(captain, now)).OrderByDescending(static news => news.time).Take(Most)];
    }

    public void Hear(Sold deed)
    {
        if (deed.Profit <= 0) return;
        var news = OfSale(Notices.About(deed.Captain, NoticeDoc.Sale), deed.Loads, deed.Port, deed.Profit, calendar.Now);
        notices.Pin(deed.Captain.Realm, Board, news, Most);
    }

    public void Hear(GoodsUnlocked deed)
    {
        var captain = deed.Captain;
        var news = Notices.About(captain, NoticeDoc.GoodsUnlocked);
        news.id = SellerOf(deed.Goods, captain.Seen.zone!.cityid);
        news.goodslist = [new() { id = deed.Goods, num = 1 }];
        news.time = calendar.Stamp;
        notices.Pin(captain.Realm, Board, news, Most);
        notices.Announce(captain.Realm, news);
    }

    /// <summary>Whoever carries what a port that begins to flourish takes hears of it, and may set another course.</summary>
    public void Hear(Beat beat)
    {
        var now = calendar.Now;
        var next = trade.NextPrices(now);
        if (told.GetValueOrDefault(beat.Realm) == next) return;
        var hasJustOpened = !told.ContainsKey(beat.Realm);
        told[beat.Realm] = next;
        if (hasJustOpened) return;

        foreach (var captain in beat.Here)
            foreach (var news in Flourishing(captain, now).Where(news => HasWhatSellsIn(news.id, captain)))
            {
                news.type = NoticeType.Marquee;
                captain.TellAsItIs(news);
            }
    }

    /// <summary>A formula unlocks goods anywhere, even at sea.</summary>
    private int SellerOf(int goods, int here) => tables.gcity.Where(port => port.Goods.Contains(goods)).MaxBy(port => port.city == here)!.city;

    private bool HasWhatSellsIn(int port, Captain captain) =>
        captain.Seen.shiplist.Exists(ship => ship.cargo is { num: > 0 } cargo && trade.Takes(port, cargo.goodsid));

    private static down.Fsa OfSale(down.Fsa news, IEnumerable<Load> loads, int port, long profit, DateTimeOffset at)
    {
        news.doc = NoticeDoc.Sale;
        news.id = port;
        news.num = int.CreateSaturating(profit);
        news.time = at.ToUnixTimeSeconds();
        news.goodslist = [.. from load in loads group load.Count by load.Goods into alike select new down.IdNum { id = alike.Key, num = alike.Sum() }];
        return news;
    }

    private IEnumerable<down.Fsa> Flourishing(Captain captain, DateTimeOffset now) =>
        from port in tables.gcity
        where captain.Seen.openCities.Contains(port.city) && trade.BeginsToFlourish(port.city, now)
        select new down.Fsa { doc = NoticeDoc.PortFlourishes, id = port.city, time = now.ToUnixTimeSeconds() };
}
