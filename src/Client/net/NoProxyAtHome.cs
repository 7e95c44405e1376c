using System.Net;

namespace Client.net;

/// <summary>
/// The system's proxy, but never on the way to this machine. .NET sends even that through a proxy named in http_proxy, where
/// the game's own harbour can't be found.
/// </summary>
public sealed class NoProxyAtHome(IWebProxy system) : IWebProxy
{
    public static readonly NoProxyAtHome One = new(HttpClient.DefaultProxy);

    public ICredentials? Credentials { get => system.Credentials; set => system.Credentials = value; }

    public Uri? GetProxy(Uri destination) => system.GetProxy(destination);

    public bool IsBypassed(Uri host) => host.IsLoopback || system.IsBypassed(host);
}
