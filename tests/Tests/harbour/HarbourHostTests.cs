using System.Diagnostics;
using System.Net;
using System.Net.NetworkInformation;
using System.Net.WebSockets;
using Harbour;
using Harbour.boot;
using Harbour.net;
using Protocol;

namespace Tests.harbour;

public class HarbourHostTests
{
    [Fact]
    public async Task Speaks_over_a_real_socket_and_outlives_a_client_that_breaks_off()
    {
        await using var harbour = await HarbourHost.Start(TestPlayer.Harbour);
        harbour.Get<Roles>().Create("ann", harbour.Get<Realms>().All[0], new RoleWish("安妮", 1, 2), out var ann);

        using (var rude = await Connect(harbour))
        {
            await rude.SendAsync(new byte[10], WebSocketMessageType.Binary, endOfMessage: false, default);
            rude.Abort();
        }

        using var socket = await Connect(harbour);
        await socket.SendAsync(new byte[3], WebSocketMessageType.Text, endOfMessage: true, default);
        Assert.Equal((CMD.ExploreDare, Status.NotYet, 5), await Ask(socket, ann));

        harbour.Get<Faults>().Next(CMD.ExploreDare, Faults.Kind.Refused, status: 84);
        Assert.Equal((CMD.ExploreDare, 84, 5), await Ask(socket, ann));
        harbour.Get<Faults>().Next(CMD.ExploreDare, Faults.Kind.ClosedSocket);
        await Assert.ThrowsAsync<WebSocketException>(() => Ask(socket, ann));
    }

    [Fact]
    public async Task A_client_that_reads_may_be_sent_any_amount_and_one_that_has_stopped_is_dropped()
    {
        const int Line = 50_000, Flood = 100_000_000;
        var dropped = new TaskCompletionSource();
        await using var harbour = await HarbourHost.Start(TestPlayer.Harbour with { Log = line => _ = line.Contains("doesn't read") && dropped.TrySetResult() });
        harbour.Get<Roles>().Create("ann", harbour.Get<Realms>().All[0], new RoleWish("安妮", 1, 2), out var ann);
        using var socket = await TestSocket.Connect($"ws://{harbour.Host}:{harbour.Port}", ann);
        await socket.Play();

        var noise = new down.Fsa { content = new Random(1).GetHexString(2 * Line) };   // packs to half
        void Tell() => harbour.Get<Turns>().Take(() => harbour.Get<Players>().Find(ann)!.TellAsItIs(noise));
        bool IsHere() => harbour.Get<Turns>().Take(() => harbour.Get<Players>().Find(ann)!.IsHere);
        for (var read = 0; read < 5_000_000; read += Line)
        {
            Tell();
            while (await socket.Next() is not { Cmd: CMD.Fsa }) { }
        }
        Assert.True(IsHere());

        for (var unread = 0; unread < Flood && !dropped.Task.IsCompleted; unread += Line) Tell();
        Assert.True(dropped.Task.IsCompleted);
        Assert.True(SpinWait.SpinUntil(() => !IsHere(), TimeSpan.FromMinutes(2)));
    }

    [Fact]
    public async Task A_program_whose_link_died_without_a_word_is_let_in_at_once_and_the_dead_one_is_given_up()
    {
        await using var harbour = await HarbourHost.Start(TestPlayer.Harbour with { Silence = TimeSpan.FromSeconds(5) });
        harbour.Get<Roles>().Create("ann", harbour.Get<Realms>().All[0], new RoleWish("安妮", 1, 2), out var ann);
        harbour.Get<GameServer>().Ask(ann, new up.ExploreDare());   // the first order settles the realm, and would pass for silence
        using var dead = await Connect(harbour);
        await Ask(dead, ann);   // and answers nothing, since nobody receives any more

        using var next = await Connect(harbour);
        Assert.Equal((CMD.ExploreDare, Status.NotYet, 5), await Ask(next, ann));
        Assert.True(SpinWait.SpinUntil(() => harbour.Get<Turns>().Take(() => !harbour.Get<Players>().Find(ann)!.IsHere), TimeSpan.FromMinutes(1)));
    }

    [Fact]
    public async Task Who_knocks_before_the_harbour_is_open_is_served_when_it_is()
    {
        using var door = new Door();
        using var early = new TestPlayer(door.Address, TimeProvider.System);
        var realms = early.Realms();
        await using var harbour = await HarbourHost.Start(TestPlayer.Harbour with { Door = door });
        Assert.All(await realms, realm => Assert.NotEqual(0, realm.GetProperty("port").GetInt32()));
    }

    [Theory]
    [InlineData(1_800_000, HttpStatusCode.OK)]      // the longest log, of 200,000 signs such as %E6%B5%B7
    [InlineData(3_000_000, HttpStatusCode.RequestEntityTooLarge)]
    public async Task A_stranger_s_form_is_taken_in_up_to_a_report_s_size(int letters, HttpStatusCode status)
    {
        await using var harbour = await HarbourHost.Start(TestPlayer.Harbour);
        using var web = new HttpClient { DefaultRequestHeaders = { ExpectContinue = true } };
        using var form = new FormUrlEncodedContent([new("content", new string('a', letters))]);
        Assert.Equal(status, (await web.PostAsync($"http://{harbour.Host}:{harbour.Port}/index.php/Back/insert", form)).StatusCode);
    }

    [Fact]
    public async Task Every_realm_is_found_at_its_port_after_a_restart()
    {
        var settings = TestPlayer.Harbour with { Port = FreePorts(4) };
        List<int> ports = [];
        for (var start = 1; start <= 2; start++)
        {
            await using var harbour = await HarbourHost.Start(settings);
            var realms = harbour.Get<Realms>();
            ports.AddRange([.. realms.All.Select(realms.PortOf), realms.CaribbeanPort ?? 0]);
        }
        Assert.Equal(ports[..4], ports[4..]);
    }

    /// <summary>The first of so many in a row, below those that the system gives away.</summary>
    private static int FreePorts(int count)
    {
        var taken = IPGlobalProperties.GetIPGlobalProperties().GetActiveTcpListeners().Select(static place => place.Port).ToHashSet();
        var first = 12_000 + Environment.ProcessId % 15_000;
        while (Enumerable.Range(first, count).Any(taken.Contains)) first++;
        return first;
    }

    [Theory]
    [InlineData("https://sea.example", false)]
    [InlineData("null", false)]                     // a page from a file
    [InlineData("app://dravenholt", true)]
    public async Task A_web_page_in_the_players_browser_gets_no_connection(string origin, bool welcome)
    {
        await using var harbour = await HarbourHost.Start(new HarbourSettings());
        var refusal = await Xunit.Record.ExceptionAsync(() => Connect(harbour, ("Origin", origin)));
        Assert.Equal(welcome, refusal == null);
    }

    private static async Task<ClientWebSocket> Connect(HarbourHost harbour, params (string Name, string Value)[] headers)
    {
        var socket = new ClientWebSocket();
        foreach (var (name, value) in headers) socket.Options.SetRequestHeader(name, value);
        await socket.ConnectAsync(new Uri($"ws://{harbour.Host}:{harbour.Port}/server_ws/up"), default);
        return socket;
    }

    private static async Task<(string, ushort, ushort)> Ask(ClientWebSocket socket, string roleid)
    {
        using var patience = new CancellationTokenSource(TimeSpan.FromMinutes(1));
        var ask = new Packet { cmd = CMD.ExploreDare, msg = new up.ExploreDare(), roleid = roleid, cid = 5 };
        await socket.SendAsync(BinaryCodec.PackMsg(ask), WebSocketMessageType.Binary, endOfMessage: true, patience.Token);
        for (var bytes = new byte[64 * 1024]; ;)
        {
            var received = await socket.ReceiveAsync(bytes, patience.Token);
            var frame = BinaryCodec.UnpackMsg(bytes.AsMemory(0, received.Count));
            if (frame.Cid != 0) return (frame.Cmd, frame.Status, frame.Cid);    // the beat's pushes come in between
        }
    }
}
