using System.Collections.Concurrent;
using Client.boot;
using Client.boot.loading;
using Client.boot.plat;
using Client.boot.res;
using Client.channels.pretend;
using Client.framework;
using Client.framework.text;
using Client.net;
using Client.state.events;
using Engine.device;
using Gallery.framework;
using Harbour;
using Harbour.boot;
using Harbour.net;
using Harbour.ready;
using Harbour.shop.pay;
using Microsoft.Extensions.DependencyInjection;
using Protocol;
using Protocol.codes;

namespace Gallery.harbour;

/// <summary>A real harbour with ready-made captains, in memory and usually without sockets, and the way of the real client into it.</summary>
public sealed class ReadyHarbour : IDisposable
{
    private static readonly ConcurrentDictionary<string, HarbourSettings> Packed = [];

    /// <summary>What players called them, who write as they like.</summary>
    internal static string[] Names => Settings.Current.Language == LangType.en ? ["Anne Wayne", "Bella Rowe", "Maggie Fox"] : ["安妮·維恩", "伊莎貝爾·維恩", "瑪格麗特·維恩"];

    /// <summary>Whom they fight in samples.</summary>
    internal static string Rival => Settings.Current.Language == LangType.en ? "Leo Starr" : "利奧波德·斯塔";

    private readonly ServiceProvider? parts;   // null: the host has them
    private readonly HarbourHost? host;        // null: no sockets
    private int made;
    private bool isLinked;

    /// <param name="change">Of the settings, where the usual ones don't do.</param>
    /// <param name="overSockets">It opens its ports, and the client comes in through them. Traffic stays empty then.</param>
    public ReadyHarbour(TimeProvider time, Func<HarbourSettings, HarbourSettings>? change = null, bool overSockets = false)
    {
        var settings = InTheClientsLanguage with { Clock = time, Chance = new Random(1), Log = Note };
        settings = change?.Invoke(settings) ?? settings;
        if (overSockets) host = Task.Run(() => HarbourHost.Start(settings with { BeatsByItself = false })).GetAwaiter().GetResult();
        else parts = new ServiceCollection().AddHarbour(settings).BuildServiceProvider();
    }

    private static HarbourSettings InTheClientsLanguage => Packed.GetOrAdd(Settings.Current.Language is { Length: > 0 } asked ? asked : LangType.cht,
        static language => new HarbourSettings().WithTables(Path.Combine(AppContext.BaseDirectory, "assets"), language));

    public bool IsOverSockets => host is not null && !isLinked;

    /// <summary>What the harbour has logged.</summary>
    public List<string> Log { get; } = [];

    /// <summary>What clients have sent and were sent, in order.</summary>
    public Traffic Traffic { get; } = new();

    /// <summary>The guide speaks. Usually he is silenced, since he would stand before whatever is to be seen.</summary>
    public bool IsGuided { get; set; }

    /// <summary>The first log-in opens the new bounties and the announcements. Usually it doesn't, for the same reason.</summary>
    public bool IsGreeted { get; set; }

    /// <summary>Without sockets, too, the Caribbean gets a link of its own from the next log-in on.</summary>
    public void SetsTheCaribbeanApart() => Get<Realms>().OpenAt([.. Enumerable.Range(1, Get<Realms>().All.Count + 1)]);

    public Realm Realm => Get<Realms>().All[0];

    public T Get<T>() where T : notnull => host is null ? parts!.GetRequiredService<T>() : host.Get<T>();

    /// <summary>What a log-in of that captain brings, for pages and tests that do without a harbour.</summary>
    public static down.PlayGame Snapshot(Ready ready, int camp = CampType.CAMP_N)
    {
        using var harbour = new ReadyHarbour(new ManualTime());
        return (down.PlayGame)harbour.Get<GameServer>().Ask(harbour.NewCaptain(ready, camp: camp), new messages.up.PlayGame()).Record!;
    }

    /// <param name="at">The name of a port. Null: the home of the camp.</param>
    /// <returns>The role id.</returns>
    public string NewCaptain(Ready ready, string? at = null, int camp = CampType.CAMP_N, string? name = null)
    {
        name ??= Names[(int)ready] + (made > 0 ? made + 1 : "");
        var status = Get<Roles>().Create($"sailor{++made}", Realm, new RoleWish(name, camp, SexType.FEMALE), out var roleid);
        if (status != Status.OK) throw new InvalidOperationException($"{name} can't begin: status {status}");
        With(roleid, captain => Get<ReadyCaptains>().Begin(captain, new Beginning(ready, at ?? "")));
        return roleid;
    }

    /// <summary>One piece of the harbour's work with that captain. What it tells reaches the client.</summary>
    public void With(string roleid, Action<Captain> work) => Get<Turns>().Take(() => work(Get<Players>().Find(roleid)!));

    public protobufdata.Param.City Port(string name) => Get<ReadyCaptains>().Port(name);

    /// <summary>Starts the client as far as the sign-in would find it, with its connections leading here.</summary>
    public void StartClient(TimeProvider? time)
    {
        ClientPage.Begin(time);
        C.Init();
        Proxies.res.abItems = [.. File.ReadAllLines(Path.Combine(AbItem.PATH_STREAMING, "reslist.bytes")).Select(static line => new AbItem(line, isStreaming: true))];
        Proxies.data.ProcessData();
        if (!IsOverSockets) LinkClient();
        Proxies.bridge.Behind = new PretendSide(Proxies.bridge, new PretendStore((order, answered) => answered(Get<Orders>().Pay(order))))
        {
            Accounts = new PretendAccounts((_, answered) => answered(Get<Accounts>().OfChannel())),
        };
    }

    /// <summary>Starts the client as the program does. It signs in through the open ports; then it plays without sockets.</summary>
    public void StartProgram(TimeProvider time)
    {
        var secrets = Get<HarbourSettings>();
        Settings.Current = new Settings { SigningKey = secrets.SigningKey, PasswordSalt = secrets.PasswordSalt };
        Settings.Current.UseOwnHarbour($"http://{host!.Host}:{host.Port}");
        Engine.frames.Loop.Reset(time, new Random(1));
        Main.Start();
        LinkClient();
    }

    /// <summary>Failures also go to whoever watches the client, who would only read there that it can't connect.</summary>
    private void Note(string line)
    {
        lock (Log) Log.Add(line);
        if (line.Contains("Exception")) EngineLog.Error("harbour: " + line);
    }

    private void LinkClient()
    {
        isLinked = true;
        Model.conn.OpenLink = (url, owner) => new DirectLink(Get<GameServer>(), owner, Traffic, new Uri(url).Port == Get<Realms>().CaribbeanPort);
    }

    /// <summary>What the sign-in does once server and role are known. It takes a few frames.</summary>
    public void LogIn(string roleid, Action done)
    {
        var conf = Proxies.conf;
        (conf.serverHost, conf.serverid, conf.servername, conf.roleid) = (Get<Realms>().Host, Realm.Id, Realm.Name, roleid);
        conf.serverPort = Get<Realms>().PortOf(Realm);
        var screen = MainLoading.Init();
        screen.AddEventListener(LoadingEvent.LOGIN_DONE, _ =>
        {
            Core.InitLogicUI();
            if (!IsGuided) Proxies.dialog.RemoveEventListener(DialogEvent.SHOW_DIALOG_SET, Core.dialog!.Show);
            if (!IsGreeted)
            {
                Core.mainUI!.firstLogin = true;
                Proxies.task.rewardTask.ForEach(static task => task.isNew = false);
            }
            Proxies.scene.GoFirstScene();
            done();
        });
        screen.ShowLogin();
    }

    public void Dispose()
    {
        parts?.Dispose();
        if (host is not null) Task.Run(() => host.DisposeAsync().AsTask()).GetAwaiter().GetResult();
    }
}
