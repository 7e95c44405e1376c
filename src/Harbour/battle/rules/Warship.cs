using messages.down;
using Protocol.data;

namespace Harbour.battle.rules;

/// <summary>A ship for as long as one battle lasts. It begins with the life that its record has, and the record stays as it is.</summary>
public sealed class Warship(ShipDetail ship, int slot, GameData tables)
{
    private double rage;

    public int Id => ship.shipid;
    public int Slot => slot;
    public int Quickness => ship.aSpd2;
    public int Power => ship.power2;
    public int Dodge => ship.dodge2;
    public int Accuracy => ship.accu2;
    public int Keenness => ship.hit2;

    public int FullLife { get; } = Math.Max(1, ship.lifemax2);
    public int Life { get; private set; } = Math.Clamp(ship.life, 0, Math.Max(1, ship.lifemax2));
    public bool IsAfloat => Life > 0;

    /// <summary>Those of its captain and its vice captains. One that works only once leaves the list.</summary>
    public List<Skill> Skills { get; } =
    [
        .. from id in (ship.captainDetail?.kungfulist ?? []).Concat(ship.staffDetail.SelectMany(static vice => vice.kungfulist2))
           let row = tables.kungfu.Find(id)
           where row is not null
           select new Skill(row.id, (SkillType)row.type, row.n, row.n2 / 100.0),
    ];

    /// <summary>One half of the power that players see.</summary>
    public double Hull => Math.Max(1, FullLife / 5.0 + ship.defense2);

    /// <summary>The other half, as one broadside turns out.</summary>
    public double Fire(Random dice)
    {
        var (least, most) = (ship.attack2.FirstOrDefault(), ship.attack2.LastOrDefault());
        return double.Lerp(least, most, dice.NextDouble()) * (1 + rage) / 2 + ship.aSpd2;
    }

    public void Enrage(double by) => rage += by;

    public void Suffer(int damage) => Life = Math.Max(0, Life - damage);

    /// <returns>What it really regained.</returns>
    public int Mend(int life)
    {
        var regained = Math.Min(life, FullLife - Life);
        Life += regained;
        return regained;
    }
}
