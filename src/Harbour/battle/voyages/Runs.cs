using Harbour.folk;
using Harbour.mail;
using Harbour.ready;
using Harbour.world;
using protobufdata;
using Protocol.data;

namespace Harbour.battle.voyages;

/// <summary>Perfect voyages in a row: the players', the folk's, and the news of them.</summary>
public sealed class Runs(GameData tables, CaptainDirectory directory, Notices notices) : IHears<VoyageEnded>, IHears<MadeReady>
{
    private const int FolksLongest = 12, VeteransLongest = 3, NewsShown = 10;
    private const string Board = "voyages";

    /// <summary>A voyage's line in the list: who holds its record.</summary>
    public down.FubenUI.FubenInfo Longest(string realm, Param.Fuben voyage)
    {
        var (holder, run) = directory.All(realm).Select(one => (one, Run: LongestOf(one, voyage))).MaxBy(static it => it.Run);
        if (run == 0) return new() { fubenid = voyage.id };
        return new() { fubenid = voyage.id, passNum = run, name = holder.Name, server = holder.State.server, titleId = holder.State.titleId };
    }

    /// <summary>Of the present run among the others' records. 0: there is no run.</summary>
    public int PlaceOf(Captain captain, Param.Fuben voyage)
    {
        var run = VoyageLog.Seen(captain, voyage.id).run;
        return run == 0 ? 0 : 1 + directory.All(captain.Realm).Count(other => other.Player != captain && LongestOf(other, voyage) > run);
    }

    /// <summary>The latest first. Where players haven't made enough yet, it tells of those who hold the records.</summary>
    public List<down.Fsa> News(string realm) =>
    [
        .. notices.Pinned(realm, Board).Concat(
            from voyage in tables.fuben
            let best = Longest(realm, voyage)
            where best.passNum > 0
            select new down.Fsa { doc = NoticeDoc.VoyageCleared, rolename = best.name, server = best.server, id = voyage.id, num = best.passNum }).Take(NewsShown),
    ];

    public void Hear(VoyageEnded deed)
    {
        var captain = deed.Captain;
        var record = VoyageLog.Open(captain, deed.Voyage);
        var log = captain.Keeps<VoyageLog>();
        var before = record.run;
        record.run = deed.IsPerfect ? before + 1 : 0;
        record.longestRun = Math.Max(record.longestRun, record.run);
        log.last = new() { fubenid = deed.Voyage, leftBoss = deed.Unbeaten, oldPassNum = before, passNum = record.run };
        log.picked.Clear();

        if (deed.IsPerfect) Report(captain, NoticeDoc.VoyageCleared, deed.Voyage).num = record.run;
        var rare = captain.Seen.rawTreasure.FindAll(stack => tables.fuben.Find(deed.Voyage)!.lost.Exists(row => row.id == stack.itemsn && row.num > 0));
        if (rare.Count > 0) Report(captain, NoticeDoc.VoyageBooty, deed.Voyage).itemlist = rare.ConvertAll(static stack => new down.IdNum { id = stack.itemsn, num = stack.count });
    }

    /// <summary>The veteran has long opened what is far too weak for him.</summary>
    public void Hear(MadeReady deed)
    {
        if (deed.Ready != Ready.Veteran) return;
        var power = directory.Of(deed.Captain).Power;
        foreach (var voyage in tables.fuben.Where(voyage => voyage.tab != 0 && voyage.power * 4 < power))
        {
            var record = VoyageLog.Open(deed.Captain, voyage.id);
            record.wasEntered = true;
            record.longestRun = VeteransLongest;
        }
    }

    private down.Fsa Report(Captain captain, int doc, int voyage)
    {
        var notice = Notices.About(captain, doc);
        notice.id = voyage;
        notices.Pin(captain.Realm, Board, notice, NewsShown);
        return notice;
    }

    private static int LongestOf(Mariner mariner, Param.Fuben voyage)
    {
        if (mariner.Player is { } captain) return VoyageLog.Seen(captain, voyage.id).longestRun;
        if (mariner.Power < voyage.power) return 0;

        // Each further voyage may break a run, so long ones are rare.
        var chance = mariner.Chance("voyage runs", voyage.id);
        var run = 0;
        while (run < FolksLongest && chance.Next(5) < 3) run++;
        return run;
    }
}
