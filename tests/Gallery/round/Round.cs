using Client.boot.loading;
using Client.framework.gui;
using Client.ui;
using Dravenholt.developing;
using Engine.frames;
using Engine.input;
using Engine.ui;
using Gallery.harbour;
using Harbour;
using Harbour.net;
using Harbour.ready;
using Harbour.time;
using Protocol.data;

namespace Gallery.round;

/// <summary>The veteran's walk through all <see cref="Stops"/>, in the real client against a real harbour. It ends where it began.</summary>
public class Round : IDisposable
{
    private const int MostTabs = 16;
    private const double OneFrame = 1 / 30.0, LongFrame = .2, BetweenMoves = .3;   // seconds

    private readonly string roleid;
    private DateTimeOffset nextBeat;

    public Round()
    {
        Home = new ReadyHarbour(Time);
        roleid = Home.NewCaptain(Ready.Veteran, Stops.Home);
        AtHarbour(captain => Stops.Prepare(captain, Home.Get<GameData>()));
        Home.StartClient(Time);
    }

    public ReadyHarbour Home { get; }

    protected ManualTime Time { get; } = new();

    /// <summary>Seconds at each stop and tab.</summary>
    protected virtual double Stay => BetweenMoves;

    public void LogIn()
    {
        var isIn = false;
        Home.LogIn(roleid, () => isIn = true);
        Make(Move.Await(() => isIn && !MainLoading.IsInSight));
    }

    /// <param name="word">Of the windows, only those that have it in their names are opened.</param>
    /// <returns>The stops that weren't reached, each with the reason.</returns>
    public List<string> Go(string word = "")
    {
        List<string> missed = [];
        var isWindowLeftOpen = false;   // then the next stop is what closes it
        foreach (var stop in Stops.All)
        {
            var isWanted = stop.IsCalled(word);
            if (!isWanted && !stop.LeadsOn && !isWindowLeftOpen) continue;
            isWindowLeftOpen = stop is { LeadsOn: true, Window: not null };
            if (Reach(stop) is { } obstacle) missed.Add($"{stop.Name}: {obstacle}. The player reads: {string.Join(" | ", Sight.Texts().Select(Markup.Strip).TakeLast(20))}");
            else if (isWanted) LookAround(stop);
            if (!stop.LeadsOn) CloseAll();
        }
        // Whoever goes round and round measures the game, and not these.
        Home.Traffic.Asked.Clear();
        Home.Traffic.Told.Clear();
        return missed;
    }

    public void AtHarbour(Action<Captain> work) => Home.With(roleid, work);

    public virtual void Dispose()
    {
        Loop.Quit();
        Loop.Reset();
        Home.Dispose();
    }

    /// <returns>Null: done. Else what stands in the way.</returns>
    public static string? Tap(string name)
    {
        var obstacle = "";
        foreach (var form in Wording.Forms(name))
        {
            if (Sight.Reach(form, out obstacle) is not (_, var at)) continue;
            Touches.Down(Touches.Mouse, at);
            Touches.Up(Touches.Mouse, at);
            return null;
        }
        return $"\"{name}\" is {obstacle}";
    }

    protected virtual void Frame() => Loop.Step();

    /// <summary>Makes the last move of a window's way, and plays until the window stands.</summary>
    protected virtual string? Open(Stop stop) => Make(stop.Way[^1]) ?? Make(new Move(_ => Stands(stop.Window!) ? null : "it doesn't open"));

    /// <summary>The stop has come to rest.</summary>
    /// <param name="tab">The caption of the tab that has been chosen since. "": none.</param>
    protected virtual void Look(Stop stop, string tab) { }

    private string? Make(Move move)
    {
        var (patience, frame) = move.IsLong ? (600, LongFrame) : (30, OneFrame);
        for (double left = patience; move.Attempt(this) is { } obstacle; left -= frame)
        {
            if (left <= 0) return obstacle;
            Step(frame);
        }
        return null;
    }

    public void Play(double seconds)
    {
        for (var left = seconds; left > 0; left -= OneFrame) Step(OneFrame);
    }

    private static bool Stands(Type window) => InFront?.GetType() == window;

    private static MonoWapper? InFront => Panel.Front ?? (MonoWapper?)FullScreenView.Shown.LastOrDefault()?.Get<FullScreenView>();

    private void Step(double seconds)
    {
        Time.Advance(TimeSpan.FromSeconds(seconds));
        if (Time.GetUtcNow() >= nextBeat)
        {
            nextBeat = Time.GetUtcNow() + Beat.Pause;
            Home.Get<GameServer>().Beat();
        }
        Frame();
    }

    private string? Reach(Stop stop)
    {
        foreach (var move in stop.Window is null ? stop.Way : stop.Way[..^1])
        {
            if (Make(move) is { } obstacle) return obstacle;
            Play(BetweenMoves);
        }
        return stop.Window is null ? null : Open(stop);
    }

    private void LookAround(Stop stop)
    {
        Play(Stay);
        Look(stop, "");
        HashSet<TabBtn> seen = [];
        while (seen.Count < MostTabs && stop.Window is not null && Stands(stop.Window))
        {
            var tabs = InFront!.Object.GetBelow<Button>().Where(static button => button.Object.ActiveInTree).Select(static button => button.Clicked?.Target).OfType<TabBtn>().ToArray();
            seen.UnionWith(tabs.Where(static tab => tab.isSelected));
            // Those within a tab come before the next one beside it.
            if (tabs.Except(seen).MaxBy(static tab => tab.transform.Path.Count('/')) is not { } next) return;
            seen.Add(next);
            next.SelectHandler();
            Play(Stay);
            Look(stop, next.label.Length > 0 ? next.label : $"{next.idx}");
        }
    }

    private void CloseAll()
    {
        // One may open the next when it is closed.
        for (var tries = 0; tries < 3 && InFront is not null; tries++)
        {
            Panel.CloseLv(LayerDistance.Lv1);
            FullScreenView.CloseAll();
            Play(BetweenMoves);
        }
    }
}
