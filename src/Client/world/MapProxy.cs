using Client.world.sea;

namespace Client.world;

/// <summary>
/// Where the fleet is and wants to go. Anybody gives orders here; the port puts to sea for them, and the sea map carries them out,
/// also after a change of the scene.
/// </summary>
public sealed class MapProxy : Model
{
    // One for all steps of a voyage: a steady frame makes no garbage.
    private readonly MapEvent posChange = new(MapEvent.POS_CHANGE);

    /// <summary>A stack: the destination first, the next waypoint last.</summary>
    public List<Param.City> targetCitys { get; } = [];

    /// <summary>Column and row, to sail to when no waypoint is left. Null: the order names no point.</summary>
    public List<int>? targetPoint { get; private set; }

    /// <summary>Where the port or the point lies.</summary>
    private int targetSea;

    private bool HasOrder => targetPoint is not null || targetCitys.Count > 0;

    /// <summary>The fleet's cell, the row counted downwards; 0 and 0 in port.</summary>
    public int lx { get; private set; }
    public int ly { get; private set; }

    /// <summary>A guided voyage ends in the market.</summary>
    public bool autoOpenExchange;

    /// <summary>Where an instant arrival leads, while the curtain closes.</summary>
    private down.Zone? feiZone;

    public MapProxy()
    {
        Proxies.player.AddEventListener(PlayerEvent.ZONE_CHANGE, ZoneChanged);
        Proxies.player.AddEventListener(PlayerEvent.CLEAR_DATA, Forget);
    }

    private static down.Zone Zone => Proxies.player.vo.zone ?? new down.Zone();

    public void GoTargetCity(Param.City tcity)
    {
        if (!MayLeaveFor(tcity, IsCityOpen(tcity) || tcity.campid == CampType.CAMP_CARIB)) return;
        ClearOrder();
        targetCitys.Add(tcity);
        Order(tcity.campid);
    }

    public void GoTargetPoint(int x, int y, int sceneid)
    {
        if (sceneid == Zone.sceneid && (x, y) == (lx, ly)) return;
        ClearOrder();
        targetPoint = [x, y];
        Order(sceneid);
    }

    private void Order(int sea)
    {
        targetSea = sea;
        FindWay();
        foreach (var city in targetCitys) Log.C(city.name);
        Announce();
    }

    /// <summary>From the sea where the fleet is by now.</summary>
    private void FindWay()
    {
        var ports = targetPoint is null ? 1 : 0;
        targetCitys.RemoveRange(ports, targetCitys.Count - ports);
        targetCitys.AddRange(Waypoints(Zone.sceneid, targetSea));
    }

    /// <summary>A battle lies over the scene that carries orders out, so what is ordered meanwhile waits until it has closed, and may be given up by then.</summary>
    public void Announce()
    {
        if (Proxies.fight.IsInFight) Proxies.fight.Save(Announce);
        else if (HasOrder) DispatchEvent(new MapEvent(MapEvent.GO_CITY));
    }

    /// <summary>The next waypoint. Null: there is none.</summary>
    public Param.City? GetTargetCity() => targetCitys.Count > 0 ? targetCitys[^1] : null;

    public void ClearCurrTargetCity() => targetCitys.RemoveAt(targetCitys.Count - 1);
    public void ClearTargetCityList() => targetCitys.Clear();
    public void ClearTargetPoint() => targetPoint = null;

    /// <summary>Waypoints and point alike: a point left behind would carry the fleet off at its next visit to the sea.</summary>
    public void ClearOrder()
    {
        ClearTargetCityList();
        ClearTargetPoint();
    }

    public bool IsCityOpen(Param.City city) => city.is_entry != CityEntry.CITY || Proxies.player.vo.openCities.Contains(city.id);

    /// <summary>The passage's entry in this sea, if the city lies in the other one.</summary>
    public List<Param.City> GetEuropePath(int currScene, Param.City ccity) => Passage(currScene, ccity.campid);

    /// <summary>There at once, for a price.</summary>
    public void FeiCity(Param.City city)
    {
        if (MayLeaveFor(city, IsCityOpen(city))) conn.Ask<down.ArriveNow>(new up.ArriveNow { cityid = city.id }, ResultArriveNow);
    }

    private void ResultArriveNow(down.ArriveNow answer)
    {
        ClearOrder();
        feiZone = answer.zone;
        Proxies.ani.ShowAward(Landfall.Take(answer, answer.treasure, answer.tipsBuyGoods));
        Panel.CloseLv(LayerDistance.Lv1);
        SceneChangeAni.Play(FeiStep);
    }

    public void FeiStep()
    {
        if (feiZone is not { } zone) return;
        feiZone = null;
        Proxies.player.ChangeZone(zone);
    }

    public void SetCurrPos(int x, int y)
    {
        (lx, ly) = (x, y);
        DispatchEvent(posChange);
    }

    /// <summary>About how many seconds a fleet of this ship speed needs from where the player is.</summary>
    public int GetCityDistanceTime(Param.City city, int shipSpeed)
    {
        if (shipSpeed == 0) return 0;
        var isAtSea = Zone.type is ZoneType.ZONE_TYPE_SEA or ZoneType.ZONE_TYPE_YY;
        var cells = !isAtSea && CityData.GetCityById(Zone.cityid) is { } place
            ? CityDistance.GetDistance(place, city)
            : CityDistance.GetDistance(lx, ly, Zone.sceneid, city);
        return (int)MathF.Ceiling(cells * MapConst.GRID_SIZE * 1000 / shipSpeed);
    }

    public void StopMove() => DispatchEvent(new MapEvent(MapEvent.STOP_MOVE));

    /// <summary>How far the player sees on open water, from 0 to 1.</summary>
    public void UpdateHorizon(float value) => DispatchEvent(new MapEvent(MapEvent.UPDATE_HORIZON) { f = value });

    public void ZoneChanged(Event _)
    {
        if (Zone.type == ZoneType.ZONE_TYPE_FUBTN) ClearOrder();
        else if (HasOrder) FindWay();
    }

    /// <summary>The next captain doesn't sail on the last one's orders.</summary>
    private void Forget(Event _)
    {
        ClearOrder();
        feiZone = null;
        autoOpenExchange = false;
    }

    private static bool MayLeaveFor(Param.City city, bool isOpen)
    {
        var isThere = Zone.type == ZoneType.ZONE_TYPE_CITY && Zone.cityid == city.id;
        if (isThere) Alert.ShowNotice(C.c("你已经位于该城市了"));
        else if (!isOpen) Errors.ShowGameError(Status.PortClosed);
        return !isThere && isOpen;
    }

    /// <summary>What lies between two seas, the last to be passed first. The way to the Caribbean and back leads through the west.</summary>
    internal static List<Param.City> Waypoints(int from, int to)
    {
        if (!CityData.IsDiffedentMap(to, from)) return Passage(from, to);
        if (to != CampType.CAMP_CARIB) return [.. Passage(CampType.CAMP_W, to), .. Known(CityData.GetCityById(CityData.CARIB_TO_EUROPE))];
        return CityData.GetCityById(CityData.EUROPE_TO_CARIB) is { } gate ? [gate, .. Passage(from, gate.campid)] : [];
    }

    private static List<Param.City> Passage(int from, int to) => from == to ? [] : Known(CityData.GetCity(from, CityEntry.ROAD));

    private static List<Param.City> Known(Param.City? city) => city is null ? [] : [city];
}
