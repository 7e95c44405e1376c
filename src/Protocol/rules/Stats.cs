using messages.down;
using protobufdata;
using Protocol.codes;

namespace Protocol.rules;

/// <summary>The values of a ship, or what something adds to them. Attack has two ends.</summary>
public readonly record struct Stats(
    int Life = 0, int Low = 0, int High = 0, int Defense = 0, int ASpd = 0, int Volume = 0, int Speed = 0, int Hit = 0, int Dodge = 0, int Accu = 0)
{
    public static Stats Of(CaptainInfo captain) => new(captain.lifeAdd, captain.attackAdd, captain.attackAdd, captain.defenseAdd, captain.aSpdAdd);

    /// <summary>A ship's own values, without what is aboard.</summary>
    public static Stats Of(ShipDetail ship) => new(
        ship.life, ship.attack.ElementAtOrDefault(0), ship.attack.ElementAtOrDefault(1), ship.defense, ship.aSpd,
        ship.volume, ship.speed, ship.hit, ship.dodge, ship.accu);

    /// <summary>Strengthening raises the value that the piece is made for.</summary>
    public static Stats Of(Param.Item item, Strength? strength)
    {
        var madeFor = item.type switch
        {
            ItemType.typeEquip1 => "life",
            ItemType.typeEquip2 => "attack",
            ItemType.typeEquip5 => "defense",
            ItemType.typeEquip8 => "a_spd",
            _ => "",
        };
        return Only(madeFor, strength?.sadd ?? 0) + new Stats(
            item.life_add, item.attack_add.ElementAtOrDefault(0), item.attack_add.ElementAtOrDefault(1), item.defense_add, item.a_spd_add,
            item.volume_add, item.speed_add, item.hit_add, item.dodge_add, item.accu_add);
    }

    /// <summary>The number by which pieces of one kind are compared. Accuracy isn't counted.</summary>
    public int Score => Life + Low + Defense + ASpd + Volume + Speed + Hit + Dodge;

    /// <summary>So much of one value, called as the tables call it. An unknown name adds nothing.</summary>
    public static Stats Only(string name, int amount) => new Stats().Map(name, _ => amount);

    /// <summary>Of attack the lower end, as tooltips take it.</summary>
    public int this[string name] => name switch
    {
        "life" => Life,
        "attack" => Low,
        "defense" => Defense,
        "a_spd" => ASpd,
        "volume" => Volume,
        "speed" => Speed,
        "hit" => Hit,
        "dodge" => Dodge,
        "accu" => Accu,
        _ => 0,
    };

    /// <summary>What a rule makes of one value; all others are 0.</summary>
    public Stats Map(string name, Func<int, int> rule) => name switch
    {
        "life" => new(Life: rule(Life)),
        "attack" => new(Low: rule(Low), High: rule(High)),
        "defense" => new(Defense: rule(Defense)),
        "a_spd" => new(ASpd: rule(ASpd)),
        "volume" => new(Volume: rule(Volume)),
        "speed" => new(Speed: rule(Speed)),
        "hit" => new(Hit: rule(Hit)),
        "dodge" => new(Dodge: rule(Dodge)),
        "accu" => new(Accu: rule(Accu)),
        _ => default,
    };

    /// <summary>A share of life, attack, defence and firing speed, rounded down; all others are 0.</summary>
    public Stats Percent(int percent) =>
        new(Life * percent / 100, Low * percent / 100, High * percent / 100, Defense * percent / 100, ASpd * percent / 100);

    public static Stats operator +(Stats a, Stats b) => new(
        a.Life + b.Life, a.Low + b.Low, a.High + b.High, a.Defense + b.Defense, a.ASpd + b.ASpd,
        a.Volume + b.Volume, a.Speed + b.Speed, a.Hit + b.Hit, a.Dodge + b.Dodge, a.Accu + b.Accu);

    public static Stats Sum(IEnumerable<Stats> all) => all.Aggregate(new Stats(), static (sum, one) => sum + one);
}
