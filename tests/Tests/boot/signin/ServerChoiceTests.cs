using Client.boot;
using Client.boot.saves;
using Client.boot.signin;
using Client.framework;
using Engine.device;
using Harbour;
using Harbour.boot;
using Harbour.net;
using Harbour.saves;
using Harbour.state;
using protobufdata;

namespace Tests.boot.signin;

/// <summary>Which server a player is led to.</summary>
public sealed class ServerChoiceTests : SigninTest
{
    private const string Probe = "/server_http/checkAccount";

    private string uid = "";

    /// <summary>An account with captains on the first two servers, which last played on the second.</summary>
    private void Sailor()
    {
        uid = Harbour.Get<Accounts>().Register(Name, Password)!;
        foreach (var realm in Harbour.Get<Realms>().All.Take(2))
        {
            Harbour.Get<Roles>().Create(uid, realm, new RoleWish("安妮" + realm.Id, 1, 2), out var roleid);
            Time.Advance(TimeSpan.FromMinutes(1));
            Harbour.Get<Turns>().Take(() => Harbour.Get<Saves>().Open<LogBook>(roleid).lastPlayed = Time.GetUtcNow().ToUnixTimeSeconds());
        }
    }

    [Fact]
    public void Who_starts_before_the_servers_have_answered_comes_to_their_captain()
    {
        Sailor();
        Start();
        Type("login/aTxt", Name);
        Type("login/pTxt", Password);
        At("login/btn1").Get<Engine.ui.Button>()!.Clicked!();
        Until("signed in", () => Read("statusTxt") == Name);
        At("btnStart").Get<Engine.ui.Button>()!.Clicked!();
        Until("a server has taken the account", static () => Proxies.conf.serverid.Length > 0);
        Assert.Equal("2", Proxies.conf.serverid);
    }

    [Fact]
    public void After_a_sign_out_the_list_marks_nobody_s_captains()
    {
        Sailor();
        Start();
        LogIn();
        Until("captains are found", static () => Proxies.servers.List()?.Exists(static it => it.hasRole) == true);
        Proxies.plat.OnSignOut();
        Assert.Null(Proxies.servers.List());
    }

    [Fact]
    public void Late_answers_leave_the_player_s_own_choice_alone()
    {
        Sailor();
        Start();
        Faults.Next(Probe, Faults.Kind.NoAnswer);
        LogIn();
        UntilIn(Name);
        Until("servers have answered", () => Read("serverTxt") != Client.framework.text.C.c("正在获取服务器..."), unanswered: 1);
        // The new server may stand there already, if another one is silent. Only a tap makes it the player's choice.
        do Tap("prevBtn");
        while (At("newTxt").Active is false);
        var picked = Read("serverTxt");
        Until("the last server is given up", static () => Proxies.servers.List()!.Exists(static it => !it.running), unanswered: 1);
        Assert.Equal(picked, Read("serverTxt"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_looked_through_the_servers_chose_none_for_the_next_account(bool signsInFirst)
    {
        Sailor();
        Start();
        if (signsInFirst)
        {
            Register("somebody_else");
            UntilIn("somebody_else");
        }
        else Tap("login/bg/closeBtn");
        for (var taps = 0; taps < 3; taps++) Tap("nextBtn");
        if (signsInFirst) Proxies.plat.OnSignOut();
        Tap("btnStart");
        LogIn();
        BeginsOnceAllAnswered();
        Assert.Equal("2", Proxies.conf.serverid);
    }

    [Fact]
    public void A_new_account_begins_where_the_player_went_before_signing_in()
    {
        Start();
        Tap("login/bg/closeBtn");
        Tap("nextBtn");
        Tap("btnStart");
        Register();
        BeginsOnceAllAnswered();
        Assert.Equal("2", Proxies.conf.serverid);
    }

    private void BeginsOnceAllAnswered()
    {
        UntilIn(Name);
        Until("all have answered", static () => Proxies.servers.List()!.TrueForAll(static it => it.isDone));
        Tap("btnStart");
        Until("a server has taken the account", static () => Proxies.conf.serverid.Length > 0);
    }

    [Fact]
    public void A_late_answer_doesn_t_part_an_account_from_the_server_that_took_it()
    {
        Start();
        Register();
        UntilIn(Name);
        Until("all have answered", static () => Proxies.servers.List()!.TrueForAll(static it => it.isDone));
        Faults.Next("/login", Faults.Kind.Slow);
        Tap("btnStart");
        Proxies.servers.List()![2].ts = 99;
        Proxies.servers.DispatchEvent(Client.framework.events.Event.COMPLETE);
        Until("the captain can be made", () => View("RoleCreate") is not null);
        var server = Proxies.servers.GetServerItem(Proxies.conf.serverid)!;
        Assert.Equal((server.port, $"http://{server.http}:{server.port}"), (Proxies.conf.serverPort, Proxies.conf.httpHost));
    }

    [Fact]
    public void A_server_that_didn_t_answer_is_asked_again_at_the_next_start()
    {
        Sailor();
        for (var i = 0; i < 2; i++)
        {
            Start();
            if (i == 0)
            {
                Faults.Next(Probe, Faults.Kind.Html);
                LogIn();
            }
            UntilIn(Name);
            var known = Proxies.servers;
            Until("all have answered", () => known.List()!.TrueForAll(it => it.isDone || !it.running || i == 1 && it.status != ServerUserChecker.Unknown));
            Assert.Equal(i == 0 ? 1 : 0, known.List()!.Count(it => it.status == ServerUserChecker.Failed));
            known.Save();
        }
        Assert.Equal(2, Proxies.servers.List()!.Count(static it => it.hasRole));
    }

    [Theory, InlineData(URLData.role), InlineData(URLData.roleNew + ".copy")]
    public void An_account_of_an_older_client_is_taken_over(string file)
    {
        Sailor();
        var account = new RegVo { username = uid, account = Name, accountPlat = Config.plat };
        XFile.SaveProtubfFile<object>(Path.Combine(Device.Current.DataFolder, file), file == URLData.role ? account : new RegList { dReg = account, roleList = { account } });
        Start();
        Assert.Equal(Name, Read("statusTxt"));
        var saved = AccountsFile.Read()!;
        Assert.Equal((uid, uid), (saved.dReg!.username, Assert.Single(saved.roleList).username));
        Assert.True(File.Exists(Path.Combine(Device.Current.DataFolder, file)));

        Tap("btnStart");
        Until("a server has taken the account", static () => Proxies.conf.serverid.Length > 0);
        Settings.Current.UseOne($"http://localhost:{Harbour.Port}");   // the next operator is told nothing
        Start();
        Assert.True(Says("您尚未登陆"));
    }

    [Fact]
    public void An_own_account_may_be_called_guest()
    {
        Harbour.Get<Accounts>().Register("guest_of_honour", Password);
        Start();
        LogIn("guest_of_honour");
        UntilIn("guest_of_honour");
        Assert.Equal(Config.plat, AccountsFile.Read()!.dReg!.accountPlat);
    }

    [Fact]
    public void Only_one_request_at_a_time()
    {
        Start();
        Register();
        UntilIn(Name);
        Faults.Next("/login", Faults.Kind.Slow);
        var start = At("btnStart").Get<Engine.ui.Button>()!;
        start.Clicked!();
        start.Clicked!();
        Until("the captain can be made", () => View("RoleCreate") is not null);
        Play(2);
        Assert.Single(Client.framework.Core.uiCanvas.gameObject.Children, static it => it.Name.EndsWith("RoleCreate"));
    }

    [Theory]
    [InlineData("", 3)]
    [InlineData("abcd", 4)]
    public void Testers_find_their_servers_with_a_code_and_nobody_without_one(string code, int servers)
    {
        Settings.Current.TesterCode = code;
        Start();
        Proxies.conf.versionData.test = [new() { serverid = "9", servername = "试验港", http = "127.0.0.1", port = 1, test = 1 }];
        Tap("login/bg/closeBtn");
        Tap("serverBtn");
        Play(.5);
        var list = View("serverList")!;
        list.Find("inputEnter")!.Get<Engine.ui.TextField>()!.Value = code;
        for (var taps = 0; taps < 5; taps++)
            if (list.ActiveInTree) Tap(list.Find("btnEnter")!);
        Assert.Equal(servers, Proxies.conf.versionData.datas.Count);
    }

    [Fact]
    public void An_operator_s_game_servers_may_take_accounts_by_https()
    {
        Settings.Current.RegisterScheme = "https";
        Start();
        Register();
        UntilIn(Name);
        Tap("btnStart");
        UntilSaid("无法连接服务器");    // this harbour speaks http only
    }

    [Fact]
    public void However_many_servers_there_are_no_frame_asks_them_all()
    {
        Sailor();
        Start();
        for (var i = 0; i < 300; i++) Proxies.conf.versionData.datas.Add(new() { serverid = "far" + i, http = "127.0.0.1", port = 1 });
        LogIn();
        Until("the first are asked", static () => Proxies.servers.List() is not null);
        Assert.InRange(Proxies.servers.List()!.Count(static it => !it.isWaiting), 1, 100);
        At("btnStart").Get<Engine.ui.Button>()!.Clicked!();
        Until("a server has taken the account", static () => Proxies.conf.serverid.Length > 0);
        Assert.Equal(("2", 300), (Proxies.conf.serverid, Proxies.servers.List()!.Count(static it => it.status == ServerUserChecker.Failed)));
    }

    [Fact]
    public void Passwords_travel_in_the_open_on_this_machine_only()
    {
        Assert.Equal("http://127.0.0.1:7000/login", Address.Secret("http://127.0.0.1:7000/login"));
        Assert.Equal("https://operator.example/login", Address.Secret("http://operator.example/login"));
        Assert.Equal("https://operator.example:81/login", Address.Secret("http://operator.example:81/login"));
    }
}
