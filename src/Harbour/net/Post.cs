using Protocol;

namespace Harbour.net;

/// <summary>
/// Messages that nobody asked for. They wait until the command at hand is answered, and are forgotten if it is refused.
/// </summary>
public sealed class Post
{
    private readonly Dictionary<string, ILink> links = [];
    private readonly List<(string RoleId, object Record)> waiting = [];

    /// <summary>For a captain; lost if nobody plays that one now.</summary>
    public void To(string roleid, object record)
    {
        if (!Monitor.IsEntered(this)) throw new InvalidOperationException("Captains are told things inside a command or GameServer.Do");
        waiting.Add((roleid, record));
    }

    public void ToAll(object record)
    {
        foreach (var roleid in links.Keys) To(roleid, record);
    }

    public bool IsHere(string roleid) => links.ContainsKey(roleid);

    /// <summary>A client keeps up to two links open and asks on the one in play, so that one gets the post.</summary>
    internal void Reaches(string roleid, ILink link) => links[roleid] = link;

    internal void Left(ILink link)
    {
        foreach (var roleid in links.Where(l => l.Value == link).Select(l => l.Key).ToList()) links.Remove(roleid);
    }

    internal void Deliver()
    {
        foreach (var (roleid, record) in waiting)
            if (links.TryGetValue(roleid, out var link)) link.Send(new ServerFrame(record.GetType().Name, record, Status.OK, 0));
        waiting.Clear();
    }

    internal void Forget() => waiting.Clear();
}
