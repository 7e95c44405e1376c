/*
 * Works out rebates from the gold noted in the captain's diary. Counted finds the gold that still
 * earns something and Share takes the percentage of it. A cost rebate looks at a single day and
 * comes by letter after each day played; a top-up rebate looks at the whole run, is claimed by the
 * player, and comes by letter only if something is left when the run has ended.
 */
using Harbour.mail;

namespace Harbour.quests.activities.runs;

/// <summary>A share of the gold comes back: of what was spent by letter on the next day, of what was bought at once. The plan's value is the percentage.</summary>
public sealed class Rebates(Schedule schedule, Letters letters) : IHears<RunsDayOver>
{
    public down.TimedRebateWatch TimedRebateWatch(Captain captain, up.TimedRebateWatch ask)
    {
        var run = schedule.Named(captain, isNewbie: false, ask.id, ActType.CostRebate, ActType.TopupRebate);
        return new() { id = run.Id, type = run.Type, awardlist = Rows(captain, run) };
    }

    public down.NewbieRebateWatch NewbieRebateWatch(Captain captain, up.NewbieRebateWatch ask)
    {
        var run = schedule.Named(captain, isNewbie: true, ask.id, ActType.CostRebate, ActType.TopupRebate);
        return new() { id = run.Id, type = run.Type, awardlist = Rows(captain, run) };
    }

    public down.TimedRebateAward TimedRebateAward(Captain captain, up.TimedRebateAward ask) =>
        new() { id = ask.id, type = ActType.TopupRebate, awardlist = Claim(captain, isNewbie: false, ask.id) };

    public down.NewbieRebateAward NewbieRebateAward(Captain captain, up.NewbieRebateAward ask) =>
        new() { id = ask.id, type = ActType.TopupRebate, awardlist = Claim(captain, isNewbie: true, ask.id) };

    /// <summary>
    /// Cost rebates never light a dot, since there is nothing to claim.
    /// </summary>
    public bool HasClaim(Captain captain, Run run) => run.Type == ActType.TopupRebate && Share(run, Counted(captain, run, schedule.Today(captain))) > 0;

    public void Hear(RunsDayOver deed)
    {
        var (captain, run, day, hasEnded) = deed;
        if (run.Type != ActType.CostRebate && !(run.Type == ActType.TopupRebate && hasEnded)) return;
        var gold = Counted(captain, run, day);
        // No letter goes out if the share rounds down to zero.
        if (Share(run, gold) is not (> 0 and var rebate)) return;
        var doc = run.Type == ActType.CostRebate ? LetterDoc.RebateForYesterday : LetterDoc.RebateUnclaimed;
        letters.Send(captain, new Letter(doc) { Param = new() { num = gold }, Award = new() { Gold = rebate } });
    }

    private List<down.RebateInfo> Claim(Captain captain, bool isNewbie, int id)
    {
        var run = schedule.Claimed(captain, isNewbie, id, ActType.TopupRebate);
        var today = schedule.Today(captain);
        var gold = Counted(captain, run, today);
        // Zero can mean that no gold is left or too little for one piece. An earlier claim in this
        // run decides which refusal the player sees.
        if (Share(run, gold) == 0) throw new Refusal(Diary.Of(captain).Claims(run).Any() ? Status.Claimed : Status.NoAward);
        // The gold is noted, not the rebate, because Counted subtracts it from what was bought. At
        // 10 percent, 150 bought pays 15 and notes 150, so the rows returned below show 0.
        captain.Keeps<Diary>().Note(run, today, gold);
        captain.Grant(new Award { Gold = Share(run, gold) });
        return Rows(captain, run);
    }

    /// <summary>
    /// The row holds the gold and the rate, not the rebate itself: 150 at 10 percent is written as
    /// 150 and 0.1.
    /// </summary>
    private List<down.RebateInfo> Rows(Captain captain, Run run) =>
        [new() { id = 1, num = Counted(captain, run, schedule.Today(captain)), currency = CurrencyType.TYPE_FEIQIAN, proportion = run.Plan.value / 100f }];

    /// <summary>The gold that has brought no rebate yet.</summary>
    private static int Counted(Captain captain, Run run, DateOnly day)
    {
        var diary = Diary.Of(captain);
        // On a day outside the run nothing counts, so the window of a closed run shows 0.
        return !run.IsOpenOn(day) ? 0
            : run.Type == ActType.CostRebate ? diary.Sum(static page => page.goldSpent, day, day.AddDays(1))
            : diary.Sum(static page => page.goldBought, run.From, run.Until) - diary.Claims(run).Sum(static claim => claim.what);
    }

    /// <summary>
    /// Rounds down: at 10 percent, 9 gold gives 0 but stays counted, and 1 more makes it pay. The
    /// product is a long, so large sums don't overflow.
    /// </summary>
    private static long Share(Run run, long gold) => gold * run.Plan.value / 100;
}
