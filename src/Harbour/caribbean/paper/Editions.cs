/*
 * Answers requests for the pages of the daily paper, each put together when a client asks for it.
 * Goods, trade and contest pages run over the founded colonies of the captain's realm, so a town
 * appears there once it is founded. The front page joins the headlines pinned in Paper with one
 * about yesterday's best trader, which is made up on the spot. Hear works the other way and hands
 * Paper a headline when a ship in Launches is built.
 */
using Harbour.caribbean.market;
using Harbour.folk;
using Harbour.shipyard;
using Harbour.time;

namespace Harbour.caribbean.paper;

/// <summary>The five pages of the daily paper, on both sides of the ocean.</summary>
public sealed class Editions(
    Paper paper, Colonies colonies, Demands demands, Takings takings, ColonialMarket market, CaptainDirectory directory, Calendar calendar) : IHears<Built>
{
    private const int Headlines = 10, DaysInPrint = 7;    // longer, and there would be two champions of "this week"

    /// <summary>The ships of legend, and the headline that each gets.</summary>
    private static readonly Dictionary<int, int> Launches = new() { [ShipId.Dutchman] = NoticeDoc.HeadlineDutchman, [ShipId.Dragon] = NoticeDoc.HeadlineDragon };

    public down.YuanyangDailyNews YuanyangDailyNews(Captain captain, up.YuanyangDailyNews ask)
    {
        var lastWeek = calendar.Now.AddDays(-DaysInPrint).ToUnixTimeSeconds();
        // Yesterday's item joins before the filter and the sort, so it competes by its time with
        // the printed headlines for the ten places.
        var news = paper.Headlines(captain.Realm).Concat(Yesterday(captain.Realm)).Where(news => news.time > lastWeek);
        return new() { text = [.. news.OrderByDescending(static news => news.time).Take(Headlines)] };
    }

    public down.YuanyangDailyGoods YuanyangDailyGoods(Captain captain, up.YuanyangDailyGoods ask) => new()
    {
        lefttime = demands.SecondsLeft,
        needlist =
        [
            .. from port in colonies.Founded(captain.Realm)
               let demand = demands.Of(captain.Realm, port.id)
               select new down.YuanyangDailyGoods.NeedInfo
               {
                   cityid = port.id, needGoodsid = demand.Goods, needNum = demand.Amount, profitAdd = demand.Extra,
                   profitValue = takings.GainOf(demand, port.id, calendar.Now),
               },
        ],
    };

    public down.YuanyangDailyTrade YuanyangDailyTrade(Captain captain, up.YuanyangDailyTrade ask) =>
        new() { citylist = [.. colonies.Founded(captain.Realm).Select(port => market.Ranking(captain.Realm, port.id, daysAgo: 0))] };

    public down.YuanyangDailyCompete YuanyangDailyCompete(Captain captain, up.YuanyangDailyCompete ask) => new()
    {
        citylist = [.. colonies.Founded(captain.Realm).Select(port => new down.YuanyangDailyCompete.CompeteInfo { cityid = port.id, text = paper.Contest(captain.Realm, port.id) })],
    };

    public down.YuanyangDailyReport YuanyangDailyReport(Captain captain, up.YuanyangDailyReport ask) => new() { text = paper.Reports(captain) };

    public void Hear(Built deed)
    {
        // A ship without an entry in Launches makes no headline.
        if (Launches.TryGetValue(deed.Ship, out var doc)) paper.Print(deed.Captain.Realm, paper.About(directory.Of(deed.Captain), doc));
    }

    /// <summary>Written when somebody reads it, as of midnight: nobody needs those of the days that were missed.</summary>
    private IEnumerable<down.Fsa> Yesterday(string realm)
    {
        // A day without takings yields nothing. The pattern takes the first entry as the best, so
        // it relies on the order in which takings hands them over.
        if (takings.On(realm, calendar.Today.AddDays(-1)) is not [var best, .. var others]) yield break;
        var news = paper.About(best.Who, NoticeDoc.HeadlineBestTrader);
        // Stamped with the start of today instead of the moment of reading, so the item keeps its
        // place among the headlines however late it is read.
        news.time = calendar.At(calendar.Today).ToUnixTimeSeconds();
        // A profit beyond the range of an int is shown as the largest int instead of wrapping
        // round to a negative one.
        news.num = int.CreateSaturating(best.Profit);
        // With a single trader, player2 and capacity stay unset and the item goes out with the
        // winner alone.
        if (others is [var second, ..])
        {
            news.player2 = new() { name = second.Who.Name, server = second.Who.State.server };
            news.capacity = int.CreateSaturating(second.Profit);
        }
        yield return news;
    }
}
