using Harbour.battle;
using Harbour.battle.rules;
using Harbour.state;
using messages.down;
using Protocol;
using Protocol.codes;
using Protocol.data;
using Tests.harbour;

namespace Tests.battle;

public sealed class RulesTests
{
    private static GameData Tables => TestPlayer.Harbour.Tables;

    private static readonly int[] AllSkills = [.. Enumerable.Range(1, 21).Select(static guide => guide * 100 + 7)];

    private static Fighter Fleet(int id, int ships, int power = 1000, params int[] skills)
    {
        var fleet = new Opponents(Tables, new ShipValues(Tables)).Of(id, Tables.name.Find(2)!, ships, ships * power, 30);
        foreach (var ship in fleet.shiplist) ship.captainDetail!.kungfulist = [.. skills];
        return fleet;
    }

    private static List<Outcome> Battles(Fighter one, Fighter other, int count = 400) =>
        [.. Enumerable.Range(0, count).Select(seed => BattleRules.Fight(one, other, seed, Tables))];

    private static double Wins(Fighter one, Fighter other) => Battles(one, other).Average(static outcome => outcome.Win == Verdict.Won ? 1 : 0);

    private static SkillType TypeOf(int skill) => (SkillType)Tables.kungfu.Find(skill)!.type;

    [Theory]
    [InlineData(1, 1000, .42, .58)]
    [InlineData(5, 1000, .42, .58)]
    [InlineData(1, 1250, .82, .96)]
    [InlineData(5, 1250, .95, 1)]
    public void Power_decides_and_luck_has_a_say(int ships, int power, double least, double most) =>
        Assert.InRange(Wins(Fleet(1, ships, power), Fleet(2, ships)), least, most);

    [Fact]
    public void Every_skill_is_named_in_battles_and_helps_to_win_them()
    {
        var plain = Wins(Fleet(1, 5), Fleet(2, 5));
        foreach (var skill in AllSkills)
        {
            var outcomes = Battles(Fleet(1, 5, 1000, skill), Fleet(2, 5));
            Assert.Contains(outcomes.SelectMany(static outcome => outcome.Acts), act => act.kungfu.Concat(act.objKungfu).Contains(skill));
            Assert.True(outcomes.Average(static outcome => outcome.Win == Verdict.Won ? 1 : 0) > plain + .05, $"{skill} wins no more than {plain}");
        }
    }

    [Fact]
    public void The_rarer_a_skill_the_more_it_wins()
    {
        var rarities = AllSkills.GroupBy(static skill => Tables.kungfu_guide.First(guide => guide.kungfu.Contains(skill)).quality, static skill => (skill, Wins: Wins(Fleet(1, 5, 1000, skill), Fleet(2, 5))))
            .OrderBy(static alike => alike.Key).ToList();
        foreach (var (commoner, rarer) in rarities.Zip(rarities.Skip(1)))
            Assert.All(rarer, skill => Assert.True(skill.Wins > commoner.Average(static it => it.Wins), $"{skill}, as common ones do"));
    }

    [Fact]
    public void An_account_adds_up_as_the_client_plays_it_back()
    {
        var (one, other) = (Fleet(1, 5, 1000, AllSkills), Fleet(2, 4, 1200, [.. AllSkills.Reverse()]));
        var untouched = Records.Encode(one);
        foreach (var outcome in Battles(one, other, 200))
        {
            var life = new[] { one, other }.SelectMany(static side => side.shiplist, static (side, ship) => ((side.id, ship.shipid), ship.lifemax)).ToDictionary();
            var spent = new HashSet<(int, int, int)>();
            foreach (var act in outcome.Acts)
            {
                Assert.True(life[(act.id, act.shipid)] > 0 && life[(act.objId, act.objShipid)] > 0, "only ships afloat fire and are fired at");
                Assert.True(act.kungfu.Count <= 1 && act.objKungfu.Count <= 1);
                Assert.Equal(act.life, life[(act.id, act.shipid)] += act.restoreLife);
                foreach (var (ship, damage, left) in act.scatter.Select(static hit => (hit.shipid, hit.damage, hit.life)).Prepend((act.objShipid, act.damage, act.objLife)))
                    Assert.Equal(left, life[(act.objId, ship)] = Math.Max(0, life[(act.objId, ship)] - damage));
                if (act.effect == ShotEffect.Miss) Assert.Equal((0, 0, 0), (act.damage, act.scatter.Count, act.restoreLife));
                if (act.objKungfu is [var met] && TypeOf(met) is SkillType.Rage or SkillType.Unsinkable)
                    Assert.True(spent.Add((act.objId, act.objShipid, met)) && act.objLife > 0, "once for a ship, which stays afloat");
            }
            Assert.All(life.Where(ship => ship.Key.id == (outcome.Win == Verdict.Won ? 2 : 1)), static ship => Assert.Equal(0, ship.Value));
        }
        Assert.Equal(untouched, Records.Encode(one));
    }

    [Fact]
    public void The_quickest_fires_first_at_the_nearest_and_a_seed_repeats_the_battle()
    {
        var (one, other) = (Fleet(1, 2), Fleet(2, 5));
        one.shiplist[1].aSpd2++;
        byte[] Account() => Records.Encode(new Pk { actionlist = BattleRules.Fight(one, other, 7, Tables).Acts });

        Assert.All(Battles(one, other, 20), static outcome => Assert.Equal((1, 2, 4), (outcome.Acts[0].id, outcome.Acts[0].shipid, outcome.Acts[0].objShipid)));
        Assert.Equal(Account(), Account());
    }

    [Fact]
    public void After_fifteen_rounds_the_larger_share_of_life_wins_and_two_fleets_without_ships_draw()
    {
        var (one, other) = (Fleet(1, 1), Fleet(2, 1));
        (one.shiplist[0].defense2, other.shiplist[0].defense2) = (100_000, 20_000);
        var outcome = BattleRules.Fight(one, other, 1, Tables);
        Assert.Equal((Verdict.Won, 30, 15), (outcome.Win, outcome.Acts.Count, outcome.Acts[^1].round));
        Assert.Equal(Verdict.Drawn, BattleRules.Fight(new Fighter { id = 1 }, new Fighter { id = 2 }, 1, Tables).Win);
    }
}
