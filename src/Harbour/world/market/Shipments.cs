using Harbour.data;
using Harbour.folk;
using Harbour.time;
using Protocol.data;

namespace Harbour.world.market;

/// <summary>
/// Rare goods come at the full hour: back to a port that was sold out of them, and now and then as a load on top, for whoever is there first.
/// Those who may buy them hear of it.
/// </summary>
public sealed class Shipments(GameData tables, TradeTables numbers, Stalls stalls, TradeGuide guide, Players players, CaptainDirectory directory, Calendar calendar)
    : IHears<NewHour>
{
    private const int Rare = QualityType.QUALITY3;

    public void Hear(NewHour deed)
    {
        if (calendar.IsCatchingUp) return;
        List<Captain> here = [.. players.Here(deed.Realm)];
        if (here.Count == 0) return;
        foreach (var port in tables.gcity) TellOfRefills(deed.Realm, port.city, here);

        var chance = directory.Chance(deed.Realm, "shipment", deed.At.ToUnixTimeSeconds());
        if (chance.NextDouble() < numbers["shipment_chance"]) Unload(chance.OneOf(here), here, chance);
    }

    /// <summary>One notice for all that a port has again.</summary>
    private void TellOfRefills(string realm, int port, List<Captain> here)
    {
        List<int> back = [.. stalls.Refilled(realm, port).Where(IsRare)];
        if (back.Count == 0) return;
        foreach (var captain in here)
            if (back.FindAll(goods => CanBuy(captain, port, goods)) is { Count: > 0 } known)
                captain.TellAsItIs(News(NoticeDoc.GoodsRestocked, port, known.Select(goods => (goods, numbers.Goods.Find(goods)!.stock))));
    }

    /// <summary>Of the rarest that one of those who are there can buy.</summary>
    private void Unload(Captain lucky, List<Captain> here, Random chance)
    {
        var rarest = stalls.Sources(lucky).Where(it => IsRare(it.Goods)).GroupBy(it => tables.goods.Find(it.Goods)!.quality).MaxBy(static alike => alike.Key);
        // The last load hasn't been fetched yet.
        if (rarest is null || rarest.Any(it => stalls.HasSurplus(lucky.Realm, it.Port, it.Goods))) return;
        var (port, goods) = chance.OneOf(rarest.ToList());
        var count = (int)(numbers.Goods.Find(goods)!.stock * numbers["shipment"]);
        stalls.Restock(lucky.Realm, port, goods, count);
        foreach (var captain in here.Where(captain => CanBuy(captain, port, goods)))
        {
            var news = News(NoticeDoc.GoodsArrived, port, [(goods, count)]);
            news.num = guide.BestSale(captain, port, stalls.Rows(captain, port).First(row => row.goodsid == goods))?.profit ?? 0;
            if (news.num > 0) captain.TellAsItIs(news);
        }
    }

    private bool IsRare(int goods) => !GoodsType.NeedsGovernor(goods) && tables.goods.Find(goods)?.quality >= Rare;

    private static bool CanBuy(Captain captain, int port, int goods) => captain.Seen.openCities.Contains(port) && captain.Seen.openGoods.Contains(goods);

    private static down.Fsa News(int doc, int port, IEnumerable<(int Goods, int Count)> goods) => new()
    {
        type = NoticeType.Marquee, isChat = true, doc = doc, id = port, goodslist = [.. goods.Select(static it => new down.IdNum { id = it.Goods, num = it.Count })],
    };
}
