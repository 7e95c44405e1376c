using System.Net;
using System.Net.Sockets;

namespace Gallery;

public static class Loopback
{
    /// <summary>A port on which nobody listens at this moment.</summary>
    public static int FreePort()
    {
        using var any = new TcpListener(IPAddress.Loopback, 0);
        any.Start();
        return ((IPEndPoint)any.LocalEndpoint).Port;
    }
}
