using System.Collections;
using protobufdata;
using Protocol.data;

namespace Tables.checks;

/// <summary>Ids are given once, and every item that a price, an award or a recipe names exists.</summary>
public sealed class LinkCheck : Check
{
    /// <summary>Several rows are one dialog; an instance's lines of it follow each other.</summary>
    private static readonly string[] WithoutKey = ["dialog"];

    public override void Run(Param tables, Written written)
    {
        var items = tables.item.Concat(tables.card).Select(item => item.id).ToHashSet();
        foreach (var table in TableText.Fields(typeof(Param)))
        {
            if (table.GetValue(tables) is List<string>) continue;
            var (rows, ids) = ((IList)table.GetValue(tables)!, new HashSet<object>());
            foreach (var row in rows)
            {
                var fields = TableText.Fields(row.GetType());
                if (fields[0] is { Name: "id" } key && !WithoutKey.Contains(table.Name) && !ids.Add(key.GetValue(row)!)) written.Report(row, "id", $"{key.GetValue(row)} is taken by an earlier row");
                foreach (var field in fields)
                    if (field.GetValue(row) is List<Param.ItemCount> things)
                        foreach (var thing in things.Where(thing => !items.Contains(thing.itemsn))) written.Report(row, field.Name, $"there is no item {thing.itemsn}");
            }
        }
    }
}
