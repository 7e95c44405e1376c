using protobufdata;

namespace Tables.rules;

/// <summary>Twenty levels of strengthening double a red piece. Each level gives a little more than the one before.</summary>
public sealed class SupgradeRule : Rule
{
    private const int Red = 7;

    /// <summary>What a buyer adds for a level. VIP takes up to 30 % off its price, so all above 0.7 would be earned by strengthening and selling.</summary>
    private const double SoldBack = .5;

    // The highest level of each quality, white to red.
    private static readonly int[] Tops = [5, 8, 10, 12, 15, 18, StrengthenRule.Top];

    public override string Table => "supgrade";

    /// <summary>The player's level that a strength level asks for: 1 at first, 8 for +5, 25 for +10, 48 for +15.</summary>
    public static int RoleLevel(int strength) => 1 + (int)(.9 * Math.Pow(strength - 1, 1.5));

    public override IEnumerable<object> Rows(Param tables)
    {
        Param.Item Piece(int type) => tables.item.First(item => item.type == type && item.quality == Red);
        var life = Piece(1).life_add;
        var attack = (int)Piece(2).attack_add.Average();
        var defense = Piece(5).defense_add;
        var speed = Piece(8).a_spd_add;
        for (var level = 1; level <= StrengthenRule.Top; level++)
            yield return new Param.Supgrade
            {
                slevel = level,
                quality = [.. Tops.Index().Where(top => top.Item >= level).Select(top => top.Index + 1)],
                life_add = Gain(life, level),
                attack_add = Gain(attack, level),
                defense_add = Gain(defense, level),
                a_spd_add = Gain(speed, level),
                require_level = RoleLevel(level),
                price = (int)(tables.strengthen.Find(terms => terms.slevel == level - 1)!.cost * SoldBack),
            };
    }

    private static int Gain(int total, int level) => Math.Max(1, Sum(total, level) - Sum(total, level - 1));

    private static int Sum(int total, int level) => (int)Math.Round(total * Math.Pow((double)level / StrengthenRule.Top, 2.2));
}
