using Protocol.data;

namespace Client.data;

/// <summary>The seas, the places on them, and what ports sell.</summary>
public static class CityData
{
    public const int CARIB_FIRST_CITY = PortId.Havana, CARIB_ENTER_CITY = PortId.Bridgetown;
    public const int CARIB_TO_EUROPE = PortId.CaribbeanToEurope, EUROPE_TO_CARIB = PortId.EuropeToCaribbean;

    public static Table<Param.City> cityList { get; private set; } = Table<Param.City>.Empty;
    public static Table<Param.Gcity> gCityList { get; private set; } = Table<Param.Gcity>.Empty;
    public static Table<Param.Road> roadList { get; private set; } = Table<Param.Road>.Empty;
    public static Table<Param.Camp> campList { get; private set; } = Table<Param.Camp>.Empty;
    public static Table<Param.YuanyangGcity> yyGcity { get; private set; } = Table<Param.YuanyangGcity>.Empty;

    private static Dictionary<int, int> portOfGoods = [];

    public static void InitData(IReadOnlyList<Param.City> citys, IReadOnlyList<Param.Gcity> gcitys, IReadOnlyList<Param.Road> roads, IReadOnlyList<Param.Camp> camps, IReadOnlyList<Param.YuanyangGcity> yuanyangGcity)
    {
        cityList = new(citys, row => row.id);
        gCityList = new(gcitys, row => row.city);
        roadList = new(roads, row => row.id);
        campList = new(camps, row => row.id);
        yyGcity = new(yuanyangGcity, row => row.id);
        portOfGoods = [];
        foreach (var port in gcitys)
            foreach (var goods in port.Goods) portOfGoods.TryAdd(goods, port.city);
    }

    public static Param.City? GetCityById(int cityid) => cityList.Find(cityid);

    public static Param.City? GetCity(int camp, int entry) => cityList.FirstOrDefault(city => city.campid == camp && city.is_entry == entry);

    /// <summary>The port where captains of a camp begin.</summary>
    public static Param.City? GetFirstCity(int camp) => GetCityById(camp == CampType.CAMP_N ? 2 : 13);

    public static Param.Camp? GetCamp(int id) => campList.Find(id);

    /// <returns>Null: there is no passage between the seas.</returns>
    public static Param.Road? GetRoad() => roadList.Count > 0 ? roadList[0] : null;

    /// <returns>0: no port sells it.</returns>
    public static int GetCityByGoods(int goodsid) => portOfGoods.GetValueOrDefault(goodsid);

    public static Param.YuanyangGcity? GetGcityByYY(int city) => yyGcity.Find(city);

    /// <summary>One of the two seas is the Caribbean, the other is not.</summary>
    public static bool IsDiffedentMap(int camp1, int camp2) => camp1 == CampType.CAMP_CARIB != (camp2 == CampType.CAMP_CARIB);
}
