using Harbour.battle;
using Harbour.caribbean.mercenaries;
using Harbour.folk;
using Harbour.state;
using Harbour.world.passage;
using Harbour.world.sea;

namespace Harbour.mainui;

/// <summary>The cards of fleets, ships and captains. Whoever is in view or has a row in a list may be looked at.</summary>
public sealed class Inspections(
    CaptainDirectory directory, OpenSea sea, PassageLanes lanes, IEnumerable<ISighting> sightings, Robbery robbery, Battles battles, Queues queues)
    : IRoom
{
    public down.SceneWatch SceneWatch(Captain captain, up.SceneWatch ask)
    {
        var card = sightings.Select(room => room.CardOf(captain, ask.id)).FirstOrDefault(static card => card is not null)
            ?? CardOf(captain, ask.id) ?? throw new Refusal(Status.NoTarget);
        card.canRob = robbery.CanRob(captain, ask.id);
        return card;
    }

    private down.SceneWatch? CardOf(Captain captain, int id)
    {
        var (who, type, sos) = sea.Sighted(captain, id) is { } sail ? (sail.Who, sail.Type, sail.Sos)
            : lanes.Sighted(captain, id) is { } passer ? (passer.Who, passer.Type, passer.Sos)
            : (directory.Of(captain), 0, 0);
        if (who.Number != id) return null;

        var card = Records.Fill(new down.SceneWatch { id = id, type = type, sos = sos }, BriefOf(who, captain));
        if (!Berth.IsInCaribbean(captain.Seen.zone)) return card;
        (card.helperlist, card.masterList2) = queues.Shown(who, captain);
        card.power = card.helperlist[0].power;
        return card;
    }

    public down.UserBrief UserBrief(Captain captain, up.UserBrief ask) => BriefOf(Find(captain, ask.roleid), captain);

    /// <summary>Who a captain is, without all that they own.</summary>
    public static down.UserBrief NameOf(Mariner who, Captain viewer)
    {
        var brief = BriefOf(who, viewer);
        brief.shiplist = [];
        brief.treasure = [];
        return brief;
    }

    /// <summary>A captain with fleet and holds, as this viewer may know them.</summary>
    public static down.UserBrief BriefOf(Mariner who, Captain viewer)
    {
        var state = who.State;
        var ships = who.Fleet;
        return new()
        {
            roleid = who.IdFor(viewer), plat = state.plat, server = state.server, name = who.Name, campid = who.Camp, sex = state.sex, resid = state.resid,
            roleLevel = who.Level, isWendrake = state.isWendrake, titleId = state.titleId, skinid = state.skinid,
            shiplist = [.. ships.Select(who.Shown)], treasure = [.. who.Treasure], treasureNum = state.treasureNum, power = who.Power,
            lifemax = ships.Sum(static ship => ship.lifemax2), attack = ships.Sum(static ship => ship.attack2.LastOrDefault()),
            defense = ships.Sum(static ship => ship.defense2), aSpd = ships.Sum(static ship => ship.aSpd2),
        };
    }

    public down.ShipBrief ShipBrief(Captain captain, up.ShipBrief ask)
    {
        var who = Find(captain, ask.roleid);
        var ship = who.State.shiplist.Find(ship => ship.shipid == ask.assignedId) ?? throw new Refusal(Status.NoShip);
        return new() { server = who.State.server, name = who.Name, campid = who.Camp, titleId = who.State.titleId, shipDetail = who.Shown(ship) };
    }

    public down.CaptainBrief CaptainBrief(Captain captain, up.CaptainBrief ask)
    {
        var who = Find(captain, ask.roleid);
        var member = who.State.captainlist.Find(member => member.captainid == ask.assignedId) ?? throw new Refusal(Status.NoCaptain);
        return new()
        {
            server = who.State.server, name = who.Name, campid = who.Camp, titleId = who.State.titleId,
            captainDetail = Mariner.Shown(member), shipsn = who.State.shiplist.Find(ship => ship.shipid == member.shipid)?.id ?? 0,
        };
    }

    public down.AbandonGoods AbandonGoods(Captain captain, up.AbandonGoods ask)
    {
        var ship = captain.Fleet.Ship(ask.shipid);
        if (ship.cargo is not { num: > 0 }) throw new Refusal(Status.NoGoods);
        battles.RefuseIfFighting(captain);
        ship.cargo = null;
        return new() { updateShip = [new() { shipid = ship.shipid }] };
    }

    private Mariner Find(Captain asker, string id) => directory.Find(asker, id) ?? throw new Refusal(Status.NoPlayer);
}
