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

    /// <summary>The link that a client listens to. Null: nobody plays that captain.</summary>
    internal ILink? LinkOf(string roleid, bool inCaribbean) => (inCaribbean ? SessionOf(roleid).Region.Link : null) ?? SessionOf(roleid).Home.Link;

    internal Session SessionOf(string roleid) => sessions.TryGetValue(roleid, out var session) ? session : sessions[roleid] = new Session(roleid);

    /// <summary>A log-in takes the captain from whoever has played until now.</summary>
    internal void Begin(string roleid, ILink link)
    {
        Left(link);
        End(roleid);
        sessions[roleid] = new Session(roleid) { Home = { Link = link } };
    }

    /// <summary>Another program plays the captain now.</summary>
    internal void End(string roleid)
    {
        if (!sessions.Remove(roleid, out var session)) return;
        session.Home.Link?.ShowOut();
        session.Region.Link?.ShowOut();
    }

    /// <summary>The program has opened a newer link since. What this one still carried comes too late.</summary>
    internal bool IsOld(string roleid, ILink link) =>
        link.Program != "" && SessionOf(roleid).LineOf(link).Link is { } now && now.Number > link.Number;

    /// <summary>A program whose link broke off comes back without a new log-in. Null: it doesn't say its name, and may be another one.</summary>
    /// <param name="saysHello">The program has only just opened this connection, and has missed nothing there.</param>
    internal Session? Resume(string roleid, ILink link, bool saysHello)
    {
        var session = SessionOf(roleid);
        var line = session.LineOf(link);
        if (line.Link == link) return session;
        if (line.Link != null && link.Program == "") return null;
        // Its old link is dead, whether the system knows it or not.
        (line.Link, var old) = (link, line.Link);
        old?.Close();
        if (saysHello) line.Answers.Clear();
        else session.Knows?.IsBehind = true;
        return session;
    }

    /// <returns>The captains whom nobody plays any more.</returns>
    internal List<string> Left(ILink link) => [.. from session in sessions.Values where session.Loses(link) select session.RoleId];
}
