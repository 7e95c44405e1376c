namespace Client.net;

/// <summary>A request whose answer is still to come.</summary>
/// <param name="isReport">It tells what has happened already, and asks for nothing.</param>
/// <param name="patience">In seconds.</param>
internal sealed class CallBackItem(Packet packet, Action<RecvEvent> action, bool isReport, int patience)
{
    public readonly Packet packet = packet;
    public readonly bool isReport = isReport;

    /// <summary>On the clock that never goes back.</summary>
    private long expires = XTimer.GetTimer() + patience * 1000L;

    public bool IsExpired => XTimer.GetTimer() >= expires;

    public void ExpireWithin(int seconds) => expires = Math.Min(expires, XTimer.GetTimer() + seconds * 1000L);

    public void Invoke(RecvEvent answer) => action(answer);
}
