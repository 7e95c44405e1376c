using System.Net.WebSockets;
using System.Threading.Channels;

namespace Client.net;

/// <summary>One WebSocket from its opening to its end.</summary>
internal sealed class WebSocketSession(ILinkOwner owner) : ISession, IDisposable
{
    /// <summary>Every client of ours gives the same, whatever it runs on.</summary>
    private const string Origin = "app://dravenholt";

    private static readonly string program = Guid.NewGuid().ToString("N");

    /// <summary>After it the server is asked whether it is there, and after as much again it is given up.</summary>
    internal static TimeSpan Silence = TimeSpan.FromSeconds(20);

    private readonly ClientWebSocket socket = new();
    private readonly Channel<(Packet, byte[])> outgoing = Channel.CreateUnbounded<(Packet, byte[])>(new UnboundedChannelOptions { SingleReader = true });

    public string CloseReason => $"{socket.CloseStatus} {socket.CloseStatusDescription}".Trim();
    public bool IsTakenOver => (int?)socket.CloseStatus == Takeover.CloseStatus;

    public void Send(Packet packet, byte[] frame) => outgoing.Writer.TryWrite((packet, frame));

    public async Task Connect(Uri url, CancellationToken closing)
    {
        socket.Options.SetRequestHeader("Origin", Origin);
        socket.Options.SetRequestHeader(Takeover.Header, program);
        if (owner.HasHeard) socket.Options.SetRequestHeader(Takeover.BackHeader, "yes");
        socket.Options.Proxy = NoProxyAtHome.One;
        // A network that is gone says nothing. Without these, frames would vanish into it for a quarter of an hour.
        socket.Options.KeepAliveInterval = Silence;
        socket.Options.KeepAliveTimeout = Silence;
        using var patience = CancellationTokenSource.CreateLinkedTokenSource(closing);
        patience.CancelAfter(Silence);
        await socket.ConnectAsync(url, patience.Token);
    }

    /// <summary>Until either side closes or something fails. All that was sent is reported by then.</summary>
    public async Task Run(CancellationToken closing)
    {
        using var patience = new CancellationTokenSource();
        using var goodbye = closing.Register(() => outgoing.Writer.TryComplete());
        var sending = SendAll(patience.Token);
        var receiving = ReceiveAll(patience.Token);
        await Task.WhenAny(sending, receiving);

        outgoing.Writer.TryComplete();
        patience.CancelAfter(TimeSpan.FromSeconds(1));
        await Task.WhenAll(sending, receiving);
    }

    public void Dispose() => socket.Dispose();

    private async Task SendAll(CancellationToken patience)
    {
        await foreach (var (packet, frame) in outgoing.Reader.ReadAllAsync(patience))
        {
            await socket.SendAsync(frame, WebSocketMessageType.Binary, endOfMessage: true, patience);
            owner.Sent(packet);
        }
        await socket.CloseOutputAsync(WebSocketCloseStatus.NormalClosure, null, patience);
    }

    private async Task ReceiveAll(CancellationToken patience)
    {
        var frame = new MemoryStream();
        var part = new byte[16 * 1024];
        while (true)
        {
            var result = await socket.ReceiveAsync(part, patience);
            if (result.MessageType == WebSocketMessageType.Close) return;
            frame.Write(part, 0, result.Count);
            if (frame.Length > BinaryCodec.LargestFrame) throw new InvalidDataException("A frame without end");
            if (!result.EndOfMessage) continue;

            owner.Received(new RecvEvent(BinaryCodec.UnpackMsg(frame.GetBuffer().AsMemory(0, (int)frame.Length))));
            frame.SetLength(0);
        }
    }
}
