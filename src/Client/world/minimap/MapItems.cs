namespace Client.world.minimap;

/// <summary>A button on a chart. Its name, which lies above all marks, is one, too.</summary>
public abstract class MapBaseItem : UIItem
{
    /// <summary>Where it leads. Null: the table has no such place.</summary>
    protected Param.City? city;

    protected SceneObject name { get; }

    protected MapBaseItem(SceneObject node, SceneObject name, Param.City? city = null) : base(node)
    {
        (this.name, this.city) = (name, city);
        _ = new XButton(node, null, ClickCity);
        _ = new XButton(name, null, ClickCity);
    }

    public abstract void ClickCity();
}

/// <summary>A port: it opens the port's card.</summary>
public sealed class MapCityItem(SceneObject node, SceneObject name, Param.City port) : MapBaseItem(node, name, port)
{
    public override void ClickCity() => MinimapCityIntro.Init().Show(city!);
}

/// <summary>A way out of the sea, with its caption: the fleet sails there, and the chart stays open.</summary>
public abstract class MapEntryItem(SceneObject node, SceneObject name) : MapBaseItem(node, name)
{
    protected void StandOn(Param.City? entry)
    {
        city = entry;
        transform.Active = name.Active = entry is not null;
        if (entry is not null) rect!.AnchoredPosition = name.Rect!.AnchoredPosition = MiniMapBg.PointOf(entry);
    }

    public override void ClickCity() => Proxies.map.GoTargetCity(city!);
}

/// <summary>The entry of the passage or the gate of the ocean, on the side where the fleet is.</summary>
public sealed class MapRoadItem(SceneObject node, SceneObject name, int type = CityEntry.ROAD) : MapEntryItem(node, name)
{
    public void ShowEntry() => StandOn(CityData.GetCity(Proxies.player.vo.zone?.sceneid ?? 0, type));
}

/// <summary>Europe's gate to the Caribbean.</summary>
public sealed class MapCaribItem : MapEntryItem
{
    public MapCaribItem(SceneObject node, SceneObject name) : base(node, name) =>
        StandOn(CityData.cityList.FirstOrDefault(static city => city is { is_entry: CityEntry.CARIB, campid: not CampType.CAMP_CARIB }));
}

/// <summary>Goods that are in demand today, beside the port that sells them.</summary>
public sealed class MapActItem(int port, SceneObject mark)
{
    private readonly Icon icon = new(mark.Find("icon")!, 45, 45);

    /// <summary>The port's.</summary>
    public int id => port;

    /// <summary>Null hides it.</summary>
    public void Show(Param.Goods? goods)
    {
        mark.Active = goods is not null;
        icon.ShowData(goods);
    }
}
