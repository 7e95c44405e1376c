namespace Protocol;

/// <summary>One message of the client on its way to the server.</summary>
public sealed class Packet
{
    public enum Mode { INFO = 0, FETCH = 1 }

    public required string cmd;
    public required object msg;
    public required string roleid;
    public Mode mode;
    public ushort cid;    // 0: nobody waits for an answer
    public ushort pid;    // given when the packet is really sent
}

/// <summary>What a server frame holds.</summary>
public sealed record ServerFrame(string Cmd, object Record, ushort Status, ushort Cid)
{
    /// <summary>Bytes that it takes in memory, about. 0: it hasn't come over the wire.</summary>
    public int Size { get; init; }
}

/// <summary>What a client frame holds. The command's name and record come later: both may be wrong.</summary>
public readonly record struct ClientFrame(string RoleId, int Command, ushort Cid, ushort Pid, ReadOnlyMemory<byte> Body);
