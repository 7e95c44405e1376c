namespace Harbour.quests.activities.runs;

/// <summary>One timed or new-server activity, from its first day to the day before Until.</summary>
public sealed record Run(int Id, ActivityTables.Plan Plan, DateOnly From, DateOnly Until)
{
    public int Type => Plan.type;
    public bool IsNewbie => Plan.newbie;

    public int StatusOn(DateOnly day) => day < From ? ActStatus.Coming : day < Until ? ActStatus.Open : ActStatus.Ended;

    public bool IsOpenOn(DateOnly day) => StatusOn(day) == ActStatus.Open;
}

/// <summary>
/// A day on which the captain played is over, and this run was open on it. Told at the next morning, however much later that is.
/// </summary>
/// <param name="HasEnded">The run is over, too.</param>
public sealed record RunsDayOver(Captain Captain, Run Run, DateOnly Day, bool HasEnded) : CaptainsDeed(Captain);
