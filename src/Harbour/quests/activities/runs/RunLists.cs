using System.Globalization;
using Harbour.state;
using Harbour.time;
using Harbour.world;
using Protocol.rules;

namespace Harbour.quests.activities.runs;

/// <summary>A client has its lists of activities: what is told now finds them there.</summary>
public sealed record RunsListed(Captain Captain) : CaptainsDeed(Captain);

/// <summary>Lists the runs, begins and ends them, and writes the diary by which they count.</summary>
public sealed class RunLists(Schedule schedule, ActivityTables tables, Tiers tiers, Rebates rebates)
    : IHears<LoggingIn>, IHears<Morning>, IHears<GoldBought>, IHears<GoldSpent>, IHears<Sold>, IHears<Hinting>
{
    private const int DaysAhead = 7;

    /// <summary>Clients never add to their list, so next week's runs stand in it already.</summary>
    public down.TimedActUI TimedActUI(Captain captain, up.TimedActUI _)
    {
        var today = schedule.Today(captain);
        Hints.Push(captain);
        captain.Did(new RunsListed(captain));
        return new() { actlist = Entries<down.TimedActUI.TimedActInfo>([.. schedule.Timed(today), .. schedule.Timed(today.AddDays(DaysAhead))], today) };
    }

    public down.NewbieActUI NewbieActUI(Captain captain, up.NewbieActUI _) =>
        new() { actlist = Entries<down.NewbieActUI.TimedActInfo>(schedule.Newbie(captain), schedule.Today(captain)) };

    public void Hear(LoggingIn deed) => OfferNewbieRuns(deed.Captain);

    public void Hear(Morning deed)
    {
        var captain = deed.Captain;
        if (deed.Last is { DayNumber: var settled })
        {
            // If the clock has been set back, the days before that one are over already, and no run has ended.
            var last = DateOnly.FromDayNumber(Math.Max(settled, Diary.Of(captain).morning));
            List<Run> before = [.. schedule.OpenOn(captain, last)], now = [.. schedule.OpenOn(captain, deed.Day)];
            foreach (var run in before) captain.Did(new RunsDayOver(captain, run, last, HasEnded: last < deed.Day && !now.Contains(run)));
            foreach (var run in before.Except(now)) TellStatus(captain, run, ActStatus.Ended);
            foreach (var run in now.Except(before)) TellStatus(captain, run, ActStatus.Open);
        }
        captain.Keeps<Diary>().Begin(deed.Day);
        OfferNewbieRuns(captain);
        if (deed.Last != null && captain.IsHere) Hints.Push(captain);
    }

    public void Hear(Hinting deed)
    {
        foreach (var run in Waiting(deed.Captain)) ActDots.Light(deed.Hint, run.Type, run.IsNewbie);
    }

    public void Hear(GoldBought deed) => Count(deed.Captain, day => day.goldBought += deed.Amount);

    public void Hear(GoldSpent deed) => Count(deed.Captain, day => day.goldSpent += deed.Amount);

    public void Hear(Sold deed) => Page(deed.Captain).profit += Math.Max(0, deed.Profit);

    /// <summary>Gold changes hands often: the dots go out only when there is a new one.</summary>
    private void Count(Captain captain, Action<Diary.Day> add)
    {
        var before = Waiting(captain).Count();
        add(Page(captain));
        if (Waiting(captain).Count() > before) Hints.Push(captain);
    }

    private IEnumerable<Run> Waiting(Captain captain) =>
        schedule.Open(captain).Where(run => tiers.HasClaim(captain, run) || rebates.HasClaim(captain, run));

    private Diary.Day Page(Captain captain) => captain.Keeps<Diary>().On(schedule.Today(captain));

    private void OfferNewbieRuns(Captain captain) => captain.State.showNewbieAct = schedule.Open(captain).Any(static run => run.IsNewbie);

    private static void TellStatus(Captain captain, Run run, int status)
    {
        if (!captain.IsHere) return;
        captain.TellAsItIs(run.IsNewbie ? new down.NewbieActUpdate { id = run.Id, status = status } : new down.TimedActUpdate { id = run.Id, status = status });
    }

    /// <summary>What begins sooner comes first, and otherwise the table's order holds.</summary>
    private List<T> Entries<T>(IEnumerable<Run> runs, DateOnly today) where T : down.IActEntry, new() =>
    [
        .. runs.Where(run => run.Until > today).OrderBy(run => run.From > today).ThenBy(run => tables.Plans.IndexOf(run.Plan)).Select((run, order) => new T
        {
            id = run.Id, type = run.Type, name = run.Plan.name, intro = run.Plan.intro, resid = run.Plan.resid, value = run.Plan.value, order = order,
            starttime = Written(run.From.ToDateTime(default)), endtime = Written(run.Until.ToDateTime(default).AddSeconds(-1)), status = run.StatusOn(today),
        }),
    ];

    private static string Written(DateTime time) => time.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);
}
