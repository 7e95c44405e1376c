namespace Client.net;

/// <summary>A request whose answer is still to come.</summary>
/// <param name="isReport">It tells what has happened already, and asks for nothing.</param>
internal sealed class CallBackItem(Packet packet, Action<RecvEvent> action, bool isReport)
{
    public readonly Packet packet = packet;
    public readonly bool isReport = isReport;

    /// <summary>On the clock that never goes back.</summary>
    public readonly long time = XTimer.GetTimer();

    public void Invoke(RecvEvent answer) => action(answer);
}
