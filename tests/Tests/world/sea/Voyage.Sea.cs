using Client.boot;
using Client.data;
using Client.world.sea;
using Engine.scene;
using Engine.view;
using Protocol.codes;

namespace Tests.voyage;

public sealed partial class Voyage
{
    private const double LongestVoyage = 600;   // seconds

    /// <summary>The own fleet's cell as the client has it, the row counted downwards.</summary>
    public (int X, int Y) Cell => (Proxies.map.lx, Proxies.map.ly);

    public Voyage PutsToSea() => Taps("出港").IsAfloat();

    /// <summary>Until the sea shows the own fleet and takes taps.</summary>
    public Voyage IsAfloat() => Until("the fleet is on the sea map", static () => Map._instance?.player is not null && !Screen.IsCovered).Plays(Moment);

    /// <summary>Gives the order that any window would give, and plays until that port's quay is there.</summary>
    public Voyage SailsTo(string port)
    {
        var city = CityData.GetCityById(Home.Port(port).id)!;
        Proxies.map.GoTargetCity(city);
        return Moors(port);
    }

    public Voyage Moors(string port)
    {
        var id = Home.Port(port).id;
        return Until($"the fleet lies in {port}", () => Scenes.ActiveName == SceneName.City && !Screen.IsCovered
            && Proxies.player.vo.zone is { type: ZoneType.ZONE_TYPE_CITY } zone && zone.cityid == id, LongestVoyage).Plays(Moment);
    }

    /// <summary>The cell must be on the screen.</summary>
    public Voyage TapsCell(int x, int y) => TapsAt(Camera.World!.WorldToScreen(MapUtils.GetPoint(x, y)));

    public Voyage ComesToRest() => Until("the fleet has stopped", static () => !Map._instance!.player!.leader.isMove, LongestVoyage).Plays(Moment);
}
