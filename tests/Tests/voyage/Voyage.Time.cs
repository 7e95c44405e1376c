using Engine.frames;

namespace Tests.voyage;

// Time passes only when the test lets it.
public sealed partial class Voyage
{
    /// <summary>Seconds in which a request is answered and its window has drawn the answer.</summary>
    public const double Moment = .2;

    private static readonly TimeSpan OneFrame = TimeSpan.FromSeconds(1 / 30.0);

    private long nextBeat;    // a timestamp, since a test may set the clock back

    /// <summary>Null: nothing.</summary>
    public Action? BeforeEachFrame { get; set; }

    /// <summary>Frame by frame.</summary>
    public Voyage Plays(double seconds)
    {
        for (var left = seconds; left > 1e-9; left -= OneFrame.TotalSeconds) Step(OneFrame);
        return Sound();
    }

    /// <summary>As on a slow machine, in frames of so many seconds.</summary>
    public Voyage Hurries(double seconds, double frame = .2)
    {
        for (var left = seconds; left > 1e-9; left -= frame) Step(TimeSpan.FromSeconds(frame));
        return Sound();
    }

    /// <summary>Hours pass quickly with the game open: a minute in each frame, so that no request expires on the way.</summary>
    public Voyage Waits(TimeSpan time)
    {
        for (var (left, minute) = (time, TimeSpan.FromMinutes(1)); left > TimeSpan.Zero; left -= minute) Step(left < minute ? left : minute);
        return Plays(Moment);
    }

    /// <summary>Plays until it is so, for at most so many seconds of the game's time.</summary>
    public Voyage Until(string what, Func<bool> isSo, double within = 30) => Until(what, () => isSo() ? null : "", within);

    /// <param name="attempt">Null: done. Else what stands in the way.</param>
    private Voyage Until(string what, Func<string?> attempt, double within)
    {
        for (var left = within; attempt() is { } obstacle; left -= OneFrame.TotalSeconds)
        {
            if (left <= 0) Assert.Fail($"Waited in vain until {what}. {obstacle}\nThe player reads: {string.Join(" | ", Shown)}\n{Failures()}\n{LastWords()}");
            Step(OneFrame);
        }
        return Sound();
    }

    private void Step(TimeSpan time)
    {
        Time.Advance(time);
        BeforeEachFrame?.Invoke();
        if (Time.GetTimestamp() >= nextBeat)
        {
            nextBeat = Time.GetTimestamp() + Harbour.time.Beat.Pause.Ticks;
            Get<Harbour.net.GameServer>().Beat();
        }
        Loop.Step();
        if (Home.IsOverSockets) AwaitAnswers();
    }

    /// <summary>Sockets take real time, during which the game's stands still.</summary>
    private static void AwaitAnswers()
    {
        const int MostMilliseconds = 20_000;
        // A log-in waits for a push.
        if (Client.boot.loading.MainLoading.instance is not null) Thread.Sleep(50);
        for (var waited = 0; waited < MostMilliseconds && Client.net.Model.conn.GetSocket() is { IsWaiting: true }; waited++)
        {
            Thread.Sleep(1);
            Loop.Step();
        }
    }

    private Voyage Sound()
    {
        if (Failures() is { Length: > 0 } failures) Assert.Fail(failures);
        return this;
    }

    private string LastWords() => "Last told: " + string.Join(", ", Told.TakeLast(12).Select(static it => it.status == 0 ? it.cmd : $"{it.cmd} refused with {it.status}"))
        + "\n" + string.Join('\n', TakeComplaints().Distinct().TakeLast(8));
}
