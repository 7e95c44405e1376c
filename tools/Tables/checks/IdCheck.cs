using System.Collections;
using protobufdata;
using Protocol.data;

namespace Tables.checks;

/// <summary>Each table gives an id once, and the rows that programs know by their number are what they take them for.</summary>
public sealed class IdCheck : Check
{
    /// <summary>Several rows are one dialog; they follow each other.</summary>
    private static readonly string[] WithoutKey = ["dialog"];

    /// <summary>Homes of the camps, passages, crossings, and the first and the nearest port of the Caribbean.</summary>
    private static readonly (int Id, int Camp, int Entry)[] Places =
        [(1, 1, 3), (12, 2, 3), (2, 1, 1), (13, 2, 1), (41, 2, 11), (42, 3, 11), (43, 3, 1), (53, 3, 1)];

    /// <summary>A newcomer's boat, those on the loading screen, the two legends and the boss.</summary>
    private static readonly int[] Ships = [1, 8, 10, 13, 14, 15, 21, 29, 30];

    public override void Run(Param tables, Written written)
    {
        foreach (var table in TableText.Fields(typeof(Param)).Where(table => table.PropertyType != typeof(List<string>) && !WithoutKey.Contains(table.Name)))
        {
            var ids = new HashSet<object>();
            foreach (var row in (IList)table.GetValue(tables)!)
                if (TableText.Fields(row.GetType())[0] is { Name: "id" } key && !ids.Add(key.GetValue(row)!)) written.Report(row, "id", $"{key.GetValue(row)} is taken by an earlier row");
        }

        foreach (var (id, camp, entry) in Places)
            if (tables.city.Find(city => city.id == id) is not { } place) written.Report("city", $"programs look for place {id}");
            else if (place.campid != camp || place.is_entry != entry) written.Report(place, "is_entry", $"{id} must have campid {camp} and is_entry {entry}");
        foreach (var home in tables.city.Where(city => city.is_main != (city.id is 2 or 13))) written.Report(home, "is_main", "2 and 13 are the homes of the camps, and no others");
        foreach (var id in Ships.Where(id => !tables.ship.Exists(ship => ship.id == id))) written.Report("ship", $"programs look for ship {id}");
        if (tables.item_var.All(list => list.name != "binding")) written.Report("item_var", "binding, the award for binding an account, is missing");
    }
}
