using Harbour.state;
using Harbour.time;
using Protocol.codes;

namespace Harbour.quests.activities.runs;

/// <summary>Seven awards, the next one once a day. A missed day loses nothing but time.</summary>
public sealed class LoginAwards(Schedule schedule, ActivityTables tables) : IHears<LoggingIn>, IHears<Morning>
{
    public down.TimedLoginWatch TimedLoginWatch(Captain captain, up.TimedLoginWatch ask) =>
        new() { id = ask.id, awardlist = Days<down.TimedLoginWatch.AwardInfo>(captain, isNewbie: false, ask.id) };

    public down.NewbieLoginWatch NewbieLoginWatch(Captain captain, up.NewbieLoginWatch ask) =>
        new() { id = ask.id, awardlist = Days<down.NewbieLoginWatch.AwardInfo>(captain, isNewbie: true, ask.id) };

    public down.TimedLoginAward TimedLoginAward(Captain captain, up.TimedLoginAward ask) =>
        new() { actId = ask.id, id = Claim(captain, isNewbie: false, ask.id), status = captain.State.timedLoginStatus };

    public down.NewbieLoginAward NewbieLoginAward(Captain captain, up.NewbieLoginAward ask) =>
        new() { actId = ask.id, id = Claim(captain, isNewbie: true, ask.id), status = captain.State.newbieLoginStatus };

    public void Hear(LoggingIn deed) => Refresh(deed.Captain);

    public void Hear(Morning deed) => Refresh(deed.Captain);

    private static int[] Types(bool isNewbie) => isNewbie ? [ActType.FirstLogin, ActType.Login] : [ActType.Login];

    private List<T> Days<T>(Captain captain, bool isNewbie, int id) where T : down.IActDay, new()
    {
        var run = schedule.Named(captain, isNewbie, id, Types(isNewbie));
        var (taken, next) = (Diary.Of(captain).Claims(run).Count(), Next(captain, run));
        return
        [
            .. tables.PrizesOf(run).Select((prize, i) => new T
            {
                id = prize.id, sellNum = prize.sell_num, fbNum = prize.fb_num,
                status = i < taken ? ActClaim.Taken : prize == next ? ActClaim.Waiting : ActClaim.Unearned,
            }.With(prize)),
        ];
    }

    /// <returns>The id of the award.</returns>
    private int Claim(Captain captain, bool isNewbie, int id)
    {
        var run = schedule.Claimed(captain, isNewbie, id, Types(isNewbie));
        var prize = Next(captain, run) ?? throw new Refusal(Status.Claimed);
        captain.Keeps<Diary>().Note(run, schedule.Today(captain), prize.id);
        captain.Grant(Award.Of(prize));
        Refresh(captain);
        Hints.Push(captain);
        return prize.id;
    }

    /// <summary>Null: none can be had today.</summary>
    private ActivityTables.Prize? Next(Captain captain, Run run)
    {
        var (today, claims) = (schedule.Today(captain), Diary.Of(captain).Claims(run).ToList());
        return run.IsOpenOn(today) && !claims.Exists(claim => claim.day == today.DayNumber) ? tables.PrizesOf(run).ElementAtOrDefault(claims.Count) : null;
    }

    private void Refresh(Captain captain)
    {
        int StatusOf(bool isNewbie) => schedule.Open(captain).FirstOrDefault(run => run.IsNewbie == isNewbie && Types(isNewbie).Contains(run.Type)) is { } run
            ? Next(captain, run) is null ? ActClaim.Taken : ActClaim.Waiting
            : ActClaim.Unearned;
        (captain.State.timedLoginStatus, captain.State.newbieLoginStatus) = (StatusOf(isNewbie: false), StatusOf(isNewbie: true));
    }
}
