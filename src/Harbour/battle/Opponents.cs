using Harbour.folk;
using Harbour.state;
using messages.down;
using protobufdata;
using Protocol.data;

namespace Harbour.battle;

/// <summary>Fleets as they go into battle.</summary>
public sealed class Opponents(GameData tables, ShipValues values)
{
    /// <summary>A captain's fleet as it stands.</summary>
    public static Fighter Of(Mariner mariner)
    {
        var state = mariner.State;
        return new()
        {
            id = mariner.Number, plat = state.plat, server = state.server, name = state.name, campid = state.campid, resid = state.resid,
            roleLevel = state.roleLevel, titleId = state.titleId, power = mariner.Power,
            shiplist = [.. mariner.Fleet.Select(mariner.Shown).Select(Cleared)],
        };
    }

    /// <summary>An opponent without a player: so many ships with the values of the row's kind, scaled to that power.</summary>
    /// <param name="power">As it was announced; the rounded values of the ships may come to a little more or less.</param>
    /// <param name="level">Says how much there is to learn from it.</param>
    public Fighter Of(int id, Param.Name who, int ships, int power, int level)
    {
        var type = tables.ship.FirstOrDefault(ship => ship.resid == who.resid) ?? tables.ship.MinBy(ship => Math.Abs(ship.level_max - level))!;
        var count = Math.Clamp(ships, 1, Formation.Slots);
        List<ShipDetail> fleet = [.. Enumerable.Range(1, count).Select(shipid => Scaled(values.Launch(type.id, shipid), (double)power / count))];
        foreach (var (ship, look) in fleet.Zip(With(type))) ship.id = look.id;   // they fight alike, but don't look it
        foreach (var ship in fleet) ship.captainDetail = new CaptainInfo { name = who.name, resid = who.resid, quality = type.quality, level = level };
        return new() { id = id, name = who.name, resid = who.resid, roleLevel = level, power = power, foo = 1, fooId = who.id, shiplist = fleet };
    }

    /// <summary>The ship itself, and all that yards build: those of her grade come first, and no type sails twice.</summary>
    private IEnumerable<Param.Ship> With(Param.Ship lead) => tables.ship.Where(type => type != lead && (type.prev_id != 0 || type.grade == 1))
        .OrderBy(type => (Math.Abs(type.grade - lead.grade), (type.id - lead.id + tables.ship.Count) % tables.ship.Count)).Prepend(lead);

    /// <summary>What a tap on an opponent without a player shows.</summary>
    public static SceneWatch CardOf(Fighter fighter, int power) => new()
    {
        id = fighter.id, foo = FooType.TYPE_NPC, fooId = fighter.fooId, name = fighter.name, resid = fighter.resid, roleLevel = fighter.roleLevel,
        power = power, shiplist = fighter.shiplist,
    };

    internal static ShipDetail Scaled(ShipDetail ship, double power)
    {
        var times = power / Math.Max(1, ship.power2);
        int Of(int value) => (int)Math.Clamp(Math.Round(value * times), 1, int.MaxValue / 10);
        ship.lifemax2 = ship.life2 = Of(ship.lifemax2);
        ship.attack = ship.attack2 = [.. ship.attack2.Select(Of)];
        ship.defense = ship.defense2 = Of(ship.defense2);
        ship.aSpd = ship.aSpd2 = Of(ship.aSpd2);
        ship.power2 = ShipValues.Power(ship.lifemax2, ship.attack2, ship.defense2, ship.aSpd2);
        return Cleared(ship);
    }

    /// <summary>For action: the playback reads the totals where a ship has its own values, and needs no equipment.</summary>
    private static ShipDetail Cleared(ShipDetail ship)
    {
        ship.life = ship.lifemax2;
        ship.lifemax = ship.lifemax2;
        ship.power = ship.power2;
        ship.itemlist = [];
        return ship;
    }
}
