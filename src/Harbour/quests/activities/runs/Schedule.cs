using Harbour.time;

namespace Harbour.quests.activities.runs;

/// <summary>Which runs there are. They follow from the date and from a captain's first day, so nothing of them is saved.</summary>
public sealed class Schedule(ActivityTables tables, Calendar calendar)
{
    /// <summary>Above the ids of the week's activities. A timed run's id is its week, then its type.</summary>
    private const int FirstNewbieRun = 1000, IdsAWeek = 100;
    private const int Week = 7, Odd = 1, Even = 2;

    /// <summary>It never goes back with the clock, or what has been settled could be claimed again.</summary>
    public DateOnly Today(Captain captain) => DateOnly.FromDayNumber(Math.Max(calendar.Today.DayNumber, Diary.Of(captain).morning));

    /// <summary>The runs of that day's week.</summary>
    public IEnumerable<Run> Timed(DateOnly day)
    {
        var week = WeekOf(day);
        var monday = Calendar.MondayOf(day);
        return from plan in tables.Plans
               where !plan.newbie && plan.weeks.Contains(week % 2 == 1 ? Odd : Even)
               select new Run(week * IdsAWeek + plan.type, plan, monday, monday.AddDays(Week));
    }

    /// <summary>All of them, over or not.</summary>
    public IEnumerable<Run> Newbie(Captain captain)
    {
        var first = FirstDay(captain);
        return from plan in tables.Plans
               where plan.newbie
               select new Run(FirstNewbieRun + plan.type, plan, first.AddDays((plan.weeks[0] - 1) * Week), first.AddDays(plan.weeks[^1] * Week));
    }

    /// <summary>Of both families.</summary>
    public IEnumerable<Run> OpenOn(Captain captain, DateOnly day) => Timed(day).Concat(Newbie(captain)).Where(run => run.IsOpenOn(day));

    public IEnumerable<Run> Open(Captain captain) => OpenOn(captain, Today(captain));

    /// <summary>The timed run of a type that is on for all. Null: not in this week.</summary>
    public Run? Now(int type) => Timed(calendar.Today).FirstOrDefault(run => run.Type == type);

    /// <summary>On which the captain could take part.</summary>
    public DateOnly FirstDayOf(Run run, Captain captain) => run.From > FirstDay(captain) ? run.From : FirstDay(captain);

    /// <summary>The run that a client has named: any that it can have been told of.</summary>
    public Run Named(Captain captain, bool isNewbie, int id, params int[] types)
    {
        var week = id / IdsAWeek;
        var now = WeekOf(Today(captain));
        var runs = isNewbie ? Newbie(captain)
            : week >= Math.Min(WeekOf(FirstDay(captain)), now) && week <= now + 1 ? Timed(DateOnly.FromDayNumber(week * Week))
            : [];
        return runs.FirstOrDefault(run => run.Id == id && types.Contains(run.Type)) ?? throw new Refusal(Status.NotYet);
    }

    /// <summary>The run from which a player claims something. Only an open one gives.</summary>
    public Run Claimed(Captain captain, bool isNewbie, int id, params int[] types)
    {
        var run = Named(captain, isNewbie, id, types);
        return run.IsOpenOn(Today(captain)) ? run : throw new Refusal(Status.NotRunning);
    }

    // Counted on through the years, since the calendar's weeks 53 and 1 are both odd. Day 0 was a Monday.
    private static int WeekOf(DateOnly day) => day.DayNumber / Week;

    private DateOnly FirstDay(Captain captain) => calendar.DayOf(DateTimeOffset.FromUnixTimeSeconds(captain.Seen.cTime));
}
