using Client.boot;
using Client.data;
using Client.framework.events;
using Client.state.events;
using Engine.device;
using Gallery.framework;
using Protocol;
using Tests.framework;
using Tests.ui;

namespace Tests.state;

/// <summary>The managers over a few rows of the tables and a small snapshot, with a server that says what the test lays down.</summary>
public abstract class StateTest : ClientTest
{
    protected Answers Server { get; }
    protected IEnumerable<string> Asked => Server.Asked.Select(it => it.cmd).Where(cmd => cmd != CMD.HeartBeat);
    protected down.PlayGame Player { get; } = new()
    {
        money = 100, feiqian = 50, tongbao = 10, roleLevel = 4, stockNum = 20, zone = new() { type = 2, sceneid = 1 },
        itemlist = [Stack(1, Samples.Book, 5), Stack(2, Samples.Cannon, 1, shipid: 11), Stack(3, Samples.Cannon, 2)],
        shiplist = [Ship(11, type: 2), Ship(12, type: 1), Ship(13, type: 1)], masterList = [12, 11],
        captainlist = [Captain(21, level: 3, 2, 3), Captain(22, level: 1), Captain(23, level: 1)],
    };

    /// <summary>The events that the test listens to, the lines of the chat, and the warnings of the log.</summary>
    protected List<string> Told { get; } = [];
    protected List<string> Chat { get; } = [];
    protected List<string> Warnings { get; } = [];

    protected StateTest()
    {
        Server = Answers.Connect();
        Samples.Fill();
        ShipData.InitData(
            [
                new() { id = 1, grade = 1, next_id = ["2", "5"] }, new() { id = 2, grade = 2, prev_id = 1, next_id = ["3", "x", "0"] },
                new() { id = 3, grade = 3, prev_id = 2, next_id = ["4"] },
            ], []);
        Proxies.player.Init(Player);
        Proxies.item.Init(Player.itemlist);
        Proxies.ship.Init(Player.shiplist, Player.masterList);
        Proxies.captain.Init(Player.captainlist);
        Proxies.notice.AddEventListener(NoticeEvent.CHAT_NOTICE, e => Chat.Add(Bare(((NoticeEvent)e).notice)));
        EngineLog.Received += Keep;
    }

    public override void Dispose()
    {
        EngineLog.Received -= Keep;
        base.Dispose();
    }

    protected void Listen(EventDispatcher to, params string[] types)
    {
        foreach (var type in types) to.AddEventListener(type, e => Told.Add(e is ItemEvent { isNewAdd: true } ? "new" : e.type));
    }

    protected static string Bare(string marked) => System.Text.RegularExpressions.Regex.Replace(marked, "<[^>]*>", "");

    protected static down.UpdateItem Stack(int id, int itemsn, int count, int shipid = 0) => new() { stockId = id, itemsn = itemsn, count = count, shipid = shipid };

    protected static down.ShipDetail Ship(int shipid, int type = 1) => new() { shipid = shipid, id = type, life = 90, attack = [20, 30], defense = 5, speed = 10 };

    /// <param name="history">The levels of which the gains are told.</param>
    protected static down.CaptainInfo Captain(int captainid, int level, params int[] history) => new()
    {
        captainid = captainid, id = 5, quality = 4, level = level,
        upgradeDetail = [.. history.Select(it => new down.CaptainInfo.UpgradeDetail { level = it, detail = [new() { type = 2, add = 3 }, new() { type = 1, add = it }] })],
    };

    private void Keep(LogLine line)
    {
        if (line.Kind == LogKind.Warning) lock (Warnings) Warnings.Add(line.Text);
    }
}
