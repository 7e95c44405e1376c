using System.Net.WebSockets;
using System.Threading.Channels;

namespace Harbour.net;

/// <summary>One client's WebSocket. Sending never makes the game server wait.</summary>
/// <param name="realm">Null: it leads to the Caribbean's port, which serves all realms.</param>
internal sealed class SocketLink(WebSocket socket, string program, bool isBack, string? realm, GameServer server, Action<string> log) : ILink
{
    /// <summary>Requests are small. Whoever sends more than this isn't a client of ours.</summary>
    private const int LargestFrame = 64 * 1024;

    /// <summary>A client that lets this many bytes wait has stopped reading.</summary>
    private const int LongestQueue = 4 * 1024 * 1024;

    private static int opened;

    private readonly Channel<byte[]> outgoing = Channel.CreateUnbounded<byte[]>(new UnboundedChannelOptions { SingleReader = true });

    private int queued;
    private WebSocketCloseStatus goodbye = WebSocketCloseStatus.NormalClosure;

    public string Program => program;
    public bool IsBack => isBack;
    public int Number { get; } = Interlocked.Increment(ref opened);
    public string? Realm => realm;
    public bool IsCaribbean => realm == null;

    public void Send(byte[] frame)
    {
        if (Interlocked.Add(ref queued, frame.Length) <= LongestQueue) outgoing.Writer.TryWrite(frame);
        else if (outgoing.Writer.TryComplete())
        {
            log("A client doesn't read what it is sent");
            // Closing may go on with this link's own work at once, and the sender is in the middle of another turn.
            Task.Run(Close);
        }
    }

    public void Close() => socket.Abort();

    public void ShowOut()
    {
        goodbye = (WebSocketCloseStatus)Takeover.CloseStatus;
        outgoing.Writer.TryComplete();
    }

    public async Task Run(CancellationToken stop)
    {
        var sending = SendAll(stop);
        try
        {
            while (await Receive(stop) is { } frame) server.Receive(this, frame);
        }
        catch (Exception e) when (e is WebSocketException or OperationCanceledException)
        {
            log($"A client left without a word: {e.Message}");
        }
        finally
        {
            server.Left(this);
            outgoing.Writer.TryComplete();
            await sending;
        }
    }

    /// <summary>The next whole message; null: there are no more.</summary>
    private async Task<byte[]?> Receive(CancellationToken stop)
    {
        using var message = new MemoryStream();
        var part = new byte[4096];
        while (true)
        {
            var result = await socket.ReceiveAsync(part, stop);
            if (result.MessageType == WebSocketMessageType.Close) return null;
            message.Write(part, 0, result.Count);
            if (message.Length > LargestFrame)
            {
                log("A client sends frames without end");
                goodbye = WebSocketCloseStatus.MessageTooBig;
                return null;
            }
            if (result.EndOfMessage) return message.ToArray();
        }
    }

    private async Task SendAll(CancellationToken stop)
    {
        try
        {
            await foreach (var frame in outgoing.Reader.ReadAllAsync(stop))
            {
                await socket.SendAsync(frame, WebSocketMessageType.Binary, endOfMessage: true, stop);
                Interlocked.Add(ref queued, -frame.Length);
            }
            await socket.CloseOutputAsync(goodbye, null, stop);
        }
        catch (Exception e) when (e is WebSocketException or OperationCanceledException or ObjectDisposedException)
        {
            // The client is gone; Run hears of it too and says so.
        }
    }
}
