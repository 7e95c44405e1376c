using Harbour.battle;
using Harbour.battle.rules;
using Harbour.battle.teams;
using Harbour.caribbean;
using Harbour.caribbean.mercenaries;
using Harbour.folk;
using Harbour.time;
using Protocol.data;

namespace Harbour.contests.governor;

/// <summary>Place 5 fights place 4, the winner place 3, and so on up to the governor. A draw goes to who has waited.</summary>
public sealed class ContestFights(Colonies colonies, Queues queues, Replays replays, CaptainDirectory directory, GameData tables, Calendar calendar)
{
    internal void Fight(string realm, int port, Seat seat, Contest contest)
    {
        var dice = directory.Chance(realm, $"contest in {port}", calendar.Today.DayNumber);
        contest.began = calendar.Stamp;
        contest.governor = colonies.GovernorOf(realm, port)!.Number;
        contest.armPercent = seat.ArmPercent;
        seat.workedOut = calendar.MarkOf(calendar.Present);

        int HolderOf(int place) => place == 0 ? contest.governor : contest.bids.Find(bid => bid.place == place)?.captain ?? 0;

        var climber = HolderOf(Seat.Places);
        for (var place = Seat.Places - 1; place >= 0; place--)
        {
            var bout = new Bout { climber = climber, waiter = HolderOf(place) };
            if (bout.WasFought) Fight(realm, contest, bout, dice);
            else bout.winner = bout.waiter != 0 ? bout.waiter : climber;
            contest.bouts.Add(bout);
            climber = bout.winner;
        }
    }

    /// <param name="contest">Null: there was none.</param>
    internal void Forget(string realm, Contest? contest)
    {
        foreach (var bout in contest?.bouts ?? []) replays.Release(realm, bout.fightId);
    }

    private void Fight(string realm, Contest contest, Bout bout, Random dice)
    {
        down.Fighter SideOf(int number)
        {
            var side = queues.SideOf(directory.Numbered(realm, number)!);
            return Teams.Strengthened(side, number == contest.governor ? contest.armPercent : 0);
        }

        var (first, second) = (SideOf(bout.climber), SideOf(bout.waiter));
        var (outcome, duels) = TeamRules.Fight(first, second, dice.Next(), tables);
        bout.winner = outcome.Win == Verdict.Won ? bout.climber : bout.waiter;
        bout.fightId = replays.Keep(realm, TeamRules.AccountOf(first, second, bout.winner == bout.climber ? Verdict.Won : Verdict.Lost, duels));
    }
}
