using Harbour.battle;
using Harbour.battle.voyages;
using Harbour.saves;
using Harbour.state;
using Harbour.time;
using Harbour.world.sea;
using ProtoBuf;
using protobufdata;
using Protocol.data;

namespace Harbour.world.passage;

/// <summary>A dungeon voyage from its first moment to its last. Who may begin one, and what becomes of its booty, is others' business.</summary>
public sealed class Voyages(GameData tables, Routes routes, Waylayers waylayers, Helm helm, Charts charts, Battles battles)
    : IRoom, IHears<Morning>, IHears<VipRose>, IHears<LoggingIn>
{
    /// <summary>From a port or at sea. The caller tells the client the zone.</summary>
    /// <param name="rareBosses">How many of them join the route.</param>
    public down.Zone Begin(Captain captain, Param.Fuben voyage, int rareBosses = 0)
    {
        var here = captain.State.zone!;
        if (here.type is not (ZoneType.ZONE_TYPE_CITY or ZoneType.ZONE_TYPE_SEA) || Berth.IsInCaribbean(here)) throw new Refusal(Status.WrongPlace);
        if (battles.IsFighting(captain) || captain.Seen.rawTreasure.Count > 0) throw new Refusal(Status.Busy);
        var cell = Offshore(charts.Of(here.sceneid), Helm.IsAtSea(captain) ? helm.PlaceOf(captain) : Cell.Of(tables.city.Find(here.cityid)!.pos));
        var exit = new down.Zone { type = ZoneType.ZONE_TYPE_SEA, sceneid = here.sceneid, pos = [cell.X, cell.Y] };

        // A client knows that it has reached an opponent only when it sails to the left.
        var zone = new down.Zone { type = ZoneType.ZONE_TYPE_FUBTN, fubenid = voyage.id, sceneid = here.sceneid, dir = -1 };
        return routes.Begin(captain, zone, voyage.length, exit, waylayers.Along(voyage, rareBosses));
    }

    /// <summary>Beside a port's own cell, on which a fleet would enter at once.</summary>
    private static Cell Offshore(Chart chart, Cell cell)
    {
        Cell[] around = [.. from dx in (int[])[0, 1, -1] from dy in (int[])[0, 1, -1] select new Cell(cell.X + dx, cell.Y + dy)];
        return around.FirstOrDefault(near => chart.IsWater(near) && !chart.Places.Any(place => Cell.Of(place.pos) == near), cell);
    }

    public down.LeaveRoad LeaveRoad(Captain captain, up.LeaveRoad _)
    {
        if (Helm.IsAtSea(captain)) captain.Tell(new down.Arrive { zone = captain.Seen.zone });    // the word of its end was lost
        else
        {
            MustBeSailing(captain);
            End(captain);
        }
        return new();
    }

    public down.CompleteFuben CompleteFuben(Captain captain, up.CompleteFuben _)
    {
        MustBeSailing(captain);
        var record = captain.Keeps<QuickVoyages>();
        if (VoyageLog.Seen(captain, captain.State.zone!.fubenid).longestRun == 0) throw new Refusal(Status.OutOfTurn);

        if (record.freeToday < captain.Vip.free_cmpfb) record.freeToday++;
        else if (captain.Depot.OfType(ItemType.typesweepcard) is { } card) captain.Depot.Take(card);
        else captain.Pay(Price.Gold(Card.price_tongbao));
        Count(captain);

        var crossing = captain.Keeps<Crossing>();
        List<down.Booty> booty = [.. crossing.opponents.SelectMany(static opponent => opponent.drops)];
        crossing.wonFights += crossing.opponents.Count;
        crossing.opponents.Clear();
        TreasureHold.Take(captain, booty);
        End(captain);
        return new() { cmpfbNum = captain.State.cmpfbNum, cmpfbTongbao = captain.State.cmpfbTongbao, bootyItem = booty };
    }

    /// <summary>Who has met all opponents and beaten most has finished it, even without sailing the last stretch.</summary>
    internal void End(Captain captain)
    {
        var voyage = captain.State.zone!.fubenid;
        var crossing = captain.Keeps<Crossing>();
        var isFinished = crossing.opponents.Count == 0 && crossing.wonFights > crossing.lostFights;
        var unbeaten = crossing.opponents.Count + crossing.lostFights;
        routes.End(captain);
        captain.Did(new VoyageEnded(captain, voyage, isFinished, IsPerfect: unbeaten == 0) { Unbeaten = unbeaten });
    }

    public void Hear(Morning deed)
    {
        deed.Captain.Keeps<QuickVoyages>().freeToday = 0;
        Count(deed.Captain);
    }

    public void Hear(VipRose deed) => Count(deed.Captain);
    public void Hear(LoggingIn deed) => Count(deed.Captain);

    private Param.Item Card => tables.item.First(static item => item.type == ItemType.typesweepcard);

    private void Count(Captain captain)
    {
        var state = captain.State;
        state.cmpfbNum = Math.Max(0, captain.Vip.free_cmpfb - (captain.Peek<QuickVoyages>()?.freeToday ?? 0));
        state.cmpfbTongbao = Card.price_tongbao;
        state.cmpfbCardnum = captain.Depot.Count(Card.id);
    }

    private void MustBeSailing(Captain captain)
    {
        if (!Crossing.IsOnVoyage(captain)) throw new Refusal(Status.WrongPlace);
        battles.RefuseIfFighting(captain);
    }

    [ProtoContract, SavedAs("voyages won")]
    private sealed class QuickVoyages
    {
        /// <summary>Quick completions that cost nothing.</summary>
        [ProtoMember(2)] public int freeToday;
    }
}
