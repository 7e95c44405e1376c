using Client.boot;
using Client.framework.gui;
using Engine.scene;
using Harbour.net;

namespace Tests.voyage.wild;

/// <summary>What a wild hand has done last, for whoever must find out why, and where all hands of this run have been.</summary>
internal sealed class Diary(Voyage game)
{
    private const int Remembered = 40;

    /// <summary>How often each thing was met. Every window begins with 0, so that the report names those that nobody saw.</summary>
    private static readonly SortedDictionary<string, int> Met = new(typeof(Panel).Assembly.GetTypes()
        .Where(static type => !type.IsAbstract && (type.IsSubclassOf(typeof(Panel)) || type.IsSubclassOf(typeof(FullScreenView))))
        .ToDictionary(Window, static _ => 0), StringComparer.Ordinal);

    private readonly List<string> lines = [];
    private int asked, told;

    public int Actions { get; private set; }

    public string LastLines => string.Join('\n', lines.TakeLast(Remembered));

    public void Action(string kind, string what = "")
    {
        Actions++;
        Count("action " + kind);
        Write($"{kind} {what}");
    }

    public void Mishap(string kind, string command = "")
    {
        Count($"mishap {kind} in {Place}");
        Write($"!! {kind} {command}");
    }

    public void Write(string line)
    {
        var traffic = game.Asked.Skip(asked).Select(static it => ">" + it.cmd)
            .Concat(game.Told.Skip(told).Select(static it => it.status == 0 ? "<" + it.cmd : $"<{it.cmd}:{it.status}")).Distinct().ToList();
        if (traffic.Count > 0) lines.Add("        " + string.Join(' ', traffic));
        foreach (var it in game.Told.Skip(told).Where(static it => it.status == 0)) Count("answer " + it.cmd);
        foreach (var it in game.Asked.Skip(asked)) Count("command " + it.cmd);
        (asked, told) = (game.Asked.Count, game.Told.Count);

        Count("scene " + Place);
        foreach (var window in Panel.GetLivePanels()) Count(Window(window.GetType()));
        foreach (var view in FullScreenView.Shown) Count(Window(view.Get<FullScreenView>()!.GetType()));
        lines.Add($"{game.Time.GetUtcNow():ddd HH:mm:ss.f} {Place} {Panel.Front?.GetType().Name}: {line}");
    }

    /// <summary>Leaves the counts of all games so far in out/wild, and this game's whole diary beside them.</summary>
    public void Report(string run, int seed)
    {
        foreach (var command in game.Get<Handlers>().Served) Met.TryAdd("command " + command, 0);
        var folder = Directory.CreateDirectory(Path.Combine(Repository.Root, "out", "wild")).FullName;
        File.WriteAllLines(Path.Combine(folder, $"met-{run}.txt"), Met.Select(static it => $"{it.Value,7} {it.Key}"));
        File.WriteAllLines(Path.Combine(folder, $"game-{seed}.txt"), lines);
    }

    private static string Place => (Proxies.fight.IsInFight ? "Battle" : Scenes.ActiveName) + (Proxies.player.InCarib() ? "/Caribbean" : "");

    private static string Window(Type type) => "window " + type.FullName;

    private static void Count(string what) => Met[what] = Met.GetValueOrDefault(what) + 1;
}
