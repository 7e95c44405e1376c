using Harbour.data;
using Harbour.mail;
using Harbour.saves;
using Harbour.time;
using ProtoBuf;

namespace Harbour.world.war;

/// <summary>The camps' daily contest in profit: its rankings, and its prizes at midnight.</summary>
public sealed class TradeWar(WarDays war, Players players, Letters letters, Calendar calendar) : IHears<NewDay>
{
    private const int ChampionsGold = 50, WinnersGold = 20, LosersGold = 10;

    public down.CampProfitWatch CampProfitWatch(Captain captain, up.CampProfitWatch ask)
    {
        if (ask is not { campid: CampType.CAMP_N or CampType.CAMP_W, day: >= 0 and <= Rules.WarDaysBack }) throw new Refusal(Status.BadRequest);
        var ranking = war.Standings(captain.Realm, calendar.Today.AddDays(-ask.day)).FindAll(standing => standing.Trader.Camp == ask.campid);
        var page = Page.Of(ask.pagenum, ranking.Count);
        return new()
        {
            campid = ask.campid, day = ask.day, daycount = Rules.WarDaysBack, pagenum = page.Number, pagecount = page.Count,
            profit = Score.Of(ranking)[ask.campid], userorder = ranking.FindIndex(standing => standing.Trader.RoleId == captain.RoleId) + 1,
            ranklist = [.. page.Cut(ranking.Select(Row))],
        };
    }

    public down.CampProfitChampion CampProfitChampion(Captain captain, up.CampProfitChampion ask)
    {
        var (trader, profit) = Champion(captain.Realm, daysAgo: 1);
        // Only players' titles are kept. The folk have those that the rankings show.
        var titles = trader.RoleId is { } roleid
            ? players.Find(roleid)!.Peek<WarTitles>()?.count ?? 0
            : Enumerable.Range(1, Rules.WarDaysBack).Count(daysAgo => Champion(captain.Realm, daysAgo).Trader.PublicId == trader.PublicId);
        return new()
        {
            winCampid = trader.Camp, campid = trader.Camp, rolename = trader.Name, titleId = trader.State.titleId, profit = int.CreateSaturating(profit), num = titles,
        };
    }

    public void Hear(NewDay deed)
    {
        var realm = deed.Realm;
        var ended = deed.Day.AddDays(-1);
        if (calendar.IsCatchingUp && !war.PlayersTraded(realm, ended)) return;
        var standings = war.Standings(realm, ended);
        var winner = Score.Of(standings).Leader;
        foreach (var camp in standings.GroupBy(static standing => standing.Trader.Camp))
            foreach (var (index, standing) in camp.Index())
                if (standing.Trader.RoleId is { } roleid) Reward(players.Find(roleid)!, standing.Profit, rank: index + 1, hasWon: camp.Key == winner);
        if (calendar.IsCatchingUp) return;
        players.Here(realm).Tell(new down.CampProfitEnd { campid = winner });
        players.Here(realm).Tell(default(Score).AsUpdate());
    }

    private void Reward(Captain captain, long profit, int rank, bool hasWon)
    {
        var isChampion = hasWon && rank == 1;
        if (isChampion) captain.Keeps<WarTitles>().count++;
        letters.Send(captain, new Letter(hasWon ? LetterDoc.WarWon : LetterDoc.WarLost)
        {
            Param = new() { campid = captain.Camp, num = int.CreateSaturating(profit), num2 = rank },
            Award = new Award { Gold = isChampion ? ChampionsGold : hasWon ? WinnersGold : LosersGold },
        });
    }

    private WarStanding Champion(string realm, int daysAgo)
    {
        var standings = war.Standings(realm, calendar.Today.AddDays(-daysAgo));
        var winner = Score.Of(standings).Leader;
        return standings.First(standing => standing.Trader.Camp == winner);
    }

    private static down.CampProfitWatch.RankInfo Row(WarStanding standing, int index) =>
        new() { rank = index + 1, name = standing.Trader.Name, titleId = standing.Trader.State.titleId, money = int.CreateSaturating(standing.Profit) };

    [ProtoContract, SavedAs("trade war titles")]
    private sealed class WarTitles
    {
        [ProtoMember(1)] public int count;
    }
}
