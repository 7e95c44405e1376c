using Harbour.battle;
using Harbour.caribbean.crafting;
using Harbour.folk;
using Harbour.mail;
using Harbour.saves;
using Harbour.state;
using Harbour.time;
using Harbour.world;
using Harbour.world.sea;
using ProtoBuf;
using Protocol.data;

namespace Harbour.caribbean.finds;

/// <summary>Fishing for treasure on the Caribbean's open water. The client says where its pointer stopped; what that brings is drawn here.</summary>
public sealed class Fishing(GameData tables, Finds finds, Finders finders, Badges badges, OpenSea sea, Battles battles, CaptainDirectory directory,
    Notices notices, Random chance) : IRoom, IHears<EnteringCaribbean>, IHears<Morning>, IHears<LoggingIn>, IHears<SettingSail>, IHears<StateChanged>
{
    public static bool IsAtIt(Captain captain) => captain.Peek<Angler>()?.isAtIt == true;

    public down.TreasureWatch TreasureWatch(Captain captain, up.TreasureWatch ask) =>
        new() { treasureNum = captain.Seen.treasureNum, treasure = [.. captain.Seen.treasure], rawTreasure = [.. captain.Seen.rawTreasure] };

    public down.DiaobaoStart DiaobaoStart(Captain captain, up.DiaobaoStart ask)
    {
        if (captain.Seen.zone?.type == ZoneType.ZONE_TYPE_CITY) throw new Refusal(Status.InPort);
        Region.MustBeIn(captain);
        battles.RefuseIfFighting(captain);

        var angler = captain.Keeps<Angler>();
        var fleet = directory.Of(captain);
        angler.isAtIt = true;
        sea.Halt(fleet);
        sea.Mark(fleet, AOIType.TYPE_DIAOBAO);
        return new() { rareNum = angler.hits };
    }

    public down.DiaobaoStop DiaobaoStop(Captain captain, up.DiaobaoStop ask)
    {
        Stop(captain);
        return new();
    }

    public down.DiaobaoYY DiaobaoYY(Captain captain, up.DiaobaoYY ask)
    {
        if (!IsAtIt(captain)) throw new Refusal(Status.WrongPlace);
        if (captain.Seen.treasure.Count >= captain.Seen.treasureNum) throw new Refusal(Status.TreasureHoldFull);
        if (ask.dualOpt) UseCard(captain, ItemType.typeDoubleDiaoCard);
        if (ask.slowOpt) UseCard(captain, ItemType.typeSlowDiaoCard);

        var angler = captain.Keeps<Angler>();
        var left = CastsLeft(captain);
        captain.Pay(finds.PriceOfTry(left));
        if (left > 0) angler.castsToday++;

        var answer = new down.DiaobaoYY { ending = ask.ending == FishingThrow.Hit ? FishingThrow.Hit : FishingThrow.Missed, freeDiaonum = CastsLeft(captain), diaoMoney = finds.Silver, diaoTongbao = finds.Gold };
        if (answer.ending == FishingThrow.Hit)
        {
            angler.hits = (angler.hits + 1) % tables.Setting("diao_rare_num");
            answer.isRareTreasure = angler.hits == 0;
            answer.updateTreasure.Add(HaulIn(captain, answer.isRareTreasure, isDoubled: ask is { dualOpt: true, dualSucc: true }));
        }
        answer.rareNum = angler.hits;
        return answer;
    }

    public void Hear(EnteringCaribbean deed)
    {
        deed.Snapshot.freeDiaonum = CastsLeft(deed.Captain);
        deed.Snapshot.diaoMoney = finds.Silver;
        deed.Snapshot.diaoTongbao = finds.Gold;
    }

    public void Hear(Morning deed)
    {
        if (deed.Captain.Peek<Angler>() is { castsToday: > 0 }) deed.Captain.Keeps<Angler>().castsToday = 0;
    }

    public void Hear(LoggingIn deed) => Stop(deed.Captain);

    // Nobody may attack who fishes: a fleet mustn't take that along.
    public void Hear(SettingSail deed) => Stop(deed.Captain);

    public void Hear(StateChanged deed)
    {
        if (!Helm.IsAtSea(deed.Captain) || !Berth.IsInCaribbean(deed.Captain.Seen.zone)) Stop(deed.Captain);
    }

    private void Stop(Captain captain)
    {
        if (!IsAtIt(captain)) return;
        captain.Keeps<Angler>().isAtIt = false;
        sea.Mark(directory.Of(captain), 0);
    }

    private int CastsLeft(Captain captain) =>
        Math.Max(0, captain.Vip.diaobao + badges.Bonus(directory.Of(captain), BadgeEffect.Casts) - (captain.Peek<Angler>()?.castsToday ?? 0));

    private static void UseCard(Captain captain, int type) => captain.Depot.Take(captain.Depot.OfType(type) ?? throw new Refusal(Status.NoItem));

    /// <returns>The stack of the hold, with its new total.</returns>
    private down.Booty HaulIn(Captain captain, bool isRare, bool isDoubled)
    {
        var (item, count, _) = finds.Draw(captain.Seen, isRare, chance);
        if (isDoubled) count *= 2;
        TreasureHold.Take(captain, [new down.Booty { itemsn = item, count = count }]);

        if (isRare) finders.Note(captain, Finders.AtSea, item);
        if (isRare || finds.IsNews(item))
        {
            var notice = Notices.About(captain, isRare ? NoticeDoc.RareCatch : NoticeDoc.GoodCatch);
            (notice.id, notice.num) = (item, count);
            notices.Announce(captain.Realm, notice);
        }
        captain.Did(new Fished(captain, isRare));
        return captain.State.treasure.Find(stack => stack.itemsn == item)!;
    }

    [ProtoContract, SavedAs("fishing")]
    private sealed class Angler
    {
        [ProtoMember(1)] public bool isAtIt;
        [ProtoMember(2)] public int castsToday;    // of the day's own
        [ProtoMember(3)] public int hits;          // since the last rare one
    }
}
