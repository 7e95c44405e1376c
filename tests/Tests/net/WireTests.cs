using System.Diagnostics;
using Client.framework;
using Client.framework.alerts;
using Client.framework.gui;
using Client.net;
using Engine.frames;
using Harbour;
using Harbour.boot;
using Harbour.net;
using Protocol;
using Tests.harbour;
using Tests.framework;

namespace Tests.net;

/// <summary>The client's own connection and the harbour, over a real WebSocket.</summary>
public sealed class WireTests : ClientTest
{
    private readonly List<string> seen = [];

    [Fact]
    public async Task Client_and_harbour_understand_each_other_and_find_together_again()
    {
        await using var harbour = await HarbourHost.Start(TestPlayer.Harbour);
        harbour.Get<Roles>().Create("ann", harbour.Get<Realms>().All[0], new RoleWish("安妮", 1, 2), out var ann);
        var conn = new Connection(Core.gameObject, () => { }, () => seen.Add("go on"));
        conn.AddEventListener(CMD.CampProfitEnd, e => seen.Add($"camp {((down.CampProfitEnd)((RecvEvent)e).param).campid}"));

        conn.AddSocket(harbour.Host, harbour.Port, ann, Connection.main);
        conn.Fetch(CMD.ExploreDare, answer => seen.Add($"{answer.cmd} {answer.status}"), new up.ExploreDare());
        Until("ExploreDare 196, go on");

        harbour.Get<Turns>().Take(() => harbour.Get<Players>().Find(ann)!.Tell(new down.CampProfitEnd { campid = 2 }));
        Until("camp 2");

        harbour.Get<Faults>().Next(CMD.Rob, Faults.Kind.ClosedSocket);
        conn.Send(CMD.Rob, new up.Rob());
        Wait(() => !conn.GetSocket()!.IsConnected);
        harbour.Get<Turns>().Take(() => harbour.Get<Players>().Find(ann)!.TellForSure(new down.CampProfitEnd { campid = 1 }));
        Until("camp 1");
        conn.Fetch(CMD.HangFast, answer => seen.Add($"{answer.cmd} {answer.status}"), new up.HangFast());
        Until("HangFast 196, go on");

        conn.ClearAll();
        Wait(() => harbour.Get<Turns>().Take(() => !harbour.Get<Players>().Find(ann)!.IsHere));
    }

    [Fact]
    public async Task Whose_captain_is_taken_over_is_told_so_and_knocks_no_more()
    {
        await using var harbour = await HarbourHost.Start(TestPlayer.Harbour);
        harbour.Get<Roles>().Create("ann", harbour.Get<Realms>().All[0], new RoleWish("安妮", 1, 2), out var ann);
        var conn = new Connection(Core.gameObject, () => { }, () => seen.Add("go on"));
        conn.AddSocket(harbour.Host, harbour.Port, ann, Connection.main);
        conn.Fetch(CMD.ExploreDare, _ => { }, new up.ExploreDare());
        Until("go on");

        using var other = await TestSocket.Connect($"ws://{harbour.Host}:{harbour.Port}", ann);
        await other.Play();
        conn.Fetch(CMD.ExploreDare, _ => { }, new up.ExploreDare());
        Until("go on");
        Wait(static () => Panel.GetLivePanels().Exists(static panel => panel is AlertConfirm));
    }

    private void Until(string expected)
    {
        Wait(() => string.Join(", ", seen) == expected);
        seen.Clear();
    }

    private void Wait(Func<bool> done)
    {
        var patience = Stopwatch.StartNew();
        while (!done())
        {
            Assert.True(patience.Elapsed < TimeSpan.FromSeconds(20), "Still waiting; seen: " + string.Join(", ", seen));
            Loop.Step();
            Thread.Sleep(2);
        }
    }
}
