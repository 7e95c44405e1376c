using Harbour.data;
using Harbour.folk;
using Harbour.time;
using Harbour.world.market;
using Protocol.data;

namespace Harbour.world.war;

public sealed record FolkSale(DateTimeOffset At, Mariner Trader, Load Load, int Port, long Profit);

/// <summary>
/// The folk's part in the trade war. It follows from the realm's seed and the day, so nothing of it is saved and any day can be asked for.
/// They trade by the players' rules, but take whatever cargo they find: who chooses well beats them.
/// </summary>
public sealed class FolkTraders(GameData tables, Trade trade, Stalls stalls, CaptainDirectory directory, Calendar calendar)
{
    private const int EachCamp = 10, DrawnFrom = 14, FewestSales = 5, MostSales = 20;
    private const int DaysInMind = 32;

    private readonly Dictionary<(string Realm, DateOnly Day, int Level), FolkSale[]> known = [];

    /// <param name="level">Around which the traders are drawn.</param>
    public IReadOnlyList<FolkSale> Sales(string realm, DateOnly day, int level)
    {
        if (known.TryGetValue((realm, day, level), out var sales)) return sales;
        if (known.Count >= DaysInMind) known.Clear();
        var chance = directory.Chance(realm, "trade war", day.DayNumber);
        var midnight = calendar.At(day);
        return known[(realm, day, level)] =
        [
            .. from camp in (int[])[CampType.CAMP_N, CampType.CAMP_W]
               from trader in directory.FolkNear(realm, level, DrawnFrom, camp).OrderBy(_ => chance.Next()).Take(EachCamp)
               from sale in DayOf(trader, midnight, chance)
               orderby sale.At
               select sale,
        ];
    }

    private IEnumerable<FolkSale> DayOf(Mariner trader, DateTimeOffset midnight, Random chance)
    {
        var room = trader.Fleet.Sum(static ship => ship.volume);
        Load[] offers =
        [
            .. from port in tables.gcity
               from goods in stalls.GoodsOf(port.city)
               where tables.goods.Find(goods) is { unlock_formula: 0 } row && row.unlock_level <= trader.Level && !GoodsType.NeedsGovernor(goods)
               select new Load(goods, room, port.city),
        ];
        for (var left = chance.Next(FewestSales, MostSales + 1); left > 0; left--)
        {
            var at = midnight + TimeSpan.FromDays(chance.NextDouble());
            var load = chance.OneOf(offers);
            var port = tables.gcity.Where(port => trade.Takes(port.city, load.Goods)).MinBy(_ => chance.Next())!.city;
            var gain = trade.Sale(load.Goods, load.From, port, at) - trade.Price(load.Goods, load.From, at);
            yield return new(at, trader, load, port, (long)room * Math.Max(1, gain));
        }
    }
}
