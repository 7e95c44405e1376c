using Harbour.battle.rules;
using Harbour.data;
using Harbour.folk;
using Harbour.state;
using messages.down;
using protobufdata;
using Protocol.data;

namespace Harbour.battle.teams;

/// <summary>Makes teams, and sides of them. A team's totals always follow from its ships.</summary>
public sealed class Teams(GameData tables, Opponents opponents)
{
    /// <summary>Of a side that is no captain: above every mariner's number.</summary>
    private const int Strangers = 1_000_000;

    private const int SkillsShown = 6;

    /// <summary>A company's ships are of the types nearest to its level.</summary>
    private const int TypesAtALevel = 6;

    /// <summary>A captain's fleet as it stands.</summary>
    public YuanyangTeam Of(Mariner who, int id)
    {
        var fleet = Opponents.Of(who);
        return Manned(new()
        {
            id = id, roleid = who.PublicId, rolename = fleet.name, server = fleet.server, plat = fleet.plat, resid = fleet.resid, titleId = fleet.titleId,
            quality = fleet.shiplist.Max(ship => tables.ship.Find(ship.id)?.quality) ?? 1, shiplist = fleet.shiplist,
        });
    }

    /// <summary>A team without a player. The same row always sails the same ships at one level; its stars bring up to three skills.</summary>
    public YuanyangTeam Company(int id, Param.Name who, int stars, int power, int level)
    {
        var dice = new Random(who.id);
        Param.Ship[] types = [.. tables.ship.OrderBy(ship => Math.Abs(ship.level_max - level)).Take(TypesAtALevel)];
        var type = tables.ship.FirstOrDefault(ship => ship.resid == who.resid) ?? dice.OneOf(types);
        var ships = opponents.Of(id, new Param.Name { id = who.id, name = who.name, resid = type.resid }, Formation.Slots, power, level).shiplist;

        Param.Kungfu[] skills = [.. tables.kungfu.Where(skill => skill.quality == stars && Enum.IsDefined((SkillType)skill.type))];
        dice.Shuffle(skills);
        foreach (var (ship, skill) in ships.Zip(skills.Take((stars + 1) / 2))) ship.captainDetail!.kungfulist = [skill.id];
        return Manned(new() { id = id, foo = FooType.TYPE_NPC, fooId = who.id, resid = who.resid, quality = stars, shiplist = ships });
    }

    /// <summary>So many teams of one row, each of that power.</summary>
    public Fighter Band(Param.Name who, int teams, int stars, int power, int level) => Band([.. Enumerable.Repeat(who, teams)], stars, power, level);

    /// <summary>A team of each row, all of that power. The first leads.</summary>
    public Fighter Band(Param.Name[] rows, int stars, int power, int level) => Side(
        new() { id = Strangers + rows[0].id, name = rows[0].name, resid = rows[0].resid, roleLevel = level, foo = FooType.TYPE_NPC, fooId = rows[0].id },
        [.. rows.Select((row, i) => Company(i + 1, row, stars, power, level))]);

    /// <summary>A fleet as a side of one team.</summary>
    public static Fighter Alone(Fighter fleet) => Side(fleet,
    [
        Totalled(new()
        {
            id = 1, foo = fleet.foo, fooId = fleet.fooId, rolename = fleet.name, server = fleet.server, resid = fleet.resid,
            quality = fleet.shiplist.FirstOrDefault()?.captainDetail?.quality ?? 1, shiplist = fleet.shiplist,
        }),
    ]);

    /// <summary>
    /// Who leads, with these teams in place of ships. The first is the leader's own fleet, and its power alone is theirs: so the region tells
    /// each captain, too.
    /// </summary>
    /// <param name="order">Ids by slot, 0 for an empty one. Null: as they are listed.</param>
    public static Fighter Side(Fighter leader, List<YuanyangTeam> teams, List<int>? order = null)
    {
        var side = Records.Copy(leader);
        side.shiplist = [];
        side.helperlist = teams;
        side.masterList2 = order ?? teams.ConvertAll(static team => team.id);
        side.power = teams[0].power;
        return side;
    }

    /// <summary>A copy that is so many percent stronger.</summary>
    public static YuanyangTeam Strengthened(YuanyangTeam team, double percent)
    {
        var copy = Records.Copy(team);
        if (percent != 0) copy.shiplist = copy.shiplist.ConvertAll(ship => Opponents.Scaled(ship, ship.power2 * (1 + percent / 100.0)));
        return Totalled(copy);
    }

    public static Fighter Strengthened(Fighter side, double percent) =>
        percent == 0 ? side : Side(side, side.helperlist.ConvertAll(team => Strengthened(team, percent)), side.masterList2);

    /// <summary>A copy for lists and cards, which show no ships.</summary>
    public static YuanyangTeam Listed(YuanyangTeam team)
    {
        var copy = Records.Copy(team);
        copy.shiplist = [];
        return copy;
    }

    private YuanyangTeam Manned(YuanyangTeam team)
    {
        var skills = team.shiplist.SelectMany(static ship => ship.captainDetail?.kungfulist ?? []).Distinct();
        team.kungfulist = [.. skills.OrderByDescending(id => tables.kungfu.Find(id)?.quality).Take(SkillsShown)];
        return Totalled(team);
    }

    private static YuanyangTeam Totalled(YuanyangTeam team)
    {
        var ships = team.shiplist;
        team.life = ships.Sum(static ship => ship.life);
        team.lifemax = ships.Sum(static ship => ship.lifemax2);
        team.power = ShipValues.Power(ships);
        team.attack = ships.Sum(static ship => ship.attack2.LastOrDefault());
        team.defense = ships.Sum(static ship => ship.defense2);
        team.aSpd = ships.Sum(static ship => ship.aSpd2);
        return team;
    }
}
