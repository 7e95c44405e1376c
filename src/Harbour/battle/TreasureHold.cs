using Harbour.world;
using messages.down;
using protobufdata;
using Protocol.data;

namespace Harbour.battle;

/// <summary>What a fleet has won lies aboard, where it can be taken again, until a port of the own camp or of the Caribbean lands it in the depot.</summary>
public sealed class TreasureHold(GameData tables) : IRoom, IHears<Arrived>
{
    public void Hear(Arrived deed)
    {
        var captain = deed.Captain;
        var aboard = captain.State.treasure;
        if (aboard.Count == 0) return;
        var camp = tables.city.Find(deed.Port)?.campid;
        if (camp != captain.Camp && camp != CampType.CAMP_CARIB) return;
        captain.Grant(Award.Things(aboard.Select(static stack => new Param.ItemCount { itemsn = stack.itemsn, count = stack.count })));
        aboard.Clear();
    }

    /// <summary>Into the hold; on a voyage to the booty that is picked at its end.</summary>
    /// <returns>What found room.</returns>
    public static List<Booty> Take(Captain captain, IEnumerable<Booty> things)
    {
        var state = captain.State;
        if (state.zone?.type != ZoneType.ZONE_TYPE_FUBTN) return [.. things.Where(thing => Put(state, state.treasure, thing, state.treasureNum) is not null)];
        return [.. things.Where(thing => Put(state, state.rawTreasure, thing) is not null)];
    }

    /// <summary>Room or not.</summary>
    internal static void Add(PlayGame state, IEnumerable<Booty> things)
    {
        foreach (var thing in things) Put(state, state.treasure, thing);
    }

    /// <summary>Lays a thing to others of its kind, or in a place of its own. No two stacks of hold and booty have the same id.</summary>
    /// <returns>The stack that has it now. Null: there is no place.</returns>
    internal static Booty? Put(PlayGame state, List<Booty> stacks, Booty thing, int places = int.MaxValue)
    {
        if (stacks.Find(stack => stack.itemsn == thing.itemsn) is not { } stack)
        {
            if (stacks.Count >= places) return null;
            var id = 1 + state.treasure.Concat(state.rawTreasure).Select(static stack => stack.id).DefaultIfEmpty().Max();
            stack = new Booty { id = id, itemsn = thing.itemsn };
            stacks.Add(stack);
        }
        stack.count += thing.count;
        return stack;
    }
}
