using System.Numerics;
using Client.caribbean;
using Client.world.sea.places;
using Client.world.sea.routes;
using Client.world.sea.water;
using Engine.device;
using Protocol.sea;

namespace Client.world.sea;

/// <summary>
/// The scene of a fleet on open water, in Europe or the Caribbean. This file is its life; the player's orders are carried out in
/// Map.Orders.cs, and who is in view stands in Map.Fleets.cs.
/// </summary>
public sealed partial class Map : Scene
{
    private const float AskAgainAfter = 5;   // seconds
    private const float PinchStrength = 10;
    private static readonly Vector3 FarAway = new(1000, 1000, 0);

    /// <summary>Null: the player isn't at sea.</summary>
    public static Map? _instance { get; private set; }

    private readonly MapModel pm = new();
    private MapPathFinder finder;
    private MapAb ab;

    private MainCamera mainCamera;
    private MapCamera mapCamera;
    private MapObj mapObj;
    private PathTipsAni? pathTips;   // null: the scene has had no frame yet
    private MaoDian maoDian;
    private Course course;

    protected override void InitScene()
    {
        _instance = this;
        finder = new MapPathFinder();
        ab = new MapAb();
        finder.SetPath(Whole(ab.LoadMapPath()), Grid.Columns, Grid.Rows, ab.LoadMapWater());
        finder.AddEventListener(PathEvent.RESULT_PATH, ResultPath);
        ListenAllPlayer();
        pm.AddEventListener(AoiEvent.LINE_UPDATE, LineUpdateHandler);
        Proxies.fight.AddEventListener(FightEvent.FIGHT_SHOW, StopMove);
        Proxies.map.AddEventListener(MapEvent.STOP_MOVE, StopMove);
        SceneCover.WaitFor(() => player is not null);
    }

    protected override void InitStart()
    {
        var camera = Scenes.Find("MainCamera")!;
        mainCamera = camera.Get<MainCamera>()!;
        mapCamera = camera.Get<MapCamera>()!;
        fleets = Scenes.Find("fleets")!;
        mainCamera.ChangeOrthographicSizeScale(Proxies.save.horizon / 100f);
        mapCamera.SetData(Grid.Columns, Grid.Rows);
        camera.Position = FarAway;

        new SceneObject("mapBg").Add(new MapBgCreater(ab, mapCamera, PlayerMoveP));
        mapObj = new SceneObject("mapItems").Add(new MapObj(mainCamera));
        course = new SceneObject("course", Object).Add<Course>();
        pathTips = new PathTipsAni(Core.uiCanvas.gameObject);
        maoDian = new MaoDian(mainCamera, Object);
        Log.C("近海初始化");
        Object.Add<TouchManager>().onTwoTouchMoved += OnDoubleMoved;

        pm.AddEventListener(CMD.SceneDone, PmDone);
        AskForTheSea();
    }

    /// <summary>Until it is answered: without that there is no fleet, and no way on.</summary>
    private void AskForTheSea()
    {
        if (player is not null) return;
        pm.SceneDone();
        After(AskAgainAfter, AskForTheSea);
    }

    protected override void OnActive()
    {
        Proxies.map.AddEventListener(MapEvent.GO_CITY, GoCity);
        Proxies.map.AddEventListener(MapEvent.UPDATE_HORIZON, UpdateHorizon);
        Proxies.carib.AddEventListener(CaribProxy.CITY_UPDATE, CaribCityUpdate);
    }

    protected override void Disabled()
    {
        Proxies.map.RemoveEventListener(MapEvent.GO_CITY, GoCity);
        Proxies.map.RemoveEventListener(MapEvent.UPDATE_HORIZON, UpdateHorizon);
        Proxies.carib.RemoveEventListener(CaribProxy.CITY_UPDATE, CaribCityUpdate);
    }

    protected override void OnDispose()
    {
        if (_instance == this) _instance = null;
        pm.Destory();
        pathTips?.Destory();
        Proxies.fight.RemoveEventListener(FightEvent.FIGHT_SHOW, StopMove);
        Proxies.map.RemoveEventListener(MapEvent.STOP_MOVE, StopMove);
    }

    /// <summary>What a damaged map doesn't tell counts as land; the rest of it can be sailed.</summary>
    private static byte[] Whole(byte[] cells)
    {
        if (cells.Length >= Grid.Columns * Grid.Rows) return cells;
        EngineLog.Warning($"The map's \"path\" has only {cells.Length} bytes.");
        Alert.ShowNotice(C.c("海图不完整，请重新安装游戏"));
        Array.Resize(ref cells, Grid.Columns * Grid.Rows);
        return cells;
    }

    private void PmDone(Event _)
    {
        pm.RemoveEventListener(CMD.SceneDone, PmDone);
        var inCarib = Proxies.player.InCarib();
        Proxies.sound.ShowBgm(inCarib ? SoundType.m19 : SoundType.m18);
        InitPlayer();
        Proxies.dialog.TouchSave();
        Log.C("近海数据获取完成");
        if (Proxies.player.isFubenLeave) ShowBooty();
        if (inCarib) Proxies.carib.EnterCarib();
        else CheckPoint();
        // Last, since a fleet that is put back into its own waters would lose its route. After a voyage it waits for the
        // settlement: in a port that window closes, and the booty is gone.
        if (!Proxies.player.isFubenLeave) GoCity(null);
    }

    private void ShowBooty()
    {
        if (pm.rawTreasure.Count > 0)
        {
            Proxies.menu.ShowFubenBooty(pm.treasure, pm.rawTreasure);
            return;
        }
        _ = new TreasureTips();
        Proxies.menu.ShowFubenLose();
    }

    private void UpdateHorizon(Event e) => mainCamera.ChangeOrthographicSizeScale(((MapEvent)e).f);
    private void OnDoubleMoved(TouchEventArgs pinch) => mainCamera.ChangeOrthographicSize(pinch.twoMvDis * PinchStrength);
    private void CaribCityUpdate(Event _) => mapObj.UpdateCaribCity();
}
