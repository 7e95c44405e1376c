namespace Client.caribbean.entry;

/// <summary>Changes over to the server of the other side of the ocean, once for each crossing.</summary>
/// <param name="entered">Called when the region's snapshot is there. Null: whoever waits looks at isDone.</param>
public sealed class CaribLoadingModel(Action? entered = null) : Model
{
    public bool isDoing { get; private set; }
    public bool isDone { get; private set; }

    /// <summary>Does nothing until the region's server expects the player.</summary>
    public void EnterCarib()
    {
        if (!isDoing && Proxies.carib.isServerOk) Connect();
    }

    /// <summary>Without waiting to be expected.</summary>
    public void Connect()
    {
        isDoing = true;
        AddCaribSocket();
        PlayYuanyang();
        Log.C("enterCarib");
    }

    public void PlayYuanyang() => conn.Ask<down.PlayYuanyang>(new up.PlayYuanyang(), snapshot =>
    {
        StopWaiting();
        Proxies.carib.PlayYY(snapshot);
        isDone = true;
        entered?.Invoke();
    });

    /// <summary>Requests that were never answered would keep the player from touching anything.</summary>
    public void StopWaiting() => conn.GetSocket()?.Forget(CMD.PlayYuanyang);

    public void EnterMain()
    {
        if (isDoing) return;
        AddMainSocket();
        Proxies.carib.Clear();
        isDoing = isDone = true;
    }

    private static void AddCaribSocket()
    {
        var player = Proxies.player.vo;
        var conf = Proxies.conf;
        if (player.caribHost != conf.serverHost || player.caribPort != conf.serverPort)
            conn.AddSocket(player.caribHost, player.caribPort, conf.roleid, Connection.carib);
    }

    private static void AddMainSocket() => conn.AddSocket(Proxies.conf.serverHost, Proxies.conf.serverPort, Proxies.conf.roleid, Connection.main);
}
