/*
 * Measures on the sea maps how many steps each place lies from the entry of its sea, and compares
 * that with the tables and with the harbour's own files. Run first checks the border on the map of
 * Europe, then takes the cities sea by sea: one search from the entry gives the distances to all
 * water that can be reached, and the places, their moorings and the camp's starting point are
 * looked up in it. IsAtHome and CheckBorder use the same border numbers, so they must change
 * together.
 */
using protobufdata;
using Protocol.data;
using Tables.seas;

namespace Tables.checks;

/// <summary>Every place can be sailed to, lies in its own camp's waters, and as far away as client and harbour believe.</summary>
public sealed class SeaCheck : Check
{
    /// <summary>Where a voyage in each sea begins.</summary>
    private static readonly Dictionary<int, int> Entries = new() { [1] = 1, [2] = 12, [3] = 42 };

    /// <summary>A row of harbour/voyage.tsv.</summary>
    private sealed class Voyage
    {
        public int city { get; set; }
        public int steps { get; set; }
    }

    /// <summary>A row of harbour/mooring.tsv.</summary>
    private sealed class Mooring
    {
        public int way { get; set; }
        public int x { get; set; }
        public int y { get; set; }
    }

    public override void Run(Param tables, Written written)
    {
        var seas = new Seas(Path.Combine(written.Folder, ".."));
        var voyages = new Table<Voyage>(TableText.Read<Voyage>(Path.Combine(written.Folder, "harbour/voyage.tsv")), row => row.city);
        // One place can have several berths, hence a lookup. A place without any gives an empty
        // group and passes.
        var moorings = TableText.Read<Mooring>(Path.Combine(written.Folder, "harbour/mooring.tsv")).ToLookup(row => row.way);
        CheckBorder(seas.Europe, written);
        foreach (var sea in tables.city.GroupBy(city => city.campid))
        {
            // The entry is sought among the cities of this sea only, so an entry with the wrong
            // campid counts as missing. Without its position nothing can be measured, and the rest
            // of the sea is skipped.
            if (!Entries.TryGetValue(sea.Key, out var id) || sea.FirstOrDefault(city => city.id == id) is not { pos: [var x, var y] })
            {
                written.Report("city", $"the sea {sea.Key} has no entry");
                continue;
            }
            var steps = seas.Fairway(sea.Key, tables.city).StepsFrom(x, y);
            if (tables.camp.Find(camp => camp.id == sea.Key) is not { init_scene_pos: [var left, var top] } || !steps.ContainsKey((left, top)))
                written.Report("camp", $"fleets of the sea {sea.Key} can't sail from where they begin");
            foreach (var place in sea)
            {
                // Only the first fault of a place is reported, as the later tests need the column,
                // row and distance that the earlier ones found. A port without a row in voyage.tsv
                // has null steps, which differ from any distance.
                if (place is not { pos: [var column, var row], px_pos: [_, _] }) written.Report(place, "pos", "column and row are expected");
                else if (!steps.TryGetValue((column, row), out var away)) written.Report(place, "pos", $"{place.name} can't be reached from ({x}, {y})");
                else if (moorings[place.id].Any(berth => !steps.ContainsKey((berth.x, berth.y)))) written.Report("harbour/mooring", $"not every fleet before {place.name} lies on water");
                else if (!IsAtHome(place, column, row)) written.Report(place, "pos", $"{place.name} lies in the other camp's waters");
                else if (place.is_entry == 1 && voyages.Find(place.id)?.steps != away)
                    written.Report(place, "pos", $"{place.name} lies {away} steps from the entry of its sea, not {voyages.Find(place.id)?.steps} as in harbour/voyage.tsv{Better(steps, column, row, voyages.Find(place.id)?.steps)}");
            }
        }
    }

    /// <summary>The sea map and the small map draw the border between the camps differently. No ship may tell the difference.</summary>
    private static void CheckBorder(SeaGrid europe, Written written)
    {
        // Columns 56 to 65, and rows 91 to 99 from column 56 on, must be free of water. The first
        // hit ends the search, so a wrong map gives one report and not hundreds.
        for (var x = 56; x < SeaGrid.Width; x++)
            for (var y = 0; y < 100; y++)
                if ((x < 66 || y > 90) && europe.IsWater(x, y))
                {
                    written.Report("city", $"europe.txt has water on the border between the camps, at ({x}, {y})");
                    return;
                }
    }

    /// <summary>
    /// Reads as (campid == 1) == (inside the rectangle): camp 1 must lie inside, camp 2 outside. At
    /// (70, 50) camp 1 is at home and camp 2 isn't; at (60, 50) it is the other way round.
    /// </summary>
    private static bool IsAtHome(Param.City place, int x, int y) => place.campid == 3 || place.campid == 1 == (x >= 66 && y <= 90);

    /// <summary>
    /// Suggests up to three fields at the wanted distance, nearest to the present position first,
    /// such as "; right would be (70, 12), (71, 12)". If wanted is null, no step equals it and the
    /// text is empty.
    /// </summary>
    private static string Better(Dictionary<(int X, int Y), int> steps, int x, int y, int? wanted) =>
        string.Concat(steps.Where(step => step.Value == wanted).OrderBy(step => Math.Abs(step.Key.X - x) + Math.Abs(step.Key.Y - y)).Take(3)
            .Select((step, i) => $"{(i == 0 ? "; right would be " : ", ")}{step.Key}"));
}
