namespace Client.shipyard.building;

/// <summary>A build may use up ships of the battle line. What comes of them is smaller at first, so the player is asked.</summary>
public static class SailingShips
{
    /// <summary>Old Tom has newcomers build of what they sail.</summary>
    public static int Among(IEnumerable<int> shipids) => Proxies.player.IsNewbie() ? 0 : shipids.Count(Proxies.ship.IsMaster);

    public static void Ask(IReadOnlyList<int> shipids, Action build)
    {
        var sailing = Among(shipids);
        var question = C.c("这次合成会用掉{0}艘出战中的船。新船从1级练起，也没有装备，舰队战力会先下降。确定吗？");
        if (sailing > 0) Alert.Show(Txt.Format(question, sailing), build);
        else build();
    }
}
