using Harbour;
using Harbour.boot;
using Harbour.net;
using Microsoft.Extensions.DependencyInjection;
using Protocol;

namespace Tests.harbour;

/// <summary>The harbour without its web server, with rooms of the test's own beside the real ones, or in their place.</summary>
public sealed class TestHarbour : IDisposable
{
    private readonly ServiceProvider parts;

    public readonly List<string> Log = [];

    public TestHarbour(params IRoom[] rooms) : this(AtRest, rooms) { }

    public TestHarbour(string folder, params IRoom[] rooms) : this(AtRest with { DataFolder = folder }, rooms) { }

    public TestHarbour(HarbourSettings settings, params IRoom[] rooms)
    {
        var services = new ServiceCollection().AddHarbour(settings with { Log = Log.Add });
        foreach (var room in rooms) services.AddSingleton(room);
        services.AddSingleton(made => new Handlers(made.GetServices<IRoom>().Where(room => rooms.Contains(room) || !Commands(room).Intersect(rooms.SelectMany(Commands)).Any())));
        parts = services.BuildServiceProvider();
    }

    /// <summary>Its clock stands still: what an hour or a midnight brings would come between a test and its answers.</summary>
    private static HarbourSettings AtRest => TestPlayer.Harbour with { Clock = new ManualTime() };

    public GameServer Server => Get<GameServer>();

    public T Get<T>() where T : notnull => parts.GetRequiredService<T>();

    /// <summary>The role id of that account's captain, who is made if there is none yet.</summary>
    public string Role(string username, int camp = 1, int realm = 0)
    {
        var (roles, home) = (Get<Roles>(), Get<Realms>().All[realm]);
        roles.Create(username, home, new RoleWish(username, camp, 2), out _);
        return roles.Find(username, home)!.RoleId;
    }

    /// <summary>A turn with that captain.</summary>
    public T With<T>(string roleid, Func<Captain, T> work) => Get<Turns>().Take(() => work(Get<Players>().Find(roleid)!));

    public void With(string roleid, Action<Captain> work) => Get<Turns>().Take(() => work(Get<Players>().Find(roleid)!));

    /// <summary>A link on which that captain has logged in, and that holds no frames yet.</summary>
    public TestLink Play(string roleid, string program = "")
    {
        var link = new TestLink { Program = program };
        Send(link, roleid, new up.PlayGame(), cid: 0);
        link.Take();
        return link;
    }

    public void Send(TestLink link, string roleid, object ask, ushort cid) =>
        Server.Receive(link, BinaryCodec.PackMsg(new Packet { cmd = ask.GetType().Name, msg = ask, roleid = roleid, cid = cid }));

    public void Dispose() => parts.Dispose();

    private static IEnumerable<string> Commands(IRoom room) => room.GetType().GetMethods().Select(static method => method.Name).Where(static name => CMD.IdOf(name) >= 0);
}
