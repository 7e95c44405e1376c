/*
 * Follows the links between ships in both directions, compares each ship with the recipe of the
 * same id, and then checks the steps in crew places and captain levels. Ships and recipes are put
 * into dictionaries first, which throw on a repeated id, so ids must be unique before this can run
 * to its end.
 */
using protobufdata;

namespace Tables.checks;

/// <summary>Every ship can be built from the one before it, and the levels that ships and captains climb have no gaps.</summary>
public sealed class ShipCheck : Check
{
    /// <summary>The boss of the Caribbean: met, not built.</summary>
    private const int Boss = 30, MaterialSlots = 3;
    private static readonly int[] Legendary = [21, 29];

    public override void Run(Param tables, Written written)
    {
        var ships = tables.ship.ToDictionary(ship => ship.id);
        var recipes = tables.compose.ToDictionary(recipe => recipe.id);
        foreach (var ship in tables.ship)
        {
            // A prev_id of 0 marks a ship with none before it. Otherwise the earlier ship must
            // exist, name this one in next_id, which holds ids as text, and have a strictly lower
            // grade.
            if (ship.prev_id != 0 && (!ships.TryGetValue(ship.prev_id, out var before) || !before.next_id.Contains(ship.id.ToString()) || before.grade >= ship.grade))
                written.Report(ship, "prev_id", $"ship {ship.prev_id} is none of a lower grade that leads to {ship.name}");
            // The same link seen from the other end: a ship named as next must point back here
            // with its prev_id.
            foreach (var next in ship.next_id.Where(next => !ships.TryGetValue(int.Parse(next), out var after) || after.prev_id != ship.id)) written.Report(ship, "next_id", $"ship {next} doesn't follow {ship.name}");
            if (ship.equip_num.Count != 1) written.Report(ship, "equip_num", "the slots are missing");
            // Stands after the tests of links and slots, so these hold for the boss too; only the
            // recipe is waived.
            if (ship.id == Boss) continue;
            if (!recipes.TryGetValue(ship.id, out var recipe)) written.Report(ship, "", $"no yard builds {ship.name}");
            else if (recipe.shipsn != ship.prev_id) written.Report(recipe, "shipsn", $"{ship.name} is built from the ship before it, {ship.prev_id}");
            else if (recipe.material.Count > MaterialSlots && !Legendary.Contains(ship.id)) written.Report(recipe, "material", $"the yard has room for {MaterialSlots} materials");
        }

        // The crew list names the grade at which each further place opens.
        for (var places = 1; places < tables.ship.Max(ship => ship.staff_num); places++)
            if (tables.ship.All(ship => ship.staff_num != places)) written.Report("ship", $"no ship has just {places} places for further captains");

        // The row's position decides: the first must be level 1, the second level 2 and so on. The
        // honor test starts at the second row, which has one before it.
        foreach (var (level, i) in tables.level.Select((level, i) => (level, i)))
        {
            if (level.level != i + 1) written.Report(level, "level", $"{i + 1} is expected");
            if (i > 0 && level.honor <= tables.level[i - 1].honor) written.Report(level, "honor", "it must rise with the level");
            if (level.exp != level.captain_exp) written.Report(level, "captain_exp", "windows show one for the other, so it must be exp");
        }
    }
}
