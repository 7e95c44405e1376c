using protobufdata;
using Tables.texts;

namespace Tables.rules;

/// <summary>
/// Each skill of the catalogue has seven grades, from the first to the last value given here in even steps.
/// n is the chance in percent, n2 the strength, n3 tells kinds of trade skills apart: what a sale brings besides its price.
/// </summary>
public sealed class KungfuRule : Rule
{
    public const int Grades = 7;

    private const int Silver = 1, Permits = 2, Finds = 3;

    private sealed record Skill(int Guide, int Type, (int First, int Last) Chance, (int First, int Last) Strength, string Text, int Brings = 0);

    private static readonly Skill[] Skills =
    [
        new(1, 1, (20, 38), (20, 65), "{0}%几率整舷齐射，伤害提高{1}%。"),
        new(2, 1, (25, 43), (20, 80), "{0}%几率打断目标的桅杆，伤害提高{1}%。"),
        new(3, 1, (20, 38), (50, 105), "{0}%几率迎面撞上去，伤害提高{1}%。"),
        new(4, 2, (20, 38), (25, 55), "{0}%几率放出火船，额外烧去目标当前耐久的{1}%。"),
        new(5, 2, (20, 44), (30, 60), "{0}%几率唤来海怪，额外卷走目标当前耐久的{1}%。"),
        new(6, 3, (30, 60), (15, 45), "开炮后，{0}%几率救治伤员，恢复相当于伤害{1}%的耐久。"),
        new(7, 3, (40, 85), (30, 105), "开炮后，{0}%几率抢修船身，恢复相当于伤害{1}%的耐久。"),
        new(8, 4, (12, 24), (150, 210), "{0}%几率击中弹药舱，造成{1}%的暴击伤害。"),
        new(9, 5, (18, 36), (25, 65), "{0}%几率连开两炮，第二炮造成{1}%的伤害。"),
        new(10, 6, (20, 38), (10, 25), "受到炮击时，{0}%几率减少{1}%的伤害。"),
        new(11, 6, (25, 43), (20, 50), "受到炮击时，{0}%几率躲进雾里，减少{1}%的伤害。"),
        new(12, 9, (20, 38), (15, 45), "{0}%几率波及目标两侧的船，各造成{1}%的伤害。"),
        new(13, 9, (25, 43), (30, 85), "{0}%几率炸开一片，两侧的船各受到{1}%的伤害。"),
        new(14, 10, (25, 43), (5, 20), "{0}%几率把敌船的炮口骂向自己，同时减少{1}%的伤害。"),
        new(15, 11, (18, 42), (60, 95), "受到炮击后，{0}%几率立刻还击，造成{1}%的伤害。"),
        new(16, 12, (15, 33), (40, 100), "{0}%几率再行动一次，造成{1}%的伤害。"),
        new(17, 23, (25, 60), (40, 130), "{0}%几率越过前排，狙击耐久最低的敌船，伤害提高{1}%。"),
        new(18, 24, (20, 44), (20, 90), "{0}%几率直取战力最高的敌船，伤害提高{1}%。"),
        new(19, 25, (35, 65), (60, 170), "受到炮击后，{0}%几率士气大振，攻击提高{1}%，直到战斗结束。"),
        new(20, 26, (35, 75), (5, 20), "受到致命一击时，{0}%几率不沉，并保住{1}%的耐久。"),
        new(21, 27, (40, 85), (40, 100), "友船受到炮击时，{0}%几率上前护卫，替它挡下{1}%的伤害，自己只受一半。"),
        new(31, 7, (5, 17), (10, 10), "买入货物时，{0}%几率不减少交易所的货物数量，并省下{1}%的货款。"),
        new(32, 13, (5, 17), (200, 1500), "买入货物时，{0}%几率让另一座港口多出{1}个便宜货。"),
        new(33, 8, (10, 22), (2, 14), "卖出货物时，{0}%几率多得{1}%的银币。", Silver),
        new(34, 8, (4, 16), (0, 0), "卖出货物时，{0}%几率返还用掉的那张贸易许可证。", Permits),
        new(35, 8, (4, 16), (2, 5), "卖出货物时，{0}%几率在箱底找到一件{1}星以内的道具。", Finds),
    ];

    public override string Table => "kungfu";

    public override IEnumerable<object> Rows(Param tables)
    {
        foreach (var guide in tables.kungfu_guide)
        {
            guide.kungfu = [.. Enumerable.Range(1, Grades).Select(grade => Id(guide.id, grade))];
            var skill = Skills.First(skill => skill.Guide == guide.id);
            for (var grade = 1; grade <= Grades; grade++) yield return Row(guide, skill, grade);
        }
    }

    private static Param.Kungfu Row(Param.KungfuGuide guide, Skill skill, int grade)
    {
        int Step((int First, int Last) value) => (int)Math.Round(value.First + (value.Last - value.First) * (grade - 1) / (Grades - 1.0), MidpointRounding.AwayFromZero);
        var top = grade == Grades;
        return new Param.Kungfu
        {
            id = Id(guide.id, grade),
            name = guide.name,
            resid = guide.resid,
            quality = Math.Min(7, guide.quality + (grade - 1) / 2),
            grade = grade,
            level = Level(guide.quality, grade),
            type = skill.Type,
            intro = Phrase.Fill(skill.Text, Step(skill.Chance), Step(skill.Strength)),
            next_id = top ? 0 : Id(guide.id, grade + 1),
            fee = top ? 0 : Fee(guide.quality, grade + 1),
            // The last grade names its book too: giving the skill up returns some of them.
            book = [new() { itemsn = 3100 + guide.id, count = Books(Math.Min(Grades, grade + 1)) }],
            n = Step(skill.Chance),
            n2 = Step(skill.Strength),
            n3 = skill.Brings,
        };
    }

    /// <summary>Grades of a skill have consecutive ids, so that the one below is found.</summary>
    public static int Id(int guide, int grade) => guide * 100 + grade;

    /// <summary>The captain's level that a grade asks for.</summary>
    public static int Level(int quality, int grade) => quality switch { <= 2 => 1, 3 => 5, 4 => 12, _ => 20 } + (grade - 1) * 8;

    public static int Fee(int quality, int grade) => Purse.Silver(Level(quality, grade), voyages: 2);

    /// <summary>Books that reaching a grade uses up.</summary>
    public static int Books(int grade) => grade switch { 1 => 1, 2 => 2, 3 => 4, 4 => 5, 5 => 6, 6 => 7, _ => 8 };
}
