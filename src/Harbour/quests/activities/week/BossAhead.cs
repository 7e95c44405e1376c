using Harbour.battle;
using Harbour.folk;
using Harbour.mainui;
using Harbour.saves;
using Harbour.state;
using Harbour.time;
using Harbour.world;
using Harbour.world.passage;
using ProtoBuf;
using Protocol.data;

namespace Harbour.quests.activities.week;

/// <summary>
/// The boss in a captain's passage. A crossing lasts seconds, so a boss with one place for all would hardly be met: each captain
/// finds it a little ahead, sailing his way and a little slower.
/// </summary>
public sealed class BossAhead(
    GameData tables, ActivityTables numbers, Bounties bounties, CaptainDirectory directory, Routes routes, Opponents opponents, UsualPower usual,
    Battles battles, Calendar calendar)
    : IQuarry, ISighting, IHears<PassageShown>, IHears<SailedOn>, IHears<Beat>, IHears<BattleBegan>, IHears<Crossed>, IHears<Arrived>, IHears<LoggingIn>
{
    /// <summary>Above all fleets and all who wait on a route.</summary>
    public const int SceneId = 3_000_000;

    private const int Westward = 1;

    /// <summary>What a client's scene was told last.</summary>
    /// <param name="Leg">Null: the boss isn't in sight.</param>
    private sealed record Shown(down.ActBossUpdate? News, Leg? Leg);

    private readonly Dictionary<Captain, Shown> scenes = [];

    public Encounter? Find(Captain captain, int id)
    {
        if (Sighted(captain, id) is not { } boss) return null;
        if (captain.Peek<Attack>()?.on > 0) throw new Refusal(Status.CoolingDown);
        return new Encounter(BattleKind.Boss, SceneId, FleetOf(boss, captain));
    }

    public down.SceneWatch? CardOf(Captain captain, int id)
    {
        if (Sighted(captain, id) is not { } boss) return null;
        var fleet = FleetOf(boss, captain);
        return new()
        {
            id = id, isWendrake = WendrakeType.BOSS, foo = FooType.TYPE_NPC, fooId = boss.Name, name = fleet.name, resid = fleet.resid,
            roleLevel = fleet.roleLevel, power = PowerAgainst(captain), shiplist = fleet.shiplist,
        };
    }

    public void Hear(PassageShown deed)
    {
        scenes[deed.Captain] = new(null, null);
        Show(deed.Captain);
    }

    /// <summary>The scene has stood still behind the battle.</summary>
    public void Hear(SailedOn deed)
    {
        if (Crossing.IsInPassage(deed.Captain) && scenes.ContainsKey(deed.Captain)) Show(deed.Captain, anew: true);
    }

    /// <summary>Whatever has changed: somebody's blow, a return, midnight.</summary>
    public void Hear(Beat beat)
    {
        foreach (var captain in beat.Here)
            if (scenes.ContainsKey(captain) && Crossing.IsInPassage(captain) && !battles.IsFighting(captain)) Show(captain);
    }

    public void Hear(BattleBegan deed)
    {
        if (deed is not { Against: BattleKind.Boss, Key: SceneId } || Sighted(deed.Captain, SceneId) is not { } boss) return;
        deed.Captain.Keeps<Attack>().on = boss.Id;
        var ships = FleetOf(boss, deed.Captain).shiplist;
        var hull = ships.Sum(static ship => ship.lifemax);
        bounties.Strike(deed.Captain, boss, ships.Sum(static ship => ship.life) - (int)Math.Round((1 - deed.Damage) * hull), hull);
    }

    public void Hear(Crossed deed) => Forget(deed.Captain);

    public void Hear(Arrived deed) => Forget(deed.Captain);

    public void Hear(LoggingIn deed) => scenes.Remove(deed.Captain);

    private void Forget(Captain captain)
    {
        scenes.Remove(captain);
        if (captain.Peek<Attack>()?.on > 0) captain.Keeps<Attack>().on = 0;
    }

    /// <summary>The wanted one sails to the west, and leaves that way to the day's once it is sunk. Null: there is none.</summary>
    private PassageBoss? BossFor(Captain captain) =>
        captain.Seen.zone!.dir == Westward && bounties.Wanted is { } wanted && (!bounties.IsAway(captain.Realm, wanted) || captain.Peek<Attack>()?.on == wanted.Id)
            ? wanted
            : bounties.OfTheDay;

    /// <summary>Null: that id isn't the boss's, or no boss sails where the captain is.</summary>
    private PassageBoss? Sighted(Captain captain, int id) =>
        id == SceneId && Crossing.IsInPassage(captain) && BossFor(captain) is { } boss && !bounties.IsAway(captain.Realm, boss) ? boss : null;

    private void Show(Captain captain, bool anew = false)
    {
        var (told, leg) = scenes[captain];
        var boss = BossFor(captain);
        var news = boss is not null ? bounties.News(captain.Realm, boss) : Ended(told);
        if (news is null || !anew && Gist(news) == Gist(told)) return;

        var sails = news is { status: ActStatus.Open, lefttime: 0 };
        if (leg is not null && (anew || !sails || (news.id, news.num) != (told!.id, told.num)))
        {
            captain.TellAsItIs(new down.SceneAoi { leave = [SceneId] });
            leg = null;
        }
        var dir = captain.Seen.zone!.dir;
        var enters = sails && leg is null;
        if (enters) leg = Ahead(captain, dir);
        news.x = leg?.At(calendar.Now) ?? Rules.BossIsAway;
        news.dir = dir;
        news.speed = leg?.Speed ?? 0;
        captain.TellAsItIs(news);
        if (enters) captain.TellAsItIs(new down.SceneAoi { enter = [InfoOf(boss!, captain, news)] });
        scenes[captain] = new(news, leg);
    }

    private static (int, int, int, int)? Gist(down.ActBossUpdate? news) => news is null ? null : (news.id, news.status, news.num, news.life);

    private static down.ActBossUpdate? Ended(down.ActBossUpdate? last) => last is null ? null : new()
    {
        id = last.id, name = last.name, status = ActStatus.Ended, fooId = last.fooId, num = last.num,
        life = last.life, lifemax = last.lifemax, money = last.money, currency = last.currency,
    };

    private Leg Ahead(Captain captain, int dir)
    {
        var crossing = Crossing.Of(captain)!;
        var place = routes.PlaceOf(captain);
        var lead = Math.Min(numbers.Whole("boss_lead"), Math.Abs(crossing.goal - place));
        return new(place + dir * lead, crossing.goal, crossing.leg.Speed * numbers.Whole("boss_speed") / 100, calendar.Now.ToUnixTimeMilliseconds());
    }

    private down.EnterInfo InfoOf(PassageBoss boss, Captain against, down.ActBossUpdate news) => new()
    {
        id = SceneId, isWendrake = WendrakeType.BOSS, foo = FooType.TYPE_NPC, fooId = boss.Name, name = tables.name.Find(boss.Name)!.name,
        power = PowerAgainst(against), teamres = [new() { id = boss.Ship, shipid = 1 }], x = news.x, dir = news.dir, speed = news.speed,
    };

    private int PowerAgainst(Captain captain) => (int)((long)usual.Against(directory.Of(captain)) * numbers.Whole("boss_power") / 100);

    /// <summary>Whole, as long as the boss has more life left than one fleet.</summary>
    private down.Fighter FleetOf(PassageBoss boss, Captain against)
    {
        var fleet = opponents.Of(SceneId, tables.name.Find(boss.Name)!, directory.Of(against).Fleet.Count, PowerAgainst(against), against.Level);
        var left = Math.Min(1, (double)bounties.LifeLeft(against.Realm, boss) / Bounties.LifeOfAFleet);
        foreach (var ship in fleet.shiplist) ship.life = (int)Math.Ceiling(ship.lifemax * left);
        return fleet;
    }

    [ProtoContract, SavedAs("attack on the boss")]
    private sealed class Attack
    {
        /// <summary>The activity whose boss the captain has fought on this crossing. 0: none.</summary>
        [ProtoMember(1)] public int on;
    }
}
