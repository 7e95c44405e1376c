using Harbour.caribbean;
using Harbour.folk;
using Harbour.saves;
using Harbour.time;
using ProtoBuf;
using Protocol.data;

namespace Harbour.contests.governor;

/// <summary>A port's contest, round by round, until the last has made a governor.</summary>
public sealed class Elections(
    Seats seats, ContestFights fights, ElectionNews news, Colonies colonies, Visits visits, CaptainDirectory directory, GameData tables, Calendar calendar)
    : IHears<Due<GovernorsRound>>
{
    public void Hear(Due<GovernorsRound> due)
    {
        var realm = due.Realm;
        var port = due.Job.port;
        var round = due.Job.round;
        if (!colonies.IsFounded(realm, port)) return;
        // Jobs move with a clock that is set back, but players count on the port's hour.
        if (round == 1 && seats.HourOf(port, calendar.Today) is var hour && hour > calendar.Now)
        {
            calendar.Plan(realm, hour, due.Job);
            return;
        }
        var seat = seats.Open(realm, port);
        if (round == 1 && WouldNeverBeSeen(seat))
        {
            seat.AddDay(colonies.GovernorOf(realm, port)!.Number);
            return;
        }

        var contest = seats.Next(realm, port, calendar.Now);
        if (round == 1)
        {
            // Who flies eastward may bring the contests of two days together. Only one is held.
            if (seat.contestDay >= calendar.DayMark) return;
            seat.contestDay = calendar.DayMark;
            // If a round of the last one has failed, it never came to its end.
            fights.Forget(realm, contest);
            contest = seat.next = new() { bids = contest.bids };
            fights.Fight(realm, port, seat, contest);
            news.TellOfTheBeginning(realm, port);
        }
        contest.revealed = round;
        if (round == Seat.Places)
        {
            End(realm, port, seat, contest);
            return;
        }
        news.TellOf(realm, port, contest.bouts[round - 1]);
        calendar.Plan(realm, calendar.Now.AddMinutes(tables.yuanyang_compete.Find(port)!.interval), new GovernorsRound { port = port, round = round + 1 });
    }

    /// <summary>It lies between the first contest that was missed and the last.</summary>
    private bool WouldNeverBeSeen(Seat seat) => seat.workedOut > calendar.Mark && calendar.Now.AddDays(1) <= calendar.Present;

    private void End(string realm, int port, Seat seat, Contest contest)
    {
        fights.Forget(realm, seat.last);
        seat.last = contest;
        seat.next = null;

        if (contest.HasNewGovernor)
        {
            seat.run = 0;
            seat.armVal = 0;
            seat.tradeTaxDay = 0;
            seat.treasureTaxDay = 0;
        }
        seat.armVal /= 2;
        var winner = contest.bouts[^1].winner;
        seat.AddDay(winner);

        news.TellOfTheEnd(realm, port, contest, seat.run, seat.armVal);
        if (!contest.HasNewGovernor) return;
        colonies.Appoint(directory.Numbered(realm, winner)!, port);
        foreach (var captain in visits.Here(realm)) captain.TellAsItIs(new down.CityOpened { cityid = port, updateCity = colonies.Shown(captain) });
    }
}

[ProtoContract, SavedAs("round of a contest for a governorship")]
public sealed class GovernorsRound
{
    [ProtoMember(1)] public int port;
    [ProtoMember(2)] public int round;
}
