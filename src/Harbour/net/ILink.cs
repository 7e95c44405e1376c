namespace Harbour.net;

/// <summary>The way back to one client: a socket, or a list in a test.</summary>
public interface ILink
{
    /// <summary>The realm at whose port the client has called. Null: the port serves all of them.</summary>
    string? Realm => null;

    /// <summary>A client in the Caribbean has a second link, to that region's port.</summary>
    bool IsCaribbean => false;

    /// <summary>What the program at the other end calls itself. Empty: it doesn't say, and may be any.</summary>
    string Program => "";

    private static int opened;

    /// <summary>Of two links, the one opened later has the higher one.</summary>
    int Number => 0;

    static int NextNumber() => Interlocked.Increment(ref opened);

    void Send(byte[] frame);
    void Close();

    /// <summary>For good: another program plays the captain.</summary>
    void ShowOut() => Close();
}
