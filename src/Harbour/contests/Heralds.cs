using Harbour.caribbean;
using Harbour.folk;
using Harbour.time;

namespace Harbour.contests;

/// <summary>Words the contests' notices and letters, and cries the notices in the Caribbean.</summary>
public sealed class Heralds(Visits visits, Calendar calendar)
{
    /// <summary>It waits while a client shows a battle: the boss's, a match or a contest's replay, whose end it might give away.</summary>
    /// <param name="other">Null: it names only one.</param>
    public down.Fsa About(Mariner? who, int doc, Mariner? other = null) => new()
    {
        type = NoticeType.Marquee, isChat = true, isFightend = true, doc = doc, campid = CampType.CAMP_CARIB, time = calendar.Stamp,
        rolename = who?.Name ?? "", server = who?.State.server ?? "", titleId = who?.State.titleId ?? 0, sex = who?.State.sex ?? 0,
        player2 = other is null ? null : Brief(other),
    };

    public static down.UserBrief Brief(Mariner who) => new() { name = who.Name, server = who.State.server, titleId = who.State.titleId, sex = who.State.sex };

    public down.ReadMail.Param Naming(Mariner who, int id = 0) => new()
    {
        campid = CampType.CAMP_CARIB, id = id, time = calendar.Stamp, rolename = who.Name, server = who.State.server, titleId = who.State.titleId,
    };

    /// <summary>Europe has its own news, and what happened long ago is none.</summary>
    /// <param name="fill">Writes the document's values.</param>
    public void Cry(string realm, down.Fsa notice, Action<down.Fsa>? fill = null)
    {
        fill?.Invoke(notice);
        if (!calendar.IsCatchingUp) visits.Here(realm).Tell(notice);
    }
}
