using System.Diagnostics;
using Client.data;
using Protocol.data;

namespace Bench;

/// <summary>How long the game's fixed data takes to load, and how long its hottest look-ups take.</summary>
public static class DataFigure
{
    private const int Calls = 1_000_000;

    /// <param name="file">The packed "datacht".</param>
    /// <returns>Milliseconds of the first load, as a start sees it, and of a later one; nanoseconds of looking up an item, a ship and a captain.</returns>
    public static (double First, double Later, double Item, double Ship, double Captain) Measure(string file)
    {
        var first = Milliseconds(() => Load(file));
        var later = Enumerable.Range(0, 10).Min(_ => Milliseconds(() => Load(file)));
        return (first, later, Nanoseconds(ItemData.itemList, item => item.id, ItemData.GetItem), Nanoseconds(ShipData.shipList, ship => ship.id, ShipData.GetShipById),
            Nanoseconds(CaptainData.commandoList, captain => captain.id, CaptainData.GetCommando));
    }

    private static void Load(string file) => new DataProxy().DeCompress(File.ReadAllBytes(file));

    private static double Nanoseconds<TRow>(Table<TRow> table, Func<TRow, int> key, Func<int, TRow?> find) where TRow : class
    {
        var ids = table.Select(key).ToArray();
        void Find() { for (var i = 0; i < Calls; i++) find(ids[i % ids.Length]); }
        return Enumerable.Range(0, 5).Min(_ => Milliseconds(Find)) * 1_000_000 / Calls;
    }

    private static double Milliseconds(Action work)
    {
        var start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
