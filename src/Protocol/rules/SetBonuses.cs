using messages.down;
using protobufdata;
using Protocol.data;

namespace Protocol.rules;

/// <summary>
/// What the equipment sets aboard add to a ship's own values, in two stages. Each gives a new record with the values, the level
/// and the main captain, and leaves the ship as it is.
/// </summary>
public sealed class SetBonuses(Table<Param.Taozhuang> sets, Table<Param.TaozhuangEffect> effects)
{
    /// <summary>The types of effects that are worked out here.</summary>
    public const int FlatGain = 1, PercentOfShip = 3, PercentOfStars = 7;

    private static readonly Dictionary<string, Stat[]> Stats = new()
    {
        ["life"] = [new(ship => ship.life, (ship, more) => ship.life += more)],
        ["attack"] = [new(ship => ship.attack[0], (ship, more) => ship.attack[0] += more), new(ship => ship.attack[1], (ship, more) => ship.attack[1] += more)],
        ["defense"] = [new(ship => ship.defense, (ship, more) => ship.defense += more)],
        ["a_spd"] = [new(ship => ship.aSpd, (ship, more) => ship.aSpd += more)],
        ["volume"] = [new(ship => ship.volume, (ship, more) => ship.volume += more)],
        ["speed"] = [new(ship => ship.speed, (ship, more) => ship.speed += more)],
        ["hit"] = [new(ship => ship.hit, (ship, more) => ship.hit += more)],
        ["dodge"] = [new(ship => ship.dodge, (ship, more) => ship.dodge += more)],
        ["accu"] = [new(ship => ship.accu, (ship, more) => ship.accu += more)],
    };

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

    /// <summary>With the flat gains.</summary>
    public ShipDetail Flat(ShipDetail ship, IReadOnlyCollection<int> aboard)
    {
        var raised = ValuesOf(ship);
        foreach (var (effect, _) in InForce(aboard))
            if (effect.type == FlatGain) Add(raised, effect, (value, _) => value);
        return raised;
    }

    /// <summary>With the flat gains, the percentages of these, and what the main captain's stars bring.</summary>
    /// <param name="captainStars">Null: the ship has no main captain.</param>
    public ShipDetail Full(ShipDetail ship, IReadOnlyCollection<int> aboard, int? captainStars)
    {
        var flat = Flat(ship, aboard);
        var raised = ValuesOf(flat);
        foreach (var (effect, _) in InForce(aboard))
            if (effect.type == PercentOfShip) Add(raised, effect, (value, stat) => value * stat.Of(flat) / 100);
            else if (effect.type == PercentOfStars && captainStars is { } stars) Add(raised, effect, (value, _) => value * stars / 100);
        return raised;
    }

    private void Add(ShipDetail ship, Param.TaozhuangEffect effect, Func<float, Stat, float> gain)
    {
        foreach (var row in effect.param)
            if (Stats.TryGetValue(row.name, out var stats))
                foreach (var stat in stats) stat.Raise(ship, (int)MathF.Round(gain(row.value, stat), MidpointRounding.ToEven));
            else UnknownStat?.Invoke(effect.type);
    }

    private static ShipDetail ValuesOf(ShipDetail ship) => new()
    {
        life = ship.life, attack = [ship.attack.ElementAtOrDefault(0), ship.attack.ElementAtOrDefault(1)], defense = ship.defense, aSpd = ship.aSpd,
        volume = ship.volume, speed = ship.speed, hit = ship.hit, dodge = ship.dodge, accu = ship.accu, captain = ship.captain, level = ship.level,
    };

    private sealed record Stat(Func<ShipDetail, int> Of, Action<ShipDetail, int> Raise);
}
