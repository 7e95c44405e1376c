using Harbour.folk;
using Harbour.mail;
using Harbour.state;
using Harbour.time;

namespace Harbour.world.war;

/// <summary>Books each profitable sale for the trade war, and tells those who are there of it and of the folk's sales.</summary>
public sealed class WarTicker(WarDays war, CaptainDirectory directory, Players players, Notices notices, Calendar calendar)
    : IHears<Sold>, IHears<LoggingIn>, IHears<CameBack>, IHears<Beat>
{
    /// <summary>An older sale was made while nobody was there.</summary>
    private static readonly TimeSpan Fresh = TimeSpan.FromMinutes(2);

    /// <summary>By realm: up to when the folk's sales have been told.</summary>
    private readonly Dictionary<string, DateTimeOffset> told = [];

    public void Hear(LoggingIn deed) => TellScore(deed.Captain);

    /// <summary>Midnight may have passed meanwhile, and the next sale may be far.</summary>
    public void Hear(CameBack deed) => TellScore(deed.Captain);

    public void Hear(Sold deed)
    {
        if (deed.Profit <= 0) return;
        war.Enter(deed.Captain, deed.Profit);
        Announce(deed.Captain.Realm, directory.Of(deed.Captain), deed.Profit, Today(deed.Captain.Realm));
    }

    public void Hear(Beat deed)
    {
        var realm = deed.Realm;
        var now = calendar.Now;
        var last = told.GetValueOrDefault(realm, now);
        told[realm] = now;
        var due = war.FolkSales(realm, calendar.Today).Where(sale => sale.At > last && sale.At <= now).ToList();
        if (due.Count == 0) return;

        var score = due.Aggregate(Today(realm), static (score, sale) => score.Plus(sale.Trader.Camp, -sale.Profit));
        foreach (var sale in due)
        {
            score = score.Plus(sale.Trader.Camp, sale.Profit);
            if (now - sale.At <= Fresh) Announce(realm, sale.Trader, sale.Profit, score);
        }
        if (now - due[^1].At > Fresh) players.Here(realm).Tell(score.AsUpdate());
    }

    private void TellScore(Captain captain) => captain.TellAsItIs(Today(captain.Realm).AsUpdate());

    private Score Today(string realm) => Score.Of(war.Standings(realm, calendar.Today));

    /// <param name="score">With this sale.</param>
    private void Announce(string realm, Mariner trader, long profit, Score score)
    {
        var update = score.AsUpdate();
        var camp = trader.Camp;
        players.Here(realm).Tell(new down.CampProfitToast
        {
            rolename = trader.Name, campid = camp, titleId = trader.State.titleId, profit = int.CreateSaturating(profit),
            profit1 = update.profit1, profit2 = update.profit2,
        });
        players.Here(realm).Tell(update);
        if (score.Leader == score.Plus(camp, -profit).Leader) return;
        notices.Announce(realm, new() { type = NoticeType.Marquee, isChat = true, doc = NoticeDoc.TookTheLead, campid = camp, num = int.CreateSaturating(score[camp]) });
    }
}
