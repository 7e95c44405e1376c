using System.Diagnostics;
using Engine.Desktop.listening;

namespace Engine.Desktop;

/// <summary>A screen that nobody sees, for pictures and tests on machines without one.</summary>
public sealed class VirtualScreen : IDisposable
{
    /// <summary>
    /// Runs the server until its own input ends, whatever the terminal tells it. The system ends that input when this process is gone,
    /// also when it was killed; otherwise the screen would stay for ever.
    /// </summary>
    private const string Keeper = """Xvfb "$@" & trap "" HUP INT TERM; exec >&-; read -r _; kill $!; wait""";

    private readonly Process server;

    private VirtualScreen(Process server, string name)
    {
        this.server = server;
        Name = name;
    }

    /// <summary>As in DISPLAY.</summary>
    public string Name { get; }

    /// <summary>Whether windows can open here.</summary>
    public static bool HasDisplay => !OperatingSystem.IsLinux() ||
        !string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY")) || !string.IsNullOrEmpty(Environment.GetEnvironmentVariable("WAYLAND_DISPLAY"));

    /// <summary>Starts one for this process unless it has a screen already. Null: it has.</summary>
    public static VirtualScreen? StartIfNeeded(int width = 1920, int height = 1080)
    {
        if (HasDisplay) return null;
        var screen = Start(width, height);
        screen.Enter();
        return screen;
    }

    /// <summary>From now on this process opens its windows here.</summary>
    public void Enter() => SetDisplay(Name);

    private static void SetDisplay(string name)
    {
        Environment.SetEnvironmentVariable("DISPLAY", name);
        Sdl.SDL_setenv("DISPLAY", name, 1);   // native libraries don't see what .NET sets
    }

    /// <param name="memory">A folder in which the screen's pixels lie as a file, for whoever takes pictures of it.</param>
    public static VirtualScreen Start(int width = 1920, int height = 1080, string? memory = null)
    {
        // It chooses a free number itself.
        string[] words = ["-displayfd", "1", "-screen", "0", $"{width}x{height}x24", "-nolisten", "tcp", "-noreset"];
        var command = new ProcessStartInfo("sh", ["-c", Keeper, "sh", .. words, .. memory is null ? (string[])[] : ["-fbdir", memory]])
        {
            RedirectStandardInput = true, RedirectStandardOutput = true, RedirectStandardError = true,
        };
        var server = Process.Start(command)!;
        server.ErrorDataReceived += static (_, _) => { };
        server.BeginErrorReadLine();
        if (server.StandardOutput.ReadLine() is not { Length: > 0 } number)
            throw new InvalidOperationException("There is no display, and no virtual one starts. Is xvfb installed?");
        var screen = new VirtualScreen(server, ":" + number);
        AppDomain.CurrentDomain.ProcessExit += (_, _) => screen.Dispose();
        return screen;
    }

    public void Dispose()
    {
        server.StandardInput.Close();
        server.WaitForExit(2000);
        if (Environment.GetEnvironmentVariable("DISPLAY") == Name) SetDisplay("");
    }
}
