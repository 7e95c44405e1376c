using System.Net;
using System.Net.Sockets;

namespace Harbour.net;

/// <summary>
/// A port of this machine that is open before the harbour is. Who comes early waits at the door, instead of being turned away,
/// so the game may start beside its harbour.
/// </summary>
public sealed class Door : IDisposable
{
    private readonly Socket socket = new(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);

    /// <param name="port">0: any free one.</param>
    public Door(int port = 0)
    {
        socket.Bind(new IPEndPoint(IPAddress.Loopback, port));
        socket.Listen();
    }

    public int Port => ((IPEndPoint)socket.LocalEndPoint!).Port;
    public string Address => $"http://{IPAddress.Loopback}:{Port}";

    /// <summary>The harbour takes it over with all who wait.</summary>
    internal Socket Open() => socket;

    public void Dispose() => socket.Dispose();
}
