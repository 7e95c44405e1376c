using messages.down;
using Protocol.data;

namespace Harbour.assets;

/// <summary>How a captain's stacks, ships and crew differ from what the client knows, in the forms in which clients take it.</summary>
public sealed class Changes
{
    private readonly Known known;
    private readonly PlayGame state;
    private readonly GameData tables;

    internal Changes(Known known, PlayGame state, GameData tables)
    {
        this.known = known;
        this.state = state;
        this.tables = tables;
    }

    /// <summary>One that is gone has the count 0.</summary>
    public List<UpdateItem> Stacks =>
    [
        .. known.Stacks.Keys.Except(state.itemlist.Select(static stack => stack.stockId)).Select(Emptied),
        .. state.itemlist.Where(stack => Differs(known.Stacks, stack.stockId, stack)),
    ];

    public List<ShipDetail> NewShips => state.shiplist.FindAll(ship => !known.Ships.ContainsKey(ship.shipid));

    public List<ShipDetail> Ships => state.shiplist.FindAll(ship => known.Ships.ContainsKey(ship.shipid) && Differs(known.Ships, ship.shipid, ship));

    public List<CaptainInfo> NewCrew => state.captainlist.FindAll(member => !known.Crew.ContainsKey(member.captainid));

    /// <summary>Clients work out by themselves who went aboard or ashore.</summary>
    public List<CaptainInfo> Crew =>
    [
        .. from member in state.captainlist
           where known.Crew.ContainsKey(member.captainid) && Differs(known.Crew, member.captainid, member)
           where !IsAlike(member, Before<CaptainInfo>(known.Crew, member.captainid), before => before.shipid = member.shipid)
           select AsUpdate(member),
    ];

    /// <summary>Only what the market's own rows tell has changed.</summary>
    internal bool OnlyCargoOf(ShipDetail ship) => IsAlike(ship, Before<ShipDetail>(known.Ships, ship.shipid), before => before.cargo = ship.cargo);

    public UpdateShip AsUpdate(ShipDetail ship)
    {
        var before = Before<ShipDetail>(known.Ships, ship.shipid) ?? ship;
        return Records.Fill(new UpdateShip
        {
            isUpgrade = ship.level > before.level, upgradeLimited = ship.level >= Caps.OfShip(ship, state, tables),
            addexp = Math.Max(0, ship.exp - before.exp + Levels(before.level + 1, ship.level).Sum(static level => level.exp)),
        }, ship);
    }

    /// <summary>Clients add the history that they have to that of a captain who rose, and the experience of levels passed through to addexp.</summary>
    public CaptainInfo AsUpdate(CaptainInfo member)
    {
        var before = Before<CaptainInfo>(known.Crew, member.captainid) ?? member;
        var update = Records.Copy(member);
        update.isUpgrade = member.level > before.level;
        update.upgradeLimited = member.level >= Caps.OfCrew(state, tables);
        update.addexp = Math.Max(0, member.exp - before.exp + (update.isUpgrade ? tables.level.Find(member.level)!.captain_exp : 0));
        if (update.isUpgrade) update.upgradeDetail.RemoveAll(entry => entry.level <= before.level);
        return update;
    }

    private UpdateItem Emptied(int stockId)
    {
        var stack = Before<UpdateItem>(known.Stacks, stockId)!;
        stack.count = 0;
        return stack;
    }

    private IEnumerable<protobufdata.Param.Level> Levels(int from, int to) => tables.level.Where(row => row.level >= from && row.level <= to);

    private static bool Differs(Dictionary<int, byte[]> told, int id, object record) =>
        !told.TryGetValue(id, out var bytes) || !bytes.AsSpan().SequenceEqual(Records.Encode(record));

    private static bool IsAlike<T>(T now, T? before, Action<T> leaveAside) where T : class
    {
        if (before == null) return false;
        leaveAside(before);
        return Records.Encode(before).AsSpan().SequenceEqual(Records.Encode(now));
    }

    private static T? Before<T>(Dictionary<int, byte[]> told, int id) where T : class => told.TryGetValue(id, out var bytes) ? Records.Decode<T>(bytes) : null;
}
