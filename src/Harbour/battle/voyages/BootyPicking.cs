using Harbour.data;
using Harbour.world.passage;
using protobufdata;
using Protocol.data;

namespace Harbour.battle.voyages;

/// <summary>After a voyage its booty is picked into the hold, sent to the depot, or given up. A stack that is gone is told with the count 0.</summary>
public sealed class BootyPicking(GameData tables, Battles battles) : IRoom
{
    public down.TreasureChoose TreasureChoose(Captain captain, up.TreasureChoose ask)
    {
        var state = captain.State;
        var picked = captain.Keeps<VoyageLog>().picked;
        var answer = new down.TreasureChoose();
        foreach (var stack in Take(captain, ask.idlist))
        {
            answer.updateRawTreasure.Add(Emptied(stack));
            answer.updateTreasure.Add(TreasureHold.Put(state, state.treasure, stack, state.treasureNum) ?? throw new Refusal(Status.NoRoom));
            picked[stack.itemsn] = picked.GetValueOrDefault(stack.itemsn) + stack.count;
        }
        return answer;
    }

    public down.TreasureUndo TreasureUndo(Captain captain, up.TreasureUndo ask)
    {
        // A plunder puts the hold back as it found it, with what was given back meanwhile.
        battles.RefuseIfFighting(captain);
        var state = captain.State;
        if (state.treasure.Find(stack => stack.id == ask.id) is not { } held || Crossing.IsOnVoyage(captain)
            || !captain.Keeps<VoyageLog>().picked.Remove(held.itemsn, out var picked)) throw new Refusal(Status.NotPicked);

        var given = new down.Booty { itemsn = held.itemsn, count = Math.Min(picked, held.count) };
        var raw = TreasureHold.Put(state, state.rawTreasure, given)!;
        held.count -= given.count;
        if (held.count == 0) state.treasure.Remove(held);
        return new() { updateRawTreasure = [raw], updateTreasure = [held] };
    }

    public down.TreasureTransfer TreasureTransfer(Captain captain, up.TreasureTransfer ask)
    {
        var stacks = Take(captain, ask.idlist);
        var things = stacks.ConvertAll(static stack => new Param.ItemCount { itemsn = stack.itemsn, count = stack.count });
        captain.Pay(Price.Gold(stacks.Sum(stack => (long)tables.Thing(stack.itemsn)!.price_transfer * stack.count)));
        captain.Depot.MustHaveRoomFor(things);
        captain.Grant(Award.Things(things));
        return new() { updateRawTreasure = stacks.ConvertAll(Emptied) };
    }

    public down.TreasureEnd TreasureEnd(Captain captain, up.TreasureEnd _)
    {
        var state = captain.State;
        var log = captain.Keeps<VoyageLog>();
        // What is won on a voyage that still goes on isn't up for settling.
        if (!Crossing.IsOnVoyage(captain)) state.rawTreasure.Clear();
        log.picked.Clear();
        return new()
        {
            treasure = state.treasure, rawTreasure = state.rawTreasure,
            fubenid = log.last.fubenid, leftBoss = log.last.leftBoss, oldPassNum = log.last.oldPassNum, passNum = log.last.passNum,
        };
    }

    /// <summary>Out of the booty, in the order asked. One that is named twice isn't there the second time.</summary>
    private List<down.Booty> Take(Captain captain, List<int> ids)
    {
        if (ids.Count == 0 || Crossing.IsOnVoyage(captain)) throw new Refusal(Status.NoBooty);
        battles.RefuseIfFighting(captain);
        var raw = captain.State.rawTreasure;
        return ids.ConvertAll(id => raw.Find(stack => stack.id == id) is { } stack && raw.Remove(stack) ? stack : throw new Refusal(Status.NoBooty));
    }

    private static down.Booty Emptied(down.Booty stack) => new() { id = stack.id, itemsn = stack.itemsn };
}
