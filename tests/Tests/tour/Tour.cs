using System.Diagnostics;
using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using Engine.Desktop;
using Gallery;
using Harbour.ready;
using Protocol.codes;

namespace Tests.tour;

/// <summary>
/// Plays the real program as a player does: in a window, with mouse and keys. Each step waits until it can be done and leaves
/// its picture in out/tour. What takes longer than a player would wait fails with a sentence.
/// </summary>
public sealed partial class Tour : IDisposable
{
    /// <summary>With this and one seed, a tour meets the same prices, activities and folk on every day that it is run.</summary>
    private const string Monday = "2026-05-04T10:00:00";

    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(45);
    private static readonly TimeSpan Settling = TimeSpan.FromMilliseconds(400);

    /// <summary>A game takes about half a core, and the other checks run beside them.</summary>
    private static readonly SemaphoreSlim Screens = new(Environment.ProcessorCount);

    private readonly string folder = Directory.CreateTempSubdirectory("tour").FullName;
    private readonly string album;
    private readonly VirtualScreen screen;
    private readonly ProcessStartInfo program;
    private readonly GameLine line = new();
    private readonly Action<string> set;
    private Process game;
    private readonly List<string> complaints = [];
    private int steps;

    /// <param name="name">Names the folder of its pictures.</param>
    /// <param name="settings">More lines for the player's settings file, such as "\"operator\": {…},".</param>
    /// <param name="page">A page of the gallery to tour instead of the game. Null: the game.</param>
    /// <param name="developer">More of the developer's settings, such as "\"haste\": 60,".</param>
    /// <param name="from">The folder of another build of the game. Null: the one beside the tests.</param>
    public Tour(string name, string settings = "", int width = 1280, int height = 720, string? page = null, string developer = "", string? from = null)
    {
        Screens.Wait();
        album = Path.Combine(Repository.Root, "out", "tour", name);
        if (Directory.Exists(album)) Directory.Delete(album, recursive: true);
        Directory.CreateDirectory(album);

        Directory.CreateDirectory(Path.Combine(folder, "Dravenholt"));
        set = more => File.WriteAllText(Path.Combine(folder, "Dravenholt", "settings.json"),
            $$"""{ {{settings}} "window": { "width": {{width}}, "height": {{height}} }, "developer": { "seed": 1, {{developer}} {{more}} "port": {{line.Port}} } }""");
        set("");

        screen = VirtualScreen.Start(width, height, folder);
        string[] words = page is null
            ? [Path.Combine(from ?? AppContext.BaseDirectory, "Dravenholt.dll")]
            : [Path.Combine(AppContext.BaseDirectory, "Gallery.dll"), page, "--port", $"{line.Port}", "--size", $"{width}x{height}"];
        program = new ProcessStartInfo("dotnet", words) { RedirectStandardError = true };
        (program.Environment["DISPLAY"], program.Environment["XDG_DATA_HOME"]) = (screen.Name, folder);
        program.Environment["ALSOFT_DRIVERS"] = "null";   // plays all sounds, for nobody
        program.Environment["LP_NUM_THREADS"] = "2";      // of the software renderer
        try
        {
            Open();
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    /// <summary>A guest who has just begun as a ready-made captain and stands on the quay, with nothing open.</summary>
    /// <param name="at">The name of a port. "": the home of the camp.</param>
    /// <param name="clock">The harbour's at the start, as "2026-05-10T19:55:00". Null: a Monday morning.</param>
    /// <param name="raid">Percent of the captain's power: such a fleet attacks as soon as cargo is under way. 0: by the rules.</param>
    /// <param name="supplies">For team battles. Null: full stores.</param>
    public static Tour As(Ready ready, string name, string at = "", int camp = CampType.CAMP_N, string? clock = null, double haste = 1, string settings = "",
        int raid = 0, int? supplies = null, bool hasBought = true)
    {
        var tour = new Tour(name, settings, developer: string.Create(CultureInfo.InvariantCulture, $"\"ready\": \"{ready}\", \"at\": \"{at}\", \"haste\": {haste}, \"raid\": {raid}, \"bought\": {(hasBought ? "true" : "false")}, \"supplies\": {supplies?.ToString() ?? "null"}, {ClockAt(clock ?? Monday)}"));
        try
        {
            tour.Clicks("platBtns/游客").Clicks("btnStart").Clicks($"camp{camp}Btn").Clicks("启程");
            return tour.Arrives();
        }
        catch
        {
            tour.Dispose();
            throw;
        }
    }

    /// <summary>The player's; the harbour has its own inside.</summary>
    public string DataFolder => Path.Combine(folder, "Dravenholt");

    /// <summary>The first talk of a new captain.</summary>
    public Tour ListensToTom() => Sees("醒醒").Taps("more").Sees("你奶奶").Taps("more").Sees("海的那边").Taps("more").Sees("她当年").Taps("more");

    /// <summary>Away from home, old Tom lets a newcomer go after the first purchase. Until then nothing else can be touched.</summary>
    public Tour BuysWithTom() => Sees("门槛高").Taps("ring").Sees("头一样货").Taps("ring").Sees("只能在北欧卖出").Presses("Escape").SeesNoMore("城市货物");

    /// <summary>Waits for the end of a log-in, and closes the windows that open by themselves then.</summary>
    public Tour Arrives()
    {
        Until("the captain is in the game", () => Ask("playing") == "yes" ? null : "written there: " + Ask("shown"));
        Until("nothing is open", () =>
        {
            Settle();
            // It may be gone again by the time that the hand is there, so nobody waits for it.
            if (Ask("where tasknew").Split(' ') is ["at", var x, var y]) Xdotool("mousemove", x, y, "click", "1");
            else if (Ask("windows") == "0") return null;
            else Xdotool("key", "Escape");
            return "a window stays";
        });
        return Done("arrives");
    }

    private static string ClockAt(string? time) => time is null ? "" : $"\"clock\": \"{time}\",";

    /// <summary>On the way to what the tour is about: no picture is taken.</summary>
    private Tour Clicks(string name)
    {
        PointAt(name);
        Xdotool("click", "1");
        Settle();
        return this;
    }

    [MemberNotNull(nameof(game))]
    private void Open()
    {
        game = Process.Start(program)!;
        game.ErrorDataReceived += (_, e) => { if (!string.IsNullOrEmpty(e.Data)) lock (complaints) complaints.Add(e.Data); };
        game.BeginErrorReadLine();

        Until("the game opens", () =>
        {
            if (line.Opens()) return null;
            return game.HasExited ? throw new InvalidOperationException("The game ended at once: " + Complaints) : "it doesn't call";
        });
        Ask("pace 30");
        Until("the window listens", () => Ask("listens") == "yes" ? null : "it has no focus");
    }

    /// <summary>Waits until it is written somewhere in the window, or was for a moment since the last tap or key.</summary>
    public Tour Sees(string text)
    {
        Until($"the player sees \"{text}\"", () => Holds(Ask("news"), text) || Holds(Ask("shown"), text) ? null : "written there: " + Ask("shown"));
        return Done("sees " + text);
    }

    /// <summary>For a tour that tries again: whether the text comes within a few seconds.</summary>
    public bool Comes(string text, double seconds)
    {
        for (var began = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(began).TotalSeconds < seconds; Thread.Sleep(100))
            if (Holds(Ask("shown"), text)) return true;
        return false;
    }

    /// <summary>As <see cref="Sees"/>, for what lies at the end of a long way.</summary>
    public Tour SailsUntil(string text)
    {
        Until($"the fleet has come to \"{text}\"", () => Holds(Ask("shown"), text) ? null : "written there: " + Ask("shown"), 4 * Patience);
        return Done("comes to " + text);
    }

    /// <summary>Waits until something can be made of all that is written in the window, from the back to the front.</summary>
    public T Finds<T>(string what, Func<string[], T?> read) where T : class
    {
        T? found = null;
        Until(what, () => (found = read(Ask("shown").Split(" | "))) is null ? "written there: " + Ask("shown") : null, 4 * Patience);
        return found!;
    }

    public Tour SeesNoMore(string text)
    {
        Until($"\"{text}\" is gone", () => Holds(Ask("shown"), text) ? "it is still there" : null);
        return Done("sees no more " + text);
    }

    /// <summary>Waits for a text that the tour can't know beforehand, such as a name, and gives its letters.</summary>
    public string Reads(string what, Func<string, bool> isIt)
    {
        string? found = null;
        Until($"the player sees {what}", () =>
        {
            var shown = Ask("shown");
            found = shown.Split(" | ").Select(Engine.ui.Markup.Strip).FirstOrDefault(isIt);
            return found is null ? "written there: " + shown : null;
        });
        return found!;
    }

    /// <summary>Clicks what has this text or name, once nothing covers it.</summary>
    public Tour Taps(string name)
    {
        PointAt(name);
        Xdotool("click", "1");
        return Done("taps " + name);
    }

    /// <summary>Turns the wheel over something, towards the top of what scrolls there.</summary>
    public Tour ScrollsUp(string name, int steps)
    {
        PointAt(name);
        Xdotool("click", "--repeat", $"{steps}", "--delay", "20", "4");
        return Done("scrolls up");
    }

    /// <summary>Clicks where nothing has a name, as on the water: so many pixels to the right of and below something that has.</summary>
    public Tour TapsBeside(string name, int right, int down)
    {
        PointAt(name);
        Xdotool("mousemove_relative", "--", $"{right}", $"{down}", "click", "1");
        return Done("taps beside " + name);
    }

    /// <summary>Where the pointer is; above 0 away from the player.</summary>
    public Tour TurnsWheel(int steps)
    {
        Xdotool("click", "--repeat", $"{Math.Abs(steps)}", "--delay", "30", steps > 0 ? "4" : "5");
        return Done("turns the wheel");
    }

    public Tour TurnsWheel(string over, int steps)
    {
        PointAt(over);
        return TurnsWheel(steps);
    }

    /// <summary>As people do who double-click everything.</summary>
    public Tour TapsTwice(string name)
    {
        PointAt(name);
        Xdotool("click", "--repeat", "2", "--delay", "90", "1");
        return Done("taps twice " + name);
    }

    /// <summary>Keeps the finger there until a text shows.</summary>
    public Tour HoldsUntil(string name, string text)
    {
        PointAt(name);
        Xdotool("mousedown", "1");
        Sees(text);
        Xdotool("mouseup", "1");
        return this;
    }

    /// <summary>"Escape", "Return", "ctrl+a": as xdotool calls them.</summary>
    public Tour Presses(string key)
    {
        Ask("watch");
        Xdotool("key", key);
        return Done("presses " + key);
    }

    public Tour Types(string text)
    {
        Xdotool("type", "--delay", "40", text);
        return Done("types " + text);
    }

    /// <summary>Into an empty field, as an input method does. The keyboard is remapped for each character, and a busy machine may lose one.</summary>
    public Tour Spells(string text)
    {
        for (var length = 1; length <= text.Length; length++)
        {
            var begun = text[..length];
            bool Stands() => Ask("typed") == begun;
            Until($"\"{begun}\" is typed", () =>
            {
                Xdotool("type", "--delay", "400", begun[^1..]);
                return SpinWait.SpinUntil(Stands, TimeSpan.FromSeconds(2)) ? null : "written there: " + Ask("shown");
            });
        }
        return Done("spells " + text);
    }

    /// <summary>Minimises the window until something is written there: the game goes on, and leaves the machine to others.</summary>
    /// <param name="most">Of one core's time.</param>
    public Tour PutsAwayUntil(string text, double most)
    {
        string[] window = ["search", "--name", "^Dravenholt$"];
        Xdotool([.. window, "windowunmap"]);
        Thread.Sleep(1000);
        var (began, before) = (Stopwatch.GetTimestamp(), game.TotalProcessorTime);
        Until($"the fleet has come to \"{text}\" unseen", () =>
        {
            Thread.Sleep(1000);
            return Holds(Ask("shown"), text) ? null : "written there: " + Ask("shown");
        }, 4 * Patience);
        var share = (game.TotalProcessorTime - before) / Stopwatch.GetElapsedTime(began);
        Assert.True(share < most, $"Out of sight, the game takes {share:P0} of a core.");
        Xdotool([.. window, "windowmap", "--sync", "windowfocus"]);   // no desktop here does that
        Until("the window listens", () => Ask("listens") == "yes" ? null : "it has no focus");
        return Done("comes back");
    }

    /// <summary>Shows what the window looks like now, under a name of one's own.</summary>
    public Tour Looks(string what) => Done(what);

    /// <summary>Starts the program again, as the same player on the same machine.</summary>
    /// <param name="clock">The harbour's then, as "2026-05-11T09:00:00". Null: as at the first start.</param>
    public Tour ComesBack(string? clock = null)
    {
        set(ClockAt(clock));
        line.HangUp();
        if (!game.HasExited) game.Kill();
        game.WaitForExit();
        game.Dispose();
        Open();
        return this;
    }

    /// <summary>Waits for the program's own end.</summary>
    public Tour Ends()
    {
        Assert.True(game.WaitForExit(Patience), "The game didn't end.");
        Assert.True(game.ExitCode == 0, $"The game ended with {game.ExitCode}: {Complaints}");
        Assert.True(complaints.Count == 0, Complaints);
        return this;
    }

    public void Dispose()
    {
        Screens.Release();
        line.Dispose();
        if (!game.HasExited) game.Kill();
        game.WaitForExit();
        game.Dispose();
        screen.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    private string Complaints
    {
        get { lock (complaints) return string.Join("\n", complaints); }
    }

    /// <summary>Texts may be written in simplified Chinese, as the code has them.</summary>
    private static bool Holds(string shown, string text) => Wording.InAnyLanguage(text).Any(shown.Contains);

    private void PointAt(string name) => Until($"\"{name}\" can be touched", () =>
    {
        var place = Wording.InAnyLanguage(name).Select(form => Ask("where " + form)).FirstOrDefault(static answer => answer != "nowhere", "nowhere");
        if (place.Split(' ') is not ["at", var x, var y]) return place + "; written there: " + Ask("shown");
        Xdotool("mousemove", x, y);
        Ask("watch");
        return null;
    });

    private string Ask(string question) => line.Ask(question) ?? throw new InvalidOperationException("The game has ended: " + Complaints);

    /// <param name="attempt">Null: done. Else what stands in the way.</param>
    private void Until(string what, Func<string?> attempt, TimeSpan? within = null)
    {
        var began = Stopwatch.GetTimestamp();
        while (attempt() is { } obstacle)
        {
            if (Stopwatch.GetElapsedTime(began) > (within ?? Patience))
            {
                if (line.IsOpen) Done("fails");
                Assert.Fail($"Step {steps}: waited in vain until {what}. {obstacle}\n{Complaints}");
            }
            Thread.Sleep(50);
        }
    }

    private Tour Done(string step)
    {
        Settle();
        WhileItRuns(() =>
        {
            Ask("paint");
            SpinWait.SpinUntil(() => Ask("painted") == "yes", Patience);
        });
        var name = string.Concat(step.Select(static letter => char.IsLetterOrDigit(letter) ? letter : '-'));
        ScreenMemory.Save(Path.Combine(folder, "Xvfb_screen0"), Path.Combine(album, string.Create(CultureInfo.InvariantCulture, $"{++steps:00}-{name}.jpg")));
        return this;
    }

    /// <summary>A moment, and on a busy machine the frames in which a click is taken, asked about and answered.</summary>
    private void Settle()
    {
        var began = Stopwatch.GetTimestamp();
        WhileItRuns(() =>
        {
            for (var frame = 0; frame < 6; frame++) Ask("listens");
        });
        if (Settling - Stopwatch.GetElapsedTime(began) is { Ticks: > 0 } left) Thread.Sleep(left);
    }

    private static void WhileItRuns(Action ask)
    {
        try
        {
            ask();
        }
        catch (Exception e) when (e is IOException or InvalidOperationException)
        {
            // The step has ended the game. The next one says so, if that wasn't meant.
        }
    }

    private void Xdotool(params string[] words)
    {
        var start = new ProcessStartInfo("xdotool", words);
        start.Environment["DISPLAY"] = screen.Name;
        using var hand = Process.Start(start)!;
        hand.WaitForExit();
        Assert.True(hand.ExitCode == 0, $"xdotool {string.Join(' ', words)} failed.");
    }
}
