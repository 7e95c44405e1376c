using messages.down;
using protobufdata;
using Protocol.data;

namespace Harbour.state;

/// <summary>A captain's place at a quay.</summary>
public static class Berth
{
    public const int CaribbeanMap = 3;

    public static bool IsInCaribbean(Zone? zone) => zone is { sceneid: CaribbeanMap } or { type: ZoneType.ZONE_TYPE_YY };

    /// <summary>Where a camp's captains begin, and where they find themselves when they can't stay where they were.</summary>
    public static Zone AtHome(GameData tables, int camp) => In(tables.city.First(city => city.is_main && city.campid == camp));

    /// <summary>At sea, on the cell of a port or gate.</summary>
    public static Zone Off(Param.City place) => new() { type = ZoneType.ZONE_TYPE_SEA, sceneid = place.campid, pos = [.. place.pos] };

    public static Zone In(Param.City city) =>
        new() { type = ZoneType.ZONE_TYPE_CITY, cityid = city.id, sceneid = city.campid, pos = [.. city.pos] };
}
