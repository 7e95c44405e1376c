namespace Client.world.sea.places;

/// <summary>The ports of the player's sea, and the ways that lead out of it.</summary>
public sealed class MapObj(MainCamera camera) : MonoWapper
{
    private readonly List<MapCaribCity> caribCityList = [];

    protected override void InitStart()
    {
        foreach (var city in CityData.cityList.Where(static city => city.campid == Proxies.player.vo.zone?.sceneid))
        {
            if (city is { is_entry: CityEntry.CITY, campid: CampType.CAMP_CARIB }) caribCityList.Add(new MapCaribCity(city, Object, camera));
            else if (city.is_entry == CityEntry.CITY) _ = new MapCity(city, Object, camera);
            else if (city.is_entry is CityEntry.ROAD or CityEntry.CARIB) _ = new MapRoad(city, Object, camera);
        }
    }

    public void UpdateCaribCity() => caribCityList.ForEach(static port => port.Update());
}
