using Harbour.data;
using Harbour.saves;
using messages.down;
using ProtoBuf;
using protobufdata;
using Protocol.data;

namespace Harbour.assets;

/// <summary>A captain's stacks. What stacks has one stack, all else one for each piece; what is fitted to a ship takes no place.</summary>
public readonly struct Depot(Captain captain, GameData tables)
{
    public int FreePlaces => Math.Max(0, captain.Seen.stockNum - Stored);

    /// <summary>More lies here than there are places for.</summary>
    public bool IsOverfull => Stored > captain.Seen.stockNum;

    private int Stored => captain.Seen.itemlist.Count(static stack => stack.shipid == 0);

    /// <summary>The stack that a client has named, fitted or not.</summary>
    public UpdateItem Stack(int stockId, ushort refusal = Status.NoItem) =>
        captain.State.itemlist.Find(stack => stack.stockId == stockId) ?? throw new Refusal(refusal);

    /// <summary>The stacks of a request's list: each the captain's own, unfitted, named once, and with a count that is there.</summary>
    public List<(UpdateItem Stack, int Count)> Stacks(IReadOnlyList<up.IdNum> named)
    {
        if (named.Any(static it => it.num <= 0) || named.DistinctBy(static it => it.id).Count() < named.Count) throw new Refusal(Status.BadRequest);
        var stacks = new List<(UpdateItem, int)>();
        foreach (var it in named)
        {
            var stack = Stack(it.id);
            if (stack.shipid != 0 || it.num > Count(stack.itemsn)) throw new Refusal(Status.NoItem);
            stacks.Add((stack, it.num));
        }
        return stacks;
    }

    /// <summary>Takes what a table asks for, from all stacks. A request names only the first stack of each, so its list is just checked.</summary>
    public void Spend(IEnumerable<Param.ItemCount> materials, IReadOnlyList<up.IdNum> named)
    {
        Stacks(named);
        foreach (var material in materials) Take(material.itemsn, material.count);
    }

    /// <summary>Without what is fitted.</summary>
    public int Count(int itemsn) => captain.Seen.itemlist.Where(stack => stack.itemsn == itemsn && stack.shipid == 0).Sum(static stack => stack.count);

    /// <summary>The first stack of an <see cref="Protocol.codes.ItemType"/> that isn't fitted. Null: none.</summary>
    public UpdateItem? OfType(int type)
    {
        var things = tables;
        return captain.State.itemlist.Find(stack => stack.shipid == 0 && things.Thing(stack.itemsn)?.type == type);
    }

    public void Take(UpdateItem stack, int count = 1, ushort refusal = Status.NoItem)
    {
        if (count <= 0) throw new Refusal(Status.BadRequest);
        if (count > stack.count) throw new Refusal(refusal);
        Serials.Of(captain);    // so that no later stack gets this one's id
        stack.count -= count;
        if (stack.count == 0) captain.State.itemlist.Remove(stack);
    }

    /// <summary>From whichever stacks hold that item, the least strengthened first; nothing that is fitted.</summary>
    public void Take(int itemsn, int count = 1, ushort refusal = Status.NoItem)
    {
        if (count < 0) throw new Refusal(Status.BadRequest);
        if (count > Count(itemsn)) throw new Refusal(refusal);
        var stacks = captain.State.itemlist.FindAll(stack => stack.itemsn == itemsn && stack.shipid == 0);
        foreach (var stack in stacks.OrderBy(static stack => stack.strength?.slevel ?? 0))
        {
            var taken = Math.Min(count, stack.count);
            if (taken > 0) Take(stack, taken);
            count -= taken;
        }
    }

    /// <summary>For things that the player asks for: they are refused beforehand, where a prize would come by letter.</summary>
    public void MustHaveRoomFor(IEnumerable<Param.ItemCount> items, ushort refusal = Status.NoRoom)
    {
        long places = 0;
        foreach (var alike in items.Where(static item => item.count > 0).GroupBy(static item => item.itemsn))
            places += !Row(alike.Key).overlap ? alike.Sum(static item => (long)item.count) : Count(alike.Key) > 0 ? 0 : 1;
        if (places > FreePlaces) throw new Refusal(refusal);
    }

    /// <summary>A new stack, room or not: for a piece that is fitted or strengthened at once.</summary>
    public UpdateItem Add(int itemsn, int count = 1)
    {
        var stack = new UpdateItem { stockId = ++Serials.Of(captain).stack, itemsn = Row(itemsn).id, count = count };
        captain.State.itemlist.Add(stack);
        return stack;
    }

    /// <returns>What found no place.</returns>
    internal List<Param.ItemCount> Store(IEnumerable<Param.ItemCount> items)
    {
        var left = new List<Param.ItemCount>();
        foreach (var item in items)
        {
            if (item.count < 0) throw new Refusal(Status.BadRequest);
            var count = Row(item.itemsn).overlap ? Pile(item.itemsn, item.count) : LayOut(item.itemsn, item.count);
            if (count > 0) left.Add(new() { itemsn = item.itemsn, count = count });
        }
        return left;
    }

    private int Pile(int itemsn, int count)
    {
        if (captain.State.itemlist.Find(stack => stack.itemsn == itemsn) is { } pile) pile.count = int.CreateSaturating((long)pile.count + count);
        else if (count > 0 && FreePlaces > 0) Add(itemsn, count);
        else return count;
        return 0;
    }

    private int LayOut(int itemsn, int count)
    {
        for (var free = FreePlaces; free > 0 && count > 0; free--, count--) Add(itemsn);
        return count;
    }

    private Param.Item Row(int itemsn) => tables.Thing(itemsn) ?? throw new Refusal(Status.NoItem);
}

/// <summary>The last ids given. None is given twice, or a client would take a new thing for a changed one.</summary>
[ProtoContract, SavedAs("serial numbers")]
internal sealed class Serials
{
    [ProtoMember(1)] public int stack;
    [ProtoMember(2)] public int ship;
    [ProtoMember(3)] public int member;

    /// <summary>Never below what the captain has, however that came about.</summary>
    public static Serials Of(Captain captain)
    {
        var last = captain.Keeps<Serials>();
        var state = captain.Seen;
        foreach (var stack in state.itemlist) last.stack = Math.Max(last.stack, stack.stockId);
        foreach (var ship in state.shiplist) last.ship = Math.Max(last.ship, ship.shipid);
        foreach (var member in state.captainlist) last.member = Math.Max(last.member, member.captainid);
        return last;
    }
}
