namespace Harbour.net;

/// <summary>A message that nobody asked for.</summary>
/// <param name="IsOwn">It speaks of its receiver, and gets that captain's totals and changes.</param>
/// <param name="IsEarly">It goes out before the answer.</param>
internal sealed record Push(string RoleId, object Record, bool IsOwn = false, bool IsEarly = false, ushort Status = Status.OK);

/// <summary>Who plays which captain, and the pushes that wait for the end of the turn.</summary>
public sealed class Post
{
    /// <summary>The last of each captain, whether its links are up or not.</summary>
    private readonly Dictionary<string, Session> sessions = [];

    /// <summary>Null between turns.</summary>
    internal List<Push>? Waiting { get; set; }

    /// <summary>The captains whom somebody plays now.</summary>
    internal List<string> Seated => [.. from session in sessions.Values where session.IsHere select session.RoleId];

    /// <summary>Lost if nobody plays that captain now.</summary>
    internal void Add(Push push) => (Waiting ?? throw new InvalidOperationException("Captains are told things inside a turn")).Add(push);

    internal Session SessionOf(string roleid) => sessions.TryGetValue(roleid, out var session) ? session : sessions[roleid] = new Session(roleid);

    /// <summary>A log-in takes the captain from whoever has played until now.</summary>
    internal void Begin(string roleid, ILink link)
    {
        Left(link);    // a client asks again until it has its snapshot
        End(roleid);
        (sessions[roleid] = new Session(roleid, link.Number)).ComesOver(link);
    }

    internal void End(string roleid)
    {
        if (sessions.Remove(roleid, out var session)) session.End();
    }

    /// <returns>The captains whom nobody plays any more.</returns>
    internal List<string> Left(ILink link) => [.. from session in sessions.Values where session.Loses(link) select session.RoleId];
}
