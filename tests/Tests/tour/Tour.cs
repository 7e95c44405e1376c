using System.Diagnostics;
using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using Engine.Desktop;
using Harbour;
using Harbour.ready;
using Protocol.codes;
using Tests.harbour;

namespace Tests.tour;

/// <summary>
/// Plays the real program as a player does: in a window, with mouse and keys. Each step waits until it can be done and leaves
/// its picture in out/tour. What takes longer than a player would wait fails with a sentence.
/// </summary>
public sealed partial class Tour : IDisposable
{
    /// <summary>With this and one seed, a tour meets the same prices, activities and folk on every day that it is run.</summary>
    private const string Monday = "2026-05-04T10:00:00";

    /// <summary>Settings under which fleets sail many times as fast.</summary>
    public const string Racing = """ "operator": { "debug": true }, """;

    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(45);
    private static readonly TimeSpan Settling = TimeSpan.FromMilliseconds(400);

    /// <summary>A game takes about half a core, and the other checks run beside them.</summary>
    private static readonly SemaphoreSlim Screens = new(Math.Max(2, Environment.ProcessorCount));   // two players need two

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

    /// <summary>One of several players at a harbour that the test has opened. Its settings say what new captains begin as.</summary>
    /// <param name="name">Of the captain, in Latin letters, and of the folder of the pictures.</param>
    public static Tour At(HarbourHost harbour, string name, int camp)
    {
        var address = $"http://{harbour.Host}:{harbour.Port}";
        var hosts = string.Concat(((string[])["serverList", "web", "edition", "resource", "statistics"]).Select(host => $"\"{host}Host\": \"{address}\", "));
        var tour = new Tour(name, $$""" "operator": { {{hosts}} "serverScheme": "http", "signingKey": "{{TestPlayer.Key}}" }, """);
        try
        {
            tour.Clicks("platBtns/游客").Clicks("btnStart").Clicks($"camp{camp}Btn").Clicks("nameTxt");
            tour.Until($"the captain is called {name}", () =>
            {
                tour.Xdotool("key", "ctrl+a");
                tour.Xdotool("type", "--delay", "40", name);
                tour.Settle();
                return tour.Ask("typed") == name ? null : "written there: " + tour.Ask("typed");
            });
            return tour.Clicks("启程").Arrives();
        }
        catch
        {
            tour.Dispose();
            throw;
        }
    }

    /// <summary>The player's; the harbour has its own inside.</summary>
    public string DataFolder => Path.Combine(folder, "Dravenholt");

    /// <summary>The first talk of a new captain, which ends in the market.</summary>
    public Tour ListensToTom() =>
        Sees("醒醒").Taps("more").Sees("你奶奶").Taps("more").Sees("海的那边").Taps("more").Sees("她当年").Taps("more").Sees("门槛高").Taps("ring").Sees("头一样货").Sees("城市货物");

    /// <summary>Waits for the end of a log-in, and closes the windows that open by themselves then.</summary>
    public Tour Arrives()
    {
        Until("the captain is in the game", () => Ask("playing") == "yes" ? null : "written there: " + Ask("shown"));
        Until("nothing is open", () =>
        {
            Settle();
            // It may be gone again by the time that the hand is there, so nobody waits for it.
            var posters = Ask("where tasknew");
            if (posters.Split(' ') is ["at", var x, var y]) Xdotool("mousemove", x, y, "click", "1");
            else if (Ask("windows") != "0") Xdotool("key", "Escape");
            else if (posters == "nowhere") return null;   // else something covers them for a moment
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

    /// <summary>Without a word to anybody.</summary>
    public void Quits()
    {
        game.Kill();
        game.WaitForExit();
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
