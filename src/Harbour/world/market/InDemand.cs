namespace Harbour.world.market;

/// <summary>The goods that an activity has made dear, as the captain's own list of activities names them.</summary>
public static class InDemand
{
    /// <summary>What goods fetch for this captain. Only a profit grows: a loss stays what it is.</summary>
    public static long Raise(Captain captain, int goods, long sale, long paid) => sale + (long)(Math.Max(0, sale - paid) * (Factor(captain, goods) - 1.0));

    private static float Factor(Captain captain, int goods) =>
        captain.Seen.actlist.Find(act => act.status == ActStatus.Open && (act.goodsid1 == goods || act.goodsid2 == goods)) is { } trade
            ? trade.goodsid1 == goods ? trade.factor1 : trade.factor2
            : 1;
}
