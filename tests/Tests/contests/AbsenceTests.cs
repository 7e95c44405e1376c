using Gallery.contests;
using Gallery.harbour;
using Harbour;
using Harbour.caribbean;
using Harbour.contests.boss;
using Harbour.contests.governor;
using Harbour.contests.tournament;
using Harbour.ready;
using Harbour.time;
using Tests.engine;

namespace Tests.contests;

[Collection(OneAtATime.Name)]   // the fault that it provokes comes to the log, and a game that ran beside it would report it
public sealed class AbsenceTests
{
    [Fact]
    public void The_contests_end_alike_whether_the_harbour_ran_or_was_closed() => Assert.Equal(Outcome(steps: 1), Outcome(steps: 200));

    [Fact]
    public void A_contest_that_breaks_off_is_held_again_on_the_next_day()
    {
        var time = new ManualTime();
        using var home = new ReadyHarbour(time);
        var roleid = home.NewCaptain(Ready.Veteran, "哈瓦那");
        home.With(roleid, captain =>
        {
            home.Get<Calendar>().CatchUp(captain);
            home.Get<Visits>().PlayYuanyang(captain, new());
            home.Get<Bidding>().CompeteJoin(captain, new() { cityid = Exploits.Havana, pos = 3, price = 900_000 });
        });

        Assert.Equal(0, RoundsOfTheDay(isFaulty: true));
        Assert.Single(home.Log, static line => line.StartsWith("Due", StringComparison.Ordinal));
        home.Log.Clear();
        Assert.Equal(5, RoundsOfTheDay(isFaulty: false));
        Assert.Empty(home.Log);

        int RoundsOfTheDay(bool isFaulty)
        {
            time.Advance(TimeSpan.FromDays(1));
            var rounds = 0;
            home.With(roleid, captain =>
            {
                var ships = captain.State.shiplist;
                if (isFaulty) captain.State.shiplist = null!;
                home.Get<Calendar>().CatchUp(captain);
                captain.State.shiplist = ships;
                rounds = home.Get<Bidding>().CompeteWatchLast(captain, new() { cityid = Exploits.Havana }).actionlist.Count;
            });
            return rounds;
        }
    }

    /// <summary>From Saturday noon to Sunday's dawn, and after three attacks on to noon.</summary>
    private static string Outcome(int steps)
    {
        var time = new ManualTime();
        time.Advance(TimeSpan.FromDays(5) + TimeSpan.FromHours(3));
        using var home = new ReadyHarbour(time);
        var roleid = home.NewCaptain(Ready.Veteran, "哈瓦那");
        void After(double hours, Action<Captain> work)
        {
            for (var step = 0; step < steps; step++)
            {
                time.Advance(TimeSpan.FromHours(hours) / steps);
                home.With(roleid, home.Get<Calendar>().CatchUp);
            }
            home.With(roleid, work);
        }

        var outcome = "";
        After(0, captain =>
        {
            home.Get<Visits>().PlayYuanyang(captain, new());
            home.Get<Bidding>().CompeteJoin(captain, new() { cityid = Exploits.Havana, pos = 5, price = 110_000 });
            captain.PutsToSea(home);
        });
        After(18, captain => Assert.All(new int[3], _ => Assert.True(captain.Attacks(home))));
        After(6, captain =>
        {
            var contest = home.Get<Bidding>().CompeteWatchLast(captain, new() { cityid = Exploits.Havana });
            var knockout = home.Get<TournamentStandings>().ZhengbaEnter(captain, new());
            var draw = home.Get<Spoils>().Act4BossUI(captain, new()).drawlist[0];
            Assert.Equal((5, 7, true), (contest.actionlist.Count, knockout.matchlist.Count, draw.drawId > 0));
            outcome = string.Join(' ', [.. contest.actionlist.Select(static act => act.winRoleid), .. knockout.matchlist.Select(static match => match.winRoleid), draw.winRoleid, $"{draw.drawId}"]);
        });
        Assert.Empty(home.Log);
        return outcome.Replace(roleid, "veteran");
    }
}
