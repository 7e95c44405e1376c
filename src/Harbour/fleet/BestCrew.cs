/*
 * Searches for the best crew of one ship. The constructor gathers the candidates, Find builds
 * promising starting crews, and the inherited Best gets these, while Changes supplies the
 * neighbours of a crew and Worth its value. In each crew list, index 0 is the main captain.
 */
using Harbour.state;
using messages.down;
using Protocol.data;

namespace Harbour.fleet;

/// <summary>The captains that make a ship strongest together, with all that combos add. The main one comes first.</summary>
internal sealed class BestCrew : BestFit<CaptainInfo>
{
    private readonly GameData tables;
    private readonly int seats;
    private readonly List<UpdateItem> fitted;
    private readonly List<CaptainInfo> aboard, pool;

    public BestCrew(GameData tables, ShipValues values, PlayGame owner, ShipDetail ship) : base(values, owner, ship)
    {
        this.tables = tables;
        seats = 1 + tables.ship.Find(ship.id)!.staff_num;
        fitted = owner.itemlist.FindAll(stack => stack.shipid == ship.shipid);
        // A member missing from staff has index -1 and so comes first, as the main one.
        aboard = [.. owner.captainlist.Where(member => member.shipid == ship.shipid).OrderBy(member => ship.staff.IndexOf(member.captainid))];
        // Captains on other ships are left out.
        pool = [.. aboard.Concat(owner.captainlist.Where(static member => member.shipid == 0)).OrderByDescending(static member => member.power)];
    }

    /// <summary>Starts with the members of up to two combos, and else the strongest.</summary>
    public List<CaptainInfo> Find()
    {
        // A combo counts only if at least two of its members are available. The empty one added
        // below lets a start use a single combo or none.
        var combos = tables.captain_combo.Select(combo => pool.FindAll(member => combo.captain.Contains(member.id))).Where(static members => members.Count > 1).ToList();
        combos.Add([]);
        return Best([.. aboard.Take(seats)], from one in combos from other in combos select ByPower(one.Union(other).Union(pool).Take(seats)));
    }

    /// <summary>
    /// An unfilled crew only grows. A full one swaps a member for someone ashore or trades the main
    /// seat with another: 3 seats and 4 ashore give 12 + 2 changes.
    /// </summary>
    protected override IEnumerable<List<CaptainInfo>> Changes(List<CaptainInfo> chosen)
    {
        var ashore = pool.Except(chosen).ToList();
        if (chosen.Count < seats) return ashore.Select(member => (List<CaptainInfo>)[.. chosen, member]);
        var relieved = from seat in Enumerable.Range(0, seats) from member in ashore select Put(member, seat, chosen);
        var promoted = from seat in Enumerable.Range(1, seats - 1) select Put(chosen[seat], 0, Put(chosen[0], seat, chosen));
        return relieved.Concat(promoted);
    }

    protected override (int Hold, int Power, int Score) Worth(List<CaptainInfo> chosen) =>
        Worth(fitted, chosen.FirstOrDefault(), [.. chosen.Skip(1)], chosen.Count);

    private static List<CaptainInfo> Put(CaptainInfo member, int seat, List<CaptainInfo> crew) => [.. crew[..seat], member, .. crew[(seat + 1)..]];

    private static List<CaptainInfo> ByPower(IEnumerable<CaptainInfo> crew) => [.. crew.OrderByDescending(static member => member.power)];
}
