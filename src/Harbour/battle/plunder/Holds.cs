using Harbour.folk;
using messages.down;
using ProtoBuf;

namespace Harbour.battle.plunder;

/// <summary>What one side carries while the winner chooses. A player's own holds change once, when that is over.</summary>
[ProtoContract]
internal sealed class Holds
{
    [ProtoMember(1)] public int number;
    [ProtoMember(2)] public List<int> ships = [];

    /// <summary>One for each ship, empty ones too.</summary>
    [ProtoMember(3)] public List<Booty> goods = [];

    /// <summary>A stack that was taken whole stays here with the count 0, so that it can come back.</summary>
    [ProtoMember(4)] public List<Booty> treasure = [];

    [ProtoMember(5)] public int treasureNum;

    public bool HasTreasureRoom => treasure.Count(static stack => stack.count > 0) < treasureNum;

    public static Holds Of(Mariner mariner, Func<int> nextId)
    {
        var fleet = mariner.Fleet;
        var treasure = mariner.Treasure;
        return new()
        {
            number = mariner.Number, ships = [.. fleet.Select(static ship => ship.shipid)], treasureNum = Math.Max(mariner.State.treasureNum, treasure.Count),
            goods = [.. fleet.Select(ship => mariner.CargoOf(ship) is { num: > 0 } cargo
                ? new Booty { id = nextId(), goodsid = cargo.goodsid, count = cargo.num, volume = ship.volume }
                : new Booty { id = nextId(), volume = ship.volume })],
            treasure = [.. treasure.Select(stack => new Booty { id = nextId(), itemsn = stack.itemsn, count = stack.count })],
        };
    }

    /// <summary>Who wins always finds a place for one piece of each kind.</summary>
    public void MakeRoom()
    {
        if (goods.TrueForAll(static hold => hold.count > 0) && goods is [.., var last])
        {
            last.goodsid = 0;
            last.count = 0;
        }
        if (!HasTreasureRoom) treasureNum++;
    }

    /// <param name="only">Null: all that is there.</param>
    public ChooseInfo Shown(List<Booty>? only = null) => new()
    {
        id = number, masterList = ships, treasureNum = treasureNum,
        updateGoods = Copies(only is null ? goods : goods.FindAll(only.Contains)),
        updateTreasure = Copies(treasure.FindAll(only is null ? static stack => stack.count > 0 : only.Contains)),
    };

    // Records are encoded when the turn ends, and the holds may have changed again by then.
    private static List<Booty> Copies(List<Booty> pieces) => pieces.ConvertAll(Records.Copy);

    public Lading AsLading() => new()
    {
        cargo = ships.Zip(goods).Where(static ship => ship.Second.count > 0)
            .ToDictionary(static ship => ship.First, static ship => new Cargo { goodsid = ship.Second.goodsid, num = ship.Second.count }),
        treasure = [.. treasure.Where(static stack => stack.count > 0).Select(Records.Copy)],
    };

    public void Stow(Captain captain)
    {
        var state = captain.State;
        foreach (var (shipid, hold) in ships.Zip(goods))
            if (state.shiplist.Find(ship => ship.shipid == shipid) is { } ship && (ship.cargo?.num ?? 0) != hold.count)
                ship.cargo = new Cargo { goodsid = hold.goodsid, num = hold.count };
        state.treasure.Clear();
        TreasureHold.Add(state, treasure.Where(static stack => stack.count > 0));
    }
}
