using Harbour.net;
using Protocol;

namespace Tests.harbour;

/// <summary>A client without a socket: keeps what the harbour sends.</summary>
public sealed class TestLink : ILink
{
    public readonly List<ServerFrame> Frames = [];
    public bool Closed { get; private set; }

    public void Send(ServerFrame frame) => Frames.Add(frame);
    public void Close() => Closed = true;

    /// <summary>The frames since the last call, as "command status call-id".</summary>
    public string[] Take()
    {
        var lines = Frames.Select(f => $"{f.Cmd} {f.Status} {f.Cid}").ToArray();
        Frames.Clear();
        return lines;
    }
}
