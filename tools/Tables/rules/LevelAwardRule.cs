using protobufdata;

namespace Tables.rules;

/// <summary>A present at every fifth level: silver, gold, and chests that get better with the years.</summary>
public sealed class LevelAwardRule : Rule
{
    private const int Step = 5, Highest = 100;

    // Chests with the keys that they ask for.
    private static readonly (int Chest, int Key)[] Chests = [(4301, 0), (4102, 4201), (4103, 4202), (4104, 4203), (4105, 4203)];

    public override string Table => "level_award";

    public override IEnumerable<object> Rows(Param tables)
    {
        for (var level = Step; level <= Highest; level += Step)
        {
            var (chest, key) = Chests[Math.Min(Chests.Length - 1, level / 20)];
            yield return new Param.LevelAward
            {
                id = level / Step,
                level = level,
                money = Purse.Award(level, voyages: 3),
                feiqian = 2 * level,
                pearl = level >= 30 ? level : 0,
                sell_num = 5,
                fb_num = level >= 10 ? 2 : 0,
                item = [new() { itemsn = chest, count = 1 }, .. key == 0 ? [] : new Param.ItemCount[] { new() { itemsn = key, count = 1 } }],
            };
        }
    }
}
