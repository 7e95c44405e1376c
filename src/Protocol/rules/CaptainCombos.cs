using messages.down;
using protobufdata;
using Protocol.codes;

namespace Protocol.rules;

/// <summary>A combo that is at work on a ship.</summary>
/// <param name="Reached">The steps of growth that these members have reached.</param>
public readonly record struct ActiveCombo(Param.CaptainCombo Row, IReadOnlyList<CaptainInfo> Members, IReadOnlyList<Param.CaptainComboAdd> Reached)
{
    public float Times => CaptainCombos.Times(Reached);

    /// <summary>One of the row's bonuses, as it counts with these members.</summary>
    public int Grown(int bonus) => (int)MathF.Ceiling(Times * bonus);
}

/// <summary>Which captains of one ship sail well together.</summary>
public static class CaptainCombos
{
    /// <summary>What a row of captain_combo_add counts.</summary>
    public const int Members = 1, Legends = 2, TrueLegends = 3;

    private const int Fewest = 2;

    /// <summary>A captain counts in the first combo that has a second member aboard.</summary>
    public static IEnumerable<ActiveCombo> Among(IEnumerable<CaptainInfo> crew, IEnumerable<Param.CaptainCombo> combos, IEnumerable<Param.CaptainComboAdd> adds)
    {
        var left = crew.ToList();
        foreach (var combo in combos)
        {
            if (left.Count < Fewest) break;
            var members = left.FindAll(captain => combo.captain.Contains(captain.id));
            if (members.Count < Fewest) continue;
            left.RemoveAll(members.Contains);
            yield return new(combo, members, GetAddNumber(members, adds));
        }
    }

    /// <summary>The steps that a combo has members enough for.</summary>
    public static List<Param.CaptainComboAdd> Reachable(Param.CaptainCombo combo, IEnumerable<Param.CaptainComboAdd> adds) =>
        [.. adds.Where(row => row.n <= combo.captain.Count)];

    /// <summary>In single precision. One comes last, or half of the bonuses would be rounded up by one too many.</summary>
    public static float Times(IEnumerable<Param.CaptainComboAdd> steps) => 1 + steps.Aggregate(0f, static (sum, row) => sum + row.add);

    /// <summary>The steps that these members have reached.</summary>
    private static List<Param.CaptainComboAdd> GetAddNumber(List<CaptainInfo> members, IEnumerable<Param.CaptainComboAdd> adds)
    {
        var legendCount = members.Count(static it => it.capacity is CapacityType.LEGEND or CapacityType.LEGEND_TRUE || IsGoldenSelf(it));
        var regendCount = members.Count(static it => it.capacity is CapacityType.LEGEND_TRUE || IsGoldenSelf(it));
        return [.. adds.Where(row => row.n <= row.type switch { Members => members.Count, Legends => legendCount, TrueLegends => regendCount, _ => (int?)null })];
    }

    /// <summary>The player's own captain is never promoted; stars stand in for that.</summary>
    private static bool IsGoldenSelf(CaptainInfo captain) => captain is { id: 0, quality: >= QualityType.QUALITY6 };
}
