namespace Client.boot.guide;

/// <summary>What a guide may send a player to do who has done it already. The line is left out then, and the talk goes on.</summary>
public static class Errands
{
    private const int Card = 105, Sell = 103, Depot = 12, Queue = 147, Sail = 148;

    /// <summary>The depot's experience cards, from their tab to the second "use".</summary>
    private const int FirstOfCards = 140, LastOfCards = 144;

    /// <param name="btn">What the line points at.</param>
    public static bool IsDone(int btn) => btn switch
    {
        Card => !Proxies.save.useMainWatch,   // the player has put it away
        Sell => !Proxies.ship.HasCargo(),
        Depot or (>= FirstOfCards and <= LastOfCards) => Proxies.ship.shiplist.TrueForAll(static ship => ship.level >= ship.data?.level_max),
        Queue or Sail => Proxies.ship.shiplist.TrueForAll(static ship => Proxies.ship.masterList.Contains(ship.shipid)),
        _ => false,
    };
}
