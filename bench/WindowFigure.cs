using System.Diagnostics;
using Client.boot;
using Client.framework;
using Client.framework.text;
using Engine.device;
using Engine.frames;
using Engine.layouts;

namespace Bench;

/// <summary>A window must open within a frame of 60 in a second, also the first time, when its layout is still unread.</summary>
public sealed class WindowFigure : IMeasure
{
    private const double FrameMilliseconds = 1000 / 60.0;

    public IEnumerable<Figure> Measure()
    {
        Device.Current = new Device();
        Loop.Reset();
        Main.LoadRoots();
        Core.Init();
        C.Init();
        var windows = Layouts.Names.Where(static name => name is not ("Main" or "Signin" or "City")).ToArray();

        // Once for the runtime, which compiles what it meets first.
        foreach (var name in windows) Open(name);
        Layouts.Forget();
        var (first, slowest) = windows.Select(static name => (Open(name), name)).Max();
        yield return new Figure($"open a window, its first time ({slowest})", first, "ms", first / FrameMilliseconds);
        var again = windows.Max(Open);
        yield return new Figure("open a window, later on", again, "ms", again / FrameMilliseconds);
        Loop.Reset();
    }

    private static double Open(string name)
    {
        var start = Stopwatch.GetTimestamp();
        var window = Layouts.Build(name, Core.uiCanvas.gameObject);
        var time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        window.DestroyNow();
        return time;
    }
}
