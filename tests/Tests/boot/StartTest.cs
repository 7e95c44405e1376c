using Client.boot;
using Client.net;
using Engine.device;
using Engine.frames;
using Engine.scene;
using Engine.ui;
using Harbour;
using Tests.framework;
using Tests.harbour;

namespace Tests.boot;

/// <summary>The whole client, started as players start it, against a harbour; only the window is missing.</summary>
public abstract class StartTest : ClientTest
{
    private readonly List<LogLine> log = [];

    protected HarbourHost Harbour { get; }

    /// <param name="folder">The harbour's. Null: it keeps nothing.</param>
    protected StartTest(string? folder = null)
    {
        EngineLog.Received += Keep;
        Harbour = HarbourHost.Start(TestPlayer.Harbour with { Clock = Time, DataFolder = folder }).GetAwaiter().GetResult();
        Settings.Current = new Settings { SigningKey = TestPlayer.Key, PasswordSalt = TestPlayer.Salt };
        Settings.Current.UseOne($"http://{Harbour.Host}:{Harbour.Port}");
    }

    public override void Dispose()
    {
        Loop.Quit();
        Harbour.DisposeAsync().AsTask().GetAwaiter().GetResult();
        EngineLog.Received -= Keep;
        Settings.Current = new Settings();
        base.Dispose();
    }

    /// <summary>Lets the game run until it is so, with real time for those who answer in threads of their own.</summary>
    /// <param name="unanswered">So many web requests never get an answer: the game loses its patience with them.</param>
    protected void Until(string what, Func<bool> isSo, int unanswered = 0)
    {
        for (var tries = 0; tries < 3000; tries++)
        {
            Frame();
            if (isSo()) return;
            Thread.Sleep(2);
            // On a busy machine, it would else lose its patience before anybody could answer.
            SpinWait.SpinUntil(() => WebRequest.UnderWay <= unanswered, TimeSpan.FromMinutes(1));
        }
        lock (log) Assert.Fail($"Waited in vain until {what}. The player reads: {string.Join(" | ", Shown)}\n{string.Join('\n', log.TakeLast(40).Select(static line => line.Text + line.Stack))}");
    }

    protected void UntilRead(string text, int unanswered = 0) => Until($"\"{text}\" is there", () => Shown.Contains(text), unanswered);

    /// <summary>All texts that the player can see.</summary>
    protected static IEnumerable<string> Shown =>
        from root in Scenes.Roots
        from text in root.GetBelow<Text>()
        where text.IsOn && text.Value.Length > 0 && IsInSight(text.Object)
        select text.Value;

    /// <summary>How many lines of the log hold this text.</summary>
    protected int Logged(string text) { lock (log) return log.Count(line => line.Text.Contains(text)); }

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
