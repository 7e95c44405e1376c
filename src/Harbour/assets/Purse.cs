using Protocol.data;

namespace Harbour.assets;

/// <summary>The one place where balances, experience and VIP points change.</summary>
internal readonly struct Purse(Captain captain, GameData tables)
{
    /// <summary>Far beyond what play earns, and small enough that two balances can be added.</summary>
    private const long Most = long.MaxValue / 4;

    public bool Holds(Price price) => price.Amount >= 0 && price.Amount <= Balance(price).Amount;

    public void Pay(Price price)
    {
        if (price.Amount < 0) throw new Refusal(Status.BadRequest);
        if (price.Amount == 0) return;
        if (!Holds(price)) throw new Refusal(Balance(price).Short);

        var state = captain.State;
        var amount = price.Amount;
        switch (price.Currency)
        {
            case CurrencyType.TYPE_MONEY: state.money -= amount; break;
            case CurrencyType.TYPE_SHELL: state.shell -= amount; break;
            case CurrencyType.TYPE_PEARL: state.pearl -= amount; break;
            case CurrencyType.TYPE_STARFISH: state.starfish -= amount; break;
            case CurrencyType.TYPE_GLORY: state.glory -= amount; break;
            default:
                var gifted = Math.Min(state.feiqian, amount);
                state.feiqian -= gifted;
                state.tongbao -= amount - gifted;
                captain.Did(new GoldSpent(captain, amount));
                break;
        }
    }

    public void Grant(Award award)
    {
        if (award.Amounts.Any(static amount => amount < 0)) throw new Refusal(Status.BadRequest);

        var state = captain.State;
        state.money = Sum(state.money, award.Silver);
        state.feiqian = Sum(state.feiqian, award.Gold);
        state.tongbao = Sum(state.tongbao, award.BoughtGold);
        state.shell = Sum(state.shell, award.Shells);
        state.pearl = Sum(state.pearl, award.Pearls);
        state.starfish = Sum(state.starfish, award.Starfish);
        state.glory = Sum(state.glory, award.Glory);
        state.snum = int.CreateSaturating(Sum(state.snum, award.Permits));
        state.fbnum = int.CreateSaturating(Sum(state.fbnum, award.Compasses));

        // The player rises first, since that lifts the crew's cap.
        if (award.Honor > 0) GainHonor(award.Honor);
        if (award.VipPoints > 0) GainVipPoints(award.VipPoints);
        foreach (var ship in captain.Fleet.Queue) captain.Fleet.Train(ship, award.ShipExp);
        foreach (var member in captain.Crew.Sailing) captain.Crew.Train(member, award.CaptainExp);

        if (captain.Depot.Store(award.Items) is { Count: > 0 } left) captain.Did(new DepotOverflowed(captain, left));
        if (award.BoughtGold > 0) captain.Did(new GoldBought(captain, award.BoughtGold));
    }

    private void GainHonor(int honor)
    {
        var state = captain.State;
        var levels = tables.level;
        var before = state.roleLevel;
        (state.roleLevel, state.honor) = Levels.Climb(before, (long)state.honor + honor, levels.Count, level => levels.Find(level)!.honor);
        var reached = state.roleLevel;
        for (var level = before + 1; level <= reached; level++) captain.Did(new LevelRose(captain, level));
    }

    private void GainVipPoints(int points)
    {
        var state = captain.State;
        var levels = tables.vip;
        var before = state.vipLevel;
        (state.vipLevel, state.vtb) = Levels.Climb(before, (long)state.vtb + points, levels[^1].level, level => levels.Find(level)!.tongbao);
        if (state.vipLevel == before) return;

        state.treasureNum = captain.Vip.treasure + Rules.FreeTreasures;
        state.captainMax = captain.Vip.captain_max;
        captain.Did(new VipRose(captain, levels.Find(before)!));
    }

    private (long Amount, ushort Short) Balance(Price price) => (captain.Seen, price.Currency) switch
    {
        (var state, CurrencyType.TYPE_MONEY) => (state.money, Status.SilverShort),
        (var state, _) when price.IsGold => (state.feiqian + state.tongbao, Status.GoldShort),
        (var state, CurrencyType.TYPE_SHELL) => (state.shell, Status.ShellsShort),
        (var state, CurrencyType.TYPE_PEARL) => (state.pearl, Status.PearlsShort),
        (var state, CurrencyType.TYPE_STARFISH) => (state.starfish, Status.StarfishShort),
        (var state, CurrencyType.TYPE_GLORY) => (state.glory, Status.GloryShort),
        _ => (0, Status.BadRequest),
    };

    private static long Sum(long balance, long gain) => Math.Min(Most, balance + Math.Min(Most, gain));
}
