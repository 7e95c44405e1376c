using Harbour.caribbean;
using Harbour.caribbean.market;
using Harbour.caribbean.mercenaries;
using Harbour.data;
using Harbour.folk;
using Harbour.mail;
using Harbour.mainui;
using Harbour.time;
using Harbour.world;
using Protocol.data;

namespace Harbour.contests.governor;

/// <summary>A governor's two taxes, which don't pile up, and the armament that anybody may change.</summary>
public sealed class Office(
    Seats seats, Colonies colonies, Takings takings, Queues queues, TradeTables numbers, Heralds heralds, Notices notices, CaptainDirectory directory, GameData tables,
    Calendar calendar) : IRoom
{
    private const int LinesOfTheLog = 20, Ranked = 10, TreasureTaxHour = 12;

    private int DaysSinceTreasureTax => calendar.Now.Hour < TreasureTaxHour ? 1 : 0;
    private int TreasureTaxDay => calendar.DayMark - DaysSinceTreasureTax;

    public down.GovernorUI GovernorUI(Captain captain, up.GovernorUI ask)
    {
        var realm = captain.Realm;
        var port = ask.cityid;
        var seat = seats.Asked(captain, port);
        var governor = colonies.GovernorOf(realm, port)!;
        var treasure = tables.yuanyang_gcity.Find(port)!;
        var side = queues.SideOf(governor);
        var isOwn = governor.Player == captain;
        int StateOf(bool isClaimed, int tax) => !isOwn || tax == 0 ? 0 : isClaimed ? AwardStage.Claimed : AwardStage.Due;
        var (treasureTax, tradeTax) = (TreasureTax(realm, port), TradeTax(realm, port));
        return new()
        {
            cityid = port, governor = Inspections.NameOf(governor, captain), isGovernor = isOwn, electNum = seat.run, power = side.power, armyNum = side.helperlist.Count - 1,
            pioneer = Inspections.NameOf(colonies.PioneerOf(realm, port)!, captain), openTs = seat.founded, armVal = seat.armVal, armPercent = seat.ArmPercent,
            nativeGoods = treasure.goods, nativeCity = treasure.gcity, nativeNum = numbers.Goods.Find(treasure.goods)!.stock,
            nativeTax = treasureTax, nativeStat = StateOf(seat.treasureTaxDay >= TreasureTaxDay, treasureTax),
            exTax = tradeTax, exStat = StateOf(seat.tradeTaxDay >= calendar.DayMark, tradeTax),
            ranklist =
            [
                .. seat.terms.OrderByDescending(static term => term.Value.days).ThenBy(static term => term.Key).Take(Ranked)
                    .Select(term => (Who: directory.Numbered(realm, term.Key)!.State, Term: term.Value))
                    .Select(static (row, i) => new down.GovernorUI.RankInfo
                    {
                        rank = i + 1, rolename = row.Who.name, server = row.Who.server, num = row.Term.days, max = row.Term.longest,
                    }),
            ],
        };
    }

    public down.GetExTax GetExTax(Captain captain, up.GetExTax ask)
    {
        Claim(captain, ref Governed(captain, ask.cityid).tradeTaxDay, calendar.DayMark, TradeTax(captain.Realm, ask.cityid));
        return new() { cityid = ask.cityid, exStat = AwardStage.Claimed };
    }

    public down.GetNativeTax GetNativeTax(Captain captain, up.GetNativeTax ask)
    {
        Claim(captain, ref Governed(captain, ask.cityid).treasureTaxDay, TreasureTaxDay, TreasureTax(captain.Realm, ask.cityid));
        return new() { cityid = ask.cityid, nativeStat = AwardStage.Claimed };
    }

    public down.UseArmValCard UseArmValCard(Captain captain, up.UseArmValCard ask)
    {
        var port = ask.cityid;
        var seat = seats.Asked(captain, port);
        var stack = captain.Depot.Stack(ask.stockId);
        if (tables.Thing(stack.itemsn) is not { type: ItemType.typeWuzhuangCard, value: not 0 } card) throw new Refusal(Status.NoItem);
        if (card.value < 0 && colonies.GovernorOf(captain.Realm, port)!.Player == captain) throw new Refusal(Status.OwnPort);
        var change = Math.Clamp(seat.armVal + card.value, -Seat.MostArmed, Seat.MostArmed) - seat.armVal;
        if (change == 0) throw new Refusal(Status.ArmedToTheEnd);

        captain.Depot.Take(stack);
        seat.armVal += change;
        var line = heralds.About(directory.Of(captain), NoticeDoc.ArmsCardUsed);
        line.num = change;
        line.itemlist = [new() { id = card.id, num = 1 }];
        Log(captain.Realm, port, line);
        if (card.value > 0) captain.Did(new ArmsCardsUsed(captain, port, 1));
        return new() { cityid = port, armVal = seat.armVal, armPercent = seat.ArmPercent };
    }

    public down.GetArmValText GetArmValText(Captain captain, up.GetArmValText ask)
    {
        seats.Asked(captain, ask.cityid);
        return new() { cityid = ask.cityid, text = notices.Pinned(captain.Realm, $"log of {ask.cityid}") };
    }

    internal void Log(string realm, int port, down.Fsa line)
    {
        line.id = port;
        notices.Pin(realm, $"log of {port}", line, LinesOfTheLog);
    }

    private Seat Governed(Captain captain, int port)
    {
        var seat = seats.Asked(captain, port);
        return colonies.GovernorOf(captain.Realm, port)!.Player == captain ? seat : throw new Refusal(Status.OnlyTheGovernor);
    }

    private static void Claim(Captain captain, ref int claimedOn, int day, int tax)
    {
        if (claimedOn >= day) throw new Refusal(Status.Claimed);
        if (tax == 0) throw new Refusal(Status.NoAward);
        claimedOn = day;
        captain.Grant(new Award { Silver = tax });
    }

    /// <summary>On yesterday's trade. 0 on the governor's first day.</summary>
    private int TradeTax(string realm, int port) =>
        HasGovernedSince(realm, port, calendar.At(calendar.Today)) ? ShareOf(takings.On(realm, port, calendar.Today.AddDays(-1)).Sum(static row => row.Profit)) : 0;

    /// <summary>On what Europe was sold last. 0 until the governor's first noon.</summary>
    private int TreasureTax(string realm, int port) =>
        HasGovernedSince(realm, port, calendar.At(calendar.Today.AddDays(-DaysSinceTreasureTax), new(TreasureTaxHour, 0)))
        && numbers.Goods.Find(tables.yuanyang_gcity.Find(port)!.goods) is { } goods ? ShareOf((long)goods.stock * goods.price) : 0;

    private bool HasGovernedSince(string realm, int port, DateTimeOffset time) => colonies.GovernedSince(realm, port) <= calendar.MarkOf(time);

    private int ShareOf(long silver) => int.CreateSaturating(silver * tables.Setting("carib_governor_tax") / 100);
}
