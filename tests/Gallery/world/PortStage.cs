using Client.boot;
using Gallery.ui;
using Protocol.codes;

namespace Gallery.world;

/// <summary>A captain in a port, at an hour of the server's day, with the game's own tables and pictures.</summary>
public abstract class PortStage : ToolkitPage
{
    private const long NewYear = 1_767_225_600;   // 2026, in seconds

    public override void Prepare(TimeProvider? time)
    {
        base.Prepare(time);
        Scenes.Find("scenery")!.DestroyNow();
    }

    /// <param name="camp">The captain's. 0: that of the port, where it has one.</param>
    /// <param name="ship">The kind of the captain's flagship.</param>
    protected static void Enter(int port, double hour = 13, int camp = 0, int sex = SexType.FEMALE, int ship = 17)
    {
        var city = Client.data.CityData.GetCityById(port)!;
        Proxies.Init(new down.PlayGame
        {
            name = "伊莎贝尔·维恩", sex = sex, campid = camp > 0 ? camp : Math.Min(city.campid, CampType.CAMP_W), roleLevel = 12,
            zone = new down.Zone { type = ZoneType.ZONE_TYPE_CITY, cityid = city.id, pos = { 0, 0 } },
            mainTask = new down.TaskInfo { status = 3 },
            shiplist = { new() { shipid = 1, id = ship } }, masterList = { 1 },
            serverTimestamp = (long)((NewYear + hour * 3600) * 1e9),
        });
        if (Proxies.scene.currScene == SceneName.City) Scenes.Load(SceneName.City);
        else Proxies.scene.GoScene();
    }
}
