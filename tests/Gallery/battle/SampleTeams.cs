using Gallery.harbour;
using messages.down;
using Protocol.codes;

namespace Gallery.battle;

/// <summary>The account of a team battle that is written by hand.</summary>
public sealed class SampleTeams
{
    public const int Left = 1, Right = 2, Life = 4000;

    private static readonly int[][] Fleets =
    [
        [30, 25, 18, 27, 17], [20, 20, 20, 20, 20], [13, 26, 16, 22, 14], [19, 19, 19, 19, 19], [11, 11, 11, 11, 11],
        [21, 28, 24, 23, 15], [9, 9, 9, 9, 9], [14, 14, 14, 14, 14], [10, 6, 10, 6, 10], [12, 12, 12, 12, 12],
    ];

    private readonly HashSet<(int Side, int Team, int Ship)> sunk = [];

    public SampleTeams(int teams = 5) => Account = new PkYY
    {
        fighter1 = Side(Left, ReadyHarbour.Names[1], "captain_128tx14.psd", teams), fighter2 = Side(Right, ReadyHarbour.Rival, "captain_128tx13.psd", teams), isQuick = true,
    };

    public PkYY Account { get; }

    /// <summary>Five against five. The left side loses a team, and wins in four rounds.</summary>
    public static PkYY Everything() => new SampleTeams()
        .Duel(1, 1, 1, [], [2], 307).Duel(1, 2, 2, [1], [1, 4], 705).Duel(1, 3, 3, [3], [5], 1305).Duel(1, 4, 4, [1, 2], [], 1706).Duel(1, 5, 5, [], [2, 3], 403)
        .Duel(2, 1, 1, [4], [1, 3], 1207).Duel(2, 2, 2, [], [2, 3, 5], 807).Duel(2, 3, 3, [1], [1, 2]).Duel(2, 4, 4, [3, 4, 5], [1], 104).Duel(2, 5, 5, [2], [1, 4, 5])
        .Duel(3, 1, 1, [], [4, 5], 307).Duel(3, 2, 3, [2], [3, 4], 1305).Duel(3, 3, 4, [5], [2, 3])
        .Duel(4, 1, 4, [], [4, 5], 1807)
        .Account;

    /// <summary>Teams and ships are counted from 1. Whoever isn't sunk stays whole.</summary>
    public SampleTeams Duel(int round, int left, int right, int[] leftLoses, int[] rightLoses, int skill = 0)
    {
        List<Act> acts = [.. Sink(Left, left, leftLoses, skill), .. Sink(Right, right, rightLoses, skill)];
        Account.battlelist.Add(new Battle { round = round, actionlist = acts, fighter1 = After(Left, left), fighter2 = After(Right, right) });
        return this;
    }

    private IEnumerable<Act> Sink(int side, int team, int[] ships, int skill)
    {
        sunk.UnionWith(ships.Select(ship => (side, team, ship)));
        return ships.Select((ship, i) => new Act { id = Left + Right - side, objId = side, objShipid = ship, kungfu = skill > 0 && i == 0 ? [skill] : [] });
    }

    private Battle.Pker After(int side, int team) =>
        new() { id = side, helperid = team, life = Life * (Formation.Slots - sunk.Count(ship => (ship.Side, ship.Team) == (side, team))) };

    private static Fighter Side(int side, string name, string head, int teams) => new()
    {
        id = side, name = name, server = "初帆", campid = side, resid = head, roleLevel = 59 + side, power = 33_200 - 1870 * side, masterList2 = [.. Enumerable.Range(1, teams)],
        helperlist =
        [
            .. Enumerable.Range(1, teams).Select(id => new YuanyangTeam
            {
                id = id, foo = id == 1 ? 0 : FooType.TYPE_NPC, fooId = 91 + side * 8 + id, rolename = name, server = "初帆", resid = head, quality = 7 - id,
                life = Life * Formation.Slots, lifemax = Life * Formation.Slots,
                shiplist = [.. Fleets[(side - 1) * 5 + id - 1].Select(static (type, i) => new ShipDetail { shipid = i + 1, id = type, life = Life })],
            }),
        ],
    };
}
