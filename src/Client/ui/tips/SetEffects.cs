using Protocol.rules;
using Effect = protobufdata.Param.TaozhuangEffect;

namespace Client.ui.tips;

/// <summary>What an equipment set does, as a text, with the amounts that a certain ship gains.</summary>
/// <param name="fleet">Null: no ship is known, and the texts stay general.</param>
public sealed class SetEffects(IFittedShips? fleet)
{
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
        if (text.EndsWith(", ", StringComparison.Ordinal)) text = text[..^2] + " ";   // a language that lists with commas
        text = Phrases.Label(text).Replace(" +", "\u00a0+", StringComparison.Ordinal);   // an amount stays with its name
        return effect.type is 2 or 4 or 5 or 7 ? text + C.c("(唯一效果)") : text;

        string Each(string general, string aboard, Func<Effect.Param, int?> bonus) => string.Concat(effect.param.Select(p =>
        {
            var number = ship is null ? null : bonus(p);
            return effect.type == 8
                ? Txt.Format(C.c(ship is null ? general : aboard), InSentence(p.name), p.value, InSentence(p.name2), number)
                : Txt.Format(C.c(ship is null ? general : aboard), InSentence(p.name), p.value, number, p.value / 100);
        }));

        string Orange()
        {
            var value = effect.param.FirstOrDefault()?.value ?? 0;
            return ship is null
                ? Txt.Format(C.c("每有一件橙色或以上装备，耐久、攻击、防御、射速额外增加{0}%"), value)
                : Txt.Format(C.c("每有一件橙色或以上装备，耐久、攻击、防御、射速额外增加{0}% (+{1}%)"), value, goldEquip ? GetNumber4(value, ship) : GetNumber5(value, ship));
        }
    }

    private static string InSentence(string name) => GetStr(name).ToLowerInvariant();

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
    public static int GetNumber(string name, float value, down.ShipDetail ship) => SetBonuses.Share(Stats.Of(ship)[name], value);

    /// <summary>For each of its levels.</summary>
    public static int GetNumber2(string name, float value, down.ShipDetail ship) => SetBonuses.Share(Stats.Of(ship)[name], value, ship.level);

    /// <summary>So many percent of the stars of the captain in command.</summary>
    public int GetNumber3(string name, float value, down.ShipDetail ship) => SetBonuses.Share(fleet?.GetCaptain(ship.captain)?.quality ?? 0, value);

    /// <summary>For each piece of orange or better, golden ones counting more.</summary>
    public int GetNumber4(float value, down.ShipDetail ship) => Sets.ForPieces(value, fleet!.GetLegendaryEquipNum(ship), fleet.GetGoldEquipNum(ship));

    public int GetNumber5(float value, down.ShipDetail ship) => Sets.ForPieces(value, fleet!.GetLegendaryEquipNum(ship), golden: 0);

    private static SetBonuses Sets => new(ItemData.taozhuang, ItemData.taozhuangEffect);
}
