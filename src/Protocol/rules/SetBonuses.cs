using messages.down;
using protobufdata;
using Protocol.codes;
using Protocol.data;

namespace Protocol.rules;

/// <summary>What the equipment sets aboard add to a ship. Tooltips and harbour both reckon here, so players get what they read.</summary>
public sealed class SetBonuses(Table<Param.Taozhuang> sets, Table<Param.TaozhuangEffect> effects)
{
    /// <summary>The types of effects.</summary>
    public const int FlatGain = 1, PercentOfTotal = 2, PercentOfShip = 3, ForEachLevel = 4, ForEachFinePiece = 5, PercentOfStars = 7, FromAnother = 8;

    private const int GoldCountsMore = 136;    // the effect whose second value says how much
    private const int WholeSet = 6;

    /// <summary>Hears the type of each effect that names a value which ships don't have. Null: nobody asks.</summary>
    public Action<int>? UnknownStat { get; init; }

    /// <summary>The effects of which enough pieces are aboard, and how many that is. A piece counts once, however often it is there.</summary>
    /// <param name="aboard">The ids of the items fitted to the ship.</param>
    public IEnumerable<(Param.TaozhuangEffect Effect, int Pieces)> InForce(IReadOnlyCollection<int> aboard) =>
        from set in sets
        let pieces = set.equipment.Count(aboard.Contains)
        from step in set.effect
        where step.x <= pieces
        let effect = effects.Find(step.effect)
        where effect is not null
        select (effect, pieces);

    /// <summary>A new record with the ship's own values and the flat gains, its level and its main captain.</summary>
    public ShipDetail Flat(ShipDetail ship, IReadOnlyCollection<int> aboard) => RecordOf(ship, Flat(Stats.Of(ship), Reach(aboard)));

    /// <summary>With the percentages of these, too, and what the main captain's stars bring.</summary>
    /// <param name="captainStars">Null: the ship has no main captain.</param>
    public ShipDetail Full(ShipDetail ship, IReadOnlyCollection<int> aboard, int? captainStars) =>
        RecordOf(ship, Full(Stats.Of(ship), Reach(aboard), captainStars));

    /// <summary>A ship's own values with all that sets add to these.</summary>
    public Stats OnOwn(List<Param.Item> pieces, Stats own, int level, int? captainStars)
    {
        var reached = Reach(pieces);
        var full = Full(own, reached, captainStars);
        return full
            + Stats.Sum(Best(reached, ForEachLevel).Select(row => Stats.Only(row.name, Share(full[row.name], row.value, level))))
            + Stats.Sum(All(reached, FromAnother).Select(row => Stats.Only(row.name2, Share(full[row.name], row.value))));
    }

    /// <summary>A ship's totals with the percentages that come last.</summary>
    public Stats OnTotal(List<Param.Item> pieces, Stats total)
    {
        var reached = Reach(pieces);
        var fine = pieces.Count(static it => it.quality >= QualityType.QUALITY5);
        var golden = pieces.Count(static it => it.quality == QualityType.QUALITY6);
        var percent = reached.Where(static it => it.Type == ForEachFinePiece).Select(it => ForPieces(it.Row.value, fine, it.IsWhole ? golden : 0));
        return total + total.Percent(percent.DefaultIfEmpty().Max())
            + Stats.Sum(Best(reached, PercentOfTotal).Select(row => total.Map(row.name, value => Share(value, row.value))));
    }

    /// <summary>The percent that so many pieces of orange or better bring, of which the golden ones count more.</summary>
    public int ForPieces(float each, int fine, int golden) =>
        Nearest((fine - golden) * each) + Nearest((effects.Find(GoldCountsMore)?.param.ElementAtOrDefault(1)?.value ?? 1) * (golden * each));

    /// <summary>So many percent of a value, so many times.</summary>
    public static int Share(int value, float percent, int times = 1) => Nearest(value * percent * times) / 100;

    private Stats Flat(Stats own, List<Reached> reached) => own + Stats.Sum(All(reached, FlatGain).Select(static row => Stats.Only(row.name, Nearest(row.value))));

    private Stats Full(Stats own, List<Reached> reached, int? captainStars)
    {
        var flat = Flat(own, reached);
        var raised = flat + Stats.Sum(All(reached, PercentOfShip).Select(row => flat.Map(row.name, value => Nearest(row.value * value / 100))));
        if (captainStars is not { } stars) return raised;
        return raised + Stats.Sum(Best(reached, PercentOfStars).Select(row => Stats.Only(row.name, Nearest(row.value * stars / 100))));
    }

    private List<Reached> Reach(List<Param.Item> pieces) => Reach(pieces.ConvertAll(static piece => piece.id));

    private List<Reached> Reach(IReadOnlyCollection<int> aboard) =>
        [.. from it in InForce(aboard) from row in it.Effect.param select new Reached(it.Effect.type, row, it.Pieces >= WholeSet)];

    private IEnumerable<Param.TaozhuangEffect.Param> All(List<Reached> reached, int type)
    {
        foreach (var (_, row, _) in reached.Where(it => it.Type == type))
            if (Stats.Only(row.name, 1) != default) yield return row;
            else UnknownStat?.Invoke(type);
    }

    /// <summary>Of effects that tooltips mark as "唯一效果".</summary>
    private IEnumerable<Param.TaozhuangEffect.Param> Best(List<Reached> reached, int type) =>
        All(reached, type).GroupBy(static row => row.name).Select(static rows => rows.MaxBy(static row => row.value)!);

    private static ShipDetail RecordOf(ShipDetail ship, Stats it) => new()
    {
        life = it.Life, attack = [it.Low, it.High], defense = it.Defense, aSpd = it.ASpd, volume = it.Volume, speed = it.Speed,
        hit = it.Hit, dodge = it.Dodge, accu = it.Accu, captain = ship.captain, level = ship.level,
    };

    private static int Nearest(float value) => (int)MathF.Round(value, MidpointRounding.ToEven);

    private sealed record Reached(int Type, Param.TaozhuangEffect.Param Row, bool IsWhole);
}
