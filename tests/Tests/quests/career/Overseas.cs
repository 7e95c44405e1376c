using Client.boot;

namespace Tests.quests.career;

/// <summary>How long the steps of the Caribbean's story take, beside Europe's.</summary>
public sealed class Overseas
{
    private const double Longest = 70;    // minutes; aimed at: 60
    private const int MostEvenings = 3;   // some ask for more tries than a day has

    /// <summary>A step that has just been done.</summary>
    /// <param name="Minutes">Played there, and on the way with loads for it, since the step before.</param>
    /// <param name="InAll">With what was played in Europe meanwhile.</param>
    private sealed record Row(int Step, double Minutes, double InAll, int Evening, int Level, long Silver);

    private readonly List<Row> rows = [];
    private double minutesBefore, inAllBefore;

    public void Closes(int step, double minutes, double inAll, int evening)
    {
        rows.Add(new(step, minutes - minutesBefore, rows.Count == 0 ? minutes : inAll - inAllBefore, evening, Proxies.player.vo.roleLevel, Proxies.player.vo.money));
        (minutesBefore, inAllBefore) = (minutes, inAll);
    }

    public IEnumerable<string> Faults()
    {
        foreach (var row in rows.Where(static row => row.Minutes > Longest)) yield return $"Step {row.Step} takes {row.Minutes:0} minutes.";
        foreach (var (before, row) in rows.Zip(rows.Skip(1)))
            if (row.Evening - before.Evening > MostEvenings) yield return $"Step {row.Step} takes {row.Evening - before.Evening} evenings.";
    }

    public void Leaves(string file) => Ledger.Writes(file,
    [
        "step\tminutes\tin all\tevening\tlevel\tsilver",
        .. rows.Select(static row => string.Join('\t', [row.Step, row.Minutes.ToString("0.0"), row.InAll.ToString("0.0"), row.Evening, row.Level, row.Silver])),
    ]);
}
