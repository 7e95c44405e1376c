namespace Client.world.sea.places;

/// <summary>A port of the Caribbean, which is a town only when captains have founded it.</summary>
public sealed class MapCaribCity
{
    private readonly Param.City city;
    private readonly SceneObject parent;
    private readonly MainCamera camera;
    private MapCity? cityFace;   // null: nothing is shown yet
    private int currStatus = -1;

    public MapCaribCity(Param.City city, SceneObject parent, MainCamera camera)
    {
        this.city = city;
        this.parent = parent;
        this.camera = camera;
        Update();
    }

    public void Update()
    {
        var status = Proxies.carib.GetCityStatus(city.id);
        if (status == currStatus) return;
        currStatus = status;
        cityFace?.transform.DestroyNow();
        Log.C(city.name + "更新");
        cityFace = new MapCity(city, parent, camera, status switch { ColonyStatus.Founded => null, ColonyStatus.Wild => C.c("未开拓"), _ => C.c("开拓中") });
        if (status == ColonyStatus.Wild) cityFace.town.Look = Look.Grey;
    }
}
