namespace Client.net;

/// <summary>A connection has come up, for the first time or again.</summary>
public sealed class SocketEvent() : Event(CONNECTED)
{
    public const string CONNECTED = "connected";
}
