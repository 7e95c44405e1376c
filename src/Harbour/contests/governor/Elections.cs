using Harbour.battle;
using Harbour.battle.rules;
using Harbour.battle.teams;
using Harbour.caribbean;
using Harbour.caribbean.mercenaries;
using Harbour.caribbean.paper;
using Harbour.folk;
using Harbour.mail;
using Harbour.saves;
using Harbour.time;
using ProtoBuf;
using Protocol.codes;
using Protocol.data;

namespace Harbour.contests.governor;

/// <summary>Each day place 5 fights place 4, the winner place 3, and so on up to the governor. A draw goes to who has waited.</summary>
public sealed class Elections(
    Seats seats, Office office, Colonies colonies, Queues queues, Replays replays, Heralds heralds, Paper paper, Letters letters, Visits visits,
    CaptainDirectory directory, GameData tables, Saves saves, Calendar calendar) : IHears<NewDay>, IHears<EnteringCaribbean>, IHears<Due<GovernorsRound>>
{
    private const int Begun = 52, BoutWon = 53, SeatKept = 54, SeatTaken = 55;     // notices
    private const int Headline = 69, Report = 71, ReportedBout = 72, ReportedFinal = 73;                // the paper
    private const int ArmsHalved = 80, ArmsReset = 81;                                                  // the port's log
    private const int Deposed = 22, Elected = 23, Beaten = 24;                                          // letters

    public void Hear(NewDay deed) => PlanToday(deed.Realm);

    /// <summary>A realm's first day has had no midnight.</summary>
    public void Hear(EnteringCaribbean deed) => PlanToday(deed.Captain.Realm);

    public void Hear(Due<GovernorsRound> due)
    {
        var (realm, port, round) = (due.Realm, due.Job.port, due.Job.round);
        if (!colonies.IsFounded(realm, port)) return;
        var seat = seats.Open(realm, port);
        if (round == 1 && WouldNeverBeSeen(seat))
        {
            seat.AddDay(colonies.GovernorOf(realm, port)!.Number);
            return;
        }

        var contest = seats.Next(realm, port, calendar.Now);
        if (round == 1) Fight(realm, port, seat, contest);
        contest.revealed = round;
        if (round == Seat.Places) End(realm, port, seat, contest);
        else
        {
            if (contest.bouts[round - 1] is { WasFought: true } bout) heralds.Cry(realm, About(realm, port, BoutWon, bout));
            calendar.Plan(realm, calendar.Now.AddMinutes(tables.yuanyang_compete.Find(port)!.interval), new GovernorsRound { port = port, round = round + 1 });
        }
    }

    private void PlanToday(string realm)
    {
        if (saves.Peek<Planned>(realm)?.day >= calendar.DayMark) return;
        saves.Open<Planned>(realm).day = calendar.DayMark;
        foreach (var port in colonies.Ports)
            if (seats.HourOf(port.id, calendar.Today) is var hour && hour > calendar.Now) calendar.Plan(realm, hour, new GovernorsRound { port = port.id, round = 1 });
    }

    /// <summary>It lies between the first contest that was missed and the last.</summary>
    private bool WouldNeverBeSeen(Seat seat) => seat.workedOut > calendar.Mark && calendar.Now.AddDays(1) <= calendar.Present;

    private void Fight(string realm, int port, Seat seat, Contest contest)
    {
        var dice = directory.Chance(realm, $"contest in {port}", calendar.Today.DayNumber);
        (contest.began, contest.governor, contest.armPercent) = (calendar.Stamp, colonies.GovernorOf(realm, port)!.Number, seat.ArmPercent);
        seat.workedOut = calendar.MarkOf(calendar.Present);

        int HolderOf(int place) => place == 0 ? contest.governor : contest.bids.Find(bid => bid.place == place)?.captain ?? 0;
        down.Fighter SideOf(int number) => Teams.Strengthened(queues.SideOf(directory.Numbered(realm, number)!), number == contest.governor ? contest.armPercent : 0);

        for (var (place, climber) = (Seat.Places - 1, HolderOf(Seat.Places)); place >= 0; place--)
        {
            var bout = new Bout { climber = climber, waiter = HolderOf(place) };
            bout.winner = bout.waiter != 0 ? bout.waiter : climber;
            if (bout.WasFought)
            {
                var (first, second) = (SideOf(climber), SideOf(bout.waiter));
                var (outcome, duels) = TeamRules.Fight(first, second, dice.Next(), tables);
                if (outcome.Win == Verdict.Won) bout.winner = climber;
                bout.fightId = replays.Keep(realm, TeamRules.AccountOf(first, second, bout.winner == climber ? Verdict.Won : Verdict.Lost, duels));
            }
            contest.bouts.Add(bout);
            climber = bout.winner;
        }
        heralds.Cry(realm, heralds.About(null, Begun), notice => notice.id = port);
    }

    private void End(string realm, int port, Seat seat, Contest contest)
    {
        foreach (var bout in seat.last?.bouts ?? []) replays.Release(realm, bout.fightId);
        (seat.last, seat.next) = (contest, null);

        var (final, isNew) = (contest.bouts[^1], contest.bouts[^1].winner != contest.governor);
        if (isNew) (seat.run, seat.armVal, seat.tradeTaxDay, seat.treasureTaxDay) = (0, 0, 0, 0);
        var lost = seat.armVal - seat.armVal / 2;
        seat.armVal -= lost;
        seat.AddDay(final.winner);

        down.Fsa Dated(int doc, Bout bout, int num = 0, int rank = 0)
        {
            var line = About(realm, port, doc, bout);
            (line.time, line.num, line.rank) = (contest.began, num, rank);
            return line;
        }
        office.Log(realm, port, Dated(isNew ? ArmsReset : ArmsHalved, final, -lost));
        heralds.Cry(realm, Dated(isNew ? SeatTaken : SeatKept, final, seat.run));
        var fought = contest.bouts.FindAll(static bout => bout.WasFought);
        paper.ReportContest(realm, port, [Dated(Report, final, seat.run), .. fought.Select((bout, i) => Dated(bout == final ? ReportedFinal : ReportedBout, bout, rank: i + 1))]);

        foreach (var bout in fought) Write(realm, port, contest, bout.Loser, bout.Loser == contest.governor ? Deposed : Beaten, bout.winner);
        if (!isNew) return;
        paper.Print(realm, Dated(Headline, final));
        Write(realm, port, contest, final.winner, Elected, final.Loser);
        Install(directory.Numbered(realm, final.winner)!, port);
    }

    private void Install(Mariner governor, int port)
    {
        colonies.Appoint(governor, port);
        foreach (var captain in visits.Here(governor.Realm)) captain.TellAsItIs(new down.CityOpened { cityid = port, updateCity = colonies.Shown(captain) });
    }

    private void Write(string realm, int port, Contest contest, int to, int doc, int about)
    {
        if (directory.Numbered(realm, to)!.Player is { } player)
            letters.Send(player, new Letter(doc) { Date = contest.began, Param = heralds.Naming(directory.Numbered(realm, about)!, port) });
    }

    private down.Fsa About(string realm, int port, int doc, Bout bout)
    {
        var notice = heralds.About(directory.Numbered(realm, bout.winner), doc, directory.Numbered(realm, bout.Loser));
        notice.id = port;
        return notice;
    }

    [ProtoContract, SavedAs("contests for governorships planned")]
    private sealed class Planned
    {
        [ProtoMember(1)] public int day;
    }
}

[ProtoContract, SavedAs("round of a contest for a governorship")]
public sealed class GovernorsRound
{
    [ProtoMember(1)] public int port;
    [ProtoMember(2)] public int round;
}
