using Client.boot;
using Client.boot.loading;
using Engine.device;
using Gallery.framework;
using Protocol;
using Tests.framework;

namespace Tests.boot;

/// <summary>The log-in against a server that says only what the test wants.</summary>
public sealed class HandshakeTests : ClientTest
{
    private readonly Answers server;
    private readonly List<string> log = [];

    public HandshakeTests()
    {
        EngineLog.Received += Keep;
        Settings.Current = new Settings();
        Settings.Current.UseOne("http://127.0.0.1:9");   // nobody is there
        ClientPage.Begin(Time);
        server = Answers.Connect();
        Proxies.conf.serverHost = "sea.example";
        MainLoading.Init().ShowLogin();
    }

    public override void Dispose()
    {
        EngineLog.Received -= Keep;
        Settings.Current = new Settings();
        base.Dispose();
    }

    [Fact]
    public void A_silent_server_is_asked_every_two_seconds_and_reported_once()
    {
        Frame();
        Assert.Equal("正在获取角色数据", Reads("MainLoading/txt"));
        Play(2);
        Assert.Equal("重新获取角色数据", Reads("MainLoading/txt"));
        Play(19);
        Assert.Equal(11, Asked(CMD.PlayGame));
        Assert.Equal((1, 1), (Logged(URLData.Report + " ("), Logged("打点--------------------------8")));
    }

    [Fact]
    public void The_first_snapshot_counts_and_fills_the_managers_before_anything_else_is_asked()
    {
        Frame();
        server.With(new down.NewbieActUI());
        server.Push(new down.PlayGame { name = "安妮", zone = new down.Zone() });
        server.Push(new down.PlayGame { name = "小鲍", zone = new down.Zone() });
        Play(5);
        Assert.Equal("安妮", Proxies.player.vo.name);
        Assert.Equal([CMD.NewbieActUI, CMD.TimedActUI], server.Asked.Select(static it => it.cmd).Where(static it => it.EndsWith("ActUI")));
        Assert.Equal(1, Asked(CMD.PlayGame));
        Assert.True(MainLoading.instance!.isVisible);

        server.Answer(new down.TimedActUI());
        Frame();
        Assert.Null(MainLoading.instance);
    }

    private int Asked(string cmd) => server.Asked.Count(it => it.cmd == cmd);
    private int Logged(string text) { lock (log) return log.Count(line => line.StartsWith(text)); }
    private void Keep(LogLine line) { lock (log) log.Add(line.Text); }
}
