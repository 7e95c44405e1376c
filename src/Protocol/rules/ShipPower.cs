using messages.down;

namespace Protocol.rules;

/// <summary>The one number by which ships and fleets are compared.</summary>
public static class ShipPower
{
    public static int Of(int life, int upperAttack, int defense, int aSpd) => life / 5 + upperAttack / 2 + defense + aSpd;

    /// <summary>With all that is aboard.</summary>
    public static int Of(ShipDetail ship) => Of([ship]);

    /// <summary>The sums are divided, not the ships' values, so a fleet can be a little stronger than its ships together.</summary>
    public static int Of(IReadOnlyCollection<ShipDetail> fleet) => Of(
        fleet.Sum(ship => ship.lifemax2), fleet.Sum(ship => ship.attack2.ElementAtOrDefault(1)),
        fleet.Sum(ship => ship.defense2), fleet.Sum(ship => ship.aSpd2));
}
