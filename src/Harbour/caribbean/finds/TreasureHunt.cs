using Harbour.battle;
using Harbour.caribbean.crafting;
using Harbour.folk;
using Harbour.mail;
using Harbour.time;
using Protocol.data;

namespace Harbour.caribbean.finds;

/// <summary>The treasure hunt in the Caribbean's ports: a step brings an event, and the captain takes it or walks on.</summary>
public sealed class TreasureHunt(
    HuntEvents events, HuntFights fights, Finds finds, RareTreasures rares, Badges badges, Battles battles, Visits visits, Notices notices,
    CaptainDirectory directory, GameData tables) : IRoom, IHears<BattleOver>, IHears<Morning>
{
    public down.XunbaoUI XunbaoUI(Captain captain, up.XunbaoUI ask) => Shown(captain, Region.Docked(captain, ask.cityid));

    public down.XunbaoGo XunbaoGo(Captain captain, up.XunbaoGo ask)
    {
        var port = Region.Docked(captain, ask.cityid);
        var hunter = captain.Keeps<Hunter>();
        var left = StepsLeft(captain);
        battles.RefuseIfFighting(captain);
        captain.Pay(finds.PriceOfTry(left));
        if (left > 0) hunter.stepsUsed++;

        var trail = hunter.In(port);
        var type = events.DrawType();
        trail.stepsToday++;
        events.Lay(captain, trail, type == HuntEvent.Rare && !rares.AreLeft(captain.Realm, port) ? HuntEvent.Chest : type);
        captain.Did(new HuntStepped(captain));

        return Records.Fill(new down.XunbaoGo(), Shown(captain, port));
    }

    public down.XunbaoAct XunbaoAct(Captain captain, up.XunbaoAct ask)
    {
        var port = Region.Docked(captain, ask.cityid);
        var trail = captain.Keeps<Hunter>().In(port);
        if (trail.met.status != HuntStatus.Waiting) throw new Refusal(Status.NothingThere);
        switch (trail.met.type)
        {
            case HuntEvent.Chest: OpenChest(captain, port, trail); break;
            case HuntEvent.Rare: OpenRare(captain, port, trail); break;
            case HuntEvent.Merchant: Buy(captain, trail); break;
            default: Attack(captain, port, trail); break;
        }

        return Records.Fill(new down.XunbaoAct(), Shown(captain, port));
    }

    public void Hear(BattleOver deed)
    {
        if (deed.Against != BattleKind.Hunt) return;
        var captain = deed.Captain;
        var port = deed.Key;
        var hunter = captain.Keeps<Hunter>();
        var trail = hunter.In(port);
        if (deed.Win == Verdict.Won)
        {
            Take(captain, port, trail);
            hunter.stepsUsed -= trail.met.xunNum;
            if (trail.met.type == HuntEvent.Pirates) captain.Did(new HuntPiratesBeaten(captain));
        }
        if (visits.IsVisiting(captain)) captain.Tell(Records.Fill(new down.XunbaoEnd { win = deed.Win }, Shown(captain, port)));
    }

    public void Hear(Morning deed)
    {
        if (deed.Captain.Peek<Hunter>() is null) return;
        var hunter = deed.Captain.Keeps<Hunter>();
        hunter.stepsUsed = 0;
        foreach (var trail in hunter.trails.Values) trail.stepsToday = 0;
    }

    private void OpenChest(Captain captain, int port, Trail trail)
    {
        // With the last one, all are buried anew.
        trail.chests = (trail.chests + 1) % finds.Number("chests");
        Take(captain, port, trail);
        captain.Did(new ChestOpened(captain));
    }

    private void OpenRare(Captain captain, int port, Trail trail)
    {
        if (!rares.AreLeft(captain.Realm, port)) throw new Refusal(Status.TakenByAnother);
        rares.Take(captain, port, trail.met.itemlist[0].id);
        Take(captain, port, trail);
        captain.Did(new ChestOpened(captain));
    }

    private static void Buy(Captain captain, Trail trail)
    {
        var wares = PrizeOf(trail);
        captain.Depot.MustHaveRoomFor(wares.Items);
        captain.Pay(new Price(trail.met.currency, trail.met.cost));
        captain.Grant(wares);
        trail.met.status = HuntStatus.Taken;
        captain.Did(new DealtWithMerchant(captain));
    }

    /// <summary>There is one try: who loses walks on.</summary>
    private void Attack(Captain captain, int port, Trail trail)
    {
        trail.met.status = HuntStatus.Gone;
        fights.Begin(captain, port, trail.met);
    }

    private void Take(Captain captain, int port, Trail trail)
    {
        var met = trail.met;
        var isRare = met.type == HuntEvent.Rare;
        met.status = HuntStatus.Taken;
        captain.Grant(PrizeOf(trail));
        if (!isRare && !met.itemlist.Exists(thing => finds.IsNews(thing.id))) return;

        var notice = Notices.About(captain, isRare ? NoticeDoc.RareFind : NoticeDoc.GoodFind);
        notice.id = port;
        notice.itemlist = [.. met.itemlist];
        notices.Announce(captain.Realm, notice);
    }

    private static Award PrizeOf(Trail trail) => trail.met.itemlist.Aggregate(new Award(), static (all, thing) => all + Award.Item(thing.id, thing.num));

    private down.XunbaoUI Shown(Captain captain, int port)
    {
        var trail = captain.Peek<Hunter>()?.trails.GetValueOrDefault(port) ?? new Trail();
        var shown = Records.Copy(trail.met);
        shown.cityid = port;
        shown.xunProgress = trail.stepsToday;
        shown.freeXunnum = StepsLeft(captain);
        shown.xunMoney = finds.Silver;
        shown.xunTongbao = finds.Gold;
        shown.num = trail.chests;
        shown.total = finds.Number("chests");
        shown.rareNum = rares.Found(captain.Realm, port);
        return shown;
    }

    private int StepsLeft(Captain captain)
    {
        var ofTheDay = captain.Vip.xunbao + (tables.title.Find(captain.Seen.titleId)?.xunbao ?? 0) + badges.Bonus(directory.Of(captain), BadgeEffect.Steps);
        return Math.Max(0, ofTheDay - (captain.Peek<Hunter>()?.stepsUsed ?? 0));
    }
}
