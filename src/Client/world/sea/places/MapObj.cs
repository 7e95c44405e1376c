namespace Client.world.sea.places;

/// <summary>The ports of the player's sea, and the ways that lead out of it.</summary>
public sealed class MapObj(MainCamera camera) : MonoWapper
{
    private readonly List<MapCity> ports = [];
    private readonly List<MapCaribCity> caribCityList = [];

    protected override void InitStart()
    {
        foreach (var city in CityData.cityList.Where(static city => city.campid == Proxies.player.vo.zone?.sceneid))
        {
            if (city is { is_entry: CityEntry.CITY, campid: CampType.CAMP_CARIB }) caribCityList.Add(new MapCaribCity(city, Object, camera));
            else if (city.is_entry == CityEntry.CITY) ports.Add(new MapCity(city, Object, camera));
            else if (city.is_entry is CityEntry.ROAD or CityEntry.CARIB) _ = new MapRoad(city, Object, camera);
        }
    }

    protected override void OnActive()
    {
        Proxies.task.AddEventListener(TaskEvent.TASK_UPDATE, UpdatePorts);
        UpdatePorts(null);
    }

    protected override void Disabled() => Proxies.task.RemoveEventListener(TaskEvent.TASK_UPDATE, UpdatePorts);

    /// <summary>Grey until the story opens them.</summary>
    private void UpdatePorts(Event? _) => ports.ForEach(static port => port.town.Look = Proxies.map.IsCityOpen(port.city) ? Look.Plain : Look.Grey);

    public void UpdateCaribCity() => caribCityList.ForEach(static port => port.Update());
}
