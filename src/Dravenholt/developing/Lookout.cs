using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Numerics;
using Client.boot;
using Client.boot.loading;
using Client.framework.gui;
using Engine.Desktop;
using Engine.device;
using Engine.frames;

namespace Dravenholt.developing;

/// <summary>
/// Calls a test on this machine and tells it what the window shows: one question a line, one line back. It only looks; whoever
/// wants to do something uses mouse and keys, as players do.
/// </summary>
internal sealed class Lookout : IDisposable
{
    private readonly TcpClient test = new();
    private readonly DesktopWindow window;
    private readonly HashSet<string> known = [], news = [];
    private readonly ConcurrentQueue<string> failures = [];

    private Lookout(DesktopWindow window)
    {
        this.window = window;
        EngineLog.Received += NoteFailure;
    }

    /// <summary>Null: nobody asked for it.</summary>
    public static Lookout? CallIfAsked(int port, DesktopWindow window)
    {
        if (port == 0) return null;
        var lookout = new Lookout(window);
        _ = lookout.Talk(port);
        return lookout;
    }

    public void Dispose()
    {
        window.Shown -= NoteNews;
        EngineLog.Received -= NoteFailure;
        test.Dispose();
    }

    /// <summary>The harbour tells of its own in plain lines.</summary>
    private void NoteFailure(LogLine line)
    {
        if (line.Kind == LogKind.Exception || line.Text.StartsWith("harbour:") && line.Text.Contains("Exception")) failures.Enqueue(line.Text + line.Stack);
    }

    private string OnScreen(Vector2 at) => $"{window.Window.Position.X + (int)at.X} {window.Window.Position.Y + (int)(Engine.view.Screen.Height - at.Y)}";

    /// <summary>A notice may have come and gone before a busy test looks again; a player would have read it.</summary>
    private void NoteNews()
    {
        foreach (var text in Sight.Texts())
            if (!known.Contains(text)) news.Add(text);
    }

    private string BeginNews()
    {
        window.Shown -= NoteNews;
        window.Shown += NoteNews;
        news.Clear();
        known.Clear();
        known.UnionWith(Sight.Texts());
        return "";
    }

    /// <summary>Without a graphics card each picture is the processor's work, and a test asks for those that it needs.</summary>
    private string Pace(int framesPerSecond)
    {
        window.Pace(framesPerSecond);
        window.PictureLasts = TimeSpan.FromSeconds(1);
        return "";
    }

    private string Paint()
    {
        window.IsWanted = true;
        return "";
    }

    private async Task Talk(int port)
    {
        try
        {
            await test.ConnectAsync(IPAddress.Loopback, port);
            using var reader = new StreamReader(test.GetStream());
            await using var writer = new StreamWriter(test.GetStream()) { AutoFlush = true };
            while (await reader.ReadLineAsync() is { } question)
            {
                var answer = new TaskCompletionSource<string>(TaskCreationOptions.RunContinuationsAsynchronously);
                MainThread.Post(() => answer.SetResult(Answer(question)));
                await writer.WriteLineAsync(await answer.Task);
            }
        }
        catch (SocketException e)
        {
            EngineLog.Error($"Nobody listens at the developers' port {port}: {e.Message}");
        }
        catch (Exception e) when (e is IOException or ObjectDisposedException) { }   // the test has left, or the game ends
    }

    private string Answer(string question)
    {
        try
        {
            return question.Split(' ', 2) switch
            {
                ["where", var name] => Sight.Reach(name, out var obstacle) is (_, var at) ? $"at {OnScreen(at)}" : obstacle,
                ["touchable"] => string.Join(" | ", Sight.Touchable().Select(it => $"{OnScreen(it.At)} {it.Path}")),
                ["failures"] => string.Join(" | ", failures).ReplaceLineEndings(" "),
                ["scene"] => Engine.view.Screen.IsCovered ? "" : Engine.scene.Scenes.ActiveName,
                ["listens"] => window.IsActive ? "yes" : "no",   // keys go to the window that the player has chosen
                ["shown"] => string.Join(" | ", Sight.Texts()),
                ["playing"] => Proxies.isLogin && Proxies.scene.currScene != SceneName.Signin && !MainLoading.IsInSight ? "yes" : "no",
                ["typed"] => Engine.ui.TextField.Focused?.Value.ReplaceLineEndings(" ") ?? "",
                ["windows"] => $"{Panel.GetLivePanels().Count}",
                ["pace", var frames] => Pace(int.Parse(frames)),
                ["paint"] => Paint(),
                ["painted"] => window.IsWanted ? "no" : "yes",
                ["watch"] => BeginNews(),
                ["news"] => string.Join(" | ", news),   // all that came up since then, even if it has gone
                _ => "?",
            };
        }
        catch (Exception failure)
        {
            EngineLog.Failure(failure);
            return "? " + failure.Message;
        }
    }
}
