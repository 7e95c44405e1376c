using Protocol.codes;
using Protocol.data;

namespace Tests.quests.career;

/// <summary>
/// What an evening should be like, from the first to the last: something is done within the hour, trade feeds the captain, there is always
/// something to save for, and no new ship weakens the fleet. Luck may lengthen a step, so the limits lie well above what is aimed at.
/// </summary>
public static class Curve
{
    private const int Grown = 15;                              // from that level on, steps may take up to an hour
    private const double LongestAtFirst = 15, Longest = 70;    // minutes; aimed at: 12 and 55
    private const double FirstHours = 120, LongestLull = 18;   // minutes; aimed at: something new every 5 to 10
    private const int MostEvenings = 2;                        // from the end of one step to the end of the next
    private const double Weaker = .95;

    /// <summary>Where the first hours bring nothing new for too long.</summary>
    public static IEnumerable<string> Lulls(IReadOnlyList<News.Entry> news) =>
        from pair in news.Zip(news.Skip(1))
        where pair.First.Minute < FirstHours && pair.Second.Minute - pair.First.Minute > LongestLull
        select $"For {pair.Second.Minute - pair.First.Minute:0} minutes after {pair.First.What} there is nothing new.";

    /// <summary>Where a career leaves that by much. Empty: nowhere.</summary>
    public static IEnumerable<string> Faults(IReadOnlyList<Ledger.Row> steps, GameData tables)
    {
        var dearest = tables.compose.Max(static ship => ship.price);
        foreach (var (before, step) in steps.Zip(steps.Skip(1)))
        {
            if (step.Minutes > (step.Level < Grown ? LongestAtFirst : Longest)) yield return $"Step {step.Step} takes {step.Minutes:0} minutes.";
            if (step.Evening - before.Evening > MostEvenings) yield return $"Step {step.Step} takes {step.Evening - before.Evening} evenings.";
            if (step.Silver > dearest) yield return $"After step {step.Step}, {step.Silver:N0} silver have no use.";
            if (tables.main_task.Find(step.Step)!.type == TaskType.TYPE_8 && step.Power < before.Power * Weaker)
                yield return $"The ship of step {step.Step} weakens the fleet from {before.Power} to {step.Power}.";
        }
        foreach (var level in steps.GroupBy(static step => step.Level / 10 * 10))
        {
            var incomes = level.SelectMany(static step => step.Flows).Where(static flow => flow.Key[0] == '+').ToLookup(static flow => flow.Key, static flow => flow.Value);
            if (incomes.MaxBy(static kind => kind.Sum())?.Key is not { } most || most == Ledger.Trade) continue;
            yield return $"From level {level.Key} on, {most[1..]} brings more silver than trade.";
        }
    }
}
