using System.Diagnostics;
using Client.framework;
using Client.net;
using Engine.frames;
using Harbour;
using Harbour.net;
using Harbour.saves;
using Protocol;
using Tests.framework;

namespace Tests.net;

/// <summary>The client's own connection and the harbour, over a real WebSocket.</summary>
public sealed class WireTests : ClientTest
{
    private readonly List<string> seen = [];

    [Fact]
    public async Task Client_and_harbour_understand_each_other_and_find_together_again()
    {
        await using var harbour = await HarbourHost.Start(new HarbourSettings());
        var ann = harbour.Get<Saves>().Do(() => harbour.Get<RoleIds>().Issue("ann", "1"));
        var conn = new Connection(Core.gameObject, () => { }, () => seen.Add("go on"));
        conn.AddEventListener(CMD.CampProfitEnd, e => seen.Add($"camp {((down.CampProfitEnd)((RecvEvent)e).param).campid}"));

        conn.AddSocket(harbour.Host, harbour.Port, ann, Connection.main);
        conn.Fetch(CMD.Look, answer => seen.Add($"{answer.cmd} {answer.status}"), new up.Look { id = 1 });
        Until("Look 196, go on");

        harbour.Get<GameServer>().Do(() => harbour.Get<Post>().To(ann, new down.CampProfitEnd { campid = 2 }));
        Until("camp 2");

        harbour.Get<Faults>().Next(CMD.Rob, Faults.Kind.ClosedSocket);
        conn.Send(CMD.Rob, new up.Rob());
        Wait(() => !conn.GetSocket()!.IsConnected);
        conn.Fetch(CMD.Help, answer => seen.Add($"{answer.cmd} {answer.status}"), new up.Help());
        Until("Help 196, go on");

        conn.ClearAll();
        Wait(() => !harbour.Get<Post>().IsHere(ann));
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
