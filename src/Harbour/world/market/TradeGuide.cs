using Harbour.time;

namespace Harbour.world.market;

/// <summary>Tells what to buy where, and which ports pay best for the cargo.</summary>
public sealed class TradeGuide(Trade trade, Stalls stalls, Manifests manifests, MarketNews news, Calendar calendar) : IRoom
{
    private const int MostPorts = 10;

    /// <summary>A closed port may be looked at, too.</summary>
    public down.EpCity EpCity(Captain captain, up.EpCity ask)
    {
        if (!stalls.HasMarket(ask.cityid)) throw new Refusal(Status.NoGoods);
        var rows = stalls.Rows(captain, ask.cityid);
        foreach (var row in rows)
            row.datalist = BestSale(captain, ask.cityid, row) is { } best ? [best] : [];
        return new() { buyList = rows, lefttime = stalls.SecondsLeft };
    }

    public down.EgEnter EgEnter(Captain captain, up.EgEnter ask) =>
        new() { datalist = Buyers(captain), lefttime = stalls.SecondsLeft, text = news.Latest(captain) };

    /// <summary>It names a ship, but means the whole fleet.</summary>
    public down.EgUpdate EgUpdate(Captain captain, up.EgUpdate ask) => new() { datalist = Buyers(captain), lefttime = stalls.SecondsLeft };

    /// <summary>Where a piece earns most, and how much. Null: no port takes it that the captain may enter.</summary>
    internal down.EpData? BestSale(Captain captain, int home, down.BuyInfo row) =>
        (from port in OpenPorts(captain)
         where trade.Takes(port, row.goodsid)
         let sale = stalls.Fetches(captain.Realm, port, new Load(row.goodsid, 1, home))
         let profit = (int)InDemand.Raise(captain, row.goodsid, sale, row.price) - row.price
         orderby profit descending
         select new down.EpData { cityid = port, profit = profit }).FirstOrDefault();

    private List<down.EpData> Buyers(Captain captain)
    {
        var aboard = manifests.Aboard(captain);
        return
        [
            .. (from port in OpenPorts(captain)
                let lots = aboard.FindAll(lot => trade.Takes(port, lot.Load.Goods))
                where lots.Count > 0
                let profit = int.CreateSaturating(lots.Sum(lot => manifests.Fetches(captain, port, lot) - lot.Paid))
                let trend = lots.Sum(lot => lot.Load.Count * trade.Trend(lot.Load.Goods, port, calendar.Now))
                orderby profit descending
                select new down.EpData { cityid = port, sum = profit, profit = profit, diff = Math.Sign(trend) }).Take(MostPorts),
        ];
    }

    private IEnumerable<int> OpenPorts(Captain captain) => captain.Seen.openCities.Distinct().Where(stalls.HasMarket);
}
