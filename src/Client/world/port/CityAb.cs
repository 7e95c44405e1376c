using Engine.device;
using Engine.resources;

namespace Client.world.port;

/// <summary>The pictures of the ports, and what is built from them.</summary>
public sealed class CityAb
{
    private Bundle? cityAb = Proxies.res.GetAb("citys");   // null: there is none, or the port has been left

    /// <summary>What every port of a sea is made of.</summary>
    public SceneObject LoadBg(int id, SceneObject parent) => Layouts.Build("cityBg" + id, parent);

    /// <summary>The town's own picture, or that of its sea when nobody has painted it.</summary>
    public Picture? Town(int sea, string look, string hour)
    {
        var time = hour == Daylight.Morning ? "" : "_" + hour;
        return cityAb?.FindPicture($"cityBg{sea}_{look}{time}") ?? Part($"cityBg{sea}{time}");
    }

    /// <summary>Something that moves in the town. Null: the bundle lacks it.</summary>
    public Picture? Part(string name)
    {
        var picture = cityAb?.FindPicture(name);
        if (picture is null && cityAb is not null) EngineLog.Error("citys库中找不到" + name);
        return picture;
    }

    public void Destroy() => cityAb = null;
}
