using Client.boot;
using Harbour;
using Harbour.state;
using Protocol;
using Protocol.data;
using Protocol.rules;
using Tests.voyage;

namespace Tests.quests.career;

/// <summary>A captain's books: for each step of the story how long it took, how strong the fleet was, and where silver came from and went.</summary>
public sealed class Ledger(Voyage game)
{
    public const string Trade = "+trade";

    /// <summary>Buying and selling count as one; elsewhere what came in and what went out stand apart.</summary>
    private static readonly string[] Kinds = [Trade, "+story", "+tasks", "+levels", "+mail", "+rest", "-yard", "-forge", "-crew", "-fog", "-goods", "-rest"];

    private static readonly Dictionary<string, string> KindOf = new()
    {
        [CMD.ExBuy] = "trade", [CMD.ExSell] = "trade", [CMD.ExSellYY] = "trade", [CMD.MainTaskSubmit] = "story", [CMD.DailyTaskSubmit] = "tasks", [CMD.RewardTaskSubmit] = "tasks",
        [CMD.AchievementSubmit] = "tasks", [CMD.Compose] = "yard", [CMD.Strengthen] = "forge", [CMD.Fuse] = "forge", [CMD.Hire] = "crew",
        [CMD.UpStar] = "crew", [CMD.GoFuben] = "fog", [CMD.ExUnlock] = "goods", [CMD.LevelTaskSubmit] = "levels", [CMD.GetMailAccessoryAll] = "mail",
    };

    /// <summary>A step of the story that has just been done.</summary>
    /// <param name="Flows">Silver by kind since the step before.</param>
    public sealed record Row(
        int Step, double Minutes, int Evening, int Level, long Silver, long Gold, int Power, int Hulls, int Gear, int Crew, Dictionary<string, long> Flows);

    private readonly List<Row> rows = [];
    private Dictionary<string, long> flows = [];
    private object? log;
    private int heard;
    private long silver;
    private double minutesBefore;

    public IReadOnlyList<Row> Rows => rows;

    /// <param name="minutes">That the captain has been played in all.</param>
    public void Closes(int step, int evening, double minutes)
    {
        Reads();
        var (me, (hulls, fitted, manned)) = (Proxies.player.vo, game.Harbours(Powers));
        rows.Add(new Row(step, minutes - minutesBefore, evening, me.roleLevel, me.money, game.Gold, manned, hulls, fitted - hulls, manned - fitted, flows));
        (flows, minutesBefore) = ([], minutes);
    }

    /// <summary>To be called each evening, too: the next harbour begins a new log.</summary>
    public void Reads()
    {
        if (log != game.Told) (log, heard) = (game.Told, 0);
        for (; heard < game.Told.Count; heard++)
        {
            var told = game.Told[heard];
            // The snapshot changes with the player.
            if (told.param is null or down.PlayGame) continue;
            // A present of the first days tells under that name what it brings.
            if (told.param is down.SignAward present)
            {
                var gift = game.Get<GameData>().sign.Find(present.id)?.money ?? 0;
                silver += gift;
                flows["+levels"] = flows.GetValueOrDefault("+levels") + gift;
                continue;
            }
            // Only balances are 64 bits wide.
            if (told.param.GetType().GetProperty("money")?.GetValue(told.param) is not long now) continue;
            var (gain, kind) = (now - silver, KindOf.GetValueOrDefault(told.cmd, "rest"));
            silver = now;
            if (gain == 0) continue;
            var entry = (gain > 0 || kind == "trade" ? "+" : "-") + kind;
            flows[entry] = flows.GetValueOrDefault(entry) + gain;
        }
    }

    public void Leaves(string file)
    {
        Writes(file,
        [
            string.Join('\t', ["step", "minutes", "evening", "level", "silver", "gold", "power", "hulls", "gear", "crew", .. Kinds]),
            .. rows.Select(static row => string.Join('\t',
            [
                row.Step, row.Minutes.ToString("0.0"), row.Evening, row.Level, row.Silver, row.Gold, row.Power, row.Hulls, row.Gear, row.Crew,
                .. Kinds.Select(kind => (object)row.Flows.GetValueOrDefault(kind)),
            ])),
        ]);
    }

    public static void Writes(string file, IEnumerable<string> lines) =>
        File.WriteAllLines(Path.Combine(Directory.CreateDirectory(Path.Combine(Repository.Root, "out/career")).FullName, file), lines);

    /// <summary>Of the fleet as it was built, with its equipment, and with its crews.</summary>
    private (int Hulls, int Fitted, int Manned) Powers(Captain captain)
    {
        var (state, values) = (Records.Copy(captain.Seen), game.Get<ShipValues>());
        int Power()
        {
            values.RefreshAll(state);
            return ShipPower.Of(state.shiplist.FindAll(ship => state.masterList.Contains(ship.shipid)));
        }

        var manned = Power();
        foreach (var ship in state.shiplist) (ship.captain, ship.staff) = (0, []);
        var fitted = Power();
        state.itemlist.Clear();
        return (Power(), fitted, manned);
    }
}
