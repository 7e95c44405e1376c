namespace Client.fleet.cards;

/// <summary>The level that a ship or a captain would reach with more experience.</summary>
public static class ShipLvUpCalc
{
    public static int CalcShip(down.ShipDetail ship, long exp) =>
        ship.data is { } type ? Climb(ship.level, ship.exp + exp, Proxies.player.GetMaxShipLv(type)) : ship.level;

    public static int CalcCaptain(down.CaptainInfo captain, long exp) => Climb(captain.level, captain.exp + exp, Proxies.player.GetMaxLv());

    private static int Climb(int level, long pool, int cap)
    {
        while (level < cap && LvData.GetLevelByLv(level + 1) is { } next && (pool -= next.exp) >= 0) level++;
        return level;
    }
}
