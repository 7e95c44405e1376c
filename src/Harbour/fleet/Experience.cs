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
        var exp = Use(captain, ask.stocklist, ItemType.typeExpCard, static card => card.ship_exp);
        var gaining = captain.State.shiplist.FindAll(ship => ship.level < captain.Fleet.LevelCap(ship));
        if (gaining.Count == 0) throw new Refusal(Status.ShipAtCap);
        foreach (var ship in gaining) captain.Fleet.Train(ship, exp);
        return new();
    }

    public down.UseCaptainExp UseCaptainExp(Captain captain, up.UseCaptainExp ask)
    {
        var exp = Use(captain, ask.stocklist, ItemType.typeExpCaptainCard, static card => card.captain_exp);
        var gaining = captain.State.captainlist.FindAll(member => member.level < captain.Crew.LevelCap);
        if (gaining.Count == 0) throw new Refusal(Status.CaptainAtCap);
        foreach (var member in gaining) captain.Crew.Train(member, exp);
        return new();
    }

    private long Use(Captain captain, List<up.IdNum> named, int type, Func<Param.Item, int> brings)
    {
        battles.RefuseIfFighting(captain);
        if (named.Count == 0) throw new Refusal(Status.BadRequest);
        long exp = 0;
        foreach (var (stack, count) in captain.Depot.Stacks(named))
        {
            if (tables.item.Find(stack.itemsn) is not { } card || card.type != type) throw new Refusal(Status.NoItem);
            captain.Depot.Take(stack, count);
            exp += (long)brings(card) * count;
        }
        return exp;
    }
}
