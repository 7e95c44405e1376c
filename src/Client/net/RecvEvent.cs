namespace Client.net;

/// <summary>A message from the server. Its type is the command's name.</summary>
public class RecvEvent(string cmd, object param, ushort status, ushort cid) : Event(cmd)
{
    public RecvEvent(ServerFrame frame) : this(frame.Cmd, frame.Record, frame.Status, frame.Cid) => size = frame.Size;

    public string cmd = cmd;

    /// <summary>The command's record of messages.down; empty when the server refuses.</summary>
    public object param = param;

    /// <summary>0, or why the server refuses (Errors has the texts).</summary>
    public ushort status = status;

    /// <summary>The request that this answers; 0: nobody asked.</summary>
    public ushort cid = cid;

    /// <summary>See <see cref="ServerFrame.Size"/>.</summary>
    public readonly int size;
}
