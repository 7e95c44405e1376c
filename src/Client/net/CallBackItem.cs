namespace Client.net;

/// <summary>A request whose answer is still to come.</summary>
/// <param name="isReport">It tells what has happened already, and asks for nothing.</param>
/// <param name="patience">In seconds.</param>
internal sealed class CallBackItem(Packet packet, Action<RecvEvent> action, bool isReport, int patience)
{
    public readonly Packet packet = packet;
    public readonly bool isReport = isReport;

    // On the clock that never goes back.
    private readonly long patienceEnds = XTimer.GetTimer() + patience * 1000L;
    private long expires = XTimer.GetTimer() + patience * 1000L;

    /// <summary>The player has gone on. If the server has done it all the same, the answer still counts.</summary>
    public bool isGivenUp;

    /// <summary>Somebody has ordered this, and wants to know what becomes of it.</summary>
    public bool IsAwaited => !isReport && !isGivenUp;

    public bool IsLate => XTimer.GetTimer() >= patienceEnds;
    public bool IsExpired => XTimer.GetTimer() >= expires;

    public void ExpireIn(int seconds) => expires = XTimer.GetTimer() + seconds * 1000L;

    public void Invoke(RecvEvent answer) => action(answer);
}
