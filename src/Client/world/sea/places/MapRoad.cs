using System.Globalization;
using System.Numerics;

namespace Client.world.sea.places;

/// <summary>A way out of this sea, the passage or a gate of the Caribbean: a lighthouse, and a plate in the colours of where it leads.</summary>
public sealed class MapRoad : MapPlace
{
    public MapRoad(Param.City city, SceneObject layer, MainCamera camera) : base("cityArrowBtn", "lighthouse", new Vector2(.8f, 1.8f), city, layer)
    {
        var beyond = CampType.CAMP_W;
        if (city.campid == CampType.CAMP_W) beyond = city.is_entry == CityEntry.ROAD ? CampType.CAMP_N : CampType.CAMP_CARIB;
        var plate = ShowName(Txt.Format(C.c("前往{0}", "sea"), CampType.GetCampName(beyond)), beyond, .86f, camera);
        if (beyond == CampType.CAMP_CARIB) plate.Write("face/timeTxt", OpeningHours());
    }

    public static string OpeningHours() =>
        string.Join(' ', YuanyangData.yuanyangOpen.Take(2).Select(static open => $"{Local(open.starttime)}-{Local(open.endtime)}"));

    private static string Local(List<int> time) =>
        Proxies.date.ConvertToLocalTime(time[0], time[1], time[2]).ToString("HH:mm", CultureInfo.InvariantCulture);
}
