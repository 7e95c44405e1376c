namespace Client.net;

/// <summary>
/// Connects, sends and receives in a task of its own, and comes up again whenever it is down and something waits.
/// </summary>
public sealed class WebSocketLink : ILink
{
    private static readonly TimeSpan reconnectDelay = TimeSpan.FromSeconds(1);

    private readonly string url;
    private readonly ILinkOwner owner;
    private readonly SemaphoreSlim wanted = new(0, 1);
    private readonly CancellationTokenSource closing = new();
    private volatile WebSocketSession? session;

    public WebSocketLink(string url, ILinkOwner owner)
    {
        (this.url, this.owner) = (url, owner);
        _ = Task.Run(RunSocketThread);
    }

    public ISession? Session => session;
    public bool IsTakenOver { get; private set; }

    public void Connect()
    {
        if (session == null && wanted.CurrentCount == 0) wanted.Release();
    }

    public void Close() => closing.Cancel();

    private async Task RunSocketThread()
    {
        try
        {
            while (!IsTakenOver)
            {
                await wanted.WaitAsync(closing.Token);
                await Serve();
                await Task.Delay(reconnectDelay, closing.Token);
            }
        }
        catch (OperationCanceledException)
        {
            // Closed for good.
        }
    }

    private async Task Serve()
    {
        Log.C("开始链接" + url);
        using var attempt = new WebSocketSession(owner);
        try
        {
            await attempt.Connect(new Uri(url), closing.Token);
            Log.C("连接成功");
            wanted.Wait(0);    // it was asked for once more while it came up
            session = attempt;
            await attempt.Run(closing.Token);
        }
        catch (Exception e) when (!closing.IsCancellationRequested)
        {
            Log.C("socketError " + e.Message);
        }
        finally
        {
            IsTakenOver = attempt.IsTakenOver;
            session = null;
            Log.C("socket关闭 " + attempt.CloseReason);
        }
    }
}
