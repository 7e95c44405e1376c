namespace Client.world.minimap;

/// <summary>The chart of Europe: where the fleet is, and orders to sail to any port, entry or point of it.</summary>
public sealed class MiniMap : ChartPanel
{
    public static void Show() => InitPanel<MiniMap>("minimap", LayerDistance.Lv1);

    private MapRoadItem road;

    protected override void InitFace()
    {
        Find("minimapbg").Add<MiniMapBg>();
        GetChild<Button>("closeBtn").Clicked = ClickClose;
        foreach (var port in CityData.cityList.Where(static city => city is { is_entry: CityEntry.CITY, campid: CampType.CAMP_N or CampType.CAMP_W }))
        {
            var (button, name) = PlacePort(port, port.id);
            _ = new MapCityItem(button, name, port);
            name.Find("txt")!.Get<Text>()!.Value = port.name;
        }
        PartNames();
        road = new MapRoadItem(Find("items/road"), Find("txts/gonghai"));
        _ = new MapCaribItem(Find("items/carib"), Find("txts/carib"));
        SetVisible(true);
    }

    protected override void OnLive()
    {
        listening.To(Proxies.item, ItemChanged, ItemEvent.ITEM_CHANGE);
        Write("treasureTips/txt", Txt.Format(C.c("进入任意{0}城市以获得副本战利品"), CampType.GetCampName(Proxies.player.vo.campid)));
        base.OnLive();
    }

    protected override void ZoneChanged(Event? _ = null)
    {
        var isNorth = Proxies.player.vo.zone?.sceneid == CampType.CAMP_N;
        GetChild<Image>("minimapbg").Picture = Proxies.res.LoadSprite(isNorth ? "minimap/minimap_europe_north" : "minimap/minimap_europe_west");
        road.ShowEntry();
        base.ZoneChanged();
        UpdateTreasureTips();
    }

    private void ItemChanged(Event _) => Core.CallLater(UpdateTreasureTips);

    private void UpdateTreasureTips() => Find("treasureTips").Active = Proxies.player.vo.treasure.Count > 0;
}
