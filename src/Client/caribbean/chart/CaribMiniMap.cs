using Client.world.minimap;

namespace Client.caribbean.chart;

/// <summary>The chart of the Caribbean: its ports as far as they are known, the way home, the fleet and the world boss. Every tap sails.</summary>
public sealed class CaribMiniMap : ChartPanel
{
    public static void Show() => InitPanel<CaribMiniMap>("caribminimap", LayerDistance.Lv1);

    private readonly List<CaribMapCityItem> cityList = [];
    private CaribMiniMapModel pm;
    private MapRoadItem road;

    protected override void InitFace()
    {
        pm = new CaribMiniMapModel();
        Find("minimapbg").Add<CaribMiniMapBg>();
        GetChild<Button>("closeBtn").Clicked = ClickClose;
        foreach (var port in CityData.cityList.Where(static city => city is { is_entry: CityEntry.CITY, campid: CampType.CAMP_CARIB }))
        {
            var (button, name) = PlacePort(port, port.id - CityData.EUROPE_TO_CARIB);
            cityList.Add(new CaribMapCityItem(button, name, port));
        }
        road = new MapRoadItem(Find("items/road"), Find("txts/gonghai"), CityEntry.CARIB);
        SetVisible(true);
    }

    protected override void OnLive()
    {
        listening.To(Model.conn, BossPosChanged, CMD.Act4BossPosUpdate);
        base.OnLive();
        road.ShowEntry();
        cityList.ForEach(static port => port.Refresh());
        PartNames();
        Find("openCityAlert").Active = IsNoCityOpen();
        pm.MiniMapUI(ResultMiniMapUI);
    }

    private static bool IsNoCityOpen() => Proxies.carib.data?.updateCity.Exists(static port => port.status == ColonyStatus.Founded) != true;

    private void ResultMiniMapUI(down.MiniMapUI answer) => SetBossPos(answer.act4Boss?.x ?? 0, answer.act4Boss?.y ?? 0);

    private void BossPosChanged(Event e)
    {
        if (((RecvEvent)e).param is down.Act4BossPosUpdate boss) SetBossPos(boss.x, boss.y);
    }

    /// <summary>Cell 0, 0: there is no boss.</summary>
    private void SetBossPos(int lx, int ly)
    {
        var boss = Find("boss/boss");
        boss.Active = lx != 0 || ly != 0;
        boss.Rect!.AnchoredPosition = MiniMapBg.PointOf(lx, ly);
    }
}

public sealed class CaribMiniMapModel : Model
{
    public void MiniMapUI(Action<down.MiniMapUI> done) => conn.Ask(new up.MiniMapUI(), done);
}

public sealed class CaribMiniMapBg : MiniMapBg
{
    protected override int SeaAt(int x, int y) => CampType.CAMP_CARIB;
}

/// <summary>A port, which has a name only when it is founded.</summary>
public sealed class CaribMapCityItem(SceneObject node, SceneObject name, Param.City port) : MapBaseItem(node, name, port)
{
    private const string Sheet = "ui/加勒比小地图2";

    private int currStatus = -1;

    public void Refresh()
    {
        var status = Proxies.carib.GetCityStatus(city!.id);
        if (status == currStatus) return;
        currStatus = status;
        Log.C(city.name + "更新_小地图");
        var cityImg = GetChild<Image>("face")!;
        name.Find("txt")!.Get<Text>()!.Value = status == ColonyStatus.Founded ? city.name : C.c("未知区域");
        cityImg.Picture = Proxies.res.LoadSprite(Sheet, status == ColonyStatus.Founded ? "加勒比小地图2_2" : "加勒比小地图2_1");
        Style.SetGray(cityImg, status == ColonyStatus.Wild);
    }

    public override void ClickCity() => Proxies.map.GoTargetCity(city!);
}
