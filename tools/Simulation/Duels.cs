/*
 * Fights many battles between two made-up fleets and prints how often the first one wins and how
 * many acts a battle takes. Print varies first the power of that side, then the skill its captains
 * have. Rate fights the battles for one cell of a table, and Fleet builds each side from
 * Opponents.
 */
using Harbour.battle;
using Harbour.battle.rules;
using Harbour.state;
using messages.down;
using Protocol.data;

namespace Simulation;

/// <summary>How often more power wins a battle, and what each skill is worth.</summary>
public sealed class Duels(GameData tables)
{
    /// <summary>
    /// Power is meant for each ship at 100 percent, not for the fleet.
    /// </summary>
    private const int Battles = 2000, Power = 1500, Brig = 2;

    /// <summary>
    /// Grades count from 1 and serve as index less one, so a guide needs at least seven entries in
    /// kungfu.
    /// </summary>
    private static readonly int[] Powers = [50, 70, 80, 90, 100, 110, 125, 150], Grades = [1, 4, 7];

    private readonly Opponents opponents = new(tables, new ShipValues(tables));

    public void Print()
    {
        Console.WriteLine("power %   one ship: won  acts   five ships: won  acts");
        foreach (var percent in Powers) Console.WriteLine($"{percent,7}   {Rate(1, percent),19}   {Rate(5, percent),21}");

        Console.WriteLine("\nfive against five of the same power, each ship of one side with the skill: the rarer should win more");
        Console.WriteLine($"{string.Concat(Grades.Select(static grade => $"grade {grade}: won  acts   "))}skill");
        // Skills whose type SkillType doesn't define are left out, judged by their first grade.
        foreach (var guide in tables.kungfu_guide.Where(guide => Enum.IsDefined((SkillType)tables.kungfu.Find(guide.kungfu[0])!.type)).OrderBy(static guide => guide.quality))
            Console.WriteLine($"{string.Concat(Grades.Select(grade => $"{Rate(5, 100, guide.kungfu[grade - 1]),18}   "))}{guide.name}, quality {guide.quality}");
    }

    private string Rate(int ships, int percent, int skill = 0)
    {
        var (one, other) = (Fleet(1, ships, percent), Fleet(2, ships, 100));
        // Only the first side gets the skill, and its list is replaced even when skill is 0.
        foreach (var ship in one.shiplist) ship.captainDetail!.kungfulist = [skill];
        // Seeds 0 to 1999 tell the battles apart, as both fleets stay the same objects. The list
        // keeps the two figures below from fighting everything twice.
        var outcomes = Enumerable.Range(0, Battles).Select(seed => BattleRules.Fight(one, other, seed, tables)).ToList();
        return $"{100.0 * outcomes.Count(static outcome => outcome.Win > 0) / Battles:0} % {outcomes.Average(static outcome => outcome.Acts.Count),5:0.0}";
    }

    /// <summary>Each ship is a little stronger than the one before. Of equal ones, too much hangs on whether two shots or three sink one.</summary>
    private Fighter Fleet(int id, int ships, int percent)
    {
        // Whole numbers, multiplied before the division: five ships at 110 percent have 5 * 1500 *
        // 110 / 100 = 8250.
        var fleet = opponents.Of(id, tables.name.Find(Brig)!, ships, ships * Power * percent / 100, level: 30);
        // Five ships get the factors 0.6, 0.8, 1, 1.2 and 1.4, whose mean is 1; a single ship
        // keeps its power.
        foreach (var (place, ship) in fleet.shiplist.Index()) Opponents.Scaled(ship, ship.power2 * (1 + .2 * (place - (ships - 1) / 2.0)));
        return fleet;
    }
}
