using System.Numerics;

namespace Client.world.sea.places;

/// <summary>Something on the map with a name plate. A press on either is the order to sail there.</summary>
public abstract class MapPlace : UIItem
{
    private const float PosUnits = 1000;   // of px_pos in a world unit
    private static readonly string[] Plates = ["neutral", "north", "west", "caribbean"];

    /// <param name="sign">What stands there for people to press on.</param>
    protected MapPlace(string layout, string sign, Vector2 size, Param.City city, SceneObject layer) : base(MonoWapper.GetView("citybtn/" + layout, layer))
    {
        this.city = city;
        transform.Name = "city" + city.id;
        transform.Position = new Vector3(city.px_pos[0] / PosUnits, city.px_pos[1] / PosUnits, 0);
        SeaTap.Give(Find(sign)!, size, SeaLayer.Ports, ClickCity);
    }

    public Param.City city { get; }

    public void ClickCity() => Proxies.map.GoTargetCity(city);

    /// <param name="camp">Whose colours the plate has; 0: nobody's.</param>
    /// <param name="below">How far under the place's middle it hangs.</param>
    protected SceneObject ShowName(string name, int camp, float below, MainCamera camera)
    {
        var view = MonoWapper.GetView("citybtn/cityName", transform);
        view.Position = new Vector3(0, -below, 0);
        var plate = view.Find("face/plate")!;
        plate.Write("txt", name);
        plate.Find("ground")!.Get<Image>()!.Picture = Pictures.Get("map/port_plate_" + Plates[camp]);
        plate.Get<Stack>()!.Arrange();
        SeaTap.Give(view, plate.Rect!.Size / Screen.UnitsPerWorldUnit, SeaLayer.PortNames, ClickCity);
        view.Add(new ZoomProof(camera));
        return view;
    }
}
