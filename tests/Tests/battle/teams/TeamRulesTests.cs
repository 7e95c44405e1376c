using Harbour.battle.rules;
using Harbour.battle.teams;
using Harbour.ready;
using messages.down;
using Protocol.data;
using Tests.voyage;

namespace Tests.battle.teams;

public sealed class TeamRulesTests : VoyageTest
{
    private readonly Voyage game;

    public TeamRulesTests() => game = Voyage.As(Ready.Newcomer);

    private GameData Tables => game.Get<GameData>();

    private Fighter Band(int row, int teams, int power) => game.Get<Teams>().Band(Tables.name.Find(row)!, teams, stars: 6, power, level: 60);

    [Fact]
    public void An_account_tells_of_every_ship_that_is_hit_and_follows_from_the_seed()
    {
        var (first, second) = (Band(101, 5, 20_000), Band(112, 3, 24_000));
        first.masterList2 = [4, 0, 2, 1, 3];
        foreach (var ship in first.helperlist[3].shiplist) ship.captainDetail!.kungfulist = [Tables.kungfu.Last(static skill => skill.type == (int)SkillType.Splash).id];
        for (var seed = 0; seed < 20; seed++)
        {
            var (outcome, duels) = TeamRules.Fight(first, second, seed, Tables);
            Assert.Equal([(4, 1), (2, 2), (1, 3)], duels.Where(static duel => duel.round == 1).Select(static duel => (duel.fighter1!.helperid, duel.fighter2!.helperid)));
            Assert.Equal(outcome.LifeLeft, TeamRules.Fight(first, second, seed, Tables).Outcome.LifeLeft);

            var lives = new[] { first, second }
                .SelectMany(static side => side.helperlist.SelectMany(team => team.shiplist.Select(ship => ((side.id, Team: team.id, ship.shipid), ship.life)))).ToDictionary();
            foreach (var duel in duels)
            {
                int TeamOf(int side) => (side == first.id ? duel.fighter1 : duel.fighter2)!.helperid;
                foreach (var act in duel.actionlist)
                    (lives[(act.id, TeamOf(act.id), act.shipid)], lives[(act.objId, TeamOf(act.objId), act.objShipid)]) = (act.life, act.objLife);
                foreach (var team in new[] { duel.fighter1!, duel.fighter2! })
                    Assert.Equal(team.life, lives.Where(ship => (ship.Key.id, ship.Key.Team) == (team.id, team.helperid)).Sum(static ship => ship.Value));
            }
        }
    }

    [Theory]
    [InlineData(1, 20_000, 1, 20_000, 30, 70)]
    [InlineData(2, 20_000, 1, 20_000, 98, 100)]
    [InlineData(1, 30_000, 5, 20_000, 0, 5)]
    [InlineData(5, 25_000, 5, 20_000, 90, 100)]
    public void More_teams_and_more_power_win(int teams, int power, int against, int theirPower, int leastWins, int mostWins)
    {
        var (first, second) = (Band(101, teams, power), Band(101, against, theirPower));
        second.id++;
        var fights = Enumerable.Range(0, 100).Select(seed => TeamRules.Fight(first, second, seed, Tables)).ToList();
        Assert.InRange(fights.Count(static fight => fight.Outcome.Win > 0), leastWins, mostWins);
        Assert.InRange(fights.Average(static fight => fight.Duels[^1].round), 2, 8);
    }
}
