using Harbour.battle.rules;
using Harbour.folk;
using Harbour.mail;
using Harbour.saves;
using Harbour.state;
using Harbour.time;
using Protocol.data;

namespace Harbour.battle.ranking;

/// <summary>Who holds which rank of a realm, what a challenge changes about that, and who is told.</summary>
public sealed class Ranks(Saves saves, GameData tables, CaptainDirectory directory, Replays replays, Letters letters, Notices notices, Calendar calendar)
    : IHears<CameBack>, IHears<LoggingIn>
{
    private const int RecordsKept = 10, High = 10, Rematches = 20;

    /// <summary>Percent of the own rank, from the nearest to the boldest.</summary>
    private static readonly int[] Reaches = [100, 90, 80, 70];

    /// <summary>Those who have the window open, or had when they quit.</summary>
    private readonly HashSet<Captain> watchers = [];

    /// <summary>Mariners' numbers, from rank 1 on.</summary>
    public IReadOnlyList<int> Order(string realm) => TableOf(realm).order;

    public down.Fsa Peak(string realm) => TableOf(realm).peak;

    public Mariner Holder(string realm, int rank) => directory.Numbered(realm, Order(realm)[rank - 1])!;

    /// <summary>0: has never looked in.</summary>
    public int RankOf(Mariner mariner) => (saves.Peek<RankTable>(mariner.Realm)?.order.IndexOf(mariner.Number) ?? -1) + 1;

    /// <summary>Who is new begins at the end.</summary>
    /// <returns>The captain's rank.</returns>
    public int Join(Captain captain)
    {
        var own = directory.Of(captain);
        if (!Order(captain.Realm).Contains(own.Number)) saves.Open<RankTable>(captain.Realm).order.Add(own.Number);
        return RankOf(own);
    }

    /// <summary>What the holder of a rank is shown: rank 1, those to be challenged, and the own.</summary>
    public static List<int> RowsOf(int own)
    {
        List<int> rows = [own];
        foreach (var percent in Reaches)
            if (Math.Min(own * percent / 100, rows[0] - 1) is >= 1 and var rank) rows.Insert(0, rank);
        return [1, .. rows];
    }

    public void Watch(Captain captain) => watchers.Add(captain);
    public void Unwatch(Captain captain) => watchers.Remove(captain);

    /// <summary>The window has stayed open while the link was down. It asks for everything anew when it is told a rank.</summary>
    public void Hear(CameBack deed)
    {
        if (watchers.Contains(deed.Captain)) deed.Captain.TellAsItIs(new down.DareRankUpdate { rank = RankOf(directory.Of(deed.Captain)) });
    }

    public void Hear(LoggingIn deed) => Unwatch(deed.Captain);

    /// <summary>A fight that nobody watches as it happens.</summary>
    /// <returns>Its verdict for the challenger, and its account.</returns>
    public (int Win, down.Pk Account) Fight(Mariner challenger, Mariner holder, Random chance)
    {
        var (first, second) = (Opponents.Of(challenger), Opponents.Of(holder));
        var outcome = BattleRules.Fight(first, second, chance.Next(), tables);
        return (outcome.Win, Battles.AccountOf(first, second, outcome));
    }

    /// <summary>A victory swaps the two ranks. The players among the two get a record that names the fight.</summary>
    public void Settle(Mariner challenger, Mariner holder, int win, down.Pk account)
    {
        var realm = challenger.Realm;
        var from = RankOf(challenger);
        var to = RankOf(holder);
        var table = saves.Open<RankTable>(realm);
        var fight = replays.Keep(realm, account);
        var hasWon = win == Verdict.Won;
        if (hasWon) (table.order[from - 1], table.order[to - 1]) = (holder.Number, challenger.Number);

        Note(challenger.Player, Record(NoticeDoc.Challenged, holder, fight, win, hasWon ? to : 0));
        Note(holder.Player, Record(NoticeDoc.WasChallenged, challenger, fight, win, hasWon ? from : 0));
        if (to == 1)
        {
            replays.Hold(realm, fight);
            replays.Release(realm, table.peak.sid);
            table.peak = hasWon ? Duel(challenger, holder, fight) : Duel(holder, challenger, fight);
        }
        replays.Release(realm, fight);
        if (hasWon) TellOfSwap(challenger, holder, from, to);
    }

    private void TellOfSwap(Mariner winner, Mariner loser, int from, int to)
    {
        if (loser.Player is { } fallen)
            letters.Send(fallen, new Letter(LetterDoc.RankLost)
            {
                Param = new() { time = calendar.Stamp, campid = winner.Camp, rolename = winner.Name, server = winner.State.server, num = from },
            });
        if (to <= High)
        {
            var notice = Duel(winner, loser, fight: "");
            notice.type = NoticeType.Marquee;
            notice.isChat = true;
            notice.isFightend = true;
            notice.num = to;
            notices.Announce(winner.Realm, notice);
        }
        foreach (var watcher in watchers.Where(watcher => watcher.Realm == winner.Realm))
        {
            var own = RankOf(directory.Of(watcher));
            if (RowsOf(own).Exists(rank => rank == from || rank == to)) watcher.TellAsItIs(new down.DareRankUpdate { rank = own });
        }
    }

    /// <param name="captain">Null: one of the folk, who keep no records.</param>
    private void Note(Captain? captain, down.Fsa record)
    {
        if (captain is null) return;
        var records = captain.Keeps<RankingStanding>().records;
        records.Insert(0, record);
        replays.Hold(captain.Realm, record.sid);
        if (records.Count > RecordsKept)
        {
            replays.Release(captain.Realm, records[^1].sid);
            records.RemoveAt(records.Count - 1);
        }
        if (watchers.Contains(captain)) captain.TellAsItIs(new down.DareMsgUpdate { text = record });
    }

    /// <param name="rank">The reader's new one. 0: as before.</param>
    private down.Fsa Record(int doc, Mariner other, string fight, int win = 0, int rank = 0) => new()
    {
        doc = doc, rolename = other.Name, server = other.State.server, campid = other.Camp, titleId = other.State.titleId,
        time = calendar.Stamp, sid = fight, num = win, rank = rank,
    };

    private down.Fsa Duel(Mariner above, Mariner below, string fight)
    {
        var notice = Record(NoticeDoc.RoseInRanking, above, fight);
        notice.player2 = new() { name = below.Name, server = below.State.server, campid = below.Camp };
        return notice;
    }

    private RankTable TableOf(string realm) => saves.Peek<RankTable>(realm) ?? Found(realm);

    /// <summary>The folk in the order of their power, and a fight that shows why the first is first.</summary>
    private RankTable Found(string realm)
    {
        var table = saves.Open<RankTable>(realm);
        var chance = directory.Chance(realm, "first peak battle");
        var folk = directory.Folk(realm).OrderByDescending(static one => one.Power).ToList();
        table.order = folk.ConvertAll(static one => one.Number);

        var fight = Fight(folk[0], folk[1], chance);
        for (var i = 0; i < Rematches && fight.Win != Verdict.Won; i++) fight = Fight(folk[0], folk[1], chance);
        table.peak = Duel(folk[0], folk[1], replays.Keep(realm, fight.Account));
        return table;
    }
}
