using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Text;
using Client.net;
using Protocol;
using Tests.framework;

namespace Tests.net;

public sealed class SilentServerTests : ClientTest
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(20);

    private sealed class Deaf : ILinkOwner
    {
        public void Received(RecvEvent message) { }
        public void Sent(Packet packet) { }
        public bool HasHeard => false;
    }

    public override void Dispose()
    {
        WebSocketSession.Silence = TimeSpan.FromSeconds(20);
        base.Dispose();
    }

    [Fact]
    public async Task A_server_that_is_gone_without_a_word_is_given_up()
    {
        WebSocketSession.Silence = TimeSpan.FromSeconds(1);
        using var server = new TcpListener(IPAddress.Loopback, 0);
        server.Start();
        var link = new WebSocketLink($"ws://{server.LocalEndpoint}/", new Deaf());
        link.Connect();
        using var unheard = await server.AcceptTcpClientAsync();
        link.Connect();
        using var guest = await server.AcceptTcpClientAsync().WaitAsync(Patience);
        await ShakeHands(guest.GetStream());

        await Until(() => link.Session != null);
        await Until(() => link.Session == null);
        link.Close();
    }

    private static async Task ShakeHands(Stream guest)
    {
        var hello = new byte[4096];
        var key = Encoding.ASCII.GetString(hello, 0, await guest.ReadAsync(hello)).Split("Sec-WebSocket-Key: ")[1].Split('\r')[0];
        var proof = Convert.ToBase64String(SHA1.HashData(Encoding.ASCII.GetBytes(key + "258EAFA5-E914-47DA-95CA-C5AB0DC85B11")));
        await guest.WriteAsync(Encoding.ASCII.GetBytes(
            $"HTTP/1.1 101 Switching Protocols\r\nUpgrade: websocket\r\nConnection: Upgrade\r\nSec-WebSocket-Accept: {proof}\r\n\r\n"));
    }

    private static async Task Until(Func<bool> done)
    {
        for (var patience = Stopwatch.StartNew(); !done(); await Task.Delay(1)) Assert.True(patience.Elapsed < Patience);
    }
}
