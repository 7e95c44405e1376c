/*
 * Times the loading of the one data file, then look-ups by id in three tables. The figures are
 * taken in the order they are yielded, so the first load has to stay ahead of the ten later ones.
 */
using Client.data;
using Protocol.data;

namespace Bench;

/// <summary>How long the game's fixed data takes to load, and how long its hottest look-ups take.</summary>
public sealed class DataFigure : IMeasure
{
    private const int Calls = 1_000_000;

    public IEnumerable<Figure> Measure()
    {
        var file = Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "assets", "ab"), "datacht_*").Single();
        yield return new Figure("game data, first load", Timing.Milliseconds(() => Load(file)), "ms");
        yield return new Figure("game data, later loads", Enumerable.Range(0, 10).Min(_ => Timing.Milliseconds(() => Load(file))), "ms");
        yield return new Figure("look up an item", Nanoseconds(ItemData.itemList, item => item.id, ItemData.GetItem), "ns");
        yield return new Figure("look up a ship", Nanoseconds(ShipData.shipList, ship => ship.id, ShipData.GetShipById), "ns");
        yield return new Figure("look up a captain", Nanoseconds(CaptainData.commandoList, captain => captain.id, CaptainData.GetCommando), "ns");
    }

    private static void Load(string file) => new DataProxy().DeCompress(File.ReadAllBytes(file));

    /// <summary>
    /// Goes round the table's ids for a million calls and takes the best of five runs. A run of 4
    /// ms gives 4 × 1,000,000 / 1,000,000 = 4 ns a call, loop and delegate included. The table must
    /// have rows, or the remainder by zero throws.
    /// </summary>
    private static double Nanoseconds<TRow>(Table<TRow> table, Func<TRow, int> key, Func<int, TRow?> find) where TRow : class
    {
        var ids = table.Select(key).ToArray();
        void Find() { for (var i = 0; i < Calls; i++) find(ids[i % ids.Length]); }
        return Enumerable.Range(0, 5).Min(_ => Timing.Milliseconds(Find)) * 1_000_000 / Calls;
    }
}
