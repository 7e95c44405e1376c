
namespace Harbour.net;

/// <summary>
/// Messages that nobody asked for. They wait until the command at hand is answered, and are forgotten if it is refused.
/// </summary>
public sealed class Post
{
    /// <summary>The links of the one program that plays a captain; the last one is in play.</summary>
    private readonly Dictionary<string, List<ILink>> links = [];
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

    /// <summary>
    /// A client keeps up to two links open and asks on the one in play, so that one gets the post. False: another
    /// program has logged in since, and this one no longer gives orders.
    /// </summary>
    internal bool Reaches(string roleid, ILink link, string command)
    {
        if (!links.TryGetValue(roleid, out var open)) open = links[roleid] = [];
        if (command == CMD.PlayGame && !open.Contains(link))
        {
            foreach (var old in open) old.Send(new ServerFrame(CMD.Fsa, Farewell, Status.OK, 0));
            open.Clear();
        }

        // A link that broke off comes back without a new log-in, and only the Caribbean asks for a second one.
        var isOurs = open.Count == 0 || open.Contains(link) || command == CMD.PlayYuanyang;
        if (command == CMD.HeartBeat && open.Count > 0 || !isOurs) return isOurs;
        open.Remove(link);
        open.Add(link);
        return true;
    }

    internal void Left(ILink link)
    {
        foreach (var (roleid, open) in links.Where(l => l.Value.Contains(link)).ToList())
            if (open.Remove(link) && open.Count == 0) links.Remove(roleid);
    }

    internal void Deliver()
    {
        foreach (var (roleid, record) in waiting)
            if (links.TryGetValue(roleid, out var open)) open[^1].Send(new ServerFrame(record.GetType().Name, record, Status.OK, 0));
        waiting.Clear();
    }

    internal void Forget() => waiting.Clear();

    /// <summary>Runs over the screen of the program that was played until now.</summary>
    private static readonly messages.down.Fsa Farewell = new() { type = 1, isChat = true, content = "你的船已由他人掌舵。" };
}
