namespace Client.world.passage;

/// <summary>A one-way request that the player can't go on without. It is sent again and again until its owner has the answer.</summary>
public sealed class Insistence
{
    private const int Patience = 5000;   // milliseconds

    private readonly object request;
    private readonly XTimer timer;

    /// <param name="request">Its type names the command.</param>
    public Insistence(object request)
    {
        this.request = request;
        timer = new XTimer(Core.mono, Patience, Send);
    }

    public bool IsWaiting => timer.isRunning;

    public void Ask()
    {
        Send();
        Expect();
    }

    /// <summary>The answer should come unasked; it is asked for only if it doesn't.</summary>
    public void Expect() => timer.Start();

    /// <summary>False: nobody waited.</summary>
    public bool End()
    {
        var waited = IsWaiting;
        timer.Stop();
        return waited;
    }

    private void Send() => Model.conn.Send(request.GetType().Name, request);
}
