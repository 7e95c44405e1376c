using Harbour.data;
using Harbour.folk;
using Harbour.state;
using Harbour.time;
using Harbour.world.passage;
using protobufdata;
using Protocol.data;

namespace Harbour.battle.ranking;

/// <summary>A captain's side of the ranking match: challenges, the daily award, and the folk's answer.</summary>
public sealed class RankingMatch(GameData tables, CaptainDirectory directory, Ranks ranks, Battles battles, Calendar calendar, Random chance)
    : IRoom, IHears<NewDay>, IHears<DayOpened>
{
    public down.DareEnter DareEnter(Captain captain, up.DareEnter _)
    {
        var own = ranks.Join(captain);
        var standing = captain.Keeps<RankingStanding>();
        ranks.Watch(captain);
        return new()
        {
            rank = own, ranklist = Ranks.RowsOf(own).ConvertAll(rank => RowOf(ranks.Holder(captain.Realm, rank), rank)),
            lefttime = RestLeft(standing), text = standing.records, peak = ranks.Peak(captain.Realm),
            latestRank = standing.lastRank, awardStatus = captain.Seen.dareAwardStatus,
            itemlist = AwardOf(standing)?.item.ConvertAll(static it => new down.IdNum { id = it.itemsn, num = it.count }) ?? [],
        };
    }

    public void DareLeave(Captain captain, up.DareLeave _) => ranks.Unwatch(captain);

    public down.Dare Dare(Captain captain, up.Dare ask)
    {
        if (Crossing.Of(captain) is not null || Berth.IsInCaribbean(captain.Seen.zone)) throw new Refusal(Status.WrongPlace);
        battles.RefuseIfFighting(captain);
        var challenger = directory.Of(captain);
        var standing = captain.Keeps<RankingStanding>();
        var own = ranks.RankOf(challenger);
        if (own == 0 || !Ranks.RowsOf(own).Contains(ask.rank)) throw new Refusal(Status.NoTarget);
        if (ask.rank == own) throw new Refusal(Status.Oneself);
        if (RestLeft(standing) > 0) captain.Pay(ask.isForced ? Price.Gold(tables.Setting("dare_cd_cost")) : throw new Refusal(Status.CoolingDown));
        standing.restsUntil = calendar.Mark + tables.Setting("dare_cd");

        var holder = ranks.Holder(captain.Realm, ask.rank);
        var (outcome, account) = battles.Begin(captain, new Encounter(BattleKind.RankingMatch, ask.rank, Opponents.Of(holder)));
        ranks.Settle(challenger, holder, outcome.Win, account);
        // Now, since the window that shows it comes back as soon as the battle's view closes.
        captain.TellAsItIs(new down.DareEnd { win = outcome.Win, rank = ranks.RankOf(challenger) });
        return new() { lefttime = RestLeft(standing) };
    }

    public down.DareAward DareAward(Captain captain, up.DareAward _)
    {
        var state = captain.State;
        if (state.dareAwardStatus == AwardStage.Claimed) throw new Refusal(Status.Claimed);
        captain.Grant(Award.Of(AwardOf(captain.Keeps<RankingStanding>()) ?? throw new Refusal(Status.NoAward)));
        return new() { awardStatus = state.dareAwardStatus = AwardStage.Claimed };
    }

    public down.DareRankList DareRankList(Captain captain, up.DareRankList ask)
    {
        List<Mariner> holders = [.. ranks.Order(captain.Realm).Select(number => directory.Numbered(captain.Realm, number)!)];
        var page = Page.Of(ask.pagenum, holders.Count);
        return new()
        {
            pagenum = page.Number, pagecount = page.Count,
            ranklist = [.. page.From(holders).Select(row => new down.DareRankList.RankInfo
            {
                rank = row.Rank, rank2 = holders.Take(row.Rank).Count(one => one.Camp == row.Entry.Camp),
                campid = row.Entry.Camp, server = row.Entry.State.server, rolename = row.Entry.Name, titleId = row.Entry.State.titleId,
            })],
        };
    }

    /// <summary>The ranks of this moment earn the award, whoever is there. One that wasn't claimed is gone.</summary>
    public void Hear(NewDay deed)
    {
        foreach (var player in directory.Players(deed.Realm))
        {
            if (ranks.RankOf(player) is not (> 0 and var rank) || player.Player is not { } captain) continue;
            var standing = captain.Keeps<RankingStanding>();
            standing.lastRank = rank;
            standing.lastLevel = captain.Level;
            captain.State.dareAwardStatus = AwardOf(standing) is null ? 0 : AwardStage.Due;
        }
    }

    /// <summary>The next of the folk below tries his luck.</summary>
    public void Hear(DayOpened deed)
    {
        var holder = directory.Of(deed.Captain);
        if (ranks.RankOf(holder) is not (> 0 and var rank)) return;
        var below = ranks.Order(holder.Realm).Skip(rank).Select(number => directory.Numbered(holder.Realm, number)!);
        if (below.FirstOrDefault(static one => one.IsFolk) is not { } challenger) return;
        var (win, account) = ranks.Fight(challenger, holder, chance);
        ranks.Settle(challenger, holder, win, account);
    }

    // Never more than a whole rest, whatever was done to the clock.
    private int RestLeft(RankingStanding standing) => (int)Math.Clamp(standing.restsUntil - calendar.Mark, 0, tables.Setting("dare_cd"));

    /// <summary>Null: none for that rank and level.</summary>
    private Param.DareAward? AwardOf(RankingStanding standing) => Protocol.rules.RankAwards.Of(tables.dare_award, standing.lastRank, standing.lastLevel);

    private static down.DareEnter.RankInfo RowOf(Mariner holder, int rank) => new()
    {
        rank = rank, campid = holder.Camp, server = holder.State.server, rolename = holder.Name, titleId = holder.State.titleId,
        power = holder.Power, shipmax = holder.Fleet.MaxBy(static ship => ship.power2)?.id ?? 0,
    };
}
