using Harbour.folk;
using Harbour.saves;
using ProtoBuf;
using Protocol.data;

namespace Harbour.caribbean.crafting;

/// <summary>What a badge does: the column type of formula_badge. Profit, strength and supplies are percentages.</summary>
public enum BadgeEffect { Profit = 1, Steps = 2, Casts = 3, Strength = 4, Supplies = 5 }

/// <summary>The coats of arms that a captain has unlocked, for good.</summary>
public sealed class Badges(GameData tables)
{
    public static List<int> Of(Mariner who) => [.. who.Peek<Unlocked>()?.ids ?? []];

    public static void Unlock(Mariner who, int badge) => who.Keeps<Unlocked>().ids.Add(badge);

    public int Bonus(Mariner who, BadgeEffect effect) =>
        Of(who).Select(id => tables.formula_badge.Find(id)).Where(badge => badge?.type == (int)effect).Sum(static badge => badge!.value);

    [ProtoContract, SavedAs("badges")]
    private sealed class Unlocked
    {
        [ProtoMember(1)] public List<int> ids = [];
    }
}
