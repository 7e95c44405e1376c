/*
 * Opens the captains' window twenty times after a clear and twenty times after a mere close, and
 * keeps the quickest of each. Open needs another panel, or none, in front: with Captain there
 * already its loop would end at once, and only the call to Show would be timed.
 */
using System.Diagnostics;
using Client.boot;
using Client.fleet.captains;
using Client.framework.gui;
using Engine.Desktop;
using Engine.device;
using Engine.frames;
using Gallery;

namespace Bench;

/// <summary>The captains' window with everybody in it, made anew and opened again, against a frame of 60.</summary>
public sealed class CaptainsOpening : IMeasure
{
    private const int Everybody = 101, Rounds = 20, FramesToLogIn = 120;

    public IEnumerable<Figure> Measure()
    {
        Device.Current = new DesktopDevice();
        GalleryCase.Of("captain").Single(static it => it.Name == "Everybody").Open();
        for (var frame = 0; frame < FramesToLogIn; frame++) Loop.Step();
        // Fewer captains would make the figures look better than they are, so the run fails
        // instead.
        if (Proxies.captain.captainlist.Count < Everybody) throw new InvalidOperationException("Not all captains serve.");

        var (first, again) = (double.MaxValue, double.MaxValue);
        for (var round = 0; round < Rounds; round++)
        {
            Panel.Clear();
            // Outside the timing, so that what the clearing leaves to the next frame isn't charged
            // to the opening.
            Loop.Step();
            first = Math.Min(first, Open());
            Panel.CloseLv(LayerDistance.Lv1);
            again = Math.Min(again, Open());
        }
        yield return new Figure($"first opening of {Proxies.captain.captainlist.Count} captains", first, "ms") { Limit = Limit.FrameOf60 };
        yield return new Figure("their next opening", again, "ms") { Limit = Limit.FrameOf60 };
        Loop.Reset();
    }

    /// <summary>From the tap until the filled window stands.</summary>
    private static double Open()
    {
        var start = Stopwatch.GetTimestamp();
        Captain.Show(0);
        while (Panel.Front is not Captain) Loop.Step();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
