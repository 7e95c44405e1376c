using Harbour.saves;
using Harbour.state;
using ProtoBuf;
using Protocol.data;

namespace Harbour.world.market;

/// <summary>One ship's cargo, with what was paid for it.</summary>
public sealed record Lot(down.ShipDetail Ship, Load Load, long Paid);

/// <summary>
/// Where the cargo of each hold was bought, and for how much. Other rooms may take and give cargo without knowing of this: what is
/// lost takes its share of the price along, and what came another way was bought for nothing in the first port that sells it.
/// </summary>
public sealed class Manifests(GameData tables, Trade trade, Stalls stalls) : IHears<StateChanged>
{
    /// <summary>What each client was last told that a hold fetches, by the ship's number.</summary>
    private readonly Dictionary<(Captain, int), (int Port, Load Load, long Sale)> told = [];

    public List<Lot> Aboard(Captain captain) => [.. captain.Fleet.Queue.Select(ship => LotOf(captain, ship)).OfType<Lot>()];

    public List<down.SellInfo> Rows(Captain captain, int port) => captain.Fleet.Queue.ConvertAll(ship => Row(captain, ship, port));

    /// <summary>For the client: the hold, with what it fetches in that port now.</summary>
    public down.SellInfo Row(Captain captain, down.ShipDetail ship, int port)
    {
        var row = new down.SellInfo { shipid = ship.shipid };
        told.Remove((captain, ship.shipid));
        if (LotOf(captain, ship) is not { } lot) return row;
        row.cargo = new() { goodsid = lot.Load.Goods, num = lot.Load.Count };
        if (!trade.Takes(port, lot.Load.Goods)) return row;
        var sale = Fetches(captain, port, lot);
        told[(captain, ship.shipid)] = (port, lot.Load, sale);
        row.sale = int.CreateSaturating(sale);
        row.profit = int.CreateSaturating(sale - lot.Paid);
        return row;
    }

    /// <summary>In a port that takes it, and for this captain: the goods of his day bring more.</summary>
    public long Fetches(Captain captain, int port, Lot lot) => InDemand.Raise(captain, lot.Load.Goods, stalls.Fetches(captain.Realm, port, lot.Load), lot.Paid);

    /// <summary>No less than the client was told, though prices have fallen since, or others have sold there.</summary>
    public long Brings(Captain captain, int port, Lot lot)
    {
        var (where, load, sale) = told.GetValueOrDefault((captain, lot.Ship.shipid));
        return Math.Max(where == port && load == lot.Load ? sale : 0, Fetches(captain, port, lot));
    }

    /// <summary>A part-filled hold with the same goods from the same port, else the first empty one. Null: none.</summary>
    public down.ShipDetail? WithRoomFor(Captain captain, int goods, int port) =>
        Aboard(captain).Find(lot => lot.Load.Goods == goods && lot.Load.From == port && lot.Load.Count < lot.Ship.volume)?.Ship
        ?? captain.Fleet.Queue.Find(static ship => ship is { cargo: not { num: > 0 }, volume: > 0 });

    public void Stow(Captain captain, down.ShipDetail ship, Load load, long paid)
    {
        var before = LotOf(captain, ship);
        var count = load.Count + (before?.Load.Count ?? 0);
        ship.cargo = new() { goodsid = load.Goods, num = count };
        captain.Keeps<Bills>().byShip[ship.shipid] = new() { goods = load.Goods, count = count, from = load.From, paid = paid + (before?.Paid ?? 0) };
    }

    /// <summary>A bill goes with its cargo, or it would count for the next one of that kind.</summary>
    public void Hear(StateChanged deed)
    {
        var captain = deed.Captain;
        if (captain.Peek<Bills>() is not { } bills) return;
        foreach (var (shipid, bill) in bills.byShip.ToList())
            if (captain.Seen.shiplist.Find(ship => ship.shipid == shipid)?.cargo is not { num: > 0 } cargo || cargo.goodsid != bill.goods)
                captain.Keeps<Bills>().byShip.Remove(shipid);
    }

    /// <summary>Null: the hold is empty.</summary>
    private Lot? LotOf(Captain captain, down.ShipDetail ship)
    {
        if (ship.cargo is not { num: > 0 } cargo) return null;
        if (captain.Peek<Bills>()?.byShip.GetValueOrDefault(ship.shipid) is { } bill && bill.goods == cargo.goodsid)
            return new(ship, new(cargo.goodsid, cargo.num, bill.from), bill.paid * Math.Min(cargo.num, bill.count) / bill.count);
        return new(ship, new(cargo.goodsid, cargo.num, tables.gcity.First(port => stalls.GoodsOf(port.city).Contains(cargo.goodsid)).city), Paid: 0);
    }

    [ProtoContract, SavedAs("bills of lading")]
    private sealed class Bills
    {
        [ProtoMember(1)] public Dictionary<int, Bill> byShip = [];
    }

    [ProtoContract]
    private sealed class Bill
    {
        [ProtoMember(1)] public int goods;
        [ProtoMember(2)] public int count;
        [ProtoMember(3)] public int from;
        [ProtoMember(4)] public long paid;
    }
}
