using messages.down;
using Protocol.codes;

namespace Protocol.rules;

/// <summary>Which flag of the red dots belongs to which kind of activity.</summary>
public static class ActDots
{
    private sealed record Dot(Func<HintUpdate, bool> Get, Action<HintUpdate, bool> Set);

    private static readonly Dictionary<(int Type, bool IsNewbie), Dot> Dots = new()
    {
        [(ActType.TopupDay, false)] = new(static it => it.topupDay, static (it, on) => it.topupDay = on),
        [(ActType.CostDay, false)] = new(static it => it.costDay, static (it, on) => it.costDay = on),
        [(ActType.TopupMulti, false)] = new(static it => it.topupMulti, static (it, on) => it.topupMulti = on),
        [(ActType.CostMulti, false)] = new(static it => it.costMulti, static (it, on) => it.costMulti = on),
        [(ActType.TopupRebate, false)] = new(static it => it.topupRebate, static (it, on) => it.topupRebate = on),
        [(ActType.TopupDay, true)] = new(static it => it.newbieTopupDay, static (it, on) => it.newbieTopupDay = on),
        [(ActType.CostDay, true)] = new(static it => it.newbieCostDay, static (it, on) => it.newbieCostDay = on),
        [(ActType.TopupMulti, true)] = new(static it => it.newbieTopupMulti, static (it, on) => it.newbieTopupMulti = on),
        [(ActType.CostMulti, true)] = new(static it => it.newbieCostMulti, static (it, on) => it.newbieCostMulti = on),
        [(ActType.TopupRebate, true)] = new(static it => it.newbieTopupRebate, static (it, on) => it.newbieTopupRebate = on),
    };

    public static bool IsLit(HintUpdate hint, int type, bool isNewbie) => Dots.GetValueOrDefault((type, isNewbie))?.Get(hint) ?? false;

    /// <summary>Nothing for a kind that has no flag.</summary>
    public static void Light(HintUpdate hint, int type, bool isNewbie, bool on = true) => Dots.GetValueOrDefault((type, isNewbie))?.Set(hint, on);
}
