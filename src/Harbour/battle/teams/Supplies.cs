using Harbour.caribbean;
using Harbour.caribbean.crafting;
using Harbour.data;
using Harbour.folk;
using Harbour.saves;
using Harbour.time;
using ProtoBuf;
using Protocol.data;

namespace Harbour.battle.teams;

/// <summary>What teams eat when they attack. A captain begins with full stores.</summary>
public sealed class Supplies(Battles battles, Badges badges, CaptainDirectory directory, GameData tables, Calendar calendar, HarbourSettings settings)
    : IHears<EnteringCaribbean>
{
    private int Most => tables.Setting("wuzi_max");

    public int Left(Captain captain) => captain.Peek<Stores>()?.left ?? settings.Supplies ?? Most;

    public void Hear(EnteringCaribbean deed)
    {
        deed.Snapshot.wuzi = Left(deed.Captain);
        deed.Snapshot.dayWuziStatus = HasClaimed(deed.Captain) ? AwardStage.Claimed : AwardStage.Due;
    }

    public down.GetDayWuzi GetDayWuzi(Captain captain, up.GetDayWuzi ask)
    {
        TeamBattles.MustBeFree(captain, battles);
        if (HasClaimed(captain)) throw new Refusal(Status.Claimed);
        Refill(captain, captain.Vip.wuzi);
        captain.Keeps<Stores>().claimedOn = calendar.DayMark;
        return new() { wuzi = Left(captain), dayWuziStatus = AwardStage.Claimed };
    }

    public down.UseWuziCard UseWuziCard(Captain captain, up.UseWuziCard ask)
    {
        TeamBattles.MustBeFree(captain, battles);
        if (tables.Thing(ask.id) is not { type: ItemType.typeWuziCard } card) throw new Refusal(Status.NoItem);
        Refill(captain, card.value);
        if (captain.Depot.Count(card.id) > 0) captain.Depot.Take(card.id);
        else captain.Pay(Price.Gold(card.price_tongbao));
        return new() { wuzi = Left(captain) };
    }

    /// <summary>The last crumb is enough for any number of teams.</summary>
    internal void Spend(Captain captain, int teams)
    {
        if (Left(captain) == 0) throw new Refusal(Status.NoSupplies);
        // What a badge saves of one or two teams is less than a whole, and must not get lost.
        var saved = (captain.Peek<Stores>()?.saved ?? 0) + teams * badges.Bonus(directory.Of(captain), BadgeEffect.Supplies);
        Change(captain, saved / 100 - teams);
        captain.Keeps<Stores>().saved = saved % 100;
    }

    /// <summary>Full stores take nothing. Others take all of it, even if it is more than they need: some of it may be paid for in gold.</summary>
    private void Refill(Captain captain, int amount)
    {
        if (Left(captain) >= Most) throw new Refusal(Status.SuppliesFull);
        Change(captain, amount);
    }

    private void Change(Captain captain, int by)
    {
        var left = Math.Max(0, Left(captain) + by);
        captain.Keeps<Stores>().left = left;
    }

    private bool HasClaimed(Captain captain) => captain.Peek<Stores>()?.claimedOn >= calendar.DayMark;

    [ProtoContract, SavedAs("supplies")]
    private sealed class Stores
    {
        [ProtoMember(1)] public int left;
        [ProtoMember(2)] public int claimedOn;   // the mark of a day
        [ProtoMember(3)] public int saved;       // hundredths, until they make a whole
    }
}
