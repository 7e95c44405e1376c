using Client.net;
using Protocol;

namespace Tests.net;

/// <summary>A link that a test holds in its hands: it comes up, goes down, takes frames and answers when told.</summary>
internal sealed class TestLink(ILinkOwner owner) : ILink, ISession
{
    public readonly List<(Packet Packet, ushort Pid)> Taken = [];
    public bool Wanted { get; private set; }
    public bool Closed { get; private set; }

    /// <summary>Frames reach the server. Off: they vanish with the session.</summary>
    public bool Delivers = true;

    public ISession? Session { get; private set; }

    public void Connect() => Wanted = true;
    public void Close() => Closed = true;
    public void Up() => Session = Session == null ? this : new Again(this);
    public void Down() => Session = null;

    public void Send(Packet packet, byte[] frame)
    {
        if (!Delivers) return;
        Taken.Add((packet, packet.pid));
        owner.Sent(packet);
    }

    /// <summary>Call id 0: told unasked.</summary>
    public void Say(object record, int cid = 0, ushort status = 0) =>
        owner.Received(new RecvEvent(record.GetType().Name, record, status, (ushort)cid));

    /// <summary>The commands taken since the last call, with call id and packet number, heartbeats left out.</summary>
    public string Take()
    {
        var line = string.Join(", ", Taken.Where(t => t.Packet.cmd != CMD.HeartBeat).Select(t => $"{t.Packet.cmd} {t.Packet.cid}/{t.Pid}"));
        Taken.Clear();
        return line;
    }

    private sealed class Again(TestLink link) : ISession
    {
        public void Send(Packet packet, byte[] frame) => link.Send(packet, frame);
    }
}
