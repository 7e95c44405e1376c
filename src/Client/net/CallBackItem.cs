namespace Client.net;

/// <summary>A request whose answer is still to come.</summary>
internal sealed class CallBackItem(string cmd, ushort cid, Action<RecvEvent> action)
{
    public readonly string cmd = cmd;
    public readonly ushort cid = cid;

    /// <summary>On the clock that never goes back.</summary>
    public readonly long time = XTimer.GetTimer();

    public void Invoke(RecvEvent answer) => action(answer);
}
