using Client.net;
using Harbour.net;
using Protocol;

namespace Gallery.harbour;

/// <summary>All that went over the links of a harbour.</summary>
public sealed class Traffic
{
    public List<Packet> Asked { get; } = [];
    public List<RecvEvent> Told { get; } = [];
}

/// <summary>
/// Client and harbour hand each other the very bytes that a socket would carry, at once. So an answer is there in the next frame,
/// however busy the machine is.
/// </summary>
internal sealed class DirectLink(GameServer server, ILinkOwner owner, Traffic traffic) : Client.net.ILink
{
    private Stretch? up;    // null: down

    public ISession? Session => up;

    public void Connect() => up ??= new Stretch(this);

    public void Close()
    {
        if (up is not { } ended) return;
        up = null;
        server.Left(ended);
    }

    private void Bring(Stretch over, Packet packet, byte[] frame)
    {
        if (over != up) return;
        traffic.Asked.Add(packet);
        owner.Sent(packet);
        server.Receive(over, frame);
    }

    private void BringBack(byte[] frame)
    {
        var told = new RecvEvent(BinaryCodec.UnpackMsg(frame));
        traffic.Told.Add(told);
        owner.Received(told);
    }

    private sealed class Stretch(DirectLink link) : ISession, Harbour.net.ILink
    {
        public void Send(Packet packet, byte[] frame) => link.Bring(this, packet, frame);
        public void Send(byte[] frame) => link.BringBack(frame);

        public void Close()
        {
            if (link.up == this) link.Close();
        }
    }
}
