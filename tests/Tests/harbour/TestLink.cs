using Harbour.net;
using Protocol;

namespace Tests.harbour;

/// <summary>A client without a socket: keeps what the harbour sends.</summary>
public sealed class TestLink : ILink
{
    public readonly List<ServerFrame> Frames = [];
    private bool isClosed;

    public string Program { get; init; } = "";
    public bool IsBack { get; init; }
    public string? Realm { get; init; }
    public bool IsCaribbean { get; init; }
    public int Number { get; init; }

    /// <summary>For good.</summary>
    public bool IsShownOut { get; private set; }

    public void Close() => isClosed = true;
    public void ShowOut() => IsShownOut = isClosed = true;

    public void Send(byte[] frame)
    {
        if (!isClosed) Frames.Add(BinaryCodec.UnpackMsg(frame));
    }

    /// <summary>The frames since the last call, as "command status call-id".</summary>
    public string[] Take()
    {
        var lines = Frames.Select(f => $"{f.Cmd} {f.Status} {f.Cid}").ToArray();
        Frames.Clear();
        return lines;
    }
}
