using Harbour.saves;
using Harbour.time;
using ProtoBuf;

namespace Harbour.mail;

/// <summary>What a realm is told of. A notice is the number of a document and its values; clients write the text.</summary>
public sealed class Notices(Players players, Saves saves, Calendar calendar) : IRoom
{
    /// <summary>A notice for marquee and chat that names a captain.</summary>
    public static down.Fsa About(Captain captain, int doc) => About(captain.Seen, doc);

    /// <summary>A notice for marquee and chat that names a player or one of the folk.</summary>
    public static down.Fsa About(down.PlayGame who, int doc) =>
        new() { type = NoticeType.Marquee, isChat = true, doc = doc, rolename = who.name, server = who.server, campid = who.campid, titleId = who.titleId };

    /// <summary>To all who are there. What happened long ago is no news.</summary>
    public void Announce(string realm, down.Fsa notice)
    {
        if (!calendar.IsCatchingUp) players.Here(realm).Tell(notice);
    }

    /// <summary>Tells a captain's realm what that captain has done.</summary>
    /// <param name="fill">Writes the document's values.</param>
    public void Announce(Captain captain, int doc, Action<down.Fsa>? fill = null)
    {
        var notice = About(captain, doc);
        fill?.Invoke(notice);
        Announce(captain.Realm, notice);
    }

    /// <summary>Keeps a notice on one of the realm's boards, for a window that lists the latest.</summary>
    public void Pin(string realm, string board, down.Fsa notice, int keep = 10)
    {
        var pinned = saves.Open<Board>($"{realm}:{board}").notices;
        pinned.Insert(0, notice);
        if (pinned.Count > keep) pinned.RemoveRange(keep, pinned.Count - keep);
    }

    /// <summary>Newest first.</summary>
    public List<down.Fsa> Pinned(string realm, string board) => [.. saves.Peek<Board>($"{realm}:{board}")?.notices ?? []];

    [ProtoContract, SavedAs("notice board")]
    private sealed class Board
    {
        [ProtoMember(1)] public List<down.Fsa> notices = [];
    }
}
