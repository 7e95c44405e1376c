using protobufdata;
using Protocol.codes;

namespace Protocol.rules;

/// <summary>The sums of the forge, which the window shows and the harbour keeps to.</summary>
public static class Strengthening
{
    /// <summary>An answer's "ending".</summary>
    public const int Held = 1, Cracked = 2;

    /// <summary>Percent.</summary>
    /// <param name="points">What the oils that were put in are worth.</param>
    public static int Rate(Param.Strengthen terms, long points) => points <= 0 ? terms.y : (int)Math.Min(terms.y + points, terms.max_succ);

    /// <summary>The silver that a VIP level takes off.</summary>
    public static int Saving(Param.Strengthen terms, Param.Vip? vip) => (int)MathF.Floor((long)(vip?.strengthen ?? 0) * terms.cost / 100f);

    /// <summary>What one level adds to the value that this type of item is made for.</summary>
    public static int Gain(Param.Supgrade step, int type) => type switch
    {
        ItemType.typeEquip1 => step.life_add,
        ItemType.typeEquip2 => step.attack_add,
        ItemType.typeEquip5 => step.defense_add,
        ItemType.typeEquip8 => step.a_spd_add,
        _ => 0,
    };

    /// <summary>A piece at this level, or at the highest that its quality reaches. Null: as it was made.</summary>
    public static messages.down.Strength? At(int level, Param.Item piece, IEnumerable<Param.Supgrade> supgrade)
    {
        var steps = supgrade.Where(step => step.slevel <= level && step.quality.Contains(piece.quality)).ToList();
        if (steps.Count == 0 || !ItemType.CanStrengthEquip(piece.type)) return null;
        return new() { slevel = steps[^1].slevel, sadd = steps.Sum(step => Gain(step, piece.type)), sprice = steps.Sum(static step => step.price) };
    }
}
