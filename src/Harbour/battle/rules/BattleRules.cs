using messages.down;
using Protocol.data;

namespace Harbour.battle.rules;

/// <summary>How a battle went.</summary>
/// <param name="Win">For the first side: 1 won, -1 lost, 0 drawn.</param>
/// <param name="LifeLeft">The share of its life that the first side has kept, from 0 to 1.</param>
public sealed record Outcome(List<Act> Acts, int Win, double LifeLeft, double OpponentsLifeLeft);

/// <summary>Two fleets and a seed decide a battle, and nothing else does.</summary>
public static class BattleRules
{
    public const int Rounds = 15;

    private const double MostLuck = .2;

    /// <summary>Their ships carry their totals and their captains' records. The two ids differ.</summary>
    public static Outcome Fight(Fighter first, Fighter second, int seed, GameData tables)
    {
        var dice = new Random(seed);
        var luck = Luck(dice);
        var one = new Squadron(first.id, first.shiplist, 1 + luck, tables);
        var other = new Squadron(second.id, second.shiplist, 1 - luck, tables);
        var acts = new List<Act>();
        for (var round = 1; round <= Rounds && !one.IsBeaten && !other.IsBeaten; round++) acts.AddRange(new Gunnery(one, other, round, dice).Play());
        return new Outcome(acts, Math.Sign(one.ShareOfLife - other.ShareOfLife), one.ShareOfLife, other.ShareOfLife);
    }

    /// <summary>What one side's damage gains, and the other's loses.</summary>
    public static double Luck(Random dice) => MostLuck * (2 * dice.NextDouble() - 1);
}
