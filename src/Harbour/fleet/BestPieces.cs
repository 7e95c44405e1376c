using Harbour.state;
using messages.down;
using protobufdata;
using Protocol.data;
using Protocol.rules;

namespace Harbour.fleet;

/// <summary>The pieces that make a ship strongest together, with all that sets add.</summary>
internal sealed class BestPieces : BestFit<UpdateItem>
{
    private readonly GameData tables;
    private readonly ShipDetail ship;
    private readonly List<CaptainInfo> crew;
    private readonly List<Pool> pools;

    public BestPieces(GameData tables, ShipValues values, PlayGame owner, ShipDetail ship) : base(values, owner, ship)
    {
        (this.tables, this.ship) = (tables, ship);
        crew = owner.captainlist.FindAll(member => member.shipid == ship.shipid);
        pools = [.. EquipKind.All.Select(kind => new Pool(kind.Places(tables.ship.Find(ship.id)), Strongest(kind, owner.itemlist)))];
    }

    public List<UpdateItem> Find() => Best(
        [.. pools.SelectMany(pool => pool.Pieces.Where(piece => piece.shipid == ship.shipid).Take(pool.Places))],
        Choices(tables.taozhuang).Select(With));

    protected override IEnumerable<List<UpdateItem>> Changes(List<UpdateItem> chosen) => pools.SelectMany(pool => pool.Changes(chosen));

    /// <summary>Cabins and sails add nothing to the power, so the pieces' own numbers decide about them.</summary>
    protected override (int Hold, int Power, int Score) Worth(List<UpdateItem> chosen) =>
        Worth(chosen, crew.Find(it => it.captainid == ship.captain), crew.FindAll(it => it.captainid != ship.captain), chosen.Sum(ScoreOf));

    /// <summary>One piece of each kind from each of these sets, and else the best by themselves.</summary>
    private List<UpdateItem> With(List<Param.Taozhuang> sets) =>
    [
        .. from pool in pools
           let ofSets = pool.Pieces.Where(piece => sets.Exists(set => set.equipment.Contains(piece.itemsn))).DistinctBy(static piece => piece.itemsn)
           from piece in ofSets.Union(pool.Pieces).Take(pool.Places)
           select piece,
    ];

    /// <summary>Of the depot and of what is aboard; of equals, what is aboard comes first.</summary>
    private List<UpdateItem> Strongest(EquipKind kind, List<UpdateItem> stacks) =>
    [
        .. from stack in stacks
           let item = tables.item.Find(stack.itemsn)
           where item?.type == kind.Type && (stack.shipid == ship.shipid || stack.shipid == 0 && item.level <= ship.level)
           orderby ScoreOf(stack) descending, stack.shipid descending
           select stack,
    ];

    private int ScoreOf(UpdateItem stack) => Stats.Of(tables.item.Find(stack.itemsn)!, stack.strength).Score;

    /// <summary>None of them, each of them, each two of them, and so on.</summary>
    private static List<List<TRow>> Choices<TRow>(IEnumerable<TRow> all)
    {
        List<List<TRow>> choices = [[]];
        foreach (var row in all) choices.AddRange(choices.ConvertAll(choice => (List<TRow>)[.. choice, row]));
        return choices;
    }

    /// <summary>What there is of one kind, the strongest first, and how many pieces the ship takes.</summary>
    private sealed record Pool(int Places, List<UpdateItem> Pieces)
    {
        /// <summary>Of each item the weakest goes and the strongest comes.</summary>
        public IEnumerable<List<UpdateItem>> Changes(List<UpdateItem> chosen)
        {
            var aboard = Pieces.FindAll(chosen.Contains);
            var coming = Pieces.Except(aboard).DistinctBy(static piece => piece.itemsn);
            if (aboard.Count < Places) return coming.Select(piece => (List<UpdateItem>)[.. chosen, piece]);
            aboard.Reverse();
            return from going in aboard.DistinctBy(static piece => piece.itemsn)
                   from piece in coming
                   select (List<UpdateItem>)[.. chosen.Where(it => it != going), piece];
        }
    }
}
