using Client.boot;
using Engine.device;
using Engine.scene;
using Engine.ui;
using Gallery.framework;
using Gallery.world;
using Protocol.codes;
using Tests.framework;

namespace Tests.world;

/// <summary>A captain in port, with the game's own tables and pictures and a server that knows the test's answers.</summary>
public abstract class PortTest : ClientTest
{
    private sealed class Port : PortStage
    {
        public Answers Answers => Server;
        public static void Open(int port, double hour) => Enter(port, hour);
    }

    private readonly List<string> complaints = [];

    protected Answers Server { get; }

    protected PortTest()
    {
        EngineLog.Received += Note;
        var ground = new Port();
        ground.Prepare(Time);
        Server = ground.Answers;
    }

    public override void Dispose()
    {
        EngineLog.Received -= Note;
        base.Dispose();
    }

    /// <summary>Warnings and errors since the last look.</summary>
    protected string Complaints
    {
        get
        {
            lock (complaints)
            {
                var all = string.Join('\n', complaints);
                complaints.Clear();
                return all;
            }
        }
    }

    /// <summary>A new log-in, a second before the test goes on.</summary>
    protected void Enter(int port, double hour = 13)
    {
        Port.Open(port, hour);
        Play(1);
    }

    protected static void Sail(int port) =>
        Proxies.player.ChangeZone(new down.Zone { type = ZoneType.ZONE_TYPE_CITY, cityid = port });

    protected static SceneObject At(string path) => Scenes.Find(path)!;

    /// <summary>The port's places and name hang on the bar, which is the newest on the scene's canvas.</summary>
    protected static SceneObject Bar => At("sceneCanvas").Children[^1];

    protected static string Name => Bar.Find("nameTxt")!.Get<Text>()!.Value;

    protected IEnumerable<string> Asked => Server.Asked.Select(static packet => packet.cmd);

    private void Note(LogLine line)
    {
        if (line.Kind is LogKind.Info) return;
        lock (complaints) complaints.Add(line.Stack.Length > 0 ? line.Stack : line.Text);
    }
}
