namespace Client.fleet.cards;

/// <summary>The level that a ship or a captain would reach with more experience.</summary>
public static class ShipLvUpCalc
{
    public static int CalcShip(down.ShipDetail ship, long exp) =>
        ship.data is { } type ? Climb(ship.level, ship.exp + exp, Proxies.player.GetMaxShipLv(type)) : ship.level;

    public static int CalcCaptain(down.CaptainInfo captain, long exp) => Climb(captain.level, captain.exp + exp, Proxies.player.GetMaxLv());

    /// <summary>The experience that leads to the highest level. 0: it is reached.</summary>
    public static long Missing(down.ShipDetail ship) => ship.data is { } type ? Missing(ship.level, ship.exp, Proxies.player.GetMaxShipLv(type)) : 0;

    public static long Missing(down.CaptainInfo captain) => Missing(captain.level, captain.exp, Proxies.player.GetMaxLv());

    private static long Missing(int level, long exp, int cap) =>
        Math.Max(0, LvData.levelList.Where(row => row.level > level && row.level <= cap).Sum(static row => (long)row.exp) - exp);

    private static int Climb(int level, long pool, int cap)
    {
        while (level < cap && LvData.GetLevelByLv(level + 1) is { } next && (pool -= next.exp) >= 0) level++;
        return level;
    }
}
