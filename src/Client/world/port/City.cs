using Client.caribbean;

namespace Client.world.port;

/// <summary>
/// The scene of a captain in port: the town at its hour, and its places as buttons. It stays when the captain comes from one
/// port to another, and shows the new one.
/// </summary>
public sealed class City : Scene
{
    private readonly CityModel pm = new();
    private CityAb ab = null!;
    private CityUI ui = null!;

    // The towns' pictures, one for each sea. Null: nobody has been there yet.
    private SceneObject? n, w, carib;

    protected override void InitScene()
    {
        Proxies.map.SetCurrPos(0, 0);
        ab = new CityAb();
        ui = new CityUI(Scenes.Find("sceneCanvas")!, pm);
        ui.UpdateCity();
        UpdateBg();
    }

    protected override void OnActive()
    {
        Proxies.dialog.TouchSave();
        Proxies.player.AddEventListener(PlayerEvent.ZONE_CHANGE, UpdateZone);
        Proxies.map.AddEventListener(MapEvent.GO_CITY, LeavePort);
        Proxies.carib.AddEventListener(CaribProxy.CITY_UPDATE, ui.UpdateCity);
        UpdateZone();
        Proxies.sound.ShowBgm(Proxies.player.InCarib() ? SoundType.m19 : SoundType.m18);
        if (!Proxies.map.autoOpenExchange) return;
        Proxies.menu.ShowExchange();
        Proxies.map.autoOpenExchange = false;
    }

    protected override void Disabled()
    {
        Proxies.player.RemoveEventListener(PlayerEvent.ZONE_CHANGE, UpdateZone);
        Proxies.map.RemoveEventListener(MapEvent.GO_CITY, LeavePort);
        Proxies.carib.RemoveEventListener(CaribProxy.CITY_UPDATE, ui.UpdateCity);
    }

    protected override void OnDispose() => ab.Destroy();

    /// <summary>The captain has come to another port. Where else they may be is the scene switching's business.</summary>
    public void UpdateZone(Event? _ = null)
    {
        if (Proxies.player.vo.zone?.type != ZoneType.ZONE_TYPE_CITY) return;
        Panel.CloseLv(LayerDistance.Lv1);
        ui.UpdateCity();
        UpdateBg();
    }

    public void UpdateBg()
    {
        var sceneid = Proxies.player.vo.zone?.sceneid ?? 0;
        var shown = sceneid switch
        {
            CampType.CAMP_CARIB => carib ??= CreateObj(CampType.CAMP_CARIB),
            CampType.CAMP_N => n ??= CreateObj(CampType.CAMP_N),
            _ => w ??= CreateObj(CampType.CAMP_W),
        };
        foreach (var sea in (SceneObject?[])[n, w, carib])
            if (sea is not null) sea.Active = sea == shown;
        shown.Get<Townscape>()!.Show(ab, ui.currCity);
    }

    public SceneObject CreateObj(int sceneid) => ab.LoadBg(sceneid, Scenes.Find("townCanvas")!);

    /// <summary>The captain has chosen where to go.</summary>
    public void LeavePort(Event _) => pm.LeavePort();
}
