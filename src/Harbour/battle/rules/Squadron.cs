using messages.down;
using Protocol.data;

namespace Harbour.battle.rules;

/// <summary>The ships of one side, in their slots.</summary>
/// <param name="id">What its acts call it.</param>
/// <param name="luck">All its damage counts so many times.</param>
public sealed class Squadron(int id, IReadOnlyList<ShipDetail> ships, double luck, GameData tables)
{
    public int Id => id;
    public double Luck => luck;
    public IReadOnlyList<Warship> Ships { get; } =
        [.. ships.Take(Formation.Slots).Select((ship, i) => new Warship(ship, Formation.SlotOf(i, ships.Count), tables))];

    public IEnumerable<Warship> Afloat => Ships.Where(static ship => ship.IsAfloat);
    public bool IsBeaten => !Afloat.Any();

    /// <summary>From 1, when it is whole, to 0.</summary>
    public double ShareOfLife => IsBeaten ? 0 : Ships.Sum(static ship => (double)ship.Life) / Ships.Sum(static ship => (double)ship.FullLife);

    /// <summary>Those afloat on both sides of a ship.</summary>
    public List<Warship> Beside(Warship ship) =>
        [.. Afloat.Where(other => other.Slot < ship.Slot).TakeLast(1), .. Afloat.Where(other => other.Slot > ship.Slot).Take(1)];
}
