using Harbour.data;
using Harbour.mail;

namespace Harbour.quests.activities.runs;

/// <summary>Awards for so much gold bought or spent, in a day or in a whole run.</summary>
public sealed class Tiers(Schedule schedule, ActivityTables tables, Texts texts, Letters letters) : IHears<RunsDayOver>
{
    private static readonly int[] Types = [ActType.TopupDay, ActType.CostDay, ActType.TopupMulti, ActType.CostMulti];

    private sealed record Tier(ActivityTables.Prize Prize, int Total, int Status);

    public down.TimedTongbaoWatch TimedTongbaoWatch(Captain captain, up.TimedTongbaoWatch ask)
    {
        var run = schedule.Named(captain, isNewbie: false, ask.id, Types);
        return new() { id = run.Id, type = run.Type, awardlist = Rows<down.TimedTongbaoWatch.AwardInfo>(captain, run) };
    }

    public down.NewbieTongbaoWatch NewbieTongbaoWatch(Captain captain, up.NewbieTongbaoWatch ask)
    {
        var run = schedule.Named(captain, isNewbie: true, ask.id, Types);
        return new() { id = run.Id, type = run.Type, awardlist = Rows<down.NewbieTongbaoWatch.AwardInfo>(captain, run) };
    }

    public down.TimedTongbaoAward TimedTongbaoAward(Captain captain, up.TimedTongbaoAward ask) =>
        new() { id = ask.id, id2 = ask.id2, type = Claim(captain, isNewbie: false, ask.id, ask.id2).Type, status = AwardStage.Claimed };

    public down.NewbieTongbaoAward NewbieTongbaoAward(Captain captain, up.NewbieTongbaoAward ask) =>
        new() { id = ask.id, id2 = ask.id2, type = Claim(captain, isNewbie: true, ask.id, ask.id2).Type, status = AwardStage.Claimed };

    public bool HasClaim(Captain captain, Run run) => Types.Contains(run.Type) && Earned(captain, run, schedule.Today(captain)).Count > 0;

    /// <summary>What was earned isn't lost with its day or its run.</summary>
    public void Hear(RunsDayOver deed)
    {
        var (captain, run, day, hasEnded) = deed;
        if (!Types.Contains(run.Type) || !(hasEnded || IsDaily(run)) || Earned(captain, run, day) is not [_, ..] earned) return;
        letters.Send(captain, new Letter(0)
        {
            Title = run.Plan.name, Text = texts.Of("你在活动中有尚未领取的奖励，请在附件中查收。"),
            Award = earned.Aggregate(new Award(), static (all, tier) => all + Award.Of(tier.Prize)),
        });
    }

    private static bool IsDaily(Run run) => run.Type is ActType.TopupDay or ActType.CostDay;

    private List<T> Rows<T>(Captain captain, Run run) where T : down.IActTier, new() => TiersOn(captain, run, schedule.Today(captain))
        .ConvertAll(static tier => new T { id = tier.Prize.id, num = tier.Prize.num, total = tier.Total, status = tier.Status }.With(tier.Prize));

    private Run Claim(Captain captain, bool isNewbie, int id, int tierId)
    {
        var run = schedule.Claimed(captain, isNewbie, id, Types);
        var today = schedule.Today(captain);
        var tier = TiersOn(captain, run, today).Find(tier => tier.Prize.id == tierId) ?? throw new Refusal(Status.NoAward);
        if (tier.Status != AwardStage.Due) throw new Refusal(tier.Status == AwardStage.Claimed ? Status.Claimed : Status.NoAward);
        captain.Keeps<Diary>().Note(run, today, tierId);
        captain.Grant(Award.Of(tier.Prize));
        return run;
    }

    private List<Tier> Earned(Captain captain, Run run, DateOnly day) => TiersOn(captain, run, day).FindAll(static tier => tier.Status == AwardStage.Due);

    private List<Tier> TiersOn(Captain captain, Run run, DateOnly day)
    {
        var diary = Diary.Of(captain);
        var (from, until) = IsDaily(run) ? (day, day.AddDays(1)) : (run.From, run.Until);
        var isTopup = run.Type is ActType.TopupDay or ActType.TopupMulti;
        var total = run.IsOpenOn(day) ? diary.Sum(page => isTopup ? page.goldBought : page.goldSpent, from, until) : 0;
        var taken = diary.Claims(run).Where(claim => claim.day >= from.DayNumber).Select(static claim => claim.what).ToList();
        return tables.PrizesOf(run).ConvertAll(prize =>
            new Tier(prize, total, taken.Contains(prize.id) ? AwardStage.Claimed : total >= prize.num ? AwardStage.Due : AwardStage.NotYet));
    }
}
