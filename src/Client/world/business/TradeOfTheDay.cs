namespace Client.world.business;

/// <summary>The goods that are in demand today.</summary>
public static class TradeOfTheDay
{
    /// <summary>Today's trade activities that are under way, in the server's order. Each names two goods.</summary>
    public static IEnumerable<down.ActInfo> Open() =>
        Proxies.act.GetActToday().Where(static act => act.type == ActData.TYPE_3 && Proxies.act.IsOpen(act)).Select(static act => Proxies.act.GetInfo(act.id)!);
}
