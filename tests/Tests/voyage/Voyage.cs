using Client.boot;
using Client.boot.loading;
using Client.framework.gui;
using Client.net;
using Engine.device;
using Engine.frames;
using Gallery.harbour;
using Harbour;
using Harbour.net;
using Harbour.ready;
using Protocol;
using Protocol.codes;
using Tests.framework;

namespace Tests.voyage;

/// <summary>
/// The real client, headless, against a real harbour on one clock, played by tapping what a player taps. An exception that either
/// of them logs fails the test. A feature adds its own verbs in a file of its own: "world/Voyage.Trade.cs".
/// </summary>
public sealed partial class Voyage
{
    private readonly PlayerFolder player = new();
    private readonly List<LogLine> log = [];
    private readonly Func<ReadyHarbour> openHarbour;

    private Voyage(Func<HarbourSettings, HarbourSettings>? settings, bool overSockets)
    {
        EngineLog.Received += Keep;
        openHarbour = () => new ReadyHarbour(Time, settings, overSockets);
        Home = openHarbour();
    }

    /// <summary>A captain who has just logged in, with nothing open.</summary>
    /// <param name="at">The name of a port. Null: the home of the camp.</param>
    /// <param name="prepare">What the harbour does to the captain before the log-in.</param>
    /// <param name="settings">Changes the harbour's.</param>
    /// <param name="guided">Old Tom speaks, and takes the taps while he does.</param>
    /// <param name="overSockets">For tests of the connections themselves. It is slower, and Asked and Told stay empty.</param>
    public static Voyage As(
        Ready ready, string? at = null, int camp = CampType.CAMP_N, Action<Captain>? prepare = null, Func<HarbourSettings, HarbourSettings>? settings = null,
        bool guided = false, bool overSockets = false)
    {
        var test = VoyageTest.Running ?? throw new InvalidOperationException("A test that begins a voyage derives from VoyageTest.");
        var game = test.Begin(() => new Voyage(settings, overSockets));
        game.Home.IsGuided = guided;
        game.RoleId = game.Home.NewCaptain(ready, at, camp);
        if (prepare is not null) game.Home.With(game.RoleId, prepare);
        game.Home.StartClient(game.Time);
        return game.LogsIn();
    }

    /// <summary>Of client and harbour. It begins on a Monday at 9:00.</summary>
    public ManualTime Time { get; } = new();

    /// <summary>The harbour. More captains come from its NewCaptain.</summary>
    public ReadyHarbour Home { get; private set; }

    public string RoleId { get; private set; } = "";

    public Faults Faults => Get<Faults>();

    /// <summary>What the client has sent since the voyage began, and what it was sent.</summary>
    public List<Packet> Asked => Home.Traffic.Asked;
    public List<RecvEvent> Told => Home.Traffic.Told;

    // As the client has them.
    public long Silver => Proxies.player.vo.money;
    public long Gold => Proxies.player.Tongbao;

    /// <summary>A room or service of the harbour.</summary>
    public T Get<T>() where T : notnull => Home.Get<T>();

    /// <summary>Lets the harbour do something with the player's captain; what it tells arrives.</summary>
    public Voyage AtHarbour(Action<Captain> work)
    {
        Home.With(RoleId, work);
        return Plays(Moment);
    }

    /// <summary>What the harbour knows of the player's captain.</summary>
    public T Harbours<T>(Func<Captain, T> look)
    {
        T seen = default!;
        Home.With(RoleId, captain => seen = look(captain));
        return seen;
    }

    /// <summary>Back to the sign-in, with the program running on.</summary>
    public Voyage LogsOut()
    {
        Proxies.player.Logout();
        Proxies.scene.LoadScene(SceneName.Signin);
        return Plays(Moment);
    }

    /// <param name="roleid">Another captain of the harbour. Null: the same as before.</param>
    /// <param name="closesWindows">Of those that open by themselves at a log-in.</param>
    public Voyage LogsIn(string? roleid = null, bool closesWindows = true)
    {
        var isIn = false;
        Home.IsGreeted = !closesWindows;
        Home.LogIn(RoleId = roleid ?? RoleId, () => isIn = true);
        Until("the captain is in the game", () => isIn && !MainLoading.IsInSight);
        // One may open the next when it is closed.
        for (var i = 0; i < 3 && closesWindows && Panel.GetLivePanels().Count > 0; i++)
        {
            Panel.CloseLv(LayerDistance.Lv1);
            Plays(Moment);
        }
        return this;
    }

    /// <summary>Kills the program, whatever it is doing, and starts it again after a while. The harbour's beat rests meanwhile.</summary>
    public Voyage LogsInAgain(TimeSpan after = default, bool closesWindows = true)
    {
        Loop.Quit();
        if (Device.Current.HasQuit) Device.Current = new Device { DataFolder = player.Path };
        Time.Advance(after);
        Home.StartClient(Time);
        return LogsIn(closesWindows: closesWindows);
    }

    /// <summary>Ends client and harbour, which need a data folder, and starts them again in that language.</summary>
    public Voyage ComesBackIn(string language)
    {
        Loop.Quit();
        Sound().Home.Dispose();
        Settings.Current.Language = language;
        Home = openHarbour();
        Home.StartClient(Time);
        return LogsIn();
    }

    /// <summary>All links are cut. They come up again after that.</summary>
    public Voyage WithoutALink(Action meanwhile)
    {
        Home.Traffic.IsOut = true;
        Home.Traffic.Links.ToList().ForEach(static link => link.Close());
        meanwhile();
        Home.Traffic.IsOut = false;
        return this;
    }

    /// <summary>Warnings and errors of the client since the last look.</summary>
    public IReadOnlyList<string> TakeComplaints()
    {
        lock (log)
        {
            string[] complaints = [.. log.Where(static line => line.Kind != LogKind.Info).Select(static line => line.Text + line.Stack)];
            log.RemoveAll(static line => line.Kind != LogKind.Info);
            return complaints;
        }
    }

    internal void End()
    {
        var failures = Failures();
        Loop.Quit();
        Loop.Reset();
        EngineLog.Received -= Keep;
        Home.Dispose();
        player.Dispose();
        Assert.True(failures.Length == 0, failures);
    }

    /// <summary>What the harbour says is spoiled, so the client may throw as long as it goes on.</summary>
    public bool ForgivesFailures { get; set; }

    /// <summary>Empty: none since the last look.</summary>
    private string Failures()
    {
        lock (log)
            lock (Home.Log)
            {
                var all = string.Join('\n', log.Where(IsFailure).Select(static line => line.Text + line.Stack).Concat(Home.Log.Where(IsFailure)).Take(3));
                log.RemoveAll(IsFailure);
                Home.Log.RemoveAll(IsFailure);
                return ForgivesFailures ? "" : all;
            }
    }

    private static bool IsFailure(LogLine line) => line.Kind == LogKind.Exception;
    private static bool IsFailure(string line) => line.Contains("Exception");

    private void Keep(LogLine line)
    {
        lock (log) log.Add(line);
    }
}
