using Harbour.battle;
using Harbour.caribbean;
using Harbour.state;
using Harbour.time;
using Harbour.world;
using Harbour.world.sea;
using Protocol.data;

namespace Harbour.contests.boss;

/// <summary>Tells those who are there what the clock has done to the boss: its alert, its fleet at sea and its mark on the chart. Nothing is saved.</summary>
public sealed class BossAtSea(
    Bosses bosses, Battles battles, Heralds heralds, Visits visits, Charts charts, GameData tables, Calendar calendar)
    : IHears<Beat>, IHears<SeaShown>, IHears<BattleOver>
{
    private const int SecondsBetweenMarks = 5;

    /// <summary>It sails to and fro between the two ports that every visitor knows, and keeps so many cells off their moles.</summary>
    private const int Offing = 8;

    /// <summary>After a longer pause between two beats nobody has seen a change happen.</summary>
    private const int LongestPause = 120;

    private readonly Dictionary<string, (Phase Phase, int Boss, long At)> seen = [];

    /// <summary>The fleet that a client shows, and when the lap began that it was last told of. Lap 0: it has lost track.</summary>
    private readonly Dictionary<Captain, (int Id, long Lap)> shown = [];

    private List<Cell> Round => field ??= ThereAndBack();

    internal static bool IsOnItsSea(Captain captain) => Helm.IsAtSea(captain) && Berth.IsInCaribbean(captain.Seen.zone);

    public down.MiniMapUI MiniMapUI(Captain captain, up.MiniMapUI ask) => new() { act4Boss = PosOf(CellOf(bosses.StageOf(bosses.Peek(captain.Realm)))) };

    public void Hear(SeaShown deed) => shown.Remove(deed.Captain);

    /// <summary>Behind a battle the sea stands still, and nothing is told of the boss: its state would give the end away.</summary>
    public void Hear(BattleOver deed)
    {
        var captain = deed.Captain;
        if (shown.TryGetValue(captain, out var fleet)) shown[captain] = (fleet.Id, 0);
        if (!visits.IsVisiting(captain)) return;
        var raid = bosses.Peek(captain.Realm);
        var stage = bosses.StageOf(raid);
        var drops = deed.Against == BattleKind.WorldBoss ? deed.Drops : [];
        captain.TellAsItIs(bosses.UpdateFor(captain, raid, drops.ConvertAll(static drop => new down.IdNum { id = drop.itemsn, num = drop.count })));
        captain.TellAsItIs(MarkOf(stage));
        if (captain.IsPlaying && IsOnItsSea(captain)) Show(captain, raid, stage);
    }

    public void Hear(Beat beat)
    {
        var realm = beat.Realm;
        var now = bosses.Now;
        var raid = bosses.Peek(realm);
        var stage = bosses.StageOf(raid);
        var before = seen.GetValueOrDefault(realm, (stage.Phase, Boss: stage.Boss.id, At: now));
        seen[realm] = (stage.Phase, stage.Boss.id, now);
        var hasChanged = before.Phase != stage.Phase || before.Boss != stage.Boss.id && stage.Phase != Phase.Over;
        if (!hasChanged && stage.Phase != Phase.Running) return;

        if (hasChanged && now - before.At <= LongestPause && !calendar.IsCatchingUp) Announce(beat, stage);
        foreach (var captain in beat.Here.Where(captain => visits.IsVisiting(captain) && !battles.IsFighting(captain)))
        {
            if (hasChanged) captain.TellAsItIs(bosses.UpdateFor(captain, raid, []));
            if (hasChanged || now / SecondsBetweenMarks != before.At / SecondsBetweenMarks)
                captain.TellAsItIs(MarkOf(stage));
            if (IsOnItsSea(captain)) Show(captain, raid, stage);
        }
    }

    /// <summary>Whoever knows the way there is called over, too. To all others it would be a summons that they can't follow.</summary>
    private void Announce(Beat beat, RaidStage stage)
    {
        if (stage.Phase == Phase.Drawing) return;
        var notice = heralds.About(null, stage.Phase switch { Phase.Coming => NoticeDoc.CaribbeanActSoon, Phase.Running => NoticeDoc.BossCalls, _ => NoticeDoc.CaribbeanActOver });
        if (stage.Phase == Phase.Running) stage.Boss.IsNamedIn(notice);
        else notice.id = bosses.Activity.id;
        notice.time = bosses.Activity.forecast;
        notice.isFightend = stage.Phase != Phase.Coming;   // what names the minutes left can't wait
        beat.Here.Where(Visits.HasBeenThere).Tell(notice);
    }

    private void Show(Captain captain, Raid raid, RaidStage stage)
    {
        var old = shown.GetValueOrDefault(captain);
        var (id, lap) = stage.Phase == Phase.Running ? (Bosses.SceneIdOf(stage.Boss), LapOf(stage.Boss)) : (0, 0);
        if (old == (id, lap)) return;
        shown[captain] = (id, lap);

        var isNew = old.Id != id || old.Lap == 0;
        if (isNew && old.Id != 0) captain.TellAsItIs(new down.SceneAoi { leave = [old.Id] });
        if (id == 0) return;
        if (isNew) captain.TellAsItIs(new down.SceneAoi { enter = [Entering(bosses.SideOf(raid, stage.Boss), CellOf(stage))] });
        var rest = CourseOf(stage.Boss).Rest(calendar.Now).DefaultIfEmpty(Round[^1]);
        captain.TellAsItIs(new down.SceneLineUp { linelist = [new() { id = id, line = [.. rest.Select(PosOf)] }] });
    }

    private down.EnterInfo Entering(down.Fighter side, Cell at) => new()
    {
        id = side.id, foo = FooType.TYPE_NPC, fooId = side.fooId, name = side.name, power = side.power, isWendrake = WendrakeType.WORLD_BOSS, x = at.X, y = at.Y, speed = bosses.Speed,
        teamres = [.. side.helperlist.Where(static team => team.life > 0).Select(static team => new down.EnterInfo.TeamRes { id = team.shiplist[0].id, shipid = team.id })],
    };

    private down.Act4BossPosUpdate MarkOf(RaidStage stage)
    {
        var cell = CellOf(stage);
        return new() { x = cell.X, y = cell.Y };
    }

    private static down.Pos PosOf(Cell cell) => new() { x = cell.X, y = cell.Y };

    /// <summary>Cell 0, 0: it isn't at sea.</summary>
    private Cell CellOf(RaidStage stage) => stage.Phase == Phase.Running ? CourseOf(stage.Boss).At(calendar.Now) : default;

    private Course CourseOf(Boss boss) => new(Round, DateTimeOffset.FromUnixTimeSeconds(LapOf(boss)), bosses.Speed);

    private long LapOf(Boss boss)
    {
        var seconds = (long)Math.Ceiling(new Course(Round, default, bosses.Speed).Duration.TotalSeconds);
        return bosses.Now - (bosses.Now - boss.rose) % seconds;
    }

    private List<Cell> ThereAndBack()
    {
        var chart = charts.Of(Berth.CaribbeanMap);
        Cell Off(int port, int other)
        {
            var way = new Course(chart.Route(Cell.Of(tables.city.Find(port)!.pos), Cell.Of(tables.city.Find(other)!.pos)), DateTimeOffset.UnixEpoch, bosses.Speed);
            return Enumerable.Range(0, (int)way.Duration.TotalSeconds).Select(second => way.At(DateTimeOffset.UnixEpoch.AddSeconds(second)))
                .First(cell => chart.IsWater(cell) && cell.To(way.Start) >= Offing);
        }
        var there = chart.Route(Off(PortId.Havana, PortId.PortRoyal), Off(PortId.PortRoyal, PortId.Havana));
        return [.. there, .. Enumerable.Reverse(there).Skip(1)];
    }
}
