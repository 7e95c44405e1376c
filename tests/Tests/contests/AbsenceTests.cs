using Gallery.contests;
using Gallery.harbour;
using Harbour;
using Harbour.caribbean;
using Harbour.contests.boss;
using Harbour.contests.governor;
using Harbour.contests.tournament;
using Harbour.ready;
using Harbour.time;

namespace Tests.contests;

public sealed class AbsenceTests
{
    [Fact]
    public void The_contests_end_alike_whether_the_harbour_ran_or_was_closed() => Assert.Equal(Outcome(steps: 1), Outcome(steps: 200));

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
