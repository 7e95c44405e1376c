using Client.world.sea;
using Engine.device;

namespace Client.world.passage;

/// <summary>
/// The scene of the passage between the two seas, and of the dungeon voyages: a route with two ends, on which every fleet sails
/// by itself at the speed that the server has named.
/// </summary>
public sealed class Road : Scene
{
    private const int LengthWithoutRow = 6000;

    private readonly List<RoadRoleItem> roleList = [];
    private readonly List<RoadEventItem> eventList = [];
    private RoadModel pm;
    private Param.Road road;
    private RoadCamera mapCamera;
    private MapAb ab;
    private SceneObject shipParent;

    // One of the two, from the scene's start on.
    private RoadUI? ui;
    private RoadFubenUI? fbUI;

    /// <summary>Null: the server hasn't said yet where it is.</summary>
    public RoadRoleItem? player { get; private set; }

    private UIItem? Overlay => (UIItem?)fbUI ?? ui;

    protected override void InitScene()
    {
        pm = new RoadModel();
        pm.AddEventListener(AoiEvent.SCENE_AOI, AOIHandler);
        pm.AddEventListener(AoiEvent.ROAD_EVENT, RoadEventHandler);
        pm.AddEventListener(AoiEvent.MOVE_START, MoveStartHandler);
        pm.AddEventListener(AoiEvent.EVENT_END, EventEndHandler);
        pm.AddEventListener(AoiEvent.BOSS_ACT_UPDATE, BossActUpdateHandler);
        shipParent = new SceneObject("ship");
    }

    protected override void InitStart()
    {
        Proxies.sound.Clear();
        var zone = Proxies.player.vo.zone ?? new();
        if (zone.type == ZoneType.ZONE_TYPE_FUBTN)
        {
            road = RouteOf(FubenData.GetFuben(zone.fubenid)?.length, "voyage " + zone.fubenid);
            fbUI = new RoadFubenUI(BuildOverlay("module/fubenUI"), pm, stop, move);
        }
        else
        {
            road = RouteOf(RoadData.GetRoad(zone.roadid)?.length, "passage " + zone.roadid);
            ui = new RoadUI(BuildOverlay("module/roadUI"));
            ui.SetRoad(road);
        }

        ab = new MapAb();
        mapCamera = Scenes.Find("MainCamera")!.Get<RoadCamera>()!;
        mapCamera.SetData(road.length / RoadRoleItem.Unit);
        mapCamera.LookPos(zone.dir < 0 ? mapCamera.sceneW : 0);
        Scenes.Find("RoadBg")!.Get<RoadBg>()!.Init(mapCamera, Scenes.Find("RoadBg/bg")!);

        Log.C("公海初始化");
        pm.AddEventListener(CMD.SceneDone, PmDone);
        pm.SceneDone();
    }

    private static Param.Road RouteOf(int? length, string what)
    {
        if (length is null) EngineLog.Warning($"The tables have no {what}: it is taken to be {LengthWithoutRow} long.");
        return new Param.Road { length = length ?? LengthWithoutRow };
    }

    private static SceneObject BuildOverlay(string layout)
    {
        var overlay = GetView(layout, Core.uiCanvas.gameObject);
        overlay.ToBack();
        return overlay;
    }

    protected override void OnActive()
    {
        Overlay?.SetActive(true);
        Proxies.sound.ShowBgm(fbUI is null ? SoundType.m3 : SoundType.m4);
    }

    protected override void Disabled() => Overlay?.SetActive(false);

    protected override void OnDispose()
    {
        pm.Destory();
        pm.RemoveAllListener();
        Overlay?.transform.Destroy();
        (ui, fbUI) = (null, null);
        Proxies.sound.Clear([SoundType.m3, SoundType.m4]);
    }

    private void PmDone(Event _)
    {
        pm.RemoveEventListener(CMD.SceneDone, PmDone);
        Proxies.dialog.TouchSave();
        player = InitPlayer();
        InitEvents();
        fbUI?.Show(pm.rawTreasure);
        Log.C("公海数据获取完成");
        mapCamera.LookPos(player.x);
        mapCamera.target = player.gameObject;
    }

    private RoadRoleItem InitPlayer()
    {
        var me = Proxies.player.vo;
        var info = new down.EnterInfo
        {
            id = pm.teamid, x = OnRoute(pm.zone.pos.FirstOrDefault()), y = Rules.OwnLane, dir = OwnDirection(), speed = pm.speed,
            name = me.name, campid = me.campid, isWendrake = me.isWendrake, plat = me.plat, server = me.server, titleId = me.titleId,
            power = Proxies.ship.GetPower(),
            teamres = [.. Proxies.ship.GetMasterList().Select(static ship => new down.EnterInfo.TeamRes { id = ship.id, shipid = ship.shipid })],
        };
        return new RoadRoleItem(shipParent, ab, info, road.length, PlayerMoved, PlayerArrive);
    }

    // The own fleet can't be skipped as others are: it would never come out again.
    private int OwnDirection()
    {
        var dir = Proxies.player.vo.zone?.dir ?? 0;
        if (dir is 1 or -1) return dir;
        EngineLog.Warning($"The player's fleet has the direction {dir}: it sails for the far end.");
        return fbUI is null && pm.zone.pos.FirstOrDefault() < road.length / 2 ? 1 : -1;
    }

    private int OnRoute(int x)
    {
        if (!IsOnRoute(x)) EngineLog.Warning($"The player's fleet is at {x}, beyond the route's ends.");
        return Math.Clamp(x, 0, Math.Max(0, road.length));
    }

    private bool IsOnRoute(int x) => x >= 0 && x <= road.length;

    private void InitEvents()
    {
        foreach (var info in pm.events.ToArray())
            if (IsOnRoute(info.x) && RoadEventItem.NameOf(info) is not null) eventList.Add(new RoadEventItem(shipParent, info));
            else
            {
                EngineLog.Warning($"The opponent {info.id} (name {info.fooId}, at {info.x}) is skipped.");
                pm.events.Remove(info);
            }
    }

    public void move() => player?.Move();
    public void stop() => player?.Stop();

    public void PlayerMoved()
    {
        ui?.SetPos(player!.x, player.info.dir);
        if (fbUI is null || Proxies.fight.IsInFight) return;   // until the curtain has closed the fleet sails on
        // Voyages run to the left: whoever lies at the fleet or to its right has been reached.
        foreach (var opponent in pm.events)
            if (opponent.x / (float)RoadRoleItem.Unit >= player!.x)
            {
                pm.RoBoss(opponent);
                stop();
            }
    }

    public void PlayerArrive() => pm.Arrive();

    /// <summary>Null: no such fleet sails here, or it is the own one.</summary>
    public RoadRoleItem? GetRoleById(int id) => roleList.Find(role => role.info.id == id);

    private void AOIHandler(Event e)
    {
        var aoi = ((AoiEvent)e).aoiData!;
        foreach (var info in aoi.enter.Where(CanSail))
            if (GetRoleById(info.id) is { } known) known.UpdateInfo(info);
            else EnterShip(info);
        DeleteShips(aoi.leave);
    }

    // When the word of an arrival was lost, the harbour tells of the sea's fleets here. They have no direction.
    private bool CanSail(down.EnterInfo fleet)
    {
        if (IsOnRoute(fleet.x) && fleet.dir is 1 or -1 && RoadRoleItem.HasPicture(ab, fleet)) return true;
        EngineLog.Warning($"The fleet {fleet.id} (at {fleet.x}, direction {fleet.dir}, {fleet.teamres.Count} ships) is skipped.");
        return false;
    }

    private void EnterShip(down.EnterInfo info)
    {
        roleList.Add(new RoadRoleItem(shipParent, ab, info, road.length));
        Log.C(info.id + "进入了");
    }

    private void DeleteShips(List<int> leave)
    {
        foreach (var role in roleList.FindAll(role => leave.Contains(role.info.id)))
        {
            Log.C(role.info.id + "离开了");
            roleList.Remove(role);
            role.Destory();
        }
    }

    private void RoadEventHandler(Event e)
    {
        var group = ((AoiEvent)e).roadEvent!.group;
        var fleet = group is null ? null : GetRoleById(group.id) ?? (player?.info.id == group.id ? player : null);
        if (fleet is not null && group!.dir is 1 or -1) fleet.UpdateInfo(group);
        else Log.C($"News of the fleet {group?.id} is skipped.");
    }

    private void MoveStartHandler(Event _)
    {
        if (player is null)
        {
            Log.C("The order to sail on came before the scene's data.");
            return;
        }
        fbUI?.Show(pm.rawTreasure);
        player.SetX(OnRoute(pm.zone.pos[0]));
        player.Move();
    }

    private void EventEndHandler(Event e)
    {
        if (eventList.Find(it => it.info.id == ((AoiEvent)e).eventId) is not { } gone) return;
        eventList.Remove(gone);
        gone.Dispose();
    }

    private void BossActUpdateHandler(Event e) => ui?.UpdateBoss(((AoiEvent)e).actBoss!);
}
