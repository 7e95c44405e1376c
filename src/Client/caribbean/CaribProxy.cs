namespace Client.caribbean;

/// <summary>The state of the Caribbean. Its ports open in a later round.</summary>
public sealed class CaribProxy : Model
{
    /// <summary>A port's status has changed.</summary>
    public const string CITY_UPDATE = "CITY_UPDATE";

    /// <summary>What the region's server tells a player who comes in. Null: it hasn't.</summary>
    public down.PlayYuanyang? data { get; set; }

    /// <summary>The region's snapshot is there; the region is being left; its sea has come up for the first time.</summary>
    public const string READY_ENTER_EVENT = "准备进入", READY_EXIT_EVENT = "准备退出", ENTER_CARIB = "第一次进入加勒比";

    /// <summary>What the region's server has told of its ports.</summary>
    public List<down.YuanyangCity> updateCity { get; } = [];

    public void Init() => updateCity.Clear();

    /// <summary>Null: nothing is known of that port.</summary>
    public down.YuanyangCity? GetCity(int cityid) => updateCity.Find(city => city.cityid == cityid);

    /// <summary>0 wild, 1 being founded, 2 founded.</summary>
    public int GetCityStatus(int cityid) => GetCity(cityid)?.status ?? 0;

    /// <summary>The player's power in the region: that of the fleet, until the region's server tells its own.</summary>
    public int GetMaxPower() => data?.power ?? Proxies.ship.GetPower();

    /// <summary>The supplies that are left.</summary>
    public void UpdateWuzi(int wuzi) => data?.wuzi = wuzi;

    /// <summary>The region's sea has come up. Its greeting comes with its ports.</summary>
    public void EnterCarib() { }
}
