using Harbour.net;
using Protocol;

namespace Tests.harbour;

/// <summary>A client without a socket: keeps what the harbour sends.</summary>
public sealed class TestLink : ILink
{
    public readonly List<ServerFrame> Frames = [];
    public string? Realm { get; init; }
    public bool IsCaribbean { get; init; }

    public void Send(byte[] frame) => Frames.Add(BinaryCodec.UnpackMsg(frame));
    public void Close() { }

    /// <summary>The frames since the last call, as "command status call-id".</summary>
    public string[] Take()
    {
        var lines = Frames.Select(f => $"{f.Cmd} {f.Status} {f.Cid}").ToArray();
        Frames.Clear();
        return lines;
    }
}
