using System.Net.WebSockets;
using Protocol;

namespace Tests.harbour;

/// <summary>A player at sea: one WebSocket, as plain as it can be.</summary>
public sealed class TestSocket : IDisposable
{
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(1);

    private readonly ClientWebSocket socket = new();
    private readonly string roleid;
    private ushort packets, calls;

    private TestSocket(string roleid) => this.roleid = roleid;

    public static async Task<TestSocket> Connect(string host, string roleid)
    {
        var player = new TestSocket(roleid);
        await player.socket.ConnectAsync(new Uri($"{host}/server_ws/up"), default);
        return player;
    }

    /// <summary>One-way.</summary>
    public Task Send(object record) => Send(record, 0);

    /// <summary>Asks, and gives the answer; what is pushed meanwhile is passed over.</summary>
    public async Task<ServerFrame> Ask(object record)
    {
        await Send(record, ++calls);
        while (true)
            if (await Next() is var frame && frame.Cid == calls) return frame;
    }

    /// <summary>Asks for the snapshot. It comes as a push.</summary>
    public async Task<down.PlayGame> Play()
    {
        await Send(new up.PlayGame());
        while (true)
            if (await Next() is { Cmd: CMD.PlayGame } frame) return (down.PlayGame)frame.Record;
    }

    public async Task<ServerFrame> Next()
    {
        using var patience = new CancellationTokenSource(Patience);
        using var message = new MemoryStream();
        var part = new byte[4096];
        while (true)
        {
            var result = await socket.ReceiveAsync(part, patience.Token);
            if (result.MessageType == WebSocketMessageType.Close) throw new WebSocketException("The harbour has closed the socket");
            message.Write(part, 0, result.Count);
            if (result.EndOfMessage) return BinaryCodec.UnpackMsg(message.ToArray());
        }
    }

    /// <summary>As a client that logs out: without a word of the game.</summary>
    public Task Leave() => socket.CloseAsync(WebSocketCloseStatus.NormalClosure, null, default);

    public void Dispose() => socket.Dispose();

    private Task Send(object record, ushort cid) => socket.SendAsync(
        BinaryCodec.PackMsg(new Packet { cmd = record.GetType().Name, msg = record, roleid = roleid, cid = cid, pid = ++packets }),
        WebSocketMessageType.Binary, endOfMessage: true, default);
}
