using Harbour.caribbean;
using Harbour.caribbean.mercenaries;
using Harbour.folk;
using Harbour.mail;
using Harbour.time;

namespace Harbour.contests.governor;

/// <summary>The five places of a port's next contest go to who bids most. The folk never outbid a player.</summary>
public sealed class Bidding(Seats seats, Colonies colonies, Queues queues, Heralds heralds, Letters letters, CaptainDirectory directory, Calendar calendar) : IRoom
{
    public down.CompeteUI CompeteUI(Captain captain, up.CompeteUI ask)
    {
        var port = ask.cityid;
        var seat = seats.Asked(captain, port);
        var contest = seats.Next(captain.Realm, port);
        var governor = colonies.GovernorOf(captain.Realm, port)!.Number;
        return new()
        {
            cityid = port, lefttime = (int)Math.Ceiling((seats.NextHour(port) - calendar.Now).TotalSeconds),
            governor = Row(captain, new Bid { captain = governor }), armPercent = contest.HasBegun ? contest.armPercent : seat.ArmPercent,
            isJoined = TakesPart(captain, contest, governor), competitorlist = contest.bids.ConvertAll(bid => Row(captain, bid)), actionlist = Rounds(captain, contest),
        };
    }

    public down.CompeteWatchLast CompeteWatchLast(Captain captain, up.CompeteWatchLast ask) => seats.Asked(captain, ask.cityid).last is not { } contest
        ? new() { cityid = ask.cityid }
        : new()
        {
            cityid = ask.cityid, governor = Row(captain, new Bid { captain = contest.governor }), armPercent = contest.armPercent,
            isJoined = TakesPart(captain, contest, contest.governor), competitorlist = contest.bids.ConvertAll(bid => Row(captain, bid)), actionlist = Rounds(captain, contest),
        };

    public down.CompeteWatch CompeteWatch(Captain captain, up.CompeteWatch ask)
    {
        seats.Asked(captain, ask.cityid);
        var who = ask.pos == 0
            ? colonies.GovernorOf(captain.Realm, ask.cityid)
            : directory.Numbered(captain.Realm, seats.Next(captain.Realm, ask.cityid).bids.Find(bid => bid.place == ask.pos)?.captain ?? 0);
        var (teams, order) = queues.Shown(who ?? throw new Refusal(Status.NoTarget), captain);
        return new() { cityid = ask.cityid, pos = ask.pos, helperlist = teams, masterList2 = order };
    }

    public down.CompeteJoin CompeteJoin(Captain captain, up.CompeteJoin ask)
    {
        var contest = OpenFor(captain, ask.cityid, Status.GovernorFightsAnyway);
        var who = directory.Of(captain);
        var own = BidOf(captain, contest);
        var held = contest.bids.Find(bid => bid.place == ask.pos);
        if (ask.pos is < 1 or > Seat.Places || ask.price <= Math.Max(seats.CostOf(ask.pos), own?.silver ?? 0)) throw new Refusal(Status.BadRequest);
        if (own is not null && own != held) throw new Refusal(Status.TakesPartAlready);
        // Somebody was quicker, and has bid as much. The answer puts that captain in the place of whom the client shows there.
        if (ask.price <= held?.silver) return new() { cityid = ask.cityid, UpdateCompetitor = Row(captain, held) };

        captain.Pay(Price.Silver(ask.price - (own?.silver ?? 0)));
        if (own is null)
        {
            if (held is not null) PayBack(held, who, ask.cityid);
            heralds.Cry(captain.Realm, heralds.About(who, NoticeDoc.JoinsContest), notice => notice.id = ask.cityid);
        }
        contest.bids.RemoveAll(bid => bid == held);
        contest.bids.Add(new Bid { place = ask.pos, captain = who.Number, silver = ask.price });
        return new() { cityid = ask.cityid, isJoined = true, UpdateCompetitor = Row(captain, contest.bids[^1]) };
    }

    public down.CompeteExit CompeteExit(Captain captain, up.CompeteExit ask)
    {
        var contest = OpenFor(captain, ask.cityid, Status.GovernorStays);
        var own = BidOf(captain, contest) ?? throw new Refusal(Status.TakesNoPart);
        contest.bids.Remove(own);
        captain.Grant(new Award { Silver = own.silver });
        return new() { cityid = ask.cityid, UpdateCompetitor = Row(captain, own) };
    }

    private Contest OpenFor(Captain captain, int port, ushort refusalOfTheGovernor)
    {
        seats.Asked(captain, port);
        if (colonies.GovernorOf(captain.Realm, port)!.Player == captain) throw new Refusal(refusalOfTheGovernor);
        return seats.Next(captain.Realm, port) is { HasBegun: false } contest ? contest : throw new Refusal(Status.FightsHaveBegun);
    }

    private void PayBack(Bid bid, Mariner higher, int port)
    {
        if (directory.Numbered(higher.Realm, bid.captain)!.Player is not { } outbid) return;
        letters.Send(outbid, new Letter(LetterDoc.Outbid) { Param = heralds.Naming(higher, port), Award = new Award { Silver = bid.silver } });
        var notice = heralds.About(higher, NoticeDoc.Outbid);
        notice.id = port;
        outbid.TellAsItIs(notice);
    }

    /// <summary>The governor does so without a bid.</summary>
    private bool TakesPart(Captain captain, Contest contest, int governor) => directory.Of(captain).Number == governor || BidOf(captain, contest) is not null;

    private Bid? BidOf(Captain captain, Contest contest) => contest.bids.Find(bid => bid.captain == directory.Of(captain).Number);

    private down.Competitor Row(Captain viewer, Bid bid)
    {
        var who = directory.Numbered(viewer.Realm, bid.captain)!;
        return new() { roleid = who.IdFor(viewer), rolename = who.Name, server = who.State.server, titleId = who.State.titleId, pos = bid.place, price = bid.silver };
    }

    private List<down.CompeteAct> Rounds(Captain viewer, Contest contest)
    {
        string IdOf(int number) => directory.Numbered(viewer.Realm, number)?.IdFor(viewer) ?? "";
        return
        [
            .. contest.bouts.Take(contest.revealed).Select((bout, i) => new down.CompeteAct
            {
                round = i + 1, roleid1 = IdOf(bout.climber), roleid2 = IdOf(bout.waiter), winRoleid = IdOf(bout.winner), fightId = bout.fightId,
            }),
        ];
    }
}
