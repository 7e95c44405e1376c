using messages.down;
using protobufdata;
using Protocol.codes;
using Protocol.data;

namespace Harbour.state;

/// <summary>What captains who sail well together add to their ship, in the arithmetic of the fleet window.</summary>
internal static class Combos
{
    private const int Members = 1, Legends = 2, TrueLegends = 3;
    private const int Fewest = 2;

    public static Stats Of(GameData tables, IEnumerable<CaptainInfo> crew)
    {
        var (left, sum) = (crew.ToList(), new Stats());
        foreach (var combo in tables.captain_combo)
        {
            if (left.Count < Fewest) break;
            var members = left.FindAll(captain => combo.captain.Contains(captain.id));
            if (members.Count < Fewest) continue;
            left.RemoveAll(members.Contains);

            var times = 1f;
            foreach (var row in tables.captain_combo_add)
                if (IsReached(row, members)) times += row.add;
            int Grown(int bonus) => (int)MathF.Ceiling(times * bonus);
            sum += new Stats(Grown(combo.life_add), Grown(combo.attack_add), Grown(combo.attack_add), Grown(combo.defense_add), Grown(combo.a_spd_add),
                Grown(combo.volume_add), Grown(combo.speed_add), Grown(combo.hit_add), Grown(combo.dodge_add));
        }
        return sum;
    }

    private static bool IsReached(Param.CaptainComboAdd row, List<CaptainInfo> members) => row.type switch
    {
        Members => row.n <= members.Count,
        Legends => row.n <= members.Count(static it => it.capacity is CapacityType.LEGEND or CapacityType.LEGEND_TRUE || IsGoldenSelf(it)),
        TrueLegends => row.n <= members.Count(static it => it.capacity is CapacityType.LEGEND_TRUE || IsGoldenSelf(it)),
        _ => false,
    };

    /// <summary>The player's own captain is never promoted; stars stand in for that.</summary>
    private static bool IsGoldenSelf(CaptainInfo captain) => captain is { id: 0, quality: >= QualityType.QUALITY6 };
}
