using Harbour.data;
using Harbour.folk;

namespace Harbour.battle;

/// <summary>Of which opponents who are made for one captain have a share. It grows with levels, not with cannons, so whoever arms well wins more easily.</summary>
public sealed class UsualPower(HarbourTables tables)
{
    public sealed class Measure
    {
        public int level { get; set; }
        public int power { get; set; }
    }

    private List<Measure> Measures => field ??= tables.Read<Measure>("power");

    /// <summary>Never more than the captain has.</summary>
    public int Against(Mariner captain) => Math.Min(captain.Power, At(captain.Level));

    /// <summary>Straight between the measures, and on at the same slope behind the last.</summary>
    private int At(int level)
    {
        if (level <= Measures[0].level) return Measures[0].power;
        var next = Measures.FindIndex(1, it => it.level >= level) is > 0 and var found ? found : Measures.Count - 1;
        var (from, to) = (Measures[next - 1], Measures[next]);
        return from.power + (to.power - from.power) * (level - from.level) / (to.level - from.level);
    }
}
