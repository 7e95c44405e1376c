using Harbour.saves;
using ProtoBuf;

namespace Harbour.time;

/// <summary>
/// Knows which hours, days, weeks and jobs have been settled, and settles the others. That stands in the saves, so no second game on
/// the same file settles anything twice. If the clock has been set back since, nothing is settled for that, and time counts on from the
/// earlier day.
/// </summary>
public sealed class Calendar(Saves saves, Deeds deeds, TimeProvider clock, HarbourSettings settings)
{
    private const string AllRealms = "all", RealmKey = "realm ";
    private const int Hour = 3600, HoursOfADay = 24, Week = 7;

    private static readonly Lead Never = new();

    /// <summary>The time of what is being settled. Null: the present.</summary>
    private DateTimeOffset? settling;

    private bool hasLookedBack;

    /// <summary>In the harbour's zone, so that hour, day and weekday are those that players read.</summary>
    public DateTimeOffset Now => Local(settling ?? clock.GetUtcNow());

    /// <summary>The time up to which things are being settled. Only for leaving out what nobody would ever see.</summary>
    public DateTimeOffset Present => Local(clock.GetUtcNow());

    /// <summary><see cref="Now"/> as records and saves tell the time: in seconds since 1970.</summary>
    public long Stamp => Now.ToUnixTimeSeconds();

    public DateOnly Today => DayOf(Now);

    /// <summary>
    /// The number of the day for all that is saved to see later whether that day is over. It doesn't go back with the clock: what was
    /// done on a false date is done until the next midnight, and no longer.
    /// </summary>
    public int DayMark => Today.DayNumber + SetBack.days;

    /// <summary>
    /// The number of the week's Monday, for all that is saved to see later whether that week is over. A clock that is set back begins no
    /// new week, so this may lie behind what was saved.
    /// </summary>
    public int WeekMark => MondayOf(Today).DayNumber + SetBack.WholeWeeks;

    /// <summary>The time in seconds that doesn't go back with the clock, for all that is saved to see later how long ago it was or how long it still lasts.</summary>
    public long Mark => MarkOf(Now);

    public long MarkOf(DateTimeOffset time) => time.ToUnixTimeSeconds() + SetBack.hours * Hour;

    private Lead SetBack => saves.Peek<Lead>(AllRealms) ?? Never;

    /// <summary>What is being settled happened while nobody was there: no news of it is fresh.</summary>
    public bool IsCatchingUp => settling is { } then && clock.GetUtcNow() - then > TimeSpan.FromMinutes(2);

    /// <summary>Clients know zones of whole hours only.</summary>
    public DateTimeOffset Local(DateTimeOffset time) => time.ToOffset(TimeSpan.FromHours((int)clock.LocalTimeZone.GetUtcOffset(time).TotalHours));

    public DateOnly DayOf(DateTimeOffset time) => DateOnly.FromDateTime(Local(time).DateTime);

    public DateTimeOffset At(DateOnly day, TimeOnly time = default)
    {
        var read = day.ToDateTime(time);
        return new DateTimeOffset(read, Local(new DateTimeOffset(read, Now.Offset)).Offset);
    }

    /// <summary>Of a time as the tables write it: hour, minute, second.</summary>
    public static int SecondOfDay(List<int> time) => time[0] * 3600 + time[1] * 60 + time[2];

    public static DateOnly MondayOf(DateOnly day) => day.AddDays(-(((int)day.DayOfWeek + 6) % 7));

    /// <summary>Has <see cref="Due{TJob}"/> told at that time, also after a restart. The job's class is one that can be saved.</summary>
    public void Plan<TJob>(string realm, DateTimeOffset due, TJob job) where TJob : class
    {
        var jobs = Open(realm).jobs;
        var planned = new Planned { due = due.ToUnixTimeMilliseconds(), kind = SavedAsAttribute.Of(typeof(TJob)), body = Records.Encode(job) };
        jobs.Insert(jobs.FindLastIndex(other => other.due <= planned.due) + 1, planned);
    }

    /// <summary>First the captain's realm, then the captain. Done before every command.</summary>
    public void CatchUp(Captain captain)
    {
        CatchUp(captain.Realm);

        var (hour, day) = (HourOf(Now), Today.DayNumber);
        if (captain.Peek<Marks>() is { } seen && seen.hour >= hour && seen.day >= day) return;

        var marks = captain.Keeps<Marks>();
        var (lastHour, lastDay) = (marks.hour, marks.day);
        marks.hour = Math.Max(hour, lastHour);
        marks.day = Math.Max(day, lastDay);
        if (lastHour != 0 && hour > lastHour) Tell(new HoursPassed(captain, (int)(hour - lastHour)));
        if (day <= lastDay) return;
        Tell(new Morning(captain, Today, lastDay == 0 ? null : DateOnly.FromDayNumber(lastDay)));
        Tell(new DayOpened(captain));
    }

    internal void Beat(IReadOnlyList<Captain> here)
    {
        foreach (var realm in here.GroupBy(static captain => captain.Realm))
        {
            foreach (var captain in realm) CatchUp(captain);
            Tell(new Beat(realm.Key, [.. realm]));
        }
    }

    /// <summary>A realm that nobody has played in has missed nothing.</summary>
    internal void CatchUpIfBegun(string realm)
    {
        if (saves.Peek<Marks>(Key(realm)) is not null) CatchUp(realm);
    }

    private void CatchUp(string realm)
    {
        if (settling != null) return;
        if (!hasLookedBack) LookBack();
        var now = clock.GetUtcNow().ToUnixTimeMilliseconds();
        if (saves.Peek<Marks>(Key(realm)) is { } seen && seen.Next > now && seen.day >= Today.DayNumber) return;

        try
        {
            LookAhead();
            var marks = Open(realm);
            while (marks.Next <= now)
            {
                settling = DateTimeOffset.FromUnixTimeMilliseconds(marks.Next);
                if (marks.Next == marks.NextHour) Strike(realm, marks);
                else DoFirstJob(realm, marks.jobs);
            }
            // Who has flown eastward meets the next day between two hours.
            settling = DateTimeOffset.FromUnixTimeMilliseconds(now);
            BeginDay(realm, marks);
        }
        finally
        {
            settling = null;
        }
    }

    /// <summary>Only once, when the harbour opens: two games on one file may disagree about the time.</summary>
    private void LookBack()
    {
        hasLookedBack = true;
        if (Latest is not { } latest || latest.hour <= HourOf(Now)) return;

        var lead = saves.Open<Lead>(AllRealms);
        lead.from = Math.Max(lead.from, latest.hour);
        // Days that earlier times have left over make up no week, or it would end on any weekday.
        lead.oddDays = lead.days - lead.WholeWeeks;
        Leap(latest, HourOf(Now));
    }

    /// <summary>
    /// Whether the clock has passed a date from which it was set back. If that was the true one, nothing may be settled a second time. If
    /// it was the false one, somebody has been on holiday. Shorter leaps can't be told from a night's sleep.
    /// </summary>
    private void LookAhead()
    {
        var reached = SetBack.from;
        if (reached > HourOf(Now) || Latest is not { } latest || reached - latest.hour <= HoursOfADay) return;
        Leap(latest, reached);
        LetADayPass(reached);
    }

    /// <summary>
    /// The realm has leapt, but its captains find what a day brings, as after a shorter absence. Each date brings it once, however
    /// often the clock is set to and fro.
    /// </summary>
    private void LetADayPass(long since)
    {
        var lead = saves.Open<Lead>(AllRealms);
        if (lead.dayPassed == Today.DayNumber) return;
        lead.dayPassed = Today.DayNumber;

        var hours = Math.Max(0, since + HoursOfADay - HourOf(Now));
        var days = DayOfHour(since) == Today.DayNumber ? 1 : 0;
        Move(saves.Ids<Marks>().Where(static id => !id.StartsWith(RealmKey, StringComparison.Ordinal)), -hours, -days);
    }

    private Marks? Latest => saves.Ids<Marks>().Select(saves.Peek<Marks>).MaxBy(static marks => marks!.hour);

    /// <summary>The clock has leapt, and no time has passed: jobs stay as far ahead as they were, and all marks count on from where they are.</summary>
    private void Leap(Marks latest, long to)
    {
        var hours = to - latest.hour;
        // Who flies westward, or puts the clock back in autumn, may see midnight twice. It is the same day that begins.
        var days = Math.Abs(hours) < HoursOfADay / 2 ? 0 : DayOfHour(to) - latest.day;
        Move(saves.Ids<Marks>(), hours, days);
    }

    private void Move(IEnumerable<string> ids, long hours, int days)
    {
        var lead = saves.Open<Lead>(AllRealms);
        lead.hours -= hours;
        lead.days -= days;
        foreach (var marks in ids.Select(saves.Open<Marks>))
        {
            marks.hour += hours;
            marks.day += days;
            foreach (var job in marks.jobs) job.due += hours * Hour * 1000;
        }
    }

    private void Strike(string realm, Marks marks)
    {
        marks.hour++;
        Tell(new NewHour(realm, Now));
        BeginDay(realm, marks);
    }

    private void BeginDay(string realm, Marks marks)
    {
        if (Today.DayNumber <= marks.day) return;
        marks.day = Today.DayNumber;
        Tell(new NewDay(realm, Today));
        if (Today.DayOfWeek == DayOfWeek.Monday) Tell(new NewWeek(realm, Today));
    }

    private void DoFirstJob(string realm, List<Planned> jobs)
    {
        var job = jobs[0];
        jobs.RemoveAt(0);
        if (deeds.Heard.FirstOrDefault(kind => IsDue(kind, job.kind)) is { } due)
            Tell((Deed)Activator.CreateInstance(due, realm, Records.Decode(due.GenericTypeArguments[0], job.body))!);
    }

    private static bool IsDue(Type deed, string job) =>
        deed.IsGenericType && deed.GetGenericTypeDefinition() == typeof(Due<>) && SavedAsAttribute.Of(deed.GenericTypeArguments[0]) == job;

    /// <summary>A room that fails here must not stop the time for all, or nobody could ever log in again.</summary>
    private void Tell(Deed deed)
    {
        foreach (var hear in deeds.EarsFor(deed.GetType()))
        {
            try
            {
                hear(deed);
            }
            catch (Exception e) when (e is not System.Data.Common.DbException)
            {
                settings.Log($"{deed.GetType().Name} failed: {e}");
            }
        }
    }

    /// <summary>A realm's time begins when it is first looked at.</summary>
    private Marks Open(string realm)
    {
        var marks = saves.Open<Marks>(Key(realm));
        if (marks.hour != 0) return marks;
        marks.hour = HourOf(Now);
        marks.day = Today.DayNumber;
        return marks;
    }

    private static string Key(string realm) => RealmKey + realm;

    private int DayOfHour(long hour) => DayOf(DateTimeOffset.FromUnixTimeSeconds(hour * Hour)).DayNumber;

    private static long HourOf(DateTimeOffset time) => time.ToUnixTimeSeconds() / Hour;

    /// <summary>By how much the clock has been set back in all.</summary>
    [ProtoContract, SavedAs("clock set back"), ProtoReserved(4, "the furthest day")]
    private sealed class Lead
    {
        [ProtoMember(1)] public int days;
        [ProtoMember(2)] public long hours;
        [ProtoMember(3)] public long from;    // the latest hour at which it was set back
        [ProtoMember(5)] public int dayPassed;    // the latest date on which a leap counted as a day's absence
        [ProtoMember(6)] public int oddDays;    // of all days, those that count for no week

        /// <summary>In days.</summary>
        public int WholeWeeks => (days - oddDays) / Week * Week;
    }

    /// <summary>How far a realm or a captain has been settled.</summary>
    [ProtoContract, SavedAs("calendar"), ProtoReserved(4, "where the clock was set back")]
    private sealed class Marks
    {
        [ProtoMember(1)] public long hour;    // since 1970
        [ProtoMember(2)] public int day;
        [ProtoMember(3)] public List<Planned> jobs = [];

        public long NextHour => (hour + 1) * 3_600_000;
        public long Next => jobs.Count > 0 ? Math.Min(jobs[0].due, NextHour) : NextHour;
    }

    [ProtoContract]
    private sealed class Planned
    {
        [ProtoMember(1)] public long due;     // Unix milliseconds
        [ProtoMember(2)] public string kind = "";
        [ProtoMember(3)] public byte[] body = [];
    }
}
