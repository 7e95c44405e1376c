/*
 * Gives out the log-in awards in the order of the table, as many as the captain has had days in
 * the run. What is left to take follows from two numbers, the days so far and the claims in the
 * diary; Waiting joins them, and the window, the claim, the status and the closing letter all
 * build on it. The two statuses in the captain's state are only copies, so Refresh must run
 * whenever a day or a claim changes the result.
 */
using Harbour.data;
using Harbour.mail;
using Harbour.state;
using Harbour.time;

namespace Harbour.quests.activities.runs;

/// <summary>Seven awards, one for each day of the run. Those of missed days wait for the next log-in.</summary>
public sealed class LoginAwards(Schedule schedule, ActivityTables tables, Texts texts, Letters letters) : IHears<LoggingIn>, IHears<Morning>, IHears<RunsDayOver>
{
    public down.TimedLoginWatch TimedLoginWatch(Captain captain, up.TimedLoginWatch ask) =>
        new() { id = ask.id, awardlist = Days<down.TimedLoginWatch.AwardInfo>(captain, isNewbie: false, ask.id) };

    public down.NewbieLoginWatch NewbieLoginWatch(Captain captain, up.NewbieLoginWatch ask) =>
        new() { id = ask.id, awardlist = Days<down.NewbieLoginWatch.AwardInfo>(captain, isNewbie: true, ask.id) };

    /// <summary>
    /// An initialiser runs in the order written: Claim has refreshed the status before it is read
    /// here.
    /// </summary>
    public down.TimedLoginAward TimedLoginAward(Captain captain, up.TimedLoginAward ask) =>
        new() { actId = ask.id, id = Claim(captain, isNewbie: false, ask.id), status = captain.State.timedLoginStatus };

    public down.NewbieLoginAward NewbieLoginAward(Captain captain, up.NewbieLoginAward ask) =>
        new() { actId = ask.id, id = Claim(captain, isNewbie: true, ask.id), status = captain.State.newbieLoginStatus };

    public void Hear(LoggingIn deed) => Refresh(deed.Captain);

    public void Hear(Morning deed) => Refresh(deed.Captain);

    /// <summary>On the captain's last day in the run, they could have been claimed.</summary>
    public void Hear(RunsDayOver deed)
    {
        var (captain, run, day, hasEnded) = deed;
        // Waiting is asked for the last day played, not for today, on which the run is closed and
        // would yield nothing. Days after that one earn no award.
        if (!hasEnded || !Types(run.IsNewbie).Contains(run.Type) || Waiting(captain, run, day) is not [_, ..] waiting) return;
        letters.Send(captain, new Letter(0)
        {
            Title = run.Plan.name, Text = texts.Of("你在活动中有尚未领取的奖励，请在附件中查收。"),
            Award = waiting.Aggregate(new Award(), static (all, prize) => all + Award.Of(prize)),
        });
    }

    /// <summary>
    /// Only newbie runs know the first log-in type; both types work alike here.
    /// </summary>
    private static int[] Types(bool isNewbie) => isNewbie ? [ActType.FirstLogin, ActType.Login] : [ActType.Login];

    private List<T> Days<T>(Captain captain, bool isNewbie, int id) where T : down.IActDay, new()
    {
        // Named also finds runs that are closed. Their window shows what was claimed, and the rest
        // as not yet due.
        var run = schedule.Named(captain, isNewbie, id, Types(isNewbie));
        // Claims are made from the front, so their count marks the claimed rows. On day 3 with one
        // claim, the first row is claimed, the second due, and the third not yet, though its day
        // has come: it falls due once the second is taken.
        var taken = Diary.Of(captain).Claims(run).Count();
        var next = Next(captain, run);
        return
        [
            .. tables.PrizesOf(run).Select((prize, i) => new T
            {
                id = prize.id, sellNum = prize.sell_num, fbNum = prize.fb_num,
                status = i < taken ? AwardStage.Claimed : prize == next ? AwardStage.Due : AwardStage.NotYet,
            }.With(prize)),
        ];
    }

    /// <returns>The id of the award.</returns>
    private int Claim(Captain captain, bool isNewbie, int id)
    {
        var run = schedule.Claimed(captain, isNewbie, id, Types(isNewbie));
        var prize = Next(captain, run) ?? throw new Refusal(Status.Claimed);
        // The note moves the captain on to the next award, so it has to precede Refresh, which
        // would otherwise still report this one as due.
        captain.Keeps<Diary>().Note(run, schedule.Today(captain), prize.id);
        captain.Grant(Award.Of(prize));
        Refresh(captain);
        Hints.Push(captain);
        return prize.id;
    }

    /// <summary>Null: none can be had today.</summary>
    private ActivityTables.Prize? Next(Captain captain, Run run) => Waiting(captain, run, schedule.Today(captain)).FirstOrDefault();

    /// <summary>Those of all days until then that the captain hasn't taken.</summary>
    private List<ActivityTables.Prize> Waiting(Captain captain, Run run, DateOnly day)
    {
        // The first day counts as 1. If the run began on Monday but the captain on Wednesday,
        // Friday is day 3; with one award taken, the second and third are waiting.
        var days = run.IsOpenOn(day) ? day.DayNumber - schedule.FirstDayOf(run, captain).DayNumber + 1 : 0;
        return [.. tables.PrizesOf(run).Take(days).Skip(Diary.Of(captain).Claims(run).Count())];
    }

    private void Refresh(Captain captain)
    {
        captain.State.timedLoginStatus = StatusOf(captain, isNewbie: false);
        captain.State.newbieLoginStatus = StatusOf(captain, isNewbie: true);
    }

    private int StatusOf(Captain captain, bool isNewbie)
    {
        // If several runs of a family are open, only the first sets the status.
        var run = schedule.Open(captain).FirstOrDefault(run => run.IsNewbie == isNewbie && Types(isNewbie).Contains(run.Type));
        if (run is null) return AwardStage.NotYet;
        return Next(captain, run) is null ? AwardStage.Claimed : AwardStage.Due;
    }
}
