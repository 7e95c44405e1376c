using Harbour.saves;
using ProtoBuf;

namespace Harbour.quests.activities.runs;

/// <summary>What a captain has done and claimed in the last weeks. It is kept by the day, so any run can sum up its own days.</summary>
[ProtoContract, SavedAs("diary of activities")]
public sealed class Diary
{
    /// <summary>Longer than any run, and than rivals look back.</summary>
    private const int DaysKept = 35;

    private static readonly Diary Empty = new();

    [ProtoMember(1)] private readonly Dictionary<int, Day> days = [];
    [ProtoMember(2)] private readonly List<Claim> claims = [];

    /// <summary>The number of the captain's latest day.</summary>
    [ProtoMember(3)] public int morning;

    /// <summary>To be read only.</summary>
    public static Diary Of(Captain captain) => captain.Peek<Diary>() ?? Empty;

    public Day On(DateOnly day) => days.TryGetValue(day.DayNumber, out var page) ? page : days[day.DayNumber] = new();

    public int Sum(Func<Day, long> of, DateOnly from, DateOnly until) =>
        int.CreateSaturating(days.Where(page => page.Key >= from.DayNumber && page.Key < until.DayNumber).Sum(page => of(page.Value)));

    public IEnumerable<Claim> Claims(Run run) => claims.Where(claim => claim.run == run.Id);

    public void Note(Run run, DateOnly day, int what) => claims.Add(new() { run = run.Id, day = day.DayNumber, what = what });

    public void Begin(DateOnly today)
    {
        morning = today.DayNumber;
        claims.RemoveAll(claim => claim.day < morning - DaysKept);
        // What lies ahead was written on a false date.
        foreach (var claim in claims) claim.day = Math.Min(claim.day, morning - 1);
        foreach (var other in days.Keys.Where(day => day < morning - DaysKept || day >= morning).ToList()) days.Remove(other);
    }

    [ProtoContract]
    public sealed class Day
    {
        [ProtoMember(1)] public long goldBought;
        [ProtoMember(2)] public long goldSpent;
        [ProtoMember(3)] public long profit;
    }

    [ProtoContract]
    public sealed class Claim
    {
        [ProtoMember(1)] public int run;
        [ProtoMember(2)] public int day;
        /// <summary>The id of an award or an exchange; of a rebate, the gold that it was for.</summary>
        [ProtoMember(3)] public int what;
    }
}
