using Harbour.data;
using Harbour.folk;
using messages.down;
using ProtoBuf;
using Protocol.data;

namespace Harbour.battle.plunder;

/// <summary>The holds of winner and loser, and what has gone from one to the other. Every piece has an id of its own.</summary>
[ProtoContract]
internal sealed class Plunder
{
    [ProtoMember(1, IsRequired = true)] public Holds winner = new();
    [ProtoMember(2, IsRequired = true)] public Holds loser = new();
    [ProtoMember(3)] public List<Haul> hauls = [];
    [ProtoMember(4)] public int lastId;

    [ProtoContract]
    internal sealed class Haul
    {
        [ProtoMember(1)] public int from;
        [ProtoMember(2)] public int to;
        [ProtoMember(3, IsRequired = true)] public Booty what = new();
    }

    /// <summary>What has changed hands.</summary>
    public List<Booty> Goods => [.. hauls.Select(static haul => haul.what).Where(static piece => piece.goodsid != 0)];
    public List<Booty> Treasure => [.. hauls.Select(static haul => haul.what).Where(static piece => piece.goodsid == 0)];

    /// <summary>Null: the loser has nothing that the winner can take.</summary>
    public static Plunder? Between(Mariner winner, Mariner loser, GameData tables)
    {
        var plunder = new Plunder();
        plunder.winner = Holds.Of(winner, plunder.NextId);
        plunder.loser = Holds.Of(loser, plunder.NextId);
        if (winner.IsFolk) plunder.winner.MakeRoom();
        return plunder.loser.goods.Concat(plunder.loser.treasure).Any(piece => plunder.CanTake(piece, tables)) ? plunder : null;
    }

    public Holds HoldsOf(int verdict) => verdict == Verdict.Won ? winner : loser;

    /// <summary>Cargo goes into the largest empty hold, as far as that has room; treasure whole, to its like or to a free place.</summary>
    /// <returns>The pieces that have changed.</returns>
    public List<Booty> Take(int id, GameData tables)
    {
        if (loser.goods.Concat(loser.treasure).FirstOrDefault(piece => piece.id == id) is not { count: > 0 } from) throw new Refusal(Status.NoBooty);
        if (!CanBeTaken(from, tables)) throw new Refusal(Status.CannotBeRobbed);
        var to = PlaceFor(from) ?? throw new Refusal(Status.NoRoom);
        if (from.goodsid == 0 && !winner.treasure.Contains(to))
        {
            to.id = NextId();
            winner.treasure = [.. winner.treasure, to];
        }

        var what = new Booty { id = id, goodsid = from.goodsid, itemsn = from.itemsn, count = from.goodsid == 0 ? from.count : Math.Min(from.count, to.volume) };
        hauls.Add(new Haul { from = id, to = to.id, what = what });
        Move(what, from, to);
        return [from, to];
    }

    /// <summary>All that was taken into one of the winner's places.</summary>
    public List<Booty> GiveBack(int id)
    {
        var back = hauls.FindAll(haul => haul.to == id);
        if (back.Count == 0) throw new Refusal(Status.NotPicked);
        hauls.RemoveAll(back.Contains);
        foreach (var haul in back) Move(haul.what, Piece(id), Piece(haul.from));
        return [Piece(id), .. back.Select(haul => Piece(haul.from))];
    }

    /// <summary>As the folk choose: the first cargo and the first treasure that they can have.</summary>
    public List<Booty> TakeOneOfEach(GameData tables)
    {
        var changed = new List<Booty>();
        foreach (var kind in (List<Booty>[])[loser.goods, loser.treasure])
            if (kind.Find(piece => CanTake(piece, tables)) is { } piece) changed.AddRange(Take(piece.id, tables));
        return changed;
    }

    /// <summary>As far as there is room, as a player would.</summary>
    public List<Booty> TakeAll(GameData tables)
    {
        var changed = new List<Booty>();
        while (TakeOneOfEach(tables) is [_, ..] more) changed = [.. changed.Union(more)];
        return changed;
    }

    private bool CanTake(Booty piece, GameData tables) => CanBeTaken(piece, tables) && PlaceFor(piece) is not null;

    /// <summary>Null: there is no room.</summary>
    private Booty? PlaceFor(Booty piece) => piece.goodsid != 0
        ? winner.goods.Where(static hold => hold is { count: 0, volume: > 0 }).MaxBy(static hold => hold.volume)
        : winner.treasure.Find(stack => stack.itemsn == piece.itemsn && stack.count > 0) ?? (winner.HasTreasureRoom ? new Booty { itemsn = piece.itemsn } : null);

    private static void Move(Booty what, Booty from, Booty to)
    {
        from.count -= what.count;
        to.count += what.count;
        to.goodsid = what.goodsid;
        if (from.count == 0) from.goodsid = 0;
    }

    private static bool CanBeTaken(Booty piece, GameData tables) => piece.count > 0 && (piece.goodsid != 0 || tables.Thing(piece.itemsn) is { is_robbed: true });

    private Booty Piece(int id) => ((Booty[])[.. winner.goods, .. winner.treasure, .. loser.goods, .. loser.treasure]).First(piece => piece.id == id);

    private int NextId() => ++lastId;
}
