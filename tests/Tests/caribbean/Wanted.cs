using Gallery.harbour;
using Harbour.world;
using Harbour.world.market;

namespace Tests.caribbean;

internal static class Wanted
{
    /// <summary>A time, by day, at which Havana has just begun to want the pepper of Lisbon. Demands follow from the time alone.</summary>
    public static DateTimeOffset FromLisbon(DateTimeOffset after)
    {
        using var harbour = new ReadyHarbour(new ManualTime());
        var (trade, goods) = (harbour.Get<Trade>(), harbour.Get<Stalls>().GoodsOf(14)[Row]);
        var time = after;
        while (trade.Demand(43, time).Goods != goods || time.UtcDateTime.Hour != 12) time = trade.Demand(43, time).Until;
        return time;
    }

    /// <summary>Of Lisbon's market.</summary>
    public const int Row = 3;
}
