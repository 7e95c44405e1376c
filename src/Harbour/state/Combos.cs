using messages.down;
using Protocol.data;
using Protocol.rules;

namespace Harbour.state;

/// <summary>What captains who sail well together add to their ship, in the arithmetic of the fleet window.</summary>
internal static class Combos
{
    public static Stats Of(GameData tables, IEnumerable<CaptainInfo> crew) => Stats.Sum(
        from combo in CaptainCombos.Among(crew, tables.captain_combo, tables.captain_combo_add)
        let row = combo.Row
        select new Stats(combo.Grown(row.life_add), combo.Grown(row.attack_add), combo.Grown(row.attack_add), combo.Grown(row.defense_add),
            combo.Grown(row.a_spd_add), combo.Grown(row.volume_add), combo.Grown(row.speed_add), combo.Grown(row.hit_add), combo.Grown(row.dodge_add)));
}
