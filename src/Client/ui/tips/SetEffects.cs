using Client.data;
using protobufdata;
using Effect = protobufdata.Param.TaozhuangEffect;

namespace Client.ui.tips;

/// <summary>What an equipment set does, as a text, with the amounts that a certain ship gains.</summary>
/// <param name="fleet">Null: no ship is known, and the texts stay general.</param>
public sealed class SetEffects(IFittedShips? fleet)
{
    private const int GoldCountsMore = 136;   // the effect that says how much more than an orange piece a golden one counts

    /// <param name="ship">Null: the piece lies in the warehouse.</param>
    /// <param name="goldEquip">Golden pieces count more.</param>
    public string GetEffectStr(Effect effect, down.ShipDetail? ship, bool goldEquip)
    {
        if (fleet is null) ship = null;
        var text = effect.type switch
        {
            1 => Each("{0}+{1} ", "{0}+{1} ", static _ => null),
            2 => Each("{0}提升{1}% ", "{0}提升{1}% ", static _ => null),
            3 => Each("船只{0}额外增加{1}% ", "船只{0}额外增加{1}% (+{2}{0}) ", p => GetNumber(p.name, p.value, fleet!.GetShipLv2(ship!))),
            4 => Each("船只每提升1级,当前{0}额外增加{1}% ", "船只每提升1级,当前{0}额外增加{1}% (+{2}{0}) ", p => GetNumber2(p.name, p.value, fleet!.GetShipLv3(ship!))),
            5 => Orange(),
            6 => Txt.Format(C.c("每件金色装备算为{0}件橙装"), effect.param.ElementAtOrDefault(1)?.value),
            7 => Each("额外增加相当于主船长星级{1}%的{0} ", "额外增加相当于主船长星级{1}%的{0} (+{2}{0}) ", p => GetNumber3(p.name, p.value, fleet!.GetShipLv2(ship!))),
            8 => Each("额外增加相当于船只{0}{1}%的{2} ", "额外增加相当于船只{0}{1}%的{2} (+{3}{2})", p => GetNumber(p.name, p.value, fleet!.GetShipLv3(ship!))),
            _ => "",
        };
        return effect.type is 2 or 4 or 5 or 7 ? text + C.c("(唯一效果)") : text;

        string Each(string general, string aboard, Func<Effect.Param, int?> bonus) => string.Concat(effect.param.Select(p =>
        {
            var number = ship is null ? null : bonus(p);
            return effect.type == 8
                ? Txt.Format(C.c(ship is null ? general : aboard), GetStr(p.name), p.value, GetStr(p.name2), number)
                : Txt.Format(C.c(ship is null ? general : aboard), GetStr(p.name), p.value, number);
        }));

        string Orange()
        {
            var value = effect.param.FirstOrDefault()?.value ?? 0;
            return ship is null
                ? Txt.Format(C.c("每有一件橙色或以上装备，耐久、攻击、防御、射速额外增加{0}%"), value)
                : Txt.Format(C.c("每有一件橙色或以上装备，耐久、攻击、防御、射速额外增加{0}% (+{1}%)"), value, goldEquip ? GetNumber4(value, ship) : GetNumber5(value, ship));
        }
    }

    public static string GetStr(string name) => name switch
    {
        "life" => C.c("耐久"),
        "attack" => C.c("攻击"),
        "defense" => C.c("防御"),
        "a_spd" => C.c("射速"),
        "volume" => C.c("载重"),
        "speed" => C.c("航速"),
        "hit" => C.c("暴击"),
        "dodge" => C.c("闪避"),
        "accu" => C.c("命中"),
        "hit_multi" => C.c("暴击伤害"),
        _ => "",
    };

    /// <summary>So many percent of the ship's stat.</summary>
    public static int GetNumber(string name, float value, down.ShipDetail ship) => Nearest(StatOf(name, ship) * value) / 100;

    /// <summary>For each of its levels.</summary>
    public static int GetNumber2(string name, float value, down.ShipDetail ship) => Nearest(StatOf(name, ship) * value * ship.level) / 100;

    /// <summary>So many percent of the stars of the captain in command.</summary>
    public int GetNumber3(string name, float value, down.ShipDetail ship) => Nearest((fleet?.GetCaptain(ship.captain)?.quality ?? 0) * value) / 100;

    /// <summary>For each piece of orange or better, golden ones counting more.</summary>
    public int GetNumber4(float value, down.ShipDetail ship)
    {
        var gold = fleet!.GetGoldEquipNum(ship);
        var more = ItemData.GetTzEffect(GoldCountsMore)?.param.ElementAtOrDefault(1)?.value ?? 1;
        return Nearest((fleet.GetLegendaryEquipNum(ship) - gold) * value) + Nearest(more * (gold * value));
    }

    public int GetNumber5(float value, down.ShipDetail ship) => Nearest(fleet!.GetLegendaryEquipNum(ship) * value);

    private static int StatOf(string name, down.ShipDetail ship) => name switch
    {
        "life" => ship.life,
        "attack" => ship.attack.FirstOrDefault(),
        "defense" => ship.defense,
        "a_spd" => ship.aSpd,
        "volume" => ship.volume,
        "speed" => ship.speed,
        "hit" => ship.hit,
        "dodge" => ship.dodge,
        "accu" => ship.accu,
        _ => 0,
    };

    private static int Nearest(float value) => (int)MathF.Round(value, MidpointRounding.ToEven);
}
