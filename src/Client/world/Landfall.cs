namespace Client.world;

/// <summary>What an arrival changes, under sail or at once.</summary>
public static class Landfall
{
    /// <param name="treasure">What is still aboard.</param>
    /// <returns>What was landed and paid.</returns>
    public static AwardVo Take(Record answer, List<down.Booty> treasure, int tipsBuyGoods)
    {
        Proxies.goods.tipsBuyGoods = tipsBuyGoods;
        var award = Proxies.player.UpdateAssets(answer);
        Proxies.player.vo.treasure.Clear();
        Proxies.player.vo.treasure.AddRange(treasure);
        return award;
    }
}
