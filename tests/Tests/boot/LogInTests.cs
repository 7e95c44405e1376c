using Client.boot;
using Client.boot.loading;
using Client.net;
using Client.state.events;
using Harbour.net;
using Protocol;
using Tests.harbour;

namespace Tests.boot;

/// <summary>From a chosen captain to the game, out again and in again.</summary>
public sealed class LogInTests : StartTest
{
    private readonly List<string> ends = [];

    public LogInTests()
    {
        Main.Start();
        Until("the start is over", static () => Proxies.scene.currScene == SceneName.Signin);
    }

    [Fact]
    public void A_captain_comes_in_at_the_quay()
    {
        LogIn(Captain("安妮"));
        Until("the captain is in", () => ends.Count > 0);
        Assert.Equal([LoadingEvent.LOGIN_DONE], ends);
        Assert.Null(MainLoading.instance);
        Assert.Equal(("安妮", 1, true, 1), (Proxies.player.vo.name, Proxies.player.vo.zone!.sceneid, Proxies.isLogin, Logged("ResultPlayGame")));
        Assert.Equal(Time.GetUtcNow().Date, Proxies.date.GetServerNow().Date);

        Proxies.scene.GoScene();
        Assert.Equal(SceneName.City, Proxies.scene.currScene);
    }

    [Fact]
    public void After_a_log_out_the_next_captain_finds_nothing_of_the_last_one()
    {
        var (ann, bob) = (Captain("安妮"), Captain("小鲍"));
        LogIn(ann);
        Until("Ann is in", () => ends.Count == 1);
        Proxies.save.musicVolume = 12;
        Play(.2);
        Proxies.player.Logout();
        Assert.Null(Model.conn.GetSocket());

        LogIn(bob);
        Until("Bob is in", () => ends.Count == 2);
        Assert.Equal(("小鲍", 50), (Proxies.player.vo.name, Proxies.save.musicVolume));

        var told = 0;
        Proxies.player.AddEventListener(PlayerEvent.HINT_UPDATE, _ => told++);
        Model.conn.DispatchEvent(new RecvEvent(CMD.HintUpdate, new down.HintUpdate { invite = true }, 0, 0));
        Assert.Equal(1, told);

        Proxies.player.Logout();
        LogIn(ann);
        Until("Ann is back", () => ends.Count == 3);
        Assert.Equal(("安妮", 12), (Proxies.player.vo.name, Proxies.save.musicVolume));
    }

    [Fact]
    public void A_refused_captain_goes_back_to_the_sign_in_and_reads_why()
    {
        Harbour.Get<Faults>().Next(CMD.PlayGame, Faults.Kind.Refused, 4);
        LogIn(Captain("安妮"));
        Until("it ends", () => ends.Count > 0);
        Assert.Equal([LoadingEvent.LOGIN_FAILED], ends);
        Assert.Contains(Errors.ReadError(4), Shown);
        Assert.False(MainLoading.instance!.isVisible);
        Assert.Null(Model.conn.GetSocket());
    }

    [Theory]
    [InlineData(CMD.NewbieActUI)]
    [InlineData(CMD.TimedActUI)]
    public void Without_the_list_of_activities_the_game_goes_on(string list)
    {
        Harbour.Get<Faults>().Next(list, Faults.Kind.Refused, 133);
        LogIn(Captain("安妮"));
        Until("the captain is in", () => ends.Contains(LoadingEvent.LOGIN_DONE));
    }

    [Fact]
    public void A_connection_that_breaks_on_the_way_comes_up_again()
    {
        Harbour.Get<Faults>().Next(CMD.PlayGame, Faults.Kind.ClosedSocket);
        LogIn(Captain("安妮"));
        Until("the captain is in", () => ends.Contains(LoadingEvent.LOGIN_DONE));
    }

    private sealed record Sailor(string Username, string RoleId);

    /// <summary>A new account with a captain of this name.</summary>
    private Sailor Captain(string name) => Task.Run(async () =>
    {
        using var player = new TestPlayer(Settings.Current.WebHost, Time);
        await player.BecomeGuest("1");
        Assert.Equal(0, await player.Create((await player.Realms())[0], name));
        return new Sailor(player.Username, player.RoleId);
    }).GetAwaiter().GetResult();

    /// <summary>What the sign-in scene does once server and role are known.</summary>
    private void LogIn(Sailor sailor)
    {
        var (conf, server) = (Proxies.conf, Proxies.conf.versionData.datas.Find(static it => it.serverid == "1")!);
        (conf.serverHost, conf.serverPort, conf.serverid, conf.username, conf.roleid) = (server.http, server.port, server.serverid, sailor.Username, sailor.RoleId);
        var screen = MainLoading.Init();
        screen.AddEventListener(LoadingEvent.LOGIN_DONE, e => ends.Add(e.type));
        screen.AddEventListener(LoadingEvent.LOGIN_FAILED, e => ends.Add(e.type));
        screen.ShowLogin();
    }
}
