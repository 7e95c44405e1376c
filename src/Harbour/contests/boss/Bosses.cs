using Harbour.battle.teams;
using Harbour.caribbean;
using Harbour.data;
using Harbour.folk;
using Harbour.saves;
using Harbour.time;
using protobufdata;
using Protocol.data;

namespace Harbour.contests.boss;

/// <summary>How a Sunday's bosses stand at this moment. The folk's part is never saved: it grows with the time since a boss rose.</summary>
public sealed class Bosses(Teams teams, Settlers settlers, CaptainDirectory directory, GameData tables, HarbourTables own, Saves saves, Calendar calendar)
{
    public const int SecondsToTheDraw = 30;

    /// <summary>A boss's id at sea lies so far above its row's.</summary>
    private const int SceneIds = 4_000_000;

    private const int FirstBoss = 201;

    private readonly IReadOnlyDictionary<string, float> numbers = own.Numbers("boss");

    internal Param.Activity Activity => tables.yuanyang_activity[0];
    internal int Speed => Number("speed");
    internal long Now => calendar.Stamp;

    /// <summary>The number of today, if the bosses come today, else of the last day on which they came.</summary>
    internal int Day => calendar.Today.DayNumber - ((int)calendar.Today.DayOfWeek + 7 - Activity.weekday) % 7;

    /// <summary>To be read only.</summary>
    internal Raid Peek(string realm) => saves.Peek<Raid>(realm) is { } raid && raid.day >= Day ? raid : Begin(new Raid());

    internal Raid Open(string realm)
    {
        var raid = saves.Open<Raid>(realm);
        return raid.day >= Day ? raid : Begin(raid);
    }

    internal static int SceneIdOf(Boss boss) => SceneIds + boss.id;

    internal long EndOf(Raid raid) => At(raid, Activity.endtime);

    internal RaidStage StageOf(Raid raid)
    {
        var boss = raid.bosses.FindLast(static boss => boss.rose != 0)!;
        return boss switch
        {
            { sank: not 0, winner: 0 } => new(Phase.Drawing, boss, boss.sank + SecondsToTheDraw),
            _ when boss.sank != 0 || Now >= EndOf(raid) || Now < raid.bosses[0].rose - Activity.forecast => new(Phase.Over, boss, Now),
            _ => Now < raid.bosses[0].rose ? new(Phase.Coming, boss, boss.rose) : new(Phase.Running, boss, EndOf(raid)),
        };
    }

    internal long LifeLeft(Raid raid, Boss boss) => boss.life - boss.damage.Values.Sum() - FolksDamage(raid, boss);

    /// <summary>When the folk will have taken what players have left. Null: that is more than their half.</summary>
    internal long? FinishedByTheFolk(Boss boss)
    {
        var left = boss.life - boss.damage.Values.Sum();
        var half = boss.life / 2;
        return left <= half ? boss.rose + (long)Math.Ceiling((double)left * Number("folk_seconds") / half) : null;
    }

    /// <summary>With its wounds; sunk teams are listed without ships. The folk shoot at the last team first, players meet the first.</summary>
    internal down.Fighter SideOf(Raid raid, Boss boss)
    {
        var side = teams.Band([.. RowsOf(boss)], Boss.Stars, Number("power"), Number("level"));
        var folks = FolksDamage(raid, boss);
        side.id = SceneIdOf(boss);
        foreach (var team in Enumerable.Reverse(side.helperlist))
        {
            team.lifemax = (int)(boss.life / Boss.Teams);
            var left = team.lifemax - boss.wounds.GetValueOrDefault(team.id);
            var taken = Math.Min(left, folks);
            team.life = (int)(left - taken);
            folks -= taken;

            // Its ships share the team's wounds, to the last point.
            var ships = team.shiplist;
            foreach (var (i, ship) in ships.Index())
            {
                ship.lifemax = ship.lifemax2 = ship.life2 = (team.lifemax + i) / ships.Count;
                ship.life = (team.life + i) / ships.Count;
            }
            ships.RemoveAll(static ship => ship.life == 0);
        }
        return side;
    }

    /// <summary>The boss's own row of the table name, and those of its escorts: ten times its number and their place.</summary>
    private IEnumerable<Param.Name> RowsOf(Boss boss) => Enumerable.Range(0, Boss.Teams).Select(i => tables.name.Find(i == 0 ? boss.id : boss.id * 10 + i)!);

    /// <summary>Who has done most comes first. Each has a chance for each percent, and at least one.</summary>
    internal List<(Mariner Who, long Damage, int Chances)> Attackers(string realm, Raid raid, Boss boss) =>
    [
        .. from row in FolkAgainst(realm, raid, boss).Concat(boss.damage.Select(player => (Who: directory.Numbered(realm, player.Key)!, Damage: player.Value)))
           where row.Damage > 0
           orderby row.Damage descending, row.Who.Number
           select (row.Who, row.Damage, ChancesFor(row.Damage, boss)),
    ];

    /// <summary>News tell it as the share of the damage, of which clients would write seven digits.</summary>
    internal static int ChancesFor(long damage, Boss boss) => Math.Max(1, (int)(damage * 100 / boss.life));

    internal down.Act4BossDrawAni DrawOf(Captain viewer, Raid raid, Boss boss) => new()
    {
        fooId = boss.id, damageSum = boss.life, drawId = boss.prize, winRoleid = directory.Numbered(viewer.Realm, boss.winner)?.IdFor(viewer) ?? "",
        ranklist =
        [
            .. Attackers(viewer.Realm, raid, boss).Select((row, i) => new down.Act4BossDrawInfo
            {
                rank = i + 1, roleid = row.Who.IdFor(viewer), rolename = row.Who.Name, server = row.Who.State.server, titleId = row.Who.State.titleId,
                damage = row.Damage, num = row.Chances,
            }),
        ],
    };

    internal down.ActUpdateYY UpdateFor(Captain captain, Raid raid, List<down.IdNum> drops)
    {
        var stage = StageOf(raid);
        var damage = raid.DamageOf(directory.Of(captain).Number);
        return new() { id = Activity.id, status = (int)stage.Phase, lefttime = stage.Until - Now, damage = damage, showAct4BossUI = damage > 0, attackAward = drops };
    }

    /// <summary>Null: that damage earns nothing yet.</summary>
    internal Param.Act4DamageAward? TierOf(long damage) => tables.act4_damage_award.LastOrDefault(tier => tier.id > 0 && tier.damage <= damage);

    private long FolksDamage(Raid raid, Boss boss)
    {
        if (boss.rose == 0) return 0;
        var seconds = Math.Clamp(Math.Min(Now, EndOf(raid)) - boss.rose, 0, Number("folk_seconds"));
        var left = boss.life - boss.damage.Values.Sum();
        return boss.sank != 0 ? left : Math.Min(boss.life / 2 * seconds / Number("folk_seconds"), left);
    }

    private IEnumerable<(Mariner Who, long Damage)> FolkAgainst(string realm, Raid raid, Boss boss)
    {
        var dice = directory.Chance(realm, $"against boss {boss.id}", raid.day);
        var folk = settlers.Folk(realm).ToArray();
        var rest = FolksDamage(raid, boss);
        dice.Shuffle(folk);
        var zeal = folk.Take(Number("folk")).Select(one => (Who: one, Weight: (long)one.Level * one.Level * dice.Next(1, 5))).ToList();
        var weights = zeal.Sum(static one => one.Weight);
        foreach (var (who, weight) in zeal)
        {
            // Of what is left, so that the parts add up to the whole.
            var part = rest * weight / weights;
            rest -= part;
            weights -= weight;
            yield return (who, part);
        }
    }

    private Raid Begin(Raid raid)
    {
        raid.day = Day;
        raid.shares = [];
        raid.bosses = [.. new[] { 1, Number("second"), Number("third") }.Select((times, i) => new Boss { id = FirstBoss + i, life = (long)times * Number("life") })];
        raid.bosses[0].rose = At(raid, Activity.starttime);
        return raid;
    }

    private long At(Raid raid, List<int> time) => calendar.At(DateOnly.FromDayNumber(raid.day), new TimeOnly(time[0], time[1])).ToUnixTimeSeconds();

    private int Number(string name) => (int)numbers[name];
}
