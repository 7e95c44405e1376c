using Harbour.data;
using Harbour.state;
using messages.down;
using protobufdata;
using Protocol.data;
using Protocol.rules;

namespace Harbour.folk;

/// <summary>Gives a captain the fleet that playing up to a level would have brought: ships, their equipment and their crews.</summary>
internal sealed class Outfitter(GameData tables, PlayGame owner, Random chance)
{
    private const int LargestFleet = 5;
    private const int FirstBuilding = 6;    // the level at which the story leads to the yard

    /// <summary>The levels from which the best captain aboard has two, three, four and five stars.</summary>
    private static readonly int[] LevelsOfStars = [8, 16, 30, 43];

    private readonly ShipValues ships = new(tables);
    private readonly CaptainValues captains = new(tables);
    private readonly List<Param.Commando> forHire = [.. tables.commando.Where(static row => row.capacity == CapacityType.NORMAL)];
    private readonly ILookup<int, Param.Item> equipment = tables.item.Where(static item => ItemType.IsEquip(item.type)).ToLookup(static item => item.type);

    /// <summary>How well the captain has played: 1 as the story expects it, less for those who took it easy.</summary>
    public double Zeal { get; init; } = 1;

    /// <summary>The crew's levels are written down one by one, as a player may look them up and take them back.</summary>
    public bool KeepsHistory { get; init; }

    private int Progress => Math.Max(1, (int)Math.Round(owner.roleLevel * Zeal));

    /// <summary>The owner has a level, an own captain and no ships.</summary>
    public void Fit()
    {
        var self = owner.captainlist[0];
        self.quality = Stars(0);
        for (var place = 0; place < Math.Min(LargestFleet, 1 + owner.roleLevel / 4); place++)
        {
            var type = TypeFor(place);
            var ship = ships.Launch(type.id, place + 1);
            ship.level = Math.Clamp(Progress - 2 * place, 1, type.level_max);
            owner.shiplist.Add(ship);
            owner.masterList.Add(ship.shipid);

            ship.captain = Board(place == 0 ? self : Hire(Stars(place / 2)), ship);
            for (var vice = 0; vice < Math.Min(type.staff_num, Progress / 10 - place); vice++) ship.staff.Add(Board(Hire(Stars(1 + vice / 2)), ship));
            Equip(ship, type, place);
        }
        ships.RefreshAll(owner);
    }

    /// <summary>A captain whom the owner lacks, of these stars or as near as any is left.</summary>
    public CaptainInfo Hire(int stars)
    {
        var nearest = forHire.Min(row => Math.Abs(row.quality - stars));
        var template = Any(forHire.Where(row => Math.Abs(row.quality - stars) == nearest));
        forHire.Remove(template);
        var captain = captains.Hire(template.id, owner.captainlist.Max(static own => own.captainid) + 1);
        owner.captainlist.Add(captain);
        return captain;
    }

    public UpdateItem Stow(int item, int count)
    {
        var stack = new UpdateItem { stockId = (owner.itemlist.LastOrDefault()?.stockId ?? 0) + 1, itemsn = item, count = count };
        owner.itemlist.Add(stack);
        return stack;
    }

    /// <summary>The flagship is of the grade that the story asks for by then; each of the best takes several of the grade below, so the others lag.</summary>
    private Param.Ship TypeFor(int place)
    {
        var inTree = tables.ship.Where(static type => type.prev_id != 0 || type.grade == 1).ToList();
        var best = Progress < FirstBuilding ? 1 : 1.85 + .108 * Progress;
        var grade = Math.Clamp((int)(best - place / 2.0), 1, inTree.Max(static type => type.grade));
        // No type twice while the fleet lacks another of its grade.
        return Any(inTree.Where(type => type.grade == grade).GroupBy(type => owner.shiplist.Count(own => own.id == type.id)).MinBy(static alike => alike.Key)!);
    }

    private int Stars(int less) => Math.Max(1, 1 + LevelsOfStars.Count(level => level <= Progress) - less);

    private int Board(CaptainInfo captain, ShipDetail ship)
    {
        if (!KeepsHistory) CaptainValues.Leap(captain, ship.level, chance);
        while (captain.level < ship.level) CaptainValues.Rise(captain, chance);
        captains.Refresh(captain, owner);
        captain.shipid = ship.shipid;
        return captain.captainid;
    }

    private void Equip(ShipDetail ship, Param.Ship type, int place)
    {
        foreach (var kind in EquipKind.All)
        {
            var piece = equipment[kind.Type].Where(item => item.level <= Math.Max(1, ship.level * 3 / 4)).MaxBy(static item => item.quality)!;
            for (var slot = 0; slot < Math.Min(kind.Places(type), 1 + Progress / 15); slot++)
            {
                if (chance.Next(10) >= Progress) continue;    // beginners have empty slots
                var stack = Stow(piece.id, 1);
                stack.shipid = ship.shipid;
                stack.strength = Strengthening.At(Progress / 6 - place, piece, tables.supgrade);
                kind.Fitted(ship).Add(stack.stockId);
            }
        }
    }

    private T Any<T>(IEnumerable<T> choice)
    {
        var all = choice.ToList();
        return chance.OneOf(all);
    }
}
