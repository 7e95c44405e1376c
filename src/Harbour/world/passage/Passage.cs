using Harbour.battle;
using Harbour.folk;
using Harbour.time;
using Harbour.world.sea;
using protobufdata;
using Protocol.data;

namespace Harbour.world.passage;

/// <summary>The way from one camp's sea to the other's, and the commands of the scene that it shares with the voyages.</summary>
public sealed class Passage(GameData tables, CaptainDirectory directory, Routes routes, PassageLanes lanes, Waylayers waylayers, Voyages voyages, Battles battles)
    : IRoom, IWaterway, IHears<Beat>
{
    public bool Begins(Param.City entry) => RoadFrom(entry) is not null;

    public bool Carries(Captain captain) => Crossing.Of(captain) is not null;

    public down.Zone Enter(Captain captain, Param.City entry)
    {
        var road = RoadFrom(entry)!;
        var (dir, far) = entry.id == road.startid ? (1, tables.city.Find(road.endid)!) : (-1, tables.city.Find(road.startid)!);
        var zone = new down.Zone { type = ZoneType.ZONE_TYPE_ROAD, roadid = road.id, cityid = entry.id, sceneid = entry.campid, dir = dir };
        var exit = new down.Zone { type = ZoneType.ZONE_TYPE_SEA, sceneid = far.campid, pos = [.. far.pos] };
        return routes.Begin(captain, zone, road.length, exit, waylayers.PiratesFor(directory.Of(captain), road.length));
    }

    // The sea serves this command, and hands over those who are under way here.
    down.SceneDone IWaterway.SceneDone(Captain captain)
    {
        var fleet = directory.Of(captain);
        var state = captain.State;
        var speed = Routes.SpeedOf(fleet.Fleet);
        routes.Start(captain, speed);
        var zone = routes.Located(captain);
        if (Crossing.IsInPassage(captain))
        {
            lanes.Join(captain);
            captain.Did(new PassageShown(captain));
        }
        return new()
        {
            zone = zone, id = fleet.Number, speed = speed, treasure = state.treasure, rawTreasure = state.rawTreasure,
            events = captain.Keeps<Crossing>().opponents.ConvertAll(waylayers.InfoOf),
        };
    }

    public down.MoveStart MoveStart(Captain captain, up.MoveStart _)
    {
        if (!Carries(captain)) throw new Refusal(Status.WrongPlace);
        battles.RefuseIfFighting(captain);
        routes.Start(captain);
        if (Crossing.IsInPassage(captain)) lanes.SailOn(captain);
        captain.Did(new SailedOn(captain));
        return new() { x = routes.PlaceOf(captain), treasure = captain.State.treasure, rawTreasure = captain.State.rawTreasure };
    }

    /// <summary>Is answered when the harbour's own clock has the fleet at the end.</summary>
    public void Arrive(Captain captain, up.Arrive _)
    {
        if (Crossing.Of(captain) is { } crossing)
        {
            captain.Keeps<Crossing>().awaitsArrival = true;
            if (!crossing.leg.IsUnderWay && !battles.IsFighting(captain)) routes.Start(captain);
            LetArrive(captain);
        }
        else if (Helm.IsAtSea(captain)) captain.Tell(new down.Arrive { zone = captain.Seen.zone });    // the first answer was lost
        else throw new Refusal(Status.WrongPlace);
    }

    public void Hear(Beat beat)
    {
        foreach (var captain in beat.Here) LetArrive(captain);
    }

    private void LetArrive(Captain captain)
    {
        if (Crossing.Of(captain) is not { awaitsArrival: true } crossing || routes.PlaceOf(captain) != crossing.goal || battles.IsFighting(captain)) return;
        if (Crossing.IsOnVoyage(captain)) voyages.End(captain);
        else
        {
            lanes.Leave(captain);
            routes.End(captain);
            captain.Did(new Crossed(captain));
        }
    }

    private Param.Road? RoadFrom(Param.City entry) => tables.road.FirstOrDefault(road => entry.id == road.startid || entry.id == road.endid);
}
