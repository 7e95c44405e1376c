using Harbour.folk;
using Harbour.mail;
using Harbour.time;

namespace Harbour.caribbean.paper;

/// <summary>What rooms hand in for the daily paper. Its documents are for the paper alone: as notices, clients can't read them.</summary>
public sealed class Paper(Notices notices, Calendar calendar)
{
    /// <summary>A document about a captain, of this moment.</summary>
    public down.Fsa About(Mariner who, int doc) => new()
    {
        doc = doc, rolename = who.Name, server = who.State.server, campid = who.Camp, titleId = who.State.titleId, sex = who.State.sex,
        time = calendar.Stamp,
    };

    /// <summary>The last ten are kept.</summary>
    public void Print(string realm, down.Fsa headline) => notices.Pin(realm, "headlines", headline);

    /// <summary>Newest first.</summary>
    public List<down.Fsa> Headlines(string realm) => notices.Pinned(realm, "headlines");

    /// <summary>A port's last contest for its governorship, line by line. It takes the place of the one before.</summary>
    public void ReportContest(string realm, int port, IReadOnlyList<down.Fsa> lines)
    {
        foreach (var line in lines.Reverse()) notices.Pin(realm, $"contest {port}", line, keep: lines.Count);
    }

    public List<down.Fsa> Contest(string realm, int port) => notices.Pinned(realm, $"contest {port}");

    /// <summary>A fight of this captain's, which nobody else reads of. The last ten are kept.</summary>
    public void Report(Captain captain, down.Fsa fight) => notices.Pin(captain.Realm, $"fights of {captain.RoleId}", fight);

    /// <summary>Newest first.</summary>
    public List<down.Fsa> Reports(Captain captain) => notices.Pinned(captain.Realm, $"fights of {captain.RoleId}");
}
