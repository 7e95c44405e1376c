using messages.down;
using Protocol.data;

namespace Harbour.battle.rules;

/// <summary>Two queues of teams and a seed decide a team battle, and nothing else does.</summary>
public static class TeamRules
{
    private sealed record Team(int Id, Squadron Ships)
    {
        public long Life => Ships.Ships.Sum(static ship => (long)ship.Life);
        public down.Battle.Pker State => new() { id = Ships.Id, helperid = Id, life = int.CreateSaturating(Life) };
    }

    /// <summary>The two ids differ. Ships carry their totals and their captains' records.</summary>
    /// <returns>How it went for the first side, and each duel of each round; the outcome itself has no acts.</returns>
    public static (Outcome Outcome, List<down.Battle> Duels) Fight(Fighter first, Fighter second, int seed, GameData tables)
    {
        var dice = new Random(seed);
        var luck = BattleRules.Luck(dice);
        var (ours, theirs) = (Muster(first, 1 + luck, tables), Muster(second, 1 - luck, tables));
        var duels = new List<down.Battle>();
        for (var round = 1; round <= BattleRules.Rounds; round++)
            foreach (var (one, other) in Afloat(ours).Zip(Afloat(theirs)))
            {
                var acts = new Gunnery(one.Ships, other.Ships, round, dice).Play();
                duels.Add(new() { round = round, actionlist = [.. acts.SelectMany(OneForEachShipHit)], fighter1 = one.State, fighter2 = other.State });
            }
        var (left, theirsLeft) = (ShareOfLife(ours), ShareOfLife(theirs));
        return (new Outcome([], Math.Sign(left - theirsLeft), left, theirsLeft), duels);
    }

    /// <summary>What a client plays back.</summary>
    public static PkYY AccountOf(Fighter first, Fighter second, int win, List<down.Battle> duels) =>
        new() { fighter1 = Seen(first), fighter2 = Seen(second), battlelist = duels, winId = win switch { > 0 => first.id, < 0 => second.id, _ => 0 }, isQuick = true };

    /// <summary>Of fifty ships the playback needs no more than type and life.</summary>
    internal static Fighter Seen(Fighter side)
    {
        var seen = Records.Copy(side);
        foreach (var team in seen.helperlist)
            team.shiplist = team.shiplist.ConvertAll(static ship => new ShipDetail { shipid = ship.shipid, id = ship.id, life = ship.life, lifemax = ship.lifemax });
        return seen;
    }

    private static List<Team> Muster(Fighter side, double luck, GameData tables) =>
    [
        .. from id in side.masterList2
           join team in side.helperlist on id equals team.id
           select new Team(id, new Squadron(side.id, team.shiplist, luck, tables)),
    ];

    private static List<Team> Afloat(List<Team> side) => side.FindAll(static team => !team.Ships.IsBeaten);

    private static double ShareOfLife(List<Team> side) =>
        side.Sum(static team => (double)team.Life) / Math.Max(1, side.SelectMany(static team => team.Ships.Ships).Sum(static ship => (double)ship.FullLife));

    /// <summary>The playback doesn't read what an act scatters, and would leave those ships afloat.</summary>
    private static List<Act> OneForEachShipHit(Act act)
    {
        var beside = act.scatter;
        act.scatter = [];
        return
        [
            act,
            .. beside.Select(hit => new Act
            {
                round = act.round, id = act.id, shipid = act.shipid, life = act.life, effect = act.effect,
                objId = act.objId, objShipid = hit.shipid, objLife = hit.life, damage = hit.damage,
            }),
        ];
    }
}
