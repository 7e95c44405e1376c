using Client.boot;
using Client.framework;
using Engine.device;
using Engine.frames;
using Engine.scene;
using Engine.ui;
using Harbour;
using Harbour.net;
using Tests.framework;
using Tests.harbour;

namespace Tests.boot;

/// <summary>The whole client, started as players start it, against a harbour; only the window is missing.</summary>
public abstract class StartTest : ClientTest
{
    protected readonly string folder = Directory.CreateTempSubdirectory("boot").FullName;
    protected readonly List<LogLine> log = [];
    private readonly Device device = Device.Current;

    protected HarbourHost Harbour { get; }

    protected StartTest() : this(TestPlayer.Harbour) { }

    protected StartTest(HarbourSettings settings)
    {
        Device.Current = new Device { DataFolder = folder };
        Harbour = HarbourHost.Start(settings with { Clock = Time }).GetAwaiter().GetResult();
        EngineLog.Received += Keep;
        Settings.Current = new Settings { SigningKey = TestPlayer.Key, PasswordSalt = TestPlayer.Salt };
        Settings.Current.UseOne($"http://{Harbour.Host}:{Harbour.Port}");
    }

    public override void Dispose()
    {
        Loop.Quit();
        EngineLog.Received -= Keep;
        Harbour.DisposeAsync().AsTask().GetAwaiter().GetResult();
        Settings.Current = new Settings();
        Device.Current = device;
        base.Dispose();
        Directory.Delete(folder, recursive: true);
        GC.SuppressFinalize(this);
    }

    /// <summary>Lets the game run until it is so, with real time for those who answer in threads of their own.</summary>
    protected void Until(string what, Func<bool> isSo)
    {
        for (var tries = 0; tries < 3000; tries++)
        {
            Frame();
            if (isSo()) return;
            Thread.Sleep(5);
        }
        Assert.Fail($"Waited in vain until {what}. The player reads: {string.Join(" | ", Shown)}\n{string.Join('\n', log.TakeLast(30).Select(static line => line.Text + line.Stack))}");
    }

    protected void UntilRead(string text) => Until($"\"{text}\" is there", () => Shown.Any(it => it.Contains(text)));

    /// <summary>All texts that aren't hidden.</summary>
    protected static IEnumerable<string> Shown =>
        from root in Scenes.Roots
        from text in root.GetBelow<Text>()
        where text.IsOn && text.Value.Length > 0 && IsInSight(text.Object)
        select text.Value;

    protected bool HasFailed(LogKind kind) { lock (log) return log.Exists(line => line.Kind == kind); }

    private static bool IsInSight(SceneObject? it)
    {
        for (; it is not null; it = it.Parent)
            if (it.Position.Z <= Engine.view.Canvas.Hidden) return false;
        return true;
    }

    private void Keep(LogLine line)
    {
        lock (log) log.Add(line);
    }
}
