/*
 * Replaces the captain's battle queue with the ships that the client names, in the order given.
 * All checks come before the one write, so a refused request leaves the old queue as it was.
 */
using Harbour.battle;

namespace Harbour.fleet;

/// <summary>Which ships sail, and in what order.</summary>
public sealed class BattleQueue(Battles battles) : IRoom
{
    private const int Longest = 5;

    public down.ReplaceShip ReplaceShip(Captain captain, up.ReplaceShip ask)
    {
        battles.RefuseIfFighting(captain);
        if (captain.Seen.zone?.type is ZoneType.ZONE_TYPE_ROAD or ZoneType.ZONE_TYPE_FUBTN) throw new Refusal(Status.Busy);
        if (ask.masterList.Count == 0) throw new Refusal(Status.NoFleet);
        if (ask.masterList.Count > Longest || ask.masterList.Distinct().Count() < ask.masterList.Count) throw new Refusal(Status.BadRequest);
        var ships = ask.masterList.ConvertAll(id => captain.Fleet.Ship(id));
        // Only ships that drop out of the queue are checked; one that stays may carry cargo.
        if (captain.Fleet.Queue.Except(ships).Any(static leaving => leaving.cargo is { num: > 0 })) throw new Refusal(Status.ShipHasCargo);

        captain.State.masterList = [.. ask.masterList];
        return new() { masterList = [.. ask.masterList] };
    }
}
