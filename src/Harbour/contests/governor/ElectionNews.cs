using Harbour.caribbean.paper;
using Harbour.folk;
using Harbour.mail;

namespace Harbour.contests.governor;

/// <summary>Tells of a contest: in notices, in the paper and the port's log, and in letters to those who fought.</summary>
public sealed class ElectionNews(Office office, Heralds heralds, Paper paper, Letters letters, CaptainDirectory directory)
{
    internal void TellOfTheBeginning(string realm, int port) => heralds.Cry(realm, heralds.About(null, NoticeDoc.ContestBegins), notice => notice.id = port);

    internal void TellOf(string realm, int port, Bout bout)
    {
        if (bout.WasFought) heralds.Cry(realm, About(realm, port, NoticeDoc.ContestBout, bout));
    }

    /// <param name="days">The winner's in office without a break.</param>
    /// <param name="arms">What is left of the port's armament.</param>
    internal void TellOfTheEnd(string realm, int port, Contest contest, int days, int arms)
    {
        var final = contest.bouts[^1];
        var isNew = contest.HasNewGovernor;
        office.Log(realm, port, Dated(isNew ? NoticeDoc.ArmsReset : NoticeDoc.ArmsAfterContest, final, arms));
        heralds.Cry(realm, Dated(isNew ? NoticeDoc.GovernorChanges : NoticeDoc.GovernorStays, final, days));
        var fought = contest.bouts.FindAll(static bout => bout.WasFought);
        var bouts = fought.Select((bout, i) => Dated(bout == final ? NoticeDoc.PaperFinal : NoticeDoc.PaperBout, bout, rank: i + 1));
        paper.ReportContest(realm, port, [Dated(NoticeDoc.PaperContest, final, days), .. bouts]);

        foreach (var bout in fought) Write(realm, port, contest, bout.Loser, bout.Loser == contest.governor ? LetterDoc.GovernorDeposed : LetterDoc.GovernorBeaten, bout.winner);
        if (!isNew) return;
        paper.Print(realm, Dated(NoticeDoc.HeadlineGovernor, final));
        Write(realm, port, contest, final.winner, LetterDoc.GovernorElected, final.Loser);

        down.Fsa Dated(int doc, Bout bout, int num = 0, int rank = 0)
        {
            var line = About(realm, port, doc, bout);
            line.time = contest.began;
            line.num = num;
            line.rank = rank;
            return line;
        }
    }

    private void Write(string realm, int port, Contest contest, int to, int doc, int about)
    {
        if (directory.Numbered(realm, to)!.Player is { } player)
            letters.Send(player, new Letter(doc) { Date = contest.began, Param = heralds.Naming(directory.Numbered(realm, about)!, port) });
    }

    private down.Fsa About(string realm, int port, int doc, Bout bout)
    {
        var notice = heralds.About(directory.Numbered(realm, bout.winner), doc, directory.Numbered(realm, bout.Loser));
        notice.id = port;
        return notice;
    }
}
