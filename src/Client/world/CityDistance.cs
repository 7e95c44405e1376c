using Client.world.sea;
using Client.world.sea.routes;

namespace Client.world;

/// <summary>How many cells a fleet sails from one place to another, through whatever lies between their seas.</summary>
public static class CityDistance
{
    /// <summary>On the passage a fleet makes a quarter of its speed, so it is as long as four times as much water.</summary>
    private const int PassageCounts = 4;

    public static float GetDistance(Param.City minCity, Param.City targetCity) => GetDistance(minCity.pos[0], minCity.pos[1], minCity.campid, targetCity);

    /// <param name="sceneid">The sea on which the cell lies.</param>
    public static float GetDistance(int sx, int sy, int sceneid, Param.City targetCity)
    {
        var cells = 0f;
        foreach (var entry in MapProxy.Waypoints(sceneid, targetCity.campid).Reverse<Param.City>())
        {
            cells += Leg(sx, sy, entry);
            if (entry.is_entry == CityEntry.ROAD) cells += (CityData.GetRoad()?.length ?? 0) / 1000f / MapConst.GRID_SIZE * PassageCounts;
            if (FarEnd(entry) is { pos: [var x, var y, ..] }) (sx, sy) = (x, y);
        }
        return cells + Leg(sx, sy, targetCity);
    }

    private static float Leg(int sx, int sy, Param.City to) =>
        Soundings.Measure(Proxies.res.GetAb(to.campid == CampType.CAMP_CARIB ? ABNAME.CARIB : ABNAME.EUROPE), sx, sy, to.pos[0], to.pos[1]);

    /// <summary>Where a fleet comes out that sails into a passage or a gate of the ocean. Null: nobody knows.</summary>
    private static Param.City? FarEnd(Param.City entry) => CityData.GetCityById(entry.id switch
    {
        CityData.EUROPE_TO_CARIB => CityData.CARIB_TO_EUROPE,
        CityData.CARIB_TO_EUROPE => CityData.EUROPE_TO_CARIB,
        _ => CityData.GetRoad() is not { } road ? 0 : entry.id == road.startid ? road.endid : road.startid,
    });
}
