/*
 * Ranks a captain against a small field of rivals, for the window while a run is on and for the
 * letter when it has ended. Standings picks the field and sorts it, StandingOf scores each mariner
 * by the run's type, and prizes are matched by place. Nothing is stored: each call works the table
 * out again, so rivals and places can shift as levels and scores change. Players' profits come
 * from their diaries, those of other mariners are made up by ProfitOf.
 */
using Harbour.battle.ranking;
using Harbour.folk;
using Harbour.mail;
using Harbour.time;

namespace Harbour.quests.activities.runs;

/// <summary>The rankings. Each captain has his own, against those nearest to his level: else a newcomer could never win.</summary>
public sealed class Rivalries(Schedule schedule, ActivityTables tables, CaptainDirectory directory, Ranks ranks, Letters letters, Calendar calendar)
    : IHears<RunsDayOver>
{
    private const int Rivals = 9;

    /// <summary>The letter that tells how each kind has ended.</summary>
    private static readonly Dictionary<int, int> Results = new() { [ActType.RankByMatch] = 9, [ActType.RankByCaptain] = 10, [ActType.RankByProfit] = 11 };

    /// <param name="Score">The highest wins.</param>
    /// <param name="Id">What the row shows: a profit, or the template of a captain.</param>
    private sealed record Standing(Mariner Who, long Score, int Id = 0, int Quality = 0);

    public down.TimedRankWatch TimedRankWatch(Captain captain, up.TimedRankWatch ask)
    {
        // The keys of Results are also the list of types that count as rankings. A new one needs
        // an entry there and a case in StandingOf, or it is ranked by profit.
        var run = schedule.Named(captain, isNewbie: false, ask.id, [.. Results.Keys]);
        return new() { id = run.Id, type = run.Type, ranklist = Rows<down.TimedRankWatch.RankInfo>(captain, run) };
    }

    public down.NewbieRankWatch NewbieRankWatch(Captain captain, up.NewbieRankWatch ask)
    {
        var run = schedule.Named(captain, isNewbie: true, ask.id, [.. Results.Keys]);
        return new() { id = run.Id, type = run.Type, ranklist = Rows<down.NewbieRankWatch.RankInfo>(captain, run) };
    }

    public void Hear(RunsDayOver deed)
    {
        var (captain, run, _, hasEnded) = deed;
        if (!hasEnded || !Results.TryGetValue(run.Type, out var doc)) return;

        var standings = Standings(captain, run);
        var prizes = tables.PrizesOf(run);
        // The captain is always in the list, because Standings appends him. Index 3 is place 4,
        // and he wins the prize with id 4 if there is one.
        var place = standings.FindIndex(it => it.Who.Player == captain) + 1;
        var prize = prizes.Find(prize => prize.id == place);
        // As many winners are named as there are prize rows.
        List<down.ReadMail.RankInfo> winners =
        [
            .. standings.Take(prizes.Count).Select(static (it, i) =>
                new down.ReadMail.RankInfo { rank = i + 1, rolename = it.Who.Name, campid = it.Who.Camp, id = it.Id, quality = it.Quality }),
        ];
        // It is sent without a prize too: the number is then 0 and the award empty.
        letters.Send(captain, new Letter(doc)
        {
            Param = new() { num = prize?.id ?? 0, num2 = run.IsNewbie ? RankingLetter.OfNewServer : 0, ranklist = winners },
            Award = prize is null ? new() : Award.Of(prize),
        });
    }

    private List<T> Rows<T>(Captain captain, Run run) where T : down.IActPlace, new()
    {
        var prizes = tables.PrizesOf(run);
        return
        [
            .. Standings(captain, run).Select((it, i) =>
                new T { rank = i + 1, rolename = it.Who.Name, id = it.Id, quality = it.Quality }.With(prizes.Find(prize => prize.id == i + 1))),
        ];
    }

    /// <summary>Of equals the rival stands first: a prize has to be earned.</summary>
    private List<Standing> Standings(Captain captain, Run run)
    {
        var own = directory.Of(captain);
        // Only the distance in level counts: for a captain of level 20, levels 18 and 22 are
        // equally near, and the directory's order decides.
        var rivals = directory.All(captain.Realm).Where(other => other != own).OrderBy(other => Math.Abs(other.Level - own.Level)).Take(Rivals);
        // The sort is stable, so the captain, appended last, ends up behind every rival with the
        // same score.
        return [.. rivals.Append(own).Select(who => StandingOf(who, run)).OrderByDescending(static it => it.Score)];
    }

    /// <summary>
    /// In the match ranking the score is the position negated: the first has 0, the fifth -4, and
    /// whoever isn't listed the lowest number there is. For captains, quality fills the upper 32
    /// bits and level the lower, so quality 5 at level 1 beats quality 4 at level 99.
    /// </summary>
    private Standing StandingOf(Mariner who, Run run) => run.Type switch
    {
        ActType.RankByMatch => new(who, ranks.Order(who.Realm).ToList().IndexOf(who.Number) is >= 0 and var above ? -above : long.MinValue),
        ActType.RankByCaptain => BestOf(who) is { } best
            ? new(who, (long)best.quality << 32 | (uint)best.level, best.id, best.quality)
            : new(who, 0),
        _ => ByProfit(who, ProfitOf(who, run)),
    };

    /// <summary>The own captain isn't one of them: the row names him already. Null: he has hired nobody.</summary>
    private static down.CaptainInfo? BestOf(Mariner who) => who.State.captainlist.Where(static member => member.id != 0).MaxBy(static member => (member.quality, member.level));

    private static Standing ByProfit(Mariner who, int profit) => new(who, profit, profit);

    private int ProfitOf(Mariner who, Run run)
    {
        // Until is the day after the last, and both this sum and the loop below leave it out.
        if (who.Player is { } player) return Diary.Of(player).Sum(static page => page.profit, run.From, run.Until);

        // What an average voyage earns. With 100, 2 and a power of 2, level 10 gives 100 + 2 * 100
        // = 300.
        var voyage = tables["voyage_profit"] + tables["voyage_profit_level"] * Math.Pow(who.Level, tables["voyage_profit_power"]);
        var profit = 0.0;
        for (var day = run.From; day < run.Until; day = day.AddDays(1))
        {
            // Both draws of a voyage are made before the clock is looked at, so the time of asking
            // doesn't change how many are used.
            var chance = who.Chance("voyages of a day", day.DayNumber);
            // Next leaves out its upper bound, hence the 1 added: a table value of 3 gives 1 to 3
            // voyages.
            for (var left = chance.Next(1, tables.Whole("folk_voyages") + 1); left > 0; left--)
            {
                var soldAt = calendar.At(day).AddDays(chance.NextDouble());
                // From 0.8 to just under 1.2, so a voyage of 300 brings 240 to 360.
                var luck = .8 + .4 * chance.NextDouble();
                // Sales later than now don't count yet, so a rival's profit grows in the course of
                // the run.
                if (soldAt <= calendar.Now) profit += voyage * luck;
            }
        }
        return int.CreateSaturating(profit);
    }
}
