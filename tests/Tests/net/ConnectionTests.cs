using Client.framework;
using Client.framework.alerts;
using Client.framework.gui;
using Client.net;
using Protocol;
using Tests.framework;

namespace Tests.net;

/// <summary>The connection's own rules, on a link that the test holds in its hands.</summary>
public sealed class ConnectionTests : ClientTest
{
    private readonly Dictionary<string, TestLink> links = [];
    private readonly List<string> seen = [];
    private readonly Connection conn;

    public ConnectionTests()
    {
        conn = new Connection(Core.gameObject, () => seen.Add("wait"), () => seen.Add("go on"));
        conn.OpenLink = (url, owner) => links[new Uri(url).Host] = new TestLink(owner);
    }

    private TestLink Main => links["main.sea"];
    private TestLink Carib => links["carib.sea"];

    private void Open(string name) => conn.AddSocket(name + ".sea", 80, "captain", name);

    private void Ask(int id) => conn.Fetch(CMD.Look, answer => seen.Add($"{id}: {answer.status}"), new up.Look { id = id });

    private string Seen()
    {
        var line = string.Join(", ", seen);
        seen.Clear();
        return line;
    }

    [Fact]
    public void The_cover_goes_when_the_last_answer_closes_its_own_connection()
    {
        Open("main");
        Main.Up();
        conn.Fetch(CMD.Look, _ => conn.ClearAll(), new up.Look());
        Frame();
        Main.Say(new down.Look(), cid: Main.Taken.Single(static it => it.Packet.cmd == CMD.Look).Packet.cid);
        Frame();
        Assert.Equal("wait, go on", Seen());
    }

    [Fact]
    public void What_is_asked_while_the_link_is_down_goes_out_in_order_once_it_is_up()
    {
        Open("main");
        Ask(1);
        conn.Send(CMD.Pos, new up.Pos());
        Frame();
        Assert.True(Main.Wanted);
        Assert.Equal("", Main.Take());

        conn.AddEventListener(SocketEvent.CONNECTED, _ => seen.Add("up"));
        Main.Up();
        Frame();
        Assert.Equal("Look 1/2, Pos 0/3", Main.Take());    // packet 1 was the heartbeat

        Main.Say(new down.Look(), cid: 1);
        Main.Say(new down.CampProfitEnd());
        conn.AddEventListener(CMD.CampProfitEnd, _ => seen.Add("told"));
        Frame();
        Assert.Equal("wait, up, 1: 0, go on, told", Seen());
    }

    [Fact]
    public void What_a_dying_link_did_not_take_goes_out_again_on_the_next()
    {
        Open("main");
        Main.Up();
        Frame();
        Main.Delivers = false;
        Ask(1);
        Ask(2);
        Frame();
        Main.Delivers = true;
        Main.Up();      // down and up again between two frames
        Frame();
        Assert.Equal("Look 1/4, Look 2/5", Main.Take());
        Main.Down();
        Frame();
        Main.Up();
        Frame();
        Assert.Equal("", Main.Take());
    }

    [Fact]
    public void A_flood_holds_up_neither_frames_nor_the_news_of_what_was_sent()
    {
        Open("main");
        Main.Up();
        Frame();
        Main.Take();
        var told = new List<int>();
        conn.AddEventListener(CMD.Look, e => told.Add(((RecvEvent)e).status));
        for (var i = 0; i < 1000; i++) Main.Say(new down.Look(), status: (ushort)i);
        Ask(1);
        Main.Up();
        Frame();
        Assert.InRange(told.Count, 100, 500);
        Assert.Equal("Look 1/2", Main.Take());    // once, though the link is another one
        Play(1);
        Assert.Equal(Enumerable.Range(0, 1000), told);

        for (var i = 0; i < 50_000; i++) Main.Say(new down.Look());
        Play(1);
        Assert.True(Main.Closed);
        Assert.Single(Panel.GetLivePanels(), static panel => panel is AlertConfirm);
    }

    [Fact]
    public void A_server_without_an_address_is_one_that_isn_t_there()
    {
        var real = new Connection(Core.gameObject, () => { }, () => { });
        real.AddSocket("", 0, "captain", "main");
        Play(1);
        Assert.False(real.GetSocket()!.IsConnected);
        real.ClearAll();
    }

    [Fact]
    public void Numbers_run_to_65535_and_go_on_with_2()
    {
        Open("main");
        for (var i = 0; i < 65536; i++) conn.Fetch(CMD.Look, _ => { }, new up.HeartBeat());
        Main.Up();
        Frame();
        Assert.Equal([65534, 65535, 2], Main.Taken.TakeLast(3).Select(t => (int)t.Packet.cid));
        Assert.Equal([65535, 2, 3], Main.Taken.TakeLast(3).Select(t => (int)t.Pid));
    }

    [Fact]
    public void Unanswered_requests_expire_one_each_frame_whatever_the_calendar_says()
    {
        Open("main");
        Ask(1);
        Play(10);
        Ask(2);
        Time.Advance(TimeSpan.FromSeconds(190));
        Seen();
        Frame();
        Assert.Equal("", Seen());
        Frame();
        Assert.Equal("go on", Seen());
    }

    [Fact]
    public void An_answer_that_comes_too_late_for_its_caller_is_told_once_however_often_it_is_repeated()
    {
        Open("main");
        Main.Up();
        Frame();
        Ask(1);
        Time.Advance(TimeSpan.FromSeconds(190));
        Frame();
        conn.AddEventListener(CMD.Look, _ => seen.Add("told"));
        Main.Say(new down.Look(), cid: 1);
        Main.Say(new down.Look(), cid: 1);
        Frame();
        Assert.Equal("wait, go on, told", Seen());
    }

    [Fact]
    public void What_was_asked_in_vain_is_never_sent_and_what_has_happened_is()
    {
        Open("main");
        conn.AskQuietly<down.SceneStop>(new up.SceneStop(), isReport: true);
        Ask(2);
        conn.Send(CMD.Pos, new up.Pos());
        Time.Advance(TimeSpan.FromSeconds(190));
        Frame();
        Frame();
        Assert.Equal("wait, wait, go on", Seen());
        Ask(3);
        Main.Up();
        Frame();
        Assert.Equal("SceneStop 1/2, Pos 0/3, Look 3/5", Main.Take());    // the others were heartbeats

        Main.Delivers = false;
        Ask(4);
        Time.Advance(TimeSpan.FromSeconds(190));
        Frame();
        Frame();
        Main.Delivers = true;
        Ask(5);
        Assert.StartsWith("Look 5", Main.Take());
        Main.Up();
        Frame();
        Assert.Equal("", Main.Take());
    }

    [Fact]
    public void What_a_broken_link_has_taken_is_open_until_a_new_one_tells_and_meanwhile_nothing_is_ordered()
    {
        Open("main");
        Main.Up();
        Frame();
        Ask(1);
        for (var i = 0; i < 50; i++)
        {
            Main.Down();
            Play(1);
            Main.Up();
            Play(3);
        }
        Assert.Equal("wait, go on", Seen());

        Ask(2);
        conn.AskQuietly<down.SceneStop>(new up.SceneStop(), isReport: true);
        Frame();
        Assert.Equal($"wait, wait, 2: {Status.ServerFailed}", Seen());
        Assert.Equal(["Look", "SceneStop"], Main.Taken.Select(static it => it.Packet.cmd).Where(static cmd => cmd != CMD.HeartBeat));

        conn.AddEventListener(CMD.Look, _ => seen.Add("heard twice"));
        Main.Say(new down.SceneStop(), cid: 3);
        Main.Say(new down.Look(), cid: 1);
        Main.Say(new down.Look(), cid: 1);
        Frame();
        Ask(4);
        Frame();
        Assert.Equal("go on, 1: 0, go on, wait", Seen());
        Assert.Equal(4, Main.Taken[^1].Packet.cid);
    }

    [Fact]
    public void The_wait_ends_when_no_open_connection_has_a_question_left()
    {
        Open("main");
        Ask(1);
        Open("carib");
        Ask(2);
        Seen();
        Carib.Say(new down.Look(), cid: 1);
        Frame();
        Assert.Equal("2: 0", Seen());

        Ask(3);
        Main.Say(new down.Look(), cid: 1);
        Frame();
        Assert.Equal("wait, 1: 0", Seen());
        Open("main");                       // closes the Caribbean's, which still waits
        Assert.Equal("go on", Seen());
        Assert.True(Carib.Closed);
        Assert.False(Main.Closed);
    }

    [Fact]
    public void A_handler_may_close_its_own_connection_and_a_failing_one_holds_up_nobody()
    {
        Open("main");
        conn.Fetch(CMD.Look, _ => throw new InvalidOperationException("on purpose"), new up.Look());
        Ask(2);
        conn.Fetch(CMD.Look, _ => conn.ClearAll(), new up.Look());
        Ask(4);
        Seen();
        for (var cid = 1; cid <= 4; cid++) Main.Say(new down.Look(), cid);
        Frame();
        Frame();
        Assert.Equal("2: 0, go on", Seen());
        Assert.Null(conn.GetSocket());
        Ask(5);
        Assert.Equal("", Seen());
    }

    [Fact]
    public void A_heart_beats_every_minute_on_each_connection()
    {
        Open("main");
        Open("carib");
        Main.Up();
        Carib.Up();
        Play(125);
        Assert.Equal((3, 3), (Main.Taken.Count, Carib.Taken.Count));
    }

    [Fact]
    public void After_ten_hours_asleep_only_a_new_log_in_helps()
    {
        Open("main");
        Ask(1);
        Time.Advance(TimeSpan.FromHours(11));
        Frame();
        Ask(2);
        Play(1);
        Assert.Equal("wait, go on", Seen());    // or nothing could be touched
        Assert.Single(Panel.GetLivePanels(), panel => panel is AlertConfirm);
    }
}
