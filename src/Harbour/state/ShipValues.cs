using messages.down;
using protobufdata;
using Protocol.data;
using Protocol.rules;

namespace Harbour.state;

/// <summary>What a ship can do. Clients never work it out, they show what stands in its record.</summary>
public sealed class ShipValues(GameData tables)
{
    /// <summary>Percent of what a vice captain would add as the main one. Titles raise it.</summary>
    private const int ViceShare = 20;

    /// <summary>A ship as it leaves the yard, with all its values.</summary>
    public ShipDetail Launch(int type, int shipid)
    {
        var ship = new ShipDetail { shipid = shipid, id = type, level = 1, equipDetail = new EquipDetail() };
        Refresh(ship, new PlayGame());
        return ship;
    }

    public void RefreshAll(PlayGame owner)
    {
        foreach (var ship in owner.shiplist) Refresh(ship, owner);
    }

    /// <summary>
    /// Fills a ship's own values from its type and level, and its totals with what is fitted to it and who sails on it.
    /// To be called whenever one of these has changed.
    /// </summary>
    public void Refresh(ShipDetail ship, PlayGame owner)
    {
        var fitted = owner.itemlist.FindAll(stack => stack.shipid == ship.shipid);
        var main = owner.captainlist.Find(captain => captain.captainid == ship.captain);
        var vices = ship.staff.Select(id => owner.captainlist.Find(captain => captain.captainid == id)).OfType<CaptainInfo>().ToList();
        var own = Own(tables.ship.Find(ship.id)!, ship.level);
        var total = Total(ship, owner, fitted, main, vices);

        // Ships are whole again after every battle.
        ship.life = own.Life;
        ship.lifemax = own.Life;
        ship.attack = [own.Low, own.High];
        ship.defense = own.Defense;
        ship.aSpd = own.ASpd;
        ship.life2 = total.Life;
        ship.lifemax2 = total.Life;
        ship.attack2 = [total.Low, total.High];
        ship.defense2 = total.Defense;
        ship.aSpd2 = total.ASpd;
        ship.hit2 = total.Hit;
        ship.dodge2 = total.Dodge;
        ship.accu2 = total.Accu;
        // Markets read the plain hold and maps the plain speed, so everything counts in these already.
        ship.volume = ship.volume2 = total.Volume;
        ship.speed = ship.speed2 = total.Speed;
        // The queue shows the plain power, and its ships should add up to the fleet's.
        ship.power = ship.power2 = Power(ship.lifemax2, ship.attack2, ship.defense2, ship.aSpd2);
        ship.expmax = tables.level.Find(ship.level + 1)?.exp ?? 0;
    }

    /// <summary>What the ship would come to with these aboard, whatever and whoever is there now.</summary>
    public Stats Total(ShipDetail ship, PlayGame owner, IEnumerable<UpdateItem> fitted, CaptainInfo? main, IReadOnlyCollection<CaptainInfo> vices)
    {
        var known = fitted.Where(stack => tables.item.Find(stack.itemsn) != null).ToList();
        var pieces = known.ConvertAll(stack => tables.item.Find(stack.itemsn)!);
        var viceShare = ViceShare + (tables.title.Find(owner.titleId)?.staff_add ?? 0);
        var sets = new SetBonuses(tables.taozhuang, tables.taozhuang_effect);
        return sets.OnTotal(pieces, sets.OnOwn(pieces, Own(tables.ship.Find(ship.id)!, ship.level), ship.level, main?.quality)
            + Stats.Sum(pieces.Zip(known, static (piece, stack) => Stats.Of(piece, stack.strength)))
            + (main == null ? default : Stats.Of(main))
            + Stats.Sum(vices.Select(vice => Stats.Of(vice).Percent(viceShare)))
            + Combos.Of(tables, main == null ? vices : [main, .. vices]));
    }

    /// <summary>As clients work it out for a ship.</summary>
    public static int Power(int life, IReadOnlyList<int> attack, int defense, int aSpd) => ShipPower.Of(life, attack[1], defense, aSpd);

    /// <summary>As clients work it out for a fleet: of the sums, which may be a little more than the sum of its ships' powers.</summary>
    public static int Power(IEnumerable<ShipDetail> fleet) => ShipPower.Of([.. fleet]);

    private static Stats Own(Param.Ship type, int level)
    {
        // A broadside never hits twice the same.
        var built = new Stats(type.lifemax, type.attack * 4 / 5, type.attack * 6 / 5, type.defense, type.a_spd, type.volume, type.speed);
        return built + built.Percent(level - 1);
    }
}
