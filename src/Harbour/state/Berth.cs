using messages.down;
using Protocol.data;

namespace Harbour.state;

/// <summary>A captain's place at a quay.</summary>
public static class Berth
{
    private const int InPort = 1;

    public static Zone In(GameData tables, int cityid)
    {
        var city = tables.city.Find(cityid)!;
        return new Zone { type = InPort, cityid = city.id, sceneid = city.campid, pos = [.. city.pos] };
    }
}
