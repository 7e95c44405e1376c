using Harbour.battle;
using Harbour.data;
using Harbour.folk;
using Harbour.mail;
using Harbour.state;
using Harbour.time;
using messages.down;
using protobufdata;
using Protocol.data;

namespace Harbour.fleet;

/// <summary>Where captains are hired, or won over with gifts. The offer and its counters stand in the player's state.</summary>
public sealed class Pub(GameData tables, Offers offers, Battles battles, Notices notices, Gossip gossip, CaptainDirectory directory) : IHears<Morning>, IHears<VipRose>, IHears<LoggingIn>
{
    private const int Rare = QualityType.QUALITY4;

    /// <summary>The longest run of refreshes. Its last one brings five stars.</summary>
    private const int LongestRun = 10_000;

    public down.PubWatch PubWatch(Captain captain, up.PubWatch ask) => new() { pubid = Waiting(captain.Seen), text = gossip.Latest(captain.Realm) };

    public down.RefreshPub RefreshPub(Captain captain, up.RefreshPub ask)
    {
        Refresh(captain, times: 1, wanted: 1);
        return new() { pubid = Waiting(captain.State) };
    }

    /// <summary>Quality 0: nobody is looked for, and it goes on to the last refresh.</summary>
    public down.AutoRefreshPub AutoRefreshPub(Captain captain, up.AutoRefreshPub ask)
    {
        var state = captain.State;
        if (ask.quality is not 0 and (< QualityType.QUALITY3 or > QualityType.QUALITY5) || ask.count is < 1 or > LongestRun) throw new Refusal(Status.BadRequest);
        if (!offers.Lacking(state).Any(alike => alike.Key >= ask.quality)) throw new Refusal(Status.HasAllCaptains);
        var made = Refresh(captain, ask.count, ask.quality == 0 ? int.MaxValue : ask.quality);
        return new() { pubid = Waiting(state), count = made };
    }

    public down.Hire Hire(Captain captain, up.Hire ask)
    {
        if (!captain.Seen.pubid.Contains(ask.pubid)) throw new Refusal(Status.NoCaptain);
        var row = tables.commando.Named(ask.pubid, Status.NoCaptain);
        var member = Engage(captain, row);
        captain.Pay(new Price(row.currency, row.cost));
        return new() { newCaptain = member, pubid = Waiting(captain.State) };
    }

    /// <summary>The catalogue's exchange.</summary>
    public down.CaptainCombo CaptainCombo(Captain captain, up.CaptainCombo ask)
    {
        if (tables.commando.Find(ask.id) is not { material.Count: > 0 } row) throw new Refusal(Status.NoCaptain);
        var member = Engage(captain, row);
        captain.Depot.Spend(row.material, ask.stocklist);
        return new() { newCaptain = member };
    }

    public down.CaptainOwning CaptainOwning(Captain captain, up.CaptainOwning ask) => new()
    {
        ownerlist =
        [
            .. directory.All(captain.Realm).SelectMany(static mariner => mariner.State.captainlist).Where(static member => member.id != 0)
                .CountBy(static member => member.id).Select(static owners => new IdNum { id = owners.Key, num = owners.Value }),
        ],
    };

    public void Hear(Morning deed) => Open(deed.Captain);

    public void Hear(VipRose deed)
    {
        var state = deed.Captain.State;
        var most = deed.Captain.Vip.free_pubnum;
        state.pubnum = state.pubnum + most - deed.Before.free_pubnum;
        state.pubnumMax = most;
    }

    public void Hear(LoggingIn deed)
    {
        if (deed.Captain.Seen.pubnumMax == 0) Open(deed.Captain);
    }

    private void Open(Captain captain)
    {
        var state = captain.State;
        state.pubnum = state.pubnumMax = captain.Vip.free_pubnum;
        state.pubnumTongbao = tables.Setting("pub_num_cost");
        if (Waiting(state).Exists(id => tables.commando.Find(id)?.quality >= Rare)) return;

        var most = HasHiredNobody(state) ? QualityType.QUALITY1 : QualityType.QUALITY5;
        state.pubid = offers.Draw(offers.Lacking(state), most: most).ConvertAll(static row => row.id);
    }

    /// <summary>Who hasn't must be able to afford whomever the story points at.</summary>
    private static bool HasHiredNobody(PlayGame state) => state.captainlist.Count == 1;

    /// <summary>Until somebody of the wanted stars or more comes, the times are used up, or the gold is.</summary>
    /// <returns>How many refreshes were made.</returns>
    private int Refresh(Captain captain, int times, int wanted)
    {
        battles.RefuseIfFighting(captain);
        var state = captain.State;
        var lacking = offers.Lacking(state);
        var free = state.pubnum + state.freeAddpubnum;
        if (lacking.Count == 0 && free == 0) throw new Refusal(Status.HasAllCaptains);   // gold would bring nobody
        var each = Price.Gold(state.pubnumTongbao);
        var made = 0;
        List<Param.Commando> offer;
        var first = HasHiredNobody(state) ? QualityType.QUALITY1 : 0;
        do offer = offers.Draw(lacking, promised: ++made == LongestRun ? QualityType.QUALITY5 : first);
        while (made < times && !offer.Exists(row => row.quality >= wanted) && captain.CanPay(each * Math.Max(0, made + 1 - free)));

        captain.Pay(each * Math.Max(0, made - free));
        state.freeAddpubnum = Math.Clamp(free - made, 0, state.freeAddpubnum);
        state.pubnum = Math.Max(0, state.pubnum - made);
        state.pubid = offer.ConvertAll(static row => row.id);
        captain.Did(new PubRefreshed(captain) { Offer = offer });
        return made;
    }

    private CaptainInfo Engage(Captain captain, Param.Commando row)
    {
        battles.RefuseIfFighting(captain);
        if (captain.Seen.captainlist.Exists(member => member.id == row.id)) throw new Refusal(Status.HasCaptain);
        var member = captain.Crew.Hire(row.id);
        captain.State.pubid.Remove(row.id);

        var notice = CrewNotices.Of(captain, NoticeDoc.CaptainHired, member);
        gossip.Add(captain.Realm, notice);
        if (member.quality >= Rare) notices.Announce(captain.Realm, notice);
        captain.Did(new Hired(captain));
        return member;
    }

    /// <summary>The offer, without those who have come aboard another way since.</summary>
    private static List<int> Waiting(PlayGame state) => [.. state.pubid.Except(state.captainlist.Select(static member => member.id))];
}
