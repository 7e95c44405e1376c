using Client.boot.version;
using Engine.device;

namespace Client.boot.signin;

/// <summary>
/// Where the player's captains are: every server is asked once for each account, and what it said is kept in a small file, so
/// that the next start knows at once. COMPLETE comes with each answer as soon as all servers are on the list.
/// </summary>
public sealed class ServersProxy : Model
{
    /// <summary>So many are asked in one frame. An operator with thousands of servers would else hold up the screen.</summary>
    private const int AtOnce = 20;

    private readonly Queue<ServerUserChecker> toAsk = [];
    private Dictionary<string, List<ServerUserChecker>> dict = [];
    private string userId = "";
    private string? serverPath;   // null: not read yet, so nothing is written over it

    /// <summary>Whose captains are looked for. Null: nobody is signed in.</summary>
    public RegVo? currReg;

    private static string Plat => Proxies.conf.plat.name;
    private static List<ServerItem> Servers => Proxies.conf.versionData.datas;

    /// <summary>Each time that the sign-in screen comes up.</summary>
    public void Init()
    {
        serverPath = Path.Combine(Device.Current.DataFolder, URLData.server);
        dict = [];
        toAsk.Clear();
        var servers = Servers.ToLookup(static it => it.serverid);
        foreach (var account in (XFile.GetProtubfFile<ServerCheckerDataVo>(serverPath) ?? new()).userList)
        {
            var known = account.serverList.Select((vo, idx) => Known(account.user, idx, vo, servers[vo.serverid].FirstOrDefault()));
            dict[account.user] = [.. known.OfType<ServerUserChecker>()];
        }
    }

    /// <summary>Null: it tells nothing of today's servers. A failure is none either, or the captain there would stay hidden for ever.</summary>
    private ServerUserChecker? Known(string user, int idx, ServerCheckerVo vo, ServerItem? server) =>
        vo.plat == Plat && vo.status != ServerUserChecker.Failed && server is not null
            ? new ServerUserChecker(idx, user, server, Plat) { status = vo.status, ts = vo.ts }
            : null;

    public void CheckUser(RegVo? reg)
    {
        if (reg is null) return;
        (userId, currReg) = (reg.username, reg);
        if (!dict.TryGetValue(userId, out var known)) dict[userId] = known = [];

        known.RemoveAll(static it => !it.running || it.isWaiting);
        toAsk.Clear();
        var asked = List()!.Select(static it => it.server.serverid).ToHashSet();
        var fresh = Servers.Index().Where(it => !asked.Contains(it.Item.serverid))
            .Select(it => new ServerUserChecker(it.Index, userId, it.Item, Plat)).ToArray();
        // All are on the list before the first can answer.
        known.AddRange(fresh);
        if (fresh.Length == 0) DispatchEvent(Event.COMPLETE);
        foreach (var checker in fresh) toAsk.Enqueue(checker);
        Core.mono.AddEventListener(MonoEvent.UPDATE, AskSome);
        AskSome(null);
    }

    private void AskSome(Event? _)
    {
        for (var i = 0; i < AtOnce && toAsk.TryDequeue(out var checker); i++) checker.Begin(ItemCheckDone);
        if (toAsk.Count == 0) Core.mono.RemoveEventListener(MonoEvent.UPDATE, AskSome);
    }

    /// <summary>The account has signed out: its captains mark the list no more.</summary>
    public void SignOut() => (userId, currReg) = ("", null);

    public void ItemCheckDone(ServerUserChecker checker)
    {
        if (!dict.TryGetValue(checker.userId, out var known) || !known.Contains(checker) || known.Count < Servers.Count) return;
        if (!IsInOrder(known)) dict[checker.userId] = [.. known.OrderBy(static it => it.idx)];
        DispatchEvent(Event.COMPLETE);
    }

    private static bool IsInOrder(List<ServerUserChecker> list)
    {
        for (var i = 1; i < list.Count; i++)
            if (list[i - 1].idx > list[i].idx) return false;
        return true;
    }

    /// <summary>Null: nobody is signed in.</summary>
    public List<ServerUserChecker>? List() =>
        userId.Length > 0 && dict.TryGetValue(userId, out var known) ? known.FindAll(static it => it.platname == Plat) : null;

    /// <summary>Null: nobody is signed in, or that server hasn't been asked about them.</summary>
    public ServerUserChecker? GetChecker(string serverid) => List()?.Find(it => it.server.serverid == serverid);

    /// <summary>Null: there is no such server any more.</summary>
    public ServerItem? GetServerItem(string serverid) => Servers.Find(it => it.serverid == serverid);

    /// <summary>The player is in the game: this is where the next start leads.</summary>
    public void Update()
    {
        if (GetServerItem(Proxies.conf.serverid) is { } server)
        {
            var user = Proxies.conf.username;
            if (!dict.TryGetValue(user, out var known)) dict[user] = known = [];
            var here = known.Find(it => it.server.serverid == server.serverid);
            // No server was ever asked for an account that a guest has just taken.
            if (here is null) known.Add(here = new ServerUserChecker(known.Count, user, server, Plat));
            here.status = 0;
            here.ts = Clock.UtcNow.ToUnixTimeSeconds();
            here.running = true;
        }
        Save();
    }

    public void Save()
    {
        var file = new ServerCheckerDataVo();
        foreach (var (user, known) in dict)
        {
            var list = new ServerCheckerList { user = user };
            list.serverList.AddRange(known.Where(static it => it.status is not (ServerUserChecker.Failed or ServerUserChecker.Unknown)).Select(static it =>
                new ServerCheckerVo { serverid = it.server.serverid, ts = it.ts, status = it.status, plat = it.platname }));
            file.userList.Add(list);
        }
        XFile.SaveProtubfFile(serverPath, file);
    }
}
