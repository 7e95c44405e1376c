using Client.data;
using Gallery.harbour;
using messages.down;
using Protocol.codes;

namespace Gallery.battle;

/// <summary>An account that is written by hand, and the records of its end.</summary>
public sealed class SampleBattle
{
    public const int Near = 1, Far = 2;

    private const int Life = 4000;

    private static readonly int[] Ours = [18, 10, 30, 14, 17], Theirs = [9, 20, 21, 27, 6];

    private readonly Dictionary<(int Side, int Ship), int> lives = [];
    private int round = 1;

    public SampleBattle(int near = 5, int far = 5) => Account = new Pk
    {
        fighter1 = Fleet(Near, ReadyHarbour.Names[1], "captain_128tx14.psd", Ours[^near..]), fighter2 = Fleet(Far, ReadyHarbour.Rival, "captain_128tx13.psd", Theirs[..far]),
        zone = ZoneType.ZONE_TYPE_SEA, isSpeedUp = true,
    };

    public Pk Account { get; }

    /// <summary>Every kind of act, and the far side sinks.</summary>
    public static Pk Everything() => new SampleBattle()
        .Shot(Near, 3, 3, 1284, ShotEffect.Critical, skill: 307)
        .Shot(Far, 4, 5, 2562)
        .Shot(Near, 1, 1, 0, ShotEffect.Miss)
        .Shot(Far, 3, 3, 640, met: 1004)
        .Shot(Near, 4, 4, 1310, skill: 1305, splash: [(3, 720), (5, 2690)])
        .Shot(Far, 1, 2, 905, met: 1403)
        .NextRound()
        .Shot(Near, 5, 5, 1480, skill: 705, heals: 860)
        .Shot(Far, 2, 2, 510, met: 2102, splash: [(1, 340)])
        .Shot(Near, 2, 1, 3650, ShotEffect.Critical, skill: 1706)
        .Shot(Far, 3, 4, 1120, met: 1904)
        .Shot(Near, 4, 3, 730, skill: 1503)
        .NextRound()
        .Shot(Near, 3, 3, 1066, skill: 1807, met: 2005)
        .Shot(Far, 4, 5, 2400, skill: 403)
        .Shot(Near, 1, 1, 990, splash: [(2, 4000)], skill: 1207)
        .Shot(Near, 3, 3, 1500)
        .Shot(Near, 4, 4, 3120, ShotEffect.Critical, skill: 807)
        .Account;

    public SampleBattle NextRound()
    {
        round++;
        return this;
    }

    /// <summary>Ships are counted from 1, from the back.</summary>
    public SampleBattle Shot(int side, int ship, int target, int damage, int effect = ShotEffect.Hit, int skill = 0, int met = 0, int heals = 0, (int Ship, int Damage)[]? splash = null)
    {
        var other = Near + Far - side;
        Account.actionlist.Add(new Act
        {
            round = round, id = side, shipid = ship, life = Change(side, ship, heals), objId = other, objShipid = target, objLife = Change(other, target, -damage),
            effect = effect, damage = damage, restoreLife = heals, kungfu = skill == 0 ? [] : [skill], objKungfu = met == 0 ? [] : [met],
            scatter = [.. (splash ?? []).Select(hit => new Act.ScatterInfo { shipid = hit.Ship, damage = hit.Damage, life = Change(other, hit.Ship, -hit.Damage) })],
        });
        return this;
    }

    private int Change(int side, int ship, int by) => lives[(side, ship)] = Math.Clamp(lives.GetValueOrDefault((side, ship), Life) + by, 0, Life);

    private static Fighter Fleet(int side, string name, string head, int[] types) => new()
    {
        id = side, name = name, campid = side, resid = head, roleLevel = 59 + side, power = 13_200 - 870 * side,
        shiplist = [.. types.Select((type, i) => new ShipDetail { shipid = i + 1, id = type, life = Life, lifemax = Life, power = 2300 + 61 * i, captainDetail = Captain(side * 5 + i) })],
    };

    private static CaptainInfo Captain(int n)
    {
        var row = CaptainData.commandoList[n * 3];
        return new() { id = row.id, resid = row.resid, quality = row.quality, capacity = row.capacity, kungfulist = [107, 305, 1004, 1706] };
    }

    /// <param name="crew">The player's captains before the battle.</param>
    public static PkEnd End(int win, IEnumerable<CaptainInfo> crew, params Booty[] booty) => new()
    {
        win = win, bootyItem = [.. booty],
        updateCaptain = [.. crew.Select((old, i) => new CaptainInfo { captainid = old.captainid, level = old.level, addexp = win == Verdict.Won ? 390 : 130, upgradeLimited = i == 3 })],
    };

    public static PkEnd Plunder(int win) => new()
    {
        win = win, isSelectbooty = true,
        fighter1 = new() { masterList = [1, 2, 3, 4, 5], treasureNum = 4, updateGoods = [Load(1, 5, 120), Load(2, 5, 96), Load(3), Load(4), Load(5)], updateTreasure = [Thing(6, 2101, 3)] },
        fighter2 = new()
        {
            masterList = [1, 2, 3, 4], treasureNum = 7, updateGoods = [Load(11, 23, 135), Load(12, 26, 107), Load(13), Load(14, 32, 84)],
            updateTreasure = [Thing(16, 2201, 2), Thing(17, 4102, 1), Thing(18, 2401, 3)],
        },
    };

    public static Booty Load(int id, int goods = 0, int count = 0) => new() { id = id, goodsid = goods, count = count };
    public static Booty Thing(int id, int item, int count) => new() { id = id, itemsn = item, count = count };
}
