using Protocol.rules;

namespace Client.mainui.roleinfo;

/// <summary>What the captains of one ship gain by sailing together.</summary>
public static class ComboEffects
{
    private static readonly (string Label, Func<Param.CaptainCombo, int> Of)[] Values =
    [
        ("耐久+", static it => it.life_add), ("攻击+", static it => it.attack_add), ("防御+", static it => it.defense_add), ("射速+", static it => it.a_spd_add),
        ("载重+", static it => it.volume_add), ("航速+", static it => it.speed_add), ("暴击+", static it => it.hit_add), ("闪避+", static it => it.dodge_add),
    ];

    /// <summary>A line for each value that grows.</summary>
    public static string GetEffectTxt(IEnumerable<down.CaptainInfo> captains)
    {
        var combos = CaptainCombos.Among(captains, CaptainData.comboList, CaptainData.comboAddList).ToList();
        var lines = from value in Values
                    let sum = combos.Sum(it => it.Grown(value.Of(it.Row)))
                    where sum != 0
                    select C.c(value.Label) + sum;
        return string.Join("\n", lines.DefaultIfEmpty(C.c("无")));
    }
}
