namespace Client.ui.icons;

/// <summary>What a piece of equipment gives to a ship.</summary>
public static partial class DisStyle
{
    /// <param name="High">Above 0 for an attack, which has two values.</param>
    private readonly record struct Stat(string Label, int Low, int High = 0)
    {
        public override string ToString() => Phrases.Fact(C.c(Label), High > 0 ? Txt.Format("{0}-{1}", Low, High) : Low);
    }

    private const string Accuracy = "命中";

    /// <summary>A line for each stat.</summary>
    public static string GetEquipIntro(down.UpdateItem item) => string.Join("\n", StatsOf(item));

    /// <summary>All of them together, to compare two pieces. Accuracy isn't counted.</summary>
    public static int GetEquipNum(down.UpdateItem item) => StatsOf(item).Where(static s => s.Label != Accuracy).Sum(static s => s.Low);

    // Strengthening raises the stat that the piece's slot is made for.
    private static IEnumerable<Stat> StatsOf(down.UpdateItem stack)
    {
        var item = ItemData.Shown(stack.itemsn);
        var slot = item.type;
        var more = stack.strength?.sadd ?? 0;
        int With(int value, bool isOwn) => isOwn ? value + more : value;

        if (item.life_add > 0) yield return new("耐久", With(item.life_add, slot == 1));
        if (item.attack_add.Sum() > 0) yield return new("攻击", With(item.attack_add[0], slot is >= 2 and <= 4), With(item.attack_add[^1], slot is >= 2 and <= 4));
        if (item.defense_add > 0) yield return new("防御", With(item.defense_add, slot is >= 5 and <= 7));
        if (item.a_spd_add > 0) yield return new("射速", With(item.a_spd_add, slot == 8));
        if (item.volume_add > 0) yield return new("载重", With(item.volume_add, slot == 9));
        if (item.speed_add > 0) yield return new("航速", With(item.speed_add, slot == 10));
        if (item.hit_add > 0) yield return new("暴击", item.hit_add);
        if (item.dodge_add > 0) yield return new("躲避", item.dodge_add);
        if (item.accu_add > 0) yield return new(Accuracy, item.accu_add);
    }
}
