using Harbour.folk;
using Harbour.mail;
using Harbour.state;
using Harbour.time;
using Harbour.world;
using Harbour.world.market;
using Protocol.data;

namespace Harbour.caribbean.market;

/// <summary>Selling in the Caribbean: as in Europe, with more for the good that the port wants and for its governor.</summary>
public sealed class ColonialMarket(
    GameData tables, Market market, Manifests manifests, Demands demands, Takings takings, Treasures treasures, Colonies colonies,
    CaptainDirectory directory, Notices notices, Calendar calendar) : IHears<Sold>
{
    public down.ExEnterYY ExEnterYY(Captain captain, up.ExEnterYY ask)
    {
        var port = Region.Docked(captain, ask.cityid);
        var demand = demands.Of(captain.Realm, port);
        return new()
        {
            cityid = port, needGoodsid = demand.Goods, needNum = demand.Amount, profitAdd = demand.Extra, lefttime = demands.SecondsLeft,
            bizVal = demands.Development(captain.Realm, port), nativeNum = treasures.StockOf(captain.Realm, port), shipList = manifests.Rows(captain, port),
        };
    }

    public down.ExSellYY ExSellYY(Captain captain, up.ExSellYY ask)
    {
        var realm = captain.Realm;
        var port = Region.Docked(captain);
        var demand = demands.Of(realm, port);
        var lots = manifests.Aboard(captain);
        if (lots.Count == 0) throw new Refusal(Status.NoGoods);
        if (!ask.isForced && demand.Amount == 0) throw new Refusal(Status.NoDemandLeft);
        if (!ask.isForced && captain.Seen.snum == 0) throw new Refusal(Status.BadRequest);
        if (demand.Amount == 0) captain.Pay(Price.Gold(tables.Setting("carib_sell_forced")));

        var wanted = 0;
        var extra = 0L;
        var profit = 0L;
        foreach (var lot in lots)
        {
            var gain = manifests.Brings(captain, port, lot) - lot.Paid;
            var pieces = lot.Load.Goods == demand.Goods ? Math.Min(lot.Load.Count, demand.Amount - wanted) : 0;
            wanted += pieces;
            profit += gain;
            extra += (long)Math.Max(0, gain) * pieces / lot.Load.Count * demand.Extra / 100;
        }
        var governors = colonies.GovernorOf(realm, port)?.Player == captain ? Math.Max(0, profit) * tables.Setting("carib_governor_profit") / 100 : 0;

        var before = PlaceOf(captain, port);
        demands.TakeIn(realm, port, lots.Sum(static lot => lot.Load.Count), wanted);
        var sale = market.Sell(captain, port, int.CreateSaturating(extra + governors));
        if (wanted > 0) AnnounceRise(captain, port, before);
        var answer = Records.Fill(new down.ExSellYY { needNum = demand.Amount - wanted, governorProfit = int.CreateSaturating(governors) }, sale);
        answer.yyProfit = int.CreateSaturating(extra);
        return answer;
    }

    public down.ExWatchYY ExWatchYY(Captain captain, up.ExWatchYY ask) =>
        ask.day is >= 0 and <= Takings.DaysBack && colonies.IsFounded(captain.Realm, ask.cityid)
            ? Ranking(captain.Realm, Region.Docked(captain, ask.cityid), ask.day)
            : throw new Refusal(Status.BadRequest);

    /// <param name="daysAgo">0: today.</param>
    public down.ExWatchYY Ranking(string realm, int port, int daysAgo)
    {
        var day = calendar.Today.AddDays(-daysAgo);
        var share = treasures.ShareOf(realm, port, day);
        return new()
        {
            cityid = port, day = daysAgo, daycount = Takings.DaysBack,
            ranklist =
            [
                .. takings.On(realm, port, day).Take(Treasures.Ranked).Select((row, i) => new down.ExWatchYY.RankInfo
                {
                    rank = i + 1, rolename = row.Who.Name, server = row.Who.State.server, plat = row.Who.State.plat, titleId = row.Who.State.titleId,
                    profit = int.CreateSaturating(row.Profit), num = share,
                }),
            ],
        };
    }

    public void Hear(Sold deed)
    {
        if (deed.Profit > 0 && Berth.IsInCaribbean(deed.Captain.Seen.zone)) takings.Enter(directory.Of(deed.Captain), deed.Port, deed.Profit);
    }

    /// <summary>In today's ranking of that port. Who has earned nothing stands below all.</summary>
    private (int Rank, long Profit) PlaceOf(Captain captain, int port)
    {
        var rows = takings.On(captain.Realm, port, calendar.Today);
        return rows.FindIndex(row => row.Who.Player == captain) is >= 0 and var i ? (i + 1, rows[i].Profit) : (int.MaxValue, 0);
    }

    private void AnnounceRise(Captain captain, int port, (int Rank, long Profit) before)
    {
        var now = PlaceOf(captain, port);
        var news = Notices.About(captain, NoticeDoc.RoseInPort);
        news.id = port;
        news.rank = now.Rank;
        news.num = int.CreateSaturating(now.Profit - before.Profit);
        if (now.Rank < before.Rank && now.Rank <= Treasures.Ranked) notices.Announce(captain.Realm, news);
    }
}
