using System.Diagnostics;
using Client.boot;
using Client.framework;
using Engine.Desktop;
using Engine.device;
using Engine.frames;
using Engine.layouts;

namespace Bench;

/// <summary>
/// How long the slowest of all layouts takes to stand: at its first opening, when its file is read and measured, and at the
/// next ones. The comparison is with a frame of 60 in a second, since a window must open within one.
/// </summary>
public sealed class WindowOpening : IMeasure
{
    private const int Rounds = 5;
    private const double FrameMilliseconds = 1000 / 60.0;

    public IEnumerable<Figure> Measure()
    {
        Device.Current = new DesktopDevice();
        Loop.Reset();
        Main.LoadRoots();
        Core.Init();
        string[] names = [.. Layouts.Names.Where(static name => !Layouts.IsScene(name))];
        var (first, again) = (new double[names.Length], new double[names.Length]);
        Array.Fill(first, double.MaxValue);
        Array.Fill(again, double.MaxValue);
        for (var round = 0; round < Rounds; round++)
        {
            Layouts.Forget();
            for (var i = 0; i < names.Length; i++)
            {
                first[i] = Math.Min(first[i], Open(names[i]));
                again[i] = Math.Min(again[i], Open(names[i]));
            }
        }
        yield return new Figure($"first opening of {names[Array.IndexOf(first, first.Max())]}", first.Max(), "ms", first.Max() / FrameMilliseconds);
        yield return new Figure($"next opening of {names[Array.IndexOf(again, again.Max())]}", again.Max(), "ms", again.Max() / FrameMilliseconds);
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
