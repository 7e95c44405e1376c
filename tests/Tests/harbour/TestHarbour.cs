using Harbour;
using Harbour.net;
using Harbour.saves;
using Microsoft.Extensions.DependencyInjection;
using Protocol;

namespace Tests.harbour;

/// <summary>The harbour without its web server, with rooms of the test's own beside the real ones.</summary>
public sealed class TestHarbour : IDisposable
{
    private readonly ServiceProvider parts;
    private ushort packets;

    public readonly List<string> Log = [];

    public TestHarbour(params IRoom[] rooms) : this(new HarbourSettings(), rooms) { }

    public TestHarbour(string folder, params IRoom[] rooms) : this(new HarbourSettings { DataFolder = folder }, rooms) { }

    public TestHarbour(HarbourSettings settings, params IRoom[] rooms)
    {
        var services = new ServiceCollection().AddHarbour(settings with { Log = Log.Add });
        foreach (var room in rooms) services.AddSingleton(room);
        parts = services.BuildServiceProvider();
    }

    public GameServer Server => Get<GameServer>();

    public T Get<T>() where T : notnull => parts.GetRequiredService<T>();

    public string Role(string username) => Get<Saves>().Do(() => Get<RoleIds>().Issue(username, "1"));

    public void Send(TestLink link, string roleid, object ask, ushort cid) => Server.Receive(link, BinaryCodec.PackMsg(
        new Packet { cmd = ask.GetType().Name, msg = ask, roleid = roleid, cid = cid, pid = ++packets }));

    public void Dispose() => parts.Dispose();
}
