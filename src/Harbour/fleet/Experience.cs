using Harbour.battle;
using protobufdata;
using Protocol.data;
using Protocol.rules;

namespace Harbour.fleet;

/// <summary>Experience without sailing: cards for all ships or all captains, and gold for one ship.</summary>
public sealed class Experience(GameData tables, Battles battles) : IRoom
{
    public down.Upgrade Upgrade(Captain captain, up.Upgrade ask)
    {
        battles.RefuseIfFighting(captain);
        var ship = captain.Fleet.Ship(ask.shipid);
        var cap = captain.Fleet.LevelCap(ship);
        if (ship.level >= cap) throw new Refusal(Status.ShipAtCap);

        var prices = new ShipUpPrice(tables.level, tables.vip, tables.Setting("hang_interval"), tables.Setting("cost_time"));
        captain.Pay(Price.Gold(prices.Of(captain.Level, ship.exp, ship.level, cap, captain.Seen.vipLevel)));
        ship.level = cap;
        ship.exp = 0;
        return new();
    }

    public down.UseShipExp UseShipExp(Captain captain, up.UseShipExp ask)
    {
        var cards = Cards(captain, ask.stocklist, ItemType.typeExpCard, static card => card.ship_exp);
        var gaining = captain.State.shiplist.FindAll(ship => ship.level < captain.Fleet.LevelCap(ship));
        if (gaining.Count == 0) throw new Refusal(Status.ShipAtCap);
        var exp = Use(captain, cards, gaining.Max(ship => captain.Fleet.Missing(ship)));
        foreach (var ship in gaining) captain.Fleet.Train(ship, exp);
        return new();
    }

    public down.UseCaptainExp UseCaptainExp(Captain captain, up.UseCaptainExp ask)
    {
        var cards = Cards(captain, ask.stocklist, ItemType.typeExpCaptainCard, static card => card.captain_exp);
        var gaining = captain.State.captainlist.FindAll(member => member.level < captain.Crew.LevelCap);
        if (gaining.Count == 0) throw new Refusal(Status.CaptainAtCap);
        var exp = Use(captain, cards, gaining.Max(member => captain.Crew.Missing(member)));
        foreach (var member in gaining) captain.Crew.Train(member, exp);
        return new();
    }

    private List<(down.UpdateItem Stack, int Count, long Each)> Cards(Captain captain, List<up.IdNum> named, int type, Func<Param.Item, int> brings)
    {
        battles.RefuseIfFighting(captain);
        if (named.Count == 0) throw new Refusal(Status.BadRequest);
        return captain.Depot.Stacks(named).ConvertAll(it =>
            tables.item.Find(it.Stack.itemsn) is { } card && card.type == type ? (it.Stack, it.Count, (long)brings(card)) : throw new Refusal(Status.NoItem));
    }

    /// <summary>Takes no card that would bring nobody further.</summary>
    private static long Use(Captain captain, List<(down.UpdateItem Stack, int Count, long Each)> cards, long missing)
    {
        long exp = 0;
        foreach (var (card, count) in cards.Zip(ExpCards.Needed(cards.ConvertAll(static card => (card.Each, card.Count)), missing)))
        {
            if (count > 0) captain.Depot.Take(card.Stack, count);
            exp += card.Each * count;
        }
        return exp;
    }
}
