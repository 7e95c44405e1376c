using Protocol.data;

namespace Client.data;

/// <summary>The passages between the seas.</summary>
public static class RoadData
{
    public static Table<Param.Road> roadList { get; private set; } = Table<Param.Road>.Empty;

    public static void InitData(IReadOnlyList<Param.Road> road) => roadList = new(road, row => row.id);

    public static Param.Road? GetRoad(int roadid) => roadList.Find(roadid);
}
