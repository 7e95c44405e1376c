using System.Diagnostics;
using Client.framework;
using Engine.Desktop;
using Engine.device;
using Gallery.round;

namespace Bench;

/// <summary>
/// Every window of the veteran at its first opening in a new process: all frames together, from the one that makes it to the first
/// that shows it filled, with every letter and picture. The harbour's work on its answers is told apart, as it has its own threads.
/// </summary>
public sealed class WindowOpenings : IMeasure
{
    private const int Processes = 3, Named = 3;
    private const string WarmingUp = "(warm-up)", Answer = "(answer) ";

    public IEnumerable<Figure> Measure()
    {
        var runs = Enumerable.Range(0, Processes).Select(static _ => Task.Run(static () => Apart.Run("openings", isAhead: true, drawsAlone: true))).ToArray();
        var best = runs.SelectMany(static run => run.Result)
            .GroupBy(static said => said.Name, static said => said.Value, static (name, times) => (Name: name, Time: times.Min()))
            .OrderByDescending(static it => it.Time).ToList();
        var windows = best.FindAll(static it => it.Name != WarmingUp && !it.Name.StartsWith(Answer));
        var answer = best.Find(static it => it.Name.StartsWith(Answer));

        yield return new Figure("fetching for all windows, from the sign-in on", best.Find(static it => it.Name == WarmingUp).Time, "s");
        yield return new Figure($"first opening, the middle one of {windows.Count} windows", windows[windows.Count / 2].Time, "ms");
        foreach (var (name, time) in windows.Where(static (it, place) => place < Named || it.Time > Limit.FrameOf60.Most))
            yield return new Figure($"first opening of {name}", time, "ms") { Limit = Limit.FrameOf60 };
        yield return new Figure($"slowest first answer of the harbour, to {answer.Name[Answer.Length..]}", answer.Time, "ms");
    }

    internal static int Play()
    {
        Device.Current = new DesktopDevice();
        using var round = new TimedRound();
        Apart.Say(WarmingUp, round.Arrive());
        round.GoAllTheWay();
        return 0;
    }

    private sealed class TimedRound : PaintedRound
    {
        private Type? awaited;   // null: no window is being opened
        private double own, served;

        protected override string? Open(Stop stop)
        {
            (awaited, own, served) = (stop.Window, 0, 0);
            var obstacle = base.Open(stop);
            // The game shows no frame with holes, so the player waits for what is still being read.
            var began = Stopwatch.GetTimestamp();
            while (Easel.Painter.Missing > 0) Easel.Frame();
            Apart.Say(stop.Name, own + Stopwatch.GetElapsedTime(began).TotalMilliseconds);
            Apart.Say(Answer + stop.Name, served);
            awaited = null;
            return own > 0 ? obstacle : $"it wasn't timed. {obstacle}";
        }

        protected override void Frame()
        {
            var before = Home.Traffic.Serving;
            var (time, serving) = (Easel.Frame(), (Home.Traffic.Serving - before).TotalMilliseconds);
            if (IsOpening) (own, served) = (own + time - serving, served + serving);
            // The round is many times faster than a player, for whom the pictures of the way would be there by now.
            else Easel.Painter.Finish();
        }

        private bool IsOpening => awaited is not null && Core.uiCanvas.gameObject.Children.Any(it => it.Active && it.Behaviours.Any(awaited.IsInstanceOfType));
    }
}
