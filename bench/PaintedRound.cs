using System.Diagnostics;
using Client.boot;
using Gallery.round;

namespace Bench;

/// <summary>A round in a game that has been started as the program starts it. Its frames are drawn, but their pixels aren't filled.</summary>
internal abstract class PaintedRound : Round
{
    // Not sooner: starting a client makes the engine forget who listens to it.
    protected PaintedRound() => Easel = new Easel { FillsPixels = false };

    public Easel Easel { get; }

    /// <summary>Logs in, and stands on the quay until the game has fetched what it fetches by itself.</summary>
    /// <returns>How many seconds that took at sixty frames a second.</returns>
    public double Arrive()
    {
        var warmUp = WarmUp.Begin();
        LogIn();
        var began = Stopwatch.GetTimestamp();
        Easel.Follow(() =>
        {
            Time.Advance(TimeSpan.FromMilliseconds(Limit.FrameOf60.Most));
            return !warmUp.IsDone || Easel.Painter.IsStocking;
        });
        Easel.Painter.Finish();
        return Stopwatch.GetElapsedTime(began).TotalSeconds;
    }

    /// <summary>A figure about a round that left something out would be no figure.</summary>
    public void GoAllTheWay()
    {
        if (Go() is [var missed, ..]) throw new InvalidOperationException(missed);
    }

    public override void Dispose()
    {
        Easel.Dispose();
        base.Dispose();
    }
}
