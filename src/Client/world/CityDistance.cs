using System.Numerics;
using Client.world.sea;

namespace Client.world;

/// <summary>How many cells lie between two places, about: good enough for a sailing time, and without a search.</summary>
public static class CityDistance
{
    /// <summary>Steps from each port to the passage's entry in its own sea, as FindCityPaths prints them.</summary>
    public static readonly IReadOnlyDictionary<int, int> distanceDict = new Dictionary<int, int>
    {
        [2] = 9, [3] = 41, [4] = 70, [5] = 83, [6] = 88, [7] = 107, [8] = 155, [9] = 143, [10] = 147, [11] = 188,
        [13] = 36, [14] = 90, [15] = 191, [16] = 214, [17] = 228, [18] = 243, [19] = 256, [20] = 284, [21] = 334, [22] = 345,
    };

    /// <summary>From a cell of Europe's map, by way of the nearest port.</summary>
    public static float GetDistance(int sx, int sy, Param.City targetCity)
    {
        var ports = CityData.cityList.Where(static city => city is { is_entry: CityEntry.CITY, campid: not CampType.CAMP_CARIB });
        if (ports.MinBy(port => Straight(sx, sy, port)) is not { } nearest) return Straight(sx, sy, targetCity);
        return distanceDict.ContainsKey(targetCity.id)
            ? Straight(sx, sy, nearest) + GetDistance(nearest, targetCity)
            : GetStraightDistance(sx, sy, nearest.campid, targetCity);
    }

    public static float GetDistance(Param.City minCity, Param.City targetCity)
    {
        if (!distanceDict.TryGetValue(targetCity.id, out var a) || !distanceDict.TryGetValue(minCity.id, out var b))
            return GetStraightDistance(minCity.pos[0], minCity.pos[1], minCity.campid, targetCity);
        return minCity.campid == targetCity.campid ? Math.Abs(a - b) : a + b + (CityData.GetRoad()?.length ?? 0) / 1000 / MapConst.GRID_SIZE;
    }

    /// <summary>For places that the table lacks. Cells of two maps can't be compared, so that way leads through the gates.</summary>
    public static float GetStraightDistance(int sx, int sy, int sceneid, Param.City targetCity)
    {
        var (gate, beyond) = (CityData.GetCityById(CityData.EUROPE_TO_CARIB), CityData.GetCityById(CityData.CARIB_TO_EUROPE));
        if (!CityData.IsDiffedentMap(sceneid, targetCity.campid) || gate is null || beyond is null) return Straight(sx, sy, targetCity);
        if (sceneid == CampType.CAMP_CARIB) (gate, beyond) = (beyond, gate);
        return Straight(sx, sy, gate) + Straight(beyond.pos[0], beyond.pos[1], targetCity);
    }

    private static float Straight(int x, int y, Param.City city) => new Vector2(x - city.pos[0], y - city.pos[1]).Length();
}
