using Client.world.sea;

namespace Client.world.passage;

/// <summary>What the server says of a route, and what the scene tells it. It listens from SceneDone until Destory.</summary>
public sealed class RoadModel : Model
{
    private readonly (string Cmd, Action<Event> Handler)[] heard;

    // A route has no other way out than these three answers.
    private readonly Insistence sceneDone = new(new up.SceneDone()), moveStart = new(new up.MoveStart()), arrive = new(new up.Arrive());

    // On a voyage there is no way past an opponent but the fight. Null: none was met yet.
    private Insistence? attack;

    public RoadModel() => heard =
    [
        (CMD.SceneDone, ResultSceneDone), (CMD.SceneAoi, ResultAoi), (CMD.Arrive, ResultArrive), (CMD.MoveStart, ResultMoveStart),
        (CMD.EventEnd, EventEnd), (CMD.RoadEvent, ResultRoadEvent), (CMD.ActBossUpdate, ResultActBossUpdate), (CMD.Pk, _ => attack?.End()),
    ];

    public down.Zone zone { get; private set; } = new();
    public int teamid { get; private set; }
    public int speed { get; private set; }

    /// <summary>The opponents that are left, from right to left.</summary>
    public List<down.EventInfo> events { get; private set; } = [];

    /// <summary>What the voyage has won so far.</summary>
    public List<down.Booty> rawTreasure { get; private set; } = [];

    public void SceneDone()
    {
        foreach (var (cmd, handler) in heard) conn.AddEventListener(cmd, handler);
        Proxies.fight.AddEventListener(FightEvent.FIGHT_CLOSE, FightClose);
        sceneDone.Ask();
    }

    public void Destory()
    {
        foreach (var (cmd, handler) in heard) conn.RemoveEventListener(cmd, handler);
        Proxies.fight.RemoveEventListener(FightEvent.FIGHT_CLOSE, FightClose);
        foreach (var request in (Insistence?[])[sceneDone, moveStart, arrive, attack]) request?.End();
    }

    public void MoveStart() => moveStart.Ask();
    public void Arrive() => arrive.Ask();
    public void FightClose(Event _) => MoveStart();

    public void RoBoss(down.EventInfo opponent)
    {
        Proxies.role.Rob(opponent.id);
        attack?.End();
        attack = new Insistence(new up.Rob { id = opponent.id });
        attack.Expect();
    }

    public void LeaveRoad(Action refused) => conn.Ask<down.LeaveRoad>(new up.LeaveRoad(), _ => arrive.Expect(), refused);

    public void CompleteFuben(Action refused) => conn.Ask<down.CompleteFuben>(new up.CompleteFuben(), ResultCompleteFuben, refused);

    private void ResultCompleteFuben(down.CompleteFuben answer)
    {
        arrive.Expect();
        Proxies.player.vo.cmpfbNum = answer.cmpfbNum;
        Proxies.player.vo.cmpfbTongbao = answer.cmpfbTongbao;
        Proxies.player.UpdateAssets(answer);
    }

    private void ResultSceneDone(Event e)
    {
        if (Read<down.SceneDone>(e) is not { } answer || !sceneDone.End()) return;
        zone = answer.zone ?? new();
        teamid = answer.id;
        speed = answer.speed;
        rawTreasure = answer.rawTreasure;
        events = [.. answer.events.OrderByDescending(static it => it.x)];
        DispatchEvent(CMD.SceneDone);
    }

    private void ResultMoveStart(Event e)
    {
        if (Read<down.MoveStart>(e) is not { } answer) return;
        moveStart.End();
        zone.pos = [answer.x, .. zone.pos.Skip(1)];
        rawTreasure = answer.rawTreasure;
        DispatchEvent(new AoiEvent(AoiEvent.MOVE_START));
    }

    private void ResultArrive(Event e)
    {
        if (Read<down.Arrive>(e)?.zone is not { } next) return;
        arrive.End();
        conn.RemoveEventListener(CMD.Arrive, ResultArrive);
        Proxies.player.ChangeZone(next);
    }

    private void EventEnd(Event e)
    {
        if (Read<down.EventEnd>(e) is not { } end) return;
        if (events.Find(it => it.id == end.id) is { } gone) events.Remove(gone);
        DispatchEvent(new AoiEvent(AoiEvent.EVENT_END) { eventId = end.id });
    }

    private void ResultAoi(Event e)
    {
        if (Read<down.SceneAoi>(e) is { } aoi) DispatchEvent(new AoiEvent(AoiEvent.SCENE_AOI) { aoiData = aoi });
    }

    private void ResultRoadEvent(Event e)
    {
        if (Read<down.RoadEvent>(e) is { } news) DispatchEvent(new AoiEvent(AoiEvent.ROAD_EVENT) { roadEvent = news });
    }

    private void ResultActBossUpdate(Event e)
    {
        if (Read<down.ActBossUpdate>(e) is { } boss) DispatchEvent(new AoiEvent(AoiEvent.BOSS_ACT_UPDATE) { actBoss = boss });
    }

    /// <summary>Null: the server refuses, and the player has been told why.</summary>
    private static T? Read<T>(Event e) where T : class => Errors.CheckOk((RecvEvent)e) ? ((RecvEvent)e).param as T : null;
}
