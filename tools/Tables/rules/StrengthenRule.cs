using protobufdata;

namespace Tables.rules;

/// <summary>
/// An attempt at each of twenty levels. The first three never fail; from the fifth on a failure costs levels,
/// and from the tenth on oils can't make it certain any more.
/// </summary>
public sealed class StrengthenRule : Rule
{
    public const int Top = 20;

    private static readonly int[] Chances = [100, 100, 100, 90, 80, 70, 60, 55, 50, 45, 40, 35, 30, 26, 22, 18, 15, 12, 10, 8];

    public override string Table => "strengthen";

    public override IEnumerable<object> Rows(Param tables) => Chances.Select((chance, level) => new Param.Strengthen
    {
        slevel = level,
        y = chance,
        max_succ = level < 10 ? 100 : 100 - 4 * (level - 9),
        cost = Purse.Silver(SupgradeRule.RoleLevel(level + 1), voyages: .5),
        snum_succ = 1,
        snum_fail = level switch { < 5 => [0, 0], < 10 => [0, 1], < 15 => [1, 2], _ => [1, 3] },
        absolutely_succ = chance < 100 ? Purse.Round(4 * Math.Pow(1.42, level)) : 0,
        require_vip = 1 + level / 4,
    });
}
