namespace Client.net;

/// <summary>
/// What a SocketService stands on: a WebSocket, or a test's or a gallery page's own answers. Asked on the main thread only.
/// </summary>
public interface ILink
{
    /// <summary>Null: the link is down.</summary>
    ISession? Session { get; }

    /// <summary>Another program plays the captain now. The link stays down.</summary>
    bool IsTakenOver => false;

    /// <summary>Something waits to be sent, so a link that is down should come up.</summary>
    void Connect();

    void Close();
}

/// <summary>One stretch for which a link was up. What it hasn't reported as sent by its end goes out again on the next.</summary>
public interface ISession
{
    void Send(Packet packet, byte[] frame);
}

/// <summary>How a link reports back, from any thread.</summary>
public interface ILinkOwner
{
    void Received(RecvEvent message);
    void Sent(Packet packet);

    /// <summary>The server has told it something. If that link is gone, more may have gone down with it.</summary>
    bool HasHeard { get; }
}
