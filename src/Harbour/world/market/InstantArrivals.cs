using Harbour.battle;
using Harbour.state;
using Harbour.time;
using Protocol.data;
using Protocol.rules;

namespace Harbour.world.market;

/// <summary>Brings a fleet to a port at once: for one of the day's free arrivals, else for a card, else for the card's price.</summary>
public sealed class InstantArrivals(GameData tables, Battles battles, Stalls stalls) : IHears<Morning>, IHears<VipRose>
{
    public down.ArriveNow ArriveNow(Captain captain, up.ArriveNow ask)
    {
        battles.RefuseIfFighting(captain);
        var state = captain.State;
        if (tables.city.Find(ask.cityid)?.campid == CampType.CAMP_CARIB) throw new Refusal(Status.WrongPlace);
        var port = Ports.All(tables).FirstOrDefault(port => port.id == ask.cityid && state.openCities.Contains(port.id)) ?? throw new Refusal(Status.PortClosed);
        if (!CanLeave(state.zone, port.id)) throw new Refusal(Status.WrongPlace);

        if (state.freeArrivenum > 0) state.freeArrivenum--;
        else if (captain.Depot.OfType(ItemType.typefeicard) is { } cards) captain.Depot.Take(cards);
        else captain.Pay(Price.Gold(state.arrivenowTongbao));

        state.zone = Berth.In(port);
        captain.Did(new Arrived(captain, port.id));
        // Clients take the list as it comes: left out, it would be empty.
        return new() { zone = state.zone, treasure = [.. state.treasure], tipsBuyGoods = stalls.Surplus(captain) };
    }

    public void Hear(Morning deed)
    {
        var state = deed.Captain.State;
        state.freeArrivenum = deed.Captain.Vip.arrivenum;
        state.arrivenowTongbao = tables.item.First(static item => item.type == ItemType.typefeicard).price_tongbao;
        if (deed.Last != null) deed.Captain.Tell(new down.DailyUpdate());
    }

    public void Hear(VipRose deed) => deed.Captain.State.freeArrivenum += deed.Captain.Vip.arrivenum - deed.Before.arrivenum;

    /// <summary>A passage, a voyage and the Caribbean are left by their own ways.</summary>
    private static bool CanLeave(down.Zone? zone, int goal) =>
        !Berth.IsInCaribbean(zone) && (zone?.type == ZoneType.ZONE_TYPE_SEA || zone?.type == ZoneType.ZONE_TYPE_CITY && zone.cityid != goal);
}
