using protobufdata;
using Tables.texts;

namespace Tables.rules;

/// <summary>
/// Captains rise from orange to legend (3), true legend (4) and immortal (5). The name they earn first is written by hand
/// and grows with each step; every step takes ten of their own promotion cards (<see cref="CardRule"/>).
/// </summary>
public sealed class UpcapacityRule : Rule
{
    public const int Cards = 10;

    /// <summary>What a first promotion can take where only the folk have made that captain a legend.</summary>
    public const int CardsBehindTheFolk = 14;

    private const int Legend = 3, TrueLegend = 4, Immortal = 5;

    public override string Table => "upcapacity";

    // Rows are the same when captain and step are.
    public override object Key(object row) => ((Param.Upcapacity)row).captainsn * 10 + ((Param.Upcapacity)row).up_capacity;

    public override IEnumerable<object> Rows(Param tables)
    {
        var first = tables.upcapacity.ToList();
        foreach (var row in first)
        {
            var name = row.up_name;
            Complete(row, name);
            for (var step = row.up_capacity + 1; step <= Immortal; step++)
            {
                var next = new Param.Upcapacity { captainsn = row.captainsn, up_capacity = step };
                Complete(next, step == TrueLegend ? Phrase.Of($"真·{name}") : Phrase.Of($"不朽·{name}"));
                yield return next;
            }
        }
    }

    private static void Complete(Param.Upcapacity row, string name)
    {
        var step = row.up_capacity;
        var gain = step switch { Legend => 20, TrueLegend => 50, _ => 80 };
        row.id = row.captainsn * 10 + step;
        row.old_capacity = step switch { Legend => 0, TrueLegend => Legend, _ => TrueLegend };
        row.up_name = name;
        row.up_quality = step == Legend ? 6 : 7;
        row.price = step switch { Legend => 800_000, TrueLegend => 20_000_000, _ => 100_000_000 };
        row.material = [new() { itemsn = CardRule.Promotion(row.captainsn, step == Legend ? 5 : 6), count = step == Immortal ? 2 * Cards : Cards }];
        row.life_add = gain;
        row.attack_add = gain;
        row.defense_add = gain;
        row.a_spd_add = gain;
        row.intro = Phrase.Of($"成为“{name}”\n船长带来的耐久、攻击、防御和射速提高{gain}%");
    }
}
