namespace Harbour.net;

/// <summary>The way back to one client: a socket, or a list in a test.</summary>
public interface ILink
{
    /// <summary>The realm at whose port the client has called. Null: the port serves all of them.</summary>
    string? Realm => null;

    /// <summary>A client in the Caribbean has a second link, to that region's port.</summary>
    bool IsCaribbean => false;

    /// <summary>What the program at the other end calls itself. All that say nothing count as one.</summary>
    string Program => "";

    /// <summary>It says that it has lost an earlier link, and goes on with what it knew.</summary>
    bool IsBack => false;

    /// <summary>The later a link was opened, the higher.</summary>
    int Number => 0;

    void Send(byte[] frame);
    void Close();

    /// <summary>For good: another program plays the captain.</summary>
    void ShowOut() => Close();
}
