using messages.down;
using protobufdata;
using Protocol.data;

namespace Harbour.state;

/// <summary>What a ship can do. Clients never work it out, they show what stands in its record.</summary>
public sealed class ShipValues(GameData tables)
{
    /// <summary>
    /// Fills a ship's own values from its type, and its totals with what is fitted to it and who sails on it.
    /// To be called whenever one of these has changed.
    /// </summary>
    public void Refresh(ShipDetail ship, PlayGame owner)
    {
        var type = tables.ship.Find(ship.id)!;
        var fitted = owner.itemlist.Where(stack => stack.shipid == ship.shipid).Select(stack => tables.item.Find(stack.itemsn)!).ToList();
        var crew = owner.captainlist.Where(captain => captain.shipid == ship.shipid).ToList();
        int Fitted(Func<Param.Item, int> value) => fitted.Sum(value);

        var hurt = ship.lifemax - ship.life;
        ship.lifemax = type.lifemax;
        ship.life = Math.Max(0, ship.lifemax - hurt);
        ship.attack = [type.attack * 4 / 5, type.attack * 6 / 5];    // a broadside never hits twice the same
        ship.defense = type.defense;
        ship.aSpd = type.a_spd;
        // Markets read the plain hold and maps the plain speed, so cabins and sails count in these already.
        ship.volume = ship.volume2 = type.volume + Fitted(item => item.volume_add);
        ship.speed = ship.speed2 = type.speed + Fitted(item => item.speed_add);

        var life = Fitted(item => item.life_add) + crew.Sum(captain => captain.lifeAdd);
        var attack = crew.Sum(captain => captain.attackAdd);
        ship.lifemax2 = ship.lifemax + life;
        ship.life2 = ship.life + life;
        ship.attack2 = [.. ship.attack.Select((own, end) => own + attack + Fitted(item => item.attack_add.ElementAtOrDefault(end)))];
        ship.defense2 = ship.defense + Fitted(item => item.defense_add) + crew.Sum(captain => captain.defenseAdd);
        ship.aSpd2 = ship.aSpd + Fitted(item => item.a_spd_add) + crew.Sum(captain => captain.aSpdAdd);
        ship.hit2 = ship.hit + Fitted(item => item.hit_add);
        ship.dodge2 = ship.dodge + Fitted(item => item.dodge_add);
        ship.accu2 = ship.accu;

        ship.power = Power(ship.lifemax, ship.attack, ship.defense, ship.aSpd);
        ship.power2 = Power(ship.lifemax2, ship.attack2, ship.defense2, ship.aSpd2);
    }

    /// <summary>As clients work it out for a fleet.</summary>
    public static int Power(int life, IReadOnlyList<int> attack, int defense, int aSpd) => life / 5 + attack[1] / 2 + defense + aSpd;
}
