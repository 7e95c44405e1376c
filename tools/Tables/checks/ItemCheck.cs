/*
 * Pools the rows of item and card in one lookup by id, which most of the checks below then ask.
 * Run walks the tables by reflection, so a new column that holds an ItemCount or a list of them is
 * checked without a change here. From the same pool it builds a second lookup by type and hands it
 * to CheckTypes; CheckStrength reads only its own tables. Faults go to written and the run goes
 * on.
 */
using System.Collections;
using Protocol.data;
using protobufdata;

namespace Tables.checks;

/// <summary>Wherever a table gives or takes items, they exist; and the kinds that windows look for are there.</summary>
public sealed class ItemCheck : Check
{
    // Windows look these up by type: oils, books, training again, experience, cards, supplies, arms, hire, promotion, travel, sweeps.
    private static readonly int[] Expected = [22, 31, 44, 65, 66, 70, 74, 76, 77, 80, 81, 89, 90];

    // The fishing game takes the first card of these kinds.
    private static readonly int[] Single = [87, 88];

    /// <summary>
    /// Static fields are set in the order in which they stand, so Supplies must stay before Fixed,
    /// which spreads it.
    /// </summary>
    private static readonly int[] Supplies = [1472, 1471, 1470, 1469, 1468, 1467, 1466, 1465, 1464], Fixed = [.. Supplies, 1646, 1755, 1756];

    public override void Run(Param tables, Written written)
    {
        // A lookup takes an id twice, where a dictionary would throw; that is how twins can be
        // reported below.
        var items = tables.item.Concat(tables.card).ToLookup(item => item.id);
        foreach (var table in TableText.Fields(typeof(Param)).Where(table => table.PropertyType != typeof(List<string>)))
            foreach (var row in (IList)table.GetValue(tables)!)
                foreach (var (column, used) in Uses(row))
                    if (!items.Contains(used.itemsn)) written.Report(row, column, $"there is no item {used.itemsn}");

        // Items come before cards in the pool, so if an item and a card share an id, the card is
        // reported and the item named.
        foreach (var twins in items.Where(same => same.Count() > 1)) written.Report(twins.Last(), "id", $"{twins.Key} is taken by {twins.First().name}");
        foreach (var id in Fixed.Where(id => !items.Contains(id))) written.Report("item", $"the client looks for item {id}");

        var types = items.SelectMany(same => same).ToLookup(item => item.type);
        foreach (var type in Expected.Where(type => !types.Contains(type))) written.Report("item", $"no item has type {type}");
        foreach (var type in Single.Where(type => types[type].Count() != 1)) written.Report("item", $"exactly one item must have type {type}");
        // All is true for an empty group, so a missing type 77 is reported too. Values 5 and 3
        // fail, 5 and -3 pass.
        if (types[77].All(arms => arms.value > 0) || types[77].All(arms => arms.value < 0)) written.Report("item", "arms (77) must build up and break down");

        var fused = tables.fuse.SelectMany(recipe => recipe.material).Select(material => material.itemsn).ToHashSet();
        foreach (var row in tables.resolve.Where(row => !fused.Contains(row.product))) written.Report(row, "product", $"the depot says that it can be fused, and no recipe takes item {row.product}");

        CheckTypes(tables, types, written);
        CheckStrength(tables, written);
    }

    /// <summary>
    /// Yields the items of a row one by one with their column's name, so that a report can point at
    /// the cell. Columns of other types, and null, match no case and are passed over.
    /// </summary>
    private static IEnumerable<(string Column, Param.ItemCount Item)> Uses(object row)
    {
        foreach (var column in TableText.Fields(row.GetType()))
            switch (column.GetValue(row))
            {
                case List<Param.ItemCount> list: foreach (var item in list) yield return (column.Name, item); break;
                case Param.ItemCount item: yield return (column.Name, item); break;
            }
    }

    private static void CheckTypes(Param tables, ILookup<int, Param.Item> types, Written written)
    {
        var named = tables.item_type.Select(type => type.id).ToHashSet();
        // Stays a list, not a set: a type that stands on two tabs must count twice to be found
        // below.
        var shelved = tables.stock_class.SelectMany(tab => tab.type).ToList();
        foreach (var type in types.Where(type => !named.Contains(type.Key))) written.Report(type.First(), "type", $"type {type.Key} has no name in item_type");
        foreach (var type in tables.item_type.Where(type => shelved.Count(shelf => shelf == type.id) != 1))
            written.Report(type, "id", "stock_class must show each type on one tab");
    }

    /// <summary>A strengthening window reads the row of today's level and of the next.</summary>
    private static void CheckStrength(Param tables, Written written)
    {
        // A step to level 5 needs the strengthen row of level 4, so the lowest supgrade row needs
        // one below it as well.
        foreach (var next in tables.supgrade.Where(next => tables.strengthen.All(now => now.slevel != next.slevel - 1)))
            written.Report(next, "slevel", $"strengthen tells nothing about level {next.slevel - 1}");
        foreach (var set in tables.taozhuang)
            foreach (var bonus in set.effect.Where(bonus => tables.taozhuang_effect.All(effect => effect.id != bonus.effect)))
                written.Report(set, "effect", $"there is no taozhuang_effect {bonus.effect}");
        // Find gives null if there is no such row, and null fails the pattern, so a missing effect
        // is reported like a wrong one.
        if (tables.taozhuang_effect.Find(effect => effect.id == 136) is not { type: 6, param: [_, _] }) written.Report("taozhuang_effect", "effect 136 must be of type 6 with two values");
    }
}
