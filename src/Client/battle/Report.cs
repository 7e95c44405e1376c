namespace Client.battle;

/// <summary>
/// Tells the server that a stage of the battle is over, again and again until it moves on. Nothing else would let the player out
/// of the battle if the word got lost.
/// </summary>
internal sealed class Report
{
    private const int Patience = 5000;

    private XTimer? timer;
    private (string Cmd, object Record) open;

    public void Send(string cmd, object record)
    {
        open = (cmd, record);
        Repeat();
        (timer ??= new XTimer(Core.mono, Patience, Repeat)).Start();
    }

    public void Answered(string cmd)
    {
        if (open.Cmd == cmd) Drop();
    }

    public void Drop() => timer?.Stop();

    private void Repeat() => Model.conn.Send(open.Cmd, open.Record);
}
