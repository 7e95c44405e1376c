/*
 * Prints two tables: the price and power of one captain of each kind, and the share of a fleet's
 * power that hangs on captains and on equipment. For the second, Print fits out fleets for each
 * level, measures them, takes the captains away, measures again, and does the same with the
 * equipment. The fleets are changed in place, so the order of these steps decides what each column
 * means.
 */
using Harbour.boot;
using Harbour.folk;
using Harbour.state;
using messages.down;
using Protocol.codes;
using Protocol.data;

namespace Simulation;

/// <summary>What captains cost and add, and how much of a fleet's power is theirs: of the fleet that playing up to a level brings.</summary>
public sealed class Crews(GameData tables)
{
    private const int Fleets = 40;

    private static readonly int[] Levels = [4, 7, 10, 15, 20, 25, 30, 40, 50, 60, 70, 90, 120];

    private readonly ShipValues ships = new(tables);

    public void Print()
    {
        Console.WriteLine("stars         price  power at levels 1, 15, 30, 60");
        // The first captain in the table stands for all of the same quality and capacity, price
        // included.
        foreach (var captain in tables.commando.DistinctBy(static row => (row.quality, row.capacity)).OrderBy(static row => (row.quality, row.capacity)))
            Console.WriteLine($"{captain.quality}{(captain.capacity == CapacityType.LEGEND ? " legend" : ""),-7}  {captain.cost,5:N0} {(captain.currency == CurrencyType.TYPE_MONEY ? "silver" : "gold"),-6}  {string.Join("  ", PowerOf(captain.id))}");
        Console.WriteLine();
        Console.WriteLine("level    power  captains  equipment");
        foreach (var level in Levels)
        {
            // The list holds on to the fleets. Without ToList each sum below would build new ones,
            // with captains and equipment back in place.
            var fleets = Enumerable.Range(0, Fleets).Select(seed => Fleet(level, seed)).ToList();
            double all = fleets.Sum(Power);
            foreach (var fleet in fleets) GoAshore(fleet);
            double crewless = fleets.Sum(Power);
            foreach (var fleet in fleets) fleet.itemlist.Clear();
            // With sums of 40000, then 30000 without captains and 24000 without equipment too, the
            // row shows 1000, 25 % and 15 %. Both shares are of the full power.
            Console.WriteLine($"{level,5}  {all / Fleets,7:0}  {1 - crewless / all,8:P0}  {(crewless - fleets.Sum(Power)) / all,9:P0}");
        }
    }

    private IEnumerable<int> PowerOf(int captain)
    {
        var values = new CaptainValues(tables);
        foreach (var level in (int[])[1, 15, 30, 60])
        {
            // Hired anew for each level and raised with the same seed, so no level builds on the
            // one before.
            var hired = values.Hire(captain, captainid: 2);
            CaptainValues.Leap(hired, level, new Random(1));
            values.Refresh(hired, new PlayGame());
            yield return hired.power;
        }
    }

    private PlayGame Fleet(int level, int seed)
    {
        var owner = new PlayGame { roleLevel = level, captainlist = [Newcomer.Self(new RoleWish("", CampType.CAMP_N, SexType.MALE))] };
        new Outfitter(tables, owner, new Random(seed)).Fit();
        return owner;
    }

    private static void GoAshore(PlayGame owner)
    {
        foreach (var ship in owner.shiplist) (ship.captain, ship.staff) = (0, []);
    }

    private int Power(PlayGame owner)
    {
        // Captains or equipment may have gone since the last call, so the ships are worked out
        // again before their power is summed.
        ships.RefreshAll(owner);
        return ShipValues.Power(owner.shiplist);
    }
}
