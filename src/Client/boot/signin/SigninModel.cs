using Client.boot.version;
using Engine.device;

namespace Client.boot.signin;

/// <summary>
/// What the sign-in screen does: it remembers who played here, signs accounts in, chooses the game server, and registers the
/// account there. One thing at a time: while an answer is awaited, nothing else begins. How accounts are made and found is in
/// SigninModel.Accounts.cs.
/// </summary>
public sealed partial class SigninModel
{
    /// <summary>Seconds that a start waits to learn where the player was last.</summary>
    private const float Patience = 5;

    private readonly string roleOldPath = Path.Combine(Device.Current.DataFolder, URLData.role);

    private readonly Action<bool> showRegFunc;
    private readonly Action showServer;
    private readonly Action<string> serverAlert;
    private Action? doneFunc;      // null: a game server has taken the account, and this model's part is over

    private Action? drop;          // null: no answer is awaited
    private (string Account, ServerItem Server)? pick;   // the player's own choice, and for whom; "": before anybody signed in. Null: none
    private bool startsWhenKnown;  // the player was faster than the servers

    private RegList list = new();

    /// <summary>The account in use. Null: nobody is signed in.</summary>
    public RegVo? reg;

    /// <summary>Null: no server is chosen.</summary>
    public ServerItem? serverItem { get; private set; }

    /// <summary>What the game server said when it took the account.</summary>
    public RegDown result { get; private set; } = new();

    /// <summary>Where the refusals of own accounts are read: at the log-in, and at the registration.</summary>
    public Action<int, string?>? alertFunc, alertRegFunc;

    public SigninModel(Action<bool> showReg, Action showServer, Action done, Action<string> serverAlert)
    {
        showRegFunc = showReg;
        this.showServer = showServer;
        doneFunc = done;
        this.serverAlert = serverAlert;
        Proxies.servers.Init();
        Proxies.servers.AddEventListener(Event.COMPLETE, ServerCheckDone);
    }

    /// <summary>The screen has gone, and with it whoever waited for an answer.</summary>
    public void End()
    {
        Proxies.servers.RemoveEventListener(Event.COMPLETE, ServerCheckDone);
        if (drop is null && !startsWhenKnown) return;
        startsWhenKnown = false;
        drop?.Invoke();
        Settle();
    }

    /// <summary>The player's own choice; for this account no late answer of a server makes another one any more.</summary>
    public void PickServer(ServerItem server)
    {
        pick = (reg?.username ?? "", server);
        SetServer(server);
    }

    private bool isPicked => pick?.Account == (reg?.username ?? "");

    public void SetServer(ServerItem? server)
    {
        serverItem = server;
        showServer();
        if (server is null) return;
        (Proxies.conf.serverHost, Proxies.conf.serverPort) = (server.http, server.port);
        Proxies.conf.httpHost = $"{Settings.Current.RegisterScheme}://{server.http}:{server.port}";
    }

    /// <summary>Where the account played last, or else where the player went before signing in, or the first of the list that isn't known to be silent.</summary>
    public void ServerCheckDone(Event e)
    {
        // Nobody is signed in any more, or the player has chosen.
        if (isPicked || Proxies.servers.List() is null)
        {
            showServer();
            return;
        }
        SetServer(Proxies.servers.List()?.MaxBy(it => (it.running, it.ts, it.hasRole, pick is ("", var before) && it.server == before))?.server);
        Log.C("ServerCheckDone");
        if (!IsAsking) StartNow();
    }

    private void StartNow()
    {
        if (!startsWhenKnown) return;
        startsWhenKnown = false;
        Settle();
        Reg(isSettled: true);
    }

    private static bool IsAsking => Proxies.servers.List()?.Exists(static it => it.isAsking || it.isWaiting) == true;

    /// <summary>Into the game: the chosen server takes the account, and says whether it has a captain there.</summary>
    public void Reg() => Reg(isPicked);

    private void Reg(bool isSettled)
    {
        if (!isSettled && IsAsking && drop is null)
        {
            // Where the player was last turns out in a moment.
            startsWhenKnown = true;
            Cover();
            Core.delay.SetTimeOut(StartNow, Patience);
        }
        else if (serverItem is not { } server) Alert.ShowNotice(C.c("请选择服务器"));
        else if (reg is { } account && doneFunc is not null && drop is null)
        {
            Log.C("www reg");
            var url = Address.Of(URLData.Reg, Proxies.conf.httpHost, server.plat, account.username, server.serverid,
                account.accountPlat == PlatPlugins.GUEST_SIGN ? "1" : "0", Proxies.plugin.GetChannel(), Proxies.plugin.IMEI(),
                Proxies.conf.plat.regkey, account.accountInfo, Proxies.plugin.AdsInfo(), Proxies.plugin.DeviceInfo());
            Ask<RegDown>(end => new(BinaryCodec.ProcessUrl(url, account.username), end), answer => RegDone(answer, account, server), Reg);
            Proxies.point.Record(PointProxy.Register);
        }
    }

    private void RegDone(RegDown answer, RegVo account, ServerItem server)
    {
        Log.C("www regdone");
        if (answer.status == UnknownAccount && Settings.Current.HasOwnHarbour)
        {
            // An operator's server may only have lost its way for a moment. This harbour has nobody else to ask.
            Alert.Show(C.c("港湾里找不到这个帐号：存档已丢失，而且没有备份。\n要重新开始吗？"), () => BeginAnew(account), titleLabel: C.c("存档已丢失"), okLabel: C.c("重新开始"));
            return;
        }
        if (answer.status != 0)
        {
            Alert.Show(Errors.ReadError(answer.status, Errors.REG_ERRORS));
            return;
        }
        AccountsFile.Claim(list);
        // A late probe may have led the screen elsewhere since.
        SetServer(server);
        result = answer;
        var conf = Proxies.conf;
        conf.accountPlat = account.accountPlat;
        conf.account = account.account;
        conf.username = account.username;
        conf.serverPlat = server.plat;
        conf.serverid = server.serverid;
        conf.servername = server.servername;
        if (answer.role_name.Length > 0) (conf.roleid, conf.hashcode) = (answer.roleid, answer.hashcode);

        Proxies.servers.RemoveEventListener(Event.COMPLETE, ServerCheckDone);
        var done = doneFunc;
        doneFunc = null;
        done?.Invoke();
    }

    /// <summary>The screen is covered until the answer comes. Without one the player may try again.</summary>
    private void Ask<T>(Func<Action<T?>, Question<T>> begin, Action<T> answered, Action again) where T : class
    {
        // Touches are off while it waits, but keys and late channels still get here.
        if (drop is not null) return;
        Cover();
        Question<T>? question = null;
        question = begin(answer =>
        {
            Settle();
            if (answer is not null) answered(answer);
            else if (question!.isTooOften) Alert.Show(C.c("尝试次数太多，请稍后再试"));
            else Alert.Show(Outage.Text, again, okLabel: C.c("重连"));
        });
        drop = question.Drop;
    }

    private static void Cover()
    {
        Core.useWaiting = true;
        Core.FetchBegin();
    }

    private void Settle()
    {
        drop = null;
        Core.FetchDone();
        Core.useWaiting = false;
    }
}
