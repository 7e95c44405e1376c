using Client.world.business;

namespace Client.world.minimap;

/// <summary>The chart of Europe: where the fleet is, and orders to sail to any port, entry or point of it.</summary>
public sealed class MiniMap : Panel
{
    public static void Show() => InitPanel<MiniMap>("minimap", LayerDistance.Lv1);

    private readonly List<MapActItem> actItemList = [];
    private MapRoadItem road;

    protected override void InitFace()
    {
        Find("minimapbg").Add<MiniMapBg>();
        GetChild<Button>("closeBtn").Clicked = ClickClose;
        foreach (var port in CityData.cityList.Where(static city => city is { is_entry: CityEntry.CITY, campid: CampType.CAMP_N or CampType.CAMP_W }))
        {
            _ = new MapCityItem(Place("items/city", $"city{port.id}", port), port);
            Place("txts/cityTxt", $"city{port.id}Txt", port).Find("txt")!.Get<Text>()!.Value = port.name;
            actItemList.Add(new MapActItem(port.id, Place("act/mark", $"mark{port.id}", port)));
        }
        road = new MapRoadItem(Find("items/road"), Find("txts/gonghai"));
        _ = new MapCaribItem(Find("items/carib"), Find("txts/carib"));
        SetVisible(true);
    }

    /// <summary>A copy of a hidden pattern, on a port's cell.</summary>
    private SceneObject Place(string pattern, string name, Param.City port)
    {
        var copy = Find(pattern).Clone();
        (copy.Name, copy.Active) = (name, true);
        copy.Rect!.AnchoredPosition = MiniMapBg.PointOf(port);
        return copy;
    }

    protected override void OnLive()
    {
        Proxies.map.AddEventListener(MapEvent.POS_CHANGE, PosChanged);
        Proxies.player.AddEventListener(PlayerEvent.ZONE_CHANGE, ZoneChanged);
        Proxies.item.AddEventListener(ItemEvent.ITEM_CHANGE, ItemChanged);
        GetChild<Text>("treasureTips/txt").Value = Txt.Format(C.c("进入任意{0}城市以获得副本战利品"), CampType.GetCampName(Proxies.player.vo.campid));
        ZoneChanged();
        ShowAct();
    }

    protected override void OnDead()
    {
        Proxies.map.RemoveEventListener(MapEvent.POS_CHANGE, PosChanged);
        Proxies.player.RemoveEventListener(PlayerEvent.ZONE_CHANGE, ZoneChanged);
        Proxies.item.RemoveEventListener(ItemEvent.ITEM_CHANGE, ItemChanged);
    }

    private void ZoneChanged(Event? _ = null)
    {
        var zone = Proxies.player.vo.zone;
        GetChild<Image>("minimapbg").Picture = Proxies.res.LoadSprite(zone?.sceneid == CampType.CAMP_N ? "minimap/minimap_europe_north" : "minimap/minimap_europe_west");
        road.ShowEntry();
        if (zone?.type == ZoneType.ZONE_TYPE_CITY && CityData.GetCityById(zone.cityid) is { pos: [var x, var y] }) SetShipPos(x, y);
        else PosChanged();
        UpdateTreasureTips();
    }

    private void PosChanged(Event? _ = null) => SetShipPos(Proxies.map.lx, Proxies.map.ly);

    /// <summary>Cell 0, 0 is where a fleet is that isn't at sea.</summary>
    private void SetShipPos(int lx, int ly)
    {
        if (lx != 0 || ly != 0) ship.AnchoredPosition = MiniMapBg.PointOf(lx, ly);
    }

    private UIRect ship => field ??= Find("ship/ship").Rect!;

    private void ItemChanged(Event _) => Core.CallLater(UpdateTreasureTips);

    private void UpdateTreasureTips() => Find("treasureTips").Active = Proxies.player.vo.treasure.Count > 0;

    private void ShowAct()
    {
        int[] wanted = TradeOfTheDay.Open().FirstOrDefault() is { } act ? [act.goodsid1, act.goodsid2] : [];
        foreach (var item in actItemList) item.Show(GoodsData.GetGoodsById(Array.Find(wanted, goods => CityData.GetCityByGoods(goods) == item.id)));
    }
}
