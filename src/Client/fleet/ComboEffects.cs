using Protocol.rules;

namespace Client.fleet;

/// <summary>What the captains of one ship gain by sailing together.</summary>
public static class ComboEffects
{
    private const char NoBreak = '\u00a0';

    private static readonly (string Label, Func<Param.CaptainCombo, int> Of)[] Values =
    [
        ("耐久+", static it => it.life_add), ("攻击+", static it => it.attack_add), ("防御+", static it => it.defense_add), ("射速+", static it => it.a_spd_add),
        ("载重+", static it => it.volume_add), ("航速+", static it => it.speed_add), ("暴击+", static it => it.hit_add), ("闪避+", static it => it.dodge_add),
    ];

    public static List<ActiveCombo> Among(IEnumerable<down.CaptainInfo> captains) =>
        [.. CaptainCombos.Among(captains, CaptainData.comboList, CaptainData.comboAddList)];

    /// <summary>A line for each value that grows.</summary>
    public static string GetEffectTxt(IEnumerable<down.CaptainInfo> captains) => GetEffectTxt(Among(captains));

    public static string GetEffectTxt(List<ActiveCombo> combos)
    {
        var lines = from value in Values
                    let sum = combos.Sum(it => it.Grown(value.Of(it.Row)))
                    where sum != 0
                    select C.c(value.Label) + Txt.Format("{0}", sum);
        return string.Join("\n", lines.DefaultIfEmpty(C.c("无")));
    }

    /// <summary>A combo's bonuses so many times, unrounded, in one line. A value stays with its name where that line wraps.</summary>
    public static string InOneLine(Param.CaptainCombo combo, float times) => string.Join(C.IsEnglish ? ", " : " ",
        from value in Values
        where value.Of(combo) != 0
        select Txt.Format("{0}{1}", C.c(value.Label).Replace(' ', NoBreak), times * value.Of(combo)));

    /// <summary>The main captain first. Those whom the player doesn't have are left out.</summary>
    public static List<down.CaptainInfo> CrewOf(down.ShipDetail ship) =>
        [.. ship.staff.Prepend(ship.captain).Select(Proxies.captain.GetCaptain).OfType<down.CaptainInfo>()];
}
