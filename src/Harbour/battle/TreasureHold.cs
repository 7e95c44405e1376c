using Harbour.assets;
using Harbour.world;
using messages.down;
using protobufdata;
using Protocol.codes;
using Protocol.data;

namespace Harbour.battle;

/// <summary>What a fleet has won lies aboard, where it can be taken again, until a port of the own camp or of the Caribbean lands it in the depot.</summary>
public sealed class TreasureHold(GameData tables) : IRoom, IHears<Arrived>
{
    public void Hear(Arrived deed)
    {
        var (captain, aboard) = (deed.Captain, deed.Captain.State.treasure);
        if (aboard.Count == 0 || tables.city.Find(deed.Port)?.campid is var camp && camp != captain.Camp && camp != CampType.CAMP_CARIB) return;
        captain.Grant(Award.Things(aboard.Select(static stack => new Param.ItemCount { itemsn = stack.itemsn, count = stack.count })));
        aboard.Clear();
    }

    /// <summary>Into the hold; on a voyage to the booty that is picked at its end.</summary>
    /// <returns>What found room.</returns>
    public static List<Booty> Take(Captain captain, IEnumerable<Booty> things)
    {
        var state = captain.State;
        if (state.zone?.type != ZoneType.ZONE_TYPE_FUBTN) return [.. things.Where(thing => Add(state, state.treasure, thing, state.treasureNum))];
        return [.. things.Where(thing => Add(state, state.rawTreasure, thing, int.MaxValue))];
    }

    /// <summary>Room or not.</summary>
    internal static void Add(PlayGame state, IEnumerable<Booty> things)
    {
        foreach (var thing in things) Add(state, state.treasure, thing, int.MaxValue);
    }

    /// <summary>The same item shares a place. No two stacks of hold and booty have the same id.</summary>
    private static bool Add(PlayGame state, List<Booty> stacks, Booty thing, int places)
    {
        if (stacks.Find(stack => stack.itemsn == thing.itemsn) is { } alike) alike.count += thing.count;
        else if (stacks.Count >= places) return false;
        else
        {
            var id = 1 + state.treasure.Concat(state.rawTreasure).Select(static stack => stack.id).DefaultIfEmpty().Max();
            stacks.Add(new Booty { id = id, itemsn = thing.itemsn, count = thing.count });
        }
        return true;
    }
}
