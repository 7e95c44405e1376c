namespace Client.net;

/// <summary>
/// The way to the game servers. Requests go to the connection in play; what the servers tell unasked is dispatched here,
/// under the command's name.
/// </summary>
public sealed class Connection(SceneObject core, Action fetchBegin, Action fetchDone) : EventDispatcher
{
    /// <summary>The server that the player signed in to.</summary>
    public const string main = "main";

    /// <summary>The Caribbean's, where that is another one.</summary>
    public const string carib = "carib";

    private readonly Dictionary<string, SocketService> socketList = new(5);

    /// <summary>What connections stand on. A test or a gallery page puts its own answers in the place of the WebSocket.</summary>
    public Func<string, ILinkOwner, ILink> OpenLink = (url, owner) => new WebSocketLink(url, owner);

    /// <summary>Puts the connection of that name in play. One that is open already keeps its address.</summary>
    public void AddSocket(string host, int port, string roleid, string type)
    {
        if (!socketList.TryGetValue(type, out var chosen))
        {
            Log.C("create socket:" + type);
            var url = UrlOf(host, port);
            socketList[type] = chosen = new SocketService(type, roleid, core, this, NoneWaits, owner => OpenLink(url, owner));
        }
        chosen.roleid = roleid;
        chosen.Play();

        foreach (var other in socketList.Values.Where(s => s != chosen).ToList())
        {
            other.Stop();
            if (other.name != carib) continue;
            socketList.Remove(other.name);
            other.Close();
        }
    }

    /// <summary>False: no server can have that address.</summary>
    public static bool IsAddress(string host, int port) => Uri.TryCreate(UrlOf(host, port), UriKind.Absolute, out _);

    private static string UrlOf(string host, int port) => $"{Settings.Current.SocketScheme}://{host}:{port}/server_ws/up";

    /// <summary>The connection in play. Null: there is none yet.</summary>
    public SocketService? GetSocket() => socketList.Values.FirstOrDefault(s => s.isPlay) ?? socketList.GetValueOrDefault(main);

    /// <summary>The step beneath <see cref="Asking"/>, which is how models ask. The handler gets refusals too.</summary>
    public void Fetch(string cmd, Action<RecvEvent> handler, object record, bool isReport = false)
    {
        if (GetSocket() is not { } socket) return;
        socket.Fetch(cmd, handler, record, isReport);
        fetchBegin();
    }

    /// <summary>Tells the server something that it doesn't answer.</summary>
    public void Send(string cmd, object record) => GetSocket()?.Send(cmd, record);

    public void ClearAll()
    {
        var all = socketList.Values.ToList();
        socketList.Clear();
        foreach (var socket in all) socket.Close();
        Log.C("Connection Clear All");
    }

    /// <summary>An answer is on its way.</summary>
    public bool IsWaiting => socketList.Values.Any(static s => s.IsWaiting);

    /// <summary>The cover ends when no open connection waits, not when the first one has all its answers.</summary>
    private void NoneWaits()
    {
        if (!IsWaiting) fetchDone();
    }
}
