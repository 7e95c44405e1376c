using Client.boot;
using Client.boot.loading;
using Client.framework;
using Client.framework.alerts;
using Client.framework.gui;
using Client.net;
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
        Assert.Equal((1, 7), (Logged(URLData.Report + " ("), Logged("打点--------------------------8")));   // from the fifth time on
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

    [Fact]
    public void The_newcomers_activities_may_come_when_the_game_has_begun()
    {
        Frame();
        server.With(new down.TimedActUI());
        server.Push(new down.PlayGame { zone = new down.Zone() });
        Play(1);
        Assert.Null(MainLoading.instance);
        server.Answer(new down.NewbieActUI());
        Frame();
        Assert.NotNull(Proxies.act.newbieActData);
    }

    [Fact]
    public void Lost_lists_of_activities_hold_the_log_in_up_for_a_short_while_only()
    {
        Frame();
        server.Push(new down.PlayGame { zone = new down.Zone() });
        Play(10);
        Assert.Null(MainLoading.instance);
        Assert.False(Core.IsWaiting());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void From_the_fifth_attempt_the_player_may_go_back_unless_the_snapshot_still_comes(bool comes)
    {
        var failed = false;
        MainLoading.instance!.AddEventListener(LoadingEvent.LOGIN_FAILED, _ => failed = true);
        Play(7);
        Assert.Null(Panel.Front);
        Play(2);
        var offer = Assert.IsType<AlertConfirm>(Panel.Front);
        if (comes) server.Push(new down.PlayGame { zone = new down.Zone() });
        else Tap(offer.Find("okBtn"));
        Play(3);
        Assert.Equal((!comes, comes, null), (failed, Model.conn.GetSocket() is not null, Panel.Front));
        Assert.Equal(5, Asked(CMD.PlayGame));
    }

    [Theory]
    [InlineData(true, int.MinValue)]
    [InlineData(false, 0)]
    public void A_snapshot_that_can_t_be_taken_in_leads_back_with_a_word(bool hasPlace, int timezone)
    {
        var failed = false;
        MainLoading.instance!.AddEventListener(LoadingEvent.LOGIN_FAILED, _ => failed = true);
        Frame();
        server.Push(new down.PlayGame { zone = hasPlace ? new down.Zone() : null, serverTimezone = timezone });
        Play(1);
        Assert.Equal((true, false, null), (failed, Core.IsWaiting(), Model.conn.GetSocket()));
        Assert.Equal(1, Logged("The snapshot can't be taken in"));
    }

    private int Asked(string cmd) => server.Asked.Count(it => it.cmd == cmd);
    private int Logged(string text) { lock (log) return log.Count(line => line.StartsWith(text)); }
    private void Keep(LogLine line) { lock (log) log.Add(line.Text); }
}
