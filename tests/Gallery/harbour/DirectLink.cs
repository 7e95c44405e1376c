using System.Diagnostics;
using Client.net;
using Harbour.net;
using Protocol;

namespace Gallery.harbour;

/// <summary>
/// Client and harbour hand each other the very bytes that a socket would carry, at once. So an answer is there in the next frame,
/// however busy the machine is.
/// </summary>
internal sealed class DirectLink(GameServer server, ILinkOwner owner, Traffic traffic, bool toCaribbean) : Client.net.ILink
{
    private Stretch? up;    // null: down

    public ISession? Session => up;
    public bool IsTakenOver { get; private set; }

    public void Connect()
    {
        if (up is not null || traffic.IsOut || IsTakenOver) return;
        up = new Stretch(this, owner.HasHeard, toCaribbean);
        traffic.Links.Add(this);
    }

    public void Close()
    {
        if (up is not { } ended) return;
        up = null;
        traffic.Links.Remove(this);
        server.Left(ended);
    }

    private void Bring(Stretch over, Packet packet, byte[] frame)
    {
        if (over != up) return;
        traffic.Asked.Add(packet);
        owner.Sent(packet);
        traffic.Arriving?.Invoke(packet);
        var began = Stopwatch.GetTimestamp();
        server.Receive(over, frame);
        traffic.Serving += Stopwatch.GetElapsedTime(began);
    }

    private void BringBack(Stretch over, byte[] frame) => traffic.Carry(() =>
    {
        if (over != up) return;
        foreach (var arriving in traffic.Spoil?.Invoke(frame) ?? [frame])
        {
            var told = new RecvEvent(BinaryCodec.UnpackMsg(arriving));
            traffic.Told.Add(told);
            owner.Received(told);
        }
    });

    private sealed class Stretch(DirectLink link, bool isBack, bool toCaribbean) : ISession, Harbour.net.ILink
    {
        public string Program => "the game";
        public bool IsBack => isBack;
        public bool IsCaribbean => toCaribbean;

        public void Send(Packet packet, byte[] frame) => link.Bring(this, packet, frame);
        public void Send(byte[] frame) => link.BringBack(this, frame);

        public void Close()
        {
            if (link.up == this) link.Close();
        }

        public void ShowOut()
        {
            link.IsTakenOver = true;
            Close();
        }
    }
}
