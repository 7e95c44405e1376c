using Harbour.chat;
using Harbour.data;
using Harbour.folk;
using Harbour.time;

namespace Harbour.mail;

/// <summary>Private messages between the captains of a realm. The folk reply at once, briefly and kindly.</summary>
public sealed class Whispers(CaptainDirectory directory, Manners manners, Calendar calendar, HarbourTables tables, Random chance) : IRoom
{
    private const int Longest = 140;

    private sealed class Reply
    {
        public string text { get; set; } = "";
    }

    private List<Reply>? replies;   // null: nobody has written to the folk yet

    public down.UserFinder UserFinder(Captain captain, up.UserFinder ask) => new() { roleid = Other(captain, ask.name, ask.server).PublicId };

    public down.OpenWhisper OpenWhisper(Captain captain, up.OpenWhisper ask) => new()
    {
        chatList = [.. Enumerable.Reverse(captain.Peek<Conversations>()?.all ?? []).Select(talk => new down.WhisperData
        {
            name = talk.partner, server = captain.Seen.server, status = talk.isUnread ? 0 : 1, createTime = talk.lines[^1].createTime, msg = talk.lines[^1].msg,
        })],
    };

    public down.ReadWhisper ReadWhisper(Captain captain, up.ReadWhisper ask)
    {
        var talk = IsHome(captain, ask.name, ask.server) ? TalkWith(captain, ask.name) : null;
        var name = talk?.partner ?? Named(captain, ask.name, ask.server).Name;
        talk?.isUnread = false;
        Count(captain);
        return new() { name = name, server = captain.Seen.server, chatList = [.. Enumerable.Reverse(talk?.lines ?? [])] };
    }

    /// <summary>The answer has only the new lines, oldest first.</summary>
    public down.WriteWhisper WriteWhisper(Captain captain, up.WriteWhisper ask)
    {
        var partner = Other(captain, ask.name, ask.server);
        if (ask.msg.Length is 0 or > Longest || ask.msg.ReplaceLineEndings("") != ask.msg) throw new Refusal(Status.BadRequest);
        if (partner.Player?.Peek<Conversations>()?.IsFullFor(captain.Seen.name) == true) throw new Refusal(Status.TheyAreBusy);
        manners.Allow(captain, ask.msg);

        List<down.WhisperData> lines = [Line(captain.Seen, ask.msg)];
        if (partner.Player is { } player)
        {
            player.Keeps<Conversations>().Add(captain.Seen.name, lines[0]).isUnread = true;
            Count(player);
            Letters.TellNews(player);
        }
        else lines.Add(Line(partner.State, ReplyTo(captain, partner)));

        foreach (var line in lines) captain.Keeps<Conversations>().Add(partner.Name, line);
        Count(captain);
        return new() { name = partner.Name, server = ask.server, chatList = lines };
    }

    public down.DeleteWhisper DeleteWhisper(Captain captain, up.DeleteWhisper ask)
    {
        if (IsHome(captain, ask.name, ask.server) && TalkWith(captain, ask.name) is { } talk) captain.Keeps<Conversations>().all.Remove(talk);
        Count(captain);
        return new();
    }

    /// <summary>
    /// However the name is typed, there is one conversation with its captain. Who has gone, or is called otherwise in another language,
    /// has left letters all the same. Null: nothing was said yet.
    /// </summary>
    private Conversation? TalkWith(Captain captain, string name)
    {
        var talks = captain.Keeps<Conversations>();
        return talks.With(name) ?? (directory.Meant(captain.Realm, name) is { } meant ? talks.With(meant.Name) : null);
    }

    /// <summary>Nobody says a thing again before all else was said.</summary>
    private string ReplyTo(Captain captain, Mariner folk)
    {
        replies ??= tables.Read<Reply>("reply");
        var theirs = captain.Peek<Conversations>()?.With(folk.Name)?.lines.FindAll(line => line.name == folk.Name) ?? [];
        var latest = theirs.TakeLast(replies.Count - 1).Select(static line => line.msg);
        return chance.OneOf(replies.FindAll(reply => !latest.Contains(reply.text))).text;
    }

    private down.WhisperData Line(down.PlayGame speaker, string msg) => new()
    {
        name = speaker.name, server = speaker.server, gamemaster = speaker.gamemaster, titleId = speaker.titleId,
        status = 1, createTime = calendar.Stamp, msg = msg,
    };

    private Mariner Other(Captain captain, string name, string server)
    {
        var other = Named(captain, name, server);
        return other.Player != captain ? other : throw new Refusal(Status.LetterToOneself);
    }

    private Mariner Named(Captain captain, string name, string server) =>
        IsHome(captain, name, server) && directory.Meant(captain.Realm, name) is { } found ? found : throw new Refusal(Status.NoPlayer);

    // Not every list that leads here names the server. In another language it has another name, and each captain keeps that of the last log-in.
    private bool IsHome(Captain captain, string name, string server) =>
        server == "" || server == captain.Seen.server || server == directory.Meant(captain.Realm, name)?.State.server;

    private static void Count(Captain captain) => captain.State.roleUnread = captain.Keeps<Conversations>().all.Count(static talk => talk.isUnread);
}
